// The popups around videos, and the column of other games.
#include <set>

#include "services/auto_video.h"
#include "services/direct_reward.h"
#include "services/more_games.h"
#include "services/video_error.h"
#include "shell/test_shell.h"
#include "state/balances.h"
#include "state/new_player.h"
#include "state/shell_answers.h"
#include "ui/popup.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"
#include "ui/seen.h"
#include "ui/top_bar.h"

namespace game {

namespace {

// Tests the popups that offer a video for a reward, and the icons that open other games' pages, on
// a layer with a top bar. TestShell notes requests such as showVideoAd, and the tests answer with
// watchVideo or closeVideo, then compare the balance with the one taken before. The stage's clock
// is moved on by hand, so a countdown can be stopped just short of its end.
struct Screen : Layer, TopBarHost {
    TopPanel* bar = create<TopPanel>();
    Screen() { add(bar, 101); }
    TopPanel* topBar() const override { return bar; }
};

struct Videos : NewPlayer {
    TestShell shell;
    Screen* screen = nullptr;

    Videos() {
        hearShell();
        doors.videoError = openVideoError;
        stage.replace(sceneWith<Screen>());
        stage.step(0);
        screen = stage.scene()->find<Screen>();
    }
    void watch() {
        shell.watchVideo();
        stage.run(1.1f);
    }
};

}  // namespace

TEST_F(Videos, TheOfferCountsDownStartsAVideoAndPaysWhereNoBarIs) {
    for (const auto& [kind, amount, title] :
         {std::tuple{RewardCoins, 200, "Short on Coins?"}, {RewardDiamonds, 3, "Short on Diamonds?"}}) {
        const int before = purse::balance(kind);
        shell.calls.clear();
        openAutoVideo(*stage.scene(), kind);
        stage.run(1.4f);
        const auto* offer = stage.scene()->find<Popup>();
        EXPECT_TRUE(textOn(*offer, title) && textOn(*offer, "5"));
        // The count reads 5 after 1.4 s and 0 after 6.4; the video is asked for a moment later, by
        // 6.6. The next test skips at 6.4, inside that gap.
        stage.run(5);
        EXPECT_TRUE(textOn(*offer, "0"));
        EXPECT_EQ(shell.count("showVideoAd"), 0);
        stage.run(.2f);
        EXPECT_EQ(shell.count("showVideoAd"), 1);
        watch();
        EXPECT_EQ(purse::balance(kind), before + amount);
        EXPECT_FALSE(stage.scene()->find<Popup>());
    }
}

TEST_F(Videos, AnOfferThatIsSkippedInTheLastMomentShowsNoVideo) {
    openAutoVideo(*screen, RewardCoins);
    stage.run(6.4f);
    tap("Skip ad");
    EXPECT_FALSE(screen->find<Popup>());
    EXPECT_EQ(shell.count("showVideoAd"), 0);
}

TEST_F(Videos, WithoutAVideoOneErrorStandsOverTheOffer) {
    shell.online = false;
    openAutoVideo(*screen, RewardCoins);
    stage.run(10);
    EXPECT_FALSE(rewardFlags::ask("Another"));
    // This tap must hit the error and leave the offer standing; once OK has closed the error, the
    // same tap closes the offer.
    tap("Skip ad");
    EXPECT_TRUE(screen->find<Popup>()) << "the error takes all taps";
    tap("OK");
    EXPECT_FALSE(textOn(*stage.scene(), "Or Check internet"));
    tap("Skip ad");
    EXPECT_FALSE(screen->find<Popup>());
}

TEST_F(Videos, TheGiftPaysOnceAndOnceMoreForASecondVideo) {
    enum Second { NotAsked, Closed, Watched };
    int shopVisits = 0;
    doors.shop = [&](Node&, RewardKind) { ++shopVisits; };
    for (const Second second : {NotAsked, Closed, Watched}) {
        const int before = getDiamond();
        openDirectReward(*screen);
        stage.run(1.1f);
        const int gift = getDirectVideoReward();
        EXPECT_TRUE(textOn(*screen, "X2") || textOn(*screen, "X3"));
        // The popup must keep this tap from the bar's plus button. After the loop the same tap
        // does open the shop, which shows that it was aimed at a working button.
        tap(pictureOn(*screen, "TopPanel_PlusNew.png"));
        if (second != NotAsked) {
            tap("Claim & Watch");
            // The first gift is paid at once, before the video ends. With a gift of 5, a round
            // comes to 10 if the video was watched and to 5 if it was closed or not asked for.
            EXPECT_EQ(getDiamond(), before + gift);
            second == Watched ? shell.watchVideo() : shell.closeVideo();
            stage.run(.1f);
        }
        const Node* claim = textOn(*screen, "Claim");
        // Two taps in a row on Claim must count as one.
        stage.tap(*claim);
        tap(claim);
        stage.run(.2f);
        EXPECT_EQ(getDiamond(), before + (second == Watched ? 2 : 1) * gift);
        EXPECT_FALSE(screen->find<Popup>());
    }
    EXPECT_EQ(shopVisits, 0);
    tap(pictureOn(*screen, "TopPanel_PlusNew.png"));
    EXPECT_EQ(shopVisits, 1);
}

TEST_F(Videos, EachOtherGameOpensItsOwnPage) {
    addMoreGames(*screen);
    stage.run(2);
    auto* column = screen->find<ScrollView>();
    std::set<std::string> pages;
    for (Node* icon : column->inner()->children()) {
        // An icon whose middle is out of view has to be scrolled in before the tap.
        if (!column->showsPoint(icon->toWorld(icon->size().middle()))) column->scrollTo(100);
        tap(icon);
        const std::string& picture = dynamic_cast<Sprite&>(*icon).frame()->name;
        EXPECT_TRUE(shell.calls.back().starts_with("openUrl https://"));
        // The address ends in the character before the picture's dot, so a picture named x3.png
        // has to open one that ends in 3.
        EXPECT_EQ(shell.calls.back().back(), picture[picture.find('.') - 1]);
        pages.insert(shell.calls.back());
    }
    EXPECT_EQ(pages.size(), 7u);
}

}  // namespace game
