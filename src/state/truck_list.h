// The list of all trucks. A new one takes its number in here, a folder trucks/t44_name with the tables
// truck44 (in menu.cpp) and kitchen44, a picture for the hub in assets/looks.tsv, and its words in
// assets/MultiLanguage.plist. It may begin as a copy of another one: change the number in both tables, too.
#pragma once
#include <algorithm>
#include <array>

namespace game {

// In the order in which they are played and opened.
// clang-format off
#define ALL_TRUCKS(TRUCK)                                                                               \
    TRUCK(36) TRUCK(35) TRUCK(28) TRUCK(16) TRUCK(33) TRUCK(31) TRUCK(32) TRUCK(26) TRUCK(27) TRUCK(29) \
    TRUCK(30) TRUCK(6) TRUCK(7) TRUCK(8) TRUCK(9) TRUCK(10) TRUCK(11) TRUCK(12) TRUCK(13) TRUCK(14)     \
    TRUCK(15) TRUCK(17) TRUCK(18) TRUCK(19) TRUCK(20) TRUCK(21) TRUCK(22) TRUCK(23) TRUCK(24) TRUCK(25) \
    TRUCK(1) TRUCK(2) TRUCK(3) TRUCK(4) TRUCK(5) TRUCK(34) TRUCK(37) TRUCK(38) TRUCK(39) TRUCK(40)      \
    TRUCK(41) TRUCK(42) TRUCK(43)
// clang-format on

#define NUMBER(truck) truck,
inline constexpr std::array TruckSequence{ALL_TRUCKS(NUMBER)};
#undef NUMBER
constexpr int TotalTruckInGame = TruckSequence.size(), trucksOfFirstYear = 23;
// The first truck of each year.
inline constexpr std::array openToAll{TruckSequence.front(), TruckSequence[trucksOfFirstYear]};
static_assert(std::ranges::max(TruckSequence) == TotalTruckInGame, "no number is left out");

}  // namespace game
