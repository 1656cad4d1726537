/*
 * Shows the result of a lost run: how many customers were served out of how many the level has,
 * and two buttons that lead to the hub.
 */
#include "minigame/failed_popup.h"

#include "minigame/mini_game_popup.h"
#include "minigame/progress.h"

namespace game {

namespace {

class MiniGame_FailedPopup : public MiniGamePopup {
public:
    explicit MiniGame_FailedPopup(int served) : served_(served) {}
    bool init() override;

private:
    int served_;
};

bool MiniGame_FailedPopup::init() {
    auto* box = createMSSprite(*panel, "MGF_Popup.png", {568, 367});
    createLabel(*box, "Aww.. You Lost!", {249, 269}, resultTitle());
    createMSSprite(*box, "MGF_Character.png", {86, 151});
    createMSSprite(*box, "MGF_Box.png", {314, 120});
    createLabel(*box, "Customer Served", {314, 191}, coloured(40, {182, 127, 86}, {270, 50}));
    // The total is looked up when the popup opens, so the running level must still be the one that
    // was lost.
    createLabel(*box, format("%d/%d", served_, MiniGameLevelCharacters(getMiniGameRunningLevel())),
                {312, 132}, rimmed(40, {140, 84, 41}));

    addWayToHub(*box, "MGS_Close.png", {482, 251});
    auto* again = addWayToHub(*box, "MGF_Btn.png", {241, 20});
    // The text's box is taken from the button's width, less 20, so that the words stay within its
    // edges.
    createLabel(*again, "TRY AGAIN", {105, 52}, rimmed(45, {36, 97, 18}, {again->size().w - 20, 50}));
    return true;
}

}  // namespace

void openMiniGameLoss(Node& over, int served) {
    over.add(create<MiniGame_FailedPopup>(served), 10000, miniGameTag);
}

}  // namespace game
