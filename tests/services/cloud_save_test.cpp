// What goes to the cloud and when, and what the game takes from there.
#include <climits>

#include "services/cloud_documents.h"
#include "services/signed_in.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/truck_progress.h"

namespace game {

using CloudSave = SignedIn;

TEST_F(CloudSave, DocumentsKeepTheFormThatPlayersHave) {
    const CloudDocument global = shellEvents.globalDocument(), breakfast = shellEvents.truckDocument(36);
    EXPECT_EQ(global.name + " " + breakfast.name, "GlobalData TruckDoc_36");
    // Fifteen fixed keys come first, then one lock for each truck, so TruckLock_1 stands at place
    // 15.
    ASSERT_EQ(global.keys.size(), 15u + TotalTruckInGame);
    ASSERT_EQ(breakfast.keys.size(), 127u);
    EXPECT_EQ(shellEvents.truckDocument(35).values.size(), 132u);
    EXPECT_EQ(shellEvents.truckDocument(28).values.size(), 137u);
    EXPECT_EQ(global.values[0], 200);

    // Values belong to keys by their place. Places 2 to 31 hold the thirty levels, the items begin
    // at 32, and the key states fill the last thirty, 97 to 126.
    const auto at = [](const CloudDocument& document, std::initializer_list<size_t> places) {
        Calls names;
        for (size_t place : places) names.push_back(document.keys[place]);
        return names;
    };
    EXPECT_EQ(at(global, {0, 1, 2, 3, 4, 5, 14, 15, 14 + TotalTruckInGame}),
              (Calls{"GameCoin", "GameDiamond", "GameTools", "DifficultyMode", "UDHowManyTruckUnlock_",
                     "Power_Counter_5000", "Power_Counter_5009", "TruckLock_1",
                     key("TruckLock_%d", TotalTruckInGame)}));
    // The names are compared to the letter, with the space in "Achievement_ 0Claimed". A changed
    // spelling would no longer find what players have stored.
    EXPECT_EQ(
        at(breakfast, {0, 1, 2, 32, 47, 96, 126}),
        (Calls{"TruckLock_36", "setReachLevel_36", "Truck_36_Level_1", "ItemLevel_36_501",
               "FoodTruck36Achievement_ 0Claimed", "24Achievement_Progress_36", "LevelKeyAnimState36_30"}));
}

TEST_F(CloudSave, EachKeyEndsAtTheLargerValueThatItCanHave) {
    struct Case {
        const char *document, *key;
        int local, cloud, result;
    };
    // The larger value wins, but within the range of its key: a lock ends at 1, stars at 3, an
    // item at 4, the reached level at 30. An item at -1 stays there when the cloud says 0. Keys
    // foreign to the document and documents of unknown trucks change nothing.
    for (const auto& [document, name, local, told, result] : std::initializer_list<Case>{
             {"GlobalData", "GameCoin", 700, 500, 700},
             {"GlobalData", "GameCoin", 700, 900, 900},
             {"GlobalData", "GameDiamond", 0, INT_MAX, 1'000'000'000},
             {"GlobalData", "TruckLock_5", 0, 7, 1},
             {"TruckDoc_36", "ItemLevel_36_501", -1, 2, 2},
             {"TruckDoc_36", "ItemLevel_36_501", -1, 0, -1},
             {"TruckDoc_36", "ItemLevel_36_501", 1, 9, 4},
             {"TruckDoc_36", "Truck_36_Level_2", 1, 50, 3},
             {"TruckDoc_36", "setReachLevel_36", 1, 31, 30},
             {"TruckDoc_36", "GameCoin", 1, 2, 1},  // not this document's
             {"TruckDoc_99", "TruckLock_99", 0, 1, 0},
             {"GlobalData", "LanguageID", 0, 99, 0},
         }) {
        setInt(name, local);
        arrives({document, {name}, {told}});
        EXPECT_EQ(getInt(name), result) << name << " " << told;
    }
    // A document that was turned away leaves no mark under its own name either.
    EXPECT_FALSE(getBool("TruckDoc_99"));

    // Two keys arrive with one value. The first is merged and the second keeps its 100.
    arrives({"GlobalData", {"GameCoin", "GameTools"}, {5000}});
    EXPECT_EQ(getCoin(), 5000) << "as far as there are values";
    EXPECT_EQ(getTools(), 100);
}

TEST_F(CloudSave, OfAnotherAccountOnlyScoresAreKept) {
    arrives({"TruckDoc_5", {"TruckLock_5"}, {1}}, "bob");
    // Ann is signed in, so bob's truck document must neither reach her save nor be kept among his
    // scores.
    EXPECT_FALSE(getTruckLock(5) || getBool("TruckDoc_5") || getInt(scoreKey("bob", "TruckLock_5")));
    arrives({"Truck_5_ScoreDoc", {"best", "two\nlines"}, {12, 13}}, "bob");
    EXPECT_EQ(getInt(scoreKey("bob", "best")), 12);
    // A key with a line break is dropped, while the other score of the same document is kept.
    EXPECT_FALSE(stage.settings().has(scoreKey("bob", "two\nlines")));
    // Account and key joined plainly would read TruckLock_5, the name of a real lock. scoreKey has
    // to keep the two apart.
    arrives({"Truck_5_ScoreDoc", {"5"}, {1}}, "TruckLock");
    EXPECT_FALSE(getTruckLock(5)) << "whatever he calls himself";
}

TEST_F(CloudSave, NothingIsWrittenBeforeItWasReadOrFoundMissing) {
    // Nothing is known of the cloud yet, so saving asks for the global document instead of writing
    // over it.
    saveToCloud(35);
    EXPECT_EQ(asked(), Calls{"read ann GlobalData"});

    // The answer that a document doesn't exist frees it for writing. isFirstSpin is no document,
    // so the same answer must not set a value of that name.
    for (auto* name : {"GlobalData", "TruckDoc_35", "isFirstSpin"})
        shellEvents.readDataFailNoDocCallback(name);
    stage.step(0);
    saveToCloud(35);
    EXPECT_EQ(asked(), (Calls{"write ann GlobalData", "write ann TruckDoc_35"}));
    EXPECT_FALSE(getBool("isFirstSpin"));

    shellEvents.SignOutSuccessfully();
    stage.step(0);
    // With nobody signed in, neither saving nor reading may reach the shell.
    saveToCloud(35);
    readAllData();
    EXPECT_EQ(asked(), Calls{});
}

TEST_F(CloudSave, AnAnswerForWhoeverSignedOutOpensNoDocumentOfTheNextPlayer) {
    const auto missing = [&] {
        for (auto* document : {"GlobalData", "TruckDoc_35"}) shellEvents.readDataFailNoDocCallback(document);
        stage.step(0);
    };
    getGlobalData();
    getTruckData(35);
    signInAs("bob");
    // asked() hands over the calls so far and forgets them, so this call clears the list.
    asked();
    // The answers carry no account. They belong to ann's questions and must not count as word
    // about bob's documents, which are therefore read and not written.
    missing();  // of ann's
    saveToCloud(35);
    EXPECT_EQ(asked(), (Calls{"read bob GlobalData", "read bob TruckDoc_35", "read bob GlobalData"}));
    missing();  // of his own
    saveToCloud(35);
    EXPECT_EQ(asked(), (Calls{"write bob GlobalData", "write bob TruckDoc_35"}));

    readAllData();
    signInAs("cleo");
    asked();
    // The end of bob's reading arrives after cleo has signed in and must not mark her data as
    // complete.
    shellEvents.readDataAllDoneCallback();  // bob's
    stage.step(0);
    EXPECT_FALSE(cloud.isDataReadAllDone);
    EXPECT_EQ(asked(), Calls{"read all cleo"});
}

TEST_F(CloudSave, OnlyTheFirstMergeOfAnAccountReadsAll) {
    arrives({"GlobalData"});
    // The second merge and the one of a truck ask for nothing more, so a single "read all" is
    // sent.
    arrives({"GlobalData"});
    arrives({"TruckDoc_35"});
    EXPECT_EQ(asked(), Calls{"read all ann"});
    EXPECT_TRUE(cloud.isDataSyncFirstTime);

    // The same account signs in again and what was read still counts, so the truck is written at
    // once. For bob, below, it starts afresh.
    signInAs("ann");
    SaveTruckData(35);
    EXPECT_EQ(asked(), Calls{"write ann TruckDoc_35"});

    signInAs("bob");
    saveToCloud(35);
    arrives({"GlobalData"}, "bob");
    EXPECT_EQ(asked(), (Calls{"read bob GlobalData", "read all bob"}))
        << "his documents are not written unread";
}

TEST_F(CloudSave, ATruckIsReadOnceButAskedForAgainUntilThereIsAnAnswer) {
    // True means that an answer is worth waiting for. The second call still repeats the question,
    // as none has come, but returns false; after the answer no further question goes out.
    EXPECT_TRUE(readTruckOnce(35));
    EXPECT_FALSE(readTruckOnce(35)) << "not worth waiting for";
    EXPECT_EQ(asked(), (Calls{"read ann TruckDoc_35", "read ann TruckDoc_35"}));
    arrives({"TruckDoc_35"});
    EXPECT_FALSE(readTruckOnce(35));
    EXPECT_EQ(asked(), Calls{});
}

TEST_F(CloudSave, AllThatAFrameSpendsIsSavedOnceAfterwards) {
    arrives({"GlobalData"});
    // Income alone triggers no save; spending does.
    INCCoin(5);
    stage.step(0);
    EXPECT_TRUE(shell.written.empty());

    // Two payments in one frame make one document, written after both, so its values match the
    // balances as they are now.
    DECDiamond(4);
    DECCoin(50);
    stage.step(0);
    ASSERT_EQ(shell.written.size(), 1u);
    EXPECT_EQ(shell.written[0].values, globalPlan().filled().values);

    decBooster(AutoServe, 1);
    stage.step(0);
    EXPECT_EQ(shell.written.size(), 2u);
}

TEST_F(CloudSave, TheFirstRiseOfAReachedLevelHasTheKeysCheckedAgain) {
    for (const auto& [reached, checkedAgain] : {std::pair{5, true}, {7, false}}) {
        // Set anew for each round. The mark belongs to the running truck, although the document
        // that arrives is that of truck 12.
        UpdateKeyChangeUserDefault(level.RunningTruck, true);
        // The rise to 5 clears the mark, so the keys are checked again. The later rise to 7 is
        // merged too but leaves the mark alone.
        arrives({"TruckDoc_12", {"setReachLevel_12"}, {reached}});
        EXPECT_EQ(getReachLevel(12), reached);
        EXPECT_EQ(KeyChangeUserDefault(level.RunningTruck), !checkedAgain);
    }
}

}  // namespace game
