// The hub's picture of one truck.
#pragma once
#include "ui/ms_sprite.h"

namespace game {

// A truck in the street, to be tapped. It tells the truck's name, its levels and the keys earned there; or
// what keeps the player out: too few keys so far, or pictures that aren't here.
class TruckCard : public MSSprite {
public:
    explicit TruckCard(int truck) : truck(truck) {}
    bool init() override;
    void refresh();  // shows what the store says now
    const int truck;

private:
    void showSign(std::string_view picture, Vec2 at, const char* text, Vec2 textAt, Size textBox);
    MSSprite *keys_ = nullptr, *sign_ = nullptr;
    Node* keysNeeded_ = nullptr;
    Label *keyCount_ = nullptr, *levels_ = nullptr, *signText_ = nullptr;
};

}  // namespace game
