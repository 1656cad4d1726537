// One kitchen, whichever truck it belongs to.
#pragma once
#include <deque>

#include "play/station.h"

namespace game {

class Character;
class ChefClass;
class PATopPanel;
class WalkThroughHint;

constexpr int OverlayPopupTag = 45245, HintLayerTag = 99999;

// The scene in which a level is played. It builds the kitchen from its truck's table, turns taps into walks
// of the chef and his arrivals into work, lets customers in, and knows when the level is over. The top panel
// counts. A truck of its own kind overrides one of the virtual functions.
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
    bool acceptsTaps() const { return tapsAccepted_; }  // from its start until it is won or lost
    void stopBurning();  // for the rest of the level, also where a red clock runs already

    // Pauses
    void overlayPause();     // no further customers, while the speed-up offer is open
    void overlayCallback();  // and on again

    // The chef
    void addActionInQ(Spot&);            // he will go there after all others
    bool chefGoesTo(const Spot&) const;  // now or later
    void emptyChefQueue();
    void countDish(int dish);  // he has taken a finished one
    void IncChefSpeed();

    // Lessons
    WalkThroughHint* hintLayer() const;                             // looked up each time: it may vanish
    WalkThroughHint* openHintLayer(const std::vector<int>& steps);  // hidden; never a second one
    bool lessonRuns() const;
    bool lessonTakes(int step);  // true: no lesson runs, or it waited for just this, and its light goes out
    void nextHintStep();         // when a lesson runs
    std::vector<int> getHintActivitySteps(int dish) const;
    std::vector<int> lessonFor(int item) const;       // the steps that bring it into the chef's hand
    Vec2 getHintPosition(int step) const;             // in this layer's space
    virtual std::string getHintText(int step) const;  // in the player's language
    void endWalkThrough(bool served);
    void ResumeGameAfterTimeoutHint();
    virtual void PatienceHintOver() {}
    virtual void dustbinUsed() {}

    // How long something cooks that would take this long by itself: boosters and lessons are quicker.
    float cookingTime(float seconds, float inLesson = 0) const;

    const KitchenTable& table() const { return table_; }
    const std::vector<std::unique_ptr<Station>>& stations() const { return stations_; }  // in tap order
    std::vector<Spot*> spots() const;  // of all stations, but for locked ones
    Spot* spot(int identity) const;    // null: there is none, or it is locked
    int machineFor(int dish) const;    // its item id; 0: the dish needs none
    Props* scenery() const { return scenery_.get(); }
    std::vector<Character*> customers() const;  // the active ones, in the order of their tags
    Vec2 inKitchen(Vec2 world) const;           // to the play layer's space

    bool isNoBurning = false;  // now: thanks to the booster, in a lesson, or for beginners
    // Boosters, also switched on from outside in the middle of a level
    bool noBurningBooster = false, instaCookBooster = false;

    Layer* playLayer = nullptr;  // everything that stands in the kitchen, the chef and the customers
    PATopPanel* topPanel = nullptr;
    ChefClass* chef = nullptr;

protected:
    virtual bool beforeCustomer();  // ten times a second. False: nobody comes in now

    void startCustomers();
    void stopCustomers();
    void callGenerateCust();

private:
    void build();
    void onTap(Vec2 world);
    void playChef();
    void ChefReachCallback(Spot&);
    void decideBurning();
    void startLesson();
    void dropLesson();
    bool announceStorage(int step);
    void checkLevelDone();
    bool levelIsOver() const;
    void levelDone();
    bool isLostAnyway() const;
    void giveMore();

    const KitchenTable& table_;
    std::unique_ptr<Props> scenery_;
    std::vector<std::unique_ptr<Station>> stations_;
    std::deque<Spot*> chefQueue_;  // the first one is where he is going
    bool tapsAccepted_ = false, failPending_ = false, hasBoughtTime_ = false;
};

}  // namespace game
