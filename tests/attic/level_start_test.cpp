// From the hub into a level, with boosters and advice.
#include "attic/level_start.h"

#include "flow/at_hub.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "state/truck_table.h"

namespace game {

namespace {

// Starts at the hub of truck 9 with known prices, and replaces the doors to other screens with
// counters, so that a test sees which one would have opened.
struct LevelStart : AtHub {
    int upgradeScreens = 0, suggestions = 0;

    LevelStart() {
        // With upgrades to steps 2 to 4 at 100 for all dishes and machines, 99999 coins can pay
        // for one and 0 coins can't, whatever the truck's table says.
        for (int step = 2; step <= 4; ++step) {
            for (const Dish& dish : game::truck(9)->dishes) setReceipeUnlockPrice(9, dish.id, step, 100);
            for (const auto& one : game::truck(9)->machines) setMachineUnlockPrice(9, one.id, step, 100);
        }
        setBool("IsScrollBooster", true);  // the shelf stands still
        doors.upgradeScreen = [this](Node&) { ++upgradeScreens; };
        doors.boosterHelp = [this](Node&, int) { ++suggestions; };
    }
    // The wait lets the popup arrive before anything is tapped. The result is null if it didn't
    // open.
    LevelStartScreen* openAt(int levelNumber) {
        visitHub(levelNumber);
        openLevelStart(*hub);
        stage.run(1.5f);
        return hub->find<LevelStartScreen>();
    }
    void tapBooster(int booster) { tap(pictureOn(*hub, getBoosterImage(booster))); }
};

}  // namespace

TEST_F(LevelStart, ChosenBoostersArePaidWhenTheLevelBegins) {
    // Leaves exactly four keys. Play is refused with four and accepted after one more, so this
    // start costs five.
    DECTools(getTools() - 4);
    LevelStartScreen* popup = openAt(8);
    EXPECT_TRUE(pictureOn(*popup, "NEW_LSStarKey.png"));
    tapBooster(NoBurning);
    // The second tap takes the choice back, which is why one DoubleTips is left at the end and the
    // panel doesn't have it.
    tapBooster(DoubleTips);
    tapBooster(DoubleTips);
    popup->PowerSelection(MoreCustomers);
    popup->PowerSelection(PatienceBomb);  // isn't on this shelf
    tap("Play");
    EXPECT_TRUE(textOn(*hub, "Insufficient Energy"));
    EXPECT_FALSE(entersKitchen());
    // A refused start must not use up the boosters chosen for it.
    EXPECT_EQ(getBooster(NoBurning), 1);

    // The message is the hub's last child. It has to go, and the empty step lets that take effect,
    // before Play can be tapped again.
    hub->children().back()->remove();
    stage.step(0);
    INCTools(1);
    tap("Play");
    ASSERT_TRUE(entersKitchen());
    EXPECT_TRUE(truck->noBurningBooster);
    EXPECT_FALSE(truck->topPanel->doubleTips);
    for (const auto& [booster, left] :
         {std::pair{NoBurning, 0}, {MoreCustomers, 0}, {DoubleTips, 1}, {AutoServe, 1}, {PatienceBomb, 1}})
        EXPECT_EQ(getBooster(booster), left) << booster;
    EXPECT_TRUE(getBoosterSelectedFromStartUp(AutoServe)) << "to be used in the kitchen";
}

// Practice neither applies nor pays for a chosen booster: the count stays at 1.
TEST_F(LevelStart, BoostersChosenForALevelDoNothingInPractice) {
    openAt(8);
    tapBooster(NoBurning);
    tap(pictureOn(*hub, "NewTheme_Start_RecipeIcon.png"));
    stage.run(.5f);
    tap("Practice");
    ASSERT_TRUE(entersKitchen());
    EXPECT_FALSE(truck->noBurningBooster);
    EXPECT_EQ(getBooster(NoBurning), 1);
}

TEST_F(LevelStart, HelpIsOfferedAfterALossAndUpgradesEveryThirdLevel) {
    struct Case {
        int level, losses, coins;
        int upgradeScreens, suggestions, lossesLeft;
    };
    // At level 7 a loss brings the suggestion and sets the count back to 0. At level 9, a third
    // level, an upgrade that can be paid goes first and leaves the one loss standing, but without
    // coins, or after two losses, the suggestion takes its place.
    for (const Case& one :
         {Case{7, 0, 99999, 0, 0, 0}, Case{7, 1, 99999, 0, 1, 0}, Case{9, 0, 99999, 1, 0, 0},
          Case{9, 1, 99999, 1, 0, 1}, Case{9, 1, 0, 0, 1, 0}, Case{9, 2, 99999, 0, 1, 0}}) {
        SCOPED_TRACE(format("level %d, %d losses, %d coins", one.level, one.losses, one.coins));
        upgradeScreens = suggestions = 0;
        setInt(keys::lossesInARow, one.losses);
        // Adding the difference, which may be negative, sets the balance exactly to the case's
        // coins.
        INCCoin(one.coins - getCoin());
        LevelStartScreen* popup = openAt(one.level);
        EXPECT_EQ(upgradeScreens, one.upgradeScreens);
        EXPECT_EQ(suggestions, one.suggestions);
        EXPECT_EQ(getInt(keys::lossesInARow), one.lossesLeft);
        // The counter stands in for the upgrade screen, so nothing brings the popup back by
        // itself, and its close button is needed below.
        if (upgradeScreens) popup->ShowPopup();  // it has closed
        stage.run(1);
        tap(pictureOn(*hub, "NewCommonCloseButton.png"));
        EXPECT_FALSE(hub->find<LevelStartScreen>());
    }
}

// At level 4 Play is dead until the booster has been tapped, and the second visit has no lesson.
// At level 6 the lesson points at the recipes, so Play leaves the popup open and the recipe icon
// still answers.
TEST_F(LevelStart, ALessonLetsOnlyItsButtonBeTapped) {
    openAt(4);
    tap("Play");
    EXPECT_FALSE(entersKitchen());
    tapBooster(NoBurning);
    tap("Play");
    EXPECT_TRUE(entersKitchen());

    openAt(4);  // once
    tap("Play");
    EXPECT_TRUE(entersKitchen());

    openAt(6);
    tap("Play");
    tap(pictureOn(*hub, "NewTheme_Start_RecipeIcon.png"));
    EXPECT_TRUE(textOn(*hub, "Select Recipe To Practice"));
}

}  // namespace game
