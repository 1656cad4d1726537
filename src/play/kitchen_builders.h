// Parts and shows that many kitchens share. Shows are joined:
//   sound("bbq.mp3") + cook("raw", "cooked") + ShowSteps{{Do::Move, "fork", {}, {.1f}, {0, 20}}}
#pragma once
#include "play/kitchen_table.h"

namespace game {

// ---- Parts ----

// A stove's fire, called "flame". It burns all the time.
constexpr Idle GasFire = plays("CommonFireFlame%d.png", 1, 11, .1f);
constexpr Idle QuickFire = plays("CommonFireFlame%d.png", 1, 11, .05f);
SpriteRow flame(Vec2 at, int z, std::string_view on = {}, float scale = 1, Idle fire = GasFire);
// A raw item's double, which stands in for it during cakesHop(): a "stand" with so many "cakes" on it.
std::vector<SpriteRow> hoppingCakes(std::string_view stand, std::string_view cakes, int count, int z = 10);
// The cloud in which a dish is put together, called "mixing". It waits for mix().
SpriteRow mixingCloud(Vec2 at = Middle, std::string_view particles = "MixupParticle{piece1}.plist");
// Within a part called "oil": the bubbles that rise all the time, and the "bubbles" that wait for food.
SpriteRow oilBubbles(int z = 0);
SpriteRow fryingBubbles(int z = 0);
SpriteRow fryerBubbles(int z = 0);  // fryingBubbles() as the later trucks have them
SpriteRow ovenSmoke(Vec2 at);       // called "smoke": it waits behind the oven

// ---- Single steps ----

ShowSteps operator+(ShowSteps, const ShowSteps& more);
ShowSteps sound(std::string_view file, When length = Whole);
ShowSteps hum(std::string_view file);
ShowSteps appear(std::string_view who, When from = {}, When length = Whole);
ShowSteps emit(std::string_view particles, When from = {}, When length = Whole);
ShowSteps picture(std::string_view who, std::string_view file, When from = {}, When length = Whole);
ShowSteps film(std::string_view who, std::string_view pictures, int first, int last, When from = {},
               When length = Whole);
// When it stops, the part is as it was built, and its other steps are over too.
ShowSteps work(std::string_view who, Idle, When from = {}, When length = Whole);

// ---- Ways to cook ----

// The raw look is there from the start, and the cooked one that lies on it comes through.
ShowSteps cook(std::string_view raw, std::string_view cooked, When from = {.1f}, When length = {.7f});
ShowSteps fry(std::string_view raw, std::string_view cooked);  // the same, a little later
ShowSteps brown(std::string_view raw, std::string_view cooked, When from = {.2f});  // in half of the time
// Food that was built 10 points too low comes up through the oil.
ShowSteps comeUp(std::string_view food, When from, When length);
ShowSteps clearUp(std::string_view food, float opacity, When from, When length);  // it is dim at first
// Food that was built small grows, and comes up out of the oil by so much.
ShowSteps rise(std::string_view who, Vec2 by, When from = {}, When length = {.85f});
ShowSteps popIn(std::string_view food, float share);  // it was built at scale 0
ShowSteps deepFry();  // with "bubbles" and "smoke", while the oil's "surface" clears
ShowSteps sizzle();   // a fryer without a surface, whose bubbles calm down before the end
// An oven with a "fire" and a "light", whose door looks like `closed` all the time.
ShowSteps bakeBehind(std::string_view door, std::string_view closed);
// An oven's door shuts and opens, and both can be heard. In between the place looks like `closed`.
ShowSteps ovenDoor(std::string_view closed, When opens = {.98f});
// The same with all that glows and smokes. Its parts: "embers", which get so bright, "light" and "smoke".
ShowSteps bake(std::string_view closed, When opens, float embers = 255, When heard = {.9f});
ShowSteps mix();  // the mixingCloud(), and its sound
// Four times the pan swings and the food flies up and turns over: usually in the two middle seconds.
ShowSteps toss(std::string_view pan, std::string_view food, When first = {.5f, -1}, float apart = .5f);
// Up from the table, and from side to side until the end.
ShowSteps shake(std::string_view who, When beat = {.04f});
// A lid lifts, rattles and settles, in 1.1 seconds.
ShowSteps rattle(std::string_view who, When from);
// A hidden rolling pin comes and goes to and fro, in short strokes first and then in long ones.
ShowSteps rollOut(std::string_view pin);
// Squeezed and stretched once, when something goes in or comes out.
ShowSteps squash(std::string_view who, float from = 0);
// A waffle iron or a toaster: its "lid" looks like `closed`, and it heaves between two sizes.
ShowSteps clampShut(std::string_view closed, Vec2 in = {1.02f, 1.02f}, Vec2 out = {1, 1});
ShowSteps cakesHop();  // the stand wobbles, and the hoppingCakes() jump one after the other
// It is built hidden and open, `away` from where it closes and turned by so much. Either way takes so long.
ShowSteps lid(std::string_view who, Vec2 away, float degrees, When closes, When opens, When takes);

}  // namespace game
