// From launch through levels and back, by taps alone.
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include "folder.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "player/reached_level.h"
#include "session.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "state/truck_progress.h"

namespace game {

struct Road : testing::Test, Session {};

TEST_F(Road, FirstDonut) {
    toTheTrucks();
    EXPECT_EQ(std::tuple(getCoin(), getDiamond(), getTools()), std::tuple(200, 10, 100));
    EXPECT_FALSE(find("PLAY"));
    intoBreakfast();
    EXPECT_EQ(std::tuple(level.RunningTruck, level.WhichLevel, level.WhichSubLevel), std::tuple(36, 1, 1));
    EXPECT_EQ(hint.SelectedHintActivity, 503);
    play();
    EXPECT_EQ(getTools(), 100);

    std::vector<int> steps;
    ASSERT_TRUE(cooks(
        [&] {
            const auto* lesson = FoodTruckBase::running()->hintLayer();
            // The condition is asked again and again, so a step is noted only when it changes: 53,
            // 53, 17, 1 gives 53, 17, 1.
            if (lesson && lesson->visible && (steps.empty() || steps.back() != lesson->getCurrentHint())) {
                steps.push_back(lesson->getCurrentHint());
                tap("CommonSettingMenu.png");
                EXPECT_FALSE(find("Exit")) << "a lesson takes all taps for itself";
            }
            return getBool("IsHintDoneForActivity_503_Truck_36");
        },
        30));
    EXPECT_EQ(steps, (std::vector{53, 17, 1}));
    win();
    // The first win adds 55 coins and one diamond to the 200 and 10 of the start, and costs no
    // tools.
    EXPECT_EQ(std::tuple(getCoin(), getDiamond(), getTools()), std::tuple(255, 11, 100));
    EXPECT_EQ(getNumberOfStar(36, 1), 1);
    EXPECT_EQ(getReachLevel(36), 2);
    EXPECT_EQ(getAchiveKeysOfAllTruck(), 1);
    tap("Great");
    ASSERT_TRUE(appears("TruckSelection_Truck_New_36.png", 1));
    EXPECT_TRUE(find("255"));
    EXPECT_TRUE(appears("PLAY", .5f));
    stage.run(1.5f);
    tap("UI_Com_Close.png");
    tap("NewTheme_Home.png");
    toTheTrucks();
    EXPECT_TRUE(find("PLAY")) << "the hub opens his truck at every visit";
}

TEST_F(Road, NobodyServed) {
    reachLevel(36, 4, 1);
    setBool(keys::patienceTaught, true);
    toTheTrucks();
    intoBreakfast();
    EXPECT_TRUE(find("Level 4-1"));
    play();

    ASSERT_TRUE(appears("Add 3 more customers?", 150));
    // Five customers have come and none was served. "OK" uses up the booster at hand and lets
    // three more in, hence the 8 further down.
    EXPECT_EQ(FoodTruckBase::running()->topPanel->customersEntered, 5);
    stage.run(.5f);
    tap("OK");
    EXPECT_EQ(getBooster(ExtraCustomer), 0);
    ASSERT_TRUE(stage.runUntil([&] { return !find("OK"); }, 1));

    ASSERT_TRUE(appears("Add 3 more customers?", 100));
    EXPECT_EQ(FoodTruckBase::running()->topPanel->customersEntered, 8);
    stage.run(.5f);
    // With no booster left the offer costs 50 diamonds. The player has 10, so it is refused and
    // nothing is taken.
    tap("50");
    EXPECT_TRUE(appears("Insufficient Diamond", 1));
    EXPECT_EQ(getDiamond(), 10);

    stage.run(.5f);
    stage.tap({776, 472});  // closes this one
    stage.run(.6f);
    tap("NewCommonCloseButton.png");
    ASSERT_TRUE(appears("Replay", 3));
    // The lost level costs five of the 100 tools, where a won one cost none.
    EXPECT_EQ(getTools(), 95);
    EXPECT_EQ(getInt(keys::lossesInARow), 1);
    EXPECT_EQ(getNumberOfStar(36, 4), 0);
    stage.run(2.5f);
    tap("Replay");
    EXPECT_TRUE(appears("PLAY", 1));
}

// ---- Interruptions ----

TEST_F(Road, StandsStillInTheBackground) {
    toTheTrucks();
    app.background();
    const double left = stage.seconds();
    stage.run(5);
    // Tapped while the game is in the background. The truck must not open then, nor later when the
    // game returns.
    tap("TruckSelection_Truck_New_36.png");
    EXPECT_EQ(stage.seconds(), left);
    app.foreground();
    stage.run(1);
    EXPECT_FALSE(find("PLAY"));
    intoBreakfast();
}

// What a player would miss after a crash. As plain numbers it can be sent through a pipe byte by
// byte.
struct Possessions {
    int coins, diamonds, stars, keys;
    bool operator==(const Possessions&) const = default;
    static Possessions now() {
        int stars = 0;
        for (int truck : TruckSequence)
            for (int number = 1; number <= getReachLevel(truck); ++number)
                stars += getNumberOfStar(truck, number);
        return {getCoin(), getDiamond(), stars, getAchiveKeysOfAllTruck()};
    }
};

// The child wins a level, starts the next and kills itself in the middle of it; the parent then
// opens the same home. SIGKILL leaves no chance to save on the way out, so only what was stored
// before can be found.
TEST(KilledInALevel, TheGameHasWhatTheHubShowedBefore) {
    const TemporaryFolder home;
    int pipe[2];
    ASSERT_EQ(::pipe(pipe), 0);
    // Forked before the parent has a game of its own, so the two never hold the store at the same
    // time.
    const pid_t child = fork();
    if (child == 0) {
        Session game({.seed = 7, .home = home});
        game.toTheTrucks();
        game.intoBreakfast();
        game.play();
        game.win();
        game.tap("Great");
        game.appears("PLAY", 2);
        const auto shown = Possessions::now();
        game.play();
        // Waits until the second level has earned coins, which must not appear among the
        // possessions found later.
        game.cooks([] { return FoodTruckBase::running()->topPanel->earnCoin > 0; }, 60);
        // If the write falls short the child exits normally, and the parent's check for a signal
        // fails.
        if (write(pipe[1], &shown, sizeof shown) == sizeof shown) raise(SIGKILL);
        _exit(1);
    }
    int end = 0;
    waitpid(child, &end, 0);
    ASSERT_TRUE(WIFSIGNALED(end));
    Possessions shown{};
    ASSERT_EQ(read(pipe[0], &shown, sizeof shown), ssize_t(sizeof shown));
    // Fixed numbers, so that two equally empty states can't pass as equal.
    EXPECT_EQ(shown, (Possessions{255, 11, 1, 1}));

    Session game({.seed = 7, .home = home});
    game.toTheTrucks();
    EXPECT_EQ(Possessions::now(), shown);
}

}  // namespace game
