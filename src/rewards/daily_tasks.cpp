/*
 * Shows the day's tasks in three rows, with dots that count the claims on the way to the big gift.
 * Claiming and refreshing change only the store; update carries its state into rows, dots and
 * clock, so neither has to redraw them. A lesson may lie on top, leading from a claim button to
 * the close button. It holds back other taps, so it must end before the player is to tap anything
 * else.
 */
#include "rewards/daily_tasks.h"

#include "rewards/big_gift.h"
#include "rewards/claim_lesson.h"
#include "rewards/reward_popup.h"
#include "rewards/task_row.h"
#include "ui/gift_parts.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

constexpr auto video = "DailyChallangeRefresh";
constexpr int slots = 3;

// A video whose popup was gone when it ended makes the next refresh free.
bool refreshCostsDiamonds() { return isRefreshSoldForDiamonds() && !rewardFlags::watched(video); }

// It keeps no task of its own: each frame shows those of the store, so at midnight the new ones appear.
class DailyChallengeScreen : public RewardPopup {
public:
    bool init() override;
    void ShowPopup();
    void HidePopup() override;
    void update(float) override;

private:
    void addRow(Node& box, int slot);
    void addGiftArea(Node& box);
    void teach();
    void claim(int slot);
    void refresh(int slot);

    std::array<TaskRow*, slots> rows_{};
    std::array<MSSprite*, slots> dots_{};
    MSSprite *close_ = nullptr, *gift_ = nullptr;
    Label* timeLeft_ = nullptr;
    ClaimLesson lesson_{"isDChallengeHintDone"};
};

bool DailyChallengeScreen::init() {
    auto* box = createMSSprite(*panel, "NEW_DCPopup.png", {566, 367});
    addLabel(*box, "Daily Task", {373, 391}, heading(60, {300, 40}));
    close_ = button("NewCommonCloseButton.png", {912, 530}, {.after = 0}, [this] {
        lesson_.end();
        later(.3f, [this] { HidePopup(); });
    });
    popsIn(*close_);
    for (int slot = 0; slot < slots; ++slot) addRow(*box, slot);
    addGiftArea(*box);
    closesBeside(*box);
    // Fills the rows, the dots and the clock at once instead of leaving them blank until the first
    // frame. It needs everything that addRow and addGiftArea have made.
    update(0);
    updates(true);
    return true;
}

void DailyChallengeScreen::addRow(Node& box, int slot) {
    auto* row = rows_[size_t(slot)] = create<TaskRow>();
    row->pos = {255, 300 - 110 * float(slot)};
    box.add(row);
    // Asks the store at the moment of the tap, since the task in this slot may have changed after
    // the row was made.
    const auto isClaimable = [slot] { return dailyTasks()[size_t(slot)].claimable(); };
    onTap(*row->claim, {.after = 0, .when = isClaimable}, [this, slot] { claim(slot); });
    onTap(*row->refresh, {.after = 0}, [this, slot] { refresh(slot); });
}

void DailyChallengeScreen::addGiftArea(Node& box) {
    const auto white = [](float size, Size room) { return caption(size, room, {}, 0); };
    auto* area = createMSSprite(box, "NEW_DCGiftBack.png", {611, 190});
    addLabel(box, "Task ends in", {611, 332}, white(30, {150, 30}));
    auto* timer = createMSSprite(*panel, "NEW_DCTimerBack.png", {805, 444});
    timeLeft_ = addPlainLabel(*timer, "", {96, 23}, white(30, {120, 40}));

    gift_ = createMSSprite(*area, "New_DC_GiftBOX.png", {104, 100});
    gift_->anchor = {.5f, 0};
    auto* track = createMSSprite(*area, "New_DC_DotPanel.png", {104, 76});
    for (size_t i = 0; i < dots_.size(); ++i)
        dots_[i] = createMSSprite(*track, "New_DC_ProDOT.png", {14 + 78 * float(i), 15});
    addLabel(*area, "Finish 3 task to claim this Reward", {104, 32}, white(50, {190, 46}));
}

void DailyChallengeScreen::ShowPopup() {
    Popup::ShowPopup();
    holdBar();
    // HidePopup brings the bar's timer back.
    if (auto* bar = parent()->find<TopPanel>()) bar->HideTimer();
    if (!lesson_.isDue(5) || !isAnyDailyChallengeDone()) return;
    // Taps are held back from here on, though the hint points at something only half a second
    // later.
    lesson_.begin(*this);
    once("lesson", .5f, [this] { teach(); });
}

// Not before the popup stands still, or the lesson would let taps through at the wrong place.
void DailyChallengeScreen::teach() {
    const auto tasks = dailyTasks();
    const auto first = std::ranges::find_if(tasks, &DailyTask::claimable);
    // A task's place in the list is also the number of its row. Should none be claimable by now,
    // nothing is pointed at here, and it is left to the check below to lead the player to the
    // close button.
    if (first != tasks.end()) lesson_.pointAtClaim(*rows_[size_t(first - tasks.begin())]->claim);
    every("midnight", 0, [this] {  // it takes away what the lesson points at
        if (!isAnyDailyChallengeDone()) lesson_.pointAtClose(*close_);
    });
}

void DailyChallengeScreen::HidePopup() {
    if (auto* bar = parent()->find<TopPanel>()) bar->ShowTimer();
    RewardPopup::HidePopup();
}

void DailyChallengeScreen::update(float) {
    const auto tasks = dailyTasks();
    const int claimed = claimedDailyTasks();
    for (size_t slot = 0; slot < tasks.size(); ++slot) {
        rows_[slot]->show(tasks[slot], refreshCostsDiamonds());
        dots_[slot]->visible = int(slot) < claimed;
    }
    timeLeft_->set(clockTextWithHours(float(secondsUntilNewTasks())));
}

void DailyChallengeScreen::claim(int slot) {
    // The store has the last word: if it refuses the claim, no coins are paid and the lesson stays
    // where it is.
    if (!claimDailyTask(slot)) return;
    purse::earn(RewardCoins, taskCoins, *rows_[size_t(slot)]->coins);
    lesson_.pointAtClose(*close_);

    const int claimed = claimedDailyTasks();
    if (claimed == 0) return;  // the day has just ended
    // Dots fill by number of claims, not by slot: the second claim lights dots_[1], whichever row
    // it came from. With no claims the index would wrap round, so that case has to leave before
    // this line.
    MSSprite* dot = dots_[size_t(claimed - 1)];
    dot->scale = {5, 5};
    dot->run(scaleTo(.3f, 1));
    if (claimed < slots) return;
    lesson_.end();  // it would keep the finger from the gift
    // Covers the two seconds of shaking and the start of the gift that opens after them.
    ignoreTaps(4);
    gift_->run(seq(shake(2), call([this] { OpenBigGift(*this); })));
}

void DailyChallengeScreen::refresh(int slot) {
    // Diamonds are asked for only if the refresh is sold for them and no watched video is waiting.
    // In the other cases, and also when the payment fails, the way leads to the video below.
    if (refreshCostsDiamonds() &&
        purse::pay(RewardDiamonds, refreshDiamonds, *rows_[size_t(slot)]->refresh)) {
        noteRefreshSoldForDiamonds();
        RefreshDailyChallange(slot);
        return;
    }
    // The inner callback holds only the slot, so swapping the task needs nothing of this popup.
    later(.3f, [this, slot] { rewardFlags::ask(*this, video, [slot] { RefreshDailyChallange(slot); }); });
}

}  // namespace

void openDailyTasks(Node& over) { openOver<DailyChallengeScreen>(over); }

}  // namespace game
