// What the game remembers between runs: values by key.
#pragma once
#include <filesystem>
#include <memory>
#include <string>
#include <string_view>

namespace eng {

// A missing value is 0, false or "". Values may be read as another type than they were written: a bool is 0
// or 1. Writes are collected, and committed together at the end of the frame. A process that is killed starts
// again with everything up to its last finished frame. A damaged file is set aside, and the copy made when it
// was last found sound takes its place.
class Settings {
public:
    explicit Settings(const std::filesystem::path& file);  // empty: in memory only
    ~Settings();
    int getInt(std::string_view key, int missing = 0) const;
    bool getBool(std::string_view key, bool missing = false) const;
    float getFloat(std::string_view key, float missing = 0) const;
    std::string getString(std::string_view key, std::string_view missing = {}) const;
    void setInt(std::string_view key, int);
    void setBool(std::string_view key, bool);
    void setFloat(std::string_view key, float);
    void setString(std::string_view key, std::string_view);
    bool has(std::string_view key) const;
    void commit();         // at the end of each frame, when the app goes to the background, and at the end
    bool lasting() const;  // false: in memory only, by wish or while the file can't be used or written

private:
    struct Store;
    std::unique_ptr<Store> store_;
};

}  // namespace eng
