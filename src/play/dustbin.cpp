// The dustbin.
#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "ui/text.h"

namespace game {

namespace {

// What isn't wanted any more goes here: burnt food first, else what was taken last. It costs 5 coins, and
// some levels forbid it.
class Dustbin : public Station {
public:
    explicit Dustbin(FoodTruckBase& truck) : Station(truck) {
        build({truck.table().dustbin}, truck.table().dustbinParts, 0);
        spots()[0]->lessonStep = DustbinStep;
        atRest_ = spots()[0]->box();
    }

    // An eager finger's second tap is taken and forgotten, also where a machine lies behind the dustbin.
    bool tap(Vec2 world, Aim aim) override {
        if (kitchen.fromWorld(world).y >= kitchen.table().dustbinTapsBelow) return false;
        const Spot& bin = *spots()[0];
        if (bin.ticked() || bin.busy()) return aim == Aim::Picture && atRest_.has(kitchen.inKitchen(world));
        return Station::tap(world, aim);
    }

    void arrive(Spot& bin) override {
        const auto& items = kitchen.chef->hand().items();
        if (items.empty()) return kitchen.chef->Animation_WrongItem();
        const KitchenTable& table = kitchen.table();
        stage().audio().effect(std::string(table.dustbinSound));
        bin.props.play(table.dustbinShow, table.dustbinTime);
        const auto burnt = std::ranges::find(items, true, &ChefHand::Item::burnt);
        if (burnt == items.end())
            kitchen.chef->removeItemFromChefHand(items.back().id, false);
        else
            kitchen.chef->removeItemFromChefHandAtIndex(int(burnt - items.begin()));
        if (level.WhichLevel > table.beginnersLevels) pay(bin);
        kitchen.dustbinUsed();
        if (!level.isPractise && kitchen.topPanel->asks(GoalNoDustbin)) kitchen.reportFailure(GoalNoDustbin);
    }

private:
    static constexpr int price = 5;
    Rect atRest_;  // the first tap makes its picture wobble

    void pay(const Spot& bin) {
        kitchen.topPanel->DecCoin(price);
        Label* label =
            addPlainLabel(*kitchen.playLayer, format("-%d %s", price, MultiLanguage("Coins").c_str()),
                          bin.pos + Vec2{0, 70},
                          inLanguage({.font = RoundedArial, .size = 50, .box = {120, 50}, .outlineWidth = 2}),
                          bin.z() + 100);
        label->run(seq(moveBy(.5f, {0, 50}), fadeOut(.2f), removeSelf()));
    }
};

}  // namespace

std::unique_ptr<Station> makeDustbin(FoodTruckBase& kitchen) { return std::make_unique<Dustbin>(kitchen); }

}  // namespace game
