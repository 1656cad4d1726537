// Truck packs on their way from an address into the game's folder.
#pragma once
#include <atomic>
#include <filesystem>
#include <string>
#include <thread>
#include <vector>

namespace game {

// Fetches and unpacks one zip after the other on a thread of its own, and stops at the first that fails. The
// game hears of it only through report(), on the main loop.
class PackDownload {
public:
    enum class State { Running, Finished, Cancelled, Failed };

    PackDownload(std::string address, const std::vector<std::string>& zips, double patience);
    void cancel() { worker_.request_stop(); }
    State report();  // not again after the end

private:
    struct Pack {
        std::string zip;
        std::vector<std::string> files;
    };
    void work(std::stop_token);
    void fetch(const Pack&, std::stop_token);

    std::string address_;
    double patience_;  // seconds
    std::filesystem::path folder_;
    std::vector<Pack> packs_;

    std::atomic<State> state_ = State::Running;
    std::atomic<size_t> arrived_ = 0;
    std::atomic<int> percent_ = 0;
    std::string problem_;  // may be read once the state is Failed

    size_t toldArrived_ = 0;
    int toldPercent_ = 0;
    std::jthread worker_;  // last: it ends before all that it uses
};

}  // namespace game
