// The scenery of the street map.
#pragma once
#include "ui/engine.h"

namespace game {

// Six screens of sky, houses and road. Moved sideways, the near ones pass faster than the far ones.
class NightStreet : public Node {
public:
    static constexpr float page = 355, end = -1772.16f;  // of its x, which begins at 0
    bool init() override;
    void update(float) override;
    Node& road() const { return *road_; }  // on which a page is as wide as the screen

private:
    void addSky();
    void addCloud(float x);
    void addRoad();
    Node *sky_ = nullptr, *houses_ = nullptr, *road_ = nullptr;
};

}  // namespace game
