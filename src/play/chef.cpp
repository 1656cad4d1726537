/*
 * Shows the chef as two puppets, one from the front and one from behind, walks him from spot to
 * spot and hangs what he holds on their hand bones. Each change of the hand goes to hand_ first
 * and then through refreshItemsInHand, which rebuilds the sprites and falls back to the idle
 * animation. A walk keeps busy_ set from MoveTowards until he arrives or stand() ends it. While he
 * isn't walking, update queues small idle animations.
 */
#include "play/chef.h"

#include <utility>

#include "play/kitchen_table.h"
#include "state/globals.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "ui/skeleton_bone_sprite.h"
#include "ui/sound.h"

namespace game {

namespace {

constexpr int WalkTag = 1;

// His right and his left hand, from the front and from behind.
constexpr std::string_view hands[][2]{{"Food1", "RUpHand_2"}, {"Food2", "LUpHand_2"}};

float sizeInHand(int item) {
    const HeldLarger& larger = truck(level.RunningTruck)->heldLarger;
    return item == larger.item ? larger.size : 70;
}

// By how many of his hands are full.
constexpr std::string_view idles[]{"Idle", "Food_Idle1", "Food_Idle2"};
constexpr std::string_view walks[]{"Walk", "Walk2", "Walk3"};
constexpr std::string_view gestures[]{"Random1", "Random2", "Random3", "TakeOrder_In_Tab",
                                      "Claping", "Random4", "Random5"};
// By how many things he holds.
constexpr std::string_view refusals[]{"Wrong_Itme", "Wrong_Itme2", "Wrong_Itme3"};

}  // namespace

bool ChefClass::init() {
    // ChefHand asks this once it is full, so it must be set before things are taken.
    hand_.isDish = [](int id) { return truck(level.RunningTruck)->dish(id) != nullptr; };
    // If getTruckLevel gives 10, level 5 still leaves him room for two things and level 6 gives
    // him four.
    if (level.WhichLevel > getTruckLevel(level.RunningTruck) / 2) hand_.capacity = 4;
    // Later levels make him quicker: at level 30 this is .3 - .05 = .25 seconds for 200 points.
    moveFactor = .3f - float(level.WhichLevel) / 600;
    add(front = create<Puppet>("Front_Cross"));
    add(back = create<Puppet>("Back_Cross"));
    showCharacterAngle(ToTheLeft);
    Animation_Idle();
    updates(true);
    return true;
}

void ChefClass::update(float) { Animation_Random(); }

// ---- Walking ----

void ChefClass::MoveTowards(const SpotRow& place, std::function<void()> reached) {
    if (place.id == at_) return reached();
    const Vec2 target = place.chef;
    // Set on departure, not on arrival, so cutting the walk short must reset it, as stand() does;
    // otherwise the next order to go there would count as already done.
    at_ = place.id;
    busy_ = true;
    Animation_Walk();
    const bool away = target.y > pos.y;
    if (target.x < pos.x) showCharacterAngle(away ? AwayToTheLeft : ToTheLeft);
    if (target.x > pos.x) showCharacterAngle(away ? AwayToTheRight : ToTheRight);
    // 400 points at a factor of .25 take half a second. busy_ falls before reached() runs, so the
    // callback may send him on at once.
    run(seq(moveTo(moveFactor * distance(pos, target) / 200, target), call([=, this, facing = place.facing] {
                showCharacterAngle(facing);
                Animation_Idle();
                busy_ = false;
                reached();
            })),
        WalkTag);
}

void ChefClass::stand() {
    stopTag(WalkTag);
    busy_ = false;
    at_ = 0;
    Animation_Idle();
}

// ---- The hand ----

bool ChefClass::setItemInChefHand(int item, bool burnt) {
    if (!hand_.take(item, burnt)) {
        Animation_WrongItem();
        return false;
    }
    refreshItemsInHand();
    return true;
}

void ChefClass::removeItemFromChefHand(int item, bool goodOnly) {
    hand_.remove(item, goodOnly);
    refreshItemsInHand();
}

void ChefClass::removeItemFromChefHandAtIndex(int index) {
    hand_.removeAt(index);
    refreshItemsInHand();
}

void ChefClass::removeAllItemFromChefHand() {
    hand_.clear();
    refreshItemsInHand();
}

void ChefClass::setHand(ChefHand hand) {
    // Capacity and isDish come along with the things, so a hand made with ChefHand::with() must go
    // through fitInto() first.
    hand_ = std::move(hand);
    refreshItemsInHand();
}

// Two things lie in his hands, more than two on plates.
void ChefClass::refreshItemsInHand() {
    for (Node* held : std::exchange(held_, {})) held->remove();
    const auto& items = hand_.items();
    for (size_t i = 0; i < items.size(); ++i) {
        const std::string picture = getItemImageNamePA1(items[i].id, items[i].burnt);
        if (hand_.capacity == 2) {
            hold(picture, i, {5, 0}, sizeInHand(items[i].id));
            continue;
        }
        // Things 0 and 1 share a plate in one hand, 2 and 3 in the other; an even index brings the
        // plate before its first thing.
        if (i % 2 == 0) hold("ChefHandPlate.png", i / 2, {7, -10}, 84);
        hold(picture, i / 2, {i % 2 ? -14.f : 28.f, 0}, 60);
    }
    Animation_Idle();
}

void ChefClass::hold(std::string_view picture, size_t hand, Vec2 outward, float size) {
    // Both puppets get their own sprite, so a turn needs no rebuilding, and held_ has two entries
    // for each picture.
    for (Puppet* view : {front, back}) {
        // Seen from behind the sides swap: hand 0 is on the left in front and on the right at the
        // back, so an outward x of 28 becomes -28 and 28.
        const bool left = (hand == 0) == (view == front);
        auto* held = create<SkeletonBoneSprite>(picture, view);
        held->bone = hands[hand][view == back];
        held->anchor = {.5f, 0};
        held->offset = {left ? -outward.x : outward.x, outward.y};
        held->CanUpdateRotation = false;  // whatever his hand does, food lies upright
        held->flipX = looksLeft();        // and doesn't turn round with him
        AdjustScale1(*held, size);
        held->update(0);
        held_.push_back(held);
    }
}

size_t ChefClass::fullHands() const {
    const size_t items = hand_.items().size();
    // With room for four, one thing fills one hand and three fill (3 + 1) / 2 = 2. The result must
    // stay within 0 to 2, as it indexes idles and walks.
    return hand_.capacity > 2 ? (items + 1) / 2 : items;
}

// ---- What he looks like ----

void ChefClass::showCharacterAngle(int facing) {
    facing_ = facing;
    front->visible = facing == ToTheRight || facing == ToTheLeft;
    back->visible = !front->visible;
    front->scale = back->scale = {looksLeft() ? -.95f : .95f, .95f};
    for (Sprite* held : held_) held->flipX = looksLeft();
}

void ChefClass::Animation_Idle() {
    walking_ = false;
    front->set(0, idles[fullHands()], false);
    back->set(0, "Idle", false);
}

void ChefClass::Animation_Walk() {
    walking_ = true;
    for (Puppet* view : {front, back}) view->set(0, walks[fullHands()], true);
}

// With three things or more he doesn't shake his head.
void ChefClass::Animation_WrongItem() {
    if (const size_t items = hand_.items().size(); items < std::size(refusals))
        front->set(0, refusals[items], false);
    Sound_WrongTap();
}

// So that he never stands still: every now and then he blinks, and with empty hands he passes the time.
void ChefClass::Animation_Random() {
    if (walking_) return;
    if (!back->queued(0)) back->queue(0, "Idle", false);
    if (front->queued(0)) return;
    Random& random = stage().random();
    const std::string idle(idles[fullHands()]);
    const auto then = [this](std::string_view animation) { front->queue(0, animation, false); };
    if (random.between(0, 2) == 1) {
        then(idle + "_EB");
        then(idle);
    } else if (hand_.items().empty() && random.between(0, 1)) {
        then(random.oneOf(gestures));
        // Gestures need empty hands, so the plain idle name fits here without a lookup.
        then("Idle_EB");
    } else {
        then(idle);
    }
}

void ChefClass::Animation_Win() {
    // Has to come before the jump, because emptying the hand ends in Animation_Idle, which would
    // replace it. Animation_Loose keeps the same order.
    removeAllItemFromChefHand();
    front->visible = true;
    back->visible = false;
    front->setupPose();
    stage().audio().effect("Jump.mp3");
    front->set(0, "Jump", false);
    front->queue(0, "Jump", false);
}

void ChefClass::Animation_Loose() {
    removeAllItemFromChefHand();
    stage().audio().effect("LevelFailed_1.mp3");
    front->set(0, "LevelFailed_1", false);
    front->queue(0, "LevelFailed_2", false);
    front->queue(0, "LevelFailed_2", false);
}

}  // namespace game
