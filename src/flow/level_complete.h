// The popup in which every level ends that is not practice.
#pragma once
#include "ui/popup.h"
#include "ui/top_bar.h"

namespace game {

// After a win it shows the rewards flying into the bar, and offers to double the coins for a video; after a
// loss, how far the target was. It leads back to the hub. The level is booked before anything is shown, so
// nothing is lost however fast the player leaves.
class LevelCompleteScreen : public Popup, public TopBarHost {
public:
    LevelCompleteScreen() : Popup({.tells = Tells::Banner}) {}
    bool init() override;
    void ShowPopup(const LevelOutcome&);
    TopPanel* topBar() const override { return bar_; }

private:
    void book();
    void addFrame();
    void showWin();
    void celebrate();
    Node* addReward(const char* picture, int count, float scale);
    void flyRewards();
    void doubleCoins();
    void showLoss();
    void addProgress();
    MSSprite* addWayOut(Vec2 at);
    void leave();

    LevelOutcome outcome_;
    TopPanel* bar_ = nullptr;
    MSSprite *rewardPanel_ = nullptr, *wayOut_ = nullptr, *doubler_ = nullptr;
    std::vector<Node*> rewards_;  // coins come last, behind the diamonds
};

void openLevelComplete(Node& kitchen, const LevelOutcome&);

// From a level to the hub. Every fifth result passes through an advertisement, and through a fade.
void backToHub(float fade);

}  // namespace game
