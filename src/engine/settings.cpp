// The values live in memory, and are read as whatever type is asked for.
#include "engine/settings.h"

#include <charconv>
#include <utility>

#include "engine/settings_file.h"

namespace eng {

namespace {

// Keeps the settings in a map and hands changed entries to the settings file, which holds them
// until the next commit. A getter looks up the key and converts the stored int, float or text with
// one of the three visitors below; a missing key gives the caller's default. Setters go through
// Store::set, which passes over a value that hasn't changed. Destroying Settings commits once
// more.
template <class Number>
Number numberIn(std::string_view text) {
    Number read = 0;
    // What can't be parsed leaves read at 0. Parsing stops at the first character that doesn't
    // fit, so "12px" gives 12.
    std::from_chars(text.data(), text.data() + text.size(), read);
    return read;
}

template <class... Cases>
struct Match : Cases... {
    using Cases::operator()...;
};
template <class... Cases>
Match(Cases...) -> Match<Cases...>;

// Text goes through double, so "2.9" gives 2 and a number too big for an int ends at the int's
// limit.
constexpr Match asInt{[](int value) { return value; }, [](float value) { return whole(value); },
                      [](const std::string& text) { return whole(numberIn<double>(text)); }};
constexpr Match asFloat{[](int value) { return float(value); }, [](float value) { return value; },
                        [](const std::string& text) { return numberIn<float>(text); }};
constexpr Match asText{[](const std::string& text) { return text; },
                       [](auto number) {
                           char digits[32];
                           return std::string(digits, std::to_chars(digits, std::end(digits), number).ptr);
                       }};

}  // namespace

struct Settings::Store {
    explicit Store(const std::filesystem::path& path) : file(path, entries) {}
    void set(std::string_view key, SettingsFile::Value);
    template <class As, class Result>
    Result get(std::string_view key, const As& as, Result missing) const {
        const auto found = entries.find(key);
        return found == entries.end() ? missing : std::visit(as, found->second.value);
    }

    // Declared before file, whose constructor fills it and which keeps a reference to it.
    SettingsFile::Entries entries;
    SettingsFile file;
};

void Settings::Store::set(std::string_view key, SettingsFile::Value value) {
    auto found = entries.find(key);
    // A new key falls through even if its value is 0, so that it reaches the file. For a known key
    // the type counts too: int 1 over float 1 is a change.
    if (found == entries.end())
        found = entries.emplace(key, SettingsFile::Entry{{}, file.newRow()}).first;
    else if (found->second.value == value)
        return;
    found->second.value = std::move(value);
    file.change(*found);
}

Settings::Settings(const std::filesystem::path& file) : store_(std::make_unique<Store>(file)) {}
Settings::~Settings() { commit(); }

int Settings::getInt(std::string_view key, int missing) const { return store_->get(key, asInt, missing); }
bool Settings::getBool(std::string_view key, bool missing) const {
    // Both 0.5 and "true" read as false, since each becomes the int 0.
    return store_->get(key, asInt, int(missing)) != 0;
}
float Settings::getFloat(std::string_view key, float missing) const {
    return store_->get(key, asFloat, missing);
}
std::string Settings::getString(std::string_view key, std::string_view missing) const {
    return store_->get(key, asText, std::string(missing));
}
void Settings::setInt(std::string_view key, int value) { store_->set(key, value); }
void Settings::setBool(std::string_view key, bool value) { store_->set(key, int(value)); }
void Settings::setFloat(std::string_view key, float value) { store_->set(key, value); }
void Settings::setString(std::string_view key, std::string_view value) {
    store_->set(key, std::string(value));
}
bool Settings::has(std::string_view key) const { return store_->entries.contains(key); }
void Settings::commit() { store_->file.commit(); }
bool Settings::lasting() const { return store_->file.lasting(); }

}  // namespace eng
