// Words of the kitchen's table whose work no played level checks.
#include "folder.h"
#include "play/step_texts.h"
#include "test_kitchen.h"

namespace game {

using KitchenWords = KitchenTest;

// Three ways to a sentence are covered: sentence and name translated apart (Dough), the whole
// sentence known (Cheese), and a name without a translation (Mushrooms).
TEST_F(KitchenWords, ALessonTranslatesSentenceAndNameApartUnlessTheWholeIsKnown) {
    TemporaryFolder folder;
    folder.write("MultiLanguage.plist",
                 "<plist><dict>"
                 "<key>Tap On The {name}.</key><array><string/><string>{name} antippen.</string></array>"
                 "<key>Dough</key><array><string/><string>Teig</string></array>"
                 "<key>Tap On The Cheese.</key><array><string/><string>Her damit!</string></array>"
                 "</dict></plist>");
    stage.files().replaceAll(folder);
    // Each array holds one string per language and 1 picks the second, so the checks below expect
    // German.
    frame.LanguageID = 1;
    EXPECT_EQ(stepText(testTable, Dough), "Teig antippen.");
    EXPECT_EQ(stepText(testTable, Cheese), "Her damit!");
    // The table has no entry for Mushrooms, so the name stays English inside the translated
    // sentence.
    EXPECT_EQ(stepText(testTable, Mushrooms), "Mushrooms antippen.");
}

TEST_F(KitchenWords, ALidClosesWhileItCooksAndPicturesFollowPlaceAndPiece) {
    open();
    // {place1} counts from one, so place 1 reads Dosa2; {piece} counts from zero and gives the
    // second ball Fried1.
    Props props(*truck,
                {{.name = "lid", .picture = "Lid.png", .at = {130, 140}, .look = Look::Hidden, .turn = 20},
                 {.name = "dosa", .picture = "Batter.png"},
                 {.name = "ball", .picture = "Raw{piece}.png", .count = 2},
                 flame({}, 1)},
                {.place = 1});
    const auto shows = [](Node* node, const char* picture) {
        return static_cast<Sprite*>(node)->frame() == create<Sprite>(picture)->frame();
    };
    EXPECT_TRUE(shows(props["flame"], "CommonFireFlame1.png"));
    props.play(lid("lid", {30, 40}, 20, {}, {.9f}, {.1f}) + film("dosa", "Dosa{place1}_%d.png", 1, 4) +
                   picture("ball", "Fried{piece}.png"),
               4);
    // At 2.5 of 4 seconds the film of pictures 1 to 4 shows the third, and the lid has moved by
    // {30, 40} from {130, 140} to {100, 100}.
    stage.run(2.5f);
    const Node& cover = *props["lid"];
    EXPECT_TRUE(cover.visible);
    EXPECT_LT(distance(cover.pos, {100, 100}), .1f);
    EXPECT_NEAR(cover.rotation, 0, .1f);
    EXPECT_TRUE(shows(props["dosa"], "Dosa2_3.png"));
    EXPECT_TRUE(shows(props.all("ball")[1], "Fried1.png"));
    stage.run(2);
    EXPECT_FALSE(cover.visible);
    EXPECT_TRUE(shows(props["dosa"], "Batter.png"));
}

}  // namespace game
