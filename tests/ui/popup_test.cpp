// Popups under honest taps and hasty ones.
#include "ui/popup.h"

#include <gtest/gtest.h>

#include "new_process.h"
#include "seen.h"
#include "shell/test_shell.h"
#include "state/shell_answers.h"
#include "ui/insufficient_screen.h"
#include "ui/reward_flags.h"

using namespace game;

namespace {

// Two buttons share the point {300, 300}: the lid comes first and wins while it is locked,
// otherwise the tap falls through to buy. Each action adds its word to done, so the string shows
// both the order and the number of actions.
struct Offer : Popup {
    std::string done;
    bool locked = true;
    MSSprite *buy = nullptr, *close = nullptr;

    bool init() override {
        button("Lid.png", {300, 300}, {.after = 0, .when = [this] { return locked; }},
               [this] { done += "lid "; });
        buy = button("Buy.png", {300, 300}, {}, [this] { done += "buy "; });
        // A lifted button acts when the finger leaves, not when it lands.
        button("Drop.png", {600, 300}, {.after = 0, .lifted = true}, [this] { done += "drop "; });
        button("Ghost.png", {800, 300}, {.after = 0}, [this] { done += "ghost "; })->visible = false;
        close = closeButton({776, 472});
        return true;
    }
};

// The listener on the scene claims and counts each touch that gets past the popup. A count of 0
// therefore proves that the popup kept them all.
struct Popups : testing::Test, NewProcess {
    TestShell shell;
    Stage stage{{.seed = 7}};
    Scene* scene = create<Scene>();
    int tapsBehind = 0;

    Popups() {
        hearShell();
        scene->listen(TouchListener{.began = [this](const Touch&) { return ++tapsBehind > 0; }});
        stage.replace(scene);
        stage.step(0);
    }
};

}  // namespace

TEST_F(Popups, TheFirstRuleThatFitsActsOnceHoweverOftenItIsTapped) {
    auto* offer = openOver<Offer>(*scene);
    stage.tap(Vec2{300, 300});
    EXPECT_EQ(offer->done, "") << "it is still opening";
    stage.run(.5f);

    stage.tap(Vec2{300, 300});
    EXPECT_EQ(offer->done, "lid ");
    offer->locked = false;
    // Buy has no delay of its own set to 0, so it acts only after a while. Until then the first
    // tap holds the popup: four more taps and the close button change nothing, and the word
    // appears once.
    for (int i = 0; i < 5; ++i) stage.tap(Vec2{300, 300});
    stage.tap(*offer->close);
    EXPECT_EQ(offer->done, "lid ");
    stage.run(.5f);
    EXPECT_EQ(offer->done, "lid buy ");

    stage.touchBegan({600, 300});
    stage.run(.1f);
    EXPECT_EQ(offer->done, "lid buy ");
    stage.touchEnded({600, 300});
    stage.tap(Vec2{800, 300});
    EXPECT_EQ(offer->done, "lid buy drop ");
    EXPECT_EQ(tapsBehind, 0);
}

TEST_F(Popups, ClosingLetsTheScreenBelowHearAgain) {
    auto* offer = openOver<Offer>(*scene);
    // The reference becomes empty when the popup is gone, which the plain pointer cannot tell. The
    // two taps after back use that pointer while no time has passed, so the popup is still there.
    const Ref<Offer> here = offer;
    stage.run(.5f);
    stage.back();
    stage.tap(*offer->close);
    stage.tap(*offer->buy);
    stage.run(.6f);
    EXPECT_FALSE(here);
    stage.tap(Vec2{300, 300});
    EXPECT_EQ(tapsBehind, 1);
}

TEST_F(Popups, WhoCannotPayFindsTheShop) {
    std::vector<RewardKind> visited;
    doors.shop = [&](Node& over, RewardKind kind) {
        EXPECT_EQ(&over, scene);
        visited.push_back(kind);
    };
    for (RewardKind kind : {RewardCoins, RewardDiamonds, RewardEnergy}) {
        // Each popup is tapped twice but may open the shop once. The door gets the scene and not
        // the popup, as the popup itself goes away.
        const Ref<InsufficientScreen> popup = openOver<InsufficientScreen>(*scene, kind);
        stage.run(.5f);
        const Node* store = pictureOn(*scene, "ExitPopupNo.png");
        stage.tap(*store);
        stage.tap(*store);
        stage.run(.4f);
        EXPECT_FALSE(popup);
    }
    EXPECT_EQ(visited, (std::vector{RewardCoins, RewardDiamonds, RewardEnergy}));
}

TEST_F(Popups, AVideoPaysOnceAndIsNotLostWithItsScreen) {
    int paid = 0;
    const auto askFrom = [&](Node& screen) {
        rewardFlags::ask(screen, "BoosterPurchaseVideo", [&] { ++paid; });
    };
    auto* offer = openOver<Offer>(*scene);
    askFrom(*offer);
    shell.closeVideo();
    stage.run(.1f);
    EXPECT_EQ(paid, 0);
    askFrom(*offer);
    shell.watchVideo();
    stage.run(.1f);
    EXPECT_EQ(paid, 1);

    // The screen goes before its video ends, so the callback is not run and the reward is kept.
    // The next screen that asks for the same reward is paid at once, without a fourth video.
    askFrom(*offer);
    offer->remove();
    shell.watchVideo();
    stage.run(.1f);
    EXPECT_EQ(paid, 1);
    askFrom(*openOver<Offer>(*scene));
    EXPECT_EQ(paid, 2);
    EXPECT_EQ(shell.count("showVideoAd"), 3);

    int errorsShown = 0;
    doors.videoError = [&] { ++errorsShown; };
    shell.videoReady = false;
    askFrom(*scene);
    EXPECT_EQ(errorsShown, 1);
}
