// However the cloud answers, the player gets his screen back.
#include "services/signed_in.h"
#include "services/sync_cover.h"
#include "services/sync_popup.h"
#include "ui/seen.h"

namespace game {

// Checks that the screen is covered while data is read or written and takes taps again afterwards.
// A touch listener on the bare screen counts what reaches it, so takesTaps tells whether a popup
// or cover lies in between. The tests give the cloud's answers through shellEvents, or withhold
// them and let the stage's clock run into the time limits.
struct Sync : SignedIn {
    Node& screen = *stage.scene();

    Sync() {
        screen.listen(TouchListener{.began = [this](const Touch&) { return ++taps_; }});
    }
    bool takesTaps() {
        stage.tap({100, 100});
        // The count goes back to zero, so each call speaks for its own tap alone.
        return std::exchange(taps_, 0) > 0;
    }

private:
    int taps_ = 0;
};

TEST_F(Sync, ThePopupTellsHowItWentAndGoes) {
    constexpr auto success = "Data Sync Success!", failure = "Data Sync Failed. Try Again!";
    using Deed = std::function<void()>;
    const Deed silence = [] {}, read = [] { shellEvents.readDataAllDoneCallback(); };
    struct Case {
        const char* name;
        Deed toRead, toWrite;
        float seconds;
        const char* outcome;
    };
    // An empty toWrite marks the cases that never get as far as writing. The seconds count from
    // the opening of the popup, so the 1 of an answered write is the second that passes before
    // toWrite is called.
    for (const Case& one : std::initializer_list<Case>{
             {"all is well", read, [] { shellEvents.writeDataCallbackDone(); }, 1, success},
             {"a refused write", read, [] { shellEvents.writeDataCallbackFail(); }, 1, failure},
             {"no answer to the write", read, silence, 30, failure},
             {"a failed read", [] { shellEvents.readDataFailCallback(); }, {}, 0, failure},
             {"a missing document",
              [] { shellEvents.readDataFailNoDocCallback("TruckDoc_3"); },
              {},
              0,
              failure},
             {"no answer", silence, {}, 30, failure},
             {"offline", [this] { shell.online = false; }, {}, 11, failure},
         }) {
        SCOPED_TRACE(one.name);
        const double start = stage.seconds();
        openSyncPopup(screen);
        EXPECT_FALSE(takesTaps());
        one.toRead();
        if (one.toWrite) stage.run(1), one.toWrite();
        ASSERT_TRUE(stage.runUntil([&] { return textOn(screen, one.outcome); }, 40));
        EXPECT_NEAR(stage.seconds() - start, one.seconds, .2);
        EXPECT_EQ(asked().back(), one.toWrite ? "write all ann" : "read all ann");
        stage.run(1.1f);
        EXPECT_TRUE(takesTaps());
    }
}

TEST_F(Sync, TheCoverStaysWhileDocumentsKeepComing) {
    auto* cover = create<SyncCover>();
    screen.add(cover);
    EXPECT_TRUE(takesTaps());
    cover->expectFirstRead();
    EXPECT_FALSE(takesTaps());
    // If no document arrives, the cover has to be gone after 5.1 s.
    stage.run(5.1f);
    EXPECT_TRUE(takesTaps()) << "no read began";

    // Each document starts the 30 s afresh: the second comes after 20, the cover still stands 29
    // later, 49 after the first, and is gone 1.1 after that.
    cover->expectFirstRead();
    arrives({"GlobalData"});
    stage.run(20);
    arrives({"TruckDoc_1"});
    stage.run(29);
    EXPECT_TRUE(textOn(screen, "Sync In Progress..."));
    EXPECT_FALSE(takesTaps());
    stage.run(1.1f);
    EXPECT_FALSE(textOn(screen, "Sync In Progress..."));
    EXPECT_TRUE(takesTaps());
}

}  // namespace game
