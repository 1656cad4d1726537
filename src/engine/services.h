// Files, sounds and chance.
#pragma once
#include <algorithm>
#include <filesystem>
#include <random>
#include <string>
#include <string_view>
#include <vector>

namespace eng {

// Finds files by name in an ordered list of folders. A name never leaves them.
class Files {
public:
    std::filesystem::path writable;             // where the game may write
    void append(std::filesystem::path folder);  // searched last
    void replaceAll(std::filesystem::path folder);
    bool exists(std::string_view name) const { return !find(name).empty(); }
    std::filesystem::path find(std::string_view name) const;  // empty: nowhere
    static bool staysInside(std::string_view name);           // neither absolute nor with ".."

private:
    std::vector<std::filesystem::path> folders_;
};

// The one source of chance, so that a test can repeat a run.
class Random {
public:
    using result_type = uint32_t;
    explicit Random(uint32_t seed) : twister_(seed) {}
    static constexpr uint32_t min() { return 0; }
    static constexpr uint32_t max() { return UINT32_MAX; }
    uint32_t operator()() { return uint32_t(twister_()); }
    int between(int low, int high);  // both included
    float between(float low, float high);
    template <class Range>
    const auto& oneOf(const Range& range) {  // there must be one
        return std::data(range)[between(0, int(std::size(range)) - 1)];
    }
    template <class Range>
    void shuffle(Range& range) {
        for (size_t left = std::size(range); left > 1; --left)
            std::swap(range[left - 1], range[size_t(between(0, int(left) - 1))]);
    }

private:
    std::mt19937 twister_;
};

// Sounds by file name. This one is silent; the window brings one that can be heard.
class Audio {
public:
    virtual ~Audio() = default;
    virtual int effect(const std::string& /*file*/, bool /*loop*/ = false) { return 0; }  // 0: nothing plays
    virtual void stop(int /*id*/) {}
    virtual void pauseAll() {}
    virtual void resumeAll() {}
    virtual void stopAll() {}
    virtual void preload(const std::string& /*file*/) {}
    virtual void unload(const std::string& /*file*/) {}
    virtual void setEffectsVolume(float) {}
    virtual void music(const std::string& /*file*/) {}  // loops
    virtual void pauseMusic() {}
    virtual void resumeMusic() {}
    virtual void stopMusic() {}
    virtual void setMusicVolume(float) {}
};

}  // namespace eng
