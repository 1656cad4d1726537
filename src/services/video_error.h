// The popup that tells that no video can be shown just now.
#pragma once

namespace game {

void openVideoError();  // over all that the running scene shows, and never two

}  // namespace game
