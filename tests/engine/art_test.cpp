// Pictures come from sheets, files or stand-ins, in this order, and nothing damaged gets through.
#include "engine/art.h"

#include <gtest/gtest.h>

#include "engine/format.h"
#include "engine/stage.h"
#include "folder.h"

using namespace eng;

namespace {

// Makes just the first 24 bytes of a PNG, without any pixels, because the size is all that is read
// here. Width and height follow as four bytes each, highest first: 200 becomes 0, 0, 0, 200.
std::string png(int width, int height) {
    // The length is given because the text holds zero bytes, at which a plain literal would end: 8
    // of signature, 4 of chunk length and 4 of name.
    std::string bytes("\x89PNG\r\n\x1a\n\0\0\0\rIHDR", 16);
    for (const int side : {width, height})
        for (const int shift : {24, 16, 8, 0}) bytes += char(side >> shift);
    return bytes;
}

// Wraps ready-made frame entries. Nothing is escaped, so tests can also pass in rubbish.
std::string sheet(const std::string& texture, const std::string& frames) {
    return "<plist><dict><key>texture</key><string>" + texture + "</string><key>frames</key><dict>" + frames +
           "</dict></dict></plist>";
}

std::string frame(const std::string& name, const std::string& entries) {
    return "<key>" + name + "</key><dict>" + entries + "</dict>";
}

StageConfig assetsIn(const TemporaryFolder& folder) {
    folder.write("art-sizes.tsv", "");
    StageConfig config;
    config.assets = folder;
    return config;
}

class ArtTest : public testing::Test {
protected:
    // The stage is built before this body runs, so the log begins after its start and is empty for
    // each test.
    ArtTest() {
        logTap = [](const std::string& line) { logged.push_back(line); };
        logged.clear();
    }
    // The tap is global and would go on collecting lines from later tests.
    ~ArtTest() override { logTap = nullptr; }

    // Static, so that the tap needs no pointer to a test that may be gone.
    static inline std::vector<std::string> logged;
    // The order counts: the stage reads from the folder, and art belongs to the stage. Destruction
    // goes the other way, so the folder is there as long as the stage is.
    const TemporaryFolder folder;
    Stage stage{assetsIn(folder)};
    Art& art = stage.art();
};

TEST_F(ArtTest, ASheetWinsOverAFileAndAFileOverAStandIn) {
    folder.write("cake.png", png(30, 40));
    folder.write("cakes.png", png(200, 100));
    folder.write("cakes.plist",
                 sheet("cakes.png", frame("cake.png", "<key>part</key><string>100 0 60 50</string>")));
    EXPECT_EQ(art.find("pie.png")->size, (Size{100, 100}));
    // The file is looked up before the sheet is loaded, so a size already found must not hide the
    // sheet's frame afterwards.
    EXPECT_EQ(art.find("cake.png")->size, (Size{30, 40}));

    ASSERT_TRUE(art.loadSheet("cakes.plist"));
    const FramePtr cake = art.find("cake.png");
    EXPECT_EQ(cake->size, (Size{60, 50}));
    EXPECT_EQ(cake->texture, folder / "cakes.png");

    art.dropSheet("cakes.plist");
    EXPECT_FALSE(art.sheetLoaded("cakes.plist"));
    EXPECT_EQ(art.find("cake.png")->size, (Size{30, 40}));
    EXPECT_EQ(cake->size, (Size{60, 50}));  // whoever holds it keeps it
    EXPECT_EQ(art.find(""), nullptr);
}

TEST_F(ArtTest, ATrimmedFrameLyingOnItsSideHasItsUprightSize) {
    folder.write("s.png", png(64, 64));
    folder.write("s.plist", sheet("s.png", frame("lying",
                                                 "<key>part</key><string>0 0 40 20</string>"
                                                 "<key>turned</key><true/>") +
                                               frame("trimmed",
                                                     "<key>part</key><string>0 20 10 10</string>"
                                                     "<key>size</key><string>30 50</string>"
                                                     "<key>shift</key><string>-5 8</string>")));
    ASSERT_TRUE(art.loadSheet("s.plist"));
    // The part is 40 by 20 in the sheet but lies turned there, so the upright picture is 20 by 40.
    EXPECT_EQ(art.find("lying")->size, (Size{20, 40}));
    EXPECT_TRUE(art.find("lying")->rotated);
    // A trimmed frame counts with its full 30 by 50, not with the 10 by 10 that is left in the
    // sheet.
    EXPECT_EQ(art.find("trimmed")->size, (Size{30, 50}));
    EXPECT_EQ(art.find("trimmed")->shift, (Vec2{-5, 8}));
}

TEST_F(ArtTest, RefusesFramesThatCannotBe) {
    // The sheet's edge is at 64. The good frame fills it exactly, while the one outside ends at 40
    // + 30 = 70. The one beside itself is moved by 9, so its half width of 4 reaches 13, past the
    // 10 that half of its size allows.
    folder.write("s.png", png(64, 64));
    folder.write("s.plist",
                 sheet("s.png", frame("good", "<key>part</key><string>0 0 64 64</string>") +
                                    frame("outside", "<key>part</key><string>40 0 30 30</string>") +
                                    frame("before", "<key>part</key><string>-1 0 30 30</string>") +
                                    frame("empty", "<key>part</key><string>rubbish</string>") +
                                    frame("beside itself",
                                          "<key>part</key><string>0 0 8 8</string>"
                                          "<key>size</key><string>20 20</string>"
                                          "<key>shift</key><string>9 0</string>") +
                                    frame("far away",
                                          "<key>part</key><string>0 0 8 8</string>"
                                          "<key>shift</key><string>1e30 0</string>") +
                                    frame("huge",
                                          "<key>part</key><string>0 0 8 8</string>"
                                          "<key>size</key><string>1e9 1e9</string>")));
    ASSERT_TRUE(art.loadSheet("s.plist"));
    // Six bad frames share a single line in the log, and the sheet loads with the good one.
    EXPECT_EQ(logged.size(), 1u);
    EXPECT_EQ(art.find("good")->size, (Size{64, 64}));
    for (const char* name : {"outside", "before", "empty", "beside itself", "far away", "huge"})
        EXPECT_TRUE(art.find(name)->texture.empty()) << name;
}

TEST_F(ArtTest, DamagedThingsLeaveALineInTheLogAndAStandIn) {
    const std::string frames = frame("stolen", "<key>part</key><string>0 0 9 9</string>");
    // Cut off in the middle, with its tags still open.
    folder.write("cut.plist", sheet("cut.png", frames).substr(0, 60));
    folder.write("other.plist", "<html/>");
    folder.write("list.plist", "<plist><dict><key>frames</key><array/></dict></plist>");
    // Three megabytes of blanks between otherwise sound tags: the length alone must be reason to
    // refuse it.
    folder.write("endless.plist", sheet("cut.png", std::string(3 << 20, ' ')));
    const TemporaryFolder elsewhere;
    elsewhere.write("cakes.png", png(64, 64));
    // Leads up and out of the folder into its neighbour. The picture there is sound, so only its
    // place can be the reason for refusing it.
    const auto stolen = ".." / std::filesystem::path(elsewhere).filename() / "cakes.png";
    folder.write("thief.plist", sheet(stolen.string(), frames));
    folder.write("text.png", "no picture at all, but long enough");
    // Twenty of the 24 bytes: the width is complete, the height is missing.
    folder.write("short.png", png(5, 5).substr(0, 20));
    // A width of 1 << 30 is 1073741824, more than any picture here may have.
    folder.write("huge.png", png(1 << 30, 10));
    folder.write("wall.png", png(8000, 8000));  // its stand-in would cover everything
    // Begins as a JPEG does but ends before any size.
    folder.write("cut.jpg", "\xff\xd8\xff\xe0");

    for (const char* plist : {"missing.plist", "cut.plist", "other.plist", "list.plist", "endless.plist"}) {
        logged.clear();
        EXPECT_FALSE(art.loadSheet(plist));
        ASSERT_EQ(logged.size(), 1u);
        EXPECT_NE(logged[0].find(plist), std::string::npos);
    }
    art.loadSheet("thief.plist");
    EXPECT_TRUE(art.find("stolen")->texture.empty());

    for (const char* picture :
         {"text.png", "short.png", "huge.png", "wall.png", "cut.jpg", "../art.png", "/etc/passwd"}) {
        logged.clear();
        // Asked twice, yet one line in the log: a failure is remembered, so a picture drawn in
        // every frame doesn't flood it.
        for (int time = 0; time < 2; ++time) EXPECT_TRUE(art.find(picture)->texture.empty()) << picture;
        ASSERT_EQ(logged.size(), 1u) << picture;
        EXPECT_NE(logged[0].find(picture), std::string::npos);
    }
}

TEST_F(ArtTest, ReadsTheSizeOfAJpeg) {
    // After the start mark comes a block of length 5, its own two bytes and xyz, which has to be
    // skipped. The next one holds the size after a byte of 8, height first: 0x0021 is 33 and
    // 0x0102 is 258.
    const char bytes[] = "\xff\xd8\xff\xe0\0\x05xyz\xff\xc0\0\x11\x08\0\x21\x01\x02\x03 and so on";
    // Given with its length because of the zero bytes inside, and without the one that ends the
    // literal.
    folder.write("photo.jpg", std::string_view(bytes, sizeof bytes - 1));
    EXPECT_EQ(art.find("photo.jpg")->size, (Size{258, 33}));
}

TEST(ArtSizes, TheFirstRuleThatFitsCounts) {
    // Creating it is enough: eng::stage() below finds this stage. With no folder set, it uses the
    // ordinary rules for sizes.
    const Stage stage;
    // The two boosters share the start of their names but differ in size, so a special rule has to
    // come before a general one. A name that fits no rule gets 100 by 100.
    const std::pair<const char*, Size> cases[] = {
        {"Complete_PopupBgHint.png", {1400, 860}},
        {"NEW_PABoostPlus.png", {26, 26}},
        {"NEW_PABoostAS.png", {58, 56}},
        {"PA36R_Burger.png", {100, 100}},
        {"something new", {100, 100}},
    };
    for (const auto& [name, size] : cases) EXPECT_EQ(eng::stage().art().standInSize(name), size) << name;
}

}  // namespace
