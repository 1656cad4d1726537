/*
 * Hangs a badge with the owned number on a picture and reads the stock again on a repeating timer,
 * so whoever changes it needn't tell the badge.
 */
#include "rewards/booster_stock.h"

#include "state/boosters.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

void addBoosterStock(Node& picture, int booster, Vec2 at) {
    auto* badge = createMSSprite(picture, "New_BoosterContBG.png", at);
    auto* count = addPlainLabel(*badge, "", badge->size().middle() + Vec2{-1, 2},
                                {.font = Latinotype, .size = 30, .box = {40, 30}});
    const auto recount = [count, booster] { count->set(std::to_string(getBooster(booster))); };
    recount();
    count->every("recount", 0, recount);
}

}  // namespace game
