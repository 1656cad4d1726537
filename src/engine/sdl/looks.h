// What a picture's name says about its look. The words are in assets/looks.tsv, and in the looks.tsv of a
// folder of further looks.
#pragma once
#include <optional>
#include <string>

#include "engine/geometry.h"

namespace eng {

struct Look {
    std::string sign;           // an emoji, or the name of a drawing in that folder or in assets/shapes/
    std::optional<Rgb> colour;  // of a shape; an emoji takes on some of it
    std::string icon;           // an emoji on a shape
    std::string caption;
    bool titled = false;  // the caption is written large
    bool raw = false, burnt = false;
    bool disabled = false;  // grey
    bool served = false;    // on a plate
    int piece = -1;         // of a dish that lies in the pan in several pieces
    bool isEmoji() const;
};

// "@glass#ffaa00.png" and "@🍔" ask for a shape or an emoji directly.
Look lookOf(const std::string& name, const std::string& folder = {});

}  // namespace eng
