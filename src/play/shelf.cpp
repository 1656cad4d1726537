// The shelf of raw items.
#include "play/chef.h"
#include "play/cooker.h"
#include "play/food_truck_base.h"
#include "play/kitchen_feedback.h"
#include "play/stock_rules.h"
#include "state/truck_table.h"
#include "ui/effects.h"

namespace game {

namespace {

// An item that the truck's table lacks gets an empty picture name; one without a shelf picture
// uses its ordinary one.
std::string_view pictureOf(int raw, const Truck& truck) {
    const auto found = std::ranges::find(truck.raws, raw, &Raw::id);
    if (found == truck.raws.end()) return {};
    return found->shelfPicture.empty() ? found->picture : found->shelfPicture;
}

SpotRow placeOf(const RawRow& raw, const Truck& truck) {
    // A row without an id gets its item's number less 45, so item 60 stands at spot 15.
    return {.id = raw.id ? raw.id : raw.raw - 45,
            .chef = raw.chef,
            .facing = raw.facing,
            .picture = pictureOf(raw.raw, truck),
            .at = raw.at,
            .z = raw.z,
            .tick = raw.at};
}

// A board under a raw item, on legs that reach down to the counter. Kitchens whose walls have shelves make
// both pictures empty.
void addBoard(Node& kitchen, const SpotRow& place) {
    // A picture 80 wide and 100 high at y 400 has its foot at 354. Its legs are 32 high around y
    // 338, and they and the board are 90 wide.
    constexpr float counter = 322;
    const FramePtr picture = stage().art().find(place.picture);
    if (!picture || place.at == Off) return;
    const float width = picture->size.w + 10, foot = place.at.y - picture->size.h * .46f;
    // At or below the counter there is no height left for legs, and their scale would come out
    // zero or negative.
    if (foot <= counter) return;
    auto* legs = createMSSprite(kitchen, "ShelfLegs.png", {place.at.x, (foot + counter) / 2}, place.z);
    legs->scale = {width / legs->size().w, (foot - counter) / legs->size().h};
    auto* board = createMSSprite(kitchen, "ShelfBoard.png", {place.at.x, foot}, place.z);
    board->scale.x = width / board->size().w;
}

// Raw items never run out. The chef takes one into his hand, or, where machines are fed from the shelf, puts
// it straight onto a free one.
class Shelf : public Station {
public:
    Shelf(FoodTruckBase& truck, const ShelfRow& row) : Station(truck), row_(row) {
        for (const RawRow& raw : row.raws)
            if (CheckReceipeIsUnlockForFoodGL(raw.raw))
                addBoard(*kitchen.playLayer, placeOf(raw, *game::truck(kitchen.table().truck)));
        // A second loop, so that all the boards are added before the first item, although both use
        // the same z. The index is that of the table, not of the items shown: with the middle one
        // of three locked, the spots are 0 and 2.
        for (size_t i = 0; i < row.raws.size(); ++i)
            if (CheckReceipeIsUnlockForFoodGL(row.raws[i].raw)) put(int(i));
    }

    // The machine is looked up anew, and only an item that the hand accepts moves a lesson on.
    void arrive(Spot& spot) override {
        const RawRow& raw = rawAt(spot);
        if (Cooker* machine = fedWith(raw))
            feed(*machine, spot);
        else if (kitchen.chef->setItemInChefHand(raw.dish ? raw.dish : raw.raw))
            kitchen.nextHintStep();
    }

    // Asked for what ends up in the hand, it answers with the raw item's number, which put() gave
    // the spot as its lessonStep.
    std::vector<int> lessonFor(int item) const override {
        const auto raw = std::ranges::find_if(
            row_.raws, [item](const RawRow& one) { return item == (one.dish ? one.dish : one.raw); });
        return raw == row_.raws.end() ? std::vector<int>{} : std::vector{raw->raw};
    }

private:
    const RawRow& rawAt(const Spot& spot) const { return row_.raws[size_t(spot.index)]; }

    void put(int index) {
        const RawRow& raw = row_.raws[size_t(index)];
        // A copy, because the item's own parts go behind those that the whole shelf shares.
        auto parts = row_.parts;
        parts.insert(parts.end(), raw.parts.begin(), raw.parts.end());
        auto* spot = new Spot(*this, placeOf(raw, *truck(kitchen.table().truck)), {index, 1, &parts});
        spot->lessonStep = raw.raw;
        add(spot);
    }

    // The first fitting machine in the kitchen's order counts, even if it is full. Null sends the
    // item to the chef's hand instead.
    Cooker* fedWith(const RawRow& raw) const {
        for (auto& station : kitchen.stations())
            if (auto* cooker = dynamic_cast<Cooker*>(station.get()); cooker && cooker->dishFromShelf(raw.raw))
                return cooker;
        return nullptr;
    }

    void tapped(Spot& spot) override {
        const RawRow& raw = rawAt(spot);
        if (!raw.onTap.empty()) spot.props.play(raw.onTap, row_.tapTime);
        const Cooker* machine = fedWith(raw);
        // A full machine refuses at the tap, before the chef sets out. During a lesson the tap is
        // queued all the same, and feed() decides when he arrives.
        if (machine && !machine->freePlace() && !kitchen.lessonRuns())
            refuse(spot);
        else
            queue(spot);
    }

    // The place that was free at the tap may be taken by the time the chef arrives, so it is asked
    // for again here.
    void feed(Cooker& machine, Spot& spot) {
        if (CookingPlace* place = machine.freePlace())
            machine.start(*place, machine.dishFromShelf(rawAt(spot).raw));
        else
            refuse(spot);
    }

    void refuse(Spot& spot) {
        kitchen.chef->Animation_WrongItem();
        addNoSpaceGL(spot);
    }

    const ShelfRow& row_;
};

}  // namespace

std::unique_ptr<Station> makeStation(FoodTruckBase& kitchen, const ShelfRow& row) {
    return std::make_unique<Shelf>(kitchen, row);
}

}  // namespace game
