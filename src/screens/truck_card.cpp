/*
 * Draws one truck of the hub together with its state. Building makes every part once, the hidden
 * ones included; a refresh then reads the store and only switches pictures, texts and visibility,
 * so it can be repeated whenever progress changes. A truck that can be entered shows levels and
 * keys, a locked one a lock and the keys it needs, and one that is open but not downloaded a
 * download sign.
 */
#include "screens/truck_card.h"

#include "screens/truck_entry.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

static constexpr float tilt = 5;  // degrees, of all that is written on a truck

bool TruckCard::init() {
    // The member truck hides the function of that name, hence the game:: in front.
    const SignPlaces& places = game::truck(truck)->signs;
    const int place = getTruckIndex(truck), firstLevel = getLevelNumber(truck, 0);
    anchor = {.5f, 0};
    scale = {places.size, places.size};

    keys_ = createMSSprite(*this, "KeyBig.png", {163, -5}, 1);
    TextStyle number{.font = RoundedArial, .size = 70, .box = {100, 70}, .alignX = -1, .outlineWidth = 2};
    keyCount_ = addPlainLabel(*keys_, "", {108, 22}, number);

    auto* name =
        addPlainLabel(*this, format("%d. ", place + 1) + MultiLanguage(getTruckName(truck)), places.name,
                      inLanguage({.font = Bernhardt,
                                  .size = 70,
                                  .colour = {154, 30, 9},
                                  .box = {160, 40},
                                  .alignX = -1,
                                  .outline = {255, 255, 255},
                                  .outlineWidth = 2}));
    // A first level of 41 and 40 levels, for instance, give "Lv. 41 - 80".
    levels_ =
        addPlainLabel(*this, format("Lv. %d - %d", firstLevel, firstLevel + getTruckLevel(truck) - 1),
                      places.levels, {.font = RoundedArial, .size = 70, .box = {107, 30}, .alignX = -1});
    name->rotation = levels_->rotation = tilt;

    // Picture, place and text box are only placeholders here; showSign fills them in at each
    // refresh.
    sign_ = createMSSprite(*this, "", {}, 1);
    signText_ = addPlainLabel(
        *this, "", {},
        inLanguage(
            {.font = RoundedArial, .size = 70, .colour = {255, 241, 49}, .box = {1, 1}, .outlineWidth = 2}),
        1);
    add(keysNeeded_ = create<Node>(), 1);
    keysNeeded_->pos = places.keysNeeded;
    createMSSprite(*keysNeeded_, "KeySmall.png", {})->scale = {.7f, .7f};
    number.box = {50, 40};
    number.alignX = 0;
    addPlainLabel(*keysNeeded_, format("%d", getRequiredKeysToUnlock(truck)), {1, -29}, number);
    refresh();
    return true;
}

void TruckCard::refresh() {
    const SignPlaces& places = game::truck(truck)->signs;
    // getTruckLock is true for an open truck. The first truck of TruckSequence counts as here even
    // if canEnter refuses it.
    const bool locked = !getTruckLock(truck), here = canEnter(truck) || truck == TruckSequence.front();
    setPicture(
        format(here ? "TruckSelection_Truck_New_%d.png" : "TruckSelection_Truck_New_%d_Disable.png", truck));
    keyCount_->set(format("%d/%d", getAchiveKeysOfTruck(truck), getTruckLevel(truck)));
    keys_->visible = !locked;
    levels_->visible = here;
    keysNeeded_->visible = locked;
    sign_->visible = signText_->visible = !here;
    // The second branch also runs for a truck that can be entered, but its sign is hidden then.
    if (locked)
        showSign("Truckselection_Lock_image.png", places.lock, "Locked", places.lockText, {100, 70});
    else
        showSign("TruckSelection_DownloadSign.png", places.download, "Download", places.downloadText,
                 {200, 55});
}

void TruckCard::showSign(std::string_view picture, Vec2 at, const char* text, Vec2 textAt, Size textBox) {
    sign_->setPicture(picture);
    sign_->pos = at;
    signText_->set(MultiLanguage(text));
    signText_->pos = textAt;
    signText_->style.box = textBox;
}

}  // namespace game
