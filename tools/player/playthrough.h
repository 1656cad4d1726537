// One level from its start to its end.
#pragma once
#include <memory>

#include "player/player.h"
#include "state/globals.h"

namespace game {

struct LevelToPlay {
    int truck = 36, level = 1, subLevel = 1;
    uint32_t seed = 1;
    std::vector<int> boosters = {};
    bool idle = false;       // nobody taps
    bool tellsTaps = false;  // on standard error
};

// Opens the kitchen as for somebody who comes to this level for the first time, lets a player at it, and
// keeps count. Second chances are declined. There is one at a time: the stage is its own.
class Playthrough {
public:
    enum class Result { Running, Won, Lost, Stuck };

    explicit Playthrough(const LevelToPlay&);
    ~Playthrough();
    Result step();  // one frame
    Result toTheEnd();

    double seconds() const { return stage_.seconds(); }
    int customers = 0, burnt = 0;  // who came to the counter; dishes
    LevelOutcome outcome;

private:
    void watch();

    Stage stage_;
    FoodTruckBase* kitchen_ = nullptr;
    std::unique_ptr<Player> player_;
    Result result_ = Result::Running;
    double lastEvent_ = 0;
    int served_ = 0;
    std::vector<Character*> waiting_;
    std::vector<const Spot*> burntThere_;
};

}  // namespace game
