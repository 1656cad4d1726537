// The list of achievements, and the counters behind them.
#include "state/achievements.h"

#include <algorithm>
#include <string>

#include "state/boosters.h"
#include "state/globals.h"
#include "state/keys.h"

namespace game {

using enum Counted;
// The position in this table is the id under which progress is stored, so moving an entry would
// hand its progress to another. Several entries may share one counter and differ only in their
// goal.
const std::array<Achievement, 23> achievements{{
    {"All Level", "Complete %d Levels", 5, Levels, AllOfTruck},
    {"20-Twenty", "Complete 20 Levels", 3, Levels, 20},
    {"First Five", "Complete 5 Levels", 1, Levels, 6},  // by reaching the sixth
    {"Covered All", "Unlock All The Recipes", 2, OpenRecipes, AllOfTruck},
    {"3 Star Appliances", "Fully Upgrade All The Appliances", 4, UpgradedAppliances, AllOfTruck},
    {"Full Appliances", "Unlock All The Appliances", 2, OpenAppliances, AllOfTruck},
    {"All The Boosters", "Use All The Boosters At Least One Time", 5, KindsOfBooster, 6},
    {"Video Ad Star", "Watch Ad For 25 Times", 5, Videos, 25},
    {"Reward Back", "Watch Ad For 5 Times", 2, Videos, 5},
    {"Super Chef", "Prepare 1000 Dishes", 4, Dishes, 1000},
    {"Master", "Prepare 500 Dishes", 3, Dishes, 500},
    {"Skilled", "Prepare 250 Dishes", 2, Dishes, 250},
    {"Beginning", "Prepare 50 Dishes", 1, Dishes, 50},
    {"Boost All", "Use Boosters For 100 Times", 5, Boosters, 100},
    {"Booster Love", "Use Boosters For 25 Times", 4, Boosters, 25},
    {"Let's Boost", "Use Boosters For 10 Times", 3, Boosters, 10},
    {"Serving King", "Serve 1000 Customers", 5, Customers, 1000},
    {"Super Service", "Serve 500 Customers", 4, Customers, 500},
    {"I Got This", "Serve 250 Customers", 3, Customers, 250},
    {"On My Way", "Serve 100 Customers", 2, Customers, 100},
    {"Serving Art", "Serve 50 Customers", 1, Customers, 50},
    {"Let's Serve", "Serve 10 Customers", 1, Customers, 10},
    {"First Ten", "Complete 10 Levels", 1, Levels, 10},
}};

// One count moves every achievement that counts the same thing. With 250 dishes, the goals 1000,
// 500, 250 and 50 get 25, 50, 100 and 500 percent. Fractions are dropped, so 5 of 6 gives 83. The
// 64-bit count leaves room for the multiplication, and the cap comes before the narrowing to int.
// For whatever has an AllOfTruck entry, all must be above 0, because it becomes the divisor.
void setAchievementProgress(int truck, Counted counted, int64_t count, int all) {
    for (size_t id = 0; id < achievements.size(); ++id) {
        const Achievement& achievement = achievements[id];
        if (achievement.counted != counted) continue;
        int goal = achievement.goal == AllOfTruck ? all : achievement.goal;
        setInt(keys::achievementProgress(truck, int(id)), int(std::min<int64_t>(count * 100 / goal, plenty)));
    }
}

// The counter is raised first and then read back, so the percentage already includes this event.
static void happened(Counted counted, const std::string& counter) {
    addInt(counter, 1);
    setAchievementProgress(level.RunningTruck, counted, getCount(counter));
}

// Serves two kinds of achievement from the same counters, one for each booster and truck. If three
// boosters were used 3, 0 and 1 times and the others never, that makes 2 kinds and 4 uses: 33
// percent of the 6 kinds, and 4, 16 and 40 percent of the goals 100, 25 and 10.
void addAchievementUseAllBoosters(int booster) {
    int truck = level.RunningTruck, kinds = 0;
    int64_t uses = 0;
    addInt(keys::boosterUses(truck, booster), 1);
    for (const BoosterKind& kind : boosterKinds) {
        int used = getCount(keys::boosterUses(truck, kind.id));
        kinds += used > 0;
        uses += used;
    }
    setAchievementProgress(truck, KindsOfBooster, kinds);
    setAchievementProgress(truck, Boosters, uses);
}

void addAchievementWatchAds() { happened(Videos, keys::videosWatched(level.RunningTruck)); }
void addAchievementPrepareDish() { happened(Dishes, keys::dishesPrepared(level.RunningTruck)); }
void addAchievementServeCustomer() { happened(Customers, keys::customersServed(level.RunningTruck)); }

}  // namespace game
