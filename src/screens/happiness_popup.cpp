/*
 * Shows three goals in rows and pays for each one that is sat through. A tap on a row's button
 * opens a TaskClock over the popup and gives it a callback; when the seconds have run out, the
 * clock calls it and complete() stores the goal as done, pays and redraws the button. Whether a
 * goal is done is kept in the store, not in the popup, so tap condition and button picture both
 * ask there.
 */
#include "screens/happiness_popup.h"

#include "rewards/reward_popup.h"
#include "state/daily_challenges.h"
#include "ui/purse.h"

namespace game {

namespace {

struct Task {
    const char* text;
    int seconds;
};
// The place in this table also picks the icon in addRow(), which counts from 1. A new task needs a
// picture with the next number.
constexpr std::array<Task, 8> tasks{{
    {"Breathe deeply for 30 seconds", 30},
    {"Think 3 things you're grateful for", 10},
    {"Laugh for 10 seconds", 10},
    {"Think about 3 of your close friends", 15},
    {"Think about your parents", 15},
    {"Think about your favourite food", 10},
    {"Think about your loved ones", 10},
    {"Name 2 things that motivates you", 15},
}};
constexpr int coinsForTask = 100;
constexpr Rgb brown{175, 95, 37};

// Counts a task's seconds down. Closed early, it counts for nothing.
class TaskClock : public Popup {
public:
    TaskClock() : Popup({.tells = Tells::Nothing}) {}
    void ShowPopup(Task, Deed done);
};

void TaskClock::ShowPopup(Task task, Deed done) {
    auto* box = createMSSprite(*panel, "CH_HG_TimerPopup.png", {568, 340});
    addLabel(*panel, task.text, {571, 372},
             {.font = Latinotype, .size = 30, .colour = brown, .box = {300, 80}});
    createMSSprite(*box, "CH_HG_Clock.png", {100, 63});
    auto* count = addPlainLabel(*box, std::to_string(task.seconds), {239, 63},
                                {.font = Latinotype, .size = 40, .colour = {255, 27, 0}, .box = {120, 41}});
    // The first picture shows the full time, and each tick takes one off. With 10 seconds the
    // first tick shows 9, the tenth 0, and the eleventh calls done(), so the 0 can be seen for a
    // second. The lambda is mutable because it keeps its own count in left.
    every("count", 1, [this, count, left = task.seconds, done = std::move(done)]() mutable {
        if (--left >= 0) return count->set(std::to_string(left));
        done();
        remove();
    });
    popsIn(*button("NewCommonCloseButton.png", {735, 435}, {.after = 0}, [this] {
        // The popup stays for another .2 seconds. Without this a last tick in that time could
        // still call done() and pay.
        cancel("count");
        later(.2f, [this] { remove(); });
    }));
    Popup::ShowPopup();
}

class CHHappinessGoal : public RewardPopup {
public:
    CHHappinessGoal() : RewardPopup({.tells = Tells::Nothing}) {}
    bool init() override;
    void CHPopupEnter();

private:
    void addRow(int slot);
    void complete(int slot, const Node& coin);
    void showState(int slot);
    std::array<MSSprite*, 3> buttons_{};
};

bool CHHappinessGoal::init() {
    auto* box = createMSSprite(*panel, "NEW_HappinessPopup.png", {568, 334});
    addLabel(
        *box, "HAPPINESS GOALS", {305, 410},
        {.font = Bernhardt, .size = 45, .box = {270, 38}, .shadow = {153, 22, 65}, .shadowBy = {-2, -2}});
    for (int slot = 0; slot < 3; ++slot) addRow(slot);
    closeButton({850, 525});
    return true;
}

void CHHappinessGoal::CHPopupEnter() {
    holdBar();
    ShowPopup();
}

void CHHappinessGoal::addRow(int slot) {
    // The remainder keeps the stored number inside the table: 11 gives 3, the task about close
    // friends with 15 seconds and icon 4.
    const size_t number = size_t(getHappinessGoal(slot)) % tasks.size();
    const Task& task = tasks[number];
    auto* row = createMSSprite(*panel, "CH_HG_MainPanel.png", {567, 429 - 115 * float(slot)});
    const auto [width, height] = row->size();
    const TextStyle text{.font = Latinotype, .size = 35, .colour = brown, .box = {285, 40}, .alignX = -1};
    const TextStyle amount{.font = Latinotype, .size = 33, .colour = brown, .box = {66, 33}, .alignX = -1};
    createMSSprite(*row, format("CH_HG_Icon_%zu.png", number + 1), {52, height / 2 + 1});
    addLabel(*row, task.text, {114, 73}, text)->anchor = {0, .5f};
    auto* coin = createMSSprite(*row, "CH_HG_CoinICON.png", {224, 36});
    addPlainLabel(*row, std::to_string(coinsForTask), {251, 37}, amount)->anchor = {0, .5f};

    auto* ready = buttons_[size_t(slot)] = createMSSprite(*row, "", {width - 70, height / 2});
    showState(slot);
    // The condition is asked anew at a tap, so a finished row stops answering without its handler
    // being taken away.
    onTap(*ready, {.after = 0, .when = [slot] { return !isHappinessGoalDone(slot); }},
          [=, this] { openOver<TaskClock>(*this, task, [=, this] { complete(slot, *coin); }); });
}

void CHHappinessGoal::complete(int slot, const Node& coin) {
    // Stored before showState(), which reads it back to choose picture and text.
    setHappinessGoalDone(slot);
    purse::earn(RewardCoins, coinsForTask, coin);
    setDailyChallengeValue(CoinsEarned, coinsForTask);
    showState(slot);
    ignoreTaps(.5f);
}

void CHHappinessGoal::showState(int slot) {
    const bool done = isHappinessGoalDone(slot);
    MSSprite& ready = *buttons_[size_t(slot)];
    // Takes off the old label, or the new one would lie on top of it. The button itself stays, and
    // with it the tap handler from addRow().
    ready.removeAll();
    ready.setPicture(done ? "CH_HG_DoneBTN.png" : "CH_HG_ReadyBTN.png");
    const Rgb outline = done ? Rgb{63, 87, 84} : Rgb{9, 123, 3};
    addLabel(ready, done ? "Done" : "Ready", ready.size().middle(),
             {.font = Bernhardt, .size = 38, .box = {100, 41}, .outline = outline, .outlineWidth = 2});
}

}  // namespace

void openHappinessPopup(Node& hub) {
    auto* popup = create<CHHappinessGoal>();
    hub.add(popup, 99);
    // Runs after add(), so that the popup already stands in the hub when it holds the bar and
    // shows itself.
    popup->CHPopupEnter();
}

}  // namespace game
