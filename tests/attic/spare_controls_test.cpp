// Controls and panels that no screen has a place for.
#include "attic/spare_controls.h"

#include "attic/easy_mode.h"
#include "attic/old_upgrades.h"
#include "flow/at_hub.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_lookups.h"

namespace game {

// Uses the hub of a truck at level 2 as the place for controls that have no screen of their own.
struct SpareControls : AtHub {
    SpareControls() { visitHub(2); }
};

TEST_F(SpareControls, TheEasyModeIsStoredOnlyWhenSelected) {
    auto* modes = create<ModeSwitch>();
    hub->add(modes);
    // Starting from Hard shows the difference: Cancel leaves Hard stored, Select writes Easy. Both
    // close the question.
    modes->ModeAction(Hard);
    for (const auto& [answer, mode] : {std::pair{"Cancel", Hard}, {"Select", Easy}}) {
        openEasyModeQuestion(*hub);
        tap(answer);
        EXPECT_EQ(getInt(keys::difficulty), mode);
        EXPECT_FALSE(textOn(*hub, "Select"));
    }
    EXPECT_TRUE(pictureOn(*hub, "New_ModeSelection_2.png"));
    modes->ModeAction(2);
    EXPECT_EQ(getInt(keys::difficulty), Easy);
    EXPECT_FALSE(textOn(*hub, "Easy"));
}

TEST_F(SpareControls, OtherWaysToSignInAnswerOnlyWhoIsSignedOut) {
    hub->add(create<OtherSignIn>());
    shell.online = false;
    // The count of messages runs on through both rounds, so the signed-in round has to come first
    // to be seen as 0.
    for (const bool signedIn : {true, false}) {
        online.isSignIn = signedIn;
        tap("Sign in with Apple");
        tap("View other sign in options");
        EXPECT_EQ(shell.count("ShowInternetMsg"), signedIn ? 0 : 1);
        // The other options open the login only for a player who is signed out.
        EXPECT_EQ(!textOn(*hub, "Log In"), signedIn);
    }
}

TEST_F(SpareControls, EntriesLeadToTheLeaderboardTheResetAndTheAchievements) {
    hub->add(create<SpareEntries>());
    tap("LEADERBOARD");
    EXPECT_EQ(shell.count("signIn"), 1);
    tap(pictureOn(*hub, "NewSidePanel_Reset.png"));
    // The question about the reset must be gone before the next entry can be tapped.
    tap("Nope!");
    tap(pictureOn(*hub, "NewSidePanel_Achievement.png"));
    EXPECT_TRUE(textOn(*hub, "Achievements"));
}

TEST_F(SpareControls, OnlyWhatCanBeUpgradedCanBeTooDear) {
    const auto cards = game::truck(9)->dishCards;
    const int dish = cards.front();
    // With every dish at level 4 there is nothing left to upgrade, so neither check speaks up
    // although 99 coins are few.
    for (int id : cards) setItemLevel(9, id, 4);
    setInt(keys::coins, 99);
    EXPECT_FALSE(isFoodItemAvail() || isPopupCheckForFood());
    // One dish can rise again, for 100. With 99 coins it is too dear by one; with exactly 100 it
    // no longer is.
    setItemLevel(9, dish, 1);
    setReceipeUnlockPrice(9, dish, 2, 100);
    EXPECT_TRUE(isFoodItemAvail() && isPopupCheckForFood());
    setInt(keys::coins, 100);
    EXPECT_FALSE(isPopupCheckForFood());

    auto* panel = create<OldConfirmPanel>();
    hub->add(panel);
    // The panel stays empty until it is told which dish to show.
    EXPECT_FALSE(textOn(*hub, "Upgrade"));
    panel->ShowConfirmPopup(dish);
    EXPECT_TRUE(textOn(*hub, getItemNameUpgrade(dish)));
}

}  // namespace game
