// What the app shell answers. The game's state says what each answer does (state/shell_answers.cpp); the
// shell calls them whenever it likes.
#pragma once
#include <functional>
#include <string>

#include "engine/stage.h"

namespace game {

// Carried out first thing in the next frame, also while the stage is paused: a video's end could not resume
// it otherwise.
template <class... Args>
class Answer {
public:
    void operator=(std::function<void(Args...)> does) { does_ = std::move(does); }
    void operator()(Args... args) const {
        eng::stage().post([this, args...] {
            if (does_) does_(args...);
        });
    }

private:
    std::function<void(Args...)> does_;
};

struct ShellEvents {
    // Advertisements. A video that was closed early ends with ResumeView alone.
    Answer<> PauseView, ResumeView, getReward, BannerAdShowFlag, BannerAdHideFlag;

    // Account. The name comes first.
    Answer<std::string> GetSignedInAccountName;
    Answer<> SignInSuccessfully, SignOutSuccessfully;

    // Truck packs
    Answer<std::string> getDownloadPercentage;  // "0" to "100"
    Answer<std::string> downloadFIleSuccess;    // the pack's zip
    Answer<> DownloadFinishCallback;
    Answer<bool> downLoadCancelCallback;

    // The app
    Answer<std::string> GetCurrentVersion;
    Answer<std::string> ForcefullyUpdate;  // "0": the player may stay with the old version
    Answer<std::string> getMountFilePath;  // the only folder in which files are looked for from now on
    Answer<std::string, std::string> RemoteTuning;             // a value's name and its text
    std::function<bool(const std::string&)> isSoundFIleExist;  // asked, and told at once
};
inline ShellEvents shellEvents;

}  // namespace game
