/*
 * Answers what a customer looks like and how his kind behaves, out of two constant tables. A look
 * number picks a skeleton and a type; the type then finds the row with the greeting, the
 * introduction, the bar colour and the music. Both searches fall back to their first row, so
 * callers get a usable answer for any number, and those first rows must stay ordinary ones.
 */
#include "play/customer_looks.h"

#include <algorithm>
#include <vector>

#include "engine/stage.h"
#include "state/speech_lines.h"

namespace game {

namespace {

// A function, though the words never change, because the greeting column holds function pointers.
std::string inspectorGreeting() { return "if you don't first served me then i will close truck"; }

// In the order of their types.
// clang-format off
const CustomerKind kinds[] = {
    {CustomerGeneral, 20, getGeneralCharEntrySentence},
    {CustomerLosesPatience, 3, getGeneralCharEntrySentence, "This Customer Will Lose His Patience After A While.", 'B'},
    {CustomerPatient, 4, getGeneralCharEntrySentence, "You Can Serve This Customer Anytime."},
    {CustomerFunny, 15, getFunnyCharEntrySentence, "He's Joker Cum Patience Refueler! He'll Entertain Others When He Enters!!"},
    {CustomerMusician, 9, getMusicianAndSingerCharEntrySentence, "She'll Play Music For The Customers After Serving Her.", 0, "Playing_Guitar"},
    {CustomerSinger, 19, getMusicianAndSingerCharEntrySentence, "She'll Play Music For The Customers After Serving Her.", 0, "Singing"},
    {CustomerSlowMeter, 20, getSlowMeterCharEntrySentence, "She'll Be Busy In Make Up. She'll have More Patience."},
    {CustomerVIP, 7, getVIPCharEntrySentence, "The VIP Customer. Serve Fast.", 'R'},
    {CustomerRed, 5, getRedCharEntrySentence, "This One Is In Angry Mode. Serve Him Fast Before He Leaves.", 'R'},
    {CustomerInspector, 11, inspectorGreeting, "You Have To Serve The Inspector To Complete The Level.", 'R'},
    {CustomerMusicListener, 17, getGeneralCharEntrySentence, "He's Busy In Listening Music. His Order Will Be Flashing."},
    {CustomerSleepy, 13, getSleepCharEntrySentence, "He Is Really Sleepy. Wake him Up To Leave After Serving."},
};
// clang-format on

struct Look {
    std::string_view skeleton;
    CustomerType type;
};
// The index is the look number used elsewhere. Arrivals draw from 0 to GeneralLooks - 1, so the
// five general looks must stay in front, and the patient one must stay at LessonLook, index 5. A
// row too few would still compile and leave an empty skeleton with type 0.
constexpr Look looks[Looks] = {
    {"Tirva", CustomerGeneral},       {"Orlenne", CustomerGeneral},
    {"Grandmother", CustomerGeneral}, {"Veska", CustomerGeneral},
    {"Grandfather", CustomerGeneral}, {"Pammo", CustomerPatient},
    {"Singer girl", CustomerSinger},  {"Al Habibi(Lazzy)", CustomerSleepy},
    {"clown", CustomerFunny},         {"FashionGirl(Slow)", CustomerSlowMeter},
    {"GuitarGirl", CustomerMusician}, {"HeadPhone Boy(Question Mark)", CustomerMusicListener},
    {"King_VIP", CustomerVIP},        {"Queen(ViP)", CustomerVIP},
    {"PoliceMan", CustomerInspector}, {"Uncle(Red)", CustomerRed},
};

// Look -1 or 16 is out of range and gives row 0.
const Look& lookOf(int look) { return looks[look >= 0 && look < Looks ? look : 0]; }

}  // namespace

const CustomerKind& customerKind(int type) {
    // The search goes by type and not by position, so only the first row's place matters: it is
    // what an unknown type gets.
    const auto kind = std::ranges::find(kinds, type, &CustomerKind::type);
    return kind == std::end(kinds) ? kinds[0] : *kind;
}

std::string_view customerSkeleton(int look) { return lookOf(look).skeleton; }
int getCustomerTypeGL(int look) { return lookOf(look).type; }
std::string getCharacterHintText(int type) { return std::string(customerKind(type).introduction); }

}  // namespace game
