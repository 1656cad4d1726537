// Pictures by name: from a sheet, a file, or drawn by ourselves.
#pragma once
#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/geometry.h"

namespace eng {

// One picture. The size counts for taps; where its pixels come from matters only to the canvas.
struct Frame {
    std::string name;
    Size size;
    std::string texture;    // file with the pixels; empty: a stand-in that the canvas draws from the name
    Rect part;              // within the texture, in pixels from its upper left corner
    bool rotated = false;   // stored lying on its side
    Vec2 shift;             // of the trimmed part against the middle of the whole
    std::string looks;      // the folder of further looks that a stand-in is drawn with; may be empty
    mutable int slot = -1;  // the canvas's own mark
};
using FramePtr = std::shared_ptr<const Frame>;

struct Anim {
    std::vector<FramePtr> frames;
    float seconds = .1f;  // for each frame
};
using AnimPtr = std::shared_ptr<const Anim>;

// Answers any picture name. A frame of a loaded sheet wins over a file of that name, a file over a stand-in,
// whose size comes from the rules in assets/art-sizes.tsv. Only the empty name has no picture.
class Art {
public:
    Art();
    FramePtr find(std::string_view name);
    bool loadSheet(const std::string& plist);  // false, with a line in the log, when damaged or missing
    bool sheetLoaded(std::string_view plist) const;
    void dropSheet(std::string_view plist);
    // "Flame%d.png" with first to last
    AnimPtr animation(const char* pattern, int first, int last, float seconds);
    Size standInSize(std::string_view name) const;
    // The stand-ins that are found from now on ask this folder's looks.tsv and drawings first, and then the
    // assets. Those found before stay as they are. Empty: the assets alone.
    void useLooks(const std::filesystem::path& folder);

private:
    struct SizeRule {
        std::string pattern;
        Size size;
    };
    std::vector<SizeRule> rules_, furtherRules_;
    std::string looks_;
    std::map<std::string, std::map<std::string, FramePtr, std::less<>>, std::less<>> sheets_;
    std::map<std::string, FramePtr, std::less<>> others_;
};

}  // namespace eng
