// Who comes to eat: sixteen looks, and what is special about the guests who have them.
#pragma once
#include <string>
#include <string_view>

namespace game {

// General customers come, and in lessons a patient one; no player meets the others.
enum CustomerType {
    CustomerGeneral = 1234,
    CustomerLosesPatience,  // calm for a while, then like everybody
    CustomerPatient,        // waits for ever
    CustomerFunny,          // cheers the others up when he comes
    CustomerMusician,       // plays for the others once she is served
    CustomerSinger,
    CustomerSlowMeter,
    CustomerVIP,
    CustomerRed,            // angry from the start
    CustomerInspector,      // must be served
    CustomerMusicListener,  // keeps forgetting to show his order
    CustomerSleepy,         // falls asleep over his meal and must be woken up to leave
};

struct CustomerKind {
    CustomerType type;
    int fromLevel;  // in every truck
    std::string (*greeting)();
    std::string_view introduction = {};  // when his kind comes for the first time
    char bar = 0;                        // the colour of his patience: 'R', 'B'; 0: as he feels
    std::string_view music = {};         // what he does for the others
};
const CustomerKind& customerKind(int type);  // of an unknown type: a general customer's

constexpr int Looks = 16;
constexpr int GeneralLooks = 5;  // the first ones: those who come day by day
constexpr int LessonLook = 5;    // has all the time in the world
std::string_view customerSkeleton(int look);
int getCustomerTypeGL(int look);

std::string getCharacterHintText(int type);  // English; empty for general customers

}  // namespace game
