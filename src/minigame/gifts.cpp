/*
 * Holds the mini game's gifts and pays them out. Each row serves both the payment, with its kind,
 * amount and booster, and the gift box, with its picture, place and scales, so a changed amount
 * shows in both.
 */
#include "minigame/gifts.h"

#include "state/balances.h"
#include "state/boosters.h"
#include "state/cooldowns.h"

namespace game {

using enum GiftItem::Kind;

// clang-format off
const std::array<Gift, 5> miniGameGifts{{
    { 1, {{Boosters,      3, PatienceRefuel, "NEW2_BP_PatienceRefueled.png",    {571, 490}}}},
    { 3, {{Coins,       500, {},             "IMG_Item_0_3.png",                {571, 490}}}},
    { 6, {{Boosters,      1, ExtraTime,      "BP_ExtraTime.png",                {481, 460}},
          {FreeMinutes,  15, {},             "New_ShopScreen_BasketButton.png", {661, 460}, 2}}},
    {10, {{Diamonds,    100, {},             "IMG_Item_1_0.png",                {571, 490}}}},
    {15, {{Boosters,      3, AutoServe,      "NEW2_BP_AutoServe.png",           {410, 567}},
          {Boosters,      5, PatienceBomb,   "NEW2_BP_PatienceBomb.png",        {551, 567}},
          {Boosters,      4, PatienceRefuel, "NEW2_BP_PatienceRefueled.png",    {718, 569}},
          {Boosters,      1, NoBurning,      "NEW2_BP_NoBurning.png",           {350, 467}, .6f, 1.4f},
          {Boosters,      1, ExtraChance,    "BP_ExtraChance.png",              {485, 474}},
          {Boosters,      1, ExtraCustomer,  "BP_ExtraCustomer.png",            {633, 473}},
          {FreeMinutes,  30, {},             "New_ShopScreen_BasketButton.png", {805, 474}, 1.5f, .7f}}},
}};
// clang-format on

void give(const Gift& gift) {
    // Nothing here remembers what was paid, so a second call pays again; the caller has to see to
    // it that a gift is given once. The gift of level 6 adds one ExtraTime and then starts 15
    // minutes of free energy.
    for (const GiftItem& item : gift.items) {
        // A new kind needs its own case, or it would be shown in the box and never paid.
        switch (item.kind) {
            case Boosters: addBooster(item.booster, item.amount); break;
            case Coins: INCCoin(item.amount); break;
            case Diamonds: INCDiamond(item.amount); break;
            case FreeMinutes: startFreeEnergy(item.amount); break;
        }
    }
}

}  // namespace game
