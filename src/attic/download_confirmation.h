// A second question before a download.
#pragma once
#include "services/download_popups.h"

namespace game {

// Tells the size of the running truck's pack, or of all that are missing, and asks for a yes.
class DownloadCnfrmP : public Popup {
public:
    DownloadCnfrmP(DownloadMode mode, DownloadChosen chosen) : mode_(mode), chosen_(std::move(chosen)) {}
    bool init() override;

private:
    DownloadMode mode_;
    DownloadChosen chosen_;
};

}  // namespace game
