/*
 * Offers two free rewards, each in a box of its own, both built from one table. A tap only asks
 * rewardFlags for the video's placement and pays nothing yet. The update looks for placements that
 * have been flagged and then pays the row's amount, so asking and paying meet only in the
 * placement's name.
 */
#include "screens/start_popup/videos_page.h"

#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

struct FreeVideo {
    const char *title, *picture, *placement;
    RewardKind kind;
    int amount;
    float x;
};
// The index of a row is also its index in pictures_, which has room for two, so a third row needs
// a larger array there.
static constexpr FreeVideo videos[] = {
    {"Coin", "SOC_WatchAd_CoinIcon.png", "WatchAdFreeCoin", RewardCoins, 100, 494},
    {"Diamond", "SOC_WatchAd_DiamondIcon.png", "WatchAdFreeDiamond", RewardDiamonds, 5, 764},
};

bool VideosPage::init() {
    for (size_t i = 0; i < std::size(videos); ++i) {
        const FreeVideo& video = videos[i];
        auto* box = createMSSprite(*this, "SOC_WatchAd_Popup.png", {video.x, 353});
        box->scale = {.9f, .9f};
        const auto [width, height] = box->size();
        addLabel(*box, video.title, {width / 2, height - 18}, boldText(29, {150, 30}));

        auto* picture = pictures_[i] = createMSSprite(*box, video.picture, {width / 2, height / 2 + 15});
        const Vec2 corner{picture->size().w, 10};
        addPlainLabel(*picture, format("X%d", video.amount), corner,
                      {.font = Bernhardt,
                       .size = 35,
                       .colour = {255, 242, 64},
                       .box = {70, 35},
                       .outline = {190, 0, 0},
                       .outlineWidth = 3});
        auto* watch = createMSSprite(*box, "SOC_WatchAd_BTN.png", {width / 2, 45});
        // The tap can hold a reference to the row, as the table is static and outlives the page.
        onTap(*watch, {.after = .4f, .lifted = true}, [&video] { rewardFlags::ask(video.placement); });
    }
    updates(true);
    return true;
}

void VideosPage::update(float) {
    for (size_t i = 0; i < std::size(videos); ++i) {
        if (!rewardFlags::take(videos[i].placement)) continue;
        purse::earn(videos[i].kind, videos[i].amount, *pictures_[i]);
        ignoreTaps(2);  // while the icons fly
    }
}

}  // namespace game
