/*
 * Builds a strip of night scenery in three layers, sky, houses and road, each six pictures long,
 * and shifts them at different speeds as the node moves. init() makes the layers first, because
 * the builders add their pictures to them, and adds them from back to front. Whoever scrolls the
 * street sets only the node's own x; update() derives the layers' offsets from it.
 */
#include "attic/night_street.h"

#include "state/globals.h"
#include "ui/effects.h"

namespace game {

static float between(float low, float high) { return stage().random().between(low, high); }

// Every other one is mirrored, so that their edges meet.
static std::vector<MSSprite*> addSixAbreast(Node& layer, const char* picture, float y, float anchorY) {
    std::vector<MSSprite*> pieces;
    for (int i = 0; i < 6; ++i) {
        auto* piece = pieces.emplace_back(createMSSprite(layer, picture, {}));
        piece->anchor = {0, anchorY};
        piece->pos = {piece->size().w * float(i), y};
        piece->flipX = i % 2;
    }
    return pieces;
}

bool NightStreet::init() {
    for (Node** layer : {&sky_, &houses_, &road_}) add(*layer = create<Node>());
    addSky();
    addSixAbreast(*houses_, "LVLNEW_BuildingBG.png", 640, 1);
    addRoad();
    updates(true);
    return true;
}

// A layer already moves with the node, so only the difference is added: at x = -100 the road gets
// -220 and ends up at -320, the sky gets +60 and ends up at -40. One page of 355 thus moves the
// road by 1136.
void NightStreet::update(float) {
    for (const auto& [layer, speed] : {std::pair{sky_, .4f}, {houses_, 1.8f}, {road_, 3.2f}})
        layer->pos.x = pos.x * (speed - 1);
}

void NightStreet::addSky() {
    for (MSSprite* piece : addSixAbreast(*sky_, "LVLNEW_skyBG.png", 740, 1))
        AddParticle(*piece, "GalaxyStarBlink.plist", piece->size().middle());
    // The random step is multiplied by i, so the stars spread out to the right: number 100 lies
    // anywhere from 4000 to 5000.
    for (int i = 0; i < 110; ++i)
        createMSSprite(*sky_, format("LVLNEW_skyStar%d.png", stage().random().between(1, 2)),
                       {between(40, 50) * float(i), between(548, 640)})
            ->run(forever(seq(fadeTo(1, uint8_t(between(150, 200))), fadeTo(1, uint8_t(between(225, 255))))));
    createMSSprite(*sky_, "LVLNEW_skyMoon.png", {925, 594})->run(forever(turnBy(10, 2)));
    for (int i = 0; i < 10; ++i) addCloud(between(0, 2 * IPAD_WIDTH));
    // The first ten clouds fill the sky at once. Later ones start left of the edge, at an interval
    // that is drawn once, here.
    every("cloud", between(3, 6), [this] { addCloud(between(-300, -100)); });
}

// The time doesn't depend on the start, so a cloud that begins further right drifts more slowly.
// Removing itself at the end keeps clouds from piling up.
void NightStreet::addCloud(float x) {
    createMSSprite(*sky_, "LVLNEW_skyCloud.png", {x, between(568, 640)}, 2)
        ->run(seq(moveTo(between(60, 80), {3 * IPAD_WIDTH, between(568, 640)}), removeSelf()));
}

void NightStreet::addRoad() {
    for (MSSprite* piece : addSixAbreast(*road_, "LVLNEW_FloorBG.png", -107, 0)) {
        for (float x : {57.f, 311.f, 565.f, 819.f, 1073.f}) {
            auto* lamp = createMSSprite(*piece, "LVLNEW_FloorLamp.png", {x, 597});
            // The two turns cancel out, so the rays don't creep round. The random wait stands
            // outside the loop and puts the lamps out of step once.
            auto swing = seq(both(turnBy(2, 10), fadeOut(2)), both(turnBy(2, -10), fadeIn(2)));
            createMSSprite(*lamp, "LVLNEW_FloorLampRays.png", {5, 91})
                ->run(seq(wait(between(.5f, 2)), forever(std::move(swing))));
        }
        createMSSprite(*piece, "LVLNEW_FloorBGRoad.png", {568, 363});
        createMSSprite(*piece, "LVLNEW_LvlTable.png", {955, 568});
        createMSSprite(*piece, "LVLNEW_LvlDustbin.png", {372, 562});
        createMSSprite(*piece, "LVLNEWFront_light_layer.png", piece->size().middle());
    }
}

}  // namespace game
