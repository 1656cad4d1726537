// Whatever the store sells can be used: each booster from its purchase to its effect, by taps alone.
#include "state/boosters.h"

#include "play/character.h"
#include "play/pa_top_panel.h"
#include "player/reached_level.h"
#include "session.h"
#include "state/balances.h"
#include "state/keys.h"

namespace game {
namespace {

struct Buyer : Session {
    // Needs a level that is running, as do panel() and whatever uses them.
    FoodTruckBase& truck() const { return *FoodTruckBase::running(); }
    const PATopPanel& panel() const { return *truck().topPanel; }
    void press(std::string_view what) {
        tap(what);
        // By default a tap acts .3 s after it lands, and further taps are ignored until then. This
        // wait outlasts that, so the next press counts.
        stage.run(.6f);
    }

    // Starts and ends at the choice of trucks, with the shop closed again. The player must own the
    // price beforehand.
    void buy(const BoosterKind& kind) {
        press("NewSidePanel_Booster.png");
        stage.run(1);
        const Node& row = *find(kind.name)->parent();
        // Worked out anew at each call, because scrolling moves the row: the place measured before
        // the wheel turns is not the one to tap after it.
        const auto price = [&] { return row.parent()->toWorld(row.pos + Vec2{12, -30}); };
        if (price().y < 150) stage.wheel({568, 320}, -20);
        stage.run(1);
        stage.tap(price());
        stage.run(1);
        press("New_BoostBuy.png");
        stage.tap({777, 477});  // closes the question
        stage.run(1);
        press("NewCommonCloseButton.png");
    }

    // For boosters that are chosen in the start popup, before the level begins; the others are
    // pressed during play.
    void pick(std::string_view slot) {
        stage.run(1.5f);
        press(slot);
        play();
    }
    // Starts the level and leaves the first guest unserved until his patience is below 60, so that
    // a booster which restores or replaces it has something to show.
    const Character& impatientGuest() {
        play();
        stage.run(1);
        const Character& guest = *truck().customers().at(0);
        EXPECT_TRUE(stage.runUntil([&] { return guest.getCustomerProgress() < 60; }, 30));
        return guest;
    }
    // Returns as soon as the fryer is occupied. The donut is not done yet, so the caller can watch
    // whether it gets ready or burns.
    const Spot& fryDonut() {
        constexpr int dough = 8, fryer = 17;
        stage.run(1);
        stage.tap(middleOf(*truck().spot(dough)));
        const Spot& place = *truck().spot(fryer);
        EXPECT_TRUE(stage.runUntil([&] { return place.isBusy; }, 3));
        return place;
    }
    void acceptSecondChance(std::string_view offer) {
        // If the offer doesn't come, this leaves only the helper; the case that called it goes on
        // and fails at its own checks.
        ASSERT_TRUE(appears(offer, 150));
        stage.run(.5f);
        press("OK");
    }
};

struct Use {
    BoosterId booster;
    void (*isSeenToWork)(Buyer&);  // from the start popup on
    // The level that has been reached, handed to playUpTo. Cases that need other rules name their
    // own pair at the end.
    int truck = 36, level = 7;
};

const Use uses[]{
    {AutoServe,
     [](Buyer& he) {
         const Character& guest = he.impatientGuest();
         he.press("NEW_PABoostAS.png");
         he.stage.run(1);
         EXPECT_EQ(guest.state(), Character::State::Served);
         EXPECT_GT(he.panel().earnCoin, 0);
     }},
    {NoBurning,
     [](Buyer& he) {
         he.pick("SSLSBoost1.png");
         const Spot& fryer = he.fryDonut();
         // Far longer than frying takes, so a donut that could burn would have done so.
         he.stage.run(30);
         EXPECT_TRUE(fryer.isItemReady && !fryer.isBurned);
     }},
    {PatienceRefuel,
     [](Buyer& he) {
         const Character& guest = he.impatientGuest();
         he.press("NEW_PABoostPR.png");
         // impatientGuest() has left it below 60, so only a refill can bring it above 90.
         EXPECT_GT(guest.getCustomerProgress(), 90);
     }},
    {PatienceBomb,
     [](Buyer& he) {
         const Character& guest = he.impatientGuest();
         he.press("NEW_PABoostPB.png");
         // Passes when the wait runs out: for a whole minute the guest must remain one who can be
         // served.
         EXPECT_FALSE(he.stage.runUntil([&] { return !guest.canBeServed(); }, 60));
     }},
    {DoubleTips,
     [](Buyer& he) {
         he.pick("SSLSBoost3.png");
         he.cooks([&] { return he.panel().earnTips > 0; }, 30);
         EXPECT_EQ(he.panel().earnTips, 2) << "a dish for less than 20 coins tips 1";
     }},
    {MoreCustomers,
     [](Buyer& he) {
         he.play();
         // Read as the level starts. Nobody is served, so the guests run out, and those who
         // entered are the invited ones and the two that were bought.
         const int invited = he.panel().left();
         he.stage.run(10);
         for (auto* button : {"CommonSettingMenu.png", "NEW2_MoreCustomerIcon2.png", "Continue"})
             he.press(button);
         ASSERT_TRUE(he.appears("Out of Customer", 150));
         EXPECT_EQ(he.panel().customersEntered, invited + 2);
     }},
    {ZeroCookingTime,
     [](Buyer& he) {
         he.pick("SSLSBoost2.png");
         const Spot& fryer = he.fryDonut();
         he.stage.run(.2f);
         EXPECT_TRUE(fryer.isItemReady);
     }},
    {ExtraTime,
     [](Buyer& he) {
         he.play();
         he.acceptSecondChance("Out of Time");
         // The two waits enclose the added time: the level may not end within 29 s of the offer
         // being taken, but must within the 5 s that follow.
         EXPECT_FALSE(he.appears("Out of Time", 29));
         EXPECT_TRUE(he.appears("Out of Time", 5));
     },
     35, 4},
    {ExtraCustomer,
     [](Buyer& he) {
         he.play();
         const int invited = he.panel().left();
         he.acceptSecondChance("Out of Customer");
         ASSERT_TRUE(he.appears("Out of Customer", 150));
         EXPECT_EQ(he.panel().customersEntered, invited + 3);
     }},
    {ExtraChance,
     [](Buyer& he) {
         he.play();
         he.fryDonut();  // and lets it burn, which this level forbids
         he.acceptSecondChance("Extra Chance");
         // A dish served after the burnt one shows that the level really goes on.
         EXPECT_TRUE(he.cooks([&] { return he.panel().dishesServed > 0; }, 30));
     },
     36, 6},
};
// A new kind of booster without a case here stops the build.
static_assert(std::size(uses) == std::tuple_size_v<decltype(boosterKinds)>);

TEST(EveryBooster, IsBoughtAndThenSeenToWork) {
    for (const auto& [booster, isSeenToWork, truck, reached] : uses) {
        const BoosterKind& kind = boosterKind(booster);
        SCOPED_TRACE(kind.name);
        Buyer he;
        playUpTo(truck, reached);
        setBool(keys::targetTaught, true);
        // With no boosters in store and just the price in diamonds, the 3 and the 0 checked below
        // can come only from this purchase.
        for (const BoosterKind& other : boosterKinds) setInt(keys::boosters(other.id), 0);
        setInt(keys::diamonds, kind.packPrice);

        he.toTheTrucks();
        he.buy(kind);
        ASSERT_EQ(std::pair(getBooster(booster), getDiamond()), std::pair(3, 0));
        he.press(format("TruckSelection_Truck_New_%d.png", truck));
        isSeenToWork(he);
        // The pack holds three, and the effect must have used up exactly one.
        EXPECT_EQ(getBooster(booster), 2);
    }
}

}  // namespace
}  // namespace game
