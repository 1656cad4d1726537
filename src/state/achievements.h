// Every truck has the same 23 achievements, with its own progress. Functions without a truck number speak of
// the running truck.
#pragma once
#include <array>
#include <cstdint>
#include <string_view>

namespace game {

enum class Counted {
    Levels,
    OpenRecipes,
    OpenAppliances,
    UpgradedAppliances,
    KindsOfBooster,
    Boosters,
    Videos,
    Dishes,
    Customers,
};

struct Achievement {
    std::string_view name, description;  // English, to be translated
    int diamonds;
    Counted counted;
    int goal;  // 0: all that the truck has
};
inline constexpr int AllOfTruck = 0;
extern const std::array<Achievement, 23> achievements;  // by id
inline constexpr int achievementPlaces = 25;            // in the store and the cloud: two are spare

// In percent, of every achievement that counts this. More than 100 is kept.
void setAchievementProgress(int truck, Counted, int64_t count, int all = 0);

// These happen, and are counted as they do.
void addAchievementUseAllBoosters(int booster);
void addAchievementWatchAds();
void addAchievementPrepareDish();
void addAchievementServeCustomer();

}  // namespace game
