/*
 * Runs one play of the mini game, from building the scene to opening the popup with the result. A
 * tapped food goes to the counter, and either the score or the clock changes. The seconds left are
 * kept in the settings store, so the clock label and takeSeconds both work from there. A run ends
 * from the counter's onLeave or from the clock at zero; both lead to CheckGameCompleteOrFailed,
 * where ended_ lets the first one through.
 */
#include "minigame/play_area.h"

#include <algorithm>
#include <utility>

#include "minigame/complete_popup.h"
#include "minigame/customers.h"
#include "minigame/failed_popup.h"
#include "minigame/food_panel.h"
#include "minigame/lesson.h"
#include "minigame/mini_game_popup.h"
#include "minigame/progress.h"
#include "shell/platform_shell.h"
#include "state/settings.h"

namespace game {

static constexpr auto secondsLeftKey = "MiniGame_StartTimeSeconds";

bool MiniGame_PlayArea::init() {
    const int levelNumber = getMiniGameRunningLevel();
    customers_ = MiniGameLevelCharacters(levelNumber);
    // Has to come before CreateTopPanel, which reads the stored seconds for the first text of the
    // clock.
    setInt(secondsLeftKey, miniGameSeconds(levelNumber));
    leaveTitle();

    pos = {frame.WidthAdjust, frame.HeightAdjust};
    createBackground(*this, "RA_MGP_BG.png");
    add(table_ = create<FoodPanel>(), 2);
    add(counter_ = create<MiniGameCounter>(table_->plates(), customers_), 1);
    CreateTopPanel();

    counter_->onLeave = [this] {
        // The count is checked when a customer leaves, not in tapFood, so serving the last wish
        // does not end the run by itself.
        if (allServed()) CheckGameCompleteOrFailed();
    };
    for (int i = 0; i < Plates::count; ++i)
        onTap(table_->food(i),
              {.after = 0, .sound = &Sound_CommonTap, .when = [this, i] { return table_->isAtRest(i); }},
              [this, i] { tapFood(i); });

    if (withLesson_)
        openMiniGameLesson(*this, [this] {
            ignoreTaps(.5f);
            ViewStart();
        });
    else
        ViewStart();
    updates(true);
    return true;
}

// A banner may come late, and would lie over the plates.
void MiniGame_PlayArea::update(float) {
    if (!ended_) shell().Hide_Banner();
}

void MiniGame_PlayArea::CreateTopPanel() {
    auto* top = create<Layer>();
    top->pos.y = frame.HeightAdjust;
    add(top, 1);
    createMSSprite(*top, "MGP_Score_Panle.png", {568, 640})->anchor = {.5f, 1};

    auto* back = createMSSprite(*top, "MGP_Score_ProgressBack.png", {625, 621});
    bar_ = addBar(*back, "MGP_Score_Progress.png");
    createMSSprite(*back, "MGP_Score_Customer.png", {18, 15});
    score_ = addPlainLabel(*top, "", {817, 620}, {.font = Latinotype, .size = 20, .bold = true});
    showScore();

    auto* clockPanel = createMSSprite(*top, "MGP_Score_Clock_Penal.png", {381, 640});
    clockPanel->anchor = {.5f, 1};
    auto* clock = createMSSprite(*clockPanel, "MGP_Score_Clock.png", {33, 25});
    time_ = addPlainLabel(*clock, clockText(float(getInt(secondsLeftKey))), {82, 20},
                          {.font = Latinotype, .size = 25});
}

// ---- The run ----

void MiniGame_PlayArea::ViewStart() {
    table_->start();  // first: wishes are drawn from its foods
    counter_->start();
    every("clock", 1, [this] { takeSeconds(1); });
}

void MiniGame_PlayArea::tapFood(int index) {
    const int food = table_->plates().food(index);
    if (const auto bubble = counter_->serve(food)) {
        // What flies to the bubble is a new sprite, so the food on the plate stays where it is.
        createMSSprite(*this, foodPicture(food), table_->food(index).pos, 10)
            ->run(seq(moveTo(.2f, fromWorld(*bubble)), removeSelf()));
        showScore();
    } else {
        auto* minus = createMSSprite(*this, "MGP_ScoreDec.png", {370, 330}, 10);
        const Vec2 clock = fromWorld(time_->parent()->toWorld(time_->pos));
        minus->scale = {2, 2};
        minus->run(seq(both(moveTo(1, clock), scaleTo(1, .8f)), removeSelf()));
        takeSeconds(2);
    }
}

void MiniGame_PlayArea::showScore() {
    score_->set(format("%d/%d", counter_->served(), customers_));
    // With 25 customers and 5 served the bar goes to 20 percent. The casts keep the division from
    // being cut down to whole numbers.
    bar_->run(gaugeTo(.05f, 100.f * float(counter_->served()) / float(customers_)));
}

void MiniGame_PlayArea::takeSeconds(int seconds) {
    // Held at zero: a miss with 1 second left gives 0, not -1.
    const int left = std::max(0, getCount(secondsLeftKey) - seconds);
    setInt(secondsLeftKey, left);
    time_->set(clockText(float(left)));
    if (left > 0) return;
    cancel("clock");
    // Taps still work during this wait, so a dish served now can still turn the result. A miss at
    // zero sets a further call, which ended_ then turns away.
    later(1.5f, [this] { CheckGameCompleteOrFailed(); });
}

bool MiniGame_PlayArea::allServed() const { return counter_->served() >= customers_; }

// The last customer and the clock may both end the run.
void MiniGame_PlayArea::CheckGameCompleteOrFailed() {
    if (std::exchange(ended_, true)) return;
    DisableTouch();
    cancel("clock");
    table_->cancelAll();
    counter_->cancelAll();
    // The result is asked for when the delay is over. This call belongs to the play area itself,
    // so cancelling the table and the counter does not stop it.
    later(.4f,
          [this] { allServed() ? openMiniGameWin(*this) : openMiniGameLoss(*this, counter_->served()); });
}

}  // namespace game
