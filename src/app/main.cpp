// The game in a desktop window.
#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <stdexcept>

#include "app/game_application.h"
#include "app/save_watch.h"
#include "engine/format.h"
#include "engine/sdl/sdl_audio.h"
#include "engine/sdl/window.h"
#include "engine/stage.h"
#include "shell/desktop_shell.h"
#include "state/globals.h"
#include "ui/text.h"

// The scenery reaches beyond the design, but not without end. A window that is wider or higher still has
// black edges, and nothing stands in them.
static eng::Size shapeWithin(eng::Size window) {
    // The height is kept and only the width gives way. A window 1000 high gets a width between
    // 1000 * narrowest and 1000 * widest, and a window whose shape lies between those limits
    // passes unchanged.
    constexpr eng::Size scenery{1400, 860};
    constexpr float narrowest = game::IPAD_WIDTH / scenery.h, widest = scenery.w / game::IPAD_HEIGHT;
    return {window.h * std::clamp(window.w / window.h, narrowest, widest), window.h};
}

static void play(const game::DesktopOptions& options) {
    const std::filesystem::path& home = options.home;
    eng::Window window("Food Trucks", home);
    // The stage takes its shape from the window, so the window comes first. Locals are destroyed
    // in reverse order, so the application and the shell go before the stage and the window that
    // they work with.
    eng::Stage stage({.window = shapeWithin(window.size()), .home = home});
    if (!std::filesystem::is_directory(stage.assets))
        throw std::runtime_error(
            eng::format("The game's assets are not in %s. If its folder has moved, ./play builds it anew.",
                        stage.assets.c_str()));
    stage.setAudio(eng::openAudio());
    game::DesktopShell shell(options);
    // Without a folder for packs there is nowhere to add trucks from, so all of them are there
    // from the start.
    game::GameApplication application(options.packs.empty() ? game::Shipped::AllTrucks
                                                            : game::Shipped::FirstTruck);
    game::SaveWatch saving(home);

    shell.translated = game::MultiLanguage;
    shell.inLanguage = game::inLanguage;
    // The callbacks from here on refer to locals of this function, so they may only be called
    // until it returns. run() therefore stands at its end.
    shell.leave = [&] { window.close(); };
    window.background = [&] { application.background(); };
    window.foreground = [&] { application.foreground(); };
    window.paused = [] { return game::frame.isPauseScreeenOpen; };
    window.key = [&](char key) { return shell.key(key); };
    window.tick = [&](double seconds) {
        saving.tick(seconds);
        shell.tick(seconds);
    };
    window.overlay = [&](eng::Canvas& canvas) { shell.draw(canvas); };
    window.setIcon("@🍔");
    window.run();
}

// Ends with 2 if the options can't be read, with 1 if the game fails, and with 0 otherwise, also
// after a call for help. Only that help goes to the standard output.
int main(int count, char** arguments) {
    const auto options = game::readOptions({arguments + 1, arguments + count});
    if (!options) return std::fputs(game::usage, stderr), 2;
    if (options->help) return std::fputs(game::usage, stdout), 0;
    eng::logShown = options->verbose;
    const auto end = [](const char* problem) { return std::fprintf(stderr, "%s\n", problem), 1; };
    // bad_alloc is itself a std::exception, so it has to be caught first to get its own message.
    try {
        play(*options);
    } catch (const std::bad_alloc&) {
        return end("The game has run out of memory.");
    } catch (const std::exception& problem) { return end(problem.what()); }
}
