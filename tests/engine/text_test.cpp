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
        EXPECT_GT(seen.w, 120) << text;
        EXPECT_LE(seen.w, 240) << text;
    }
}

}  // namespace eng
