// One kitchen, whichever truck it belongs to.
#pragma once
#include <deque>
#include <memory>

#include "play/kitchen_table.h"
#include "ui/ms_sprite.h"

namespace game {

class Character;
class ChefClass;
class PATopPanel;
class Station;
class WalkThroughHint;

constexpr int OverlayPopupTag = 45245, HintLayerTag = 99999, RightMarkTag = 12314;

// The scene in which a level is played. It builds the kitchen from its truck's table, turns taps into walks
// of the chef and his arrivals into work, lets customers in, and knows when the level is over. The top panel
// counts. A truck of its own kind overrides one of the hooks at the end.
class FoodTruckBase : public Layer {
public:
    explicit FoodTruckBase(const KitchenTable&);
    ~FoodTruckBase() override;
    bool init() override;
    void update(float dt) override;

    static FoodTruckBase* running();            // the kitchen of the running scene, or null
    static FoodTruckBase* around(const Node&);  // the kitchen that this node belongs to, or null

    // The course of a level
    void StartView();
    void TimerOverCallback();               // the time is up
    void ShowAdvicePopup(int goal);         // the level is lost, unless a second chance is taken
    void AdvicePopupCallback();             // it was declined
    void ResumeTruckAfterFailed(int goal);  // it was taken
    // The one way to fail a level: once, and not under an open popup. True: it has failed.
    bool reportFailure(int reason, float delay = .3f);

    // Pauses
    void overlayPause();     // no further customers, while the speed-up offer is open
    void overlayCallback();  // and on again
    void EnableTouch();
    void DisableTouch();
    void IncChefSpeed();

    // The chef
    void addActionInQ(MSSprite* spot);
    void ChefReachCallback(MSSprite* spot);
    void emptyChefQueue();

    // Lessons. Steps: 1 the customer, 5 the dustbin, other small numbers a station, above that raw items and
    // machines.
    WalkThroughHint* hintLayer() const;                             // looked up each time: it may vanish
    WalkThroughHint* openHintLayer(const std::vector<int>& steps);  // hidden; never a second one
    void nextHintStep();                                            // when a lesson runs
    bool lessonAllows(int step) const;                              // no lesson, or it waits for just this
    std::vector<int> getHintActivitySteps(int dish) const;
    Vec2 getHintPosition(int step) const;  // in this layer's space
    std::string_view getHintText(int step) const;
    void endWalkThrough(bool served);
    void ResumeGameAfterTimeoutHint();
    virtual void PatienceHintOver() {}

    // How long something cooks that would take this long by itself: boosters and lessons are quicker.
    float cookingTime(float seconds) const;

    const KitchenTable& table() const { return table_; }
    Station* station(int identity) const;
    const std::vector<std::unique_ptr<Station>>& stations() const { return stations_; }  // in tap order
    std::vector<Character*> customers() const;  // the active ones, in the order of their tags
    Vec2 inKitchen(Vec2 world) const;           // to the play layer's space

    // Boosters, also switched on from outside in the middle of a level
    bool isNoBurning = false, noBurningBooster = false, instaCookBooster = false,
         moreCustomersBooster = false;

    Layer* playLayer = nullptr;  // everything that stands in the kitchen, the chef and the customers
    PATopPanel* topPanel = nullptr;
    ChefClass* chef = nullptr;
    Node* soundSource = nullptr;  // runs the sounds of what cooks

protected:
    // What a truck may do differently
    virtual void afterStartView() {}
    virtual bool beforeCustomer();  // false: nobody comes in this time

    void startCustomers();
    void stopCustomers();
    void callGenerateCust();
    bool failPending() const { return failPending_; }

    bool tapsAccepted = false;

private:
    void build();
    void onTap(Vec2 world);
    bool tapCustomer(Vec2 world);
    void playChef();
    void checkLevelDone();
    void levelDone();
    void watchCustomers();

    const KitchenTable& table_;
    std::vector<std::unique_ptr<Station>> stations_;
    std::deque<MSSprite*> chefQueue_;
    TouchListener* touch_ = nullptr;
    bool failPending_ = false, levelOver_ = false;
};

}  // namespace game
