/*
 * Builds the level map of the running truck: a street that scrolls sideways with its stops, a
 * truck that seems to drive along it, and buttons to other screens. init reads the stored
 * progress, lays the street before the stops that hang on it and, after a pause, lets choose open
 * a level by itself. The x of the street is what the parts share: dragging, the arrows and
 * showReachedPage move it, and update derives the arrows and the wheels from it. dragged_ keeps
 * the end of a drag from counting as a tap.
 */
#include "attic/street_map.h"

#include "attic/achievement_progress.h"
#include "attic/achievement_screen.h"
#include "attic/gift_popup.h"
#include "attic/level_start.h"
#include "attic/night_street.h"
#include "attic/spare_rules.h"
#include "attic/truck_reset.h"
#include "rewards/booster_store.h"
#include "rewards/daily_tasks.h"
#include "rewards/spin_wheel.h"
#include "screens/hub/side_panel.h"
#include "screens/language_popup.h"
#include "screens/settings_popup.h"
#include "shell/platform_shell.h"
#include "state/cooldowns.h"
#include "state/keys.h"
#include "state/truck_progress.h"
#include "ui/badge.h"
#include "ui/doors.h"
#include "ui/loading_scene.h"

namespace game {

namespace {

constexpr int stops = 60;
// The places of one page of ten stops; the other pages repeat them further to the right.
constexpr Vec2 stopPlaces[] = {{69, 326},  {224, 300}, {305, 154}, {456, 182}, {469, 325},
                               {615, 327}, {774, 286}, {825, 157}, {998, 162}, {1036, 328}};
constexpr int stopsOnPage = std::size(stopPlaces);

Vec2 placeOf(int stop) {
    // Stops count from 1. Stop 23 has index 22: place 2 of the list, {305, 154}, moved right by
    // two widths.
    return stopPlaces[(stop - 1) % stopsOnPage] + Vec2{IPAD_WIDTH * float((stop - 1) / stopsOnPage), 0};
}

struct Bystander {
    const char* figure;
    int stop;
    Vec2 at;  // on the stop's picture
};
// The stop is a number from 1 to 60, the same that addStop sets as the tag.
constexpr Bystander bystanders[] = {
    {"UncleRed", 8, {-46, 135}},      {"clown", 13, {-28, 116}},      {"King_VIP", 18, {-52, 119}},
    {"GuitarGirl", 23, {-43, 120}},   {"Singer girl", 26, {-23, 48}}, {"PoliceMan", 29, {-51, 115}},
    {"HeadPhoneBoy", 33, {-41, 121}}, {"AlHabibi", 38, {-48, 122}},   {"FashionGirl(Slow)", 48, {-50, 127}},
};

// The street stands at 0 at its beginning and moves into negative x, down to NightStreet::end.
float withinStreet(float x) { return std::clamp(x, NightStreet::end, 0.f); }

TextStyle signText(Size box, Rgb outline) {
    return {.font = RoundedArial, .size = 50, .box = box, .outline = outline, .outlineWidth = 2};
}

// A level with all three stars can't be played again.
class LevelLock : public Popup {
public:
    LevelLock() : Popup({.tells = Tells::Banner}) {}
    bool init() override;
};

bool LevelLock::init() {
    constexpr Rgb brown{165, 78, 14};
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    addHeading("")->set(MultiLanguage("Level") +
                        format("-%d", getLevelNumber(level.RunningTruck, level.WhichLevel - 1)));
    addLabel(*box, "3 Stars Achieved", {236, 180},
             {.font = Bernhardt, .size = 50, .colour = brown, .box = {384, 45}});
    addLabel(*box, "You Can't Play This Level. Play Other Levels To Earn Left Stars!", {230, 105},
             {.font = Latinotype, .size = 50, .colour = brown, .box = {384, 100}});
    auto* close = button("YesBigButton.png", {568, 243}, {.after = .5f}, [this] { HidePopup(); });
    addLabel(*close, "Close", {120, 42}, caption(80, {close->size().w - 30, 50}, {47, 101, 0}, 3));
    popsIn(*close);
    return true;
}

}  // namespace

bool LevelScreenNew::init() {
    const int reached = hubHandOver.LastPlayedLevel = getReachLevel(level.RunningTruck);
    const bool celebrates = getInt(keys::reopenTruck);
    // Playing on keeps the level that was set before; otherwise the map starts from the level
    // reached.
    if (!getInt(keys::playOn)) level.WhichLevel = reached;
    // Cleared after both have been read, so each reason holds for one opening of the map.
    for (auto* reason : {keys::reopenTruck, keys::playOn}) setInt(reason, 0);
    level.isPractise = false;
    shell().Show_Banner();
    stage().audio().stopAll();
    Play_UIBackgroundMusic();

    pos = {frame.WidthAdjust, frame.HeightAdjust};
    // The order matters: the page and the stops need street_, which addStreet creates.
    addStreet();
    showReachedPage();
    addButtons();
    for (int number = 1; number <= stops; ++number) addStop(number, celebrates);
    addTruck();
    add(create<TopPanel>(), 100);
    topBar()->pos = {-40, 0};
    updates(true);
    // After a win the third star settles 1.3 seconds after the start, so the popup waits longer
    // than the usual second.
    later(celebrates ? 3 : 1, [this] { choose(level.WhichLevel); });
    return true;
}

// ---- The street ----

void LevelScreenNew::addStreet() {
    add(street_ = create<NightStreet>());
    const auto touch = [this](const Touch& finger) {
        fingerDown_ = finger_ = finger.at;
        // Each new touch starts as a tap until it has moved far enough.
        dragged_ = false;
        return true;
    };
    const auto drag = [this](const Touch& finger) {
        // Once the finger has been more than 20 away from where it came down, the touch stays a
        // drag, even if it returns to that point. Smaller tremors still count as a tap.
        dragged_ |= distance(finger.at, fingerDown_) > 20;
        // While an arrow slides the street, the finger doesn't pull at it too.
        if (dragged_ && !street_->busy())
            street_->pos.x = withinStreet(street_->pos.x + finger.at.x - finger_.x);
        // Kept up to date even when the street stays still. Otherwise it would jump by the whole
        // distance as soon as it could follow again.
        finger_ = finger.at;
    };
    // Not swallowed, so the stops on the street can get the same touch as a tap.
    street_->listen(TouchListener{.began = touch, .moved = drag, .swallow = false});
    next_ = addArrow(1104, 1);
    previous_ = addArrow(32, -1);
}

MSSprite* LevelScreenNew::addArrow(float x, int by) {
    auto* arrow = createMSSprite(*this, "LVLNEWBTNNEXT.png", {x, 208}, 10);
    arrow->flipX = by < 0;
    // The opacity serves as the state of the arrow: update sets 255 where there is more street and
    // 150 at an end. Both places have to use the same number.
    onTap(*arrow, {.after = 0, .when = [=, this] { return arrow->opacity == 255 && !street_->busy(); }},
          [=, this] {
              // The next arrow, with 1, moves the street to the left. Near an end the slide is cut
              // short and doesn't leave the street.
              street_->run(moveTo(.5f, {withinStreet(street_->pos.x - NightStreet::page * float(by)), 0}));
          });
    return arrow;
}

// After a win the stars of the level before pop in, and the new one glows. After the last level its own
// stars do, later.
void LevelScreenNew::addStop(int number, bool celebrates) {
    const int truck = level.RunningTruck, reached = getReachLevel(truck);
    // No level follows the last one, so the level reached can't tell whether it has been won; a
    // star on it does.
    const bool allDone = reached == stops && getNumberOfStar(truck, stops) > 0;
    auto* stop = createMSSprite(street_->road(),
                                number > reached ? "LVLNEW_LvlThumbLock.png" : "LVLNEW_LvlThumbUnLock.png",
                                placeOf(number));
    // createAnimations finds the stop by this number.
    stop->tag = number;
    // A locked stop ends here, without a number, stars or a tap.
    if (number > reached) return;

    addPlainLabel(*stop, std::to_string((truck - 1) * stops + number), {30, 50},
                  signText({50, 50}, {129, 21, 8}));
    if (number < reached) createMSSprite(*stop, "CompleteTick.png", {75, 23}, 1)->scale = {.7f, .7f};
    for (int star = 0; Vec2 place : {Vec2{-6, 78}, {34, 92}, {72, 78}}) {
        createMSSprite(*stop, "LVLNEW_LvlThumbStarBack.png", place);
        // The count goes up after the comparison. With two stars the first and second places are
        // filled and the third keeps its empty back. Below this line star counts from 1.
        if (star++ >= getNumberOfStar(truck, number)) continue;
        auto* fill = createMSSprite(*stop, "LVLNEW_LvlThumbStarFill.png", place);
        // Only the stop that was just won has stars that pop in; the others show theirs at once.
        if (!celebrates || number != (allDone ? stops : reached - 1)) continue;
        fill->scale = {0, 0};
        // The stars start 0.35 seconds apart: at 0.2, 0.55 and 0.9, or at 2, 2.35 and 2.7 after
        // the last level. Each shoots up to three times its size and settles at 1.
        fill->run(seq(wait((allDone ? 2 : .2f) + .35f * float(star - 1)),
                      eased(Ease::BounceOut, scaleTo(.1f, 3)), scaleTo(.3f, 1)));
    }
    // At level 1 no level has been won before, so nothing glows.
    if (celebrates && number == reached && reached > 1 && !allDone) {
        auto* glow = createMSSprite(*stop, "SubLevel_Glow.png", stop->size().middle());
        glow->opacity = 0;
        glow->run(seq(wait(.2f), fadeIn(.1f), both(fadeOut(1), scaleTo(1, 10)), removeSelf()));
    }
    onLift(*stop, [this, number] { choose(number); });
}

void LevelScreenNew::createAnimations() {
    for (const auto& [name, stop, at] : bystanders) {
        auto* figure = create<Puppet>(name);
        // Needs the stops to be on the road already, since each is looked up by its tag.
        street_->road().tagged(stop)->add(figure, 1000, stop);
        figure->pos = at;
        figure->scale = {0, 0};
        figure->run(eased(Ease::BackOut, scaleTo(.3f, .5f)));
        figure->set(1, "Idle", true);
    }
}

void LevelScreenNew::showReachedPage() {
    // One x for each page of ten stops. Level 25 gives 24 / 10 = 2 and so -704. More than 60 stops
    // would need more entries.
    constexpr float pages[] = {0, -353, -704, -1058, -1414, -1772};
    street_->pos.x = pages[(getReachLevel(level.RunningTruck) - 1) / stopsOnPage];
}

void LevelScreenNew::MoveAtCurrentLevel() {
    showReachedPage();
    choose(getReachLevel(level.RunningTruck));
}

void LevelScreenNew::addTruck() {
    auto* truck = createMSSprite(*this, "LVLNEWTruck.png", {571, 499}, 5);
    addLabel(*truck, getTruckName(level.RunningTruck), {146, 100}, signText({160, 50}, {48, 0, 0}));
    addLabel(*truck, "Truck", {144, 60}, signText({120, 50}, {48, 0, 0}));
    createMSSprite(*truck, "LVLNEWTruckShadow.png", {190, -10}, -1);
    for (int i : {0, 1}) wheels_[i] = createMSSprite(*truck, "LVLNEWTruckWheel.png", {i ? 76.f : 295.f, 9});
}

void LevelScreenNew::update(float) {
    const float x = street_->pos.x;
    previous_->opacity = x < 0 ? 255 : 150;
    next_->opacity = x > NightStreet::end ? 255 : 150;
    // Half a turn for one page. The angle comes from the place of the street, not from time, so
    // the wheels turn back when the street does.
    for (MSSprite* wheel : wheels_) wheel->rotation = -x * 180 / NightStreet::page;
}

void LevelScreenNew::choose(int number) {
    level.WhichLevel = hubHandOver.LastPlayedLevel = number;
    // One star leads to the second round of a level. Three stars make 4, beyond the last round,
    // and the lock popup opens instead of the level start.
    level.WhichSubLevel = getNumberOfStar(level.RunningTruck, number) + 1;
    level.WhichSubLevel > 3 ? void(openOver<LevelLock>(*this)) : openLevelStart(*this);
}

// ---- The buttons ----

void LevelScreenNew::onLift(Node& button, Deed act) {
    // Reacts when the finger is lifted, because only then is it settled whether the touch was a
    // drag.
    onTap(button, {.after = 0, .lifted = true, .when = [this] { return !dragged_; }}, std::move(act));
}

MSSprite* LevelScreenNew::addButton(const char* picture, Vec2 at, Deed act) {
    // The screen itself has already been moved by HeightAdjust, so the buttons are shifted by it
    // twice.
    auto* button = createMSSprite(*this, picture, at + Vec2{0, frame.HeightAdjust}, 20);
    onLift(*button, std::move(act));
    return button;
}

void LevelScreenNew::addButtons() {
    addButton("Setting_Menu.png", {45, 596}, [this] {
        add(create<LoadingScene>(), 100000);
        // The loading scene covers the map for 1.4 seconds before the hub replaces it.
        later(1.4f, [] { stage().replace(doors.hub()); });
    });
    addButton("Btn_Setting.png", {45, 516}, [this] { openSettingsPopup(*this); });
    auto* reset = addButton(frame.LanguageID ? "ResetBlank.png" : "ResetTruck.png", {45, 436},
                            [this] { openOver<ResetScreen>(*this); });
    if (frame.LanguageID)  // English stands in the pictures
        addLabel(*reset, "Reset", reset->size().middle(),
                 {.font = RoundedArial, .size = 60, .colour = {0, 0, 0}, .box = {70, 30}});
    addButton("Btn_Multi.png", {132, 516}, [this] { openLanguagePopup(*this); });
    addButton("Btn_Leaderboard.png", {1088, 516}, showLeaderboard);
    addButton("Btn_Booster.png", {1088, 436}, [this] { openBoosterStore(*this); });
    addBadge(*addButton("Btn_Achivment.png", {132, 596}, [this] { openAchievements(*this); }), {71, 58},
             isShowExclamatorySignInAchievement, Badge::Hides);
    addBadge(*addButton("Btn_DailyChallenge.png", {1088, 596}, [this] { openDailyTasks(*this); }), {71, 58},
             isAnyDailyChallengeDone, Badge::Hides);
    auto* gift = addButton(frame.LanguageID ? "GiftButtonMulti.png" : "GiftButton.png", {983, 596},
                           [this] { openGiftPopup(*this, RewardDiamonds); });
    // getGiftTime gives 0, so the gift shows its rays from the start and no clock. Its rays turn
    // the opposite way to those of the wheel.
    addTimer(*gift, getGiftTime, 360);
    auto* wheel = addButton("ButtonBackCommon.png", {983, 492}, [this] { openSpinWheel(*this); });
    createMSSprite(*wheel, "ButtonSpinner.png", {41, 42});
    addTimer(*wheel, getSpinnerTime, -360);
    // From here on come the words that the English pictures already contain.
    if (!frame.LanguageID) return;
    addLabel(*gift, "Free Gift", gift->size().middle(), signText({90, 30}, {0, 0, 0}));
    addLabel(*wheel, "Free Spin", wheel->size().middle(), signText({90, 30}, {0, 0, 0}));
}

// The time until a button has something to give; from then on, rays.
void LevelScreenNew::addTimer(Node& button, float (*secondsLeft)(), float turn) {
    auto* rays = createMSSprite(button, "TruckSelection_Rays.png", button.size().middle(), -1);
    rays->scale = {.4f, .4f};
    rays->run(forever(turnBy(1, turn)));
    auto* panel = createMSSprite(button, "CommonTimerPanelUI.png", {button.size().w / 2, 4});
    auto* time =
        addPlainLabel(*panel, "", panel->size().middle(), {.font = RoundedArial, .size = 22, .bold = true});
    const auto show = [=] {
        const float left = secondsLeft();
        // Clock and rays exclude each other. Less than one second left already counts as ready:
        // 0.5 shows the rays.
        panel->visible = left >= 1;
        rays->visible = left < 1;
        time->set(clockText(left));
    };
    // Called once right away, so the button is correct before the timer first fires.
    show();
    button.every("timer", 1, show);
}

}  // namespace game
