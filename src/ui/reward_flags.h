// Rewards for videos: a screen asks for one under a name, its placement, and pays when it has been watched.
#pragma once
#include <functional>
#include <string>

#include "ui/engine.h"

namespace game::rewardFlags {

// Shows a video; when there is none, it says so. False: none came.
bool ask(const std::string& placement);
// Whether a video was watched for this placement. Each one counts once.
[[nodiscard]] bool take(const std::string& placement);
bool watched(const std::string& placement);  // only looks: it can still be taken

// Both in one: the screen pays as soon as the video was watched. If it is gone by then, the next one that
// asks for the same placement pays without a video.
void ask(Node& screen, const std::string& placement, std::function<void()> pay);

}  // namespace game::rewardFlags
