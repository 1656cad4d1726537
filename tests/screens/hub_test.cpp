// Which trucks the hub offers, and where its taps lead.
#include "screens/hub.h"

#include "folder.h"
#include "screens/find_job_popup.h"
#include "screens/start_popup.h"
#include "screens/truck_entry.h"
#include "services/cloud_save.h"
#include "shell/test_shell.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/new_player.h"
#include "state/shell_answers.h"
#include "state/truck_packs.h"
#include "state/truck_progress.h"
#include "ui/seen.h"

namespace game {

// Drives the truck selection screen as a player does and checks when it leads on into a truck. A
// test first writes the save and the packs it needs, then open() builds a new hub from them, and
// taps or answers of the shell move it on. Each open() replaces the scene and the hub pointer, so
// cards found before it must be looked up again. Whether a truck was entered is read from the
// start popup, which the hub carries under startPopupTag.
struct Hub : NewPlayer {
    TestShell shell;
    TemporaryFolder packs;
    TruckSelectionScreen* hub = nullptr;

    // The folder joins the stage's files here, so a pack written in the middle of a test, as after
    // a download, is found as well.
    Hub() { stage.files().append(packs); }

    void havePack(int truck) {
        // An empty property list will do, because these tests need the files to be there and not
        // what is in them.
        for (const std::string& file : packFiles(truck)) packs.write(file, "<plist><dict/></plist>");
    }
    // The first levels of a truck, each with its key.
    void earnKeys(int truck, int count) {
        // The reached level lies one beyond the last key: earnKeys(36, 20) reaches level 21 and
        // gives levels 1 to 20 three stars each.
        setReachLevel(truck, count + 1);
        for (int number = 1; number <= count; ++number) setNumberOfStar(truck, number, 3);
    }
    void open(int runningTruck = 36) {
        // This has to be set before the scene is built, since the hub opens on the page of the
        // running truck.
        level.RunningTruck = runningTruck;
        auto* scene = sceneWith<TruckSelectionScreen>();
        hub = scene->find<TruckSelectionScreen>();
        stage.replace(scene);
        // Leaves time for what the hub does unasked, such as opening the start popup when
        // keys::playOn is set. Callers rely on that being over when open() returns.
        stage.run(1.5f);
    }
    Sprite* truckCard(int truck) {
        // A card has another picture while its truck is disabled. Trying both lets a test find the
        // card without knowing its state; the result is null if neither is shown.
        for (auto* pattern : {"TruckSelection_Truck_New_%d.png", "TruckSelection_Truck_New_%d_Disable.png"})
            if (auto* card = pictureOn(*hub, format(pattern, truck))) return card;
        return nullptr;
    }
    bool startPopupIsOpen() const { return hub->tagged(startPopupTag); }
};

TEST_F(Hub, OpensTheNextTruckWhenKeysOfAnyTruckSuffice) {
    havePack(36);
    earnKeys(36, 20);
    // 20 keys and 9 keys make 29, one short of the 30 that truck 35 asks for.
    earnKeys(19, 9);
    open();
    EXPECT_FALSE(getTruckLock(35));
    EXPECT_TRUE(textOn(*truckCard(35), "Locked"));
    tap(truckCard(35));
    EXPECT_TRUE(textOn(*hub, "29/30"));
    tap("Find Keys");
    stage.run(.3f);
    EXPECT_TRUE(startPopupIsOpen());

    // The tenth key here makes 30. Opening the hub is enough to unlock truck 35, without a tap,
    // and the 30 keys don't unlock truck 28 as well.
    earnKeys(19, 10);
    open();
    EXPECT_TRUE(getTruckLock(35));
    EXPECT_FALSE(getTruckLock(28));
}

TEST_F(Hub, WhoHasAllKeysInReachIsLedIntoHisOwnTruck) {
    havePack(36);
    earnKeys(36, 30);
    open();
    // Zero means that no truck lacks a key within reach, so FindKeys has no such truck to lead to
    // and must fall back on the player's own.
    ASSERT_EQ(truckWithMissingKey(), 0);
    hub->FindKeys();
    stage.run(.3f);
    EXPECT_TRUE(startPopupIsOpen());
}

TEST_F(Hub, GoToLevelLeavesNothingOfTheOldTruckToTap) {
    for (int truck : {36, 37}) havePack(truck), setTruckLock(truck, true);
    open();
    tap(truckCard(36));
    stage.run(1);
    openFindJobPopup(*hub->tagged(startPopupTag));
    stage.run(.5f);
    stage.tap(*textOn(*hub, "Go To Level"));
    // Stops at the first moment the running truck has changed. PLAY of the old popup must be gone
    // by then, although the new popup gets another 0.3 seconds to appear.
    ASSERT_TRUE(stage.runUntil([] { return level.RunningTruck == 37; }, 1));
    EXPECT_FALSE(textOn(*hub, "PLAY"));
    stage.run(.3f);
    EXPECT_TRUE(textOn(*hub->tagged(startPopupTag), getTruckName(37)));
}

// Not by a tap, and not as the truck of the last level either.
TEST_F(Hub, LeadsIntoNoTruckWithoutItsPack) {
    open(19);
    EXPECT_TRUE(textOn(*truckCard(19), "Download"));
    tap(truckCard(19));
    EXPECT_FALSE(startPopupIsOpen());
    tap("Download This Truck");
    EXPECT_EQ(shell.calls.back(), "DownloadFileFromURL NEWTruckResources19.zip 19");

    // Leaving a kitchen sets this key to have the hub reopen the truck. Without the pack the wish
    // is not followed.
    setInt(keys::reopenTruck, 1);
    open(19);
    EXPECT_FALSE(startPopupIsOpen());
}

TEST_F(Hub, WhoDownloadsATruckWishesToGoOnUnlessItsLevelIsDone) {
    hearShell();
    // Level 30 of truck 35 has three stars and is done, so playOn stays 0. Truck 28 has two there,
    // so playOn becomes 1.
    for (const auto& [truck, stars] : {std::pair{35, 3}, {28, 2}}) {
        setTruckLock(truck, true);
        setReachLevel(truck, 30);
        setNumberOfStar(truck, 30, stars);
        open(truck);
        tap(truckCard(truck));
        tap("Download This Truck");
        // The files must be in place before the shell reports success, because the hub enters no
        // truck without its pack.
        havePack(truck);
        shellEvents.downloadFIleSuccess(getZipFileName(truck));
        stage.run(3.5f);
        EXPECT_TRUE(startPopupIsOpen());
        EXPECT_EQ(getInt(keys::playOn), stars < 3);
    }
}

TEST_F(Hub, EveryWayIntoATruckSetsItUpFirst) {
    havePack(35);
    setTruckLock(35, true);
    // The playOn way has to stay last. Its key is not reset, so a later open() would bring up the
    // popup by itself and hide a failure of the other two ways.
    const std::function<void()> ways[]{
        [&] { open(), tap(truckCard(35)); },
        [&] { open(), hub->FindKeys(), stage.run(.6f); },
        [&] { setInt(keys::playOn, 1), open(35); },
    };
    for (const auto& enter : ways) {
        // Cleared before each way, or the mark left by the one before would satisfy the check.
        setBool("setTruck35ConfigOnce", false);
        enter();
        EXPECT_TRUE(startPopupIsOpen());
        EXPECT_EQ(level.RunningTruck, 35);
        EXPECT_TRUE(getBool("setTruck35ConfigOnce"));
    }
    open(35);
    EXPECT_TRUE(startPopupIsOpen()) << "the wish to go on holds for the whole run";
    tap(pictureOn(*hub, "UI_Com_Close.png"));
    stage.run(2);
    EXPECT_FALSE(startPopupIsOpen());
}

TEST_F(Hub, ATruckOfAnOldSaveGetsTodaysUnlockLevels) {
    // The truck counts as configured already, and prepareTruck must still replace the outdated
    // levels.
    setBool(keys::truckConfigured(26), true);
    setReceipeUnlockLevel(26, 507, 1, 1, 1, 1);
    prepareTruck(26);
    EXPECT_EQ(getReceipeUnlockLevel(26, 507, 0), 170);
}

TEST_F(Hub, ReadsATruckFromTheCloudOnceAndShowsWhatCame) {
    hearShell();
    hearCloud();
    shell.signInAs("ann");
    havePack(36);
    open();
    tap(truckCard(36));
    EXPECT_FALSE(startPopupIsOpen()) << "it waits for the answer";
    // Keys and values pair up by place: level 2 is reached and level 1 has three stars. That makes
    // one key, hence 1/30 on the card.
    shellEvents.readDataCallback("ann", {"TruckDoc_36", {"setReachLevel_36", "Truck_36_Level_1"}, {2, 3}});
    stage.run(.5f);
    EXPECT_TRUE(startPopupIsOpen());
    EXPECT_EQ(level.WhichLevel, 2);
    EXPECT_TRUE(textOn(*truckCard(36), "1/30"));
    EXPECT_TRUE(textOn(*truckCard(36), "Lv. 1 - 30"));

    open();
    tap(truckCard(36));
    // This time the popup is there without an answer from the cloud, and the count of reads stays
    // at one.
    EXPECT_TRUE(startPopupIsOpen());
    EXPECT_EQ(shell.count("read ann TruckDoc_36"), 1);
}

TEST_F(Hub, TheGiftOfALateVideoWaitsUntilNothingCoversTheHub) {
    hearShell();
    havePack(36);
    open();
    tap(pictureOn(*hub, "NewTheme_FreeGift.png"));
    shell.closeVideo();
    stage.run(.1f);
    tap(truckCard(36));
    // The reward arrives while the start popup covers the hub, so its message has to wait until
    // the popup is closed.
    shellEvents.getReward();
    stage.run(1);
    EXPECT_TRUE(startPopupIsOpen());
    EXPECT_FALSE(textOn(*hub, "Please Collect The Reward"));
    tap(pictureOn(*hub, "UI_Com_Close.png"));
    stage.run(1);
    EXPECT_TRUE(textOn(*hub, "Please Collect The Reward"));
}

TEST_F(Hub, ShowsThePageOfTheLastTruckAndTurnsPages) {
    struct Case {
        int running, neighbour, year;
        bool isLast = false;
    };
    for (const auto& [running, neighbour, year, isLast] : std::initializer_list<Case>{
             {36, 35, 1}, {17, 15, 1}, {18, 19, 2}, {TruckSequence.back(), TruckSequence.back(), 2, true}}) {
        SCOPED_TRACE(running);
        open(running);
        const auto onPage = [this](int truck) {
            const Node* card = truckCard(truck);
            // Takes the middle of the card in world coordinates. A card that isn't found gives -1
            // and so counts as off the page.
            const float x = card ? card->toWorld(card->size().middle()).x : -1;
            return x > 0 && x < IPAD_WIDTH;
        };
        EXPECT_TRUE(onPage(running) && onPage(neighbour));
        // The glow hangs on the picture of the chosen year, so the name of its parent's frame
        // tells which year is lit.
        const Node* glow = pictureOn(*hub, "Truckselection_Year_Glow.png");
        EXPECT_EQ(dynamic_cast<Sprite*>(glow->parent())->frame()->name,
                  format("Truckselection_Year_%d.png", year));

        // A tap at the right edge turns forward, one at the left edge turns back. Truck 36 leaves
        // the page and returns; the last truck has no page after it, so it stays at first and
        // leaves with the turn back.
        stage.tap({1029, 300});
        stage.run(.7f);
        EXPECT_EQ(onPage(running), isLast);
        stage.tap({67, 300});
        stage.run(.7f);
        EXPECT_EQ(onPage(running), !isLast);
    }
}

}  // namespace game
