// What can be tapped in a kitchen and what the chef does there.
#pragma once
#include <map>
#include <memory>

#include "play/kitchen_table.h"
#include "ui/ms_sprite.h"

namespace game {

class FoodTruckBase;

// The pictures of one place, by name. It plays shows on them, and puts everything back to its built look
// afterwards.
class Props {
public:
    Props(FoodTruckBase&, const std::vector<SpriteRow>&, MSSprite* own, int slot, int machineLevel);
    Node* operator[](std::string_view name) const;  // the first of its pieces; null: not built at this level
    const std::vector<Node*>& all(std::string_view name) const;
    void play(const ShowSteps&, float cookingTime);
    void play(const Show&, float cookingTime);
    void reset();

private:
    struct Part;
    FoodTruckBase& kitchen_;
    MSSprite* own_;
    std::vector<std::unique_ptr<Part>> parts_;
};

// Missed: the tap goes on to the next station. Used: it ends here, whether or not anything came of it.
enum class Tapped { Missed, Used };

// One row of the kitchen's table come to life: a machine, the shelf, the plates, the dustbin.
class Station {
public:
    explicit Station(FoodTruckBase& kitchen) : kitchen(kitchen) {}
    virtual ~Station() = default;
    virtual Tapped tap(Vec2 world) = 0;
    virtual void arrive(MSSprite& spot) = 0;  // the chef stands there
    virtual void open() {}                    // the level begins
    virtual void close() {}                   // it is won: nothing cooks or burns any more
    virtual bool owns(int identity) const = 0;
    virtual std::vector<MSSprite*> spots()
        const = 0;  // what can be tapped now, for tests and for the playthrough

protected:
    FoodTruckBase& kitchen;
};

// Where one dish cooks. The state is what counts; ring, bubble and smoke only show it.
class CookingPlace {
public:
    enum class State { Idle, Cooking, Ready, Burnt };
    CookingPlace(FoodTruckBase&, const StationRow&, MSSprite* spot);
    State state() const { return state_; }
    int dish() const { return dish_; }
    bool free() const;  // open, and nothing on it
    void start(float seconds, int dish, bool burns, bool advancesLesson = true);
    bool take();  // into the chef's hand; false: no room, and the dish stays
    void putReady(int dish, bool burnt);
    void heal();  // a burnt dish is good again
    void stop();

    std::vector<int> stock;  // ingredients that wait here
    MSSprite* const spot;    // the picture that is tapped

private:
    void ready();
    void burn();
    void showStock();
    FoodTruckBase& kitchen_;
    const StationRow& row_;
    State state_ = State::Idle;
    int dish_ = 0;
    bool burns_ = false;
    MSSprite *bubble_ = nullptr, *picture_ = nullptr;
    Gauge* clock_ = nullptr;
    Sprite* ring_ = nullptr;
};

}  // namespace game
