// All that customers say, word for word: the translation looks a line up as it stands here.
#include "state/speech_lines.h"

#include <initializer_list>

#include "engine/stage.h"

namespace game {

// Each public function hands its own list to this helper, which draws one line with the stage's
// random source and returns it as a string. Nothing here remembers the last draw or translates.
// Because the text is also the key of its translation, a changed letter, capital or punctuation
// mark needs the same change in the translation table.
static std::string oneOf(std::initializer_list<const char*> lines) {
    return eng::stage().random().oneOf(lines);
}

std::string getGeneralCharEntrySentence() {
    return oneOf({
        "Please recommend a menu.",
        "Please Give me a food.",
        "Isn’t it such a nice day?",
        "I’m so happy please Give me delicious food.",
        "It’s Time To Good Food.",
        "Please Give My Order Fast.",
        "Everything has an order.",
        "Hey Chef Hurry up, My stomach is waiting for food.",
        "Please tell me How much it will take?",
        "Hey Chef please Give me fooood!!!",
        "Hey Chef please Give me tasty food.",
        "My brother suggests me this place. I hope he's right.",
    });
}

std::string getRedCharEntrySentence() {
    return oneOf({"Hey Chef please Make it fast.", "Hey Chef What are you cooking there?"});
}

std::string getFunnyCharEntrySentence() {
    return oneOf({
        "Give me something to kill my hunger.",
        "So cook, what's cooking?",
        "Humans need food to survive.",
        "Do you mind If I left from here?",
        "Long Live Customer Party!!!!",
    });
}

std::string getVIPCharEntrySentence() {
    return oneOf({
        "Hey Chef please, give my order fast.",
        "please Hurry-up Hurry-up!",
        "Hey Chef please Make a new lane for VIP.",
    });
}

// One list serves both kinds of customer, so a line added here has to suit either.
std::string getMusicianAndSingerCharEntrySentence() {
    return oneOf({
        "Music is life and food is living.",
        "Hey chef! Let's play.",
        "You cook my order and I'll play your music.",
        "Sing it along, now!",
        "You can cook on the beat also.",
    });
}

std::string getSlowMeterCharEntrySentence() {
    return oneOf({
        "I'll wait long but I want the best.",
        "No hurry, pal! Just get delicious food.",
        "I have no work accept eating.",
        "Chill friend! I am free, now.",
        "My today's goal is eating quality food.",
    });
}

std::string getSleepCharEntrySentence() {
    return oneOf({
        "Sorry! I took a nap in between.",
        "please Wake me up If I fall asleep.",
        "Good night.",
    });
}

// The only list for a customer who leaves; the other seven greet the cook.
std::string getUnsatisfiedCharExitSentence() {
    return oneOf({
        "Huh!",
        "Bad bad service!",
        "Worst serving time!",
        "I am not gonna come next time.",
    });
}

}  // namespace game
