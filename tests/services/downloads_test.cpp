// From a truck that isn't here to its start popup, or back to the hub.
#include "folder.h"
#include "services/all_packs.h"
#include "services/hub_downloads.h"
#include "services/signed_in.h"
#include "state/truck_list.h"
#include "state/truck_packs.h"
#include "ui/seen.h"

namespace game {

// Plays both sides of a truck download: a test asks for a truck and taps a button in the popup,
// then calls the shellEvents callbacks itself, as the shell would. Whether a truck is here depends
// on the pack files in a temporary folder appended to the stage's files, so a test writes them
// before it reports success. The HubDownloads node is itself a child of hub, so a count of one
// child means that no popup is left.
struct Downloads : SignedIn {
    TemporaryFolder packs;
    Node& hub = *stage.scene();
    int entered = 0;
    HubDownloads* downloads =
        create<HubDownloads>(HubDownloads::Hub{[] {}, [this](int truck) { entered = truck; }});

    Downloads() {
        stage.files().append(packs);
        hub.add(downloads);
    }
    void havePack(int truck) {
        for (const std::string& file : packFiles(truck)) packs.write(file, "");
    }
    // AskForDownload returns whether it put up the question; the .6 s let the popup come in before
    // its button is tapped.
    void choose(const char* button, int truck = 3) {
        ASSERT_TRUE(downloads->AskForDownload(truck));
        stage.run(.6f);
        tap(button);
    }
};

TEST_F(Downloads, OnePackLeadsIntoItsTruckOnceTheShellSaysItIsWhole) {
    setBool(keys::packArrived, true);  // by an earlier download of all
    choose("Download This Truck");
    EXPECT_EQ(asked().back(), "DownloadFileFromURL TruckResources3.zip 3");
    havePack(3);
    shellEvents.getDownloadPercentage("40");
    stage.run(5);
    EXPECT_TRUE(textOn(hub, "40 %"));

    shellEvents.downloadFIleSuccess("TruckResources3.zip");
    stage.run(3.1f);
    EXPECT_EQ(entered, 3);
    EXPECT_EQ(hub.children().size(), 1u);
}

TEST_F(Downloads, OneThatComesToNothingHasAWayOut) {
    struct Case {
        const char* name;
        std::function<void()> happens;
        float seconds;
        bool asksAgain;
    };
    // The seconds count from the end of happens. A stalled download has been silent for 50 s when
    // 7 % comes in, and still lasts another 60, so news of progress starts the wait afresh.
    for (const Case& one : std::initializer_list<Case>{
             {"cancelled", [] { shellEvents.downLoadCancelCallback(true); }, 0, false},
             {"no files", [] { shellEvents.downloadFIleSuccess("TruckResources3.zip"); }, 3, true},
             {"stalled", [this] { stage.run(50), shellEvents.getDownloadPercentage("7"); }, 60, true},
         }) {
        SCOPED_TRACE(one.name);
        choose("Download This Truck");
        one.happens();
        const double start = stage.seconds();
        ASSERT_TRUE(stage.runUntil([&] { return !hub.find<DownloadPopup>(); }, 70));
        EXPECT_NEAR(stage.seconds() - start, one.seconds, .1);
        stage.run(.6f);
        if (one.asksAgain) tap(pictureOn(hub, "NewCommonCloseButton.png"));
        EXPECT_EQ(hub.children().size(), 1u);
    }
    EXPECT_FALSE(entered);
}

TEST_F(Downloads, OfflineTheQuestionStays) {
    shell.online = false;
    choose("Download This Truck");
    EXPECT_EQ(asked().back(), "ShowInternetMsg");
    EXPECT_TRUE(textOn(hub, "Size : 6.0 MB"));
}

TEST_F(Downloads, AllThatAreMissingComeBehindABarAndEndInAReload) {
    for (int truck = 1; truck <= TotalTruckInGame; ++truck)
        if (truck != 3 && truck != 28) havePack(truck);
    // Just 3 and 28 lack their files, so the request names two zips, in the order of the trucks.
    choose("Download All Truck", 28);
    EXPECT_EQ(asked().back(), "downloadAllTruck TruckResources3.zip NEW2_TruckResources28.zip");
    shellEvents.getDownloadPercentage("40");
    stage.run(1);
    EXPECT_TRUE(textOn(hub, "40 %"));
    // While one download runs, a question for another truck is turned down.
    EXPECT_FALSE(downloads->AskForDownload(3));

    havePack(3), havePack(28);
    shellEvents.DownloadFinishCallback();
    stage.run(4.6f);
    EXPECT_FALSE(textOn(hub, "Downloading"));
    int hubs = 0;
    doors.hub = [&] { return ++hubs, create<Scene>(); };
    tap("Reload");
    stage.run(3);
    EXPECT_EQ(hubs, 1);
}

TEST_F(Downloads, TheHubDoesNotMissAQuickDownloadThatBeganElsewhere) {
    // Begun without a popup, so HubDownloads has to notice by itself; .2 s is all it gets before
    // the download is over.
    ASSERT_TRUE(startDownloadOfAll());
    stage.run(.2f);
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) havePack(truck);
    shellEvents.DownloadFinishCallback();
    stage.run(4.6f);
    EXPECT_TRUE(textOn(hub, "Reload"));
}

}  // namespace game
