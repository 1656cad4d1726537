// What holds in every truck's kitchen.
#include <set>

#include "play/cooking_place.h"
#include "play/walk_through_hint.h"
#include "player/staging.h"
#include "playing.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_table.h"
#include "ui/recorded_audio.h"
#include "ui/seen.h"

namespace game {

// Runs the same checks on each truck's kitchen, with the truck's number as the test parameter. A
// test first opens its kitchen, which sets scene, and then works on the places, hand and customers
// found there. The first checks compare the names and steps in the kitchen's table; later ones tap
// places, go through lessons, cook dishes and pour drinks. Pourers and lessons have a common loop
// each, into which the tests pass what differs.
struct EveryKitchen : testing::TestWithParam<int>, Playing {
    const Truck& content = *truck(GetParam());
    void openAt(int reached) {  // without its lessons
        open(content.number, reached);
        skipLessons(content.number);
        stage.run(.2f);  // from now on it takes taps
    }
    void openWithEverything() {
        openEverything(content.number);
        stage.replace(kitchenScene(content.number));
        stage.run(.2f);
        // The replaced kitchen is a new object, so scene has to be fetched again before anything
        // is looked up in it.
        scene = FoodTruckBase::running();
    }

    // Each pourer in turn, in a kitchen in which nothing else goes on.
    void atEachPourer(const std::function<void(Station&, const PourerRow&)>& check) {
        openWithEverything();
        for (size_t i = 0; i < scene->table().stations.size(); ++i) {
            // The index serves the table's rows and the scene's stations alike, so both lists must
            // have the same order.
            const auto* row = std::get_if<PourerRow>(&scene->table().stations[i]);
            if (!row) continue;
            SCOPED_TRACE(testing::Message() << "machine " << row->item);
            // Places are filled and the hand emptied anew for each pourer, so that nothing is left
            // over from the one before.
            serveEverywhere(*scene);
            scene->chef->removeAllItemFromChefHand();
            check(*scene->stations()[i], *row);
        }
    }

    void followEachLesson(const std::vector<const char*>& tappedBeforeEachStep) {
        for (const Dish& dish : content.dishes) {
            if (!dish.isOrdered() || dish.opens[0] > content.levels) continue;
            // Each lesson is played at the level at which its dish opens, because the hint has to
            // choose that dish by itself.
            open(content.number, dish.opens[0]);
            const auto learnt = keys::dishTaught(content.number, dish.id);
            EXPECT_EQ(hint.SelectedHintActivity, dish.id);
            const auto obey = [&] {
                for (auto* picture : tappedBeforeEachStep) stage.tap(*pictureOn(*scene, picture));
                const WalkThroughHint* layer = scene->hintLayer();
                // Between two steps the layer may be missing or hidden; then time just goes on
                // until the next call.
                if (layer && layer->visible)
                    stage.tap(scene->toWorld(scene->getHintPosition(layer->getCurrentHint())));
                settle();
                return getBool(learnt);
            };
            // obey is called again and again until the dish counts as learnt, for 30 seconds at
            // most.
            EXPECT_TRUE(stage.runUntil(obey, 30)) << dish.name << " (" << dish.id << ")";
        }
    }
};
FOR_EVERY_TRUCK(EveryKitchen);

// ---- The table ----

namespace {

// The names of one place's parts. They may lie on the scenery, but shows reach only the place's own.
struct Names {
    // The empty name is allowed in both sets. "kitchen" and "here" can be lain on, but a show
    // cannot move them.
    std::set<std::string_view> ground{"", "kitchen", "here"}, own{""};

    Names with(const std::vector<SpriteRow>& parts) const {
        Names more = *this;
        for (const SpriteRow& part : parts) {
            // Names are added as the list is read, so a part can lie only on one that stands
            // before it or on the ground.
            EXPECT_TRUE(more.has(part.on)) << part.picture << " lies on " << part.on;
            more.own.insert(part.name);
        }
        return more;
    }
    // What the scenery owned becomes ground, and own starts afresh. Stations may then lie on
    // scenery, but a show that names it fails.
    Names asGround() const {
        Names scenery;
        scenery.ground.insert(own.begin(), own.end());
        return scenery;
    }
    bool has(std::string_view name) const { return own.contains(name) || ground.contains(name); }

    void check(const ShowSteps& steps) const {
        for (const ShowStep& step : steps) {
            // Steps that are only heard move no part, so their name is not looked up.
            const bool heard = step.what == Do::Sound || step.what == Do::Hum || step.what == Do::Effect;
            EXPECT_TRUE(heard || own.contains(step.who)) << "a show with " << step.who;
        }
    }
    void check(const std::vector<SpotRow>& places) const {
        for (const SpotRow& place : places) {
            // A place lies on the ground but is tapped on a part of its own; the two sets are not
            // interchangeable here.
            EXPECT_TRUE(ground.contains(place.on)) << "station " << place.id << " lies on " << place.on;
            EXPECT_TRUE(own.contains(place.tapOn))
                << "station " << place.id << " is tapped on " << place.tapOn;
        }
    }
};

// The table shows only the names in a show's steps. What a hook asks for comes out when it is
// played, so each show with a hook runs for a second on the cooker's first place.
void check(const Names& scenery, const CookerRow& row, const Station& cooker) {
    const Names names = scenery.with(row.parts);
    names.check(row.places);
    for (const Show& show : row.shows) {
        names.check(show.steps);
        if (!show.hook || cooker.spots().empty()) continue;
        Props& props = cooker.spots().front()->props;
        props.play(row.shows, show.dish, 1);
        stage().run(1);
        // A name that was missed is still accepted if the table knows it, be it as a part or as
        // ground.
        for (const auto& name : props.missed()) EXPECT_TRUE(names.has(name)) << "a hook with " << name;
    }
}
// A pourer has two sets of parts: the glasses and their show may use only the glass's, the source
// and the pouring only the source's.
void check(const Names& scenery, const PourerRow& row, const Station&) {
    const Names glass = scenery.with(row.glassParts), source = scenery.with(row.parts);
    glass.check(row.glasses);
    glass.check(row.glassShow);
    source.check({row.source});
    source.check(row.show);
    source.check(row.pourShow);
    EXPECT_TRUE(source.own.contains(row.mover)) << row.mover;
}
void check(const Names& scenery, const ShelfRow& row, const Station&) {
    // The names are built anew for each raw item, so its show can use the shelf's parts and its
    // own, but not those of its neighbour.
    for (const RawRow& raw : row.raws) scenery.with(row.parts).with(raw.parts).check(raw.onTap);
}
void check(const Names& scenery, const StandRow& row, const Station&) {
    const Names names = scenery.with(row.parts);
    names.check({row.place});
    names.check(row.onTap);
}
void check(const Names& scenery, const PlatesRow& row, const Station&) {
    scenery.with(row.parts).check(row.plates);
}

}  // namespace

TEST_P(EveryKitchen, CallsNothingByAWrongName) {
    openWithEverything();
    const KitchenTable& table = scene->table();
    ASSERT_EQ(table.truck, content.number);
    // Must become ground before the stations are checked; otherwise their shows could move the
    // scenery unnoticed.
    const Names scenery = Names().with(table.scenery).asGround();
    // The type of the row picks the check, so a new kind of station needs an overload of its own
    // above.
    for (size_t i = 0; i < table.stations.size(); ++i)
        std::visit([&](const auto& row) { check(scenery, row, *scene->stations()[i]); }, table.stations[i]);
    scenery.with(table.dustbinParts).check(table.dustbinShow);
    EXPECT_TRUE(scene->spot(DustbinStep)) << "no dustbin";
    EXPECT_TRUE(std::ranges::any_of(table.stations, [](const StationRow& row) {
        return std::holds_alternative<PlatesRow>(row);
    })) << "no storage plates";

    // Collects whatever a lesson may point at: 1, the steps of the places and the raw items of the
    // shelves. A lesson step outside this set would have nothing to show.
    std::set<int> steps{1};
    for (const Spot* spot : scene->spots()) steps.insert(spot->lessonStep);
    for (const StationRow& row : table.stations)  // also what is off the menu
        if (auto* shelf = std::get_if<ShelfRow>(&row))
            for (const RawRow& raw : shelf->raws) steps.insert(raw.raw);
    for (const LessonRow& lesson : table.lessons)
        for (int step : lesson.steps) EXPECT_TRUE(steps.contains(step)) << lesson.dish << ": " << step;
}

TEST_P(EveryKitchen, AllPlacesOfAnOpenMachineCanBeBought) {
    openAt(content.levels);
    const auto check = [&](const std::vector<SpotRow>& places) {
        const auto isOpen = [&](const SpotRow& place) { return scene->spot(place.id) != nullptr; };
        // A machine with no place in the scene is not open yet and is passed over. Once one of its
        // places is there, all the others must be too.
        if (std::ranges::none_of(places, isOpen)) return;
        for (const SpotRow& place : places) EXPECT_TRUE(isOpen(place)) << "station " << place.id;
    };
    for (const StationRow& row : scene->table().stations) {
        if (auto* cooker = std::get_if<CookerRow>(&row)) check(cooker->places);
        if (auto* pourer = std::get_if<PourerRow>(&row)) check(pourer->glasses);
        if (auto* plates = std::get_if<PlatesRow>(&row)) check(plates->plates);
    }
}

// ---- Taps ----

static bool listensOnlyWhenFull(const Spot& spot) {
    // True for a glass whose pourer does not let it be tapped while empty, and otherwise for a
    // place that cannot be seen.
    for (const StationRow& row : spot.station.kitchen.table().stations)
        if (auto* pourer = std::get_if<PourerRow>(&row); pourer && !pourer->emptyTappable)
            if (std::ranges::count(pourer->glasses, spot.identity, &SpotRow::id)) return true;
    return !spot.visible;
}

TEST_P(EveryKitchen, ATapOnAStationsMiddleReachesItAndNoOther) {
    for (int reached : {1, content.levels / 2, content.levels}) {
        openAt(reached);
        scene->cancel("playChef");  // he would be on his way, and his marks gone
        for (Spot* spot : scene->spots()) {
            if (spot->row.tick == Off || spot->isBusy) continue;  // it works by itself
            const bool isGlass = listensOnlyWhenFull(*spot);
            // Such a place takes no tap while empty, so it gets a dish first and loses it again
            // afterwards.
            if (isGlass) spot->serve(content.firstDish());
            tap(*spot);
            // The tapped place must be ticked or have started work at once; a tick on another
            // place means that the tap went astray.
            for (const Spot* other : scene->spots())
                EXPECT_EQ(other->ticked() || (other == spot && spot->isBusy), other == spot)
                    << "level " << reached << ": a tap on " << spot->identity << ", and " << other->identity;
            if (isGlass) spot->clear();
            // A tick that stayed would be counted against the next place.
            scene->emptyChefQueue();
        }
    }
}

TEST_P(EveryKitchen, ATapOnADishsBubbleReachesItsPlace) {
    openAt(content.levels);
    scene->cancel("playChef");
    serveEverywhere(*scene);
    stage.run(.5f);  // the bubbles grow
    for (const Spot* spot : scene->spots()) {
        // Places without a dish, a bubble or a tick have nothing to tap or nothing to show for it.
        if (!spot->isItemReady || spot->row.bubble == Off || spot->row.tick == Off) continue;
        stage.tap(scene->playLayer->toWorld(spot->row.bubble));
        EXPECT_TRUE(spot->ticked()) << "station " << spot->identity;
        scene->emptyChefQueue();
    }
}

TEST_P(EveryKitchen, TheBoosterShelfCoversNothingThatIsTapped) {
    // The boosters are chosen before the kitchen opens, as the shelf has to stand there from the
    // start.
    for (int booster : {AutoServe, PatienceRefuel, PatienceBomb})
        setBoosterSelectedFromStartUp(booster, true);
    for (int reached : {1, content.levels / 2, content.levels}) {
        openAt(reached);
        // Without the shelf the checks below would pass and prove nothing.
        ASSERT_TRUE(pictureOn(*scene->topPanel, "NEW_PABoostPB.png"));
        for (const Spot* spot : scene->spots()) {
            // Three points count for each place: its middle, its bubble and, if a lesson leads
            // there, the spot the finger points to.
            std::vector<Vec2> points{scene->inKitchen(middleOf(*spot)), spot->row.bubble};
            if (spot->lessonStep) points.push_back(spot->finger());
            for (Vec2 at : points)
                EXPECT_FALSE(scene->topPanel->handles(scene->playLayer->toWorld(at)))
                    << "level " << reached << ", station " << spot->identity << " at " << at.x << ", "
                    << at.y;
        }
    }
}

TEST_P(EveryKitchen, FinishedDishesLieAboveTheOrdersAndTakeTheirTaps) {
    openAt(content.levels);
    scene->cancel("playChef");
    ASSERT_TRUE(fillTheCounter());
    serveEverywhere(*scene);
    stage.run(.5f);
    // The depth of the first customer's order stands for all of them; the bubbles of finished
    // dishes must lie higher.
    const int orders = scene->customers().front()->orderBubble->parent()->z();
    for (const Character* guest : scene->customers()) {
        // The point is given in the bubble's own coordinates and must not be covered by a dish of
        // any place.
        const Vec2 thirdDish = guest->orderBubble->toWorld({75, 28});
        for (const Spot* spot : scene->spots())
            EXPECT_FALSE(spot->hasDishAt(thirdDish)) << "station " << spot->identity << " hides an order";
    }
    for (Spot* spot : scene->spots()) {
        if (!dynamic_cast<const CookingPlace*>(spot) || spot->row.bubble == Off) continue;
        const auto& all = scene->playLayer->children();
        // A bubble is known by its exact position and by lying above the orders, since the layer
        // holds other nodes as well.
        const auto isBubble = [&](Node* node) { return node->pos == spot->row.bubble && node->z() > orders; };
        EXPECT_TRUE(std::ranges::any_of(all, isBubble)) << "station " << spot->identity;
        stage.tap(scene->playLayer->toWorld(spot->row.bubble + Vec2{0, 35}));
        EXPECT_TRUE(spot->ticked()) << "station " << spot->identity;
        scene->emptyChefQueue();
        spot->clear();  // its bubble may reach into the next one's
    }
}

TEST_P(EveryKitchen, SkipCoversNoStationInPractice) {
    openEverything(content.number);
    // Has to be set before the kitchen is built, which then comes up with the button for skipping.
    level.isPractise = true;
    stage.replace(kitchenScene(content.number));
    stage.run(.3f);  // the button is at its largest
    scene = FoodTruckBase::running();
    for (const Spot* spot : scene->spots())
        EXPECT_FALSE(scene->topPanel->handles(middleOf(*spot))) << "station " << spot->identity;
}

// ---- Lessons ----

TEST_P(EveryKitchen, NobodyComesInWhileThePageOfAStoragePlaceStands) {
    reachLevel(content.number, 1, 1);
    // Goes on to the level at which the storage place opens, since only there is its page due.
    reachLevel(content.number, getMachineUnlockLevel(content.number, content.storagePlace, 0), 1);
    skipLessons(content.number);
    // Comes after skipLessons, so that this one announcement is still to be made.
    setBool(keys::storageAnnounced(content.number, 0), false);
    stage.replace(kitchenScene(content.number));
    stage.step(0);
    scene = FoodTruckBase::running();
    ASSERT_TRUE(stage.runUntil([&] { return scene->hintLayer(); }, 10));
    // Five seconds with the page standing must bring nobody; the tap below closes it, and then
    // customers have ten seconds to appear.
    stage.run(5);
    EXPECT_TRUE(scene->customers().empty());
    stage.tap({568, 320});
    EXPECT_TRUE(stage.runUntil([&] { return !scene->customers().empty(); }, 10));
}

TEST_P(EveryKitchen, SaysWhatToTapAtEachStepOfALesson) {
    openAt(content.levels);
    for (const Dish& dish : content.dishes) {
        if (!dish.isOrdered() || dish.opens[0] > content.levels) continue;
        for (int step : scene->getHintActivitySteps(dish.id)) {
            const std::string text = scene->getHintText(step);
            // The plain "Tap On It" is accepted only where the table itself has a text for the
            // step.
            const bool meant = std::ranges::count(scene->table().stepTexts, step, &StepText::step);
            // A name that was not found leaves a gap, as in "Tap On The .", and a place that was
            // not filled in leaves its brace.
            const bool nameless = text.empty() || (!meant && (text == "Tap On It" || text == "Tap On It.")) ||
                                  text.ends_with(" ") || text.ends_with(" .") || text.find('{') != text.npos;
            EXPECT_FALSE(nameless) << dish.name << ", step " << step << ": " << text;
        }
    }
}

struct Lesson : testing::Test, Playing {};

TEST_F(Lesson, NamesWhatIsTappedInItsKitchensWording) {
    // The same step can mean different things: 52 is rice in truck 1 and bread in truck 36, and
    // ServeStep is worded differently in truck 17.
    const struct {
        int truck, step;
        const char* text;
    } cases[]{{1, ServeStep, "Tap On The Customer To Serve"},
              {1, 52, "Tap On The Rice"},
              {1, 1006, "Tap On The Juicer"},
              {1, 1011, "Tap On The Toster"},
              {2, 51, ""},
              {17, ServeStep, "Serve It To The Customer"},
              {17, 34, "Take The Glass"},
              {29, 99, "Tap On It."},
              {36, 14, "Tap On The Waffle Machine."},
              {36, 52, "Tap On Bread."}};
    for (const auto& [number, step, text] : cases) {
        open(number, 1);
        EXPECT_EQ(scene->getHintText(step), text) << number << ": " << step;
    }
}

TEST_F(Lesson, HasNoStepsForADishThatNoRawItemStarts) {
    open(27, 1);
    EXPECT_TRUE(scene->getHintActivitySteps(502).empty());
}

TEST_P(EveryKitchen, TeachesEachNewDishToTheServedCustomer) { followEachLesson({}); }

TEST_P(EveryKitchen, LetsNoBoosterDisturbALesson) {
    for (const BoosterKind& kind : boosterKinds) setBoosterSelectedFromStartUp(kind.id, true);
    followEachLesson({"NEW_PABoostAS.png", "NEW_PABoostPB.png"});
    // Both stocks together must still come to 2 after all the taps on their pictures.
    EXPECT_EQ(getBooster(AutoServe) + getBooster(PatienceBomb), 2);
}

struct Practice : testing::Test, Playing {};

TEST_F(Practice, ThatFailsLeadsBackIntoTheFourNewestTrucks) {
    // Truck 39 is the counter-check: its playOn must stay 0, while 40 to 43 set it to 1.
    for (int number : {39, 40, 41, 42, 43}) {
        open(number, 1);
        // Set back each time, or the 1 of one truck would pass for that of the next.
        setInt(keys::playOn, 0);
        level.isPractise = true;
        scene->ShowAdvicePopup(GoalCoins);
        EXPECT_EQ(getInt(keys::playOn), number >= 40) << number;
    }
}

// ---- Cooking ----

// Also the shows that no level reaches are played to their end.
TEST_P(EveryKitchen, FinishesEveryDishOfEveryMachine) {
    openWithEverything();
    scene->instaCookBooster = scene->isNoBurning = true;
    for (const Dish& dish : content.dishes) {
        if (!scene->machineFor(dish.id)) continue;
        // Waits before clearing, because a place still at work could put out its dish afterwards
        // and be taken for the one started next.
        ASSERT_TRUE(stage.runUntil([&] { return std::ranges::none_of(scene->spots(), &Spot::isBusy); }, 20));
        for (Spot* spot : scene->spots()) spot->clear();
        const auto waits = [&](const Spot* spot) { return spot->isItemReady && spot->receipe == dish.id; };
        // The dish must lie ready somewhere within two seconds, which the booster for instant
        // cooking makes enough.
        EXPECT_TRUE(startCooking(*scene, dish.id) &&
                    stage.runUntil([&] { return std::ranges::any_of(scene->spots(), waits); }, 2))
            << dish.name << " (" << dish.id << ")";
    }
}

TEST_P(EveryKitchen, MakesEveryDishThatCustomersOrder) {
    openAt(content.levels);
    scene->instaCookBooster = true;
    for (const Dish& dish : content.dishes) {
        // Leaves out what nobody orders and what would open only after the truck's last level.
        if (!dish.isOrdered() || dish.opens[0] > content.levels) continue;
        scene->chef->removeAllItemFromChefHand();
        EXPECT_TRUE(make(dish.id)) << dish.name << " (" << dish.id << ")";
    }
}

// ---- Pouring ----

TEST_P(EveryKitchen, RingsOnceWhenADrinkIsPoured) {
    const RecordedAudio& audio = RecordedAudio::on(stage);
    // Counts all bells heard so far, so each check compares with the number before its own drink.
    const auto bells = [&] { return std::ranges::count(audio.played, "oven finish bell.mp3"); };
    atEachPourer([&](Station&, const PourerRow& row) {
        const auto before = bells();
        ASSERT_TRUE(startCooking(*scene, row.dishes.front()));
        ASSERT_TRUE(stage.runUntil([&] { return std::ranges::none_of(scene->spots(), &Spot::isBusy); }, 20));
        // Filling one at a time rings for each glass, so two glasses give 2; filling together
        // rings once, and a row without rings gives 0.
        const size_t passes = row.fill == Fill::OneATime ? row.glasses.size() : 1;
        EXPECT_EQ(bells() - before, row.rings ? passes : 0);
    });
}

TEST_P(EveryKitchen, CountsADrinkAsAPreparedDishUnlessItsTableSaysNo) {
    const auto prepared = [&] {
        return getInt("addAchievementPrepareDish_" + std::to_string(content.number));
    };
    atEachPourer([&](Station& pourer, const PourerRow&) {
        const int before = prepared();
        // The arrival is called directly, without a walk, and the drink taken is then the last
        // item in the hand.
        pourer.arrive(*pourer.spots().front());
        const int drink = scene->chef->hand().items().back().id;
        // The count must rise by 1, or by 0 if the table lists the drink as uncounted.
        EXPECT_EQ(prepared() - before, std::ranges::count(scene->table().uncountedDishes, drink) == 0);
    });
}

TEST_P(EveryKitchen, ADrinkPushesARawItemOutOfFullHandsOrWaits) {
    atEachPourer([&](Station& pourer, const PourerRow&) {
        // A reference to the live hand: it shows what the loop and the arrival change, whereas
        // came below is a copy to compare with.
        const ChefHand& hand = scene->chef->hand();
        while (hand.hasRoom()) scene->chef->setItemInChefHand(content.raws.front().id);
        const auto came = hand.items();
        pourer.arrive(*pourer.spots().front());
        // An unchanged hand means the drink waited, which is right only where the table says that
        // drinks need room.
        EXPECT_EQ(hand.items() == came, scene->table().drinksNeedRoom);
    });
}

}  // namespace game
