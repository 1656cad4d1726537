/*
 * Turns the number of a goal into its name or its message, and picks lines for the inspector and
 * for leaving customers. Goals are looked up by position in one table, guarded by known. The
 * spoken lines come from the shared random source through oneOf, so the same call can give
 * different words.
 */
#include "attic/spare_words.h"

#include <initializer_list>

#include "engine/stage.h"
#include "state/globals.h"

namespace game {

namespace {

struct GoalWords {
    const char *name, *reached, *missed;
};
constexpr const char* target = "Congrats! You Hit The Target.";
constexpr const char* dishes = "Congrats! You Hit The Dish Target.";
// The position of a row is the number of its goal, so rows and GoalKind have to keep the same
// order. A row put in the middle would shift the words of all goals after it.
constexpr GoalWords words[]{
    // by GoalKind
    {"Customers", "Congrats! You Hit The Customer Target.", "Sorry!! You Failed To Hit The Customer Target."},
    {"Coins", "Congrats! You Hit The Coin Target.", "Sorry!! You Failed To Hit The Coin Target."},
    {"Recipe", dishes, "Sorry!! You Failed To Hit The Dish Target."},
    {"Don't Use Dustbin", "Congrats! You Didn't Use The Dustbin.", "Sorry!! You Used The Dustbin."},
    {"Don't Loose Customer", "Congrats! You Serve All The Customer.", "Sorry!! You Lose The Customer."},
    {"No Burn Food", target, "Sorry! You Burned Food."},
    {"Likes", target, "Sorry! You Earned Insufficient Likes."},
    {"Dishes", dishes, "Sorry! You Missed Recipe Target."},
    {"Time", target, "Sorry! You Run Out Of Time."},
    {"Combo", target, "Sorry! You Missed Combo Target."},
};

// With ten rows, 0 to 9 are known. std::ssize is signed, so it compares with an int without a
// conversion to unsigned.
bool known(int kind) { return kind >= 0 && kind < std::ssize(words); }

std::string oneOf(std::initializer_list<const char*> lines) { return eng::stage().random().oneOf(lines); }

}  // namespace

// An unknown number gets the name of the customer goal, while getGoalMessage answers it with an
// empty text.
std::string getGoalName(int kind) { return words[known(kind) ? kind : GoalCustomers].name; }

std::string getGoalMessage(int kind, bool success) {
    // Comes before the table, so that a missed coin target gets these words whatever row the
    // number might fit. With success the number goes on to the table like any other.
    if (kind == FailReasonLevelWon && !success) return "Sorry! You Missed Coin Target.";
    if (!known(kind)) return "";
    return success ? words[kind].reached : words[kind].missed;
}

std::string getPoliceCharEntrySentence() {
    return oneOf({
        "Hello chef Make a good dish!",
        "Hello Chef I am the inspector.",
        "please Watch out! Food must not burn.",
        "Ahaa! Growing fast.",
    });
}

std::string getGeneralCharExitSentence(float happiness) {
    // The limits are tested from the top down: 50 gets thanks, 49.9 a lukewarm line, and what is
    // below 35 falls through to the last list.
    if (happiness >= 50)
        return oneOf({
            "Thank you!",
            "It looks delicious!",
            "Smelling Really Nice!",
            "Tasty!",
            "Mouthwatering!",
            "I loved it!",
            "You're a great cook!",
            "Awesome!",
            "Great Service!",
            "Right on time!",
            "Fabulous!",
            "Delicious!",
        });
    if (happiness >= 35)
        return oneOf({
            "Alright!",
            "The food quality is average.",
            "You try your best.",
            "I must say that it's not the best food.",
            "You can serve better than this.",
        });
    return oneOf({
        "Watch out for next time.",
        "Okay-okay service.",
        "Come on! Be dedicated friend.",
        "Not Bad!",
        "Seriously!",
        "It's okay.",
    });
}

}  // namespace game
