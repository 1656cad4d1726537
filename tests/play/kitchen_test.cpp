// Machines, glasses and plates, worked by taps.
#include "play/cooking_place.h"
#include "play/storage_plates.h"
#include "play/test_kitchen.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "ui/effects.h"
#include "ui/seen.h"

namespace game {

using Items = std::vector<int>;  // a burnt one is negative

// Follows one pizza all the way. The times add up: 2.5 + .6 passes the 3 seconds of baking, 3.1 +
// 19 = 22.1 is still inside the 20 seconds of waiting that end at 23, and 1.5 more is past them.
TEST_F(KitchenTest, ADishIsLoadedCooksWaitsBurnsAndIsThrownAway) {
    open();
    Spot& oven = spot(Oven1);
    // Takes a pointer so that the result of pictureOn can be passed straight in; null counts as
    // not shown.
    const auto shows = [](const Node* node, int item, bool burnt = false) {
        return node && pictureOn(*node, getItemImageNamePA1(item, burnt));
    };
    visit(raw(Dough));
    EXPECT_TRUE(shows(truck->chef, Dough));
    visit(oven);
    EXPECT_TRUE(oven.free() && held().empty()) << "the dough waits for the cheese";
    EXPECT_TRUE(shows(pictureOn(*truck->playLayer, "CommonItemPopup1.png"), Dough));
    visit({&raw(Cheese), &oven});
    EXPECT_TRUE(oven.isBusy);

    stage.run(2.5f);
    EXPECT_GT(oven.props["baked pizza"]->opacity, 200) << "it browns";
    stage.run(.6f);  // an oven of level 3 bakes for 3 seconds
    EXPECT_TRUE(!oven.isBusy && oven.isItemReady && oven.receipe == Margherita);
    stage.run(19);  // and what was baked for 3 waits for 20
    EXPECT_TRUE(!oven.isBurned && shows(truck->playLayer, Margherita));
    stage.run(1.5f);
    EXPECT_TRUE(oven.isItemReady && oven.isBurned && shows(truck->playLayer, Margherita, true));

    visit(oven);
    EXPECT_EQ(held(), Items{-Margherita});
    EXPECT_TRUE(oven.free() && shows(truck->chef, Margherita, true));
    // With a burnt pizza and a good soup in hand, the bin takes the burnt one and charges 5 coins:
    // 7 - 5 = 2.
    truck->chef->setItemInChefHand(Soup);
    truck->topPanel->earnCoin = 7;
    visit(spot(Bin));
    EXPECT_EQ(held(), Items{Soup});
    EXPECT_EQ(truck->topPanel->earnCoin, 2);
}

TEST_F(KitchenTest, AnEagerFingerThrowsAwayOneThing) {
    static KitchenTable table = testTable;  // the kitchen outlives the test
    // The index and the row type belong together: std::get throws if the stations of testTable
    // change their order.
    std::get<CookerRow>(table.stations[1])
        .parts.push_back({"behind the dustbin", "NEW_FT9_Oven_1.png", {-110, 0}, 0, "here"});
    open({}, {GoalCoins, GoalCustomers}, 1, table);
    // One of the two goes into the bin and the soup makes it two again. Of the two quick taps just
    // one may count, which leaves one thing; if both did, his hands would be empty.
    visit({&raw(Dough), &raw(Cheese), &spot(Bin)});
    stage.run(1);
    truck->chef->setItemInChefHand(Soup);
    const Vec2 rim = truck->playLayer->toWorld(spot(Bin).pos + Vec2{-44, 40});
    for (int taps = 0; taps < 2; ++taps) {  // he stands there already
        stage.tap(rim);
        stage.run(.15f);
    }
    stage.run(1);
    EXPECT_EQ(held().size(), 1u);
}

TEST_F(KitchenTest, BeginnersThrowAwayForNothing) {
    static KitchenTable table = testTable;  // the kitchen outlives the test
    // The same level is played twice: with a limit of 3 a throw costs 5 of the 7 coins, with 4 it
    // costs nothing. The dough is gone either way. The limit is changed before open() builds the
    // kitchen from the table.
    for (const auto& [beginnersLevels, left] : {std::pair{3, 2}, {4, 7}}) {
        table.beginnersLevels = beginnersLevels;
        open({}, {GoalCoins, GoalCustomers}, 1, table);
        truck->topPanel->earnCoin = 7;
        visit({&raw(Dough), &spot(Bin)});
        EXPECT_EQ(held(), Items{});
        EXPECT_EQ(truck->topPanel->earnCoin, left);
    }
}

TEST_F(KitchenTest, ADishThatIsTakenInTimeOrCannotBurnStaysGood) {
    open();
    visit({&raw(Dough), &raw(Cheese), &spot(Oven1), &raw(Dough), &raw(Mushrooms), &spot(Oven2)});
    stage.run(4);
    visit(spot(Oven1));
    stage.tap(spot(SoupBowl));
    ASSERT_TRUE(spot(SoupBowl).isBusy && spot(Oven2).isItemReady);
    // Comes while one dish is waiting, one is cooking and one isn't begun yet, so it has to hold
    // for all three. The 30 seconds are well over the 3 + 20 after which a pizza would burn.
    truck->stopBurning();
    // One hand still holds the first pizza, so dough and cheese come one by one, and the oven
    // keeps the dough in between.
    visit({&raw(Dough), &spot(Oven1)});
    visit({&raw(Cheese), &spot(Oven1)});
    stage.run(30);
    for (int place : {Oven1, Oven2, SoupBowl})
        EXPECT_TRUE(spot(place).isItemReady && !spot(place).isBurned) << place;
    EXPECT_EQ(held(), Items{Margherita});
}

// Whoever has both hands full of dishes can take no other one: it waits.
TEST_F(KitchenTest, ARefusedDishStaysWhereItIs) {
    open();
    stage.tap(spot(SoupBowl));
    stage.tap(spot(CoffeePot));
    visit({&raw(Dough), &raw(Cheese), &spot(Oven1)});
    stage.run(4);
    visit({&spot(Oven1), &spot(SoupBowl)});
    // Without two full hands the refusals below would prove nothing.
    ASSERT_EQ(held(), (Items{Margherita, Soup}));

    visit(spot(Cup1));
    EXPECT_TRUE(spot(Cup1).isItemReady);
    // The bowl was emptied just before, so this tap starts a new soup, which then has to wait.
    stage.tap(spot(SoupBowl));
    stage.run(4);
    visit(spot(SoupBowl));
    EXPECT_TRUE(spot(SoupBowl).isItemReady && spot(SoupBowl).receipe == Soup);
    EXPECT_EQ(held(), (Items{Margherita, Soup}));
}

// Rice is a dish, and also a part of another one.
TEST_F(KitchenTest, HandsFullOfDishesLayNoneDownForTheOneThatWaits) {
    // Rice is what could go wrong here: as an ingredient it might be laid down to make room, but
    // as a dish it has to stay in the hand.
    enum { Drink = 501, Rice = 504, FriedRice = 516, Pan = 17 };
    static const KitchenTable table{
        .truck = 5,
        .dustbin = {.id = Bin},
        .stations = {CookerRow{.item = 1003,
                               .dishes = {FriedRice},
                               .places = {{.id = Pan, .picture = "FT5_Pan.png", .at = {600, 60}}}}}};
    // int() is needed because a braced list must have one type, and FriedRice is of the enum.
    for (int item : {1003, int(FriedRice)}) setItemLevel(5, item, 1);
    open({}, {GoalCoins, GoalCustomers}, 1, table);
    // Puts the dish there without cooking. The cast to a reference throws if the spot is not a
    // cooking place.
    dynamic_cast<CookingPlace&>(spot(Pan)).putReady(FriedRice, false);
    for (int dish : {Drink, Rice}) truck->chef->setItemInChefHand(dish);
    visit(spot(Pan));
    EXPECT_TRUE(spot(Pan).isItemReady);
    EXPECT_EQ(held(), (Items{Drink, Rice}));
}

// Whoever comes with full hands drops something raw for the dish that waits.
TEST_F(KitchenTest, WhatMakesRoomForADishGoesIntoTheNextOne) {
    // What he brings to an oven with a finished pizza, whether the next one starts at once, and
    // what then lies in the oven and in his hands.
    const struct {
        Items brought;
        bool bakes;
        Items stock, held;
    } cases[]{
        {{Dough, Cheese}, true, {}, {Margherita}},
        {{Soup, Dough}, false, {Dough}, {Soup, Margherita}},
        {{Soup, Cannoli}, false, {}, {Soup, Margherita}},  // no pizza needs it: it is gone
        {{Dough}, false, {Dough}, {Margherita}},
    };
    // Dough and cheese are a whole recipe, so he takes the pizza and the next one bakes. Dough
    // alone is kept for later, even where he had a free hand and need not have dropped it.
    for (const auto& [brought, bakes, stock, left] : cases) {
        SCOPED_TRACE(testing::PrintToString(brought));
        open();
        auto& oven = dynamic_cast<CookingPlace&>(spot(Oven1));
        oven.putReady(Margherita, false);
        for (int item : brought) truck->chef->setItemInChefHand(item);
        visit(oven);
        EXPECT_EQ(oven.isBusy, bakes);
        EXPECT_EQ(oven.stock(), stock);
        EXPECT_EQ(held(), left);
    }
}

TEST_F(KitchenTest, ATapStartsAMachineWithoutIngredientsAndTheChefOnlyFetches) {
    open();
    const Vec2 before = truck->chef->pos;
    // This machine needs nothing from him, so he must not set off on the first tap. The soup is
    // done within 1 + 3 seconds, and only the second tap sends him.
    stage.tap(spot(SoupBowl));
    stage.run(1);
    EXPECT_TRUE(spot(SoupBowl).isBusy);
    EXPECT_EQ(truck->chef->pos, before);
    stage.run(3);
    visit(spot(SoupBowl));
    EXPECT_EQ(held(), Items{Soup});
    EXPECT_TRUE(spot(SoupBowl).free());
}

TEST_F(KitchenTest, AJugFillsWhateverIsEmptyAndPoursOnceAtATime) {
    open();
    Spot &first = spot(Cup1), &second = spot(Cup2);
    // Copied before the first tap, so the check after the pour compares with where the jug stood
    // at the beginning.
    const Vec2 home = spot(CoffeePot).pos;
    stage.tap(home);
    stage.run(1);
    // Falls into the running pour and must not begin another: after 3.2 seconds in all both cups
    // are full and the jug is idle.
    stage.tap(home);
    stage.run(2.2f);
    EXPECT_TRUE(first.isItemReady && second.isItemReady && !spot(CoffeePot).isBusy);
    EXPECT_EQ(spot(CoffeePot).pos, home);

    visit(second);
    EXPECT_EQ(held(), Items{Coffee});
    stage.tap(spot(CoffeePot));
    stage.run(3.1f);
    EXPECT_TRUE(second.isItemReady) << "alone it gets the whole pot";
    // He holds a coffee from the second cup and both cups are full again, so a tap on the jug has
    // nothing to pour and means a full cup instead.
    visit(spot(CoffeePot));
    EXPECT_EQ(held(), (Items{Coffee, Coffee})) << "nothing to fill: the tap fetches a full cup";
}

TEST_F(KitchenTest, ATapOnABusyJugIsAnsweredAsTheKitchenSays) {
    // One table for all kitchens of this test; the answer is changed before each open().
    static KitchenTable table = testTable;
    for (const WhileBusy answer :
         {WhileBusy::Ignore, WhileBusy::Refuse, WhileBusy::ToGlass, WhileBusy::ToSource}) {
        std::get<PourerRow>(table.stations[0]).whileBusy = answer;
        open({}, {GoalCoins, GoalCustomers}, 1, table);
        stage.tap(spot(CoffeePot));
        stage.run(.2f);
        const ChefClass& chef = *truck->chef;
        // A copy of the name, because the animation may have changed by the time it is compared.
        const std::string before(chef.front->current(0));
        stage.tap(spot(CoffeePot));
        // The answers are told apart by three signs. Refuse changes the chef's animation, ToGlass
        // sends him off, ToSource sends him off and also ticks the jug, and Ignore shows none of
        // these.
        EXPECT_EQ(spot(CoffeePot).ticked(), answer == WhileBusy::ToSource);
        EXPECT_EQ(chef.front->current(0) != before, answer == WhileBusy::Refuse);
        stage.run(.25f);
        EXPECT_EQ(chef.getIsChefBusy(), answer == WhileBusy::ToGlass || answer == WhileBusy::ToSource);
    }
    // The table still says ToSource from the last round, so a second tap would normally send him
    // off. It comes .2 seconds after the first, within the .3 of hesitation, and is dropped.
    std::get<PourerRow>(table.stations[0]).hesitates = .3f;
    open({}, {GoalCoins, GoalCustomers}, 1, table);
    for (int taps = 0; taps < 2; ++taps) {
        stage.tap(spot(CoffeePot));
        stage.run(.2f);
    }
    EXPECT_FALSE(truck->chef->getIsChefBusy()) << "an eager finger means the same pour";
}

TEST_F(KitchenTest, TwoTapsOnAJugFetchBothDrinksAndAnEmptyGlassGivesNone) {
    open();
    // Fills the cups directly, without a pour.
    for (int cup : {Cup1, Cup2}) spot(cup).serve(Coffee);
    // The second tap comes while he is still on his way for the first. It has to count for the
    // other cup, not for the same one again.
    for (int i = 0; i < 2; ++i) {
        stage.tap(spot(CoffeePot));
        stage.run(.1f);
    }
    stage.tap(spot(Cup2));
    EXPECT_TRUE(spot(Cup2).ticked()) << "he is going there already";
    stage.run(5);
    EXPECT_EQ(held(), (Items{Coffee, Coffee}));

    truck->chef->removeAllItemFromChefHand();
    spot(Cup2).serve(Coffee);
    // He asks for the empty cup while the other is full. He must come back with nothing rather
    // than help himself from the second one.
    visit(spot(Cup1));
    EXPECT_EQ(held(), Items{});
    EXPECT_TRUE(spot(Cup2).isItemReady);
}

// With servesAtEnd a cup that has been filled shows its coffee but can't be taken until the whole
// pour is over. The coffee must not vanish in between, which is why its picture is checked both
// before and after the end.
TEST_F(KitchenTest, WhereBothCupsAreReadyTogetherTheFirstOneStaysFull) {
    static KitchenTable table = testTable;
    std::get<PourerRow>(table.stations[0]).servesAtEnd = true;
    open({}, {GoalCoins, GoalCustomers}, 1, table);
    stage.tap(spot(CoffeePot));
    stage.run(2.2f);  // the second one is being filled
    const Node& coffee = *spot(Cup1).props["coffee"];
    EXPECT_TRUE(coffee.visible && !spot(Cup1).isItemReady);
    stage.run(1);
    EXPECT_TRUE(coffee.visible && spot(Cup1).isItemReady && spot(Cup2).isItemReady);
}

TEST_F(KitchenTest, OnlyWhatIsOpenTakesTaps) {
    // The levels are set before open(), which builds the kitchen from them. At level 2 the second
    // oven is still closed, -1 closes the soup, and without the mushroom pizza nobody needs
    // mushrooms.
    setItemLevel(9, OvenItem, 2);
    setItemLevel(9, SoupItem, -1);
    setItemLevel(9, MushroomPizza, 0);
    open();
    // Something closed has no spot at all, so the lookup gives null.
    for (int closed : {int(Oven2), int(SoupBowl), Mushrooms - 45})
        EXPECT_EQ(truck->spot(closed), nullptr) << closed;
    const Vec2 home = truck->chef->pos;
    const Vec2 lidAmongTheCustomers{727, 310};
    // Tapping where the closed things are must not set the chef in motion either.
    for (Vec2 place : {Vec2{970, 291}, {80, 92}, {43, 348}, lidAmongTheCustomers}) stage.tap(place);
    stage.run(1);
    EXPECT_EQ(truck->chef->pos, home);
}

TEST_F(KitchenTest, PlatesKeepGoodDishes) {
    // Qualified because the fixture has a truck of its own, which hides the function.
    const Truck& content = *game::truck(9);
    struct {
        std::vector<ChefHand::Item> held;
        int waiting, laidDown;
    } cases[]{
        {{{Dough}, {Soup}}, 0, Soup},
        {{{Soup, true}, {Coffee}}, 0, Coffee},
        {{{Dough}, {Soup, true}}, 0, 0},
        {{{Soup}}, Coffee, 0},               // a free hand takes what waits
        {{{Soup}, {Coffee}}, Soup, Coffee},  // full ones swap,
        {{{Soup}, {Soup}}, Soup, 0},         // but not for the same
        {{{Soup, true}, {Soup}}, Coffee, Soup},
    };
    // waiting is the dish on the plate, 0 for an empty one, and a result of 0 means that he lays
    // nothing down. Raw and burnt things never qualify. With soup and coffee in hand and soup on
    // the plate he lays down the coffee, since soup for soup would change nothing.
    for (const auto& [held, waiting, laidDown] : cases) {
        // Keeps the default capacity; the cases with two things in hand count on that being full.
        ChefHand hand;
        hand.isDish = [&](int id) { return content.hasDish(id); };
        for (const auto& [id, burnt] : held) hand.take(id, burnt);
        EXPECT_EQ(dishToLayDown(hand, waiting, content), laidDown) << "case " << &held - &cases[0].held;
    }
}

TEST_F(KitchenTest, ADishLaidOnAPlateCanBeFetchedAgain) {
    open();
    stage.tap(spot(SoupBowl));
    stage.run(4);
    visit({&spot(SoupBowl), &spot(Plate2)});
    // Empty hands here show that the soup really moved to the plate and that the next visit
    // fetches that one.
    EXPECT_EQ(held(), Items{});
    EXPECT_TRUE(spot(Plate2).isItemReady);
    visit(spot(Plate2));
    EXPECT_EQ(held(), Items{Soup});
    EXPECT_TRUE(spot(Plate2).free());
}

// Shows play with the parts of a place. Afterwards they look as before, also when the next dish is in a
// hurry.
TEST_F(KitchenTest, EveryPartReturnsToItsBuiltLook) {
    open();
    Props& props = spot(Oven1).props;
    // Collects what a show can change in the place's own picture, which has the empty name, and in
    // three of its parts.
    const auto look = [&] {
        std::vector<float> values;
        for (auto name : {"", "pizza", "baked pizza", "light"}) {
            const Node& part = *props[name];
            for (float value : {part.pos.x, part.pos.y, part.scale.x, part.scale.y, float(part.visible)})
                values.push_back(value);
            // The light's opacity counts only while it is hidden, so how bright it is when lit
            // can't decide the comparison.
            if (!part.visible || name[0] != 'l') values.push_back(part.opacity);
        }
        return values;
    };
    const auto built = look();
    visit({&raw(Dough), &raw(Cheese), &spot(Oven1)});
    // Half of the 3 seconds of baking: the pizza lies in the oven and the look must differ. At 3.2
    // seconds the show is over and every value has to be back.
    stage.run(1.5f);
    EXPECT_NE(look(), built);
    EXPECT_TRUE(props["pizza"]->visible);
    stage.run(1.7f);
    EXPECT_EQ(look(), built);
}

TEST_F(KitchenTest, AStepForNoPartIsForThePlacesOwnPictureAlone) {
    open();
    auto* own = create<MSSprite>("NEW_FT9_Oven_1.png");
    truck->playLayer->add(own);
    // A row without a name adds a picture of its own on top of the place, and a step without a
    // name could mean either. It must hide the place's picture and leave the child's own flag
    // alone.
    const std::vector<SpriteRow> rows{{"", "NEW_FT9_Oven_Lock_1.png"}};
    Props props(*truck, rows, {own});
    props.play({{Do::Vanish}}, 1);
    stage.step(.1f);
    EXPECT_FALSE(own->visible);
    EXPECT_TRUE(own->children().front()->visible);
}

TEST_F(KitchenTest, AMachineShakesWithoutItsPartsAndRestsBeforeTheDishIsDone) {
    open();
    auto* cooker = createMSSprite(*truck->playLayer, "NEW_FT9_Oven_1.png", {500, 100});
    Props props(*truck, {{"", "NEW_FT9_Oven_2.png"}}, {cooker});
    const Node& front = *cooker->children().front();
    // The shaking is given .5 of the 2 seconds. At .15 the cooker is squeezed while its front
    // keeps its scale, and at 1.15, well before the end, the cooker has to stand still again.
    props.play(work("", pulses({1, .5f}, .4f), {}, {.5f}), 2);
    stage.run(.15f);
    EXPECT_LT(cooker->scale.y, 1);
    EXPECT_EQ(front.scale.y, 1);
    stage.run(1);
    EXPECT_EQ(cooker->scale.y, 1);
}

TEST_F(KitchenTest, AJugIsFullAtRestAndItsPieceLiesByItsCorner) {
    open();
    auto* jug = createMSSprite(*truck->playLayer, "NEW_FT9_Oven_1.png", {500, 100});
    const std::vector<SpriteRow> rows{{.name = "juice",
                                       .picture = "NEW_FT9_Oven_Lock_1.png",
                                       .at = {10, 20},
                                       .corner = true,
                                       .pivots = {{.2f, .8f}},
                                       .gauge = true,
                                       .full = 100}};
    Props props(*truck, rows, {jug});
    const auto& juice = dynamic_cast<Gauge&>(*props["juice"]);
    // The piece's own origin lies at {10, 20} of the jug. The pivot may change what it turns
    // about, but must not shift it.
    EXPECT_EQ(juice.toParent()({}), (Vec2{10, 20}));
    EXPECT_EQ(juice.percent(), 100);
    // Draining takes the whole 2 seconds, so at 1 second about 50 is left. Half a second after the
    // end the jug has to be back at its resting 100.
    props.play({{Do::Drain, "juice"}}, 2);
    stage.run(1);
    EXPECT_NEAR(juice.percent(), 50, 5);
    stage.run(1.5f);
    EXPECT_EQ(juice.percent(), 100);
}

TEST_F(KitchenTest, EachGlassUnderTheSameSpoutIsFilledFromTheBottom) {
    open();
    auto* jug = createMSSprite(*truck->playLayer, "NEW_FT9_Oven_1.png", {500, 100});
    const std::vector<SpriteRow> rows{
        {.name = "juice", .picture = "NEW_FT9_Oven_Lock_1.png", .gauge = true, .full = 10}};
    Props props(*truck, rows, {jug});
    // Start and length are shares of the 2 seconds, so the second glass begins at 1 second. At 1.1
    // it is a tenth of the way, and the gauge must be low again, near 20, instead of going on from
    // the full first glass.
    props.play({{Do::Fill, "juice", {}, {.5f}}, {Do::Fill, "juice", {.5f}, {.5f}}}, 2);
    stage.run(1.1f);
    EXPECT_NEAR(dynamic_cast<Gauge&>(*props["juice"]).percent(), 20, 5);
}

TEST_F(KitchenTest, PiecesAreFilmedOneAfterTheOtherAndRiseToAnotherLayer) {
    open();
    auto* cooker = createMSSprite(*truck->playLayer, "NEW_FT9_Oven_1.png", {500, 100});
    const std::vector<SpriteRow> rows{{.name = "piece", .picture = "NEW_FT9_Oven_Lock_1.png", .count = 2}};
    Props props(*truck, rows, {cooker});
    // The .5 at the end of both steps is the delay in seconds from one piece to the next. So at .3
    // only the first has changed its picture and layer, and at .8 the second has too.
    const Idle film = plays("NEW_FT9_Oven_%d.png", 1, 2, 0);
    props.play(
        {{Do::Film, "piece", {}, {1}, {}, "", film, .5f}, {Do::Layer, "piece", {}, {}, {7, 0}, "", {}, .5f}},
        3);
    const auto picture = [&](int piece) {
        return static_cast<MSSprite*>(props.all("piece")[piece])->frame();
    };
    const auto built = picture(0);
    const int below = props.all("piece")[1]->z();
    stage.run(.3f);
    EXPECT_TRUE(picture(0) != built && picture(1) == built);
    EXPECT_TRUE(props.all("piece")[0]->z() == 7 && props.all("piece")[1]->z() == below);
    stage.run(.5f);
    EXPECT_TRUE(picture(1) != built && props.all("piece")[1]->z() == 7);
    // 3.3 seconds in all, past the 3 of the show: pictures and layer must be as they were built.
    stage.run(2.5f);
    EXPECT_TRUE(picture(0) == built && picture(1) == built && props.all("piece")[1]->z() == below);
}

// ---- Machines that are fed from the shelf, or work by themselves ----

static const KitchenTable breakfast{
    .truck = 36,
    .dustbin = {.id = 5},
    .stations = {
        PourerRow{
            .item = 1006,
            .dishes = {501},
            .source = {.id = 19, .at = {39, 212}},
            .glasses = {{.id = 20, .picture = "FT36JuiceGlass.png", .at = {152, 168}, .look = Look::Ready},
                        {.id = 21, .picture = "FT36JuiceGlass.png", .at = {314, 211}, .look = Look::Ready}},
            .starts = Starts::Itself},
        CookerRow{.item = 1005,
                  .feed = Feed::Shelf,
                  .dishes = {503, 506},
                  .places = {{.id = 17, .picture = "FT36Fryer0_0.png", .at = {336, 44}},
                             {.id = 18, .picture = "FT36Fryer1_0.png", .at = {600, 44}, .opensAt = 3}}},
        ShelfRow{{{53, "Donut", {59, 365}}, {55, "Cake", {836, 378}, {793, 179}, 1, 502}}}}};

TEST_F(KitchenTest, ATapOnTheShelfFeedsTheFirstFreeMachine) {
    // Level 3 matters for 1005, because the second fryer opens at 3, and the test needs both.
    for (int item : {1005, 1006}) setItemLevel(36, item, 3);
    for (int dish : {501, 502, 503}) setItemLevel(36, dish, 1);
    open({}, {GoalCoins, GoalCustomers}, 1, breakfast);
    truck->chef->setItemInChefHand(53);
    visit(spot(17));
    EXPECT_TRUE(spot(17).free()) << "not by hand";
    EXPECT_EQ(held(), Items{53});
    truck->chef->removeAllItemFromChefHand();

    // The first donut goes to fryer 17, the second to 18. For the third there is no machine left,
    // so the tap is not even ticked.
    visit({&raw(53), &raw(53)});
    EXPECT_TRUE(spot(17).isBusy && spot(18).isBusy);
    stage.tap(raw(53));
    EXPECT_FALSE(raw(53).ticked()) << "no machine is free";
    // This one needs no cooking: the shelf gives dish 502 straight into his hand.
    visit(raw(55));
    EXPECT_EQ(held(), Items{502}) << "ready made";

    stage.run(3);
    ASSERT_TRUE(spot(20).isItemReady && spot(21).isItemReady) << "filled without a tap";
    visit(spot(20));
    EXPECT_EQ(held(), (Items{502, 501}));
    // Nobody has tapped the jug, yet the glass he emptied is full again after 4 seconds.
    stage.run(4);
    EXPECT_TRUE(spot(20).isItemReady) << "and again";
}

TEST_F(KitchenTest, AGlassTakenDuringThePourIsFilledAgain) {
    setItemLevel(36, 1006, 3);
    setItemLevel(36, 501, 1);
    static KitchenTable table = breakfast;  // the kitchen outlives the test
    // How the glasses share a pour differs between the three ways, but a glass emptied while the
    // jug is busy must be filled in all of them. If it were forgotten, the last wait would run out
    // after 10 seconds.
    for (Fill fill : {Fill::Together, Fill::InTurn, Fill::OneATime}) {
        std::get<PourerRow>(table.stations[0]).fill = fill;
        open({}, {GoalCoins, GoalCustomers}, 1, table);
        const auto full = [&] { return spot(20).isItemReady && spot(21).isItemReady; };
        ASSERT_TRUE(stage.runUntil(full, 10));
        visit({&spot(20), &spot(21)});
        // Makes sure that the second glass was taken during a pour, which is the case in question.
        ASSERT_TRUE(spot(19).isBusy) << "it pours since the first one was taken";
        EXPECT_TRUE(stage.runUntil(full, 10)) << int(fill);
    }
}

TEST_F(KitchenTest, ALessonWaitsForADishThatCooksByItself) {
    static KitchenTable table = testTable;
    auto& soup = std::get<CookerRow>(table.stations[2]);
    // Changed before open(), like the hint below, since the kitchen and its lesson start from
    // them.
    soup.starts = Starts::Itself, soup.lessonTime = 3, soup.places[0].finger = soup.places[0].at;
    hint = {.isHintAvailable = true, .SelectedHintActivity = Soup};
    open({{Soup}}, {GoalDishes, GoalCustomers}, 1, table);
    ASSERT_TRUE(lessonShows() && spot(SoupBowl).isBusy);
    stage.tap(spot(SoupBowl));
    ASSERT_TRUE(lessonShows());
    EXPECT_EQ(held(), Items{Soup});
    // The bowl starts again by itself while he holds the first soup. When the next one is ready,
    // the lesson must still ask him to serve and not go back to fetching.
    ASSERT_TRUE(stage.runUntil([&] { return spot(SoupBowl).isItemReady; }, 4) && truck->hintLayer());
    EXPECT_EQ(truck->hintLayer()->getCurrentHint(), ServeStep);
}

// Coffee with milk: the beans wait for the milk, one tap's worth fills one glass, and a box takes its taps.
static const KitchenTable bar{
    .truck = 9,
    .dustbin = {.id = Bin},
    .stations = {PourerRow{.item = CoffeeItem,
                           .feed = Feed::Hand,
                           .dishes = {Margherita},
                           .source = {.id = CoffeePot, .at = {900, 140}, .taps = {300, 50, 80, 80}},
                           .glasses = {{.id = Cup1, .picture = "NEW_FT9_Coffee_Cup_2.png", .at = {600, 66}},
                                       {.id = Cup2, .picture = "NEW_FT9_Coffee_Cup_2.png", .at = {700, 66}}},
                           .parts = {{"stream", "NEW_FT9_Coffee_Cup_3.png", {}, 1, "", Look::Hidden}},
                           .pourShow = {{Do::Appear, "stream"}},
                           .fill = Fill::OneOnly,
                           .stockSize = 2,
                           .spout = {60, 90}},
                 ShelfRow{{{Dough, "Dough", {897, 395}}, {Cheese, "Cheese", {1090, 470}}}}}};

TEST_F(KitchenTest, ADrinkOfTwoIngredientsFillsOneGlass) {
    open({}, {GoalCoins, GoalCustomers}, 1, bar);
    Spot& pot = spot(CoffeePot);
    // The middle of the jug's tap box {300, 50, 80, 80}, far from its picture at {900, 140}: the
    // box counts, not the picture.
    const Vec2 box = truck->playLayer->toWorld({340, 90});
    const auto bring = [&](int item) {
        visit(raw(item));
        stage.tap(box);
        // Gives him time to set off; otherwise the wait below could end at once, with him not yet
        // on his way.
        stage.run(.25f);
        EXPECT_TRUE(stage.runUntil([&] { return !truck->chef->getIsChefBusy(); }, 5));
    };
    bring(Dough);
    // One ingredient is no recipe, so it waits in the jug's stock. The cheese completes it,
    // empties the stock and starts the pour without another tap.
    EXPECT_EQ(pot.stock(), Items{Dough});
    EXPECT_FALSE(pot.isBusy);
    bring(Cheese);
    EXPECT_TRUE(pot.isBusy && pot.stock().empty() && held().empty());
    EXPECT_FALSE(pot.props["stream"]->visible) << "on its way to the glass";
    EXPECT_TRUE(stage.runUntil([&] { return pot.props["stream"]->visible; }, 2));
    EXPECT_TRUE(stage.runUntil([&] { return !pot.isBusy; }, 5));
    // Two cups were empty, but Fill::OneOnly fills one of them and leaves the other free.
    EXPECT_TRUE(spot(Cup1).isItemReady && spot(Cup2).free());

    // Now both cups are full and so are his hands. He lays dough and cheese into the jug to take
    // the drink, and since the cup he took it from is empty, the pour can start.
    spot(Cup2).serve(Margherita);
    visit({&raw(Dough), &raw(Cheese), &spot(Cup1)});
    EXPECT_TRUE(pot.isBusy && held() == Items{Margherita})
        << "what made room for a full glass is poured next";
}

}  // namespace game
