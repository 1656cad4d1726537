// The whole game with the desktop's shell: computers that share a cloud folder, and trucks that are
// downloaded.
#include <thread>

#include "app/session.h"
#include "folder.h"
#include "screens/hub.h"
#include "screens/start_popup/kitchen_upgrades.h"
#include "screens/truck_entry.h"
#include "services/cloud_save.h"
#include "services/sync_popup.h"
#include "shell/desktop_shell.h"
#include "shell/texts_only.h"
#include "shell/web_server.h"
#include "state/balances.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_packs.h"
#include "state/truck_progress.h"

namespace game {
namespace {

// One run of the game, from the title on.
struct Computer : NewProcess {
    // Built in this order after the fresh process: the stage first, then the shell, then the game
    // that runs on both.
    Stage stage;
    DesktopShell shell;
    GameApplication app;

    explicit Computer(const DesktopOptions& options)
        : stage({.seed = 7, .home = options.home}),
          shell(options),
          app(options.packs.empty() ? Shipped::AllTrucks : Shipped::FirstTruck) {
        pass(1.2f);
    }
    bool until(const std::function<bool()>& done, float limit) {
        // The shell is ticked by a sixtieth of a second before each look at the condition. Waits
        // must therefore go through here or pass(): running the stage alone would leave the shell
        // standing still.
        return stage.runUntil([&] { return shell.tick(1 / 60.), done(); }, limit);
    }
    void pass(float seconds) {
        // The condition is never met, so the whole time goes by.
        until([] { return false; }, seconds);
    }
    Node* find(std::string_view what) {
        // Pictures come before texts, so one name serves for both kinds of button.
        if (Node* picture = pictureOn(*stage.scene(), what)) return picture;
        return textOn(*stage.scene(), what);
    }
    bool shows(std::string_view what, float limit) {
        return until([&] { return find(what); }, limit);
    }
    bool showsOnceDownloaded(std::string_view what) {  // a download takes real time
        const auto there = [&] {
            // Stage time passes much faster than the clock. The pause at each look lets a running
            // download keep up before the 60 stage seconds are gone.
            std::this_thread::sleep_for(std::chrono::milliseconds(online.isDownloadStart ? 20 : 0));
            return find(what);
        };
        return until(there, 60);
    }
    void tap(std::string_view what) {
        // Ends only this helper, not the test that called it.
        ASSERT_TRUE(find(what)) << what;
        stage.tap(*find(what));
        pass(.6f);
    }
    void toTheTrucks() {
        tap("New_Mainplay_button.png");
        pass(3.5f);
    }
};

struct Desktop : testing::Test {
    TemporaryFolder folder;
    // The homes differ and the cloud is the same, so whatever the second computer knows of the
    // first has come through the cloud.
    DesktopOptions first{folder / "first", folder / "cloud"}, second{folder / "second", folder / "cloud"};
};

TEST_F(Desktop, WhatOneComputerEarnsTheOtherHasAfterSigningIn) {
    {
        // The inner block ends this run before the other computer starts; the two are never on at
        // once.
        Computer one(first);
        one.tap("Sign In");
        one.toTheTrucks();
        INCCoin(800);
        setTruckLock(35, true);
        ConfigTruck(35, false);
        setReachLevel(35, 3);
        for (int number : {1, 2}) setNumberOfStar(35, number, 3);
        setItemLevel(35, 501, 3);
        setBool(keys::achievementClaimed(35, 4), true);
        saveToCloud(35);
    }
    Computer other(second);
    other.tap("Sign In");
    EXPECT_TRUE(other.find("SignedIn With Account : player"));
    other.toTheTrucks();
    other.tap("TruckSelection_Truck_New_35.png");
    ASSERT_TRUE(other.shows("PLAY", 1));
    // The 800 from above on top of the 200 that a new player starts with.
    EXPECT_EQ(getCoin(), 1000);
    EXPECT_EQ(getNumberOfStar(35, 2), 3);
    EXPECT_EQ(getAchiveKeysOfTruck(35), 2);
    EXPECT_EQ(getItemLevel(35, 501), 3) << "the first entry sets the truck up, and leaves what was bought";
    EXPECT_TRUE(getBool(keys::achievementClaimed(35, 4)));
}

TEST_F(Desktop, TheUpgradesOfEveryTruckOutliveTheFirstEntryOnAnotherComputer) {
    {
        Computer one(first);
        // The upgrades are made before signing in and nothing is saved by hand, so signing in must
        // itself carry them to the cloud.
        for (int truck : TruckSequence) {
            prepareTruck(truck);
            for (const KitchenItem& item : upgradeItems(truck)) setItemLevel(truck, item.id, 4);
        }
        one.tap("Sign In");
    }
    Computer other(second);
    other.tap("Sign In");
    for (int truck : TruckSequence) {
        // The first entry on this computer, after the cloud's levels have arrived: setting the
        // truck up must not put them back.
        prepareTruck(truck);
        for (const KitchenItem& item : upgradeItems(truck))
            EXPECT_EQ(item.level, 4) << truck << ' ' << item.id;
    }
}

TEST_F(Desktop, OnlyTheNameThatSignedInIsSignedInUnasked) {
    first.user = "ann";
    // Each unnamed Computer lives for one statement, so every line is a run of its own with the
    // same home.
    Computer(first).tap("Sign In");
    first.user = "bob";
    EXPECT_TRUE(Computer(first).find("Sign In"));
    // Bob was only asked to sign in, so starting the game must not have made an account for him.
    EXPECT_EQ(CloudFolder(first.cloud).users(), std::vector<std::string>{"ann"});
    first.user = "ann";
    EXPECT_TRUE(Computer(first).find("Sign Out"));
}

TEST_F(Desktop, TheLeaderboardShowsThePlayersLevelAmongTheOthers) {
    CloudFolder(first.cloud).write("ann", "BestScores", {{"Levels", 3}}, {});
    Computer computer(first);
    computer.tap("Sign In");
    setReachLevel(36, 7);
    computer.toTheTrucks();
    computer.tap("NewSidePanel_Leaderboard.png");
    // The whole text is compared, which also proves the order, highest level first, and that
    // nobody is listed twice.
    EXPECT_EQ(textsOf(computer.shell), "Leaderboard\n1.  player:  Level 7\n2.  ann:  Level 3\n");
}

TEST_F(Desktop, APurchaseIsNotGivenBack) {
    {
        Computer one(first);
        INCDiamond(90);
        one.tap("Sign In");
        // Signing in has stored 100 diamonds, 10 from the start and 90 added. A merge that kept
        // the higher number would bring back 100 instead of 60.
        DECDiamond(40);
        one.pass(.1f);
    }
    {
        Computer other(second);
        other.tap("Sign In");
        EXPECT_EQ(getDiamond(), 60);
        other.tap("Sign Out");
    }
    {
        Computer again(first);
        ASSERT_TRUE(again.find("Sign Out"));
        EXPECT_EQ(getDiamond(), 60);
        again.tap("Sign Out");
        DECDiamond(25);
        again.tap("Sign In");
        // 60 less 25. The cloud still says 60 here, so the purchase made on this computer has to
        // win over it.
        EXPECT_EQ(getDiamond(), 35) << "nor one that was made while signed out";
    }
}

TEST_F(Desktop, ASyncEndsWellForANewAccountAndBadlyWithoutTheFolder) {
    const auto sync = [](Computer& computer, const char* outcome) {
        openSyncPopup(*computer.stage.scene());
        EXPECT_TRUE(computer.shows(outcome, .2f));
        // Gives the popup time to go, lest its outcome be taken for that of the next sync.
        computer.pass(1.1f);
    };
    {
        Computer one(first);
        one.tap("Sign In");
        sync(one, "Data Sync Success!");
        std::filesystem::remove_all(first.cloud);
        // A plain file under the folder's name, so that the folder can't simply be made again.
        folder.write("cloud", "in the way");
        sync(one, "Data Sync Failed. Try Again!");
    }
    first.cloud = folder / "another";
    // The cloud's place is a good one this time, which leaves being offline as the reason for the
    // failure.
    first.offline = true;
    Computer offline(first);
    sync(offline, "Data Sync Failed. Try Again!");
}

TEST_F(Desktop, AllTrucksComeFromTheZipsOfTheBuild) {
    first.packs = "file://" PACKS "/zips";
    Computer computer(first);
    setTruckLock(35, true);
    computer.toTheTrucks();
    // Truck 36 comes with the game even when the rest are downloaded.
    ASSERT_TRUE(isTruckDownloaded(36));
    computer.tap("TruckSelection_Truck_New_35_Disable.png");
    computer.tap("Download All Truck");
    ASSERT_TRUE(computer.showsOnceDownloaded("Reload"));
    EXPECT_EQ(getTruckDownloadSize(), 0);
}

TEST_F(Desktop, ADownloadOfUnknownLengthMayTakeItsTime) {
    const WebServer::Page endless{"more", WebServer::Page::GoesOnAndOn};
    // Declared before the computer and so destroyed after it: the server is there for as long as
    // the download can ask for more.
    const WebServer server({std::pair{getZipFileName(35), endless}});
    first.packs = server.address;
    Computer computer(first);
    setTruckLock(35, true);
    computer.toTheTrucks();
    computer.tap("TruckSelection_Truck_New_35_Disable.png");
    computer.tap("Download This Truck");
    // The data never ends and no total is known; after more than a minute the download must still
    // be waiting rather than given up.
    computer.pass(61);
    EXPECT_TRUE(computer.find("Please Wait"));
}

TEST_F(Desktop, TheSettingsSyncAndDownloadAll) {
    Computer computer({.home = first.home, .cloud = first.cloud, .packs = "file://" PACKS "/zips"});
    computer.toTheTrucks();
    computer.tap("NewSidePanel_Setting.png");
    computer.pass(1);
    computer.tap("Sync Progress");
    ASSERT_TRUE(computer.find("Sign Out")) << "it signs in first";

    // Written straight into the cloud after the first sync, so the game can have this number only
    // from the second.
    CloudFolder(first.cloud).write("player", "GlobalData", {{"GameCoin", 4321}}, {});
    computer.tap("Sync Progress");
    EXPECT_TRUE(computer.find("Data Sync Success!"));
    // The bar reads the balance at each update, so the new number needs no reopened screen.
    EXPECT_TRUE(computer.shows("4321", 1)) << "on the top bar";
    computer.pass(1);

    computer.tap("Download All");
    ASSERT_TRUE(computer.showsOnceDownloaded("Reload"));
    EXPECT_EQ(getTruckDownloadSize(), 0);
}

}  // namespace
}  // namespace game
