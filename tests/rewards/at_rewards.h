// A new player on a screen that has nothing but a top bar, with videos that the test plays.
#pragma once
#include "rewards/owed.h"
#include "rewards/shop.h"
#include "shell/test_shell.h"
#include "state/balances.h"
#include "state/keys.h"
#include "state/new_player.h"
#include "state/shell_answers.h"
#include "state/start_of_day.h"
#include "ui/popup.h"
#include "ui/seen.h"
#include "ui/top_bar.h"

namespace game {

struct BareHub : Layer, TopBarHost {
    bool init() override { return add(create<TopPanel>(), 101), true; }
    TopPanel* topBar() const override { return find<TopPanel>(); }
};

struct Wealth {
    int coins = getCoin(), diamonds = getDiamond(), energy = getTools();
    Wealth plus(RewardKind kind, int amount) const {
        Wealth more = *this;
        (kind == RewardCoins ? more.coins : kind == RewardDiamonds ? more.diamonds : more.energy) += amount;
        return more;
    }
    bool operator==(const Wealth&) const = default;
    friend void PrintTo(const Wealth& w, std::ostream* out) {
        *out << w.coins << " coins, " << w.diamonds << " diamonds, " << w.energy << " energy";
    }
};

struct AtRewards : NewPlayer {
    TestShell shell;
    BareHub* hub = nullptr;

    AtRewards() { startGame(); }
    void startGame() {  // whatever was open is gone, as after a kill
        startAgain();
        hearShell();
        LoadFromInit();
        doors.shop = openShop;
        auto* scene = create<Scene>();
        payWhatIsOwed(*scene);
        scene->add(hub = create<BareHub>());
        stage.pause(true);  // no last frame for what was open
        stage.replace(scene);
        stage.step(0);
        stage.pause(false);
    }

    Node* sees(std::string_view what) {  // a picture or a text
        if (Node* picture = pictureOn(*hub, what)) return picture;
        return textOn(*hub, what);
    }
    void press(std::string_view what) {
        SCOPED_TRACE(what);
        tap(sees(what));
    }
    void pressAt(Vec2 place) {
        stage.tap(place);
        stage.run(.6f);
    }
    void watchVideo() {
        ASSERT_TRUE(stage.paused()) << "no video was asked for";
        shell.watchVideo();
        stage.run(.6f);
    }
    void closeVideo() {
        shell.closeVideo();
        stage.run(.6f);
    }
    void watchVideoAndBeKilled() {  // before any screen hears of it
        ASSERT_TRUE(stage.paused());
        shellEvents.getReward();
        stage.step(0);
        startGame();
    }
    bool popupIsOpen() const { return hub->find<Popup>(); }
    bool barTakesTaps() const { return !hub->topBar()->buttons().empty(); }
};

}  // namespace game
