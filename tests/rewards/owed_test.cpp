// What a video has earned is there at the next start, whenever the game was closed.
#include "rewards/at_rewards.h"
#include "services/direct_reward.h"

namespace game {

using Owed = AtRewards;

TEST_F(Owed, TheHubsGiftIsPaidOnceForEachVideo) {
    // Each case closes the game at another point, and gifts counts the videos watched by then, the
    // one that led here included.
    const struct {
        const char* closed;
        std::function<void()> before;
        int gifts;
    } cases[]{
        {"before Claim", [] {}, 1},
        {"after Claim", [this] { press("Claim"); }, 1},
        {"during the second video", [this] { press("Claim & Watch"); }, 1},
        {"at its end", [this] { press("Claim & Watch"), watchVideoAndBeKilled(); }, 2},
        {"before the second Claim", [this] { press("Claim & Watch"), watchVideo(); }, 2},
    };
    for (const auto& [closed, before, gifts] : cases) {
        // Read anew for each case, as the earlier cases' diamonds stay.
        const Wealth had;
        openDirectReward(*hub);
        stage.run(1.1f);
        before();
        // The first start pays the debt, and the second shows that it was struck off.
        for (int start = 0; start < 2; ++start) {
            startGame();
            EXPECT_EQ(Wealth(), had.plus(RewardDiamonds, gifts * getDirectVideoReward())) << closed;
        }
    }
}

}  // namespace game
