// What the game remembers between runs, in few words: getInt(key("Challenge%d", slot)). What
// was never written is 0, false or "". A damaged store may say anything, so whoever reckons with a number, or
// looks something up by it, reads it with its range.
#pragma once
#include <algorithm>
#include <cstdint>
#include <string>
#include <string_view>

#include "engine/format.h"
#include "engine/stage.h"

namespace game {

[[gnu::format(printf, 1, 2)]] inline std::string (*const key)(const char* pattern, ...) = eng::format;

inline constexpr int plenty = 1'000'000'000;  // two of them still make an int

inline int getInt(std::string_view name) { return eng::stage().settings().getInt(name); }
inline int getInt(std::string_view name, int lowest, int highest) {
    return std::clamp(getInt(name), lowest, highest);
}
inline bool getBool(std::string_view name) { return eng::stage().settings().getBool(name); }
inline float getFloat(std::string_view name) { return eng::stage().settings().getFloat(name); }
inline std::string getString(std::string_view name) { return eng::stage().settings().getString(name); }

inline void setInt(std::string_view name, int value) { eng::stage().settings().setInt(name, value); }
inline void setBool(std::string_view name, bool value) { eng::stage().settings().setBool(name, value); }
inline void setFloat(std::string_view name, float value) { eng::stage().settings().setFloat(name, value); }
inline void setString(std::string_view name, std::string_view value) {
    eng::stage().settings().setString(name, value);
}

// Counts stay between 0 and plenty.
inline int getCount(std::string_view name) { return getInt(name, 0, plenty); }
inline void addInt(std::string_view name, int amount) {
    setInt(name, int(std::clamp<int64_t>(int64_t(getCount(name)) + amount, 0, plenty)));
}

}  // namespace game
