// Tells the player when his progress can't be saved, and why.
#pragma once
#include <filesystem>

namespace game {

// The warning comes at once, and again every minute while the trouble lasts. What is played meanwhile is
// written as soon as the disk has room again, and the player is told that, too.
class SaveWatch {
public:
    explicit SaveWatch(std::filesystem::path home);  // once the stage is there
    void tick(double seconds);

private:
    const char* warning() const;

    std::filesystem::path home_;
    bool opened_;  // else nothing of this run will ever be written
    bool warned_ = false;
    double quietFor_ = 0;  // seconds
};

}  // namespace game
