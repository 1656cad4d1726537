// Plays one level without a window, by taps alone, and tells in one line of JSON how it went:
//   playthrough --truck 36 --level 10 --sub 3 --seed 1 --boosters 5001,5006 --shot 20 picture.png
// With --idle nobody taps; --taps tells why the player taps what, to look into a lost level.
// Exit status: 0 won, 1 lost, 2 stuck or wrong arguments.
#include "player/playthrough.h"

#include <charconv>
#include <chrono>
#include <cstdio>
#include <stdexcept>
#include <string>

#include "engine/sdl/snapshot.h"
#include "state/level_goals.h"
#include "state/truck_progress.h"
#include "state/truck_table.h"

using namespace game;

namespace {

using Clock = std::chrono::steady_clock;
using Result = Playthrough::Result;
// Thrown for bad arguments and for a picture that can't be written. main() turns it into one line
// on stderr and status 2; the text gets its full stop there.
struct Wrong : std::runtime_error {
    using runtime_error::runtime_error;
};

struct Shot {
    double second;
    std::string file;
};
struct Wanted {
    LevelToPlay level;
    std::vector<Shot> shots;
};

// Takes the text only if all of it is a number from `least` to `most`, both included: "12x" and ""
// are refused. The range test is written as a negation so that a NaN, which from_chars can read
// into a double, fails it too.
template <class Number>
Number number(const std::string& text, Number least, Number most) {
    Number value{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error != std::errc{} || end != text.data() + text.size() || !(value >= least && value <= most))
        throw Wrong("\"" + text + "\" isn't a number that fits here");
    return value;
}

std::vector<int> boosters(const std::string& list) {
    std::vector<int> ids;
    // "5001,5006" has 9 characters: the first round ends at 4 and goes on from 5, the second ends
    // at 9 and sets `from` to 10, which stops the loop. Because of `<=`, an empty list or a comma
    // at the end still yields an empty piece, which number() refuses.
    for (size_t from = 0; from <= list.size();) {
        const size_t end = std::min(list.find(',', from), list.size());
        ids.push_back(number<int>(list.substr(from, end - from), AutoServe, ExtraChance));
        from = end + 1;
    }
    return ids;
}

Wanted read(const std::vector<std::string>& words) {
    Wanted wanted;
    LevelToPlay& level = wanted.level;
    auto word = words.begin();
    // Gives the next word and moves on. It can throw only when an option lacks its value, so
    // `words` has a last word to name.
    const auto next = [&] {
        if (word == words.end()) throw Wrong("something is missing after " + words.back());
        return *word++;
    };
    while (word != words.end()) {
        const std::string option = next();
        if (option == "--truck")
            level.truck = number<int>(next(), 1, TotalTruckInGame);
        else if (option == "--level")
            level.level = number<int>(next(), 1, 1000);
        else if (option == "--sub")
            level.subLevel = number<int>(next(), 1, 3);
        else if (option == "--seed")
            level.seed = number<uint32_t>(next(), 1, UINT32_MAX);
        else if (option == "--boosters")
            level.boosters = boosters(next());
        else if (option == "--idle")
            level.idle = true;
        else if (option == "--taps")
            level.tellsTaps = true;
        else if (option == "--shot")
            wanted.shots.push_back({number<double>(next(), 0, 1e6), next()});
        else
            throw Wrong("there is no option " + option);
    }
    // Checked after all words are read, since --level may stand before --truck. The truck must be
    // known to exist before its number of levels is asked for; the 1000 above is only a rough
    // limit.
    if (!truck(level.truck)) throw Wrong("there is no truck " + std::to_string(level.truck));
    if (level.level > getTruckLevel(level.truck))
        throw Wrong("truck " + std::to_string(level.truck) + " has only " +
                    std::to_string(getTruckLevel(level.truck)) + " levels");
    return wanted;
}

void print(const LevelToPlay& played, const Playthrough& game, Result result, int milliseconds) {
    constexpr const char* names[]{"running", "won", "lost", "stuck"};
    const LevelOutcome& outcome = game.outcome;
    // `reached` counts towards whatever the goal is, so it is printed as likes only if likes are
    // the goal; otherwise 0 is printed.
    const bool likes = getGoal(played.truck, played.level, played.subLevel).front() == GoalLikes;
    std::printf(
        "{\"truck\":%d,\"level\":%d,\"sub\":%d,\"result\":\"%s\",\"failedGoal\":%d,\"customers\":%d,"
        "\"coins\":%d,\"dishes\":%d,\"likes\":%d,\"burnt\":%d,\"gameSeconds\":%.1f,\"wallMs\":%d}\n",
        played.truck, played.level, played.subLevel, names[int(result)], level.LevelFailedGoal,
        game.customers, outcome.coins, outcome.dishes, likes ? outcome.reached : 0, game.burnt,
        game.seconds(), milliseconds);
}

int play(const Wanted& wanted) {
    // Taken before the Playthrough is made, so wallMs includes setting up the level.
    const auto start = Clock::now();
    Playthrough game(wanted.level);
    auto shots = wanted.shots;
    Result result = Result::Running;
    while (result == Result::Running) {
        result = game.step();
        // Looked at after each step, the last one included. A shot is taken at the first step that
        // reaches its second and is then dropped, so it is written once; several may fall due in
        // the same step.
        std::erase_if(shots, [&](const Shot& shot) {
            if (game.seconds() < shot.second) return false;
            if (!savePicture(shot.file)) throw Wrong("can't write " + shot.file);
            return true;
        });
    }
    const auto took = std::chrono::duration_cast<std::chrono::milliseconds>(Clock::now() - start);
    print(wanted.level, game, result, int(took.count()));
    // What is left here was due later than the level lasted. That is only reported and doesn't
    // change the exit status.
    for (const Shot& shot : shots)
        std::fprintf(stderr, "No picture %s: the level was over before.\n", shot.file.c_str());
    if (result == Result::Stuck)
        std::fprintf(stderr, "Stuck: for two minutes nobody came, was served or left.\n");
    // The results count from 0 in the order of the names in print(), so won gives 1 - 1 = 0, lost
    // 1 and stuck 2.
    return int(result) - int(Result::Won);
}

}  // namespace

int main(int count, char** arguments) {
    try {
        // The braces make a vector of strings from the two pointers as a range, without the
        // program's own name.
        return play(read({arguments + 1, arguments + count}));
    } catch (const Wrong& wrong) {
        std::fprintf(stderr, "playthrough: %s.\n", wrong.what());
        return 2;
    }
}
