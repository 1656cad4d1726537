// The customers.
#pragma once
#include <vector>

#include "state/globals.h"
#include "ui/ms_sprite.h"

namespace game {

enum CustomerType {
    CustomerGeneral = 1234,
    CustomerLosesPatience,
    CustomerPatient,
    CustomerFunny,
    CustomerMusician,
    CustomerSinger,
    CustomerSlowMeter,
    CustomerVIP,
    CustomerRed,
    CustomerInspector,
    CustomerMusicListener,
    CustomerSleepy,
};

// One guest at the counter: an order, a patience that runs down, and what he has earned the truck so far.
// Customers are pooled: each look exists once in a kitchen, waits outside, and comes in again and again.
class Character : public Layer {
public:
    // Away: outside. Served and Leaving customers are on their way out, and nobody can serve them any more.
    enum class State { Away, WalkingIn, Waiting, Served, Leaving };

    Character(int look, int customerId);
    bool init() override;
    void update(float dt) override;

    void ActivateChar(int look, int customerId, std::vector<int> order, int like);
    void deactivate();

    State state() const { return state_; }
    void setState(State state) { state_ = state; }
    bool isActive() const { return state_ != State::Away; }
    bool canBeServed() const { return state_ == State::WalkingIn || state_ == State::Waiting; }
    bool isEnableTouch() const { return touchable_; }
    void setTouchEnable(bool on) { touchable_ = on; }
    bool touches(Vec2 world) const;  // himself or his order bubble

    const std::vector<int>& getActivityList() const { return order_; }  // dishes still to come
    int getRemainingActCount() const { return int(order_.size()); }
    float getCustomerProgress() const;  // patience left, 0 to 100
    float getCustPatience() const;      // seconds of it when full
    int getEarnCoin() const { return coins_; }
    int getEarnTips() const { return tips_; }
    Vec2 getPopupPosition() const;  // world
    Vec2 getServeItemPosition(int dish) const;

    void IncEarnCoin(int);
    void IncEarnTips(int);
    void DeleteActivity(int dish);
    void startProgress();
    void INCProgressBy(float percent);
    void setProgressFull(bool effect);
    void PauseProgress();
    void AddLikeToTarget(Vec2 world);

    void showQueMark();
    void hideThinkingPopup();
    void hideTextThinking();
    void showTextThinking(bool entry);
    void showUnsatisfiedTextThinking();
    void walkAway(float seconds);  // bobbing, to the right, and away

    void WalkAnimation();
    void RandomAnimation();
    void HappyAnimation();
    void PlayMusicParticleForAll();
    void PlayMusicParticleForMusician();
    void AutoServeAction();
    void convertCharacterToBlueCharacter();
    void convertCharacterToWhiteCharacter();

    int customerType = CustomerGeneral;
    int counterPlace = 0;
    int look = 0, customerId = 0;
    bool isLikeShown = false, givesLike = false, speaksOnEntry = false;
    Puppet* skeleton = nullptr;
    MSSprite* orderBubble = nullptr;

private:
    State state_ = State::Away;
    bool touchable_ = false;
    std::vector<int> order_;
    int coins_ = 0, tips_ = 0;
};

}  // namespace game
