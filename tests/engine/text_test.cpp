/*
 * Writes and measures texts in several scripts and judges them by where their visible pixels lie,
 * so no stored pictures are needed. write draws a text in a style at a given scale, here 2, and
 * seenPart finds the rectangle in which something shows. measureText answers in the units of the
 * style, without that scale. Each test makes a Stage first.
 */
#include "engine/sdl/text.h"

#include <gtest/gtest.h>

#include "engine/stage.h"

namespace eng {

TEST(Text, FitsIntoItsBoxWithItsOutline) {
    const Stage stage;
    const TextStyle style{.size = 30, .box = {120, 34}, .shrink = true, .outlineWidth = 3};
    for (const char* text :
         {"Watch Video To Get Energy", "شاهد الفيديو للحصول على الطاقة", "ऊर्जा पाने के लिए वीडियो देखें",
          "ดูวิดีโอเพื่อรับพลังงานเพิ่มเติม", "観看影片以獲得能量能量能量"}) {
        const Written written = write(text, style, 2);
        ASSERT_TRUE(written.pixels) << text;
        const SDL_Rect seen = seenPart(*written.pixels);
        // At scale 2 the box is 240 wide. The text must stay inside it, outline included, yet fill
        // more than half, so that shrinking does not go too far.
        EXPECT_GT(seen.w, 120) << text;
        EXPECT_LE(seen.w, 240) << text;
    }
}

TEST(Text, ThaiShrinksALittleRatherThanBreakAWord) {
    const Stage stage;
    const TextStyle style{.size = 50, .box = {160, 70}, .shrink = true};
    const auto isOneLine = [&](const std::string& text) {
        const Size whole = measureText(text, {.size = 50}), fitted = measureText(text, style);
        // Shrinking alone keeps the proportion of width to height, while a second line roughly
        // halves the width and doubles the height, leaving about a quarter. The factor .8 leaves
        // room for rounding.
        return fitted.w / fitted.h > .8f * whole.w / whole.h;
    };
    EXPECT_TRUE(isOneLine("ดูวิดีโอเพื่อหมุน"));
    EXPECT_FALSE(isOneLine("ดูวิดีโอเพื่อรับพลังงานเพิ่มเติมและหมุนวงล้ออีกครั้ง")) << "it would be too small to read";
}

TEST(Text, NoLineBeginsWithAStop) {
    const Stage stage;
    const Size ready = measureText("Es-tu prêt", {.size = 40});
    // The box has room for the words but not for the question mark. Were the mark alone to move
    // down, the first line would keep its full width; a smaller width shows that a word went with
    // it.
    EXPECT_LT(measureText("Es-tu prêt ?", {.size = 40, .box = {ready.w + 2, 200}}).w, ready.w);
}

TEST(Text, AllScriptsStandOnOneLine) {
    const Stage stage;
    const auto foot = [](const char* text) {
        const SDL_Rect seen = seenPart(*write(text, {.font = "Arial Rounded MT Bold", .size = 40}, 2).pixels);
        return seen.y + seen.h;
    };
    // The lowest visible row of each script is compared with that of the digits; 3 pixels at scale
    // 2 are one and a half units.
    for (const char* letters : {"กก", "सस", "اا"}) EXPECT_NEAR(foot(letters), foot("88"), 3) << letters;
}

TEST(Text, ChineseAndJapaneseDrawALetterDifferently) {
    const Stage stage;
    const auto width = [](const char* font) {
        // The same character is drawn both times; only the font list differs, and the width tells
        // the two forms apart.
        return seenPart(*write("关", {.font = font, .size = 40}, 2).pixels).w;
    };
    EXPECT_GT(width("Arial Rounded MT Bold, Chinese"), width("Arial Rounded MT Bold"));
}

// The digit is the tallest sign in these lines.
TEST(Text, AnArabicLineRunsToTheLeftWhateverItBeginsWith) {
    const Stage stage;
    for (const auto& [text, onTheRight] : {std::pair{"8 سسسسس", true}, {"سسسسس 8", false}}) {
        const Written written = write(text, {.font = "Arial Rounded MT Bold", .size = 40}, 2);
        const SDL_Surface& picture = *written.pixels;
        // The first visible row is touched by the digit alone, so its most opaque pixel, found by
        // every fourth byte, tells where the digit stands.
        const auto* top = static_cast<const uint8_t*>(picture.pixels) + seenPart(picture).y * picture.pitch;
        int x = 0;
        for (int other = 0; other < picture.w; ++other)
            if (top[4 * other + 3] > top[4 * x + 3]) x = other;
        // Read from the right, a digit that opens the line stands on the right, and one that ends
        // it on the left.
        EXPECT_EQ(x > picture.w / 2, onTheRight) << text;
    }
}

}  // namespace eng
