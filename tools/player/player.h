// Somebody who plays a kitchen by taps alone.
#pragma once
#include <map>

#include "player/sources.h"

namespace game {

class Character;

// A quick and careful player, at home in every truck. He looks at the orders, keeps the machines at work,
// carries what is done to whoever has the least patience, and does what a lesson tells him. He sees what
// everybody sees, and all that he does is tap, at most four times a second.
class Player {
public:
    explicit Player(FoodTruckBase&);
    void play();             // once a frame
    bool tellsTaps = false;  // why he taps what, on standard error

private:
    // Each of these taps if there is a reason to, and says whether it did.
    bool follow(const WalkThroughHint&);
    bool startMachine();  // one that needs no chef
    bool throwAway();
    bool rescue();
    bool cook();
    bool fetch();
    bool serve(float patienceBelow);
    bool tidyUp();
    bool makeRoom();
    bool tap(Vec2 world, int station);
    bool tap(const Spot*);  // null: nothing to tap

    void tell(int station) const;

    void look();
    std::vector<int> thereOrComing() const;
    Spot* waiting(int dish) const;
    bool mayThrowAway() const;

    // What to tap next so that an item comes nearer to the chef's hand; null: nothing, or wait
    Spot* wayTo(int item) const;
    Spot* wayToStart(const Source&) const;
    Spot* wayToLoad(const Source&, Spot& place) const;
    bool wouldSpoil(const Source&, Spot& place) const;
    const Source* sourceOf(int item) const;

    FoodTruckBase& kitchen_;
    const std::vector<Source> sources_;
    std::vector<Spot*> spots_, plates_;
    double nextLook_ = 0;
    std::map<const Spot*, double> readySince_;

    // What he sees right now
    std::vector<Character*> guests_;  // who wait for something, the least patient first
    std::vector<int> missing_;        // ordered, and neither there nor under way
    std::vector<int> spare_;          // there or under way, and nobody waits for it
    struct {
        std::vector<int> dishes, raws;
        bool burnt = false;
        int room = 0;
    } hand_;
};

Vec2 middleOf(const Spot&);  // where a finger taps it, in the world

}  // namespace game
