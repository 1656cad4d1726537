// What the upgrade screen shows, and what a purchase costs.
#include "screens/upgrade_screen.h"

#include "player/reached_level.h"
#include "screens/upgrade_screen/upgrade_card.h"
#include "shell/test_shell.h"
#include "state/balances.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/new_player.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"
#include "ui/seen.h"

namespace game {

// Buys upgrades through the cards of the upgrade screen and compares the save before and after. A
// test sets levels, prices and balances first and then calls open(), which builds the screen in a
// new scene. Cards are found by the id of their item and texts anywhere in the scene, so both
// reflect what is shown at that moment.
struct Upgrades : NewPlayer {
    static constexpr int drink = 501;
    TestShell shell;

    // Marks the lesson for truck 36 as taught, so that it doesn't come between the test and the
    // cards.
    Upgrades() { setBool(keys::upgradesTaught(36), true); }

    void open() {
        auto* scene = create<Scene>();
        openUpgradeScreen(*scene);
        stage.replace(scene);
        stage.run(.5f);
    }
    UpgradeCard* card(int id) {
        return firstShown<UpgradeCard>(*stage.scene(), [id](const auto& one) { return one.id == id; });
    }
    // Needs a card that is shown, since the result of card() is used unchecked.
    void tapCard(int id) { tap(card(id)->parts().front()); }
    bool reads(std::string_view text) { return textOn(*stage.scene(), text); }
};

TEST(UpgradeCards, AreItemsOfTheirTruck) {
    for (int number = 1; number <= TotalTruckInGame; ++number) {
        const Truck& table = *truck(number);
        // A card whose id is missing from the truck's table would have no item behind it.
        for (int id : table.dishCards) EXPECT_TRUE(table.dish(id)) << number << ' ' << id;
        for (int id : table.machineCards) EXPECT_TRUE(table.machine(id)) << number << ' ' << id;
    }
}

TEST_F(Upgrades, MissingCoinsArePaidInDiamondsOrNothingIs) {
    struct Case {
        int coins, diamonds, coinsLeft, diamondsLeft;
        bool bought = true;
    };
    // The price is 500 and a diamond covers up to 20 missing coins. 499 coins take 1 diamond, 470
    // take 2, and none at all take 25. With 100 coins 20 diamonds would be needed; there are 10,
    // so neither balance is touched.
    const Case cases[] = {
        {520, 5, 20, 5}, {499, 5, 0, 4}, {470, 5, 0, 3}, {0, 25, 0, 0}, {100, 10, 100, 10, false}};
    reachLevel(36, 7, 1);
    setReceipeUnlockPrice(36, drink, 2, 500);
    shell.videoReady = false;  // or one is offered to whoever is short
    for (const auto& [coins, diamonds, coinsLeft, diamondsLeft, bought] : cases) {
        SCOPED_TRACE(coins);
        setItemLevel(36, drink, 1);
        setInt(keys::coins, coins);
        setInt(keys::diamonds, diamonds);
        open();
        tapCard(drink);
        const Node* upgrade = textOn(*stage.scene(), "Upgrade");
        ASSERT_TRUE(upgrade);
        // The place is worked out once, because the button may be gone after the first tap. The
        // second tap at the same spot must not buy another level.
        const Vec2 at = upgrade->toWorld(upgrade->size().middle());
        for (int twice = 0; twice < 2; ++twice) stage.tap(at);
        stage.run(1);
        EXPECT_EQ(getItemLevel(36, drink), bought ? 2 : 1);
        EXPECT_EQ(getCoin(), coinsLeft);
        EXPECT_EQ(getDiamond(), diamondsLeft);
        EXPECT_EQ(reads("Insufficient Coin"), !bought);
    }
}

TEST_F(Upgrades, SellsNothingOfALevelNotYetPassedAndNothingBeyondTheLast) {
    reachLevel(36, 7, 1);
    setItemLevel(36, drink, 1);
    // The four numbers belong to levels 1 to 4 of the item. Rising to level 2 asks for level 8,
    // and the player has reached 7.
    setReceipeUnlockLevel(36, drink, 7, 8, 9, 10);
    // Level 4 is the last one, so this card must offer no upgrade.
    setItemLevel(36, 503, 4);
    open();
    tapCard(drink);
    EXPECT_TRUE(reads("Upgrade Unlock At Level 8"));
    tapCard(503);
    EXPECT_FALSE(reads("Upgrade"));
}

TEST_F(Upgrades, ALongMenuGoesOnInASecondSheet) {
    reachLevel(1, 60, 1);
    open();
    const auto inSight = [this](int id) {
        // Tests the card's origin against the screen. Dishes of the other sheet still have cards,
        // they just lie outside.
        return Rect{0, 0, IPAD_WIDTH, IPAD_HEIGHT}.has(card(id)->toWorld({}));
    };
    // The same button leads to the second sheet and back to the first.
    for (const bool second : {false, true, false}) {
        EXPECT_EQ(inSight(501), !second);
        EXPECT_EQ(inSight(508), second);
        tap(pictureOn(*stage.scene(), "New_UpNextBTN.png"));
    }
    // The machines fit on one sheet, so the button goes, and the cards of the dishes go with it.
    tap("Machine");
    EXPECT_FALSE(pictureOn(*stage.scene(), "New_UpNextBTN.png"));
    EXPECT_FALSE(card(501));
}

}  // namespace game
