/*
 * Checks how a label gets its text, its font and its box. The translations come from a small list
 * written into a temporary folder, which has to replace the stage's files before the first label
 * is made. The language number is then the index into a text's list, and what has no entry there
 * stays English.
 */
#include "ui/text.h"

#include <gtest/gtest.h>

#include "folder.h"
#include "new_process.h"

using namespace game;

TEST(Text, IsTranslatedWhereATranslationExists) {
    TemporaryFolder folder;
    // Three kinds of entries: a plain string instead of a list, a full list, and a list that ends
    // before the third language.
    folder.write(
        "MultiLanguage.plist",
        "<plist><dict>"
        "<key>Damaged</key><string>Abime</string>"
        "<key>Play</key><array><string>Play</string><string>Jouer</string><string>Spielen</string></array>"
        "<key>Yes &amp; no</key><array><string>Yes &amp; no</string><string>Oui &amp; non</string></array>"
        "</dict></plist>");
    const NewProcess process;
    Stage stage;
    stage.files().replaceAll(folder);
    auto* scene = create<Scene>();

    struct Case {
        int language;
        const char *english, *shown;
    };
    for (const auto& [language, english, shown] :
         std::initializer_list<Case>{{0, "Play", "Play"},
                                     {1, "Play", "Jouer"},
                                     {2, "Play", "Spielen"},
                                     {1, "Yes & no", "Oui & non"},
                                     {2, "Yes & no", "Yes & no"},  // not translated so far
                                     {1, "Damaged", "Damaged"},
                                     {1, "Donut", "Donut"}}) {
        frame.LanguageID = language;
        auto* label = addLabel(*scene, english, {}, {.font = Bernhardt});
        EXPECT_EQ(label->text(), shown);
        // The font follows the language and not the text: a label that falls back to English in
        // language 1 still loses it.
        EXPECT_EQ(label->style.font == Bernhardt, language == 0) << "the game's fonts know English only";
        EXPECT_EQ(addPlainLabel(*scene, english, {}, {.font = Bernhardt})->text(), english);
    }
}

TEST(Text, ShrinksOnlyIntoAWholeBox) {
    Stage stage;
    auto* scene = create<Scene>();
    EXPECT_TRUE(addLabel(*scene, "Play", {}, {.box = {100, 40}})->style.shrink);
    // A box without a width cannot be shrunk into, so it is dropped altogether, height included.
    const auto* free = addLabel(*scene, "Play", {}, {.box = {0, 300}});
    EXPECT_FALSE(free->style.shrink);
    EXPECT_EQ(free->style.box, Size());
}
