// The lower half of the mini game: the table with its plates, and the small clock that warns before foods
// change places.
#pragma once
#include "minigame/plates.h"
#include "ui/ms_sprite.h"

namespace game {

std::string foodPicture(int food);

class FoodPanel : public Layer {
public:
    bool init() override;
    void start();  // more foods every ten seconds; after a minute they begin to change places

    const Plates& plates() const { return plates_; }
    Sprite& food(int index) const { return *foods_[size_t(index)]; }
    bool isAtRest(int index) const;  // neither drops in nor changes its place

private:
    void IncreaseFoodInPanel();
    void SwipeTimerStart();
    void SuffleFoodItems();

    Plates plates_;
    std::array<Sprite*, Plates::count> dishes_{}, foods_{};
    Node* clock_ = nullptr;
    Label* countdown_ = nullptr;
    int secondsToShuffle_ = 7;
};

}  // namespace game
