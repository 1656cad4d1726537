// The screens beside the road into a kitchen, reached by taps from a cold start.
#include "session.h"
#include "state/balances.h"
#include "state/daily_challenges.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_progress.h"
#include "ui/popup.h"
#include "ui/recorded_audio.h"

namespace game {

// Each test begins as a new player on the title and moves by taps. The helpers wait after each
// step so that a screen has come before the next button is looked up.
struct Menus : testing::Test, Session {
    static constexpr auto close = "NewCommonCloseButton.png", settings = "NewSidePanel_Setting.png";

    void taps(std::initializer_list<std::string_view> buttons) {
        for (std::string_view button : buttons) {
            tap(button);
            stage.run(2);
        }
    }
    // The predicate accepts the first popup it is given, so one shown popup of whatever kind is
    // enough.
    bool anyPopup() {
        return firstShown<Popup>(*stage.scene(), [](const Popup&) { return true; });
    }
    // Counts bought steps, not levels: items at levels 3, 1 and 0 add 2, 0 and 0. The max keeps an
    // item at level 0 from taking one off the sum.
    static int upgrades() {  // in the first truck
        int sum = 0;
        for (int id = 1; id <= 8; ++id)
            for (int item : {500 + id, 1000 + id}) sum += std::max(getItemLevel(36, item) - 1, 0);
        return sum;
    }
    // Wins levels until the reached level is the wanted number, so 2 means one win for a new
    // player. The last result stays open, and callers tap "Great" themselves.
    void cookUpToLevel(int number) {  // from the title to the result of the level before
        toTheTrucks();
        while (getReachLevel(36) < number) {
            // From the second round on, the last result still covers the way. Its "Great" leads to
            // the hub, which may open the truck by itself, so intoBreakfast is needed only when
            // "PLAY" is not there.
            if (find("Great")) taps({"Great"});
            if (!find("PLAY")) intoBreakfast();
            ASSERT_NO_FATAL_FAILURE(play());
            ASSERT_NO_FATAL_FAILURE(win());
        }
    }
    // Builds a new hub over the same saved state, which is how a test sees what a further visit
    // offers.
    void enterHubAgain() {
        stage.replace(doors.hub());
        stage.run(1.5f);
    }
};

TEST_F(Menus, EveryButtonLeadsSomewhereAndBack) {
    // Buttons to tap, what must then be seen, and the buttons that must leave no popup open.
    // Without a third entry the common close button is the way back.
    struct Trip {
        std::vector<std::string_view> there;
        std::string_view sight;
        std::vector<std::string_view> back{close};
    };
    const auto travel = [this](const Trip& trip) {
        SCOPED_TRACE(trip.sight);
        for (auto button : trip.there) taps({button});
        EXPECT_TRUE(find(trip.sight));
        for (auto button : trip.back) taps({button});
        EXPECT_FALSE(anyPopup());
    };
    stage.run(2);
    // This trip starts on the title, so it has to come before toTheTrucks. The others start on the
    // hub, each where the one before it ended.
    travel({{"Support"}, "Join"});
    toTheTrucks();
    for (const Trip& trip : std::initializer_list<Trip>{
             {{settings}, "SETTING"},
             {{settings, "Rate Us", "Rate Us"}, "DO YOU LIKE THE GAME?", {"Complain", close}},
             {{"NewSidePanel_Multi.png"}, "LANGUAGE"},
             {{"NewSidePanel_DailyChallenge.png"}, "NEW_DCPopup.png"},
             {{"NewSidePanel_Booster.png"}, "New_BoosterPopup.png", {close, "UI_Com_Close.png"}},
             {{"NewTheme_Spinner_1.png"}, "SpinPopupNew.png"},
             {{"NEW_ThumbHappy.png"}, "HAPPINESS GOALS"},
             {{"TruckSelection_Truck_New_35_Disable.png"}, "Not Enough Keys"},
             {{"TruckSelection_Truck_New_35_Disable.png", "Find Keys"}, "PLAY", {"UI_Com_Close.png"}},
             {{"NewSidePanel_Arrow.png", "NewSidePanel_Arrow.png", settings}, "SETTING"},
         })
        travel(trip);
}

TEST_F(Menus, ANewPlayerBuysHisFirstUpgradeInTheStartPopup) {
    ASSERT_NO_FATAL_FAILURE(cookUpToLevel(2));
    // Read while the result is open, when the win is already paid, so the later difference in
    // coins is the price of the upgrade alone.
    const int before = upgrades(), coins = getCoin(), diamonds = getDiamond();
    taps({"Great", "SSLSTabIcon2.png", "UPGRADE"});
    EXPECT_EQ(upgrades(), before + 1);
    EXPECT_LT(getCoin(), coins);
    EXPECT_EQ(getDiamond(), diamonds) << "what he has earned is enough";
}

TEST_F(Menus, ANewPlayerWhoFollowsTheLessonBuysADishAndAMachine) {
    const auto openUpgrades = [this] {
        // Opens the screen directly over the level's result, which stays beneath it. That is why
        // "Great" can still be tapped at the end.
        doors.upgradeScreen(*stage.scene());
        stage.run(2);
    };
    ASSERT_NO_FATAL_FAILURE(cookUpToLevel(5));
    const int before = upgrades();
    openUpgrades();
    taps({"New_UPButton.png"});
    stage.run(1);
    EXPECT_EQ(upgrades(), before + 1);
    EXPECT_TRUE(find("Now let's have a look at the Appliances."));
    taps({"Machine", "New_UPButton.png"});
    EXPECT_EQ(upgrades(), before + 2);

    taps({close});
    // The same screen is opened a second time because only a repeated visit can show whether the
    // lesson returns.
    openUpgrades();
    EXPECT_FALSE(find("New_UPButton.png")) << "the lesson is given once";
    taps({close, "Great"});
    EXPECT_TRUE(find("NewTheme_Home.png"));
}

TEST_F(Menus, AHappinessGoalPaysOnceAndOnlyForItsWholeTime) {
    toTheTrucks();
    const int coins = getCoin();
    taps({"NEW_ThumbHappy.png", "Ready"});
    // Goes by position, not by name. After it 32 seconds bring no coins, and "Ready" can be tapped
    // again.
    stage.tap({735, 435});
    stage.run(32);
    EXPECT_EQ(getCoin(), coins);

    taps({"Ready"});
    // With the two seconds that taps waits, ten have passed since "Ready", which is too early for
    // pay. The next 24 make it 34.
    stage.run(8);
    EXPECT_EQ(getCoin(), coins);
    stage.run(24);
    taps({close, "NEW_ThumbHappy.png", "Done"});
    // As long a wait again after "Done" must add nothing to the 100 coins.
    stage.run(32);
    EXPECT_EQ(getCoin(), coins + 100);
    EXPECT_EQ(getDailyChallengeValue(CoinsEarned), 100);
}

TEST_F(Menus, AnotherLanguageIsKeptAndLeadsToTheTitle) {
    toTheTrucks();
    taps({"NewSidePanel_Multi.png"});
    stage.run(1);
    // Two languages are chosen in turn, and the later one counts: its 2 is both the stored number
    // and the end of the title picture's name.
    taps({"LanguageName_0.png", "LanguageName_2.png"});
    EXPECT_EQ(getInt(keys::language), 2);
    EXPECT_TRUE(find("New_TitleMultiAndroid_2.png"));
}

TEST_F(Menus, SettingsTurnTheMusicOffAndFollowTheAccount) {
    const auto& mixer = RecordedAudio::on(stage);
    toTheTrucks();
    taps({settings});
    // The sliders are tapped by position. This tap must silence the music and leave the effects
    // on.
    stage.tap({375.5f, 430});
    EXPECT_FALSE(audio.music);
    EXPECT_TRUE(audio.effects);
    stage.tap({665, 430});  // the middle of the other slider
    EXPECT_EQ(mixer.tuneVolume, 0);
    EXPECT_NEAR(mixer.effectsVolume, .5f, .02f);

    taps({"Sync Progress"});
    // The tap only asks the shell. The player counts as signed in once the two events below have
    // been heard in a frame.
    EXPECT_EQ(shell.count("signIn"), 1);
    shellEvents.GetSignedInAccountName("cook");
    shellEvents.SignInSuccessfully();
    stage.run(.1f);
    EXPECT_TRUE(find("cook") && find("Sign Out"));

    stage.files().replaceAll(PACKS "/shipped");  // or there is nothing to download
    // The second tap comes while the download runs, and must not start a sync.
    taps({"Download All", "Sync Progress"});
    EXPECT_TRUE(find("Downloading ..."));
    EXPECT_FALSE(find("Sync In Progress..."));
    // Clearing the flag by hand plays the end of the download. The button is still away after 2.5
    // seconds and back within two more, so between 2.5 and 4.5.
    online.isDownloadStart = false;
    EXPECT_FALSE(appears("Download All", 2.5f));
    EXPECT_TRUE(appears("Download All", 2));
}

TEST_F(Menus, TheHubTellsOfANewVersionOnceAndMayInsist) {
    shell.newVersion = true;
    toTheTrucks();
    taps({"Nope!"});
    enterHubAgain();
    EXPECT_FALSE(anyPopup());

    // With the saved mark cleared the hub offers the version again, this time without a way to
    // decline. Even "Update" leaves the popup standing.
    setBool(keys::updateOffered, false);
    online.isCloseBtnHide = true;
    enterHubAgain();
    EXPECT_FALSE(find("Nope!"));
    taps({"Update"});
    EXPECT_TRUE(shell.calls.back().starts_with("openUrl"));
    EXPECT_TRUE(anyPopup());
}

TEST_F(Menus, TheGiftComesAfterItsVideo) {
    toTheTrucks();
    taps({"NewTheme_FreeGift.png"});
    EXPECT_FALSE(anyPopup());
    // The tap on the gift opened no popup. Only the report of a watched video brings the button to
    // claim it.
    shell.watchVideo();
    EXPECT_TRUE(appears("DV_ClaimBTN.png", 1));
}

TEST_F(Menus, TheDailyRewardComesOnceAfterALevelFromTheSecondDayOn) {
    toTheTrucks();
    intoBreakfast();
    play();
    win();
    taps({"Great"});
    stage.run(1);
    EXPECT_TRUE(find("PLAY"));
    taps({"UI_Com_Close.png"});

    // The capture reads the old clock once, before it is replaced; a lambda that asked stage.now()
    // itself would call itself without end. The new clock stands still 25 hours on, more than a
    // day, so the date has changed at whatever hour the test began.
    stage.now = [tomorrow = stage.now() + 25 * 3600] { return tomorrow; };
    taps({"NewTheme_Home.png"});
    toTheTrucks();
    EXPECT_TRUE(find("PLAY")) << "his truck, and no reward before the day's first level";
    play();
    win();
    taps({"Great"});
    EXPECT_TRUE(anyPopup());
    EXPECT_FALSE(find("PLAY"));
    // A second visit on the same day shows the truck again, with no reward over it.
    enterHubAgain();
    EXPECT_TRUE(find("PLAY"));
}

TEST_F(Menus, ARatingIsAskedOfAPleasedPlayerUntilHeSaysNoMore) {
    toTheTrucks();
    const auto afterFifteenWins = [this] {
        // Set anew before each visit, so that a missing question is due to the stars or the ticked
        // box and not to the count.
        hubHandOver.RateusPopupCounter = 15;
        enterHubAgain();
    };
    setReachLevel(36, 2);
    setNumberOfStar(36, 1, 2);
    afterFifteenWins();
    EXPECT_EQ(shell.count("InAppReviewOpen"), 0);

    // Two stars on the last level played brought no question; three bring the phone's own review.
    setNumberOfStar(36, 1, 3);
    afterFifteenWins();
    EXPECT_EQ(shell.count("InAppReviewOpen"), 1);
    afterFifteenWins();
    // Closed without the box, the question may come again. Closed with the box ticked, it must
    // not.
    taps({close});
    afterFifteenWins();
    taps({"RateUsBox.png", close});
    afterFifteenWins();
    EXPECT_FALSE(anyPopup());
}

}  // namespace game
