// Finding pictures: sheets, files, and the sizes of stand-ins.
//
// A sheet is a property list beside its texture, one picture file that holds many frames:
//   texture  string   the picture file's name, without a folder
//   frames   dict     by name, each a dict:
//     part    string  "x y w h", the frame within the texture, in pixels from the upper left corner
//     turned  true    when it lies on its right side there (w and h are as it lies)
//     size    string  "w h" of the whole picture, when its empty rim was cut off
//     shift   string  "x y", then, from the middle of the whole to the middle of the part
#include "engine/art.h"

#include <fnmatch.h>

#include <array>
#include <cmath>
#include <fstream>
#include <optional>
#include <pugixml.hpp>
#include <sstream>

#include "engine/format.h"
#include "engine/look_rows.h"
#include "engine/stage.h"

namespace eng {

namespace fs = std::filesystem;

namespace {

constexpr float largestPicture = 2048, largestTexture = 8192;  // points on a side
constexpr uintmax_t largestSheet = 2 << 20;                    // bytes: room for several thousand frames
constexpr Size plainSize{100, 100};

bool within(Size size, float largest) {
    return size.w >= 1 && size.h >= 1 && size.w <= largest && size.h <= largest;
}

// The size of a PNG or JPEG picture, from its first bytes. Nothing when it is neither, or absurd.
std::optional<Size> sizeInFile(const fs::path& file, float largest) {
    std::ifstream in(file, std::ios::binary);
    const auto bytes = [&in](std::streamoff from, auto buffer) {
        in.seekg(from).read(reinterpret_cast<char*>(buffer.data()), std::ssize(buffer));
        return buffer;
    };
    const auto pair = [](const auto& from, size_t at) { return from[at] << 8 | from[at + 1]; };
    const auto checked = [&](Size size) {
        return in && within(size, largest) ? std::optional(size) : std::nullopt;
    };

    const auto head = bytes(0, std::array<uint8_t, 24>{});
    if (std::string_view(reinterpret_cast<const char*>(head.data()), 8) == "\x89PNG\r\n\x1a\n")
        return checked({float(pair(head, 16) * 65536.f + pair(head, 18)),
                        float(pair(head, 20) * 65536.f + pair(head, 22))});
    if (pair(head, 0) != 0xffd8) return {};
    for (std::streamoff at = 2; in;) {  // a chain of parts, each with its length; one of them tells the size
        const auto part = bytes(at, std::array<uint8_t, 9>{});
        const int kind = part[1];
        if (part[0] != 0xff) return {};
        if (kind >= 0xc0 && kind <= 0xcf && kind != 0xc4 && kind != 0xc8 && kind != 0xcc)
            return checked({float(pair(part, 7)), float(pair(part, 5))});
        at += 2 + pair(part, 2);
    }
    return {};
}

// The value that follows a key in a property list's dictionary.
pugi::xml_node entry(pugi::xml_node dict, std::string_view key) {
    const auto isKey = [key](pugi::xml_node node) { return node.text().get() == key; };
    const auto keys = dict.children("key");
    const auto found = std::find_if(keys.begin(), keys.end(), isKey);
    return found == keys.end() ? pugi::xml_node() : found->next_sibling();
}

template <size_t count>
std::array<float, count> numbers(pugi::xml_node text) {
    std::array<float, count> read{};
    std::istringstream in(text.text().get());
    for (float& number : read) in >> number;
    return read;
}

Frame frameIn(pugi::xml_node dict, std::string_view name, const std::string& texture) {
    Frame frame;
    frame.name = name;
    frame.texture = texture;
    const auto [x, y, w, h] = numbers<4>(entry(dict, "part"));
    frame.part = {x, y, w, h};
    frame.rotated = entry(dict, "turned").name() == std::string_view("true");
    frame.size = frame.rotated ? Size{h, w} : Size{w, h};
    if (const auto whole = entry(dict, "size")) {
        const auto [width, height] = numbers<2>(whole);
        frame.size = {width, height};
    }
    const auto [right, up] = numbers<2>(entry(dict, "shift"));
    frame.shift = {right, up};
    return frame;
}

// Its part lies in the texture, and in the picture that it is a part of.
bool canBe(const Frame& frame, Size texture) {
    const Rect& part = frame.part;
    const Size own = frame.rotated ? Size{part.h, part.w} : Size{part.w, part.h};
    const auto inside = [](float shift, float length, float whole) {
        return std::abs(shift) + length / 2 <= whole / 2 + 1;  // the middle of either may be rounded
    };
    return part.x >= 0 && part.y >= 0 && part.w > 0 && part.h > 0 && part.x + part.w <= texture.w &&
           part.y + part.h <= texture.h && within(frame.size, largestPicture) &&
           inside(frame.shift.x, own.w, frame.size.w) && inside(frame.shift.y, own.h, frame.size.h);
}

}  // namespace

Art::Art() {
    std::ifstream in(stage().assets / "art-sizes.tsv");
    if (!in) log("art-sizes.tsv is missing: every stand-in has the same size");
    for (std::string line; std::getline(in, line);) {
        std::istringstream columns(line);
        SizeRule rule;
        std::getline(columns, rule.pattern, '\t');
        if (columns >> rule.size.w >> rule.size.h && within(rule.size, largestPicture))
            rules_.push_back(std::move(rule));
    }
}

Size Art::standInSize(std::string_view name) const {
    const std::string whole(name);
    const auto fits = [&whole](const SizeRule& rule) {
        return fnmatch(rule.pattern.c_str(), whole.c_str(), 0) == 0;
    };
    for (const auto* rules : {&furtherRules_, &rules_})
        if (const auto rule = std::ranges::find_if(*rules, fits); rule != rules->end()) return rule->size;
    return plainSize;
}

void Art::useLooks(const fs::path& folder) {
    if (looks_ == folder.native()) return;
    looks_ = folder;
    others_.clear();
    furtherRules_.clear();
    for (const LookRow& row : lookRowsIn(folder))
        if (row.size && within(*row.size, largestPicture)) furtherRules_.push_back({row.key, *row.size});
}

FramePtr Art::find(std::string_view name) {
    if (name.empty()) return nullptr;
    for (const auto& [plist, frames] : sheets_)
        if (const auto found = frames.find(name); found != frames.end()) return found->second;
    if (const auto known = others_.find(name); known != others_.end()) return known->second;

    Frame frame;
    frame.name = name;
    frame.size = standInSize(name);
    frame.looks = looks_;
    if (const fs::path file = stage().files().find(name); !file.empty()) {
        if (const auto size = sizeInFile(file, largestPicture)) {
            frame.size = *size;
            frame.texture = file;
            frame.part = {0, 0, size->w, size->h};
        } else {
            log("%s is no picture, or too large: showing a stand-in", file.c_str());
        }
    }
    return others_.emplace(name, std::make_shared<const Frame>(std::move(frame))).first->second;
}

bool Art::loadSheet(const std::string& plist) {
    if (sheetLoaded(plist)) return true;
    const fs::path file = stage().files().find(plist);
    if (std::error_code missing; fs::file_size(file, missing) > largestSheet && !missing) {
        log("%s: too large for a sheet", plist.c_str());
        return false;
    }
    pugi::xml_document document;
    const auto read = document.load_file(file.c_str());
    const auto sheet = document.child("plist").child("dict");
    const bool hasFrames = entry(sheet, "frames").name() == std::string_view("dict");
    if (!read || !sheet || (sheet.first_child() && !hasFrames)) {  // an empty one has no pictures
        log("%s: %s", plist.c_str(), read ? "not a sheet" : read.description());
        return false;
    }

    const std::string name = entry(sheet, "texture").text().get();
    const bool plain = fs::path(name).filename() == name;
    const fs::path texture = plain ? stage().files().find(name) : fs::path();
    const Size size = sizeInFile(texture, largestTexture).value_or(Size{});
    auto& frames = sheets_[plist];
    int refused = 0;
    for (const auto key : entry(sheet, "frames").children("key")) {
        Frame frame = frameIn(key.next_sibling(), key.text().get(), texture);
        if (canBe(frame, size))
            frames[frame.name] = std::make_shared<const Frame>(frame);
        else
            ++refused;
    }
    if (refused)
        log("%s: refused %d frames that don't lie in the texture \"%s\"", plist.c_str(), refused,
            name.c_str());
    return true;
}

bool Art::sheetLoaded(std::string_view plist) const { return sheets_.contains(plist); }

void Art::dropSheet(std::string_view plist) {
    if (const auto sheet = sheets_.find(plist); sheet != sheets_.end()) sheets_.erase(sheet);
}

AnimPtr Art::animation(const char* pattern, int first, int last, float seconds) {
    auto animation = std::make_shared<Anim>();
    animation->seconds = seconds;
    for (int number = first; number <= last; ++number)
        animation->frames.push_back(find(format(pattern, number)));
    return animation;
}

}  // namespace eng
