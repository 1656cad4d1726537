// Patterns become text, and text becomes a line in the log.
#include "engine/format.h"

#include <cstdarg>
#include <cstdio>

namespace eng {

void (*logTap)(const std::string& line) = nullptr;
bool logShown = true;

static std::string formatted(const char* pattern, va_list values) {
    va_list again;
    // Measuring uses up the list it is given, so it gets a copy and `values` stays whole for the
    // writing.
    va_copy(again, values);
    const int length = std::vsnprintf(nullptr, 0, pattern, again);
    va_end(again);
    // A pattern that can't be converted gives an empty text.
    if (length < 0) return {};
    std::string text(size_t(length), '\0');
    // The extra byte is the closing zero, which lands on the string's own: "abc" has length 3 and
    // 4 bytes are written.
    std::vsnprintf(text.data(), text.size() + 1, pattern, values);
    return text;
}

std::string format(const char* pattern, ...) {
    va_list values;
    va_start(values, pattern);
    std::string text = formatted(pattern, values);
    va_end(values);
    return text;
}

void log(const char* pattern, ...) {
    va_list values;
    va_start(values, pattern);
    const std::string line = formatted(pattern, values);
    va_end(values);
    if (logShown) std::fprintf(stderr, "%s\n", line.c_str());
    // The tap hears the line even when logShown is false.
    if (logTap) logTap(line);
}

}  // namespace eng
