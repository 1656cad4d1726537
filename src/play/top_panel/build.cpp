// What the bar shows and where. It keeps to the edges of the screen, however wide or tall that is.
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "state/level_goals.h"
#include "ui/effects.h"
#include "ui/sound.h"
#include "ui/text.h"

namespace game {

namespace {

// Offsets to add to the coordinates of the layout, not positions themselves. A notch moves both
// sides inwards: with WidthAdjust 40 and NotchPixel 30, left is -10 and right is 10. They are
// computed when an Edges is made and don't follow later changes of the frame.
struct Edges {
    float left = frame.NotchPixel - frame.WidthAdjust, right = frame.WidthAdjust - frame.NotchPixel;
    float top = frame.HeightAdjust, bottom = -frame.HeightAdjust;
};

// No customer has come yet.
void openCounter() {
    // These counters live outside the panel and would carry over from the previous level if they
    // weren't reset before the kitchen starts.
    arrivals.CustCountGL = 0;
    arrivals.CustomerStartTagGL = arrivals.CustomerEndTagGL = 10000;
    arrivals.CounterStateGL = {};
    arrivals.ViewCondition = 30001;
    arrivals.isSpecialCharAvail = false;
    arrivals.SpecialCharDelay = 0;
    arrivals.SpecialCharCount = {};
    setBool(keys::customerLost, false);
    setGoalAchievedValue(1, 0);
    setGoalAchievedValue(2, 0);
}

void preloadSounds() {
    if (getBool(keys::panelSoundsLoaded)) return;  // cleared at each start
    setBool(keys::panelSoundsLoaded, true);
    for (auto file : {"targetcomplete.mp3", "timmer.mp3", "shop open close.mp3", "coin multiple.mp3"})
        stage().audio().preload(file);
}

// A small picture that begs to be tapped.
void wobble(Node& picture, float seconds, float degrees, float pause) {
    // One round lasts twice the seconds plus the pause: .3 and a pause of 1 make 1.6 seconds. Each
    // round ends upright at scale 1, so the picture should have no scale of its own.
    picture.run(forever(seq(both(turnTo(seconds, degrees), scaleTo(seconds, 1.05f)),
                            both(turnTo(seconds, 0), scaleTo(seconds, 1)), wait(pause))));
}

}  // namespace

// The cast is unchecked: the panel must hang directly in a FoodTruckBase before this is called.
// The set-up in init() does without it.
FoodTruckBase& PATopPanel::truck() const { return static_cast<FoodTruckBase&>(*parent()); }

// The order matters. The goals come first, because target() and timed() read them and at() throws
// if the list is too short. The pictures need hud_ as their parent, and showScore() and
// showLimit() write to labels and a bar that the builders must have made.
bool PATopPanel::init() {
    openCounter();
    preloadSounds();
    goalList = getGoal(level.RunningTruck, level.WhichLevel, level.WhichSubLevel);
    targetAmount = goalAmount(target());
    limitAmount = timed() ? level.LevelTotalSeconds : level.LevelTotalCustomer;

    add(hud_ = create<Layer>());
    // In practice the bar is built all the same and only hidden, so the pointers to its parts stay
    // valid. The pause and skip buttons hang on the panel itself and remain in sight.
    hud_->visible = !level.isPractise;
    buildProgress();
    buildLimit();
    buildButtons();
    buildStartBoosters();
    buildBoosterShelf();
    buildRecipeHint();
    dimBackground_ = createBackground(*this, "Complete_PopupBg.png");
    dimBackground_->setZ(-1);
    dimBackground_->visible = false;
    showScore();
    showLimit();

    // Every touch is accepted when it begins; onTap() decides what it meant once the finger lifts.
    listen({.began = [](const Touch&) { return true; },
            .ended = [this](const Touch& touch) { onTap(touch.at); }});
    once("music", .5f, Play_PlayareaBackgroundMusic);
    return true;
}

// ---- What is asked for ----

void PATopPanel::buildProgress() {
    const float top = Edges().top;
    createMSSprite(*hud_, "New_PTPScoreBack.png", {810, top + 611});
    auto* back = createMSSprite(*hud_, "CommonProgressBack.png", {667, top + 619});
    const Size size = back->size();

    progressBar_ = addBar(*back, "CommonProgressFill.png");
    scoreLabel_ = addPlainLabel(
        *back, "", {size.w / 2 - 10, 12},
        {.font = Latinotype, .size = 30, .box = {70, 30}, .outline = {0, 73, 0}, .outlineWidth = 1}, 10);

    goalIcon = createMSSprite(*back, getGoalIconImageName(target(), false), goalIconPlace_, 2);
    AdjustScale1(*goalIcon, 60);
    // Fitting the icon to 60 gives each goal picture a different scale. It is remembered so that
    // popGoalIcon() can swell the icon and bring it back to the right size.
    goalIconScale_ = goalIcon->scale.x;
    const Vec2 middle = goalIcon->size().middle();
    goalStars_ = AddParticle(*goalIcon, "TopPanelStarAddParticle.plist", middle, 1, true);
    goalSparks_ = AddParticle(*goalIcon, "TopPanelStarAddSpark.plist", middle, 1, true);
}

// The limit with its number, and the rule if there is one.
void PATopPanel::buildLimit() {
    const float y = Edges().top + 617;
    auto* limit = createMSSprite(*hud_, getGoalIconImageName(goalList[1], false), {808, y}, 1);
    AdjustScale1(*limit, 63);
    limitGlow_ = createMSSprite(*limit, "NewTargetTimerGlow.png", limit->size().middle(), -1);
    // The glow pulses all the time; showLimit() only decides whether it is seen.
    limitGlow_->run(forever(seq(fadeTo(.5f, 100), fadeTo(.5f, 255))));
    auto* counter = createMSSprite(*limit, "CommonTargetCounter.png", {32, 0}, 2);
    limitLabel_ = addPlainLabel(*counter, "", counter->size().middle(), {.font = Latinotype, .size = 25}, 1);

    // The third goal is optional, and FailReasonLevelWon in its place means that there is no rule
    // to show.
    if (goalList.size() < 3 || goalList[2] == FailReasonLevelWon) return;
    AdjustScale1(*createMSSprite(*hud_, getGoalIconImageName(goalList[2], false), {875, y}, 1), 63);
}

// ---- Buttons ----

void PATopPanel::buildButtons() {
    const Edges at;
    pauseButton_ = createMSSprite(*this, "CommonSettingMenu.png", {at.right + 1113, at.bottom + 29}, 101);

    speedUpButton_ = createMSSprite(*hud_, "CommonNeww2xpowerBTN.png", {at.left + 36, at.bottom - 10});
    speedUpButton_->pos.y += speedUpButton_->size().h / 2;
    speedUpButton_->scale = {.8f, .8f};
    createMSSprite(*speedUpButton_, "CommonNeww2xRays.png", {39, 48})->run(forever(turnBy(1, 50)));
    auto& random = stage().random();
    // Random pauses, different durations and opposite tilts keep the two pictures from swinging in
    // step.
    wobble(*createMSSprite(*speedUpButton_, "CommonNeww2ximg.png", {49, 47}), .3f, 10,
           random.between(.5f, 1.5f));
    wobble(*createMSSprite(*speedUpButton_, "CommonNeww2xVideo.png", {70, 66}), .2f, -10,
           random.between(.3f, .8f));

    skipButton_ = createMSSprite(*this, "New_SkipBTN.png", {74, 30});  // clear of the stations
    skipButton_->visible = level.isPractise;
    skipButton_->run(forever(seq(scaleTo(.3f, 1.05f), scaleTo(.2f, 1))));
    addLabel(*skipButton_, "Skip", skipButton_->size().middle(),
             {.font = Latinotype, .size = 50, .box = {130, 45}, .outline = {7, 105, 16}, .outlineWidth = 2});
}

// ---- Boosters ----

// Those that act for the whole level, at the end of the bar.
void PATopPanel::buildStartBoosters() {
    struct Slot {
        int booster;
        Vec2 at;
    };
    for (const auto& [booster, at] : {Slot{DoubleTips, {935, 618}}, Slot{MoreCustomers, {991, 619}},
                                      Slot{NoBurning, {1053, 619}}, Slot{ZeroCookingTime, {1106, 618}}}) {
        auto* icon = createMSSprite(*hud_, boosterKind(booster).badge, at + Vec2{0, Edges().top}, 1);
        // Icons are made for all four, chosen or not, since a booster can still be picked in the
        // pause popup. present() then flies a picture to the icon's place and reveals it.
        icon->visible = getBoosterSelectedFromStartUp(booster);
        // The last value marks a booster chosen beforehand as applied, so
        // PauseBoosterSelectCallBack() doesn't apply it a second time.
        startBoosters_.push_back({booster, icon, icon->visible});
    }
    // Having been marked as applied, double tips never pass through apply(), so the flag is set
    // here.
    doubleTips = getBoosterSelectedFromStartUp(DoubleTips);
}

// Those that help once for each tap.
void PATopPanel::buildBoosterShelf() {
    const Edges at;
    boosterBack_ = createMSSprite(*hud_, "New_PTPBoosterBack.png", {at.right + 1029, at.bottom + 24}, 100);
    for (int booster : shelfBoosters) {
        if (!getBoosterSelectedFromStartUp(booster)) continue;
        constexpr Vec2 places[] = {{42, 40}, {104, 40}, {166, 42}};
        // The number of buttons so far picks the place, which leaves no gaps: if the first booster
        // isn't chosen, the second one stands at {42, 40}. There are places for three, so
        // shelfBoosters must not yield more.
        auto* button =
            createMSSprite(*boosterBack_, boosterKind(booster).badge, places[boosterButtons_.size()], 100);
        button->scale = {.95f, .95f};
        auto* plus = createMSSprite(*button, "NEW_PABoostPlus.png", {50, 45}, 1);
        auto* count = addPlainLabel(*button, "", {20, 8},
                                    {.font = Latinotype,
                                     .size = 22,
                                     .colour = {151, 40, 146},
                                     .outline = {255, 255, 255},
                                     .outlineWidth = 2});
        boosterButtons_.push_back({booster, button, plus, count});
    }
    boosterBack_->visible = !boosterButtons_.empty();
    // The count labels are still empty, and this fills them in. It has to come after the loop, as
    // it walks through the finished buttons.
    showStock();

    autoServeFog_ = AddParticle(*hud_, "AutoServeMoveFog.plist", {}, 15, true);
    // The stars are a child of the fog, so AutoServeCustomerAction() moves only the fog and they
    // travel along.
    autoServeStars_ = AddParticle(*autoServeFog_, "AutoServeMoveStar.plist", {}, 15, true);
}

// ---- The recipe card ----

void PATopPanel::buildRecipeHint() {
    auto* card = createMSSprite(*hud_, "NewRPTHintBack.png", {271, Edges().top + 595}, 100);
    recipeHintImage_ = createMSSprite(*card, "FT28_TPRHint_1.png", {105, 54});
    // Anchored at the middle of its left edge, so recipes of different widths all start at the
    // same x.
    recipeHintImage_->anchor = {0, .5f};
    recipeHintImage_->scale = {.7f, .66f};
    recipeHintThumb_ = createMSSprite(*card, "FT28_TPRHintThumb_1.png", {44, 59});
    auto* tag = createMSSprite(*card, "NewRPTHintNameTag.png", {44, 21});
    recipeHintName_ =
        addPlainLabel(*tag, "", tag->size().middle(),
                      inLanguage({.font = Latinotype, .size = 24, .colour = {20, 69, 251}, .box = {78, 32}}));
    recipeHintImage_->visible = recipeHintThumb_->visible = false;  // until the first customer comes
}

}  // namespace game
