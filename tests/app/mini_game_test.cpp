// The mini game as the hub offers it.
#include "minigame/mini_game_player.h"
#include "minigame/progress.h"
#include "session.h"
#include "state/boosters.h"
#include "state/keys.h"

namespace game {

struct MiniGameAtHub : testing::Test, Session {
    std::time_t moment = 1773489600;  // in the middle of a month

    MiniGameAtHub() {
        // Set before the hub is opened. The clock reads moment at each call, so a test moves time
        // by adding to it.
        stage.now = [this] { return moment; };
        toTheTrucks();
    }
    void press(std::string_view what) {
        tap(what);
        stage.run(1.1f);
    }
};

TEST_F(MiniGameAtHub, LeadsFromTheButtonToTheFirstGiftAndBack) {
    const int refuels = getBooster(PatienceRefuel);
    press("MG_Button1.png");
    press("MGS_PlayBtn.png");
    press("Skip");
    serveAll();
    EXPECT_TRUE(appears("X3", 2));
    EXPECT_TRUE(appears("Rewards  1/5", 5));
    setInt(keys::reopenTruck, 1);
    press("PLAY AGAIN");
    EXPECT_FALSE(find("UI_Com_Close.png")) << "his truck would cover it";
    EXPECT_TRUE(find("MG_Button1.png") && find("27") && find("40"));
    // The first gift is three of this booster, counted from what the player had at the start.
    EXPECT_EQ(getBooster(PatienceRefuel), refuels + 3);
    press("MGS_Close.png");
    EXPECT_FALSE(find("Serve Atleast"));
}

TEST_F(MiniGameAtHub, IsOfferedForTwelveHours) {
    EXPECT_TRUE(find("12:00:00"));
    // Twelve hours are 43200 seconds; 43139 of them pass here, which leaves 61, shown as "01:01".
    moment += 12 * 3600 - 61;
    EXPECT_TRUE(appears("01:01", 1.1f));
    // Looked up while the offer still stands, because after its end the button must no longer be
    // found.
    const Node& button = *find("MG_Button1.png");
    moment += 61;
    stage.run(1.1f);
    stage.tap(button);
    EXPECT_FALSE(appears("Serve Atleast", 1) || find("MG_Button1.png"));
}

TEST_F(MiniGameAtHub, IsGoneWithTheLastGift) {
    // Books every win directly, without playing, so that the new hub has no gift left to offer.
    for (int won = 0; won < MiniGameTotalLevels; ++won) bookMiniGameWin();
    reopenMiniGameAtHub();
    stage.replace(doors.hub());
    EXPECT_FALSE(appears("Serve Atleast", 1) || find("MG_Button1.png"));
}

}  // namespace game
