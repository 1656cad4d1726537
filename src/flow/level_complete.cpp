// What the popup shows of a win and of a loss.
#include "flow/level_complete.h"

#include <algorithm>

#include "flow/level_result.h"
#include "flow/upgrade_button.h"
#include "play/food_truck_base.h"
#include "play/top_panel/level_score.h"
#include "services/more_games.h"
#include "shell/platform_shell.h"
#include "state/keys.h"
#include "state/level_goals.h"
#include "state/truck_progress.h"
#include "ui/doors.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

static constexpr Vec2 outOfSight{100000, 100000};
static constexpr const char *coinPicture = "ShopScreen_Coin_Thumb_New_1.png",
                            *diamondPicture = "ShopScreen_Diamond_Thumb_New_1.png";

// The bar has to exist before ShowPopup runs, because showWin holds its numbers back and
// flyRewards sends the pictures there. At 100 it lies above the panel.
bool LevelCompleteScreen::init() {
    add(bar_ = create<TopPanel>(), 100);
    addMoreGames(*this);
    return true;
}

// The outcome is copied first, since the delayed steps and the buttons still read it long after
// this call. The panel grows from nothing in .7 seconds, and taps are ignored for just as long, so
// no button can be hit while it is still moving.
void LevelCompleteScreen::ShowPopup(const LevelOutcome& outcome) {
    outcome_ = outcome;
    book();
    // Silence comes before showWin and showLoss, which start sounds of their own; after them it
    // would cut off the jingle of a win.
    stage().audio().stopAll();
    addFrame();
    outcome.won ? showWin() : showLoss();

    dim->opacity = 255;
    panel->scale = {0, 0};
    panel->anchor = {.5f, .2f};
    panel->run(eased(Ease::BounceOut, scaleTo(.7f, 1)));
    ignoreTaps(.7f);
}

// The result goes into the store first and to the cloud second, so that the saved state includes
// this level. The counter grows by one for a win and for a loss alike; backToHub reads it and sets
// it back.
void LevelCompleteScreen::book() {
    bookLevelResult(outcome_);
    doors.saveToCloud(level.RunningTruck);
    hubHandOver.FromCmpltScreen = true;
    ++hubHandOver.IsAdDisplayAfterHowManyLevel;
}

// What a win and a loss have in common.
void LevelCompleteScreen::addFrame() {
    createMSSprite(*panel, "NewTheme_StartPopup.png", {568, 327});
    auto* head = createMSSprite(*panel, "ExitPopupHeading.png", {568, 534});
    const std::string title =
        outcome_.won ? format("%s : %d-%d", MultiLanguage("Level").c_str(),
                              getLevelNumber(level.RunningTruck, level.WhichLevel - 1), level.WhichSubLevel)
                     : "OOOPS..!!";
    addPlainLabel(*head, title, {172, 37}, inLanguage(caption(60, {290, 50}, {150, 12, 61})));
    createMSSprite(*panel, "Nw_LC_CharBack.png", {574, 382});
    createMSSprite(*panel, "Nw_LC_CharRays.png", {574, 382});
    createMSSprite(*panel, outcome_.won ? "Nw_LC_Char.png" : "Nw_LC_CharFail.png", {556, 404});
    rewardPanel_ = createMSSprite(*panel, "NewTheme_Start_BoosterPanel.png", {568, 294});
    if (auto* upgrade = addUpgradeButton(*panel, outOfSight))  // no level brings it into sight
        onTap(*upgrade, {.after = 0}, [this] { doors.upgradeScreen(*this); });
}

// Shared by both endings: the caller writes the label, and the button is remembered because
// doubleCoins moves it to the middle later.
MSSprite* LevelCompleteScreen::addWayOut(Vec2 at) {
    wayOut_ = button("New2NextLvlCmplt.png", at, {.after = .2f}, [this] { leave(); });
    PopupItemEffect(*wayOut_, 2);
    return wayOut_;
}

// ---- A win ----

void LevelCompleteScreen::showWin() {
    ++hubHandOver.RateusPopupCounter;
    LevelCompleteSoundJump();
    celebrate();

    // The order matters: a key if there is one, then diamonds, then coins. flyRewards finds the
    // last two by counting from the end.
    const LevelReward reward = levelReward();
    if (reward.key) addReward("Nw_LC_Key.png", 1, 1);
    addReward(diamondPicture, reward.diamonds, .55f);
    addReward(coinPicture, outcome_.coins, .55f);
    bar_->updates(false);  // it holds the old numbers until the rewards fly
    // The delay equals the time the panel takes to open, so the rewards start from places that no
    // longer move.
    once("rewards", .7f, [this] { flyRewards(); });

    addLabel(*addWayOut({458, 191}), "Great", {95, 45}, caption(60, {185, 70}, {0, 81, 11}));
    doubler_ = button("New2AdLvlCmplt.png", {677, 191}, {.after = 0},
                      [this] { rewardFlags::ask(*this, "DoubleCoins", [this] { doubleCoins(); }); });
    createMSSprite(*doubler_, "New2AdiCon.png", {162, 47}, 5);
    createMSSprite(*doubler_, "New2AdCoin.png", {30, doubler_->size().h / 2}, 5);
    addLabel(*doubler_, "2X\nCoins", {85, 41}, caption(30, {80, 85}, {1, 71, 136}));
    PopupItemEffect(*doubler_, 2);
}

// Light and confetti from both lower corners.
void LevelCompleteScreen::celebrate() {
    for (const float side : {-1.f, 1.f}) {
        // Side -1 gives x = 0, the left edge, and side 1 gives IPAD_WIDTH, the right one.
        // Multiplying the offsets below by side pushes both outwards: the confetti starts at -10
        // and at IPAD_WIDTH + 10.
        const float x = IPAD_WIDTH / 2 * (1 + side);
        for (const int file : {1, 3, 5, 6}) {
            auto* confetti =
                AddParticle(*this, format("ComParticleLeft%d.plist", file), {x + 10 * side, -10}, 0, true);
            confetti->total -= 10;
            // The left corner keeps the values of its file. The right one needs its own, so that
            // the confetti flies up and to the left, into the picture.
            if (side > 0) {
                confetti->angle = 113;
                confetti->angleVariance = 27;
                confetti->gravity = {-269, -292};
            }
            confetti->run(seq(wait(.5f), call([confetti] { confetti->restart(); })));
        }
        auto* rays = createMSSprite(*this, "LC_ParticleRays.png", {x + 100 * side, -100});
        rays->opacity = 0;
        const auto swing = [](uint8_t opacity, float degrees) {
            return both(fadeTo(.5f, opacity), turnBy(.5f, degrees));
        };
        // After half a second unseen, the rays turn 5 degrees and back again four times,
        // brightening and dimming as they go. The turns cancel out, so they end at the angle they
        // began with, after .5 + 4 + .1 = 4.6 seconds.
        rays->run(seq(wait(.5f), times(4, seq(swing(100, 5 * side), swing(255, -5 * side))), fadeOut(.1f)));
    }
}

// Another one in the row, which spreads over the panel.
Node* LevelCompleteScreen::addReward(const char* picture, int count, float scale) {
    // Indexed by how many rewards there are, so the first row stays empty. Four is the limit: key,
    // diamonds, coins and the coins of the video. A new kind of reward needs another row, or the
    // lookup below reads past the end.
    static const std::vector<float> rows[] = {{}, {129}, {129, 279}, {75, 215, 355}, {55, 160, 265, 370}};
    auto* reward = create<Node>();
    rewardPanel_->add(reward);
    createMSSprite(*reward, picture, {})->scale = {scale, scale};
    addPlainLabel(*reward, std::to_string(count), {20, -35}, caption(40, {110, 40}, {52, 130, 230}));

    rewards_.push_back(reward);
    // Earlier rewards move too. Diamonds alone stand at 129; coins join them at 279; when the
    // coins are doubled, the three stand at 75, 215 and 355.
    for (size_t i = 0; i < rewards_.size(); ++i) rewards_[i]->pos = {rows[rewards_.size()][i], 56};
    return reward;
}

// Counts from the end because a key may stand in front. It therefore has to run before doubleCoins
// appends another entry. The balances were booked long ago; this is just the show, after which the
// bar may follow the real numbers again.
void LevelCompleteScreen::flyRewards() {
    const size_t count = rewards_.size();
    bar_->fly(RewardCoins, outcome_.coins, rewards_[count - 1]->toWorld({}));
    bar_->fly(RewardDiamonds, levelReward().diamonds, rewards_[count - 2]->toWorld({}));
    bar_->updates(true);
}

// Pays the level's coins a second time: 120 were booked with the win, and another 120 are earned
// here. The offer is removed so that it can't be taken twice, and the way out moves into the
// middle of the space that is left. The new reward is created first because the coins need a node
// to fly from.
void LevelCompleteScreen::doubleCoins() {
    doubler_->remove();
    wayOut_->pos = {568, 191};
    Node* more = addReward(coinPicture, outcome_.coins, .55f);
    createMSSprite(*more, "LCIconWatchAd.png", {});
    addInt(keys::coinsFromVideos, outcome_.coins);
    purse::earn(RewardCoins, outcome_.coins, *more);
}

// ---- A loss ----

void LevelCompleteScreen::showLoss() {
    // Delayed, and so well behind the stopAll in ShowPopup.
    once("sigh", .3f, [] { stage().audio().effect("level fail.mp3"); });
    addLabel(*panel, "Challenge", {570, 324},
             {.font = Latinotype, .size = 40, .colour = {65, 55, 0}, .box = {88, 40}, .bold = true});
    addProgress();

    auto* replay = addWayOut({568, 190});
    const Rgb rim{0, 81, 11};
    if (frame.LanguageID == 0) {  // the longer words of others need the arrow's place
        // One full turn in a second, then three seconds of rest.
        createMSSprite(*replay, "NewTheme_DoubleReplay.png", {46, 46})
            ->run(forever(seq(turnBy(1, -360), wait(3))));
        addLabel(*replay, "Replay", {130, 46}, caption(80, {165, 50}, rim));
    } else {
        addLabel(*replay, "Replay", replay->size().middle(), caption(60, {185, 70}, rim));
    }
}

// How far the target was.
void LevelCompleteScreen::addProgress() {
    // The first entry of the goal serves just to choose the icon below; the numbers come from the
    // outcome.
    const int goal = getGoal(level.RunningTruck, level.WhichLevel, level.WhichSubLevel).at(0);
    const int reached = outcome_.reached, target = outcome_.target;
    auto* back = createMSSprite(*panel, "CommonProgressBack.png", {568, 287}, 2);
    back->scale = {1.3f, 1.3f};
    auto* bar = addBar(*back, "CommonProgressFill.png");
    bar->run(gauge(.2f, 0, LevelScore{.targetAmount = target, .targetAchieved = reached}.percent()));
    // The label belongs to the panel and not to the bar, so it needs a higher place (10) than the
    // bar's back (2) to stay readable.
    addPlainLabel(*panel, format("%d/%d", reached, target), {580, 287},
                  caption(22, {150, 22}, {0, 126, 0}, 1), 10);
    createMSSprite(*panel, getGoalIconImageName(goal, false), {448, 290}, 25)->scale = {.7f, .7f};
}

// ---- Ways on ----

void LevelCompleteScreen::leave() {
    // A loss leaves a mark in the store that the player wants to play on. A win moves the hub's
    // level on by one, but not past the truck's own: with a truck level of 12, 11 becomes 12 and
    // 12 stays. From level 60 on it isn't moved at all.
    if (!outcome_.won) {
        setInt(keys::playOn, 1);
    } else if (level.WhichLevel < 60) {
        hubHandOver.LastPlayedLevel =
            std::min(hubHandOver.LastPlayedLevel + 1, getTruckLevel(level.RunningTruck));
    }
    backToHub(.1f);
}

void backToHub(float fade) {
    // With one count per result, four go straight to the hub and the fifth finds 5 here. Comparing
    // with >= still works if the counter has run past 5 in the meantime.
    const bool advertise = hubHandOver.IsAdDisplayAfterHowManyLevel >= 5;
    if (advertise) {
        hubHandOver.IsAdDisplayAfterHowManyLevel = 0;
        shell().ShowFullScreenAd();
    }
    // Without a hub the present scene stays. The change itself waits for the end of the frame, so
    // a button's callback can finish first. The fade is used only together with an advertisement.
    if (Scene* hub = doors.hub()) stage().replace(hub, advertise ? fade : 0);
}

void openLevelComplete(Node& kitchen, const LevelOutcome& outcome) {
    auto* popup = openOver<LevelCompleteScreen>(kitchen, outcome);
    popup->tag = OverlayPopupTag;
    popup->setZ(10000);
}

}  // namespace game
