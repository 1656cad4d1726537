// Text from a printf pattern. The game's setting keys and picture names are written as such patterns.
#pragma once
#include <string>

namespace eng {

[[gnu::format(printf, 1, 2)]] std::string format(const char* pattern, ...);

// One line in the log, on standard error. Tests read it back through `logTap`.
[[gnu::format(printf, 1, 2)]] void log(const char* pattern, ...);
extern void (*logTap)(const std::string& line);
extern bool logShown;  // false: nothing reaches the terminal

}  // namespace eng
