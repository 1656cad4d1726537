// Truck packs from a web server: all of a pack arrives, or nothing.
#include <gtest/gtest.h>
#include <sys/stat.h>
#include <zip.h>

#include <set>

#include "folder.h"
#include "shell/desktop/pack_zip.h"
#include "shell/desktop_shell.h"
#include "shell/shell_events.h"
#include "shell/web_server.h"

using namespace game;

namespace {

// Serves zips from a small web server, or a folder, to a DesktopShell and checks what it reports
// and what it leaves on disk. zipOf builds a pack from entries, the fixture collects the shell's
// callbacks in heard, and outcome waits for a final one. The shell's home lies under folder, so
// files shows unpacked packs as well as anything left over from a failure. A download that fails
// must end in a cancel and leave no file.
struct Entry {
    std::string name, bytes = "sheet";
    unsigned type = S_IFREG;
    bool squeezed = false;
};

std::string contents(const std::filesystem::path& file) {
    std::ifstream in(file, std::ios::binary);
    return {std::istreambuf_iterator<char>(in), {}};
}

std::string zipOf(const std::vector<Entry>& entries) {
    TemporaryFolder folder;
    zip_t* zip = zip_open((folder / "zip").c_str(), ZIP_CREATE, nullptr);
    for (const auto& [name, bytes, type, squeezed] : entries) {
        // The zip takes its bytes from entries when zip_close writes it, so they must live until
        // then; the 0 leaves them the caller's to free.
        const auto index =
            zip_file_add(zip, name.c_str(), zip_source_buffer(zip, bytes.data(), bytes.size(), 0), 0);
        // The upper 16 bits hold the Unix mode: a plain file gets 0100644, a link 0120644.
        zip_file_set_external_attributes(zip, index, 0, ZIP_OPSYS_UNIX, (type | 0644) << 16);
        // Stored entries keep their bytes readable in the zip, which the damaged case relies on to
        // find its run of p.
        zip_set_file_compression(zip, index, squeezed ? ZIP_CM_DEFLATE : ZIP_CM_STORE, squeezed);
    }
    zip_close(zip);
    return contents(folder / "zip");
}

class Download : public testing::Test {
protected:
    using Names = std::set<std::string>;
    using Page = WebServer::Page;
    const Entry sheet{"a.plist"}, picture{"a.pvr.z", std::string(5000, 'p')};
    const std::string soundZip = zipOf({sheet, picture});

    Download() {
        stage.files().writable = folder / "home";
        std::filesystem::create_directory(folder / "home");
        // For a.zip these are a.plist and a.pvr.z, the files that have to be in it.
        shellEvents.filesOfPack = [](const std::string& zip) {
            return std::vector{zip.substr(0, 1) + ".plist", zip.substr(0, 1) + ".pvr.z"};
        };
        shellEvents.getDownloadPercentage = [this](const std::string& text) { percent = std::stoi(text); };
        shellEvents.downloadFIleSuccess = [this](const std::string& zip) { heard += zip + " "; };
        shellEvents.DownloadFinishCallback = [this] { heard += "finished."; };
        shellEvents.downLoadCancelCallback = [this](bool) { heard += "cancelled."; };
    }
    ~Download() override { shellEvents = {}; }

    // A transfer takes real time, so each frame sleeps 2 ms while the stage's clock stands still.
    // After 5000 frames it gives up without a word, and it's left to the caller's expectation to
    // fail.
    void waitUntil(DesktopShell& shell, const std::function<bool()>& done) {
        for (int frame = 0; frame < 5000 && !done(); ++frame) {
            std::this_thread::sleep_for(std::chrono::milliseconds(2));
            shell.tick(0);
            stage.step(0);
        }
    }
    std::string outcome(DesktopShell& shell) {
        // Final events end in a dot, a finished pack in a blank, so the waiting goes on between
        // two packs.
        waitUntil(shell, [this] { return heard.ends_with('.'); });
        return std::exchange(heard, "");
    }
    Names files() const {
        Names names;
        for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
            if (!entry.is_directory()) names.insert(entry.path().filename());
        return names;
    }

    TemporaryFolder folder;
    eng::Stage stage;
    std::string heard;
    int percent = 0;
};

TEST_F(Download, BringsOnePackAfterTheOther) {
    // b.zip has its two files the other way round; their order must not matter.
    WebServer server({{"a.zip", {soundZip}}, {"b.zip", {zipOf({{"b.pvr.z"}, {"b.plist"}})}}});
    DesktopShell shell({.packs = server.address});
    shell.downloadAllTruck({"a.zip", "b.zip"});
    EXPECT_TRUE(shell.isDownloadRunning());
    EXPECT_EQ(outcome(shell), "a.zip b.zip finished.");
    EXPECT_FALSE(shell.isDownloadRunning());
    EXPECT_EQ(percent, 100);
    EXPECT_EQ(files(), (Names{"a.plist", "a.pvr.z", "b.plist", "b.pvr.z"}));
    EXPECT_EQ(contents(folder / "home/a.pvr.z"), picture.bytes);
}

TEST_F(Download, ComesFromAFolderWithBlanksInItsName) {
    std::filesystem::create_directory(folder / "my truck packs");
    folder.write("my truck packs/a.zip", soundZip);
    DesktopShell shell({.packs = "file://" + (folder / "my truck packs").string()});
    shell.downloadAllTruck({"a.zip"});
    EXPECT_EQ(outcome(shell), "a.zip finished.");
}

TEST_F(Download, TellsHowFarItIsAndEndsAtTheBackKey) {
    WebServer server({{"a.zip", {soundZip, Page::Stalls}}});
    DesktopShell shell({.packs = server.address});
    shell.DownloadFileFromURL("a.zip", 3);
    waitUntil(shell, [this] { return percent > 0; });
    // The server sends half the body, rounded down: of 5207 bytes, say, 2603, which is 49.99 % and
    // shows as 49.
    EXPECT_EQ(percent, 49);
    EXPECT_TRUE(shell.key(27));
    EXPECT_EQ(outcome(shell), "cancelled.");
    EXPECT_EQ(files(), Names{});
}

TEST_F(Download, WhatIsBrokenOrHostileLeavesNothingBehind) {
    TemporaryFolder elsewhere;
    elsewhere.write("a.zip", soundZip);
    std::string damaged = soundZip;
    // One changed byte in the picture's data leaves the zip's structure whole but no longer fits
    // its checksum.
    damaged[damaged.find("pppp")] = 'q';
    // elsewhere is a folder of its own, so its a.zip doesn't count as left behind. The sheet in
    // the too large case is squeezed: its zeros shrink to a small zip, and it's the unpacked size
    // that is one byte over the limit.
    const std::pair<const char*, Page> cases[]{
        {"broken off", {soundZip, Page::BreaksOff}},
        {"stalled", {soundZip, Page::Stalls}},
        {"sent on to a file of this computer", {.movedTo = "file://" + (elsewhere / "a.zip").string()}},
        {"no zip", {"<html>"}},
        {"damaged", {damaged}},
        {"a file too few", {zipOf({sheet})}},
        {"a file too many", {zipOf({sheet, picture, {"settings.db"}})}},
        {"a way out of the folder", {zipOf({picture, {"../a.plist"}})}},
        {"a link", {zipOf({picture, {"a.plist", "../secret", S_IFLNK}})}},
        {"too large", {zipOf({picture, {"a.plist", std::string(largestPackFile + 1, 0), S_IFREG, true}})}},
    };
    for (const auto& [name, page] : cases) {
        WebServer server({{"a.zip", page}});
        // A short patience makes the stalled case quick; the others get 30 s, so that a slow
        // machine doesn't cancel them for the wrong reason.
        DesktopShell shell({.packs = server.address, .patience = page.comes == Page::Stalls ? .1 : 30});
        shell.DownloadFileFromURL("a.zip", 3);
        EXPECT_EQ(outcome(shell), "cancelled.") << name;
        EXPECT_EQ(files(), Names{}) << name;
    }
}

TEST(Options, TakeOnlyAddressesThatNobodyCanForge) {
    // Plain http is taken for the loopback address alone, and that has to be the host: before an @
    // it is just a user name, and the host is what follows.
    for (const auto& [address, taken] : {std::pair{"https://example.org/packs", true},
                                         {"file:///my packs", true},
                                         {"http://127.0.0.1 @example.org", false},
                                         {"http://127.0.0.1:8000", true},
                                         {"http://example.org", false},
                                         {"http://127.0.0.1@example.org", false},
                                         {"ftp://example.org", false},
                                         {"packs", false}})
        EXPECT_EQ(readOptions(std::array{"--packs", address}).has_value(), taken) << address;
    // Without --cloud the cloud's folder lies in the home folder; a --cloud with no value after it
    // makes the whole reading fail.
    EXPECT_EQ(readOptions(std::array{"--offline", "--home", "h"})->cloud, "h/cloud");
    EXPECT_FALSE(readOptions(std::array{"--cloud"}));
    EXPECT_TRUE(readOptions(std::array{"--help"}));
}

}  // namespace
