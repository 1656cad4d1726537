/*
 * Books a won run of the mini game and then shows the result. The opener notes the level, books
 * the win and hands both the level and the gift, if there is one, to the popup. The popup builds
 * its headlines, the progress bar with the gifts along it and the two ways back to the hub. A gift
 * is first shown in its box, and the panel stays hidden until that is over.
 */
#include "minigame/complete_popup.h"

#include "minigame/gift_box.h"
#include "minigame/mini_game_popup.h"
#include "minigame/progress.h"

namespace game {

namespace {

class MiniGame_CompletePopup : public MiniGamePopup {
public:
    MiniGame_CompletePopup(int levelWon, const Gift* gift) : level_(levelWon), gift_(gift) {}
    bool init() override;

private:
    void addHeadlines(Node& box);
    void addProgress(Node& box);
    void addBubble(Node& back, Vec2 at);

    int level_;
    // Null when this win brings no gift. The popup doesn't own it, so it must outlive the popup.
    const Gift* gift_;
};

bool MiniGame_CompletePopup::init() {
    auto* box = createMSSprite(*panel, "MGC_Popup.png", {568, 367});
    addHeadlines(*box);
    addProgress(*box);
    addWayToHub(*box, "MGS_Close.png", {582, 250});
    auto* again = addWayToHub(*box, "MGC_PLayAgain.png", {303, 16});
    const auto [width, height] = again->size();
    createLabel(*again, "PLAY AGAIN", {107, 44}, rimmed(45, {36, 97, 18}, {width - 50, height - 20}));

    if (gift_) {
        // The box hangs on the popup itself and not on the panel, so hiding the panel leaves it in
        // sight. Both use giftBoxSeconds, so the panel returns as the box goes.
        openGiftBox(*this, *gift_);
        panel->visible = false;  // its words would shine through the prizes
        later(giftBoxSeconds, [this] { panel->visible = true; });
    }
    return true;
}

void MiniGame_CompletePopup::addHeadlines(Node& box) {
    createLabel(box, "Congratulations", {307, 268}, resultTitle());
    auto* badge = createMSSprite(box, "MGC_HurryUp.png", {47, 249});
    addLabel(*badge, "HURRY UP", {72, 62},
             {.font = Latinotype, .size = 35, .box = {100, 60}, .bold = true, .lineGap = -10})
        ->rotation = -15;
    auto* count = createLabel(box, "Rewards ", {296, 221},
                              {.font = Latinotype, .size = 30, .colour = {182, 127, 86}, .bold = true});
    // The numbers are added to the text the label already has, so the word in front stays as the
    // label shows it.
    count->set(count->text() + format(" %d/%zu", getCompleteRewardLevel(), miniGameGifts.size()));
}

void MiniGame_CompletePopup::addProgress(Node& box) {
    auto* back = createMSSprite(box, "MGC_Progress1.png", {306, 118});
    const Size size = back->size();
    // Bar, gifts and bubble share one scale: a level stands at its share of the total along the
    // width. The cast keeps the division from being cut to whole numbers.
    const auto xOf = [size](int level) { return size.w * float(level) / MiniGameTotalLevels; };
    addBar(*back, "MGC_Progress2.png", 100.f * float(level_) / MiniGameTotalLevels);

    for (int number = 1; const Gift& gift : miniGameGifts) {
        auto* icon = createMSSprite(*back, format("MGC_Progress_Gift_%d.png", number++),
                                    {xOf(gift.level), size.h / 2});
        icon->anchor = {.7f, .5f};
        // Gifts up to the level just won are shown as taken: after level 6 those at 1, 3 and 6
        // change their picture, those at 10 and 15 keep it.
        if (gift.level <= level_) icon->setPicture("MGC_Progress_Gift_Disable.png");
        createLabel(*icon, std::to_string(gift.level), {5 + icon->size().w / 2, -10},
                    rimmed(30, {113, 64, 28}));
    }
    addBubble(*back, {xOf(level_), size.h + 5});
}

void MiniGame_CompletePopup::addBubble(Node& back, Vec2 at) {
    const bool overGift = std::ranges::count(miniGameGifts, level_, &Gift::level) > 0;
    auto* bubble = createMSSprite(back, "MGC_Progress_NumberBubble.png", at);
    bubble->anchor = {overGift ? .6f : .5f, 0};
    createLabel(*bubble, format("%d/%d", level_, MiniGameTotalLevels), bubble->size().middle() + Vec2{0, 10},
                coloured(18, {0, 52, 135}));
    bubble->scale = {0, 0};
    bubble->run(eased(Ease::BackInOut, scaleTo(.15f, 1)));
}

}  // namespace

void openMiniGameWin(Node& over) {
    // Read before the booking and kept, so the popup shows the level just won whatever the booking
    // does to the progress. As two arguments of one call, the order of both would be open.
    const int levelWon = getMiniGameRunningLevel();
    over.add(create<MiniGame_CompletePopup>(levelWon, bookMiniGameWin()), 10000, miniGameTag);
}

}  // namespace game
