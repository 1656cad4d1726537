// What the game remembers between runs, in few words: getInt(key("Challenge%d", slot)). What
// was never written is 0, false or "".
#pragma once
#include <string>
#include <string_view>

#include "engine/format.h"
#include "engine/stage.h"

namespace game {

[[gnu::format(printf, 1, 2)]] inline std::string (*const key)(const char* pattern, ...) = eng::format;

inline int getInt(std::string_view name) { return eng::stage().settings().getInt(name); }
inline bool getBool(std::string_view name) { return eng::stage().settings().getBool(name); }
inline float getFloat(std::string_view name) { return eng::stage().settings().getFloat(name); }
inline std::string getString(std::string_view name) { return eng::stage().settings().getString(name); }

inline void setInt(std::string_view name, int value) { eng::stage().settings().setInt(name, value); }
inline void setBool(std::string_view name, bool value) { eng::stage().settings().setBool(name, value); }
inline void setFloat(std::string_view name, float value) { eng::stage().settings().setFloat(name, value); }
inline void setString(std::string_view name, std::string_view value) {
    eng::stage().settings().setString(name, value);
}
inline void addInt(std::string_view name, int amount) { setInt(name, getInt(name) + amount); }

}  // namespace game
