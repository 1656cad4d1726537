// What is written on the screen: texts in the player's language, and the labels that show them.
#pragma once
#include <string>

#include "ui/engine.h"

namespace game {

// The three hands that the game writes in.
inline constexpr const char* Latinotype = "LatinotypeMediumDEMO.otf";
inline constexpr const char* Bernhardt = "Bernhardt CG Bold Regular.otf";
inline constexpr const char* RoundedArial = "ARLRDBD.TTF";

// The text in the player's language, or as it is when there is no translation.
std::string MultiLanguage(const std::string& english);
// The style for translated text: other languages need letters that the game's own fonts lack.
TextStyle inLanguage(TextStyle);

std::string levelTitle();  // "Level 5-2", for the sub-level that is played or shown

// Two looks that most screens share: white titles with a dark rim, and white captions of buttons.
TextStyle heading(float size, Size box);
TextStyle caption(float size, Size box, Rgb outline, float outlineWidth = 2);

std::string clockText(float seconds);           // "04:59"
std::string clockTextWithHours(float seconds);  // "00:04:59"

// Adds a translated text: addLabel(panel, "Play", {320, 60}, {.font = Bernhardt, .size = 40}). In a box,
// which needs both sides, it shrinks to fit.
Label* addLabel(Node& parent, const std::string& english, Vec2 at, TextStyle, int z = 0);
// The same for names, numbers and texts that are translated already.
Label* addPlainLabel(Node& parent, std::string text, Vec2 at, TextStyle, int z = 0);

// A translated caption in front of the parent's pictures, whose place marks the middle of its letters.
Label* createLabel(Node& parent, const std::string& english, Vec2 at, TextStyle, int tag = -1);

}  // namespace game
