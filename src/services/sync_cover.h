// What keeps a player on the title while his progress comes from the cloud for the first time.
#pragma once
#include "services/cloud_wait.h"
#include "ui/tap_layer.h"

namespace game {

// Lies over the title, unseen and deaf until it is needed. A read that failed ends it like one that is done.
class SyncCover : public TapLayer {
public:
    bool init() override;
    void update(float dt) override;
    void
    expectFirstRead();  // somebody has just signed in: no taps for a moment, if that read is still to come

private:
    void cover(bool on);
    CloudWait wait_;
};

}  // namespace game
