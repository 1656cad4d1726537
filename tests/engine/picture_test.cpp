// What a player sees. The pictures stay in the folder "pictures" beside the test program, to be looked at.
#include <SDL_image.h>
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/engine.h"
#include "engine/sdl/pixels.h"
#include "engine/sdl/snapshot.h"
#include "folder.h"

using namespace eng;

namespace {

// Draws small scenes and compares the colours of single pixels with what a player should see. A
// test fills the scene through put(), hands it to the stage with replace() and plays a step. Then
// look() saves the drawn picture as a file and loads it back, and at() reads from that copy. So
// at() needs a look() before it, and shows later changes only after another one. Places count from
// the lower left corner, as they do for nodes.
class Picture : public testing::Test {
protected:
    template <class T, class... Args>
    T* put(Vec2 place, int z, Args&&... args) {
        T* node = create<T>(std::forward<Args>(args)...);
        node->pos = place;
        scene_->add(node, z);
        return node;
    }

    void look(const std::string& name) {
        // The folder lies beside the program whatever the working directory is; /proc/self/exe is
        // the link that Linux keeps to the running file.
        const auto folder = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "pictures";
        std::filesystem::create_directory(folder);
        const std::string file = folder / (name + ".png");
        // ASSERT_TRUE leaves the function with a bare return, so look() has to be void and hands
        // its picture on through pixels_.
        ASSERT_TRUE(savePicture(file));
        pixels_ = loadPixels(file);
        ASSERT_TRUE(pixels_);
    }
    Rgb at(Vec2 place) const {
        // Rows are stored from the top while places count from the bottom: with 640 rows, y = 100
        // is row 539. The pitch is a row's length in bytes, which may be more than its pixels
        // take.
        const auto* row =
            static_cast<const uint8_t*>(pixels_->pixels) + (pixels_->h - 1 - int(place.y)) * pixels_->pitch;
        const uint32_t argb = reinterpret_cast<const uint32_t*>(row)[int(place.x)];
        return {uint8_t(argb >> 16), uint8_t(argb >> 8), uint8_t(argb)};
    }

    Stage stage_{{.seed = 1}};
    // Members are built in the order of their declaration, so the stage exists by the time
    // create() makes the scene.
    Scene* scene_ = create<Scene>();
    Pixels pixels_;
};

constexpr Rgb red{255, 0, 0}, green{0, 255, 0}, blue{0, 0, 255}, black{0, 0, 0};

void expectNear(Rgb seen, Rgb wanted, const char* what) {
    // The worst channel decides, and a difference of up to 6 out of 255 is accepted.
    const int off =
        std::max({std::abs(seen.r - wanted.r), std::abs(seen.g - wanted.g), std::abs(seen.b - wanted.b)});
    // The casts make the stream print numbers; a uint8_t would come out as a character.
    EXPECT_LE(off, 6) << what << ": " << int(seen.r) << ' ' << int(seen.g) << ' ' << int(seen.b);
}

}  // namespace

TEST_F(Picture, ShowsNodesInTheirOrderAndPlace) {
    put<Sprite>({100, 100}, 1, "@disc#ff0000");
    put<Sprite>({100, 100}, 0, "@disc#00ff00");  // behind the red one
    put<Sprite>({300, 100}, 5, "@disc#ff0000");
    put<Sprite>({300, 100}, 0, "@disc#00ff00")->globalZ = 1;  // above everything
    Sprite* parent = put<Sprite>({500, 100}, 0, "@disc#ff0000");
    auto* behind = create<Sprite>("@disc#00ff00");
    parent->add(behind, -1);
    // A child's place counts from its parent's lower left corner: 450 + 100 puts its centre at
    // 550, on the parent's right edge.
    behind->pos = {100, 50};  // half hidden
    put<Sprite>({700, 100}, 0, "@disc#ffffff")->colour = {0, 0, 255};
    Sprite* bubble = put<Sprite>({1050, 100}, 0, "@disc#ff0000");  // only its dish is to be seen
    bubble->opacity = 0, bubble->colour = black;
    bubble->add(create<Sprite>("@disc#00ff00"));
    bubble->children().front()->pos = {50, 50};
    // None of the checks may find its white, though it is huge and has the highest z.
    put<Sprite>({100000, 100000}, 9, "@disc#ffffff")->scale = {5000, 5000};  // parked
    put<Sprite>({900, 100}, 0, "@disc#ff0000")->visible = false;
    stage_.replace(scene_);
    stage_.step(0);
    look("order");
    expectNear(at({100, 100}), red, "higher z");
    expectNear(at({300, 100}), green, "global z");
    expectNear(at({540, 100}), red, "the parent covers a child with z below 0");
    expectNear(at({570, 100}), green, "which shows beside it");
    expectNear(at({700, 100}), blue, "tinted");
    expectNear(at({900, 100}), black, "hidden");
    expectNear(at({1050, 100}), green, "a child has its own opacity and colour");
}

TEST_F(Picture, TurnsByRightAngles) {
    const TemporaryFolder looks;
    looks.write("looks.tsv", "=Flag.png\tflag\t80x40\n");
    looks.write("flag.svg", R"(<svg width="{w}" height="{h}" viewBox="0 0 2 2" preserveAspectRatio="none">
        <rect width="2" height="2" fill="#00f"/><rect width="1" height="1" fill="#f00"/></svg>)");
    stage_.art().useLooks(looks);
    // Each offset leads from the centre to the middle of the red quarter. A clockwise quarter turn
    // makes (x, y) into (y, -x), so (-20, 10) becomes (10, 20).
    const std::pair<float, Vec2> redQuarter[] = {
        {0, {-20, 10}}, {90, {10, 20}}, {180, {20, -10}}, {-90, {-10, -20}}};
    for (const auto& [degrees, quarter] : redQuarter) {
        // The angle also spaces the pictures out: they stand at 300, 480, 660 and 120.
        put<Sprite>({300 + 2 * degrees, 100}, 0, "Flag.png")->rotation = degrees;
        Gauge* bar = put<Gauge>({300 + 2 * degrees, 300}, 0, "Flag.png", Gauge::Kind::Bar);
        bar->rotation = degrees;
        bar->setPercent(100);
    }
    stage_.replace(scene_);
    stage_.step(0);
    look("right-angles");
    for (const auto& [degrees, quarter] : redQuarter)
        for (const Vec2 middle : {Vec2{300 + 2 * degrees, 100}, {300 + 2 * degrees, 300}}) {
            SCOPED_TRACE(degrees);
            expectNear(at(middle + quarter), red, "the upper left quarter");
            expectNear(at(middle - quarter), blue, "the one opposite");
        }
}

TEST_F(Picture, SceneryFillsTheWindowWhereverItMoves) {
    Sprite* dim = put<Sprite>({568, 320}, 0, "Complete_PopupBg.png");
    // The disc reaches beyond the corners of the window, so a gap in the dimmer would show as full
    // red.
    put<Sprite>({568, 320}, -1, "@disc#ff0000")->scale = {30, 30};
    stage_.replace(scene_);
    stage_.step(0);
    for (const Vec2 by : {Vec2{0, 0}, {100, 0}, {-100, -100}}) {
        dim->pos = Vec2{568, 320} + by;
        look("scenery");
        // The dimmer leaves about 35 hundredths of the light: 255 * .35 is 89.
        for (const Vec2 corner : {Vec2{0, 0}, {1135, 639}}) expectNear(at(corner), {89, 0, 0}, "dimmed");
    }
}

TEST_F(Picture, ClipsFillsAndLeavesARoundHole) {
    auto* list = put<ScrollView>({100, 400}, 0, Size{100, 50});
    list->setInner({100, 400});
    auto* tall = create<Sprite>("@disc#00ff00");
    // This is far larger than the list's window, so only clipping can keep it out of the strips
    // above 450 and below 400.
    tall->scale = {4, 8};
    tall->pos = {50, 200};
    list->addInner(tall);

    Gauge* ring = put<Gauge>({300, 400}, 0, "@disc#00ff00");
    // The ring fills clockwise from the top, so a quarter of it is the upper right one.
    ring->setPercent(25);
    Gauge* bar = put<Gauge>({500, 400}, 0, "@disc#00ff00", Gauge::Kind::Bar);
    // Growth starts at the left edge and goes sideways only. The disc spans 450 to 550, so 40
    // percent ends at 490.
    bar->middle = {0, .5f}, bar->rate = {1, 0};
    bar->setPercent(40);

    // This disc is the stencil. The blue one is nine times as large but shows only within 50 of
    // the centre, and the check at 460 is 60 away.
    auto* cut = create<Clip>(create<Sprite>("@disc#ffffff"), .2f);
    auto* content = create<Sprite>("@disc#0000ff");
    content->scale = {9, 9};
    cut->add(content);
    cut->pos = {700, 400};
    scene_->add(cut);

    put<Sprite>({568, 100}, 0, "@disc#ff0000")->scale = {30, 30};
    // Children are sorted by z and then by age, so the backdrop is the last one as long as nothing
    // with a higher z is in the scene. This has to happen before the dark layer joins with 9.
    scene_->children().back()->setZ(-5);
    auto* circle = put<Sprite>({568, 100}, 0, "Hint_CircleForClipping.png");
    circle->opacity = 0;
    circle->scale = {.5f, .5f};
    // The last argument turns the stencil round, so the dimmer shows outside the circle. The
    // circle's opacity of 0 hides it, yet it still cuts the hole.
    auto* dark = create<Clip>(circle, .2f, true);
    scene_->add(dark, 9);
    auto* dim = create<Sprite>("Complete_PopupBgHint.png");
    dim->pos = {568, 320};
    dark->add(dim);

    stage_.replace(scene_);
    stage_.step(0);
    look("clips");
    const Rgb dimmedRed{89, 0, 0}, dimmedGreen{0, 89, 0}, dimmedBlue{0, 0, 89};
    expectNear(at({568, 100}), red, "in the spotlight");
    expectNear(at({568, 155}), red, "near its edge");
    expectNear(at({568, 172}), dimmedRed, "outside it");
    expectNear(at({150, 425}), dimmedGreen, "inside a list");
    expectNear(at({150, 455}), dimmedRed, "above it");
    expectNear(at({150, 395}), dimmedRed, "below it");
    expectNear(at({320, 420}), dimmedGreen, "the ring's first quarter");
    expectNear(at({280, 420}), dimmedRed, "its last");
    expectNear(at({480, 400}), dimmedGreen, "two fifths of the bar");
    expectNear(at({510, 400}), dimmedRed, "the rest of it");
    expectNear(at({700, 400}), dimmedBlue, "inside a stencil");
    expectNear(at({700, 460}), dimmedRed, "outside it");
}

TEST_F(Picture, NoLineShinesThroughAroundAHole) {
    put<Sprite>({568, 320}, 0, "@disc#ff0000")->scale = {30, 30};
    auto* circle = put<Sprite>({114, 500}, 0, "Hint_CircleForClipping.png");
    circle->opacity = 0;
    circle->scale = {.5f, .5f};
    auto* dim = create<Sprite>("Complete_PopupBgHint.png");
    dim->pos = {568, 320};
    // The clip sits at the origin, so the dimmer's place in it is also its place on the screen.
    put<Clip>({}, 1, circle, .2f, true)->add(dim);
    stage_.replace(scene_);
    stage_.step(0);
    look("hole");

    int bright = 0;
    // Dimmed red is 89 and bare red 255, so the limit of 100 tells them apart and a single bright
    // pixel fails the test. The scan starts at 200, to the right of the hole.
    for (float x = 200; x < 1130; ++x)
        for (float y = 5; y < 635; ++y) bright += at({x, y}).r > 100;
    EXPECT_EQ(bright, 0);
}

TEST_F(Picture, AChangeOfSceneFades) {
    put<Sprite>({100, 100}, 0, "@disc#ff0000");
    stage_.replace(scene_, 1);
    stage_.step(0);
    // Half of a fade that lasts one second: 255 / 2 is 127.
    stage_.run(.5f);
    look("fade");
    expectNear(at({100, 100}), {127, 0, 0}, "half out of the black");
}

// A sheet with a picture, red above blue; the same one lying on its right side; and a green one whose empty
// rim was cut off.
TEST_F(Picture, ShowsRealArtAsItWasCutOut) {
    const TemporaryFolder folder;
    const Pixels texture = blank(40, 20);
    const std::pair<SDL_Rect, uint32_t> parts[] = {
        {{0, 0, 20, 10}, 0xffff0000}, {{0, 10, 20, 10}, 0xff0000ff}, {{20, 0, 20, 20}, 0xff00ff00}};
    for (const auto& [part, colour] : parts) SDL_FillRect(texture.get(), &part, colour);
    IMG_SavePNG(texture.get(), (folder / "sheet.png").c_str());
    // The first two entries cut out the same square and differ only in the turned flag. The
    // trimmed one puts its 20 by 20 part back into 60 by 60, shifted 20 to the right of the
    // middle: at 300 it shows around 320.
    folder.write("sheet.plist",
                 "<plist><dict><key>texture</key><string>sheet.png</string><key>frames</key><dict>"
                 "<key>cake.png</key><dict><key>part</key><string>0 0 20 20</string></dict>"
                 "<key>lying.png</key><dict><key>part</key><string>0 0 20 20</string>"
                 "<key>turned</key><true/></dict>"
                 "<key>trimmed.png</key><dict><key>part</key><string>20 0 20 20</string>"
                 "<key>size</key><string>60 60</string><key>shift</key><string>20 0</string></dict>"
                 "</dict></dict></plist>");
    stage_.files().append(folder);
    ASSERT_TRUE(stage_.art().loadSheet("sheet.plist"));

    put<Sprite>({100, 100}, 0, "cake.png");
    put<Sprite>({200, 100}, 0, "lying.png");
    put<Sprite>({300, 100}, 0, "trimmed.png");
    put<Sprite>({400, 100}, 0, "sheet.png");
    put<Gauge>({500, 100}, 0, "trimmed.png", Gauge::Kind::Bar)->setPercent(100);
    // The percentage is taken of the whole width of 60, empty rim included, so the point 620 is
    // still bare at half.
    put<Gauge>({600, 100}, 0, "trimmed.png", Gauge::Kind::Bar)->setPercent(50);
    stage_.replace(scene_);
    stage_.step(0);
    look("real-art");
    const std::tuple<Vec2, Rgb, const char*> cases[] = {
        {{100, 105}, red, "the upper half"},
        {{100, 95}, blue, "the lower half"},
        {{195, 100}, red, "turned upright, the upper half lies on the left"},
        {{205, 100}, blue, "and the lower one on the right"},
        {{320, 100}, green, "the trimmed part in its place"},
        {{300, 100}, black, "its empty middle"},
        {{410, 100}, green, "a whole file"},
        {{520, 100}, green, "a full gauge"},
        {{500, 100}, black, "its empty middle"},
        {{620, 100}, black, "the empty half of a gauge"},
    };
    for (const auto& [place, colour, what] : cases) expectNear(at(place), colour, what);
}

TEST_F(Picture, ShowsAStandInForADamagedFile) {
    const TemporaryFolder folder;
    // Without its end, this one used to be read for ever.
    const char start[] = "\x89PNG\r\n\x1a\n\0\0\0\rIHDR\0\0\0d\0\0\0d\b\6\0\0\0p\xe2\x95T\0\0\0\4gAMA";
    // The length is given because the bytes contain zeros, at which a plain C string would end;
    // the 1 taken off is the array's closing zero.
    folder.write("@disc#ff0000.png", {start, sizeof start - 1});
    stage_.files().append(folder);
    // A static can be used in the lambda without a capture. It keeps its value if the test is
    // repeated, hence the reset.
    static int complaints;
    complaints = 0;
    logTap = [](const std::string& line) { complaints += line.find("@disc#ff0000.png") != line.npos; };
    put<Sprite>({100, 100}, 0, "@disc#ff0000.png");
    stage_.replace(scene_);
    stage_.step(0);
    look("damaged");
    // Drawing the picture again must not bring a second complaint.
    look("damaged");
    logTap = nullptr;
    expectNear(at({100, 100}), red, "the stand-in");
    EXPECT_EQ(complaints, 1);
}

TEST_F(Picture, DrawsAKitchenThatAPlayerCanRead) {
    const Vec2 centre{568, 320};
    put<Sprite>(centre, 0, "RA_PATruck36_BGBack.png");
    put<Sprite>(centre, 10, "RA_PATruck36_BGBack0.png");
    put<Sprite>(centre, 50, "RA_PATruck36_BGFrontTop.png");
    struct {
        const char* picture;
        Vec2 place;
        int z;
    } things[] = {{"FT36_GrillBase.png", {394, 302}, 13},  {"FT36_WMachineBase.png", {567, 368}, 13},
                  {"FT36OvenBase.png", {641, 243}, 11},    {"Ft36Frypan0.png", {870, 81}, 55},
                  {"FT36Fryer0_0.png", {336, 34}, 55},     {"FT36JuiceMachine0.png", {39, 202}, 13},
                  {"P36_Bread.png", {180, 503}, 12},       {"P36_Meat.png", {1072, 506}, 12},
                  {"FT36JuiceGlass.png", {152, 190}, 14},  {"PATruck36_StoragePlate.png", {889, 267}, 11},
                  {"P36_DustbeenNew.png", {756, 270}, 11}, {"CommonItemPopup2.png", {616, 440}, 65}};
    for (const auto& thing : things) put<Sprite>(thing.place, thing.z, thing.picture);
    put<Sprite>({616, 440}, 66, "PA36R_WaffleBurn.png")->scale = {.7f, .7f};

    auto* customer = put<Puppet>({475, 545}, 3, "Grandmother");
    customer->scale = {.8f, .8f};
    customer->set(0, "Happy", true);
    put<Puppet>({290, 528}, 3, "Tirva")->scale = {.8f, .8f};
    auto* chef = put<Puppet>({735, 157}, 30, "Front_Cross");
    chef->set(0, "Walk2", true);
    put<Sprite>({560, 580}, 4, "New2_ComThinkPGreen.png");
    put<Sprite>({563, 583}, 5, "PA36R_Burger.png")->scale = {.8f, .8f};
    put<Sprite>({330, 340}, 70, "CommonProgressGreen1.png");
    put<Gauge>({330, 340}, 71, "CommonProgressGreen2.png")->setPercent(65);
    put<Particles>({394, 330}, 20, "FT36GrillSmoke.plist");

    put<Label>(
        {568, 612}, 80, "Breakfast",
        TextStyle{
            .font = "Bernhardt CG Bold Regular.otf", .size = 44, .outline = {99, 43, 2}, .outlineWidth = 3});
    auto* button = put<Button>({1050, 606}, 80, "SCBTN1.png");
    button->scale = {.6f, .6f};
    button->on = [&](Button& pressed, Button::Event event) {
        if (event == Button::Event::Ended) pressed.colour = {255, 120, 120};
    };
    auto* list = put<ScrollView>({1000, 300}, 80, Size{110, 190});
    list->setInner({110, 440});
    int row = 0;
    for (const char* dish :
         {"PA36R_Fries.png", "PA36R_Pie.png", "PA36R_DonutBurn_New.png", "PA36R_Juice_New.png"}) {
        auto* sprite = create<Sprite>(dish);
        // Rows of 110 from the top down: the centres 385, 275, 165 and 55 fill the inner height of
        // 440.
        sprite->pos = {55, 385 - 110 * float(row++)};
        list->addInner(sprite);
    }

    stage_.replace(scene_);
    stage_.run(1.2f);
    look("kitchen");
    // This is a copy, because the next look() replaces the pixels.
    const Rgb before = at({1000, 612});
    stage_.tap(*button);
    look("kitchen-tapped");
    EXPECT_NE(at({1000, 612}), before) << "the button shows that it was pressed";
}

TEST_F(Picture, FurtherLooksWinWhileTheyAreInUse) {
    const TemporaryFolder one, other;
    one.write("looks.tsv",
              "=Other.png =Pot*\tdisc\t#ff0000\t40x30\n=NewHintCircle.png\tdisc\n=NewHint*\t20x20\n");
    other.write("looks.tsv", "=Pot*\t40x30\t#00ff00\npot\tdisc\n");
    other.write("disc.svg",
                R"(<svg width="{w}" height="{h}"><rect width="99" height="99" fill="{colour}"/></svg>)");
    Art& art = stage_.art();
    const Size usual = art.find("NewHintCircle.png")->size;

    art.useLooks(one);
    // Two lines match here: the one with the exact name gives the drawing, and the pattern adds
    // the size.
    EXPECT_EQ(art.find("NewHintCircle.png")->size, (Size{20, 20}));
    EXPECT_EQ(put<Sprite>({100, 100}, 0, "Pot.png")->size(), (Size{40, 30}));
    art.useLooks(other);
    // New looks take the place of the earlier ones, so the size from the first folder is gone.
    EXPECT_EQ(art.find("NewHintCircle.png")->size, usual);
    // This has the name and size of the first pot, so a drawing remembered by these two alone
    // would come back red and round.
    put<Sprite>({200, 100}, 0, "Pot.png");
    art.useLooks({});
    put<Sprite>({300, 100}, 0, "@disc#0000ff");
    stage_.replace(scene_);
    stage_.step(0);

    look("further-looks");
    expectNear(at({100, 100}), red, "the first folder's look stays with its picture");
    // The point is 18 and 13 away from the centre of a 40 by 30 picture: within its rectangle, but
    // outside the ellipse.
    expectNear(at({118, 113}), black, "and is the shared, round shape");
    expectNear(at({218, 113}), green, "the same name and size, by another folder's word, colour and drawing");
    expectNear(at({347, 147}), black, "the shared shape is round again");
}
