/*
 * Asks each source of rewards in turn to pay; the wheel and the shop do nothing if they owe
 * nothing.
 */
#include "rewards/owed.h"

#include "rewards/booster_confirmation.h"
#include "rewards/shop.h"
#include "rewards/spin_wheel.h"
#include "services/direct_reward.h"

namespace game {

void payWhatIsOwed(const Node& screen) {
    payWheelPrize(screen);
    payBoosterVideo();
    payDirectReward(screen);
    for (RewardKind kind : {RewardCoins, RewardDiamonds, RewardEnergy}) payShopVideo(kind, screen);
}

}  // namespace game
