// The bar over a running kitchen, and the referee of its level.
#pragma once
#include <vector>

#include "state/globals.h"
#include "ui/ms_sprite.h"

namespace game {

class Character;
class ChefClass;
class FoodTruckBase;
class WalkThroughHint;

// It shows what the level asks for and how much of it is done, counts coins, dishes, likes and customers,
// runs the clock, pays, applies boosters, and opens the pause and speed-up popups. The kitchen asks it
// whether the level is won. Its functions live in the files of play/top_panel/, one for each of these jobs.
class PATopPanel : public Layer {
public:
    bool init() override;

    // Goals, limit and clock (referee.cpp)
    void ActivateTopPanel();  // the clock runs, if the level has one
    void stopTimer();
    bool IncGoalCount(int kind, int amount, float delay);
    void IncTimer(int seconds);
    void IncCustomerTarget(int customers);
    void IncreaseCustomerCount();  // one has reached the counter
    bool checkIsAllCustomerEntered() const;
    bool NoMoreCustomerAvailable() const { return false; }
    std::vector<int> getGoalAchievedValue() const { return {targetAchieved, limitUsed}; }
    bool timed() const;  // the limit is a time, not a number of customers
    bool asks(int goalKind) const;
    int failedTarget() const;  // the goal that was missed, or FailReasonLevelWon
    LevelOutcome outcome(bool won) const;
    void PauseAllActivity();
    void ResumeAllActivity();
    void WinningAnimation(FoodTruckBase&, ChefClass&);
    void ResumeTruckAfterFailedCommon(int goal);

    // Serving and paying (serving.cpp)
    void customerServedByChefAction(ChefClass&, const MSSprite& counterPlace);
    void CoinCollect(Character&);
    void CoinCollect(Vec2 world, int coins, int tips);
    void DishCollect(Vec2 world, int count);
    void DecCoin(int coins);
    void removeUnsatisfiedCustomer(Character&);
    void CoinCollectSleepCustomer(Character&);
    void addAppreciationTextOtf(Vec2 world);

    // Boosters (boosters.cpp)
    void AutoServeCustomerAction();
    void PauseBoosterSelectCallBack();  // the pause popup closes with new boosters chosen
    void OutOfBoosterCallBack();

    // Taps (touches.cpp)
    bool handles(Vec2 world) const;  // this tap is for one of the panel's own buttons, not for the kitchen
    void OpenRecipeList();
    void hideSpeedUpButton();

    // The recipe card (recipe_hint.cpp)
    void RefreshRecipeHint(Character*, bool onlyWhenSingle);
    void setTPRHintDirect(int dish);

    int customersEntered = 0;
    int earnCoin = 0, earnTips = 0, dishesServed = 0;
    int targetAmount = 0, targetAchieved = 0, limitAmount = 0, limitUsed = 0;
    std::vector<int> goalList;
    MSSprite* goalIcon = nullptr;
    bool doubleTips = false;

private:
    FoodTruckBase& truck() const;  // its parent
};

}  // namespace game
