// The player's account on a desktop: his user name, and a folder for documents and best scores.
#pragma once
#include <functional>
#include <optional>

#include "shell/cloud_document.h"
#include "shell/desktop/cloud_folder.h"

namespace game {

// Does what the game asks of the cloud, and answers through shell_events.h. It remembers which copies of a
// document the game has taken in, and tells it only of the others: an old balance of its own never comes
// back.
class FolderAccount {
public:
    struct Score {
        std::string user;
        int best;
    };

    // Signed in at once if this user was the last to sign in here, and hasn't signed out.
    FolderAccount(std::filesystem::path folder, std::string user, bool online);

    void signIn();
    void signOut();
    void tick();

    void read(const std::string& document);
    void write(const CloudDocument&);
    void readAll();
    void writeAll();

    void submitScore(const std::string& board, int score);
    std::optional<std::vector<Score>> leaderboard(const std::string& board);  // the best first

private:
    bool succeeds(const std::function<void()>& work) const;
    bool tell(const std::string& document);  // false: there is none
    void keep(const CloudDocument&);
    std::string knownCopiesKey(const std::string& document) const;

    CloudFolder folder_;
    std::string user_;
    bool online_, signedIn_ = false, syncIsDue_ = false;
};

}  // namespace game
