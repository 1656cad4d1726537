// What the game remembers must survive a kill, a broken file and a second game.
#include "engine/settings.h"

#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <fstream>

#include "engine/format.h"
#include "folder.h"

using eng::Settings;
using namespace std::string_literals;
namespace fs = std::filesystem;

TEST(Settings, ValuesAreReadAsAnyType) {
    Settings settings({});
    settings.setInt("count", 7);
    settings.setBool("flag", true);
    settings.setFloat("share", -2.5f);
    settings.setString("words", "12 pies");
    settings.setFloat("huge", 1e20f);

    // Values are converted on reading: 7 counts as true, -2.5 loses its fraction towards zero, "12
    // pies" gives the number it begins with, and 1e20 stops at the largest int.
    EXPECT_TRUE(settings.getBool("count"));
    EXPECT_EQ(settings.getInt("flag"), 1);
    EXPECT_EQ(settings.getInt("share"), -2);
    EXPECT_EQ(settings.getString("share"), "-2.5");
    EXPECT_EQ(settings.getInt("words"), 12);
    EXPECT_EQ(settings.getInt("huge"), INT_MAX);
    EXPECT_EQ(settings.getInt("never written"), 0);
    EXPECT_EQ(settings.getString("never written", "none"), "none");
}

TEST(Settings, ComeBackAsTheyWere) {
    const TemporaryFolder folder;
    // The s suffix keeps what follows the null character; a plain literal turned into a string
    // would end there. The text serves as both key and value, so both have to carry nulls, quotes
    // and a four-byte sign.
    const std::string odd = "null\0 and \"quotes\" \xf0\x9f\x8d\x95"s;
    {
        Settings settings(folder / "settings.db");
        settings.setInt("int", -5);
        settings.setFloat("float", .1f);
        settings.setString(odd, odd);
        settings.commit();
        // No commit follows, so this value lasts only if closing the settings saves it.
        settings.setInt("int", 6);
    }
    const Settings settings(folder / "settings.db");
    EXPECT_EQ(settings.getInt("int"), 6);
    EXPECT_EQ(settings.getFloat("float"), .1f);
    EXPECT_EQ(settings.getString(odd), odd);
}

// Each frame writes its number into many values. Whenever the kill comes, they must all tell the same frame,
// and none that had been finished may be missing.
TEST(Settings, AKillLosesNoFinishedFrameAndLeavesNoHalfOne) {
    const TemporaryFolder folder;
    int finished = 0;
    // Each life opens the file that the last kill left behind and counts on from the frame found
    // in it.
    for (int life = 0; life < 8; ++life) {
        int reports[2];
        ASSERT_EQ(pipe(reports), 0);
        const pid_t game = fork();
        if (game == 0) {
            Settings settings(folder / "settings.db");
            // The loop has no end of its own: the game runs until it is killed or can no longer
            // report.
            for (int frame = finished + 1;; ++frame) {
                for (int key = 0; key < 300; ++key) settings.setInt(eng::format("key %d", key), frame);
                // The commit comes before the report, so a number that arrives through the pipe
                // stands for a frame already finished.
                settings.commit();
                if (write(reports[1], &frame, sizeof frame) < 0) _exit(1);
            }
        }
        // The parent must give up its writing end. Otherwise the pipe would stay open after the
        // game's death, and the loop that empties it would wait for ever.
        close(reports[1]);
        for (int frames = 0; frames < 5 + life; ++frames)
            ASSERT_EQ(read(reports[0], &finished, sizeof finished), ssize_t(sizeof finished));
        // The pause grows from 0 to 1050 microseconds over the eight lives, so that the kills fall
        // at different points of a frame.
        usleep(useconds_t(life * 150));
        kill(game, SIGKILL);
        waitpid(game, nullptr, 0);
        // Reports sent before the kill may still be waiting; the last one read is the newest frame
        // that must not be missing.
        while (read(reports[0], &finished, sizeof finished) > 0) {}
        close(reports[0]);

        const Settings settings(folder / "settings.db");
        const int kept = settings.getInt("key 0");
        // More than the reported frame is allowed, since the kill can fall between a commit and
        // its report.
        EXPECT_GE(kept, finished);
        for (int key = 1; key < 300; ++key) ASSERT_EQ(settings.getInt(eng::format("key %d", key)), kept);
        finished = kept;
    }
}

// Opening for both reading and writing keeps the rest of the file, where writing alone would empty
// it first. One block of 4096 bytes is replaced from the given place on.
static void overwrite(const fs::path& file, std::streamoff from) {
    std::fstream(file, std::ios::binary | std::ios::in | std::ios::out).seekp(from)
        << std::string(4096, '\xaa');
}

static std::string contents(const fs::path& file) {
    std::ifstream in(file, std::ios::binary);
    return {std::istreambuf_iterator<char>(in), {}};
}

// The second start finds a sound file and copies it.
static void startTwice(const fs::path& file) {
    for (int start = 0; start < 2; ++start) {
        Settings settings(file);
        for (int key = 0; key < 2000; ++key) settings.setInt(eng::format("key %d", key), key);
    }
}

// The child commits the values 1 to 9 under one key and leaves by _exit, which runs no
// destructors, so its settings are never closed. The parent waits, and finds the files as a crash
// would leave them.
static void playAndCrash(const fs::path& file, const char* key) {
    if (const pid_t game = fork()) {
        waitpid(game, nullptr, 0);
        return;
    }
    Settings settings(file);
    for (int frame = 1; frame <= 9; ++frame) settings.setInt(key, frame), settings.commit();
    _exit(0);
}

static void change(const fs::path& file, size_t at, char byte) {
    std::fstream(file, std::ios::in | std::ios::out | std::ios::binary).seekp(std::streamoff(at)).put(byte);
}

TEST(Settings, ADamagedFileMakesWayForTheLastGoodCopy) {
    // Being static, the text can be reached from a lambda that captures nothing.
    static std::string logged;
    eng::logTap = [](const std::string& line) { logged += line + '\n'; };
    // Some damages ruin whole blocks, others a single byte in a file that is otherwise sound, so
    // finding them takes more than a look at whether the file opens.
    const std::pair<const char*, void (*)(const fs::path&)> damages[] = {
        {"header", [](const fs::path& file) { overwrite(file, 0); }},
        {"middle", [](const fs::path& file) { overwrite(file, 5 * 4096); }},
        {"cut short", [](const fs::path& file) { fs::resize_file(file, 9000); }},
        {"emptied", [](const fs::path& file) { fs::resize_file(file, 0); }},
        {"gone", [](const fs::path& file) { fs::remove(file); }},
        {"marked as read-only", [](const fs::path& file) { change(file, 18, 3); }},
        {"marked as another format", [](const fs::path& file) { change(file, 47, 5); }},
        {"a column without its rows",
         [](const fs::path& file) { change(file, contents(file).find("PRIMARY KEY, name"), 'X'); }},
        {"all in a lost log",
         [](const fs::path& file) {
             const TemporaryFolder other;
             playAndCrash(other / "settings.db", "key");
             // Only the main file is copied. What the crashed game had left in the log beside it
             // stays behind, and goes with the other folder.
             fs::copy_file(other / "settings.db", file, fs::copy_options::overwrite_existing);
         }},
    };
    for (const auto& [name, damage] : damages) {
        SCOPED_TRACE(name);
        const TemporaryFolder folder;
        const fs::path file = folder / "settings.db";
        startTwice(file);
        damage(file);
        // A file that is gone reads as empty text here, and so does a missing damaged-1 below; in
        // that case the comparison holds without any file being set aside.
        const std::string damaged = contents(file);
        logged.clear();
        {
            Settings settings(file);
            EXPECT_EQ(settings.getInt("key 1999"), 1999);
            // The restored settings must also take new values; the inner block closes them before
            // the file is opened again below.
            settings.setInt("key 1999", 5);
        }
        EXPECT_NE(logged.find("last good copy"), std::string::npos) << logged;
        // The damaged file is moved aside with its bytes untouched, not repaired in place.
        EXPECT_TRUE(contents(folder / "settings.db.damaged-1") == damaged);
        EXPECT_EQ(Settings(file).getInt("key 1999"), 5);
    }
    // The tap is global and would go on collecting the lines of later tests.
    eng::logTap = nullptr;
}

// What a game wrote before it crashed is still in the database's own log, and nowhere else.
TEST(Settings, DamageAfterACrashCostsNoMoreThanTheLastPlay) {
    const std::pair<const char*, void (*)(const fs::path&)> damages[] = {
        {"start", [](const fs::path& log) { overwrite(log, 0); }},
        {"middle", [](const fs::path& log) { overwrite(log, 5 * 4096); }},
        {"gone", [](const fs::path& log) { fs::remove(log); }},
        {"the file itself",
         [](const fs::path& log) { overwrite(fs::path(log).replace_filename("settings.db"), 0); }},
    };
    for (const auto& [name, damage] : damages) {
        SCOPED_TRACE(name);
        const TemporaryFolder folder;
        playAndCrash(folder / "settings.db", "first");
        // The second play opens what the first one's crash left, and this start has to bring the
        // first play's values to safety. Afterwards "first" must be 9 whatever is damaged, while
        // "second" may have lost some or all of its frames.
        playAndCrash(folder / "settings.db", "second");
        damage(folder / "settings.db-wal");
        // The first start repairs; the second must find the same values in what the repair left.
        for (int start = 0; start < 2; ++start) {
            const Settings settings(folder / "settings.db");
            EXPECT_EQ(settings.getInt("first"), 9);
            EXPECT_LT(settings.getInt("second"), 9);
        }
    }
}

TEST(Settings, WithoutAGoodCopyTheyBeginAfreshAndKeepTheDamagedFiles) {
    const TemporaryFolder folder;
    const fs::path file = folder / "settings.db";
    startTwice(file);
    overwrite(file, 0);
    // With the good copy ruined as well, there is nothing to return to. Both files are set aside
    // under numbers of their own, so the second does not replace the first.
    overwrite(folder / "settings.db.good", 0);
    {
        Settings settings(file);
        EXPECT_FALSE(settings.has("key 1"));
        settings.setInt("key 1", 3);
    }
    EXPECT_EQ(Settings(file).getInt("key 1"), 3);
    EXPECT_TRUE(fs::exists(folder / "settings.db.damaged-1"));
    EXPECT_TRUE(fs::exists(folder / "settings.db.damaged-2"));
}

TEST(Settings, ASecondGameCannotSpoilTheFirst) {
    const TemporaryFolder folder;
    {
        Settings first(folder / "settings.db");
        first.setInt("first", 1);
        first.commit();
        // The first game still has the file open, so the second runs with settings that do not
        // last: it may set and commit, but nothing of it reaches the file.
        Settings second(folder / "settings.db");
        EXPECT_TRUE(first.lasting());
        EXPECT_FALSE(second.lasting());
        second.setInt("second", 2);
        second.commit();
        // Written after the second game's commit and never committed itself. Locals go in reverse
        // order, so the second closes before the first saves this value.
        first.setInt("late", 3);
    }
    const Settings settings(folder / "settings.db");
    EXPECT_EQ(settings.getInt("first"), 1);
    EXPECT_EQ(settings.getInt("late"), 3);
    EXPECT_FALSE(settings.has("second"));
}
