// What stands on the popup, where it leads, and what it teaches.
#include "attic/level_start.h"

#include <algorithm>

#include "attic/achievement_progress.h"
#include "attic/spare_lookups.h"
#include "attic/spare_rules.h"
#include "attic/spare_words.h"
#include "flow/level_result.h"
#include "flow/recipe_book.h"
#include "flow/upgrade_button.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "state/level_goals.h"
#include "state/level_setup.h"
#include "state/level_table.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "state/upgrade_advice.h"
#include "ui/booster_choice.h"
#include "ui/doors.h"
#include "ui/insufficient_screen.h"
#include "ui/loading_scene.h"
#include "ui/reward_flags.h"
#include "ui/top_bar.h"

namespace game {

// teach() adds the hint under this tag; endLesson() and showMoreBoosters() use it to tell whether
// a lesson is on.
static constexpr int lessonTag = 101;
static constexpr Rgb brown{198, 125, 71}, lightBrown{216, 164, 122};

bool LevelStartScreen::init() {
    prepareLevel();
    resetAllBoosterSelectedFromStartUp();
    // Has to follow the reset, which would wipe these choices again.
    for (int booster : {AutoServe, PatienceRefuel, PatienceBomb})  // those help whenever they are tapped
        setBoosterSelectedFromStartUp(booster, true);

    auto* back = createMSSprite(*panel, "NewTheme_StartPopup.png", {568, 327});
    addLabel(*back, "Target", {252, 294},
             {.font = Latinotype, .size = 30, .colour = brown, .box = {100, 30}, .bold = true});
    addHeading(levelTitle(), {.at = {568, 536}, .scale = 1, .size = 60});
    button("NewCommonCloseButton.png", {809, 524}, {}, [this] { HidePopup(); });
    addStars();
    addGoals();
    addShelf();
    addButtons();
    updates(true);
    return true;
}

// ---- What the level is like ----

void LevelStartScreen::addStars() {
    const int stars = getNumberOfStar(level.RunningTruck, level.WhichLevel);
    const int keyIndex = getLevelKeyIndex(level.RunningTruck, level.WhichLevel);
    for (int i = 0; i < 3; ++i) {
        auto* back = createMSSprite(*panel, "LSStarBackNew.png", {480 + 88 * float(i), 465}, 10);
        back->scale = {.8f, .8f};
        if (i < stars) createMSSprite(*back, "LSStarFillNew.png", back->size().middle());
        auto* diamond = createMSSprite(*back, "LSStarDiamond.png", {42, 42}, 9);
        addPlainLabel(*diamond, std::to_string(diamondsFor(i + 1)), {diamond->size().w - 5, 10},
                      caption(25, {110, 40}, {80, 0, 25}, 3));
        // The key stands on its star only while that star is missing: with keyIndex 1 it shows at
        // 0 or 1 stars and is gone at 2.
        if (i != keyIndex || i < stars) continue;
        auto* keyBack = createMSSprite(*back, "NEW_LSStarKeyBack.png", {85, 70}, 10);
        AddParticle(*keyBack, "LSKeyParticle.plist", keyBack->size().middle())->grouped = true;
        createMSSprite(*keyBack, "NEW_LSStarKey.png", keyBack->size().middle());
    }
}

void LevelStartScreen::addGoals() {
    struct Row {
        std::vector<float> columns, separators;  // x
    };
    static const Row rows[] = {{}, {{568}, {}}, {{468, 668}, {568}}, {{418, 568, 718}, {486, 652}}};
    const auto goals = levelGoals();
    // More than three goals use the last row. The loop below runs over its columns, not over the
    // goals, so the surplus isn't drawn and goals[i] stays in range.
    const Row& row = rows[std::min(goals.size(), std::size(rows) - 1)];

    for (float x : row.separators) createMSSprite(*panel, "NewTheme_Start_Seperator.png", {x, 350});
    for (size_t i = 0; i < row.columns.size(); ++i) {
        const auto [kind, amount] = goals[i];
        addLabel(*panel, getGoalName(kind), {row.columns[i], 390},
                 {.font = Latinotype, .size = 25, .colour = lightBrown, .box = {135, 35}});
        const std::string picture = kind == GoalRecipe ? getItemImageNamePA1(getActivityTargetName(), false)
                                                       : getGoalIconImageName(kind, true);
        auto* icon = createMSSprite(*panel, picture, {row.columns[i], 348});
        AdjustScale1(*icon, 70);
        // A goal without an amount gets no number; an amount of 5 reads 05.
        if (amount)
            addPlainLabel(*icon, format("%.2d", amount), {icon->size().w * icon->scale.x, 10},
                          caption(40, {122, 50}, {1, 102, 229}));
    }
}

// ---- Boosters ----

static bool helps(int booster, int goal) {
    switch (goal) {
        case GoalNoDustbin: return booster == NoBurning;
        case GoalNoLostCustomer: return booster == ZeroCookingTime;
        case GoalCustomers:
        case GoalRecipe: return booster == MoreCustomers;
        default: return booster == DoubleTips || booster == MoreCustomers;
    }
}

static bool isRecommendedNow(int booster) {
    // Nothing is recommended until AutoServe is unlocked. After that one fitting goal is enough.
    return getBoosterUnlocked(AutoServe) &&
           std::ranges::any_of(levelGoals(), [=](LevelGoal goal) { return helps(booster, goal.kind); });
}

void LevelStartScreen::addShelf() {
    auto* shelf = createMSSprite(*panel, "NewTheme_Start_BoosterPanel.png", {568, 240});
    addLabel(*shelf, "Booster", {40, 119},
             {.font = Latinotype, .size = 30, .colour = brown, .box = {150, 25}});
    // With the shelf locked, list_ stays null and shelf_ empty, which showMoreBoosters(), open()
    // and offerHelp() check before they use them.
    if (!isBoosterSpaceUnlocked(0)) return addLocks();

    list_ = create<ScrollView>(Size{385, 111}, ScrollView::Way::Horizontal);
    list_->pos = {375, 181};
    list_->setInner({500, 111});
    panel->add(list_, 10);
    // The first of these is the one that open() points at in its booster lesson.
    for (int booster : {NoBurning, DoubleTips, MoreCustomers, ZeroCookingTime}) addBooster(booster);
    addArrow(772, 100);
    addArrow(364, 0);
}

void LevelStartScreen::addBooster(int booster) {
    auto* icon = create<Button>(getBoosterImage(booster));
    // The boosters already on the shelf give the place: 50, 175, 300, 425. So push_back() has to
    // come after this.
    icon->pos = {50 + 125 * float(shelf_.size()), 10};
    icon->anchor = {.5f, 0};
    list_->addInner(icon);
    auto* choice = create<BoosterChoice>(*icon, booster);
    shelf_.push_back(choice);
    icon->on = [this, choice](Button& tapped, Button::Event event) {
        if (event != Button::Event::Ended || ignoresTaps()) return;
        ButtonSound();
        TapEffect(tapped, 1, 1);
        choose(*choice);
    };
    if (!isRecommendedNow(booster)) return;
    auto* tag = createMSSprite(*icon, "PowerRecommandedBack.png", {icon->size().w / 2, 90});
    addLabel(*tag, "Recommended", {55, 11}, {.font = Latinotype, .size = 35, .box = {93, 19}});
    tag->run(forever(seq(scaleTo(.1f, 1.03f), scaleTo(.1f, 1))));
}

// To one end of the list. It is pale when the list is there.
void LevelStartScreen::addArrow(float x, float percent) {
    auto* arrow = button("NewTheme_Start_Next.png", {x, 241}, {.after = 0, .sound = &Sound_TapSound},
                         [this, percent] { list_->scrollTo(percent, 1); });
    arrow->setZ(15);
    arrow->flipX = percent == 0;
    arrow->every("pale", 0, [=, this] {
        // The list can scroll by 500 - 385 = 115, and innerPos().x falls from 0 to -115 on the
        // way. The arrow to 100 percent pales when now is 115, the one to 0 percent when it is 0.
        const float now = -list_->innerPos().x, last = list_->inner()->size().w - list_->size().w;
        arrow->opacity = now == last * percent / 100 ? 150 : 255;
    });
}

void LevelStartScreen::addLocks() {
    auto* bubble = createMSSprite(*this, "Common_HintPopup.png", {861, 160}, 35);
    bubble->anchor = {.1f, .1f};
    bubble->scale = {0, 0};
    // getLevelNumber() takes an index from 0, so 3 is the fourth level of the truck.
    const std::string text =
        format("%s %d", MultiLanguage("Unlock At Level").c_str(), getLevelNumber(level.RunningTruck, 3));
    addPlainLabel(*bubble, text, {113, 56}, inLanguage({.font = RoundedArial, .size = 30, .box = {194, 56}}));
    for (float x : {448.f, 572.f, 696.f})
        button("LS_LockNew.png", {x, 240}, {.after = 0}, [bubble, x] {
            // The three locks share one bubble. A tap on another lock has to stop the running
            // steps first, or they would go on shrinking the bubble there.
            bubble->stopActions();
            bubble->pos = {x, 250};
            bubble->run(seq(eased(Ease::BounceOut, scaleTo(.5f, 1)), wait(2),
                            eased(Ease::BounceOut, scaleTo(.5f, 0))));
        });
}

void LevelStartScreen::choose(BoosterChoice& choice) {
    endLesson();
    choice.toggle(*parent());
}

// The suggestion after a lost level was taken.
void LevelStartScreen::PowerSelection(int booster) {
    const auto choice = std::ranges::find(shelf_, booster, &BoosterChoice::booster);
    // A booster that isn't on the shelf, such as AutoServe, changes nothing here. choose()
    // toggles, so one already chosen must not go through it again.
    if (choice != shelf_.end() && !(*choice)->chosen) choose(**choice);
}

// ---- Ways on ----

void LevelStartScreen::addButtons() {
    book_ = addRecipeButton(*panel, {44, 211});
    onTap(*book_, {.after = .2f}, [this] { openBook(); });
    upgrade_ = addUpgradeButton(*panel, {848, 396});
    if (upgrade_) onTap(*upgrade_, {}, [this] { openUpgrades(); });

    auto* go =
        button("PlayNewUI3.png", {580, 142}, {.after = 0, .sound = &Sound_PlayTap}, [this] { play(); });
    addLabel(*go, "Play", go->size().middle(), caption(60, {140, 55}, {36, 97, 18}))
        ->run(forever(seq(scaleTo(.2f, 1.1f), scaleTo(.1f, 1))));
}

void LevelStartScreen::openBook() {
    endLesson();
    openRecipeBook(*parent());
}

void LevelStartScreen::openUpgrades() {
    endLesson();
    if (auto* bar = topBarOver(*this)) bar->HideTimer();
    doors.upgradeScreen(*parent());
    // Watches the last child of the parent, which is taken to be the screen just opened. When its
    // Ref is empty, the watch stops itself and this popup shows again.
    every("upgrades", 0, [this, screen = Ref(parent()->children().back())] {
        if (screen) return;
        cancel("upgrades");
        ShowPopup();
    });
}

void LevelStartScreen::play() {
    // Without energy nothing starts here; a watched video can still lead on through update().
    if (hasEnergyToPlay())
        later(.6f, [this] { NavigateToPlayarea(); });
    else
        openOver<InsufficientScreen>(*parent(), RewardEnergy);
}

void LevelStartScreen::NavigateToPlayarea() {
    // Only chosen boosters from the shelf are paid for and counted; the three that init() selects
    // aren't among them.
    for (const BoosterChoice* choice : shelf_) {
        if (!choice->chosen) continue;
        payForLevel(choice->booster);
        addAchievementUseAllBoosters(choice->booster);
    }
    stage().audio().stopMusic();
    loadKitchen(*parent(), 1);
}

// A video instead of energy
void LevelStartScreen::update(float) {
    // Goes straight to the kitchen, past the energy check and the delay in play().
    if (rewardFlags::take("LevelStartVideo")) NavigateToPlayarea();
}

// ---- How it opens ----

void LevelStartScreen::ShowPopup() {
    // Undoes the DisableTouch() in open(), as ShowTimer() below undoes the HideTimer() in
    // openUpgrades().
    EnableTouch();
    if (auto* bar = topBarOver(*this)) {
        bar->EnableTouch();
        bar->ShowTimer();
    }
    Popup::ShowPopup();
    PopupItemEffect(*book_, .2f);
    once("more boosters", .4f, [this] { showMoreBoosters(); });
}

// That the shelf goes on is shown once.
void LevelStartScreen::showMoreBoosters() {
    // Skipped without a list and during a lesson. The flag then stays unset, so a later opening
    // can still show it.
    if (!list_ || tagged(lessonTag) || getBool("IsScrollBooster")) return;
    setBool("IsScrollBooster", true);
    list_->scrollTo(100, 2);
    // The way there takes 2 seconds, so the end stays in view for 2 more.
    list_->once("back", 4, [this] { list_->scrollTo(0, 2); });
}

void LevelStartScreen::open() {
    constexpr const char* boostersKnown = keys::boostersTaught;
    // Taps are off until ShowPopup(). If offerHelp() cancels the timer, openUpgrades() brings the
    // popup up instead.
    DisableTouch();
    once("open", .1f, [this] { ShowPopup(); });

    const int truck = level.RunningTruck, number = level.WhichLevel;
    // One lesson at most, and help only when no lesson is due. The booster lesson marks itself as
    // known here; the other two only read their flags.
    if (number == 6 && !getBool(practiceKnown)) {
        teach(*book_, "Hey! You Can Practice All The Recipes, Here.");
    } else if (number == 5 && truck == TruckSequence.front() && upgrade_ &&
               !getBool(keys::upgradesTaught(truck)) && isRecommandedAvailable()) {
        teach(*upgrade_, "Now You Can Upgrade The Cooking Appliance To Increase Cooking Speed.");
    } else if (number == 4 && !shelf_.empty() && !getBool(boostersKnown)) {
        setBool(boostersKnown, true);
        teach(*shelf_.front()->parent(), "Use Different Boosters To Make It Easy.");
    } else {
        offerHelp();
    }
}

void LevelStartScreen::teach(const Node& target, const char* text) {
    auto* lesson = create<WalkThroughHint>();
    add(lesson, 100000, lessonTag);
    lesson->HideHint();
    // The lesson waits a second, hidden, while the popup opens. The timer belongs to the lesson
    // and goes with it if endLesson() comes first. target is held by reference, so it must outlive
    // the lesson.
    lesson->once("light", 1, [this, lesson, &target, text] {
        if (auto* bar = topBarOver(*this)) bar->DisableTouch();
        lesson->pointAt(target, text);
    });
}

void LevelStartScreen::endLesson() {
    if (!tagged(lessonTag)) return;
    removeTag(lessonTag);
    // The lesson had locked the top bar when it lit up.
    if (auto* bar = topBarOver(*this)) bar->EnableTouch();
}

// For what the last level was lost for
static int suggestedBooster() {
    const auto toss = [] { return stage().random().between(0, 1) == 1; };
    switch (level.LevelFailedGoal) {
        case GoalNoDustbin: return NoBurning;
        case GoalNoLostCustomer:
        case FailReasonInspector:
            // AutoServe needs both a won toss and isRecommandedAvailableMachine(), so it comes up
            // half the time at most; a second toss splits the rest between the two patience
            // boosters.
            if (toss() && isRecommandedAvailableMachine()) return AutoServe;
            return toss() ? PatienceBomb : PatienceRefuel;
        default:
            // When isRecommandedAvailableRecipe() holds, it is AutoServe without a toss; otherwise
            // half the time, with a quarter each for the other two.
            if (isRecommandedAvailableRecipe() || toss()) return AutoServe;
            return toss() ? DoubleTips : MoreCustomers;
    }
}

// Every third level it is an upgrade, if the player can pay for one. Whoever has lost more than once needs a
// booster.
void LevelStartScreen::offerHelp() {
    const int losses = getInt(keys::lossesInARow);
    // By number this falls on levels 6, 9, 12 and so on.
    const bool upgradeIsDue =
        level.WhichLevel >= 5 && level.WhichLevel % 3 == 0 && isRecommandedAvailableWithCoin();
    // After a single loss a due upgrade comes first and the count stays. From two losses on the
    // booster is offered instead, and the count starts again.
    if (upgradeIsDue && losses <= 1) {
        cancel("open");  // this popup shows when that screen closes
        once("upgrades", .2f, [this] { openUpgrades(); });
    } else if (losses > 0 && !shelf_.empty()) {
        doors.boosterHelp(*this, suggestedBooster());
        setInt(keys::lossesInARow, 0);
    }
}

Vec2 getBoosterPosition(int booster) {
    constexpr Vec2 places[] = {{100, 30}, {103, 58}, {112, 34}, {94, 32}, {106, 36}};
    // Counted from AutoServe; a booster before it or beyond the five places gets the fallback.
    const int index = booster - AutoServe;
    return index >= 0 && index < std::ssize(places) ? places[index] : Vec2{100, 27};
}

void openLevelStart(Node& hub) {
    // Two quick taps in the level list can each schedule an opening; the tag lets only the first
    // one through.
    if (hub.tagged(LevelStartPopupTag)) return;
    auto* popup = create<LevelStartScreen>();
    hub.add(popup, 100, LevelStartPopupTag);
    popup->open();
}

}  // namespace game
