// What the player is told when his progress can't be saved.
#include "app/save_watch.h"

#include <gtest/gtest.h>
#include <sys/prctl.h>
#include <sys/resource.h>
#include <unistd.h>

#include <csignal>

#include "folder.h"
#include "shell/test_shell.h"

namespace game {
namespace {

namespace fs = std::filesystem;

// While it lives, no file can be written.
struct FullDisk {
    // The limits found at the start, soft and hard, so that the destructor can put back exactly
    // these.
    rlimit before{};
    FullDisk() {
        getrlimit(RLIMIT_FSIZE, &before);
        // Writing beyond the limit raises SIGXFSZ, which by default ends the process. Ignored, it
        // lets the write fail with an error instead.
        std::signal(SIGXFSZ, SIG_IGN);
        // Only the soft limit goes down to 0. A lowered hard limit could not be raised again
        // without privileges.
        const rlimit none{0, before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &none);
    }
    ~FullDisk() { setrlimit(RLIMIT_FSIZE, &before); }
};

// Root may read and write anything.
struct OrdinaryUser {
    const uid_t before = getuid(), now = before ? before : 65534;
    // The saved id stays at the old value, which is what permits the way back in the destructor.
    OrdinaryUser() { EXPECT_EQ(setresuid(now, now, before), 0); }
    ~OrdinaryUser() {
        EXPECT_EQ(setresuid(before, before, before), 0);
        prctl(PR_SET_DUMPABLE, 1);  // or the leak checker may no longer look at the process
    }
};

struct Game {
    TestShell shell;
    eng::Stage stage;
    SaveWatch watch;

    explicit Game(const fs::path& home) : stage({.home = home}), watch(home) {}
    // A second here is one count, one frame of no length and one tick of the watch, so nothing
    // really waits and "played" adds up over all games on the same home.
    void play(int seconds) {
        for (int second = 0; second < seconds; ++second) {
            stage.settings().setInt("played", stage.settings().getInt("played") + 1);
            stage.step(0);
            watch.tick(1);
        }
    }
};

// A hundred seconds have room for two warnings a minute apart, not for three. The count must reach
// 5 + 100 + 100 = 205, with the seconds of the full disk among them.
TEST(SaveWatch, WarnsEveryMinuteWhileTheDiskIsFullAndLosesNothingOnceThereIsRoom) {
    const TemporaryFolder home;
    {
        Game game(home);
        game.play(5);
        EXPECT_TRUE(game.shell.calls.empty());
        {
            const FullDisk full;
            game.play(100);
        }
        game.play(100);
        const std::string warning = "say Your progress can't be saved right now. Is the disk full?";
        EXPECT_EQ(game.shell.calls,
                  (std::vector<std::string>{warning, warning, "say Your progress is saved again."}));
    }
    EXPECT_EQ(Game(home).stage.settings().getInt("played"), 205);
}

TEST(SaveWatch, SaysWhatIsWrongWithTheHome) {
    const struct {
        const char *spoilt, *home;
        int rights;
        std::string words;
    } cases[] = {{"", "settings.db/home", 0700, "can't be made"},
                 {"", "", 0000, "can't be read"},
                 {"", "", 0500, "is read-only"},
                 {"settings.db", "", 0000, "can't be read"},
                 {"settings.db", "", 0400, "is read-only"}};
    // Must come before the folders, so that they belong to the user whose rights are then taken
    // away.
    const OrdinaryUser user;
    for (const auto& [spoilt, home, rights, words] : cases) {
        SCOPED_TRACE(spoilt + (" " + words));
        const TemporaryFolder folder;
        Game(folder).play(3);
        fs::permissions(folder / spoilt, fs::perms(rights));
        {
            Game game(folder / home);
            game.play(1);
            EXPECT_TRUE(game.shell.calls.size() == 1 && game.shell.calls[0].find(words) != words.npos)
                << testing::PrintToString(game.shell.calls);
        }
        // The rights have to be back before the store is read again. It then holds 3, not 4: the
        // second played on the spoilt home isn't in it.
        fs::permissions(folder / spoilt, fs::perms::owner_all);
        EXPECT_EQ(Game(folder).stage.settings().getInt("played"), 3) << "all is there once it is mended";
    }
}

}  // namespace
}  // namespace game
