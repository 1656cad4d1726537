// One daily task on the screen: what it asks, how far it has come, and its Claim or Refresh button.
#pragma once
#include "state/daily_tasks.h"
#include "ui/ms_sprite.h"

namespace game {

class TaskRow : public MSSprite {
public:
    TaskRow() : MSSprite("NEW_DC_Panel.png") {}
    bool init() override;
    void show(const DailyTask&, bool refreshForDiamonds);

    MSSprite *claim = nullptr, *refresh = nullptr, *coins = nullptr;

private:
    void addProgress();
    void addButtons(Vec2 at);
    MSSprite *icon_ = nullptr, *video_ = nullptr, *diamond_ = nullptr;
    Label *name_ = nullptr, *description_ = nullptr, *count_ = nullptr, *claimText_ = nullptr;
    Gauge* bar_ = nullptr;
};

}  // namespace game
