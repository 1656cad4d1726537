// The customers.
#pragma once
#include <array>
#include <vector>

#include "play/customer_looks.h"
#include "ui/ms_sprite.h"

namespace game {

// One guest at the counter: an order, a patience that runs down, and what he has earned the truck so far.
// Customers are pooled: each look exists at most once in a kitchen, and comes in again and again.
class Character : public Layer {
public:
    // Away: outside. Served and Leaving customers are on their way out, and nobody can serve them any more.
    enum class State { Away, WalkingIn, Waiting, Served, Leaving };

    Character(int look, Node& playLayer);  // he stands behind the kitchen, his bubbles lie above it
    bool init() override;
    void update(float dt) override;

    void ActivateChar(const std::vector<int>& order, bool like);  // he is on his way in
    void deactivate();

    State state() const { return state_; }
    void setState(State state) { state_ = state; }
    bool isActive() const { return state_ != State::Away; }
    bool canBeServed() const { return state_ == State::WalkingIn || state_ == State::Waiting; }
    bool isEnableTouch() const { return touchable_; }  // not before his order can be seen
    void setTouchEnable(bool on) { touchable_ = on; }

    const std::vector<int>& getActivityList() const { return order_; }  // dishes still to come
    int getRemainingActCount() const { return int(order_.size()); }
    int getEarnCoin() const { return coins_; }
    int getEarnTips() const { return tips_; }
    Vec2 getPopupPosition() const;              // world
    Vec2 getServeItemPosition(int dish) const;  // world

    void IncEarnCoin(int);
    void IncEarnTips(int);
    void DeleteActivity(int dish);  // served: he is patient again for the rest of his order

    // Patience. It runs down only where the player has learnt of it.
    float getCustomerProgress() const { return patience_->percent(); }  // what is left, 0 to 100
    float getCustPatience() const;                                      // seconds of it when full
    void startProgress();                                               // not during a lesson
    void INCProgressBy(float percent);
    void setProgressFull(bool effect);
    void PauseProgress() { patience_->stopActions(); }

    // At the counter he says his line, if he has one, and then shows his order.
    void showQueMark();
    void hideThinkingPopup();
    void hideTextThinking();
    void showTextThinking(bool entry);
    void showUnsatisfiedTextThinking();
    void AddLikeToTarget(Vec2 world);

    void walkAway(float seconds);  // at once, from wherever he is. His place is free
    void AutoServeAction();        // instead of walking he vanishes among stars

    void WalkAnimation();
    void RandomAnimation();  // he stands
    void HappyAnimation();
    void PlayMusicParticleForAll();                // he dances to the music of another
    void PlayMusicParticleForMusician();           // he plays it
    void convertCharacterToBlueCharacter();        // cheered up: patient for a while
    void convertCharacterToWhiteCharacter();       // patient for ever
    void UpdatePopupPosition(float height) const;  // of what he says. Nobody moves it

    const int look;
    int customerType = CustomerGeneral;
    int counterPlace = 0;
    // He gives a like, but takes it back while he is angry.
    bool givesLike = false, isLikeShown = false, speaksOnEntry = false;
    Puppet* skeleton = nullptr;
    MSSprite* orderBubble = nullptr;

private:
    enum class Mood { Content, Restless, Angry };
    Mood mood() const;

    void buildOrderBubble();
    void buildSpeechBubble();
    void showItem();
    void showThinkingPopup();
    void ArrangeItem();
    void HideShowOrderItem(bool known);
    void showDish(MSSprite& item, float size) const;
    void say(const std::string& english, float size, float seconds);

    bool hasPatienceBar() const;
    bool losesPatience() const;
    void runDownFrom(float percent);
    void colourBar();
    void refreshLike();
    void IdleAnimation();

    State state_ = State::Away;
    bool touchable_ = false;
    std::vector<int> order_;
    int coins_ = 0, tips_ = 0;

    Node* bubbles_;  // in the play layer, wherever he is
    char barColour_ = 0;
    Gauge* patience_ = nullptr;  // the clock itself: it stands still when the kitchen does
    MSSprite *bar_ = nullptr, *barTop_ = nullptr, *like_ = nullptr, *speech_ = nullptr;
    Label* words_ = nullptr;
    std::array<MSSprite*, 3> items_{};
    Particles *notes_ = nullptr, *music_ = nullptr, *wave_ = nullptr, *stars_ = nullptr, *refill_ = nullptr,
              *rising_ = nullptr, *sparkle_ = nullptr;
};

}  // namespace game
