/*
 * Fills a scrolling column with the icons of the other games, in a new random order for each
 * popup. addMoreGames lays them out from the top down, and iconOf gives each its tap, which opens
 * the store page, and its endless wiggle.
 */
#include "services/more_games.h"

#include "services/links.h"
#include "shell/platform_shell.h"
#include "ui/sound.h"

namespace game {

namespace {

// Stand-ins: whoever publishes the game puts his own here.
struct OtherGame {
    const char *icon, *package;
};
constexpr std::array<OtherGame, 7> otherGames{{
    {"MoreGamesIconButton1.png", "example.game1"},
    {"MoreGamesIconButton2.png", "example.game2"},
    {"MoreGamesIconButton6.png", "example.game6"},
    {"MoreGamesIconButton4.png", "example.game4"},
    {"MoreGamesIconButton5.png", "example.game5"},
    {"MoreGamesIconButton7.png", "example.game7"},
    {"MoreGamesIconButton8.png", "example.game8"},
}};

Button* iconOf(const OtherGame& other) {
    auto* icon = create<Button>(other.icon);
    icon->on = [package = other.package](Button&, Button::Event event) {
        if (event != Button::Event::Ended) return;
        ButtonSound();
        shell().openUrl(std::string(links::otherGame) + package);
    };
    // Drawn once for each icon, so each keeps its own rhythm and they don't all turn together.
    const float rest = stage().random().between(2.f, 4.f);
    icon->run(forever(seq(wait(rest), turnTo(.15f, -5), turnTo(.15f, 5), turnTo(.15f, 0))));
    return icon;
}

}  // namespace

void addMoreGames(Node& popup, float x) {
    // Seven icons at 114 each make 798, of which the window shows 440.
    constexpr Size window{100, 440}, whole{window.w, 114 * otherGames.size()};
    auto* column = create<ScrollView>(window);
    column->pos = {x, 150};
    column->setInner(whole);
    popup.add(column);

    // The table is constant, so a copy is shuffled.
    auto shuffled = otherGames;
    stage().random().shuffle(shuffled);
    Vec2 at{whole.w / 2, whole.h - 52};
    for (const OtherGame& other : shuffled) {
        Button* icon = iconOf(other);
        icon->pos = at;
        column->addInner(icon);
        at.y -= icon->size().h + 20;
    }
    // Starts 100 away from its rest and returns half a second later, a movement that shows the
    // column can be scrolled.
    column->scrollTo(100);
    column->once("to the top", .5f, [column] { column->scrollTo(0, 1); });
}

}  // namespace game
