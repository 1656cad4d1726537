// A small kitchen on the tables of truck 9, for all who test what happens in one: an oven with two places
// that the chef loads, a soup that a tap starts, a coffee pot with two cups, a shelf, plates and a dustbin.
#pragma once
#include <gtest/gtest.h>

#include "new_process.h"
#include "play/character.h"
#include "play/chef.h"
#include "play/food_truck_base.h"
#include "play/kitchen_builders.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "state/first_run.h"
#include "state/kitchen_items.h"
#include "state/level_setup.h"
#include "state/settings.h"

namespace game {

enum TestItem { Dough = 51, Cheese = 53, Mushrooms = 54, Cannoli = 62 };
enum TestDish { Margherita = 502, MushroomPizza = 503, Soup = 506, Coffee = 512, Cannolo = 518 };
// Names without a number count on from the one before: Oven2 is 20, Cup2 32, CoffeePot 33, Plate1
// 34 and Plate2 35. The customers' places have spots too, from 1 upwards.
enum TestSpot { Bin = 5, Oven1 = 19, Oven2, SoupBowl = 26, Cup1 = 31, Cup2, CoffeePot, Plate1, Plate2 };
enum TestMachine { OvenItem = 1001, SoupItem = 1003, CoffeeItem = 1007, PlatesItem = 1009 };

// clang-format off
inline const KitchenTable testTable{
    .truck = 9,
    .scenery = {{"", "RA_NEW_PATruck9_BG.png", {568, 320}, 10}},
    .dustbin = {.id = Bin, .chef = {664, 155}, .picture = "NEW_PATruck9_Dustbeen1.png", .at = {727, 227},
                .z = 10, .anchor = {.5f, 0}, .tick = {735, 270}},
    .stations = {
        PourerRow{
            .item = CoffeeItem, .dishes = {Coffee},
            .source = {.id = CoffeePot, .chef = {942, 1}, .picture = "NEW_FT9_Coffee_Machine_1.png",
                       .at = {1091, 140}, .z = 55, .ring = {1123, 124}},
            .glasses = {{.id = Cup1, .chef = {942, 1}, .picture = "NEW_FT9_Coffee_Cup_2.png", .at = {860, 66},
                         .z = 55, .tick = {860, 66}},
                        {.id = Cup2, .chef = {942, 1}, .picture = "NEW_FT9_Coffee_Cup_2.png", .at = {980, 66},
                         .z = 55, .tick = {980, 66}, .opensAt = 3}},
            .glassParts = {{.name = "coffee", .picture = "NEW_FT9_Coffee_Cup_3.png", .at = {36, 42},
                            .look = Look::Ready, .gauge = true}},
            .glassShow = {{Do::Appear, "coffee"}, {Do::Fill, "coffee"}},
            .fill = Fill::InTurn, .noSpace = {1050, 150}, .spout = {60, 90}, .tilt = -45},
        CookerRow{
            .item = OvenItem, .dishes = {Margherita, MushroomPizza},
            .places = {{.id = Oven1, .chef = {776, 180}, .facing = 2, .picture = "NEW_FT9_Oven_1.png",
                        .at = {837, 283}, .z = 15, .tick = {848, 279}, .bubble = {850, 278}, .ring = {843, 289}},
                       {.id = Oven2, .chef = {983, 188}, .facing = 2, .picture = "NEW_FT9_Oven_1.png",
                        .at = {970, 291}, .z = 15, .tick = {945, 279}, .bubble = {950, 278}, .ring = {953, 289},
                        .opensAt = 3}},
            .parts = {{"pizza", "NEW_PA9R_PizzaMargherita_Raw.png", Middle, 1, "", Look::Hidden},
                      {"baked pizza", "NEW_PA9R_PizzaMargherita_Fry.png", Middle, 1, "pizza", Look::Clear},
                      {"light", "NEW_FT9_OvenLight_{place1}.png", Middle, 2, "", Look::Hidden, glows(0, 255, .5f)},
                      {"", "NEW_FT9_Oven_Lock_{place1}.png", {}, 16, "here", Look::Locked}},
            .shows = {{0, sound("bbq fire_level 3.mp3") + ShowSteps{{Do::Appear, "light"}}},
                      {Margherita, cook("pizza", "baked pizza") + ShowSteps{{Do::Move, "pizza", {}, Whole, {0, 9}}}}}},
        CookerRow{
            .item = SoupItem, .feed = Feed::Tap, .dishes = {Soup},
            .places = {{.id = SoupBowl, .chef = {223, 16}, .facing = 2, .picture = "NEW_FT9_Soup_Bowl_1.png",
                        .at = {80, 92}, .z = 55, .tick = {80, 175}, .bubble = {80, 175}, .ring = {70, 175}}},
            .lessonTime = 2},
        ShelfRow{{{Dough, "Dough", {897, 395}, {791, 189}},
                  {Cheese, "Cheese", {1090, 470}, {986, 202}},
                  {Mushrooms, "Mushrooms", {43, 348}, {310, 72}, 2}}},
        PlatesRow{{{.id = Plate1, .chef = {520, 97}, .picture = "NEW_PATruck9_StoragePlate.png", .at = {470, 186},
                    .tick = {470, 186}},
                   {.id = Plate2, .chef = {622, 134}, .picture = "NEW_PATruck9_StoragePlate.png", .at = {577, 223},
                    .tick = {577, 223}, .opensAt = 2}}}},
    .dustbinTapsBelow = 290,
    .lessonTime = 1};
// clang-format on

struct KitchenTest : testing::Test, NewProcess {
    using Orders = std::vector<std::vector<int>>;

    // The seed is fixed so that chance falls the same way in every run; another seed may shift the
    // moments that the tests wait for.
    Stage stage{{.seed = 7}};
    // Null until open(), which sets it anew for each kitchen. It owns nothing and must not be used
    // once the kitchen has been left.
    FoodTruckBase* truck = nullptr;
    int secondChances = 0, levelsComplete = 0;  // popups that were asked for
    // Filled by the last completed level; until then it holds its defaults and says nothing.
    LevelOutcome outcome;

    KitchenTest() {
        InitDefaultConfiguration();
        setInt("setReachLevel_9", 20);
        // Level 3 matches the opensAt of Oven2 and Cup2, and level 2 below that of Plate2. A test
        // that wants a machine locked lowers its level before open().
        for (int item : {OvenItem, SoupItem, CoffeeItem}) setItemLevel(9, item, 3);
        for (int dish : {Margherita, MushroomPizza, Soup, Coffee, Cannolo}) setItemLevel(9, dish, 1);
        setItemLevel(9, PlatesItem, 2);
        // These callbacks take the place of the popups and only take notes. Nobody answers an
        // offer, so a failed level waits until the test calls ResumeTruckAfterFailed or
        // AdvicePopupCallback. They capture this fixture and must not be called after it is gone.
        doors.secondChance = [this](Node&, int) { ++secondChances; };
        doors.levelComplete = [this](Node&, const LevelOutcome& how) { ++levelsComplete, outcome = how; };
        // An empty scene is enough: no kitchen runs in it, and that is how atHub() knows that the
        // level was left.
        doors.hub = [] { return create<Scene>(); };
    }

    // Opens the kitchen. Each entry of `orders` is one customer; without any, nobody comes in. Goals: target,
    // limit, and perhaps a rule; a timed level lasts 20 seconds.
    void open(Orders orders = {}, std::vector<int> goals = {GoalCoins, GoalCustomers}, int target = 1,
              const KitchenTable& table = testTable) {
        // The level's setup is global and has to be filled in before the kitchen is built on it.
        level.RunningTruck = table.truck;
        level.WhichLevel = 4;
        // Without orders the total is still 1, so that the limit below is not used up from the
        // start.
        level.LevelTotalCustomer = std::max(int(orders.size()), 1);
        // Copies over entries that are already there and does not add any, so there must not be
        // more orders than CustActivity has room for. Entries after the last order keep their old
        // contents.
        std::ranges::copy(orders, level.CustActivity.begin());
        stage.replace(sceneWith<FoodTruckBase>(table));
        // A step of no length brings the new scene in, so that running() finds this kitchen and
        // not the one before.
        stage.step(0);
        truck = FoodTruckBase::running();
        truck->topPanel->goalList = std::move(goals);
        truck->topPanel->targetAmount = target;
        // timed() depends on the goals, so they have to be set first. The limit is 20 seconds
        // against the clock and otherwise the number of customers.
        truck->topPanel->limitAmount = truck->topPanel->timed() ? 20 : level.LevelTotalCustomer;
        // The shop stays shut while the kitchen settles for .2 seconds under its new goals, and
        // opens only if there are orders.
        arrivals.isShopOpenOrCloseGL = false;
        stage.run(.2f);
        arrivals.isShopOpenOrCloseGL = !orders.empty();
    }
    Spot& spot(int identity) const { return *truck->spot(identity); }
    // Raw items lie on spots 45 below their item id: Dough 51 is on spot 6, Cheese 53 on 8,
    // Mushrooms 54 on 9. Only items on the shelf have such a spot.
    Spot& raw(int item) const { return spot(item - 45); }

    // Taps a spot and waits until the chef has been there.
    void visit(Spot& place) {
        stage.tap(place);
        // The chef needs a moment to become busy; without it the wait below could end before he
        // has set out.
        stage.run(.25f);
        EXPECT_TRUE(stage.runUntil([&] { return !truck->chef->getIsChefBusy(); }, 5));
    }
    void visit(std::initializer_list<Spot*> places) {
        for (Spot* place : places) visit(*place);
    }
    // The first customer who stands at the counter and can be tapped, or null. Somebody still
    // walking in does not count.
    Character* waiting() const {
        for (Character* customer : truck->customers())
            if (customer->state() == Character::State::Waiting && customer->isEnableTouch()) return customer;
        return nullptr;
    }
    bool somebodyWaits(float within = 10) {
        return stage.runUntil([&] { return waiting(); }, within);
    }
    bool lessonShows(float within = 9) {
        const auto shows = [&] { return truck->lessonRuns() && truck->hintLayer()->visible; };
        // The answer is taken before the extra .3 seconds, so these do not change it.
        const bool here = stage.runUntil(shows, within);
        stage.run(.3f);  // until taps get through its light
        return here;
    }
    bool atHub(float within = 1) {
        return stage.runUntil([] { return !FoodTruckBase::running(); }, within);
    }
    // Serves a customer with what a tap on the machine makes.
    void serve(TestSpot machine, TestSpot ready) {
        // A failed ASSERT leaves only this helper and not the test that called it. It also guards
        // the use of waiting() below, which may be null.
        ASSERT_TRUE(somebodyWaits(15));
        stage.tap(spot(machine));
        // Time for the machine to finish; much longer and a soup would burn.
        stage.run(3.2f);
        visit(spot(ready));
        // The tap goes to the order bubble, turned into stage coordinates, and the chef then has
        // 1.5 seconds to bring the dish.
        stage.tap(waiting()->orderBubble->toWorld(waiting()->orderBubble->size().middle()));
        stage.run(1.5f);
    }
    // The soup is cooked and picked up at the same bowl, so the bowl is both machine and place.
    void serveSoup() { serve(SoupBowl, SoupBowl); }
    std::vector<int> held() const {
        std::vector<int> items;
        // Burnt items get a minus, so that one list of numbers tells both what he holds and its
        // state: a burnt soup is -506.
        for (const auto& item : truck->chef->hand().items()) items.push_back(item.burnt ? -item.id : item.id);
        return items;
    }
};

}  // namespace game
