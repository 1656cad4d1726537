// The program itself, as a player starts it, but without a display.
#include <gtest/gtest.h>
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <thread>

#include "engine/settings.h"
#include "folder.h"
#include "state/keys.h"

namespace game {
namespace {

pid_t start(const std::filesystem::path& home) {
    if (const pid_t child = fork()) return child;
    for (const char* driver : {"SDL_VIDEODRIVER", "SDL_AUDIODRIVER"}) setenv(driver, "dummy", 1);
    execl(PROGRAM, PROGRAM, "--home", home.c_str(), nullptr);
    _exit(127);
}

// While the game runs, its store is locked. What it has saved so far stands in the store's log.
bool savesCoins(const TemporaryFolder& home) {
    for (int tries = 0; tries < 1200; ++tries) {
        std::ostringstream log;
        log << std::ifstream(home / "settings.db-wal", std::ios::binary).rdbuf();
        if (log.str().find(keys::coins) != std::string::npos) return true;
        std::this_thread::sleep_for(std::chrono::milliseconds(50));
    }
    return false;
}

TEST(Program, StartsSavesAndEndsWhenItIsAskedTo) {
    const TemporaryFolder home;
    const pid_t game = start(home);
    ASSERT_GT(game, 0);
    EXPECT_TRUE(savesCoins(home));
    kill(game, SIGTERM);
    int status = -1;
    waitpid(game, &status, 0);
    EXPECT_EQ(status, 0);
    EXPECT_EQ(eng::Settings(home / "settings.db").getInt(keys::coins), 200);
}

}  // namespace
}  // namespace game
