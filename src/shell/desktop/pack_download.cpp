/*
 * Fetches and unpacks packs one after another on a thread of its own. The worker only records
 * state, percentage and number of arrived packs; report compares them with what it told last and
 * passes the news to the game.
 */
#include "shell/desktop/pack_download.h"

#include <utility>

#include "engine/format.h"
#include "shell/desktop/pack_zip.h"
#include "shell/desktop/transfer.h"
#include "shell/shell_events.h"

namespace game {

PackDownload::PackDownload(std::string address, const std::vector<std::string>& zips, double patience)
    : address_(std::move(address)), patience_(patience), folder_(eng::stage().files().writable) {
    if (!address_.ends_with('/')) address_ += '/';
    for (const std::string& zip : zips) packs_.push_back({zip, shellEvents.filesOfPack(zip)});
    // Started last, because the thread reads the members set above.
    worker_ = std::jthread([this](std::stop_token stop) { work(stop); });
}

void PackDownload::work(std::stop_token stop) {
    try {
        for (const Pack& pack : packs_) fetch(pack, stop);
        percent_ = 100;
        state_ = State::Finished;
    } catch (const std::exception& problem) {
        // arrived_ grows only after unpacking, so it points at the pack that failed. The text is
        // written before the state that makes report read it.
        problem_ = packs_[arrived_].zip + ": " + problem.what();
        state_ = stop.stop_requested() ? State::Cancelled : State::Failed;
    }
}

void PackDownload::fetch(const Pack& pack, std::stop_token stop) {
    if (pack.files.empty()) throw std::runtime_error("it is no truck's pack");
    const auto goesOn = [&](double share) {
        // With one of four packs here and half of the second, 99 * 1.5 / 4 gives 37.
        percent_ = int(99 * (double(arrived_) + share) / double(packs_.size()));  // the rest is for unpacking
        return !stop.stop_requested();
    };
    NewFile zip(folder_ / (pack.zip + ".part"));
    Transfer{address_ + pack.zip, largestPack, patience_, goesOn}.into(zip);
    unpack(zip.finished(), pack.files, folder_);
    ++arrived_;
}

PackDownload::State PackDownload::report() {
    const State state = state_;  // first: whatever happened before the end is then told before it
    if (const int percent = percent_; percent != std::exchange(toldPercent_, percent))
        shellEvents.getDownloadPercentage(std::to_string(percent));
    while (toldArrived_ < arrived_) shellEvents.downloadFIleSuccess(packs_[toldArrived_++].zip);

    if (state == State::Failed) eng::log("download of %s", problem_.c_str());
    // Each call after the end would tell it again, so the caller must stop once the state isn't
    // Running.
    if (state == State::Finished)
        shellEvents.DownloadFinishCallback();
    else if (state != State::Running)
        shellEvents.downLoadCancelCallback(true);
    return state;
}

}  // namespace game
