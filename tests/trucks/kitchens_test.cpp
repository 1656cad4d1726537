// What holds in every truck's kitchen.
#include <set>

#include "play/walk_through_hint.h"
#include "playing.h"
#include "state/keys.h"
#include "state/truck_table.h"

namespace game {

struct EveryKitchen : testing::TestWithParam<int>, Playing {
    const Truck& content = *truck(GetParam());
    void openAt(int reached) {  // without its lessons
        open(content.number, reached);
        hint = {};
        for (auto* plate : {"", "1"}) setBool(keys::storageAnnounced(content.number, 0) + plate, true);
        stage.run(.2f);  // from now on it takes taps
    }
};
FOR_EVERY_TRUCK(EveryKitchen);

// ---- The table ----

namespace {

// The names in one row of the table, each of which another one must have been given.
struct Names {
    std::set<std::string_view> given{"", "kitchen", "here"};

    explicit Names(const std::vector<SpriteRow>& scenery) { add(scenery); }
    Names& add(const std::vector<SpriteRow>& parts) {
        for (const SpriteRow& part : parts) {
            EXPECT_TRUE(given.contains(part.on)) << part.picture << " lies on " << part.on;
            given.insert(part.name);
        }
        return *this;
    }
    void check(const ShowSteps& steps) const {
        for (const ShowStep& step : steps) {
            const bool heard = step.what == Do::Sound || step.what == Do::Hum || step.what == Do::Effect;
            EXPECT_TRUE(heard || given.contains(step.who)) << "a show with " << step.who;
        }
    }
    void check(const std::vector<SpotRow>& places) const {
        for (const SpotRow& place : places)
            for (auto name : {place.on, place.tapOn})
                EXPECT_TRUE(given.contains(name)) << "station " << place.id << ": " << name;
    }
};

void check(Names names, const CookerRow& row) {
    names.add(row.parts).check(row.places);
    for (const Show& show : row.shows) names.check(show.steps);
}
void check(Names names, const PourerRow& row) {
    Names glass = names;
    glass.add(row.glassParts).check(row.glasses);
    glass.check(row.glassShow);
    names.add(row.parts).check({row.source});
    names.check(row.show);
    EXPECT_TRUE(names.given.contains(row.mover)) << row.mover;
}
void check(const Names& names, const ShelfRow& row) {
    for (const RawRow& raw : row.raws) Names(names).add(row.parts).add(raw.parts).check(raw.onTap);
}
void check(Names names, const StandRow& row) {
    names.add(row.parts).check({row.place});
    names.check(row.onTap);
}
void check(Names names, const PlatesRow& row) { names.add(row.parts).check(row.plates); }

}  // namespace

TEST_P(EveryKitchen, CallsNothingByAWrongName) {
    openAt(content.levels);
    const KitchenTable& table = scene->table();
    const Names scenery(table.scenery);
    for (const StationRow& row : table.stations)
        std::visit([&](const auto& one) { check(scenery, one); }, row);
    Names(scenery).add(table.dustbinParts).check(table.dustbinShow);

    std::set<int> steps{1};
    for (const Spot* spot : scene->spots()) steps.insert(spot->lessonStep);
    for (const StationRow& row : table.stations)  // also what is off the menu
        if (auto* shelf = std::get_if<ShelfRow>(&row))
            for (const RawRow& raw : shelf->raws) steps.insert(raw.raw);
    for (const LessonRow& lesson : table.lessons)
        for (int step : lesson.steps) EXPECT_TRUE(steps.contains(step)) << lesson.dish << ": " << step;
}

// ---- Taps ----

TEST_P(EveryKitchen, ATapOnAStationsMiddleReachesItAndNoOther) {
    for (int reached : {1, content.levels / 2, content.levels}) {
        openAt(reached);
        scene->cancel("playChef");  // he would be on his way, and his marks gone
        for (Spot* spot : scene->spots()) {
            if (spot->row.tick == Off || spot->isBusy) continue;  // it works by itself
            const bool isGlass = !spot->visible;                  // that shows only when it is full
            if (isGlass) spot->serve(content.firstDish());
            tap(*spot);
            for (const Spot* other : scene->spots())
                EXPECT_EQ(other->ticked() || (other == spot && spot->isBusy), other == spot)
                    << "level " << reached << ": a tap on " << spot->identity << ", and " << other->identity;
            if (isGlass) spot->clear();
            scene->emptyChefQueue();
        }
    }
}

// ---- Lessons ----

TEST_P(EveryKitchen, TeachesEachNewDishToTheServedCustomer) {
    for (const Dish& dish : content.dishes) {
        if (!dish.isOrdered() || dish.opens[0] > content.levels) continue;
        open(content.number, dish.opens[0]);
        const auto learnt = keys::dishTaught(content.number, dish.id);
        EXPECT_EQ(hint.SelectedHintActivity, dish.id);
        const auto obey = [&] {
            const WalkThroughHint* layer = scene->hintLayer();
            if (layer && layer->visible)
                stage.tap(scene->toWorld(scene->getHintPosition(layer->getCurrentHint())));
            settle();
            return getBool(learnt);
        };
        EXPECT_TRUE(stage.runUntil(obey, 30)) << dish.name << " (" << dish.id << ")";
    }
}

// ---- Cooking ----

TEST_P(EveryKitchen, MakesEveryDishThatCustomersOrder) {
    openAt(content.levels);
    scene->instaCookBooster = true;
    for (const Dish& dish : content.dishes) {
        if (!dish.isOrdered() || dish.opens[0] > content.levels) continue;
        scene->chef->removeAllItemFromChefHand();
        EXPECT_TRUE(make(dish.id)) << dish.name << " (" << dish.id << ")";
    }
}

}  // namespace game
