// Picking bowls.
#include "rewards/daily_reward.h"

#include "rewards/at_rewards.h"

namespace game {

// Opens the bowls and picks by place, judging a pick by the balances before and after it.
struct DailyReward : AtRewards {
    void open() {
        openDailyReward(*hub);
        pressAt(first);  // too early
        stage.run(3);
    }
    // True: it paid, and just what the bowl shows.
    bool pick(Vec2 place) {
        // Default construction reads the balances of this moment, so this is a snapshot.
        const Wealth before;
        pressAt(place);
        for (int item = 0; item < 6; ++item) {
            // The pictures come in pairs for each kind, hence item / 2: numbers 1 and 2 are coins,
            // 3 and 4 the next kind.
            const Node* inside = sees(format("DailyRewards_Bowl_Item_New_%d.png", item + 1));
            if (!inside || !isTapped(inside->parent(), place)) continue;
            const Label* amount = pictureOn(*inside->parent(), "DR_ScorePanel.png")->find<Label>();
            if (Wealth() == before.plus(RewardKind(RewardCoins + item / 2), std::stoi(amount->text())))
                return true;
        }
        // No bowl explains the tap, so nothing may have been paid. A wrong amount fails here and
        // not only as a false result.
        EXPECT_EQ(Wealth(), before);
        return false;
    }
    static constexpr Vec2 first{262, 420}, second{861, 260}, third{561, 420};
};

TEST_F(DailyReward, OnePickIsFreeAndAVideoBuysOneMore) {
    open();
    EXPECT_TRUE(pick(first));
    EXPECT_FALSE(pick(second));
    stage.run(2.5f);
    press("Watch Ad To Pick Another");
    watchVideo();
    EXPECT_FALSE(pick(first));
    EXPECT_TRUE(pick(second));
    stage.run(3);
    EXPECT_FALSE(sees("Watch Ad To Pick Another"));
    EXPECT_FALSE(pick(third));

    const Wealth before;
    press("Miss Out");
    stage.run(3);
    EXPECT_EQ(Wealth(), before);
    EXPECT_FALSE(popupIsOpen());
    EXPECT_TRUE(barTakesTaps());
}

TEST_F(DailyReward, APickThatWasBoughtAndNeverMadeComesAfterTheNextFreeOne) {
    open();
    pick(first);
    stage.run(3);
    press("Watch Ad To Pick Another");
    watchVideo();
    // Closed between the video and the pick, so the pick can only come from what was stored.
    startGame();

    openDailyReward(*hub);
    stage.run(1);
    EXPECT_FALSE(sees("Pick Any One")) << "while all bowls stand open";
    stage.run(2.5f);
    // The day's free pick goes first, the bought one second, and the third finds nothing left.
    EXPECT_TRUE(pick(first));
    EXPECT_TRUE(pick(second));
    EXPECT_FALSE(pick(third));
    press("Common_CloseNew.png");
    EXPECT_FALSE(popupIsOpen());
}

}  // namespace game
