// Somebody who taps at random, and the way home from wherever that leads him.
#include <cstdlib>
#include <random>

#include "play/character.h"
#include "play/pa_top_panel.h"
#include "player/reached_level.h"
#include "session.h"
#include "state/balances.h"
#include "state/keys.h"
#include "trucks/trucks.h"
#include "ui/tap_layer.h"

namespace game {

struct Wanderer : testing::Test, Session {
    struct Target {
        Vec2 at;
        std::string_view picture;
    };
    std::vector<Target> targets;  // what takes taps now, the frontmost last

    void add(const Node& node) {
        const auto* sprite = dynamic_cast<const Sprite*>(&node);
        targets.push_back({node.toWorld(node.size().middle()),
                           sprite && sprite->frame() ? std::string_view(sprite->frame()->name) : ""});
    }
    void look(const Node& node) {
        if (const auto* layer = dynamic_cast<const TapLayer*>(&node)) {
            if (layer->coversAllBelow()) targets.clear();
            for (const Node* button : layer->buttons()) add(*button);
        }
        if (const auto* button = dynamic_cast<const Button*>(&node); button && button->enabled()) add(node);
        if (const auto* kitchen = dynamic_cast<const FoodTruckBase*>(&node)) {
            for (const Spot* spot : kitchen->spots()) add(*spot);
            for (const Character* guest : kitchen->customers()) add(*guest->orderBubble);
        }
        const bool isPanel = dynamic_cast<const PATopPanel*>(node.parent());
        if (isPanel && dynamic_cast<const MSSprite*>(&node)) add(node);
        for (const Node* child : node.children())
            if (child->visible) look(*child);
    }
    void look() {
        targets.clear();
        look(*stage.scene());
    }

    void tapQuickly(Vec2 at) {  // a fifth of a second on a slow device
        stage.touchBegan(at);
        stage.step(.05f);
        stage.touchEnded(at);
        for (int i = 0; i < 3; ++i) stage.step(.05f);
    }

    // Closes what is open, leaves the kitchen, goes home.
    void goTowardsTitle() {
        constexpr std::string_view ways[]{"UI_Com_Close.png",
                                          "Common_CloseNew.png",
                                          "NewCommonCloseButton.png",
                                          "New2NextLvlCmplt.png",
                                          "NEW_ExitYes.png",
                                          "NoBigButton.png",
                                          "CommonSettingMenu.png",
                                          "NewTheme_Home.png",
                                          "MGS_Close.png",
                                          "NewSkipDummy.png",
                                          "VE_OKBTN.png",
                                          "DV_ClaimBTN.png",
                                          "SSExtjobBTN.png",
                                          "New_UPButton.png",
                                          "Spin_Collect.png",
                                          "DailyRewards_Bowl_BackNew.png",
                                          "New_DC_BigGiftMainPanelOK.png"};
        if (stage.paused()) shell.closeVideo();
        look();
        const auto leadsOut = [&](const Target& target) {
            return std::ranges::count(ways, target.picture) > 0;
        };
        const auto way = std::ranges::find_if(targets.rbegin(), targets.rend(), leadsOut);
        const auto* kitchen = FoodTruckBase::running();
        if (kitchen && !kitchen->tagged(OverlayPopupTag) && kitchen->lessonRuns())
            cooks([=] { return !kitchen->lessonRuns(); }, 20);
        else if (way != targets.rend())
            tapQuickly(way->at);
        else
            tapQuickly({1100, 320});
    }
};

TEST_F(Wanderer, BreaksNothingAndFindsHome) {
    const char* given = std::getenv("SEED");
    const uint32_t seed = given ? uint32_t(std::atoll(given)) : std::random_device()();
    std::printf("SEED=%u\n", seed);
    SCOPED_TRACE(seed);
    Random random(seed);
    stage.random() = Random(seed);
    stage.now = [this, start = stage.now()] { return start + std::time_t(stage.seconds()); };
    int truck = 0;
    while (!hasKitchen(truck)) truck = random.between(1, TotalTruckInGame);
    reachLevel(truck, random.between(1, 30), random.between(1, 3));
    setBool(keys::truckConfigured(truck), true);
    setInt(keys::energy, 1000);
    setInt(keys::coins, 5000);

    for (int tap = 0; tap < 10000; ++tap) {
        if (stage.paused()) random.between(0, 1) ? shell.watchVideo() : shell.closeVideo();
        const auto [w, h] = stage.design();
        Vec2 at{random.between(0.f, w), random.between(0.f, h)};
        look();
        if (random.between(0, 1) && !targets.empty())
            at = targets[size_t(random.between(0, int(targets.size()) - 1))].at;
        if (random.between(0, 19) == 0) stage.key(Key::Back);
        tapQuickly(at);
        ASSERT_GE(getCoin(), 0) << tap;
        ASSERT_GE(getDiamond(), 0) << tap;
        ASSERT_GE(getTools(), 0) << tap;
    }

    const double start = stage.seconds();  // a run of the mini game has to be sat out
    while (!find("New_Mainplay_button.png") && stage.seconds() < start + 200) goTowardsTitle();
    EXPECT_TRUE(find("New_Mainplay_button.png"));
}

}  // namespace game
