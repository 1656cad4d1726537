// The game in a desktop window.
#include <algorithm>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <exception>
#include <filesystem>
#include <string_view>
#include <utility>

#include "app/game_application.h"
#include "engine/sdl/sdl_audio.h"
#include "engine/sdl/window.h"
#include "engine/stage.h"
#include "shell/desktop_shell.h"
#include "state/globals.h"

static constexpr auto usage = R"(food-trucks [--home FOLDER]
    --home FOLDER   where progress is kept; another folder is another player
)";

static std::filesystem::path userData() {
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data)
        return std::filesystem::path(data) / "food-trucks";
    const char* home = std::getenv("HOME");
    return std::filesystem::path(home ? home : ".") / ".local/share/food-trucks";
}

// The scenery reaches beyond the design, but not without end. A window that is wider or higher still has
// black edges, and nothing stands in them.
static eng::Size shapeWithin(eng::Size window) {
    constexpr eng::Size scenery{1400, 860};
    constexpr float narrowest = game::IPAD_WIDTH / scenery.h, widest = scenery.w / game::IPAD_HEIGHT;
    return {window.h * std::clamp(window.w / window.h, narrowest, widest), window.h};
}

static void play(const std::filesystem::path& home) {
    std::filesystem::create_directories(home);
    eng::Window window("Food Trucks", home);
    eng::Stage stage({.window = shapeWithin(window.size()), .home = home});
    stage.setAudio(eng::openAudio());
    game::DesktopShell shell;
    game::GameApplication application;

    if (!stage.settings().lasting()) shell.say("Your progress can't be saved. Is the game open twice?");
    shell.leave = [&] { window.close(); };
    window.background = [&] { application.background(); };
    window.foreground = [&] { application.foreground(); };
    window.key = [&](char key) { return shell.key(key); };
    using Clock = std::chrono::steady_clock;
    window.overlay = [&, last = Clock::now()](eng::Canvas& canvas, eng::Size) mutable {
        const auto now = Clock::now();
        shell.tick(std::chrono::duration<double>(now - std::exchange(last, now)).count());
        shell.draw(canvas);
    };
    window.run();
}

int main(int count, char** arguments) {
    std::filesystem::path home = userData();
    if (count == 3 && arguments[1] == std::string_view("--home"))
        home = arguments[2];
    else if (count > 1)
        return std::fputs(usage, stderr), 2;
    try {
        play(home);
    } catch (const std::exception& problem) { return std::fprintf(stderr, "%s\n", problem.what()), 1; }
}
