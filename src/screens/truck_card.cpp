#include "screens/truck_card.h"

#include "screens/truck_entry.h"
#include "state/globals.h"
#include "state/truck_progress.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

// Where each truck's picture has room for its signs.
struct SignPlaces {
    Vec2 name, levels, lock, lockText, keysNeeded, download, downloadText;
    float size = .9f;  // of the whole card
};
// clang-format off
static constexpr std::array<SignPlaces, TotalTruckInGame> signPlaces{{
    /*  1 */ {{210, 233}, {209, 203}, {108, 176}, {224, 175}, {363, 185}, {90, 180}, {260, 180}},
    /*  2 */ {{195, 238}, {186, 206}, {68, 164}, {184, 163}, {312, 179}, {90, 160}, {260, 160}},
    /*  3 */ {{232, 247}, {231, 214}, {88, 184}, {204, 183}, {343, 193}, {90, 180}, {260, 180}},
    /*  4 */ {{227, 245}, {233, 214}, {68, 184}, {184, 183}, {323, 193}, {90, 180}, {260, 180}},
    /*  5 */ {{225, 248}, {231, 214}, {68, 184}, {184, 183}, {323, 193}, {90, 180}, {260, 180}},
    /*  6 */ {{203, 237}, {207, 204}, {88, 179}, {204, 178}, {343, 188}, {90, 180}, {260, 180}},
    /*  7 */ {{218, 237}, {206, 204}, {68, 179}, {184, 178}, {323, 188}, {90, 180}, {260, 180}},
    /*  8 */ {{232, 230}, {226, 197}, {88, 164}, {204, 163}, {343, 173}, {90, 165}, {260, 165}},
    /*  9 */ {{224, 250}, {220, 219}, {68, 194}, {184, 193}, {323, 203}, {90, 190}, {260, 190}},
    /* 10 */ {{227, 247}, {220, 219}, {88, 189}, {204, 188}, {343, 198}, {90, 190}, {260, 190}},
    /* 11 */ {{210, 236}, {205, 205}, {68, 179}, {184, 178}, {323, 188}, {80, 180}, {250, 180}},
    /* 12 */ {{250, 243}, {245, 210}, {108, 179}, {224, 178}, {363, 188}, {120, 180}, {280, 180}},
    /* 13 */ {{226, 247}, {230, 215}, {78, 189}, {194, 188}, {333, 198}, {90, 190}, {240, 190}},
    /* 14 */ {{218, 250}, {230, 215}, {78, 189}, {194, 188}, {333, 198}, {90, 180}, {260, 180}},
    /* 15 */ {{230, 253}, {230, 220}, {105, 189}, {221, 188}, {360, 198}, {120, 190}, {270, 190}},
    /* 16 */ {{200, 250}, {201, 217}, {68, 189}, {184, 188}, {323, 198}, {70, 190}, {220, 190}},
    /* 17 */ {{190, 243}, {190, 210}, {68, 189}, {184, 188}, {323, 198}, {80, 190}, {230, 190}},
    /* 18 */ {{225, 243}, {210, 215}, {98, 184}, {214, 183}, {353, 193}, {110, 185}, {260, 185}},
    /* 19 */ {{190, 250}, {190, 210}, {68, 189}, {184, 188}, {323, 198}, {80, 185}, {230, 185}},
    /* 20 */ {{228, 231}, {224, 199}, {93, 159}, {209, 158}, {348, 168}, {100, 157}, {250, 157}},
    /* 21 */ {{234, 246}, {224, 215}, {93, 179}, {209, 178}, {348, 188}, {100, 180}, {250, 180}},
    /* 22 */ {{182, 237}, {186, 205}, {68, 179}, {184, 178}, {323, 188}, {80, 180}, {230, 180}},
    /* 23 */ {{182, 237}, {186, 205}, {48, 169}, {164, 168}, {303, 178}, {70, 168}, {220, 170}},
    /* 24 */ {{200, 240}, {196, 205}, {78, 174}, {194, 173}, {333, 183}, {90, 173}, {240, 175}},
    /* 25 */ {{251, 240}, {254, 207}, {108, 169}, {224, 168}, {363, 178}, {120, 170}, {270, 170}},
    /* 26 */ {{208, 238}, {208, 206}, {78, 184}, {194, 183}, {333, 193}, {90, 185}, {240, 185}},
    /* 27 */ {{181, 236}, {187, 203}, {58, 184}, {174, 183}, {313, 193}, {70, 185}, {220, 185}},
    /* 28 */ {{227, 227}, {230, 194}, {78, 179}, {194, 178}, {333, 188}, {70, 185}, {220, 185}},
    /* 29 */ {{190, 250}, {190, 215}, {58, 199}, {174, 198}, {313, 208}, {70, 185}, {220, 185}},
    /* 30 */ {{260, 253}, {262, 217}, {118, 179}, {234, 178}, {373, 188}, {130, 180}, {280, 180}},
    /* 31 */ {{135, 255}, {136, 224}, {48, 179}, {164, 178}, {283, 188}, {40, 180}, {190, 180}},
    /* 32 */ {{180, 210}, {180, 182}, {48, 154}, {164, 153}, {283, 163}, {55, 155}, {205, 155}, 1},
    /* 33 */ {{200, 270}, {200, 240}, {108, 184}, {224, 183}, {343, 193}, {105, 170}, {255, 170}},
    /* 34 */ {{200, 260}, {200, 220}, {108, 184}, {224, 183}, {343, 193}, {105, 170}, {255, 170}},
    /* 35 */ {{215, 258}, {220, 222}, {108, 194}, {224, 193}, {343, 203}, {105, 170}, {255, 170}},
    /* 36 */ {{199, 235}, {198, 205}, {108, 184}, {224, 183}, {343, 193}, {105, 170}, {255, 170}},
    /* 37 */ {{190, 240}, {200, 210}, {73, 164}, {189, 163}, {308, 173}, {105, 170}, {255, 170}},
    /* 38 */ {{190, 240}, {180, 206}, {73, 179}, {189, 178}, {308, 188}, {105, 170}, {255, 170}},
    /* 39 */ {{230, 245}, {230, 215}, {83, 184}, {199, 183}, {318, 193}, {105, 170}, {255, 170}},
    /* 40 */ {{190, 235}, {187, 204}, {73, 179}, {189, 178}, {308, 188}, {105, 170}, {255, 170}},
    /* 41 */ {{195, 237}, {187, 204}, {73, 179}, {189, 178}, {308, 188}, {105, 170}, {255, 170}},
    /* 42 */ {{195, 237}, {207, 205}, {83, 179}, {199, 178}, {318, 188}, {105, 170}, {255, 170}},
    /* 43 */ {{228, 229}, {227, 197}, {83, 169}, {225, 168}, {350, 178}, {105, 170}, {255, 170}},
}};
// clang-format on

static constexpr float tilt = 5;  // degrees, of all that is written on a truck

bool TruckCard::init() {
    const SignPlaces& places = signPlaces.at(size_t(truck - 1));
    const int place = getTruckIndex(truck), firstLevel = getLevelNumber(truck, 0);
    anchor = {.5f, 0};
    scale = {places.size, places.size};

    keys_ = createMSSprite(*this, "KeyBig.png", {163, -5}, 1);
    TextStyle number{.font = RoundedArial, .size = 70, .box = {100, 70}, .alignX = -1, .outlineWidth = 2};
    keyCount_ = addPlainLabel(*keys_, "", {108, 22}, number);

    auto* name =
        addPlainLabel(*this, format("%d. ", place + 1) + MultiLanguage(getTruckName(truck)), places.name,
                      inLanguage({.font = Bernhardt,
                                  .size = 70,
                                  .colour = {154, 30, 9},
                                  .box = {160, 40},
                                  .alignX = -1,
                                  .outline = {255, 255, 255},
                                  .outlineWidth = 2}));
    levels_ =
        addPlainLabel(*this, format("Lv. %d - %d", firstLevel, firstLevel + getTruckLevel(truck) - 1),
                      places.levels, {.font = RoundedArial, .size = 70, .box = {107, 30}, .alignX = -1});
    name->rotation = levels_->rotation = tilt;

    sign_ = createMSSprite(*this, "", {}, 1);
    signText_ = addPlainLabel(
        *this, "", {},
        inLanguage(
            {.font = RoundedArial, .size = 70, .colour = {255, 241, 49}, .box = {1, 1}, .outlineWidth = 2}),
        1);
    add(keysNeeded_ = create<Node>(), 1);
    keysNeeded_->pos = places.keysNeeded;
    createMSSprite(*keysNeeded_, "KeySmall.png", {})->scale = {.7f, .7f};
    number.box = {50, 40};
    number.alignX = 0;
    addPlainLabel(*keysNeeded_, format("%d", getRequiredKeysToUnlock(truck)), {1, -29}, number);
    refresh();
    return true;
}

void TruckCard::refresh() {
    const SignPlaces& places = signPlaces.at(size_t(truck - 1));
    const bool locked = !getTruckLock(truck), here = canEnter(truck) || truck == TruckSequence.front();
    setPicture(
        format(here ? "TruckSelection_Truck_New_%d.png" : "TruckSelection_Truck_New_%d_Disable.png", truck));
    keyCount_->set(format("%d/%d", getAchiveKeysOfTruck(truck), getTruckLevel(truck)));
    keys_->visible = !locked;
    levels_->visible = here;
    keysNeeded_->visible = locked;
    sign_->visible = signText_->visible = !here;
    if (locked)
        showSign("Truckselection_Lock_image.png", places.lock, "Locked", places.lockText, {100, 70});
    else
        showSign("TruckSelection_DownloadSign.png", places.download, "Download", places.downloadText,
                 {200, 100});
}

void TruckCard::showSign(std::string_view picture, Vec2 at, const char* text, Vec2 textAt, Size textBox) {
    sign_->setPicture(picture);
    sign_->pos = at;
    signText_->set(MultiLanguage(text));
    signText_->pos = textAt;
    signText_->style.box = textBox;
}

}  // namespace game
