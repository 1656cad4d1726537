// The folder that several computers write to without asking each other.
#include <gtest/gtest.h>
#include <sys/inotify.h>
#include <unistd.h>

#include <thread>

#include "engine/stage.h"
#include "folder.h"
#include "shell/desktop/folder_account.h"

using namespace game;

namespace {

// Puts rival writers, damaged files and unreadable folders before CloudFolder and FolderAccount. A
// document is kept as one or more copies: read returns the usable ones, largest merges them by
// taking the highest value under each name, and write stores a new copy in place of those the
// caller names as read. A copy that came in between isn't named, so it stays for the next merge.
TEST(CloudFolder, TwoWhoWriteAtOnceLoseNothing) {
    TemporaryFolder root;
    const CloudFolder folder(root);
    const auto count = [&](const std::string& own) {
        for (int number = 1; number <= 40; ++number) {
            const auto copies = folder.read("ann", "Doc");
            auto values = CloudFolder::largest(copies);
            // Each thread raises its own counter, so in round 5 it must find the 4 it wrote
            // before; anything else means that the other thread's write lost it.
            ASSERT_EQ(values[own]++, number - 1);
            std::set<std::string> read;
            for (const auto& copy : copies) read.insert(copy.first);
            folder.write("ann", "Doc", values, read);
        }
    };
    std::thread other(count, "b");
    count("a");
    other.join();
    const auto copies = folder.read("ann", "Doc");
    EXPECT_EQ(CloudFolder::largest(copies), (CloudFolder::Values{{"a", 40}, {"b", 40}}));
    EXPECT_LE(copies.size(), 2u);
}

TEST(CloudFolder, PassesOverWhatIsDamagedAndKeepsEveryUserInside) {
    TemporaryFolder root;
    const CloudFolder folder(root / "cloud");
    // The name holds a way up and a letter outside ASCII; percent escapes turn it into the single
    // folder name used below, inside cloud.
    folder.write("../Zoë", "Doc", {{"a", 1}}, {});
    EXPECT_EQ(folder.users(), std::vector<std::string>{"../Zoë"});

    root.write("cloud/%2E%2E%2FZo%C3%AB/Doc.half.json", R"({"a": 7, "b)");
    // The text "9" is passed over, but the number beside it still counts, cut to 2147483647, the
    // largest int. The file after this one is valid JSON and left out for its length; otherwise a
    // would come out as 8.
    root.write("cloud/%2E%2E%2FZo%C3%AB/Doc.odd.json", R"({"a": "9", "b": 99999999999})");
    root.write("cloud/%2E%2E%2FZo%C3%AB/Doc.huge.json", R"({"a": 8})" + std::string(100'000, ' '));
    EXPECT_EQ(CloudFolder::largest(folder.read("../Zoë", "Doc")),
              (CloudFolder::Values{{"a", 1}, {"b", 2147483647}}));
}

// It may be another computer's, and still on its way.
TEST(FolderAccount, ASaveNeitherOpensNorRemovesADamagedCopy) {
    TemporaryFolder root;
    eng::Stage stage;
    FolderAccount account(root, "ann", true);
    account.signIn();
    account.write({"Doc", {"a"}, {1}});
    root.write("ann/Doc.half.json", R"({"a": 7, "b)");

    // The watch reports any opening, change or removal of the damaged file. It doesn't block, so
    // read gives -1 when nothing happened during the second save.
    const int watch = inotify_init1(IN_NONBLOCK);
    ASSERT_GE(inotify_add_watch(watch, (root / "ann/Doc.half.json").c_str(), IN_ALL_EVENTS), 0);
    account.write({"Doc", {"a"}, {2}});
    char events[256];
    EXPECT_EQ(read(watch, events, sizeof events), -1);
    close(watch);
    EXPECT_EQ(CloudFolder(root).read("ann", "Doc").size(), 1u) << "its own older copy is replaced";
}

TEST(FolderAccount, TheLeaderboardHasTheBestOfEveryUserWhoCanBeRead) {
    TemporaryFolder root;
    // The link leads to itself and can't be resolved; the leaderboard has to go on past it and
    // past the folder without rights.
    std::filesystem::create_directory_symlink("loop", root / "loop");
    std::filesystem::create_directory(root / "private");
    std::filesystem::permissions(root / "private",
                                 std::filesystem::perms::none);  // doesn't stop the superuser
    eng::Stage stage;
    std::string board;
    for (const auto& [user, score] : {std::pair{"ann", 12}, {"bob", 30}, {"ann", 5}}) {
        FolderAccount account(root, user, true);
        account.signIn();
        account.submitScore("levels", score);
        const auto scores = account.leaderboard("levels");
        board.clear();
        for (const auto& [name, best] : scores.value()) board += name + " " + std::to_string(best) + " ";
    }
    EXPECT_EQ(board, "bob 30 ann 12 ");
    std::filesystem::remove(root / "private");
}

}  // namespace
