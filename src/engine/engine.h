// The whole 2D layer, for those who use it.
#pragma once
#include "engine/action.h"
#include "engine/controls.h"
#include "engine/format.h"
#include "engine/sprites.h"
#include "engine/stage.h"
