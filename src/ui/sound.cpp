// Playing by file name, and which files are loaded together.
#include "ui/sound.h"

#include <initializer_list>

#include "state/settings.h"
#include "ui/engine.h"

namespace game {

// Asks for the stage at each call, so the constants in the header hold nothing but a file name and
// can exist before there is a stage.
void SoundEffect::operator()() const { stage().audio().effect(file); }

void Play_PlayareaBackgroundMusic() { stage().audio().music("play area music.mp3"); }
void Play_UIBackgroundMusic() { stage().audio().music("main screen music.mp3"); }

// Music is not among them: it streams.
static const std::initializer_list<const char*> preloadGroups[] = {
    {"food burn.mp3", "dustbin throw.mp3", "common tap_brazil.mp3", "common tap.mp3", "coin multiple.mp3",
     "food give tap.mp3", "3 star add.mp3", "level complete popup open_opt.mp3", "level complete sparkle.mp3",
     "oven finish bell.mp3", "ui common tap.mp3", "coin go effect.mp3", "level fail.mp3"},
    {"pan soft impact fry_brovantine 1.mp3", "bowl 2 boil_26_Pellowick.mp3", "pan 1 boil_26_Pellowick.mp3",
     "red soup boil_26_Pellowick.mp3"},
    {"bbq fire_level 3.mp3", "bbq_level 1.mp3", "carrot scrap_level 3.mp3", "deep fry_level 1.mp3",
     "dustbin_brazil.mp3", "food mix_level 1.mp3", "ice cream machine_level 4.mp3"},
    {"impact fry_level 2.mp3", "knife cut_level 2.mp3", "left corner food_level 1.mp3",
     "milkshake pour_level 1.mp3", "mixer_level 1.mp3", "oven door_level 1.mp3", "oven run_level 1.mp3"},
    {"pan deep fry_level 1.mp3", "rice boil release_level 1.mp3", "rolling pin_level 3.mp3",
     "soft boil_level 1.mp3", "soft fry_level 1.mp3", "soup boil_level 2.mp3", "tea pour_level 1.mp3",
     "thick boil_level 2.mp3", "toaster_level 1.mp3", "whisk mix_level 2.mp3"},
};

void PreloadAllSound(int group) {
    // Each group has a flag of its own: group 2 uses isPreLoadAllSound2.
    const auto loaded = key("isPreLoadAllSound%d", group);  // cleared at each start
    // A group outside the table, such as 0 or 6, is passed over in silence. The range is tested
    // before anything is read from the table.
    if (group < 1 || group > std::ssize(preloadGroups) || getBool(loaded)) return;
    // From here on, another call for this group returns early, and its files are not requested
    // twice.
    setBool(loaded, true);
    // Groups count from 1 and the table from 0: group 3 is preloadGroups[2], the one that begins
    // with the bbq sounds.
    for (const char* file : preloadGroups[group - 1]) stage().audio().preload(file);
}

}  // namespace game
