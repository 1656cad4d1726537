// Sounds that can be heard.
#pragma once
#include <memory>

#include "engine/services.h"

namespace eng {

std::unique_ptr<Audio> openAudio();  // a silent one when there is no sound device

}  // namespace eng
