// Machines that fill glasses.
#include "play/chef.h"
#include "play/cooking_place.h"
#include "play/food_truck_base.h"
#include "play/kitchen_feedback.h"
#include "play/stock_rules.h"
#include "state/truck_lookups.h"
#include "ui/sound.h"

namespace game {

namespace {

// A jug, a juicer, a coffee pot: one source that fills glasses. It begins with a tap, by itself, or when the
// chef brings what it needs. He takes the full glasses, and they are empty again.
class Pourer : public Station {
public:
    Pourer(FoodTruckBase& truck, const PourerRow& row)
        : Station(truck), row_(row), clock_(truck, row.source) {
        truck.playLayer->add(pouring_);
        build(row.glasses, row.glassParts, row.item);
        glasses_ = spots();
        build({row.source}, row.parts, row.item);
        if (glasses_.empty()) return;
        teachAt(0, glasses_[0]->identity);
        teachAt(glasses_.size(), row.item);
        source_ = spots().back();
        mover_ = source_->props[row.mover];
        home_ = mover_->pos;
    }

    void open() override {
        if (row_.starts == Starts::Itself) pour(row_.dishes.front());
        if (row_.starts == Starts::ItselfFull)
            for (Spot* glass : glasses_) glass->serve(row_.dishes.front());
    }

    void close() override {
        clock_.stop();
        pouring_->stopActions();
    }

    void arrive(Spot& spot) override {
        const ChefHand came = kitchen.chef->hand();
        if (!spot.isItemReady && bring(came)) return;
        const bool looksAround = &spot == source_ || row_.movesUp;  // an empty glass gives nothing
        if (Spot* glass = spot.isItemReady ? &spot : looksAround ? fullGlass() : nullptr) {
            // What he came with goes into the next drink, also what this one pushed out of his full hands.
            if (take(*glass) && !kitchen.lessonRuns()) bring(came.with(kitchen.chef->hand().items().back()));
        } else if (!row_.chefStarts || handsAreFull() || !pour(row_.dishes.front())) {
            refuse();
        }
    }

    std::vector<int> lessonFor(int dish) const override {
        if (glasses_.empty() || std::ranges::find(row_.dishes, dish) == row_.dishes.end()) return {};
        std::vector<int> steps;
        if (row_.feed == Feed::Hand) steps = stepsToBring(dish, source_->lessonStep);
        if (row_.starts == Starts::Fed) steps.push_back(source_->lessonStep);
        steps.push_back(glasses_[0]->lessonStep);
        return steps;
    }

private:
    bool takesTap(const Spot& spot) const override {
        if (&spot == source_) return row_.tappable;
        return !spot.ticked() && (spot.isItemReady || row_.emptyTappable);
    }

    void tapped(Spot& spot) override {
        if (&spot != source_) return kitchen.chefGoesTo(spot) ? spot.tick(true) : queue(spot);
        if (spot.isBusy && (row_.whileBusy == WhileBusy::Ignore || hesitating_)) return;
        if (spot.isBusy && row_.whileBusy == WhileBusy::Refuse) return kitchen.chef->Animation_WrongItem();
        const bool allFull = std::ranges::all_of(glasses_, &Spot::isItemReady);
        Spot* full = fullGlass();
        if (row_.feed == Feed::Hand) return allFull ? queue(*full, false) : queue(spot);
        if ((!full || row_.refills) && pour(row_.dishes.front())) return;
        if (full) return queue(*full, false);
        row_.whileBusy == WhileBusy::ToSource ? queue(spot) : queue(*glasses_[0], false);
    }

    // One that nobody comes for yet, if there is any.
    Spot* fullGlass() const {
        Spot* full = nullptr;
        for (Spot* glass : glasses_)
            if (glass->isItemReady && (!full || kitchen.chefGoesTo(*full))) full = glass;
        return full;
    }

    bool handsAreFull() const {
        const ChefHand& hand = kitchen.chef->hand();
        return kitchen.table().drinksNeedRoom ? !hand.hasRoom() : hand.fullOfDishes();
    }

    void refuse() {
        kitchen.chef->Animation_WrongItem();
        if (handsAreFull()) addTextPopupGL(*kitchen.playLayer, row_.noSpace);
    }

    // Into the chef's hand. False: there is no room.
    bool take(Spot& glass) {
        if (handsAreFull()) {
            refuse();
            return false;
        }
        const int dish = glass.receipe;
        kitchen.chef->setItemInChefHand(dish);
        glass.clear();
        if (row_.movesUp) moveUp();
        kitchen.countDish(dish);
        kitchen.nextHintStep();
        if (row_.starts != Starts::Fed) pour(dish);
        return true;
    }

    void moveUp() {
        if (glasses_.size() < 2 || !glasses_[0]->free() || !glasses_[1]->isItemReady) return;
        glasses_[0]->serve(glasses_[1]->receipe);
        glasses_[1]->clear();
    }

    // The chef brings what a drink needs. It is poured when all is there, and a glass for it.
    bool bring(const ChefHand& hand) {
        if (row_.feed != Feed::Hand || !source_) return false;
        Prepared now = CommonPrepareItemGL(hand, source_->stock(), row_.dishes, row_.stockSize);
        const bool added = now.stock.size() > source_->stock().size();
        if (now.dish ? !pour(now.dish) : !added) return false;
        now.hand.fitInto(kitchen.chef->hand().capacity);
        kitchen.chef->setHand(now.hand);
        source_->setStock(now.stock);
        if (added) kitchen.nextHintStep();
        return true;
    }

    // Fills every empty glass. False: there is none, or it is pouring already.
    bool pour(int dish) {
        std::vector<Spot*> empty;
        std::ranges::copy_if(glasses_, std::back_inserter(empty), &Spot::free);
        if (empty.empty() || source_->isBusy) return false;
        if (row_.fill == Fill::OneATime || row_.fill == Fill::OneOnly)
            empty.erase(empty.begin() + 1, empty.end());
        const float usual = getActivityPatience(kitchen.table().truck, dish, true, false);
        const float seconds = kitchen.cookingTime(usual, row_.lessonTime) * row_.share;
        source_->receipe = dish;
        source_->isBusy = hesitating_ = true;
        pouring_->run(seq(wait(row_.hesitates), call([=, this] { pourInto(empty, dish, seconds); })));
        return true;
    }

    void pourInto(const std::vector<Spot*>& glasses, int dish, float seconds) {
        hesitating_ = false;
        source_->props.play(showFor(glasses.size(), seconds), seconds);
        clock_.cook(seconds, [] {});
        pouring_->run(seq(
            row_.fill == Fill::Together ? together(glasses, dish, seconds) : inTurn(glasses, dish, seconds),
            call([this, dish] { poured(dish); })));
    }

    Act together(const std::vector<Spot*>& glasses, int dish, float seconds) {
        for (Spot* glass : glasses) glass->props.play(row_.glassShow, seconds);
        return seq(wait(seconds), call([=, this] {
                       for (Spot* glass : glasses_)  // also what was taken in the meantime
                           if (glass->free()) glass->serve(dish);
                   }));
    }

    // The source goes from glass to glass and home again; what is left of the time is for pouring.
    struct Times {
        float before, way, each;
    };
    Times timesFor(size_t glasses, float seconds) const {
        const float travel = row_.spout == Off ? 0 : std::min(row_.travel, seconds);
        const float before = std::min(row_.before.at(seconds), seconds - travel);
        return {before, travel / float(glasses + 1), (seconds - travel - before) / float(glasses)};
    }

    // What the source does all the time, and what it does at each glass.
    ShowSteps showFor(size_t glasses, float seconds) const {
        if (row_.fill == Fill::Together) glasses = 1;
        const auto [before, way, each] = timesFor(glasses, seconds);
        ShowSteps steps = row_.show;
        for (size_t glass = 0; glass < glasses; ++glass)
            for (ShowStep step : row_.pourShow) {
                step.from = {0, before + way * float(glass + 1) + each * float(glass) + step.from.at(each)};
                step.length = {0, step.length.at(each)};
                steps.push_back(step);
            }
        return steps;
    }

    Act inTurn(const std::vector<Spot*>& glasses, int dish, float seconds) {
        const auto [before, way, each] = timesFor(glasses.size(), seconds);
        std::vector<Act> steps;
        steps.push_back(wait(before));
        for (Spot* glass : glasses) {
            steps.push_back(go(glass->row.at + row_.spout, row_.tilt, way));
            steps.push_back(call([=, this, each = each] { glass->props.play(row_.glassShow, each); }));
            steps.push_back(wait(each));
            steps.push_back(call([=, this] {
                row_.servesAtEnd ? glass->props.dishWaits(true) : glass->serve(dish);  // or only looks full
            }));
        }
        steps.push_back(go(home_, 0, way));
        if (row_.servesAtEnd)
            steps.push_back(call([=] {
                for (Spot* glass : glasses) glass->serve(dish);
            }));
        return sequence(std::move(steps));
    }

    Act go(Vec2 where, float tilt, float seconds) {
        if (row_.spout == Off) return wait(0);
        return seq(call([=, this] { mover_->run(both(moveTo(seconds, where), turnTo(seconds, tilt))); }),
                   wait(seconds));
    }

    void poured(int dish) {
        source_->isBusy = false;
        clock_.stop(.1f);
        if (row_.rings) Sound_ItemPrepared();
        const bool byItself = row_.starts != Starts::Fed;  // also into a glass that was taken meanwhile
        if ((byItself || row_.fill == Fill::OneATime) && pour(dish)) return;
        if (!byItself) kitchen.nextHintStep();
    }

    const PourerRow& row_;
    CookingClock clock_;
    std::vector<Spot*> glasses_;
    Spot* source_ = nullptr;
    Node* mover_ = nullptr;  // what travels to the glasses
    Vec2 home_;
    bool hesitating_ = false;         // an eager finger's second tap means the same pour
    Node* pouring_ = create<Node>();  // runs the steps of a pour
};

}  // namespace

std::unique_ptr<Station> makeStation(FoodTruckBase& kitchen, const PourerRow& row) {
    return std::make_unique<Pourer>(kitchen, row);
}

}  // namespace game
