// The start popup in the hands of a player.
#include "screens/start_popup.h"

#include <gtest/gtest.h>

#include <set>

#include "new_process.h"
#include "player/reached_level.h"
#include "screens/start_popup/kitchen_upgrades.h"
#include "shell/test_shell.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/level_goals.h"
#include "state/shell_answers.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "state/upgrade_prices.h"
#include "ui/insufficient_screen.h"
#include "ui/seen.h"

using namespace game;

namespace {

// Opens the start popup over an empty layer and checks what it shows, sells and starts. reach()
// writes the progress of truck 36 first, then open() builds a new scene and popup from the save.
// Choices made in an earlier popup are gone after open(), while what was paid or stored remains.
// popup() looks the popup up by its tag and is null once it has closed, and the kitchen door
// merely counts how often a level was started.
struct StartPopup : testing::Test, NewProcess {
    TestShell shell;
    Stage stage{{.seed = 7}};
    Layer* hub = nullptr;
    int kitchens = 0;

    StartPopup() {
        hearShell();
        doors.kitchen = [this](int) { return ++kitchens, create<Scene>(); };
    }

    // The first truck with all stars up to a level, and a few in it.
    void reach(int reached, int stars = 0) {
        reachLevel(36, reached, 1);
        setTruckUpgradeValues(36);
        for (int number = 1; number < reached; ++number) setNumberOfStar(36, number, 3);
        setNumberOfStar(36, reached, stars);
    }
    void open(float watched = 3) {  // a key may fly
        auto* scene = create<Scene>();
        scene->add(hub = create<Layer>());
        stage.replace(scene);
        stage.step(0);
        openStartPopup(*hub);
        // Three seconds let a new key finish its flight. A test that wants to tap while the key is
        // still in the air passes less, such as 1.2.
        stage.run(watched);
    }
    Node* popup() const { return hub->tagged(startPopupTag); }
    // Tabs count from 0 here but from 1 in their picture names: openTab(1) taps SSLSTabIcon2.png.
    void openTab(int tab) { tap(pictureOn(*popup(), format("SSLSTabIcon%d.png", tab + 1))); }
};

}  // namespace

TEST_F(StartPopup, APickedBoosterIsPaidAndWorksForOneLevel) {
    reach(5, 1);
    setBoosterSelectedFromStartUp(DoubleTips, true);  // of the level before
    // The player owns none of these, so starting a level must not select it.
    setInt(keys::boosters(PatienceBomb), 0);
    open();
    // One star is there already, so the second round of level 5 comes next.
    EXPECT_TRUE(textOn(*popup(), "Level 5-2"));
    tap(pictureOn(*popup(), "SSLSBoost1.png"));
    tap(pictureOn(*popup(), "SSLSBoost2.png"));
    // Tapped twice, the booster is no longer picked and keeps its count of 1.
    tap(pictureOn(*popup(), "SSLSBoost2.png"));
    // Leaves 4 energy, one less than PLAY asks for. The refused start must spend no booster and
    // open no kitchen.
    DECTools(getTools() - 4);
    tap("PLAY");
    EXPECT_TRUE(textOn(*popup(), "Insufficient Energy"));
    EXPECT_EQ(getBooster(NoBurning), 1);
    stage.run(5);
    EXPECT_EQ(kitchens, 0);

    INCTools(1);
    open();
    tap(pictureOn(*popup(), "SSLSBoost1.png"));
    tap("PLAY");
    stage.run(4);
    EXPECT_EQ(kitchens, 1);
    // PLAY requires five energy but doesn't take it; the cost falls due when a kitchen is left.
    EXPECT_EQ(getTools(), 5);
    EXPECT_EQ(getBooster(NoBurning), 0);
    EXPECT_EQ(getBooster(ZeroCookingTime), 1);
    EXPECT_TRUE(getBoosterSelectedFromStartUp(NoBurning));
    EXPECT_FALSE(getBoosterSelectedFromStartUp(DoubleTips));
    EXPECT_TRUE(getBoosterSelectedFromStartUp(AutoServe) && getBooster(AutoServe) == 1) << "for the shelf";
    EXPECT_FALSE(getBoosterSelectedFromStartUp(PatienceBomb));

    // Started again without a pick, the level must not inherit NoBurning from the one before.
    open();
    tap("PLAY");
    EXPECT_FALSE(getBoosterSelectedFromStartUp(NoBurning));
}

TEST_F(StartPopup, AFinishedLevelOffersNoPlayAndAnotherOneDoesAgain) {
    reach(4);
    // With this lesson still to be taught, level 4 raises the dustbin hint. Choosing level 2
    // further down must withdraw it.
    setBool(keys::dustbinTaught, false);
    open();
    EXPECT_TRUE(hint.isDustbinHint);
    // Level 3 has its three stars, so a tap on it takes PLAY away but leaves level 4 as the one to
    // be played.
    tap("3");
    EXPECT_EQ(level.WhichLevel, 4);
    EXPECT_FALSE(textOn(*popup(), "PLAY"));
    tap("Find Extra Job");
    stage.run(.5f);
    tap("Go To Level");
    tap("4");
    EXPECT_TRUE(textOn(*popup(), "PLAY"));
    tap("3");
    openTab(1);
    openTab(0);
    EXPECT_TRUE(textOn(*popup(), "PLAY")) << "it comes back to the level that is next";

    // One star puts level 2 into its second round, so it can be played and WhichSubLevel becomes
    // 2.
    setInt("Truck_36_Level_2", 1);
    open();
    tap("4");
    tap("2");
    EXPECT_EQ(level.WhichSubLevel, 2);
    EXPECT_FALSE(hint.isDustbinHint) << "that lesson belongs to level 4";
}

TEST_F(StartPopup, AFullKeyBoxOpensMoreLevelsAndTheLastOneTheNextTruck) {
    // Nine levels have three stars and the tenth has one. The box therefore reads 9/10 and a tap
    // on it only brings a message.
    reach(10, 1);
    open();
    EXPECT_TRUE(pictureOn(*popup(), "SSLSLvlStar1.png") && !pictureOn(*popup(), "SSLSLvlStar2.png"));
    EXPECT_TRUE(pictureOn(*popup(), "SSLSLvlStarFront.png")) << "its first star";
    tap("9/10");
    EXPECT_TRUE(textOn(*popup(), "No extra level. Please try the latest level!"));

    reach(11);
    open();
    // The second popup has no key left to fly and must still show a full box that waits for the
    // tap.
    open();  // the key is in the box already
    tap("10/10");
    // Level 11 isn't there right after the tap; it appears within the three seconds that the box
    // gets to open.
    EXPECT_FALSE(textOn(*popup(), "11"));
    stage.run(3);
    EXPECT_TRUE(textOn(*popup(), "Level 11-1"));
    EXPECT_FALSE(pictureOn(*popup(), "SSLSLvlStarFront.png")) << "no star yet";
    EXPECT_TRUE(textOn(*popup(), "10/20"));

    reach(30, 3);
    // The first two boxes are marked as opened, so the one after level 30 is the one in the way.
    // Opening it closes the popup, unlocks truck 35 and makes that the running truck.
    setKeyAnimDone(36, 10, KeyShown);
    setKeyAnimDone(36, 20, KeyShown);
    setTruckLock(35, false);
    open();
    stage.run(2);
    tap("30/30");
    stage.run(3);
    EXPECT_FALSE(popup());
    EXPECT_TRUE(getTruckLock(35));
    EXPECT_EQ(level.RunningTruck, 35);
}

TEST_F(StartPopup, AFullKeyBoxAlsoOpensWhileTheLastKeyFlies) {
    reach(11);
    open(1.2f);
    // The label still reads 9/10 because the tenth key is in the air, yet all ten are earned and
    // the tap must count.
    tap("9/10");
    stage.run(3);
    EXPECT_TRUE(textOn(*popup(), "Level 11-1"));
}

TEST_F(StartPopup, AKeyBoxThatTheCloudOpensStaysOpenWhenAnotherOneIsOpened) {
    reach(11);
    open();
    // The save changes behind the open popup. Opening box 10 must not write the popup's older
    // state over box 20.
    setKeyAnimDone(36, 20, KeyShown);
    tap("10/10");
    stage.run(3);
    EXPECT_EQ(getIsKeyAnimDone(36, 10), KeyShown);
    EXPECT_EQ(getIsKeyAnimDone(36, 20), KeyShown);
}

TEST_F(StartPopup, AnUpgradeIsPaidInCoinsThenInDiamondsOrNotBoughtAtAll) {
    reach(5);
    open();
    openTab(1);
    // A copy, so the level and price from before the purchase are still at hand afterwards.
    const KitchenItem chosen = upgradeItems(36).front();
    const int item = chosen.id, before = chosen.level;
    // Leaves exactly the price in coins, so one purchase brings them to 0.
    INCCoin(chosen.price - getCoin());
    Node* upgrade = textOn(*popup(), "UPGRADE");
    stage.tap(*upgrade);
    stage.tap(*upgrade);  // in haste
    stage.run(.5f);
    EXPECT_EQ(getItemLevel(36, item), before + 1);
    EXPECT_EQ(getCoin(), 0);

    // The price is read again, as it belongs to the next level now. A diamond stands for 20 coins,
    // so with no coins left a price of 1000 would take 50.
    const int diamonds = kitchenItem(36, item).price / 20;
    INCDiamond(diamonds - getDiamond());
    openTab(1);
    tap("UPGRADE");
    EXPECT_EQ(getItemLevel(36, item), before + 2);
    EXPECT_EQ(getDiamond(), 0);

    shell.videoReady = false;  // or one is offered
    tap("UPGRADE");
    EXPECT_TRUE(popup()->find<InsufficientScreen>());
    EXPECT_EQ(getItemLevel(36, item), before + 2);
}

TEST_F(StartPopup, TheItemThatIsTappedIsTheOneThatIsUpgraded) {
    reach(5);
    INCCoin(5000);
    open();
    openTab(1);
    const auto items = upgradeItems(36);
    tap(pictureOn(*popup(), getItemImageNameUpgrade(items[1].id, 0)));
    tap("UPGRADE");
    EXPECT_EQ(getItemLevel(36, items[0].id), items[0].level);
    EXPECT_EQ(getItemLevel(36, items[1].id), items[1].level + 1);

    // 4 is the highest level. The popup still offers the upgrade from before, and the tap must
    // neither raise the level nor take coins.
    setItemLevel(36, items[1].id, 4);  // the cloud answers late
    const int coins = getCoin();
    tap("UPGRADE");
    EXPECT_EQ(getItemLevel(36, items[1].id), 4);
    EXPECT_EQ(getCoin(), coins);
}

TEST_F(StartPopup, EveryTruckOffersWhatComesIntoPlayAndNothingElse) {
    for (int number : TruckSequence) {
        const Truck& table = *truck(number);
        // Both sets are built independently, one from the truck's table and one from the offer. A
        // missing item fails the comparison just as a superfluous one does.
        std::set<int> inPlay, offered;
        for (const Dish& dish : table.dishes)
            if (dish.isOrdered() && dish.opens[0] <= table.levels) inPlay.insert(dish.id);
        for (const MachineItem& machine : table.machines)
            if (machine.id != table.storagePlace && !machine.name.empty() && machine.opens[0] <= table.levels)
                inPlay.insert(machine.id);
        for (const KitchenItem& item : upgradeItems(number)) offered.insert(item.id);
        EXPECT_EQ(offered, inPlay) << number;
    }
}

TEST_F(StartPopup, TheTargetsAreThoseOfTheChosenLevel) {
    reach(5, 1);
    open();
    for (const auto [kind, amount] : levelGoals()) {
        const Node* icon = pictureOn(*popup(), getGoalIconImageNEWSS(kind));
        // The check must stop the test here, because the amount is looked for inside the icon on
        // the next line.
        ASSERT_TRUE(icon && amount > 0) << kind;
        EXPECT_TRUE(textOn(*icon, std::to_string(amount))) << kind;
    }
}

TEST_F(StartPopup, ItemsOfTheReachedLevelAreOpenBeforeTheKeyBoxIs) {
    reachLevel(35, 10, 1);
    // Level 11 is reached but lies behind the closed box, so the popup chooses an earlier one.
    // Items must go by the reached level, not by the chosen one.
    setReachLevel(35, level.WhichLevel = 11);
    open();
    EXPECT_LT(level.WhichLevel, 11);
    for (const KitchenItem& item : upgradeItems(35)) EXPECT_EQ(item.level > 0, item.opensAt <= 11) << item.id;
}

TEST_F(StartPopup, ALockedItemNamesItsLevelAsTheListDoes) {
    reachLevel(35, 1, 1);  // the second truck: thirty levels came before
    // Items at level 4 sort behind the locked ones, so front() below is an item that is still
    // locked.
    for (const KitchenItem& item : upgradeItems(35))
        if (item.level > 0) setItemLevel(35, item.id, 4);
    open();
    EXPECT_TRUE(textOn(*popup(), "31"));
    openTab(1);
    const int opensAt = upgradeItems(35).front().opensAt;
    // Counted through both trucks: an item that opens at level 5 of this truck would be announced
    // for level 35.
    EXPECT_TRUE(textOn(*popup(), format("Upgrade will be available at level %d", 30 + opensAt)));
}

TEST_F(StartPopup, LeavingItSavesToTheCloud) {
    std::vector<int> saved;
    doors.saveToCloud = [&](int truck) { saved.push_back(truck); };
    reach(5);
    open();
    tap(pictureOn(*popup(), "UI_Com_Close.png"));
    EXPECT_FALSE(popup());
    // Closing the popup saves exactly once, and for the running truck.
    EXPECT_EQ(saved, std::vector{36});
}

TEST_F(StartPopup, AWatchedVideoPays) {
    reach(5);
    open();
    openTab(2);
    const int coins = getCoin();
    tap(pictureOn(*popup(), "SOC_WatchAd_BTN.png"));
    // Tapping the button pays nothing yet; the 100 coins come after the video was watched.
    EXPECT_EQ(getCoin(), coins);
    shell.watchVideo();
    stage.run(1);
    EXPECT_EQ(getCoin(), coins + 100);
}
