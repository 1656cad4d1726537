// The hub's way to trucks that aren't here yet.
#pragma once
#include "services/download_popups.h"

namespace game {

// A child of the hub, over which it opens its popups. It follows the download of one pack until the truck can
// be entered. What is seen of itself is the small bar that tells how far the download of all packs has come.
class HubDownloads : public Layer {
public:
    struct Hub {
        std::function<void()> showTrucks;  // which of them are here has changed
        std::function<void(int truck)> enter;
    };
    explicit HubDownloads(Hub hub) : hub_(std::move(hub)) {}
    bool init() override;
    void update(float dt) override;

    bool AskForDownload(int truck);  // false: all packs are on their way already
    void sayItRuns(const Node& card);
    void DownloadCnfrmCallback(DownloadMode, int truck);

private:
    template <class P, class... Args>
    P* open(float after, Args...);
    void fetch(int truck);
    void arrived();
    void giveUp();
    void showBar();
    void updateDownloadProgress();
    void allEnded();

    Hub hub_;
    struct Single {
        int truck = 0;
        Ref<DownloadPopup> popup;  // while it runs
        int percent = 0;
        float withoutProgress = 0, withoutFiles = 0;  // seconds
    } single_;
    Node* bar_ = nullptr;
    Gauge* fill_ = nullptr;
    Label* percent_ = nullptr;
    bool tracking_ = false;
};

}  // namespace game
