// The chef.
#pragma once
#include <functional>

#include "play/chef_hand.h"
#include "ui/ms_sprite.h"

namespace game {

class SkeletonBoneSprite;
struct SpotRow;

// Where he looks: towards the player or away from him, and to which side. Kitchens write the number.
enum Facing { ToTheRight = 1, ToTheLeft, AwayToTheRight, AwayToTheLeft };

// He walks where he is sent, and carries what he is given. He knows nothing of recipes or customers: he keeps
// what he holds, and shows it.
class ChefClass : public Layer {
public:
    bool init() override;
    void update(float dt) override;

    void MoveTowards(const SpotRow&, std::function<void()> reached);
    bool getIsChefBusy() const { return busy_; }
    void stand();  // stops walking, forgets where he was going

    // The hand. Each change is seen at once.
    const ChefHand& hand() const { return hand_; }
    bool setItemInChefHand(int item, bool burnt = false);  // false: refused, with a shake of the head
    void removeItemFromChefHand(int item, bool goodOnly);
    void removeItemFromChefHandAtIndex(int index);
    void removeAllItemFromChefHand();
    void setHand(ChefHand);

    void showCharacterAngle(int facing);
    void Animation_Idle();
    void Animation_Walk();
    void Animation_WrongItem();
    void Animation_Random();
    void Animation_Win();
    void Animation_Loose();

    float moveFactor = .3f;  // seconds for 200 points
    Puppet *front = nullptr, *back = nullptr;

private:
    void refreshItemsInHand();
    void hold(std::string_view picture, size_t hand, Vec2 outward, float size);
    bool looksLeft() const { return facing_ == ToTheLeft || facing_ == AwayToTheLeft; }
    size_t fullHands() const;  // with room for four things, each hand carries two
    ChefHand hand_;
    bool busy_ = false, walking_ = false;
    int at_ = 0, facing_ = ToTheLeft;
    std::vector<SkeletonBoneSprite*> held_;
};

}  // namespace game
