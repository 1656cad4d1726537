/*
 * Builds the row once in init() with empty texts, and lets show() fill it from a task as often as
 * needed. The children that show() writes to exist only after init(), so that order is fixed.
 * Claim and refresh share one spot, and show() decides which of the two is seen. No tap is handled
 * here; the public sprites are left to whoever holds the row.
 */
#include "rewards/task_row.h"

#include "rewards/reward_popup.h"

namespace game {

static constexpr Rgb brown{198, 125, 68}, green{7, 114, 3}, slate{63, 87, 94}, blue{1, 89, 216};

bool TaskRow::init() {
    const float middle = size().h / 2;
    icon_ = createMSSprite(*this, "", {38, middle});
    icon_->scale = {.8f, .8f};
    name_ = addLabel(
        *this, "", {200, 79},
        {.font = Latinotype, .size = 30, .colour = brown, .box = {250, 30}, .alignX = -1, .bold = true});
    description_ =
        addLabel(*this, "", {202, 49},
                 {.font = Latinotype, .size = 20, .colour = brown, .box = {254, 36}, .alignX = -1});
    addProgress();
    coins = createMSSprite(*this, "NEW_DC_CoinGet.png", {288, 17});
    addPlainLabel(*coins, std::to_string(taskCoins), {44, 12},
                  {.font = Latinotype, .size = 30, .colour = {165, 75, 14}, .box = {36, 30}});
    createMSSprite(*this, "New_DC_Seperator.png", {340, middle});
    addButtons({405, middle});
    return true;
}

void TaskRow::addProgress() {
    auto* back = createMSSprite(*this, "NEW_DC_ProBack.png", {160, 17});
    bar_ = addBar(*back, "NEW_DC_ProFill.png");
    // Placed by the bar's own position, so bar_ has to exist first. Both are children of the back
    // picture and share its coordinates.
    count_ = addPlainLabel(*back, "", bar_->pos, caption(30, {160, 22}, {0, 0, 0}));
}

void TaskRow::addButtons(Vec2 at) {
    claim = createMSSprite(*this, "New_DC_ClaimBTN.png", at);
    claimText_ = addLabel(*claim, "", claim->size().middle(), caption(50, {104, 35}, green));

    refresh = createMSSprite(*this, "New_DC_RefBTN.png", at);
    addLabel(*refresh, "Refresh", {60, 57}, caption(30, {85, 25}, blue));
    video_ = createMSSprite(*refresh, "NEW_DCRefAd.png", {61.5f, 28});
    video_->scale = {.9f, .9f};
    diamond_ = createMSSprite(*refresh, "NEW_DCRefDiamond.png", {50, 28});
    // The price hangs on the diamond, 12 beyond its right edge, so show() has to switch diamond_
    // alone.
    addPlainLabel(*diamond_, std::to_string(refreshDiamonds),
                  {diamond_->size().w + 12, diamond_->size().h / 2}, caption(30, {30, 30}, blue));
}

void TaskRow::show(const DailyTask& task, bool refreshForDiamonds) {
    const Challenge& challenge = *task.challenge;
    icon_->setPicture(challenge.icon);
    name_->set(MultiLanguage(challenge.name));
    description_->set(MultiLanguage(challenge.description));
    // The floats keep the fraction: 1 of 3 gives about 33.3. The target must not be zero.
    bar_->setPercent(100 * float(task.count) / float(challenge.target));
    count_->set(format("%d/%d", task.count, challenge.target));

    // A claimed task keeps this button in its disabled look and does not fall back to refresh.
    claim->visible = task.complete() || task.claimed;
    claim->setPicture(task.claimed ? "New_DC_ClaimBTNDisable.png" : "New_DC_ClaimBTN.png");
    claimText_->set(task.claimed ? MultiLanguage("Claimed") : MultiLanguage("Claim"));
    claimText_->style.outline = task.claimed ? slate : green;

    // Tied to claim because both stand at the same place: exactly one of them shows.
    refresh->visible = !claim->visible;
    diamond_->visible = refreshForDiamonds;
    video_->visible = !refreshForDiamonds;
}

}  // namespace game
