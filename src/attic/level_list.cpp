/*
 * Shows the running truck's levels in a scrolling grid, five to a row, and leads from a tap to the
 * level start popup. init() builds the thumbs, then two timers scroll to the level that matters
 * and send off newly earned keys. ShowPopup() reads and clears the saved flags that tell how the
 * player came back. A tap writes the level and sub-level into the shared state that the next popup
 * reads, and a level with three stars opens a refusal instead.
 */
#include "attic/level_list.h"

#include "attic/level_start.h"
#include "engine/controls.h"
#include "flow/upgrade_button.h"
#include "state/keys.h"
#include "state/level_table.h"
#include "state/truck_progress.h"
#include "ui/doors.h"

namespace game {

namespace {

constexpr int inRow = 5;
constexpr float rowHeight = 142;

// A level with all three stars can't be played again.
class LevelPlayRestriction : public Popup {
public:
    LevelPlayRestriction() : Popup({.tells = Tells::Nothing}) {}
    bool init() override;
};

bool LevelPlayRestriction::init() {
    createMSSprite(*panel, "ExtraJobPopup.png", {568, 327});
    createMSSprite(*panel, "ExtraJobHeader.png", {566, 536});
    createMSSprite(*panel, "ExtraJobBox.png", {568, 403});
    addPlainLabel(*panel, MultiLanguage("LEVEL") + format(" %d", level.WhichLevel), {598, 537},
                  inLanguage({.font = Latinotype, .size = 47, .box = {240, 47}}));
    addLabel(*panel, "No Job Available. Watch Out For Extra Shift!", {566, 278},
             {.font = Latinotype, .size = 30, .colour = {199, 126, 59}, .box = {450, 90}});
    auto* ok = button("ExtraJobButton.png", {568, 185}, {.after = .2f}, [this] { HidePopup(); });
    addLabel(*ok, "OK", ok->size().middle() + Vec2{0, 3}, caption(40, {215, 75}, {219, 94, 0}));
    return true;
}

class LevelScreen : public Popup {
public:
    LevelScreen() : Popup({.tells = Tells::Banner}) {}
    bool init() override;
    void ShowPopup(Deed allKeysEarned);

private:
    void addThumb(int number);
    void addStars(Node& thumb, int number);
    void LevelThumbPressed(int number);
    void ScrollToReachLevel();
    void flyKey(const Node& thumb);
    void KeyAnimation();

    // count_ is worked out from truck_, so truck_ has to stay declared first.
    const int truck_ = level.RunningTruck, count_ = getTruckLevel(truck_);
    ScrollView* list_ = nullptr;
    std::vector<Button*> thumbs_;
    Deed allKeysEarned_;
};

bool LevelScreen::init() {
    level.isPractise = false;
    stage().audio().stopAll();
    CheckNewKeySetupForOneTruck(truck_);

    auto* box = createMSSprite(*panel, "LevelScreenNewOne_Popup.png", {568, 326});
    addHeading(getTruckName(truck_), {.at = {568, 534}, .scale = 1});
    closeButton({878, 523});
    box->add(list_ = create<ScrollView>(Size{630, 340}));
    list_->pos = {16, 21};
    list_->bar = true;
    // Rounded up to whole rows: 41 levels need 9 rows, 1278 high.
    list_->setInner({630, rowHeight * float((count_ + inRow - 1) / inRow)});
    for (int number = 1; number <= count_; ++number) addThumb(number);
    createMSSprite(*box, "Lvl_LevelGiftLine.png", {509, 200});
    addLabel(*box, "Gifts", {580, 374},
             {.font = Latinotype, .size = 35, .colour = {207, 149, 109}, .box = {75, 30}});
    if (auto* upgrade = addUpgradeButton(*panel, {985, 395}))
        onTap(*upgrade, {}, [this] { doors.upgradeScreen(*parent()); });

    // The scroll ends at .4 seconds, before the keys start at .5 from the places of their thumbs.
    // It also has to look for missing keys before KeyAnimation() marks them as earned.
    once("scroll", .3f, [this] { ScrollToReachLevel(); });
    once("keys", .5f, [this] { KeyAnimation(); });
    return true;
}

// Whoever comes back from a level finds the list open; if he wants to play on or seeks a key, the level as
// well.
void LevelScreen::ShowPopup(Deed allKeysEarned) {
    allKeysEarned_ = std::move(allKeysEarned);
    // Read before the flags are cleared below. With reopenTruck alone the list shows at once, but
    // no level opens.
    const bool goesOn = getInt(keys::playOn) || getBool(keys::seeksKey);
    if (goesOn) later(.1f, [this] { openLevelStart(*parent()); });
    if (goesOn || getInt(keys::reopenTruck))
        dim->opacity = 255;
    else
        Popup::ShowPopup();
    // Cleared so that the next plain opening doesn't repeat the return.
    for (auto* reason : {keys::reopenTruck, keys::playOn}) setInt(reason, 0);
    setBool(keys::seeksKey, false);
}

void LevelScreen::addThumb(int number) {
    const int index = number - 1;
    const bool reached = number <= getReachLevel(truck_);
    const char* look = !reached ? "lock" : getNumberOfStar(truck_, number) >= 3 ? "Purple" : "Unlock";
    auto* thumb = create<Button>(format("LevelScreenNewOne_LevelBox_%s.png", look));
    // Rows count down from the top of the list: level 7 has index 6, so it stands in column 1 of
    // row 1, 142 lower than level 2.
    thumb->pos = {70 + (thumb->size().w + 15) * float(index % inRow),
                  list_->inner()->size().h - 76 - rowHeight * float(index / inRow)};
    thumb->enable(reached);
    thumb->on = [this, number](Button&, Button::Event event) {
        if (event == Button::Event::Ended) LevelThumbPressed(number);
    };
    addPlainLabel(*thumb, std::to_string(getLevelNumber(truck_, index)), thumb->size().middle(),
                  caption(40, {90, 50}, {0, 100, 171}));
    if (reached) addStars(*thumb, number);
    list_->addInner(thumb);
    // LevelThumbPressed() and KeyAnimation() find a thumb at number - 1, so the thumbs must be
    // added in level order.
    thumbs_.push_back(thumb);
}

void LevelScreen::addStars(Node& thumb, int number) {
    constexpr Vec2 places[] = {{18, 101}, {51, 112}, {84, 101}};
    for (int i = 0; i < 3; ++i) {
        const bool earned = i < getNumberOfStar(truck_, number);
        auto* star = createMSSprite(
            thumb, format("LevelScreenNewOne_LevelStar_%s.png", earned ? "Fill" : "Back"), places[i]);
        if (i != 1) star->scale = {.7f, .7f};
        // The key hangs on the star that earns it, until that star is won.
        if (!earned && i == getLevelKeyIndex(truck_, number))
            AdjustScale1(*createMSSprite(*star, "KeySmall.png", {22, 22}), 55);
    }
}

void LevelScreen::LevelThumbPressed(int number) {
    if (ignoresTaps()) return;
    Node& thumb = *thumbs_[size_t(number - 1)];
    Sound_TapSound();
    TapEffect(thumb);
    level.WhichLevel = number;
    // Two stars lead to sub-level 3; three give 4, which is past the last and opens the refusal.
    // That popup takes its title from WhichLevel, set just above.
    level.WhichSubLevel = getNumberOfStar(truck_, number) + 1;
    if (level.WhichSubLevel > 3) return void(openOver<LevelPlayRestriction>(*this));
    AddParticle(thumb, "SuccessStarParticle.plist", thumb.size().middle(), 1000);
    later(.3f, [this] { openLevelStart(*parent()); });
}

// To the ten levels that hold the last one without its key.
void LevelScreen::ScrollToReachLevel() {
    // The line is picked by the truck's size (under 40 levels, 40 to 59, 60 and more), the column
    // by tens: level 23 of 40 takes 71 percent.
    constexpr float percents[][6] = {{0, 55, 100}, {0, 36, 71, 100}, {0, 21, 41, 62, 83, 100}};
    int target = getReachLevel(truck_);
    while (target > 0 && getIsKeyAnimDone(truck_, target) != NoKey) --target;
    // No reached level lacks its key, so the newest one is shown.
    if (target == 0) target = getReachLevel(truck_);
    list_->scrollTo(percents[(count_ >= 40) + (count_ >= 60)][(target - 1) / 10], .1f);
}

void LevelScreen::KeyAnimation() {
    for (int number = 1; number <= count_; ++number) {
        const bool earned = getNumberOfStar(truck_, number) > getLevelKeyIndex(truck_, number);
        if (!earned || getIsKeyAnimDone(truck_, number) != NoKey) continue;
        // Marked before the flight, so that closing the list midway doesn't send the key again.
        setKeyAnimDone(truck_, number, KeyEarned);
        flyKey(*thumbs_[size_t(number - 1)]);
    }
}

void LevelScreen::flyKey(const Node& thumb) {
    const auto arrive = [this] {
        // Several keys can land together. The first to find the count complete removes the list,
        // and the others stop here for want of a parent.
        if (!parent() || getAchiveKeysOfTruck(truck_) < count_) return;
        if (allKeysEarned_) allKeysEarned_();
        remove();
    };
    auto* key =
        createMSSprite(*panel, "LvlKeyAnim1.png", fromWorld(thumb.toWorld(thumb.size().middle())), 100);
    key->scale = {.4f, .4f};
    key->run(frames(stage().art().animation("LvlKeyAnim%d.png", 1, 10, .05f), 0));
    key->run(seq(wait(.1f), both(moveTo(.8f, {154, 609}), seq(scaleTo(.4f, .6f), scaleTo(.4f, .4f))),
                 call(arrive), removeSelf()));
}

}  // namespace

void openLevelList(Node& hub, std::function<void()> allKeysEarned) {
    openOver<LevelScreen>(hub, std::move(allKeysEarned));
}

}  // namespace game
