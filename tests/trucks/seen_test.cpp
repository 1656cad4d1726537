// What is seen in a kitchen takes the tap, and what has to be watched is seen.
#include "play/cooking_place.h"
#include "player/staging.h"
#include "playing.h"
#include "state/truck_table.h"
#include "ui/doors.h"
#include "ui/recorded_audio.h"

namespace game {

// Playing holds the stage and the running scene, and the scene is null until openFull has been
// called. The tests then turn a point into a tap, and the tap into the number of the place that it
// ticked.
struct Seen : testing::Test, Playing {
    // Opens the kitchen at the truck's last level. The hint is reset because a lesson also lets
    // taps hit that fall a little beside their target.
    void openFull(int number) {
        open(number, truck(number)->levels);
        hint = {};
        stage.run(.3f);
        scene->cancel("playChef");  // he would be on his way, and his marks gone
    }
    // Returns the identity of the first ticked place, or 0 when the tap ticked none. The queue is
    // emptied first, so that a tick from an earlier tap does not pass for the answer to this one.
    int reachedBy(Vec2 world) {
        scene->emptyChefQueue();
        stage.run(.3f);  // a dustbin that still shakes takes no second tap
        stage.tap(world);
        for (const Spot* spot : scene->spots())
            if (spot->ticked()) return spot->identity;
        return 0;
    }
    // The share is a fraction of the node's own size: {.05, .5} of a node 200 wide and 100 high is
    // its local point {10, 50}, which is then turned into world coordinates.
    static Vec2 on(const Node& node, Vec2 share) {
        return node.toWorld({share.x * node.size().w, share.y * node.size().h});
    }
};

// The coals belong to place 24 but lie under both grills, so their left end has to reach 24 and
// their right end 25.
TEST_F(Seen, EveryPartOfAMachineLeadsToItsNearestPlace) {
    const struct {
        int truck, owner;
        const char* part;
        Vec2 share;
        int reached;
    } cases[]{{29, 24, "coals", {.05f, .5f}, 24},
              {29, 24, "coals", {.95f, .5f}, 25},
              {36, 14, "lid", {.5f, .9f}, 14},
              {1, 30, "masala", {.5f, .9f}, 30}};
    for (const auto& [number, owner, part, share, reached] : cases) {
        openFull(number);
        EXPECT_EQ(reachedBy(on(*scene->spot(owner)->props[part], share)), reached) << number << " " << part;
    }
}

TEST_F(Seen, AStationTakesTapsUpToItsEdges) {
    openFull(31);
    // These points are in the play layer's coordinates, while a tap wants the world's.
    for (Vec2 besideAPan : {Vec2{462, 165}, {518, 195}})
        EXPECT_EQ(reachedBy(scene->playLayer->toWorld(besideAPan)), scene->table().dustbin.id);
    const struct {
        int truck, station;
        Vec2 at;
        const char* what;
    } cases[]{{8, 29, {1084, 45}, "the barrel's belly"}, {10, 31, {130, 117}, "the glass under the spout"}};
    for (const auto& [number, station, at, what] : cases) {
        openFull(number);
        stage.tap(scene->playLayer->toWorld(at));
        // Busy is asked for here and not a tick: these stations have to start at the tap, with no
        // run of the stage in between.
        EXPECT_TRUE(scene->spot(station)->isBusy) << what;
    }
}

// A tap on a station that still works ticks nothing, except in the row that calls. Once the dish
// is ready, the same tap ticks the station in each row.
TEST_F(Seen, SomeStationsDontCallTheChefBeforeTheirDishIsDone) {
    const struct {
        int truck, starter, station;
        bool calls;
    } cases[]{
        {6, 25, 26, false}, {3, 14, 14, false}, {4, 18, 18, false}, {4, 15, 15, false}, {5, 27, 27, true}};
    for (const auto& [number, starter, station, calls] : cases) {
        openFull(number);
        Spot& spot = *scene->spot(station);
        spot.clear();
        tap(*scene->spot(starter));
        EXPECT_EQ(reachedBy(middleOf(spot)), calls ? station : 0) << number;
        // Without a ready dish the last check would mean nothing, so the test stops here if none
        // comes within nine seconds.
        ASSERT_TRUE(stage.runUntil([&] { return spot.isItemReady; }, 9));
        EXPECT_EQ(reachedBy(middleOf(spot)), station) << number;
    }
}

TEST_F(Seen, SomePartsAreAwayWhileADishWaits) {
    const struct {
        int truck, station;
        const char* part;
    } cases[]{{5, 34, "empty glass"}, {2, 11, "open"}};
    for (const auto& [number, station, part] : cases) {
        openFull(number);
        Spot& spot = *scene->spot(station);
        // The same node is asked three times, so the part has to be hidden and shown again, not
        // removed and rebuilt.
        const Node& node = *spot.props[part];
        EXPECT_TRUE(node.shown()) << part;
        serveEverywhere(*scene);
        EXPECT_FALSE(node.shown()) << part;
        spot.clear();
        EXPECT_TRUE(node.shown()) << part;
    }
}

TEST_F(Seen, AnOvensDoorIsHeardAlsoWhenItOpensAtTheVeryEnd) {
    // The recorder goes in before the kitchen opens, so sounds made while opening would count as
    // well.
    const auto& heard = RecordedAudio::on(stage);
    openFull(12);
    ASSERT_TRUE(startCooking(*scene, 504));
    stage.run(6);
    EXPECT_EQ(std::ranges::count(heard.played, "oven door_level 1.mp3"), 2);
}

TEST_F(Seen, ThoseWhoLeaveTheChristmasTruckWalkOnBehindTheResult) {
    // An empty door keeps the result screen away, so that the kitchen can go on running after the
    // level has ended.
    doors.levelComplete = [](Node&, const LevelOutcome&) {};
    for (int number : {24, 25}) {
        openFull(number);
        ASSERT_TRUE(fillTheCounter());
        const auto guests = scene->customers();
        scene->topPanel->removeUnsatisfiedCustomer(*guests[0]);
        // Filling the counter paused each guest. This one is started again, since a clock that
        // already stood still could not show that the end of the level stops it.
        guests[1]->startProgress();
        const float patience = guests[1]->getCustomerProgress();
        scene->AdvicePopupCallback();
        stage.run(5);
        EXPECT_EQ(guests[0]->isActive(), number != 25);
        EXPECT_EQ(guests[1]->getCustomerProgress(), patience);
    }
}

TEST_F(Seen, ADishsBubbleTakesTapsOverWhateverLiesBelow) {
    openFull(29);
    for (int grill : {24, 25}) {
        auto& place = dynamic_cast<CookingPlace&>(*scene->spot(grill));
        place.putReady(507, false);
        stage.run(.3f);
        // Four points, each 35 away from the bubble's middle, to the right, left, top and bottom.
        for (Vec2 edge : {Vec2{35, 0}, {-35, 0}, {0, 35}, {0, -35}})
            EXPECT_EQ(reachedBy(scene->playLayer->toWorld(place.row.bubble + edge)), grill);
    }
}

TEST_F(Seen, OrdersAndClocksLieAboveTheChefAndTheMachines) {
    openFull(36);
    ASSERT_TRUE(fillTheCounter());
    // Heights compare only among siblings, so this climbs to the ancestor that lies directly in
    // the play layer and takes its height. The node has to be somewhere below that layer.
    const auto layerOf = [&](const Node* node) {
        while (node->parent() != scene->playLayer) node = node->parent();
        return node->z();
    };
    int highest = scene->chef->z();
    for (const Spot* spot : scene->spots()) highest = std::max(highest, layerOf(spot));
    const auto& all = scene->playLayer->children();
    EXPECT_GT((*std::ranges::find(all, scene->spot(14)->row.ring, &Node::pos))->z(), highest);
    const SpotRow& oven = scene->spot(15)->row;
    // A rear place has its bubble checked against the chef alone, not against the highest machine.
    ASSERT_TRUE(oven.rear);
    EXPECT_GT((*std::ranges::find(all, oven.bubble, &Node::pos))->z(), scene->chef->z());
    for (const Character* guest : scene->customers()) {
        EXPECT_GT(layerOf(guest->orderBubble), highest);
        EXPECT_EQ(guest->orderBubble->parent()->pos, guest->pos);
        // A guest's place is numbered one above his seat at the counter, so seat 0 answers 1 and 0
        // stays free for no place.
        EXPECT_EQ(reachedBy(on(*guest->orderBubble, {.7f, .15f})), guest->counterPlace + 1);
    }
    EXPECT_EQ(std::ranges::count_if(all, [](Node* node) { return dynamic_cast<Character*>(node); }), 4)
        << "nobody is built before he comes";
}

}  // namespace game
