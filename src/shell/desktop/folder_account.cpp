/*
 * Answers the game's cloud requests from a CloudFolder and reports through shellEvents, mostly
 * before the call returns. Work on the folder runs inside succeeds, which turns an exception into
 * a failed answer. tell passes on copies the game hasn't heard of and keep replaces those it has,
 * and both rely on the list of known copies in the settings. Scores share the folder but not that
 * list.
 */
#include "shell/desktop/folder_account.h"

#include <algorithm>
#include <utility>

#include "engine/format.h"
#include "shell/shell_events.h"

namespace game {

// The first is the setting that holds the signed-in user's name, the second the document all
// boards share.
static constexpr auto signedInAs = "DesktopSignedInAs", scores = "BestScores";

static eng::Settings& settings() { return eng::stage().settings(); }

static std::set<std::string> namesOf(const CloudFolder::Copies& copies) {
    std::set<std::string> names;
    for (const auto& copy : copies) names.insert(copy.first);
    return names;
}

static std::vector<CloudDocument> allDocuments() {
    std::vector<CloudDocument> all{shellEvents.globalDocument()};
    for (int truck = 1; truck <= shellEvents.getTotalTrucksNum(); ++truck)
        all.push_back(shellEvents.truckDocument(truck));
    return all;
}

FolderAccount::FolderAccount(std::filesystem::path folder, std::string user, bool online)
    : folder_(std::move(folder)), user_(std::move(user)), online_(online) {
    if (settings().getString(signedInAs) == user_) signIn();
}

void FolderAccount::signIn() {
    // The flags come first, so a request made by the game during the calls below is already
    // served.
    signedIn_ = syncIsDue_ = true;
    settings().setString(signedInAs, user_);
    shellEvents.GetSignedInAccountName(user_);
    shellEvents.SignInSuccessfully();
    shellEvents.LoadData();
}

void FolderAccount::signOut() {
    signedIn_ = syncIsDue_ = false;
    settings().setString(signedInAs, "");
    shellEvents.SignOutSuccessfully();
}

// What was played while signed out, here or elsewhere, is exchanged at once. To write first loses nothing.
void FolderAccount::tick() {
    // One exchange for each sign-in, even if it fails: the flag is taken down before the work
    // starts.
    if (!std::exchange(syncIsDue_, false)) return;
    // Writing replaces only known copies. One that another computer has added isn't on the list,
    // so it is still there for readAll to tell.
    writeAll();
    readAll();
}

// Offline or signed out counts as failure, and the work isn't even begun.
bool FolderAccount::succeeds(const std::function<void()>& work) const {
    if (!online_ || !signedIn_) return false;
    try {
        work();
        return true;
    } catch (const std::exception& problem) {
        eng::log("cloud folder: %s", problem.what());
        return false;
    }
}

// ---- Documents ----

void FolderAccount::read(const std::string& document) {
    // A missing document has an answer of its own and is no failure.
    if (!succeeds([&] {
            if (!tell(document)) shellEvents.readDataFailNoDocCallback(document);
        }))
        shellEvents.readDataFailCallback();
}

void FolderAccount::readAll() {
    const bool done = succeeds([this] {
        // Here a missing document is simply passed over. An exception ends the loop, but the
        // documents before it have been told by then.
        for (const CloudDocument& document : allDocuments()) tell(document.name);
    });
    done ? shellEvents.readDataAllDoneCallback() : shellEvents.readDataFailCallback();
}

void FolderAccount::write(const CloudDocument& document) {
    succeeds([&] { keep(document); }) ? shellEvents.writeDataCallbackDone()
                                      : shellEvents.writeDataCallbackFail();
}

void FolderAccount::writeAll() {
    const bool done = succeeds([this] {
        for (const CloudDocument& document : allDocuments()) keep(document);
    });
    done ? shellEvents.writeDataCallbackDone() : shellEvents.writeDataCallbackFail();
}

// The setting lists file names, each between slashes.
std::string FolderAccount::knownCopiesKey(const std::string& document) const {
    return "CloudCopies/" + user_ + "/" + document;
}

static bool isKnown(const std::string& key, const std::string& copy) {
    // The slashes on both sides make sure that a whole name is found and not the end of a longer
    // one.
    return settings().getString(key).find("/" + copy + "/") != std::string::npos;
}

// If all copies are known the game still gets its callback, with no keys in it. False means that
// not one readable copy exists.
bool FolderAccount::tell(const std::string& document) {
    CloudFolder::Copies copies = folder_.read(user_, document);
    if (copies.empty()) return false;
    const std::string known = knownCopiesKey(document);
    std::erase_if(copies, [&](const auto& copy) { return isKnown(known, copy.first); });

    CloudDocument news{document};
    for (const auto& [key, value] : CloudFolder::largest(copies)) {
        news.keys.push_back(key);
        news.values.push_back(value);
    }
    shellEvents.readDataCallback(user_, news);
    // Not before the game has heard it: a write in between would replace what was never merged.
    eng::stage().post([known, names = namesOf(copies)] {
        // The setting is read again here, since a write may have changed it in the meantime.
        // Adding B to "/A/" gives "/A//B/", in which both are found.
        for (const std::string& name : names)
            settings().setString(known, settings().getString(known) + "/" + name + "/");
    });
    return true;
}

void FolderAccount::keep(const CloudDocument& document) {
    CloudFolder::Values values;
    // Fewer values than keys makes at() throw, and the write is answered as failed.
    for (size_t i = 0; i < document.keys.size(); ++i) values[document.keys[i]] = document.values.at(i);

    const std::string known = knownCopiesKey(document.name);
    const CloudFolder::Copies replaced =
        folder_.read(user_, document.name, [&](const std::string& copy) { return isKnown(known, copy); });
    // With two known copies it writes even if nothing has changed, and so brings them down to one.
    if (replaced.size() == 1 && replaced.begin()->second == values) return;
    // The game's values replace the known ones without a comparison, because it has already taken
    // those in. If a known copy says 100 and the game has come down to 60, then 60 is kept.
    const std::string written = folder_.write(user_, document.name, values, namesOf(replaced));
    // Overwrites the list instead of adding to it, as the copies it named have been replaced.
    settings().setString(known, "/" + written + "/");
}

// ---- Scores ----

void FolderAccount::submitScore(const std::string& board, int score) {
    succeeds([&] {
        // All copies are merged first, so all may be replaced by the one written, and the scores
        // of the other boards go along.
        const CloudFolder::Copies copies = folder_.read(user_, scores);
        CloudFolder::Values best = CloudFolder::largest(copies);
        // An equal score writes nothing. A board without an entry takes any score, even 0.
        if (best.contains(board) && best[board] >= score) return;
        best[board] = score;
        folder_.write(user_, scores, best, namesOf(copies));
    });
}

// Empty when offline, signed out or when the users can't be listed. If merely nobody has a score,
// the list is there but has no entries.
std::optional<std::vector<FolderAccount::Score>> FolderAccount::leaderboard(const std::string& board) {
    std::vector<Score> all;
    const bool done = succeeds([&] {
        for (const std::string& user : folder_.users())
            succeeds([&] {  // or he is left out
                if (auto best = CloudFolder::largest(folder_.read(user, scores)); best.contains(board))
                    all.push_back({user, best[board]});
            });
    });
    if (!done) return std::nullopt;
    // Equal scores stay in the order of the users' folder names.
    std::ranges::stable_sort(all, std::greater(), &Score::best);
    return all;
}

}  // namespace game
