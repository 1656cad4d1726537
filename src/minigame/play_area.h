// One run of the mini game: serve all customers of the level before the clock runs out.
#pragma once
#include "ui/tap_layer.h"

namespace game {

class FoodPanel;
class MiniGameCounter;

// A tap on a food serves it to a customer who wants it. When nobody does, it costs two seconds.
class MiniGame_PlayArea : public TapLayer {
public:
    explicit MiniGame_PlayArea(bool withLesson) : withLesson_(withLesson) {}
    bool init() override;
    void update(float dt) override;

private:
    void CreateTopPanel();
    void ViewStart();
    void tapFood(int index);
    void showScore();
    void takeSeconds(int seconds);
    bool allServed() const;
    void CheckGameCompleteOrFailed();

    bool withLesson_, ended_ = false;
    int customers_ = 0;
    MiniGameCounter* counter_ = nullptr;
    FoodPanel* table_ = nullptr;
    Gauge* bar_ = nullptr;
    Label *score_ = nullptr, *time_ = nullptr;
};

}  // namespace game
