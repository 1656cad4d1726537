#include "rewards/owed.h"

#include "rewards/booster_confirmation.h"
#include "rewards/shop.h"
#include "rewards/spin_wheel.h"

namespace game {

void payWhatIsOwed(const Node& screen) {
    payWheelPrize(screen);
    payBoosterVideo();
    for (RewardKind kind : {RewardCoins, RewardDiamonds, RewardEnergy}) payShopVideo(kind, screen);
}

}  // namespace game
