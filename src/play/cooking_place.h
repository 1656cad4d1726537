// Where one dish cooks, and the clock that shows it.
#pragma once
#include <functional>

#include "play/station.h"

namespace game {

// A ring that fills: green while something cooks, red and blinking while a finished dish is about to burn.
class CookingClock {
public:
    CookingClock(FoodTruckBase&, const SpotRow&);
    void cook(float seconds, std::function<void()> done);
    void burn(float seconds, std::function<void()> done);
    void stop(float seconds = .2f);  // in which it shrinks

private:
    void run(float seconds, std::function<void()> done);
    Sprite* ring_;
    Gauge* filling_;
};

// A place of a machine. It is busy while a dish cooks; then the dish waits in its bubble, and burns when
// nobody comes for it.
class CookingPlace : public Spot {
public:
    struct Batch {
        int dish = 0;
        float seconds = 0;
        bool burns = true, leadsLesson = true;
    };
    CookingPlace(Station&, const SpotRow&, const Site&);
    bool hasDishAt(Vec2 world) const override;
    void start(const Batch&);
    bool take();  // into the chef's hand; false: no room, and the dish stays
    void putReady(int dish, bool burnt);
    void heal();  // a burnt dish is good again
    void stop();

private:
    void ready();
    void burn();
    Batch batch_;
    CookingClock clock_;
    MSSprite *bubble_, *picture_;
};

}  // namespace game
