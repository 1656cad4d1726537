// The game can be heard without a single sound file of its own.
#include <SDL2/SDL_mixer.h>

#include <cmath>
#include <cstring>
#include <fstream>
#include <regex>
#include <set>

#include "engine/sdl/sdl_audio.h"
#include "engine/sdl/stand_in_sounds.h"
#include "folder.h"
#include "session.h"

namespace game {
namespace {

namespace fs = std::filesystem;

// Read as bytes, since the samples of a wave file must not be altered on the way.
std::string contents(const fs::path& file) {
    std::ostringstream all;
    all << std::ifstream(file, std::ios::binary).rdbuf();
    return all.str();
}

std::string rowOf(std::string_view name) { return eng::standInSound(name).stem(); }

// The window's loudspeaker, and a note of what came out of it.
struct Ears : eng::Audio {
    // The variable is set before the audio is opened, so SDL takes its dummy driver and the test
    // needs no sound card.
    std::unique_ptr<Audio> speaker = (setenv("SDL_AUDIODRIVER", "dummy", 1), eng::openAudio());
    std::set<std::string> heard, silent;

    int effect(const std::string& file, bool loop) override {
        // Sounds last as long as in real life while the stage races ahead. Without this, old ones
        // could pile up until there is no room for the next.
        speaker->stopAll();  // a test's clock outruns the sounds
        const int id = speaker->effect(file, loop);
        // An id of 0 means that nothing played. Heard sounds are kept by row, silent ones by file
        // name, so that a failed test names the file to look for.
        id ? heard.insert(rowOf(file)) : silent.insert(file);
        return id;
    }
    // Noted like an effect, so tunes show up in heard and silent as well.
    void music(const std::string& file) override { effect(file, true); }
};

struct Hearing : testing::Test, Session {
    Ears& ears = *new Ears;
    // From here on the stage owns the ears; the reference only lets the tests look into them.
    Hearing() { stage.setAudio(std::unique_ptr<Ears>(&ears)); }
};

TEST_F(Hearing, EachMomentOfTheFirstLesson) {
    toTheTrucks();
    intoBreakfast();
    play();
    win();
    for (const char* moment :
         {"menu", "tap", "kitchen", "bubble", "sizzle", "ready", "served", "coins", "won"})
        EXPECT_TRUE(ears.heard.contains(moment)) << moment << " in " << testing::PrintToString(ears.heard);
    EXPECT_EQ(ears.silent, std::set<std::string>{});
}

TEST_F(Hearing, ACustomerGrumblesOnceWhenHeTurnsAngry) {
    eng::Puppet customer("guest");
    const std::pair<const char*, bool> moods[] = {{"Idle", false},  {"Sad", false},  {"Angry", true},
                                                  {"Angry", false}, {"Idle", false}, {"SadAngry", true}};
    for (const auto& [animation, grumbles] : moods) {
        customer.queue(0, animation, false);
        // Erasing both asks and resets: it gives 1 only if the grumble came since the last mood. A
        // second "Angry" in a row stays quiet, and one after "Idle" is heard again.
        EXPECT_EQ(ears.heard.erase("angry") == 1, grumbles) << animation;
    }
}

TEST_F(Hearing, EverySoundThatTheSourcesName) {
    // The group leaves out the quotation marks, and str(1) below takes just the name.
    const std::regex quoted(R"re("([^"]+\.(mp3|ogg|wav))")re");
    std::set<std::string> names;
    for (const auto& source : fs::recursive_directory_iterator(stage.assets / "../src")) {
        std::ifstream lines(source.path());
        for (std::string line; source.is_regular_file() && std::getline(lines, line);) {
            // A cheap look first, which spares most lines the slow regular expression.
            if (std::ranges::none_of(std::array{".mp3", ".ogg", ".wav"},
                                     [&](const char* kind) { return line.find(kind) != line.npos; }))
                continue;
            for (std::sregex_iterator name(line.begin(), line.end(), quoted), end; name != end; ++name)
                names.insert(name->str(1));
        }
    }
    // Were the folder or the pattern wrong, no names would be found and the checks below would
    // pass with nothing tested.
    ASSERT_GT(names.size(), 50u);
    for (const std::string& name : names) ears.effect(name, false);
    EXPECT_EQ(ears.silent, std::set<std::string>{}) << "add one of its words to assets/sounds.tsv";
}

TEST_F(Hearing, TheTellingWordOfANameDecides) {
    const std::pair<const char*, const char*> cases[] = {
        {"oven finish bell.mp3", "ready"},    {"pink oven door_level 37.mp3", "door"},
        {"cream roll oven run.mp3", "oven"},  {"food burn.mp3", "burning"},
        {"wrong tap.mp3", "angry"},           {"level complete popup open_opt.mp3", "won"},
        {"level fail.mp3", "lost"},           {"LevelFailed_1.mp3", "sigh"},
        {"carrot scrap_level 3.mp3", "stir"}, {"tapioca.mp3", ""}};
    // The words are compared whole: "tapioca" begins with "tap" and still finds no row. Where
    // several words could tell, one wins, as "run" does not in "cream roll oven run".
    for (const auto& [name, row] : cases) EXPECT_EQ(rowOf(name), row) << name;
}

TEST_F(Hearing, AFileOfItsOwnTakesTheStandInsPlace) {
    const TemporaryFolder own;
    own.write("coin.mp3", "damaged");
    fs::copy_file(eng::standInSound("tap"), own / "tapioca.wav");
    stage.files().append(own);
    for (const char* name : {"coin.mp3", "tapioca.wav"}) ears.effect(name, false);
    EXPECT_EQ(ears.silent, std::set<std::string>{"coin.mp3"});
}

TEST_F(Hearing, OneTuneFollowsAnotherAndAnUnknownOneIsSilence) {
    const std::pair<const char*, bool> tunes[] = {
        {"main screen music.mp3", true}, {"play area music.mp3", true}, {"tapioca.mp3", false}};
    for (const auto& [tune, plays] : tunes) {
        // Straight to the loudspeaker, as Ears would turn the tune into an effect and
        // Mix_PlayingMusic() would not know of it. The unknown tune must also end the one before
        // it.
        ears.speaker->music(tune);
        EXPECT_EQ(Mix_PlayingMusic(), plays) << tune;
    }
}

TEST_F(Hearing, CoinsThatRingTwiceAtOnceAreNoLouderButEachPanHasItsOwnSizzle) {
    eng::Audio& speaker = *ears.speaker;
    const int coins = speaker.effect("coin go effect.mp3");
    // The same id means that the second ring joined the first, although the names differ. After .1
    // s on the stage, coins ring anew with an id of their own.
    EXPECT_EQ(speaker.effect("coin multiple.mp3"), coins);
    EXPECT_NE(speaker.effect("deep fry.mp3"), speaker.effect("deep fry.mp3"));
    stage.run(.1f);
    EXPECT_NE(speaker.effect("coin multiple.mp3"), coins);
}

TEST_F(Hearing, NothingIsTooLoudOrTooFaintAndNothingClicksAtItsSeam) {
    // A plain wave file has 44 bytes before its samples, and 44100 / 20 = 2205 samples are a
    // twentieth of a second.
    constexpr size_t header = 44, window = 44100 / 20;
    for (const fs::path& file : fs::directory_iterator(eng::standInSound("tap").parent_path())) {
        SCOPED_TRACE(file.stem());
        const std::string bytes = contents(file);
        std::vector<int16_t> wave((bytes.size() - header) / 2);
        std::memcpy(wave.data(), bytes.data() + header, wave.size() * 2);

        double energy = 0, most = 0;
        int peak = 0, steepest = 0;
        for (size_t i = 0; i < wave.size(); ++i) {
            // A sliding sum: each sample's square is added, and the one that falls out of the
            // window is taken off. The highest sum marks the loudest twentieth of a second.
            energy += wave[i] * wave[i] - (i >= window ? wave[i - window] * wave[i - window] : 0);
            most = std::max(most, energy);
            peak = std::max(peak, std::abs(wave[i]));
            // Only the 200 samples at either end count, as the jump at the seam is judged by the
            // movement around it.
            const bool nearSeam = i < 200 || i + 200 > wave.size();
            if (i > 0 && nearSeam) steepest = std::max(steepest, std::abs(wave[i] - wave[i - 1]));
        }
        // The mean square of the loudest window against full scale, 32768. A steady level of a
        // tenth of that, about 3277, gives -20 and passes.
        const double decibels = 10 * std::log10(most / window / 32768 / 32768);
        EXPECT_GT(decibels, -30);
        EXPECT_LT(decibels, -13);
        EXPECT_LT(peak, 32000);
        // In a loop the last sample is followed by the first. That step may be no larger than the
        // steepest one near the ends, or it would be heard as a click.
        EXPECT_LE(std::abs(wave.front() - wave.back()), steepest);
    }
}

}  // namespace
}  // namespace game
