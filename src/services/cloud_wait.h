// How long a screen waits for the cloud.
#pragma once
#include "shell/platform_shell.h"
#include "state/account.h"

namespace game {

// Begins when it is made, and anew with every document that arrives.
class CloudWait {
public:
    bool isInVain(float dt) {
        waited_ = merges_ == cloud.merges ? waited_ + dt : 0;
        merges_ = cloud.merges;
        return waited_ >= 30 || (waited_ >= 11 && !shell().CheckInternetConnection());
    }

private:
    float waited_ = 0;  // seconds
    int merges_ = cloud.merges;
};

}  // namespace game
