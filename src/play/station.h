// What can be tapped in a kitchen and what the chef does there.
#pragma once
#include "play/props.h"

namespace game {

class Station;

// What is seen takes the tap. A finger is tried against these, one after the other.
enum class Aim {
    Dish,     // the bubble with a finished one
    Order,    // a customer's bubble
    Stock,    // the bubble of an ingredient that waits
    Picture,  // a spot itself
    Rest,     // whatever else is seen of a machine, such as a raised lid, and then the customers behind it
};

// One spot that can be tapped and that the chef walks to: a place of a machine, a glass, a raw item, a plate.
// What goes on there is in its plain values: isBusy, isItemReady, receipe and isBurned. No rule ever looks at
// what is drawn. A new spot hangs itself up in the kitchen, and is owned by it.
class Spot : public MSSprite {
public:
    // What its machine knows of it.
    struct Site {
        int place = 0;  // its number there, from 0
        int itemLevel = 0;
        const std::vector<SpriteRow>* parts = nullptr;
    };
    Spot(Station&, const SpotRow&, const Site&);

    bool free() const { return !isBusy && !isItemReady; }
    void serve(int dish, bool burnt = false);  // it waits here to be taken
    void clear();

    bool touches(Vec2 world) const;
    virtual bool hasDishAt(Vec2 /*world*/) const { return false; }
    bool hasStockAt(Vec2 world) const;
    bool hasPartAt(Vec2 world) const;        // or the scenery that it lies on
    bool ticked() const { return ticked_; }  // a tap on it is queued, and its mark shows that
    void tick(bool on);
    Vec2 finger() const;  // where a lesson points, in the play layer
    void setStock(std::vector<int>, bool bare = false);
    const std::vector<int>& stock() const { return stock_; }  // ingredients that wait for the others

    Station& station;
    const SpotRow row;
    const int identity;  // 1 to 4 counter places, 5 dustbin, higher ones the truck's own
    const int index;     // which one of several
    bool isBusy = false, isBurned = false, isItemReady = false;
    int lessonStep = 0;  // at which a lesson lets it be tapped; 0: never
    Props props;

private:
    const Node* tapArea_ = nullptr;
    bool ticked_ = false;
    MSSprite* mark_ = nullptr;
    std::vector<int> stock_;
    std::vector<Node*> stockBubbles_;
};

// One row of the kitchen's table come to life: a machine, the shelf, the plates, the dustbin.
class Station {
public:
    explicit Station(FoodTruckBase& kitchen) : kitchen(kitchen) {}
    virtual ~Station() = default;

    virtual bool tap(Vec2 world, Aim);  // false: it was meant for something else
    virtual void arrive(Spot&) = 0;     // the chef stands there
    virtual void open() {}              // the level begins
    virtual void close() {}             // it is won: nothing cooks or burns any more
    virtual void stopBurning() {}       // finished dishes stay as they are
    virtual void heal() {}              // burnt dishes are good again
    // The steps of a lesson that bring a dish or raw item into the chef's hand; empty: it isn't from here.
    virtual std::vector<int> lessonFor(int /*item*/) const { return {}; }

    bool works() const;                                         // something cooks or pours
    const std::vector<Spot*>& spots() const { return spots_; }  // the open ones
    FoodTruckBase& kitchen;

protected:
    virtual bool takesTap(const Spot&) const { return true; }
    virtual bool sharesParts() const { return false; }  // its places stand on one machine
    virtual void tapped(Spot& spot) { queue(spot); }
    void queue(Spot&, bool ticked = true);  // the chef will come

    void teachAt(size_t place, int item);                     // lessons lead there, if it is open
    std::vector<int> stepsToBring(int dish, int here) const;  // its ingredients, all but the last way here

    // Builds the places that are open at the item's level, and what stands in the stead of the others.
    template <class S = Spot>
    void build(const std::vector<SpotRow>& rows, const std::vector<SpriteRow>& parts, int item) {
        for (const auto& [row, site] : openPlaces(rows, parts, item)) add(new S(*this, *row, site));
    }
    void add(Spot* spot) { spots_.push_back(spot); }

private:
    std::vector<Spot*> spotsAt(Vec2 world, Aim) const;
    using Places = std::vector<std::pair<const SpotRow*, Spot::Site>>;
    Places openPlaces(const std::vector<SpotRow>&, const std::vector<SpriteRow>& parts, int item);
    std::vector<Spot*> spots_;
    std::vector<std::unique_ptr<Props>> locks_;
};

std::unique_ptr<Station> makeStation(FoodTruckBase&, const CookerRow&);
std::unique_ptr<Station> makeStation(FoodTruckBase&, const PourerRow&);
std::unique_ptr<Station> makeStation(FoodTruckBase&, const ShelfRow&);
std::unique_ptr<Station> makeStation(FoodTruckBase&, const StandRow&);
std::unique_ptr<Station> makeStation(FoodTruckBase&, const PlatesRow&);
std::unique_ptr<Station> makeCounter(FoodTruckBase&);
std::unique_ptr<Station> makeDustbin(FoodTruckBase&);

}  // namespace game
