// What the app shell answers. The game's state says what each answer does (state/shell_answers.cpp, and
// services/cloud_save.cpp for documents); the shell calls them whenever it likes, on the main loop.
#pragma once
#include <functional>
#include <string>

#include "engine/stage.h"
#include "shell/cloud_document.h"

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

    // Cloud documents
    Answer<> LoadData;                                    // after signing in: the game may read now
    Answer<std::string, CloudDocument> readDataCallback;  // whose it is, and the document
    Answer<std::string> readDataFailNoDocCallback;        // the name of one that doesn't exist
    Answer<> readDataFailCallback, readDataAllDoneCallback;
    Answer<> writeDataCallbackDone, writeDataCallbackFail;

    // What there is to keep, with the values of this moment. Asked on the main loop and told at once, as
    // copies that may be handed to other threads. Trucks count from 1.
    std::function<int()> getTotalTrucksNum;
    std::function<CloudDocument()> globalDocument;
    std::function<CloudDocument(int truck)> truckDocument, truckScoreDocument;
    std::function<bool(int truck)> checkTruckLoadedOnce;  // else a write could replace what was never read

    // Truck packs
    Answer<std::string> getDownloadPercentage;  // "0" to "100"
    Answer<std::string> downloadFIleSuccess;    // the pack's zip
    Answer<> DownloadFinishCallback;
    Answer<bool> downLoadCancelCallback;
    // All that a zip may hold; nothing if it isn't a truck's. Asked, and told at once.
    std::function<std::vector<std::string>(const std::string& zip)> filesOfPack;

    // The app
    Answer<std::string> GetCurrentVersion;
    Answer<std::string> ForcefullyUpdate;  // "0": the player may stay with the old version
    Answer<std::string> getMountFilePath;  // the only folder in which files are looked for from now on
    Answer<std::string, std::string> RemoteTuning;  // a value's name and its text
};
inline ShellEvents shellEvents;

}  // namespace game
