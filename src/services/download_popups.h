// The three popups on the way to a truck whose pictures aren't here yet.
#pragma once
#include "ui/popup.h"

namespace game {

enum class DownloadMode { ThisTruck = 1, AllTrucks = 2 };
using DownloadChosen = std::function<void(DownloadMode)>;

// Fetch the running truck, or all that are missing? Offline it stays open.
class DownloadAsk : public Popup {
public:
    explicit DownloadAsk(DownloadChosen chosen) : chosen_(std::move(chosen)) {}
    bool init() override;

private:
    void addChoice(DownloadMode, const char* picture, Vec2 at, const char* title, Rgb outline,
                   float megabytes);
    DownloadChosen chosen_;
};

// How far one truck's pack has come. It has no button: whoever opened it removes it.
class DownloadPopup : public Popup {
public:
    bool init() override;
    void update(float) override;

private:
    void addPleaseWait();
    Label* percent_ = nullptr;
    Gauge* bar_ = nullptr;
    Node* marker_ = nullptr;
};

// All packs are here. Its one button builds the hub anew.
class DownloadComplete : public Popup {
public:
    bool init() override;
};

}  // namespace game
