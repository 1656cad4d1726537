/*
 * Plays the whole game at random, through touches, keys and the answers that the shell would give.
 * act() draws one deed, hears what the game has asked of the shell, perhaps answers it, and steps
 * the stage by one frame. look() collects in targets_ what takes taps, and both the random touches
 * and the way home choose from that list, which is only as fresh as the last look. The short cuts
 * lead straight into the hub or a kitchen. All choices come from random_, so that a seed can
 * repeat its walk.
 */
#include "wanderer.h"

#include <algorithm>
#include <utility>

#include "minigame/mini_game_player.h"
#include "minigame/start_popup.h"
#include "play/character.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "player/player.h"
#include "rewards/booster_store.h"
#include "rewards/daily_reward.h"
#include "rewards/daily_tasks.h"
#include "rewards/spin_wheel.h"
#include "screens/happiness_popup.h"
#include "screens/language_popup.h"
#include "screens/locked_truck_popup.h"
#include "screens/new_version_popup.h"
#include "screens/rating_popup.h"
#include "screens/settings_popup.h"
#include "screens/truck_entry.h"
#include "services/direct_reward.h"
#include "state/boosters.h"
#include "state/level_setup.h"
#include "state/truck_packs.h"
#include "state/truck_progress.h"
#include "ui/tap_layer.h"

namespace game {

static constexpr float slowFrame = .1f;

// The wanderer draws from the inverted seed, so that his choices don't follow the same sequence as
// the stage's.
Wanderer::Wanderer(uint32_t seed, const std::function<void()>& earlierRun, Shipped shipped)
    : stage_({.seed = seed}), random_(~seed) {
    // The date follows the stage's own seconds from a fixed start, or the walk would change with
    // the day.
    stage_.now = [this] { return start_ + std::time_t(stage_.seconds()); };
    earlierRun();
    forget();
    // Built this late, and therefore optional, because the earlier run must have stored its values
    // and forget() must have run.
    app_.emplace(shipped);
    pass(2);
}

// The order counts: wandering_test.cpp picks a popup by its index, so one put in the middle
// changes what many seeds begin with. The lambdas capture nothing, which lets them be plain
// function pointers.
std::span<const Wanderer::Opener> Wanderer::popups() {
    static constexpr Opener all[]{[](Node& hub) { doors.backToTruck(hub); },
                                  [](Node& hub) { doors.upgradeScreen(hub); },
                                  [](Node& hub) { doors.shop(hub, RewardCoins); },
                                  [](Node& hub) { doors.freeVideo(hub, RewardDiamonds); },
                                  [](Node& hub) { doors.boosterHelp(hub, AutoServe); },
                                  [](Node& hub) { openLockedTruckPopup(hub, TruckSequence.back()); },
                                  [](Node& hub) { openMiniGame(hub, true); },
                                  openBoosterStore,
                                  openDailyReward,
                                  openDailyTasks,
                                  openSpinWheel,
                                  openDirectReward,
                                  openHappinessPopup,
                                  openLanguagePopup,
                                  openSettingsPopup,
                                  openNewVersionPopup,
                                  askForRating};
    return all;
}

// ---- Short cuts ----

void Wanderer::pass(float seconds) {
    // Rounds up to whole frames: pass(.25f) makes three steps.
    for (; seconds > 0; seconds -= slowFrame) stage_.step(slowFrame);
}

void Wanderer::toTheHub(int truck) {
    prepareTruck(truck);
    stage_.replace(doors.hub());
    pass(1.2f);
}

// Takes the first child of the scene for the hub, so toTheHub() has to come first. Popups opened
// later don't change that.
void Wanderer::open(Opener popup) { popup(*stage_.scene()->children().front()); }

void Wanderer::intoKitchen(int truck) {
    prepareTruck(truck);
    // Goes for the next star: with one star it is 2, with three it stays 3 instead of becoming 4.
    level.WhichSubLevel = std::min(getNumberOfStar(truck, level.WhichLevel) + 1, 3);
    prepareLevel();
    stockShelf();
    NavigateToPlayareaCommon(truck);
    pass(1);
}

// False means that no kitchen runs, that the stage is paused, or that the time was up before a
// popup was found.
bool Wanderer::cook(float seconds) {
    if (playArea() && !stage_.paused()) serveAll(.3f);
    const Ref<FoodTruckBase> kitchen = FoodTruckBase::running();
    if (!kitchen || stage_.paused()) return false;
    Player player(*kitchen.get());
    for (; seconds > 0 && kitchen && !stage_.paused(); seconds -= slowFrame) {
        // Asked before each move, so that he doesn't play on beneath a popup.
        if (kitchen->tagged(OverlayPopupTag)) return true;
        player.play();
        stage_.step(slowFrame);
    }
    return false;
}

// ---- What he sees ----

void Wanderer::add(const Node& node) {
    const auto* sprite = dynamic_cast<const Sprite*>(&node);
    // Aims at the middle of the node. The name is a view into the frame's own string, not a copy,
    // and stays empty for a node without a picture.
    targets_.push_back({node.toWorld(node.size().middle()),
                        sprite && sprite->frame() ? std::string_view(sprite->frame()->name) : ""});
}

// Visits a node before its children and these in their order, so that what lies further in front
// comes later in targets_.
void Wanderer::look(const Node& node) {
    // Compares the exact type: a class derived from MSSprite goes on to the branches below.
    if (typeid(node) == typeid(MSSprite)) {  // most are, and this is quick
        const auto& picture = static_cast<const MSSprite&>(node).frame();
        const bool isBooster = picture && picture->name.starts_with("NEW_PABoost");
        if (isBooster || dynamic_cast<const PATopPanel*>(node.parent())) add(node);
    } else if (const auto* layer = dynamic_cast<const TapLayer*>(&node)) {
        screensSeen.insert(typeid(node));
        // What was found so far lies behind this layer and can't be reached, so it is dropped
        // before the layer's own buttons are added.
        if (layer->coversAllBelow()) targets_.clear();
        for (const Node* button : layer->buttons()) add(*button);
    } else if (const auto* button = dynamic_cast<const Button*>(&node)) {
        if (button->enabled()) add(node);
    } else if (const auto* kitchen = dynamic_cast<const FoodTruckBase*>(&node)) {
        for (const Spot* spot : kitchen->spots()) add(*spot);
        for (const Character* guest : kitchen->customers()) add(*guest->orderBubble);
    }
    // An invisible child is left out with everything below it.
    for (const Node* child : node.children())
        if (child->visible) look(*child);
}

void Wanderer::look() {
    targets_.clear();
    look(*stage_.scene());
}

std::string Wanderer::sees() {
    look();
    std::string pictures;
    for (const Target& target : targets_) pictures.append(target.picture).append(" ");
    return pictures;
}

// One time in four it is any point of the screen, even an empty one. If nothing takes taps, the
// finger stays where it was last.
Vec2 Wanderer::somewhere() {
    const auto [w, h] = stage_.design();
    if (oneIn(4)) return {random_.between(0.f, w), random_.between(0.f, h)};
    look();
    return targets_.empty() ? finger_ : random_.oneOf(targets_).at;
}

// ---- What he does ----

void Wanderer::act() {
    // Remembers the place, so that lift() ends the touch where it began or was last moved to.
    const auto press = [this] { stage_.touchBegan(finger_ = somewhere()); };  // a finger may still be down
    const auto lift = [this] { stage_.touchEnded(finger_); };
    const auto tapAgain = [&] { stage_.touchBegan(finger_), lift(); };
    int lot = random_.between(0, 999);
    // Each call takes its share off the lot, and the first to bring it below zero is chosen. A lot
    // of 500 is 50 after the first line and -70 after the second, so he presses without lifting.
    const auto drawn = [&lot](int inThousand) { return (lot -= inThousand) < 0; };

    // clang-format off
    if      (drawn(450)) press(), lift();
    else if (drawn(120)) press();
    else if (drawn(120)) lift();
    else if (drawn(60))  press(), lift(), press(), lift();
    else if (drawn(60))  press(), lift(), tapAgain();
    else if (drawn(40))  tapAgain();
    else if (drawn(50))  stage_.touchMoved(finger_ = somewhere());
    else if (drawn(15))  stage_.wheel(somewhere(), float(random_.between(-5, 5)));
    else if (drawn(25))  stage_.key(Key::Back);
    else if (drawn(25))  pass(random_.between(0.f, 2.f));
    else if (drawn(3))   cook(random_.between(0.f, 150.f));
    else if (drawn(15))  useUpBooster();
    else if (drawn(10))  switchApp();
    else if (drawn(5))   switchAccount();
    else if (drawn(5))   shell_.online = !oneIn(4), shell_.videoReady = !oneIn(4);
    else if (drawn(3))   shellEvents.getReward();  // that nobody waits for
    else if (drawn(2))   start_ += random_.between(-3600, 30 * 3600);
    // clang-format on

    // Answers come in the same frame as the touches.
    hearRequests();
    // Each request stays open until the dice answer it, so answers also come late, when the player
    // may be on another screen.
    if (videoRuns_ && oneIn(2)) endVideo();
    if (cloudAsked_ && oneIn(5)) answerCloud();
    if (packAsked_ && oneIn(10)) answerDownload();
    if (inBackground_ && oneIn(2)) switchApp();
    // Mostly long frames to get on quickly, but one in five is as short as on a phone.
    stage_.step(oneIn(5) ? 1 / 60.f : slowFrame);
}

// One of the shelf, until its button is empty and opens the offer.
void Wanderer::useUpBooster() {
    // The booster is known by the picture of its badge. If that isn't among the targets, nothing
    // happens.
    look();
    const std::string_view badge = boosterKind(random_.oneOf(shelfBoosters)).badge;
    const auto button = std::ranges::find(targets_, badge, &Target::picture);
    if (button == targets_.end()) return;
    for (int taps = 0; taps < 4; ++taps) tapQuickly(button->at);
}

// ---- The app around the game ----

void Wanderer::hearRequests() {
    // The list is emptied before the loop. switchAccount() may cause new calls, and these go into
    // the fresh list for the next time instead of growing the one being read.
    for (const std::string& call : std::exchange(shell_.calls, {})) {
        videoRuns_ |= call == "showVideoAd";
        cloudAsked_ |= call.starts_with("read") || call.starts_with("write");
        packAsked_ |= call.starts_with("DownloadFile") || call.starts_with("downloadAll");
        // Signing in or out is done at once, and only if it would change the present state.
        if (call == (online.isSignIn ? "signOut" : "signIn")) switchAccount();
    }
    shell_.written.clear();
}

// Watched or closed early; the reward may come after the end, and the end may come twice.
void Wanderer::endVideo() {
    oneIn(3) ? shell_.closeVideo() : shell_.watchVideo();
    videoRuns_ = oneIn(4);
}

// The cloud may hold anything.
void Wanderer::answerCloud() {
    // Set first, because the branches below return early. Half the time the request stays open and
    // gets a further answer.
    cloudAsked_ = oneIn(2);
    if (oneIn(2)) {
        // These carry no document, and the one drawn needn't fit what was asked: a read may hear
        // that a write has failed.
        const Answer<>* answers[]{&shellEvents.readDataAllDoneCallback, &shellEvents.readDataFailCallback,
                                  &shellEvents.writeDataCallbackDone, &shellEvents.writeDataCallbackFail};
        return (*random_.oneOf(answers))();
    }
    CloudDocument document =
        oneIn(2) ? shellEvents.globalDocument() : shellEvents.truckDocument(level.RunningTruck);
    if (oneIn(4)) return shellEvents.readDataFailNoDocCallback(document.name);
    // One value in twenty is replaced, usually by one from -1 to 40, and one in ten of these by
    // any number at all, also a negative one.
    for (int& value : document.values)
        if (oneIn(20)) value = oneIn(10) ? int(random_()) : random_.between(-1, 40);
    shellEvents.readDataCallback(online.UserID, document);
}

void Wanderer::answerDownload() {
    shellEvents.getDownloadPercentage(std::to_string(random_.between(0, 100)));
    // Half the time only the percentage is reported and the download goes on. Otherwise it ends:
    // half of these are cancelled, the rest reported as successful.
    if ((packAsked_ = oneIn(2))) return;
    if (oneIn(2)) return shellEvents.downLoadCancelCallback(true);
    if (oneIn(2)) stage_.files().append(PACKS "/unpacked");  // else the files are missing all the same
    shellEvents.downloadFIleSuccess(getZipFileName(level.RunningTruck));
    shellEvents.DownloadFinishCallback();
}

void Wanderer::switchAccount() {
    if (online.isSignIn) return shellEvents.SignOutSuccessfully();
    // Two accounts, so that one player's progress can meet the data of another.
    shell_.signInAs(oneIn(2) ? "one" : "other");
    shellEvents.LoadData();
}

// The flag flips with each call, so background() and foreground() take turns.
void Wanderer::switchApp() { (inBackground_ = !inBackground_) ? app_->background() : app_->foreground(); }

// ---- The way home ----

void Wanderer::tapQuickly(Vec2 at) {
    stage_.touchBegan(at);
    // The finger stays down for a whole frame, so that the game runs once between touch and
    // release.
    stage_.step(slowFrame);
    stage_.touchEnded(at);
    pass(.3f);
}

// Closes what is open, leaves the kitchen, goes home.
void Wanderer::goTowardsTitle() {
    constexpr std::string_view ways[]{"UI_Com_Close.png",
                                      "Common_CloseNew.png",
                                      "NewCommonCloseButton.png",
                                      "New2NextLvlCmplt.png",
                                      "NEW_ExitYes.png",
                                      "NoBigButton.png",
                                      "NoSmallButton.png",
                                      "ExitPopupNo.png",
                                      "CommonSettingMenu.png",
                                      "NewTheme_Home.png",
                                      "MGS_Close.png",
                                      "NewSkipDummy.png",
                                      "VE_OKBTN.png",
                                      "DV_ClaimBTN.png",
                                      "SSExtjobBTN.png",
                                      "New_UPButton.png",
                                      "Spin_Collect.png",
                                      "DailyRewards_Bowl_BackNew.png",
                                      "New_DC_ClaimBTN.png",
                                      "New_DC_BigGiftMainPanelOK.png"};
    hearRequests();
    if (std::exchange(videoRuns_, false)) shell_.closeVideo();
    look();
    // Only the buttons that lead out are kept; the order in ways doesn't matter.
    std::erase_if(targets_, [&](const Target& target) { return !std::ranges::count(ways, target.picture); });
    if (targets_.empty()) targets_.push_back({{1100, 320}});
    // Two times in three the frontmost is taken. The random choice keeps him from tapping for ever
    // on one that doesn't answer.
    const Vec2 at = (oneIn(3) ? random_.oneOf(targets_) : targets_.back()).at;  // a lesson may insist on one
    const auto* kitchen = FoodTruckBase::running();
    // A lesson is carried on by two seconds of good play before the tap.
    if (kitchen && kitchen->lessonRuns()) cook(2);
    tapQuickly(at);
}

// Gives up after 600 taps. Each takes at least .4 seconds, so he has four minutes of game time or
// more. He is home once the title's button takes taps, not when it merely lies behind a covering
// layer.
bool Wanderer::findsHome() {
    if (inBackground_) switchApp();
    for (int taps = 0; taps < 600; ++taps) {  // a run of the mini game has to be sat out
        goTowardsTitle();
        if (sees().find("New_Mainplay_button.png") != std::string::npos) return true;
    }
    return false;
}

}  // namespace game
