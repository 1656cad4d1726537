// What a phone's app tells the game and asks of it, from threads of its own.
#include <sstream>
#include <utility>

#include "app/phone/phone.h"
#include "services/cloud_documents.h"
#include "services/cloud_save.h"
#include "state/account.h"
#include "state/keys.h"
#include "state/shell_answers.h"
#include "state/truck_list.h"

namespace game {

using eng::format, eng::stage;

template <class T>
static std::string listed(const std::vector<T>& all) {
    std::ostringstream list;
    // The first exchange hands out the empty text and each later one a comma: 1, 2, 3 becomes
    // "1,2,3", and an empty list gives an empty text.
    for (const char* comma = ""; const T& one : all) list << std::exchange(comma, ",") << one;
    return list.str();
}

// Both ends of a range belong to it. For LevelHardness 60 is kept, 59 and 76 become 65, and "
// +75.9" is read as 75. The number 2^32 + 60 would turn into 60 if it were cut to 32 bits, so it
// must give 65 too.
TEST_F(Phone, ATunedNumberOutsideItsRangeIsItsFallback) {
    struct Row {
        std::string native, key;
        int lowest, highest, fallback;
    };
    // The native and the key it writes can differ in name, as in the first row. A fallback need
    // not lie in its range: UpgradePriceChange falls back to 0, below its lowest 1.
    for (const auto& [native, name, lowest, highest, fallback] : std::initializer_list<Row>{
             {"LevelHardness", "Level_Hardness", 60, 75, 65},
             {"IncreseDiamond", "diamond_increase", 1, 200, 50},
             {"CustomerPatienceInc", "CustomerPatienceInc", 1, 300, 25},
             {"TimeDifficulty", "Time_Difficulty", 1, 7, 4},
             {"UpgradePriceChange", "UpgradePriceChange", 1, 999, 0},
             {"StarPercentage", "StarPercentage", 50, 90, 70},
             {"IntertialTime", "IntertialTime", 2, 3599, 420},
             {"CustPatience", "RemoteCustPatience", 16, 99, 34},
             {"CustSpeedStart", "RemoteCustStartSpeed", 2, 19, 6},
             {"CustSpeedEnd", "RemoteCustEndSpeed", 2, 19, 4},
         })
        for (const auto& [told, stored] : std::initializer_list<std::pair<std::string, int>>{
                 {format("%d", lowest - 1), fallback},
                 {format("%d", lowest), lowest},
                 {format("%d", highest + 1), fallback},
                 {format(" +%d.9", highest), highest},
                 {format("%lld", (1ll << 32) + lowest), fallback},
                 {"abc", fallback},
                 {"null", fallback},
             }) {
            // No row expects -1, so a value that was never written can't pass for a right one.
            setInt(name, -1);
            tell(native + "|" + told);
            EXPECT_EQ(getInt(name), stored) << native << " " << told;
        }
    // The last text told for each row was "null", so the running game must hold the fallbacks as
    // well as the store.
    EXPECT_EQ(online.Time_Difficulty, 4);
    EXPECT_EQ(online.StarPercentage, 70);
}

// The rows build on one another. Each condition must be false before its frame, so a row that
// switches something on comes before the one that switches it off, and the sign-in before the
// sign-out. Out of range, 250 percent is held at 100, while 4294967346, which is 2^32 + 50, counts
// as 0 and not as 50.
TEST_F(Phone, EachAnswerTakesEffectInTheNextFrameAndNoSooner) {
    // Names the reward that the getReward row then finds granted.
    ASSERT_TRUE(showVideoAd("Gift"));
    // Gives DownloadFinishCallback something to clear; otherwise its condition would hold too
    // early.
    online.isDownloadStart = true;
    // clang-format off
    for (const auto& [line, holds] : std::initializer_list<std::pair<const char*, bool (*)()>>{
        {"PauseView",                   [] { return stage().paused(); }},
        {"getReward",                   [] { return getBool("Gift"); }},
        {"ResumeView",                  [] { return !stage().paused(); }},
        {"BannerAdShowFlag",            [] { return online.BannerAdDisplay; }},
        {"BannerAdHideFlag",            [] { return !online.BannerAdDisplay; }},
        {"GetCurrentVersion|2.1",       [] { return online.CurrentVersion == "2.1"; }},
        {"GetCurrentVersion|null",      [] { return online.CurrentVersion.empty(); }},
        {"ForcefullyUpdate|1",          [] { return online.isCloseBtnHide; }},
        {"ForcefullyUpdate|no",         [] { return !online.isCloseBtnHide; }},
        {"ForcefullyUpdate|-2",         [] { return online.isCloseBtnHide; }},
        {"ForcefullyUpdate|99999999999999999999",
                                        [] { return !online.isCloseBtnHide; }},
        {"getDownloadPercentage|250",   [] { return online.DW_Percentage == 100; }},
        {"getDownloadPercentage|4294967346",
                                        [] { return online.DW_Percentage == 0; }},
        {"downloadFIleSuccess|TruckResources5.zip",
                                        [] { return getBool("TruckResources5.zip") && getBool(keys::packArrived); }},
        {"DownloadFinishCallback",      [] { return !online.isDownloadStart; }},
        {"downLoadCancelCallback|true", [] { return online.isDownloadCancel; }},
        {"downLoadCancelCallback|false",[] { return !online.isDownloadCancel; }},
        {"GetSignedInAccountName|Zoë🍔", [] { return online.UserID == "Zoë🍔"; }},
        {"SignInSuccessfully",          [] { return online.isSignIn && online.isSignIn_OutCalled; }},
        {"readDataFailCallback",        [] { return cloud.isDataRecoverFail; }},
        {"readDataFailNoDocCallback|GlobalData",
                                        [] { return cloud.isDataRecoverFailNoDoc && cloud.getGlobalDataOnce; }},
        {"readDataAllDoneCallback",     [] { return cloud.isDataReadAllDone; }},
        {"writeDataCallbackDone",       [] { return cloud.isWriteDataDone; }},
        {"writeDataCallbackFail",       [] { return cloud.isWriteDataFail; }},
        {"SignOutSuccessfully",         [] { return !online.isSignIn && online.UserID.empty(); }},
    }) {
        // clang-format on
        run(line);
        EXPECT_FALSE(holds()) << line;
        // A frame of no length is enough to hear the answer, so no time needs to pass.
        run("frame|0");
        EXPECT_TRUE(holds()) << line;
    }
    for (auto* unused : {"getMorePath|null", "isMoreAppShowFromService|true", "SigninSetupDone",
                         "videoFailCallback", "ScaleMyView"})
        tell(unused);  // they are there
}

TEST_F(Phone, AMountedFolderIsTheOnlyOneThatIsSearched) {
    // Found among the game's own files as long as no folder is mounted. The same question gets a
    // no further down.
    EXPECT_EQ(run("isSoundFIleExist|sounds.tsv"), "true");
    // None of these is a folder that can be mounted, and a refusal must leave the mark unset.
    for (auto* refused : {"null", "example", "/no/such/folder"}) tell(format("getMountFilePath|%s", refused));
    EXPECT_FALSE(getBool("isObbLoaded"));

    // The folder of the Java classes serves here because it surely exists and holds a file known
    // by name.
    tell("getMountFilePath|" CLASSES);
    EXPECT_TRUE(getBool("isObbLoaded"));
    EXPECT_EQ(run("isSoundFIleExist|example/food_trucks/Script.class"), "true");
    EXPECT_EQ(run("isSoundFIleExist|sounds.tsv"), "false");
    EXPECT_EQ(run("isSoundFIleExist|null"), "false");
}

// Keys and values travel as two separate lists that are matched by place alone, so a changed order
// would put values under the wrong keys. That is why the names are spelled out here one by one.
TEST_F(Phone, TheAppIsToldTheDocumentsInTheirOrder) {
    std::string global = "GameCoin,GameDiamond,GameTools,DifficultyMode,UDHowManyTruckUnlock_";
    for (int id = 5000; id <= 5009; ++id) global += format(",Power_Counter_%d", id);
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) global += format(",TruckLock_%d", truck);
    EXPECT_EQ(run("getGlobalDocumentName") + ":" + run("getGlobalKeyName"), "GlobalData:" + global);
    // A new player's 200 coins, 10 diamonds and 100 tools stand first, in the order of the keys
    // above.
    EXPECT_TRUE(run("getGlobalKeyValue").starts_with("200,10,100,1,"));

    std::string breakfast = "TruckLock_36,setReachLevel_36";
    for (int number = 1; number <= 30; ++number) breakfast += format(",Truck_36_Level_%d", number);
    for (int item = 501; item <= 508; ++item) breakfast += format(",ItemLevel_36_%d", item);
    for (int item = 1001; item <= 1007; ++item) breakfast += format(",ItemLevel_36_%d", item);
    // The space after the underscore is part of the key and has to stay, since the texts are
    // compared letter by letter.
    for (int id = 0; id < 25; ++id)
        breakfast += format(",FoodTruck36Achievement_ %dClaimed,%dAchievement_Progress_36", id, id);
    for (int number = 1; number <= 30; ++number) breakfast += format(",LevelKeyAnimState36_%d", number);
    EXPECT_EQ(run("getKeyName|36"), breakfast);

    ASSERT_EQ(run("getTotalTrucksNum"), std::to_string(TotalTruckInGame));
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) {
        const auto ask = [&](const char* native) { return run(format("%s|%d", native, truck)); };
        // For every truck the natives must agree with the document that the game's own plan fills
        // from the saved state.
        const CloudDocument document = truckPlan(truck).filled();
        EXPECT_EQ(ask("getTruckDocumentName"), format("TruckDoc_%d", truck));
        EXPECT_EQ(ask("getKeyName") + ask("getKeyValue"), listed(document.keys) + listed(document.values));
        EXPECT_EQ(ask("getTruckScoreDocumentName"), format("Truck_%d_ScoreDoc", truck));
        // The score document has a name but neither keys nor values.
        EXPECT_EQ(ask("getScoreKeyName") + ask("getScoreKeyValue"), "");
    }
    // Numbers that belong to no truck, below and above the range, get an empty text.
    for (auto* none : {"getKeyName|0", "getKeyValue|99", "getTruckDocumentName|-1"}) EXPECT_EQ(run(none), "");
}

TEST_F(Phone, WhatWasReadIsMergedAndPublishedAtOnce) {
    signIn("ann");
    tell("LoadData");
    EXPECT_EQ(calls(), "activity.readDataFromDocument|ann|GlobalData|" + run("getGlobalKeyName"));
    // The cloud's 900 coins replace the 200 at hand, but its smaller numbers do not lower the 10
    // diamonds and 100 tools. A key called "null" among the others does no harm.
    tell("readDataCallback|ann|GlobalData|GameCoin,null,GameDiamond,GameTools|900,5,3");
    EXPECT_TRUE(run("getGlobalKeyValue").starts_with("900,10,100,"));
    // Only after the global document has come does the game ask for all the others.
    EXPECT_EQ(calls(), "activity.readDataFromAllDocument|ann");
    tell("readDataCallback|null|null|null|null");

    const auto loaded = [] { return run("checkTruckLoadedOnce|36") + run("checkTruckScoreLoadedOnce|36"); };
    EXPECT_EQ(loaded(), "falsefalse");
    // All the truck's keys arrive with just three values. These fill the first three places, and
    // the fourth stays 0. The one document settles both questions asked by loaded.
    tell("readDataCallback|ann|TruckDoc_36|" + run("getKeyName|36") + "|1,7,3");
    EXPECT_EQ(loaded(), "truetrue");
    EXPECT_TRUE(run("getKeyValue|36").starts_with("1,7,3,0,"));
    signIn("bob");
    // What was loaded for ann does not count for bob, whose documents must be read afresh.
    EXPECT_EQ(loaded(), "falsefalse");
}

TEST_F(Phone, WhatWasPlayedIsPublishedSoonAndBeforeAllIsWritten) {
    setInt(keys::stars(36, 1), 2);
    // As many frames as there are trucks are enough for the change to reach the published text.
    for (int frames = 0; frames < TotalTruckInGame; ++frames) run("frame|0");
    EXPECT_TRUE(run("getKeyValue|36").starts_with("1,1,2,"));

    signIn("ann");
    setInt(keys::stars(36, 1), 3);
    // No frame runs between the new star and this call, so the 3 can be in what is sent only if
    // writeAllData publishes first.
    writeAllData();
    EXPECT_TRUE(calls().starts_with("activity.addDataToDocumentAll|ann|1,1,3,"));
}

TEST_F(Phone, NothingIsLostWhenManyThreadsCallWhileFramesRun) {
    // Four threads tell a hundred scores each, under keys of their own. All 400 must be there
    // afterwards, each with its own number.
    EXPECT_EQ(run("storm|4|100"), "");
    for (int rival = 0; rival < 4; ++rival)
        for (int score = 1; score <= 100; ++score)
            ASSERT_EQ(getInt(scoreKey(format("rival%d", rival), format("s%d", score))), score);
}

}  // namespace game
