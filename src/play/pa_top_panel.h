// The bar over a running kitchen, and the referee of its level.
#pragma once
#include <vector>

#include "play/top_panel/level_score.h"
#include "ui/ms_sprite.h"

namespace game {

class Character;
class ChefClass;
class FoodTruckBase;
class Spot;

// It shows what the level asks for and how much of it is done, counts coins, dishes, likes and customers,
// runs the clock, pays, applies boosters, and opens the pause and speed-up popups. The kitchen asks it
// whether the level is won, and ends no level while the panel is busy. Its functions live in the files of
// play/top_panel/, one for each of these jobs.
class PATopPanel : public Layer, public LevelScore {
public:
    bool init() override;

    // Goals, limit and clock (referee.cpp)
    void ActivateTopPanel();  // the clock runs, if the level has one
    void stopTimer();
    bool IncGoalCount(int goalKind, int amount, float flight);  // flight: seconds until it is seen to arrive
    void IncTimer(int seconds);
    void IncCustomerTarget(int customers);
    void IncreaseCustomerCount();  // one has reached the counter
    // The level stays open while something is still on its way to be counted or shown.
    bool holdsLevelOpen() const { return busyTag(levelStaysOpen); }
    bool checkIsAllCustomerEntered() const { return customersEntered >= level.LevelTotalCustomer; }
    LevelOutcome outcome(bool won) const;
    void PauseAllActivity();
    void ResumeAllActivity();
    void WinningAnimation(FoodTruckBase&, ChefClass&);
    void leavePractice(float fade = 0);  // to the hub

    // Serving (serving.cpp)
    void customerServedByChefAction(ChefClass&, const Spot& counterPlace);
    void removeUnsatisfiedCustomer(Character&);
    void CoinCollectSleepCustomer(Character&);  // somebody wakes him up

    // Paying and praise (paying.cpp)
    void CoinCollect(Character&);
    void CoinCollect(Vec2 world, int coins, int tips);
    void DishCollect(Vec2 world, int count);
    void DecCoin(int coins);  // for the use of the dustbin
    void addAppreciationTextOtf(Vec2 world);
    void showAppriciationText(float patience, Vec2 world);

    // Boosters (boosters.cpp)
    void AutoServeCustomerAction();
    bool autoServes() const { return busyTag(autoServing); }  // the cloud is under way
    bool PatienceRefueledAction();  // this and the next are false when they helped nobody
    bool PatienceBombAction();
    void PauseBoosterSelectCallBack();  // the pause popup closes: new ones may be chosen or bought
    void OutOfBoosterCallBack();        // that popup closes: there may be new ones

    // Taps (touches.cpp)
    bool handles(Vec2 world) const;  // this tap is for one of the panel's own buttons, not for the kitchen
    void OpenRecipeList();
    void hideSpeedUpButton() { speedUpButton_->visible = false; }

    // The recipe card (recipe_hint.cpp)
    void RefreshRecipeHint(Character*, bool onlyWhenSingle);
    void setTPRHintDirect(int dish);

    MSSprite* goalIcon = nullptr;
    bool doubleTips = false;

private:
    struct BoosterButton {
        int booster;
        MSSprite *picture, *plus;
        Label* count;
    };
    struct StartBooster {
        int booster;
        MSSprite* icon;
        bool applied;
    };
    static constexpr int levelStaysOpen = 1, autoServing = 2;  // the tags of such actions
    FoodTruckBase& truck() const;                              // its parent
    std::vector<Character*> waiting() const;

    void buildProgress();
    void buildLimit();
    void buildButtons();
    void buildStartBoosters();
    void buildBoosterShelf();
    void buildRecipeHint();

    void showScore();
    void showLimit();
    void popGoalIcon();
    Vec2 goalPoint() const;  // world
    void Timer();

    void serveDish(Character&, int dish);
    void countServed(Character&);
    void sayGoodbye(Character&);
    void fallAsleep(Character&);
    void playFor(Character& musician);
    void praise(const Character&);
    void flyCoins(Vec2 from, int count);

    void showStock();
    void tapBooster(const BoosterButton&);
    bool useBooster(int booster);
    void serveAll();
    void apply(int booster);
    void inviteMore();
    void present(const std::vector<StartBooster>&);
    void RestartAfterPauseBooster();

    void onTap(Vec2 world);
    void openPause();
    void openSpeedUp();
    void adviseSkip();
    void skipPractice();

    Node* hud_ = nullptr;  // all that practice does without
    Gauge* progressBar_ = nullptr;
    Label *scoreLabel_ = nullptr, *limitLabel_ = nullptr;
    MSSprite *limitGlow_ = nullptr, *dimBackground_ = nullptr;
    static constexpr Vec2 goalIconPlace_{-10, 12};
    float goalIconScale_ = 1;
    Particles *goalStars_ = nullptr, *goalSparks_ = nullptr;

    MSSprite *pauseButton_ = nullptr, *speedUpButton_ = nullptr, *skipButton_ = nullptr;

    std::vector<StartBooster> startBoosters_;
    std::vector<BoosterButton> boosterButtons_;
    MSSprite* boosterBack_ = nullptr;
    Particles *autoServeFog_ = nullptr, *autoServeStars_ = nullptr;

    MSSprite *recipeHintImage_ = nullptr, *recipeHintThumb_ = nullptr;
    Label* recipeHintName_ = nullptr;
};

// Stored: the player needs no more lessons about practice.
inline constexpr auto practiceKnown = "isOpenRecipeBookWorkThrough_Truck_1";

// Whose patience is the lowest; among equals, who came first. Null: there is nobody.
Character* mostUrgent(const std::vector<Character*>&);

}  // namespace game
