// Answers from the running truck's table and from the player's upgrade levels.
#include "state/truck_lookups.h"

#include <algorithm>

#include "state/globals.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/settings.h"

namespace game {
namespace {

// Answers questions by joining a truck's fixed table with the item levels in the settings, and
// changes neither. An unknown truck number leads to this empty table, so searches find nothing and
// callers need no null check for the truck. Times and coins are worked out from a level: the
// player's own, or with byLevel one that possibleLevel derives from the unlock levels and the
// level being played.
constexpr Truck nowhere{};
const Truck& tableOf(int number) { return truck(number) ? *truck(number) : nowhere; }

const ShownApart* shownApart(const Truck& truck, int item) {
    auto found = std::ranges::find(truck.shownApart, item, &ShownApart::id);
    return found == truck.shownApart.end() ? nullptr : &*found;
}

// The other picture holds from `from` to `to`, both included: with 2 and 3, level 3 shows it and
// level 4 the usual one. `owned` goes by the player's level instead of the one shown.
std::string_view pictureOf(const MachineItem& machine, int truck, int shownLevel) {
    const OtherPicture& other = machine.other;
    const int now = other.owned ? getItemLevel(truck, machine.id) : shownLevel;
    return !other.name.empty() && other.from <= now && now <= other.to ? other.name : machine.picture;
}

// A recipe ends at its first 0, or at the end of the array when it is full. The span looks into
// the dish itself, so the dish must outlive it.
std::span<const int> ingredients(const Dish& dish) {
    return {dish.recipe.begin(), std::ranges::find(dish.recipe, 0)};
}

float cookingTime(const Truck& truck, int item, bool byLevel) {
    const Dish* dish = truck.dish(item);
    if (!dish) return 0;  // a raw item
    if (!dish->maker.machine) return dish->maker.seconds;
    return getMachinePatience(truck.number, dish->maker.machine, byLevel);
}

// The level that an item can have once the truck has come to a level.
int possibleLevel(const ItemKind& kind, int truck, int item, int truckLevel) {
    // Counts up from 1 even if the item itself isn't open yet. With steps at 4, 8 and 12, truck
    // level 9 gives 3.
    int reached = 1;
    for (int step = 1; step <= 3; ++step) reached += kind.opensAt(truck, item, step) <= truckLevel;
    return reached;
}

// An opening level beyond the truck's last one marks an item as never to be had. No item at all
// gives false.
template <class Item>
bool neverOpens(const Truck& truck, const Item* item) {
    return item && item->opens[0] > truck.levels;
}

}  // namespace

const Truck& runningTruck() { return tableOf(level.RunningTruck); }

std::string getItemImageNamePA1(int item, bool burnt) {
    const Truck& table = runningTruck();
    if (const Dish* dish = table.dish(item))
        return std::string(burnt && !dish->burntPicture.empty() ? dish->burntPicture : dish->picture);
    auto raw = std::ranges::find(table.raws, item, &Raw::id);
    if (raw == table.raws.end()) return std::string(table.unknownPicture);
    return std::string(burnt && !raw->shelfPicture.empty() ? raw->shelfPicture : raw->picture);
}

// An entry in shownApart wins over the item's own picture. The level shown matters only for
// machines.
std::string getItemImageNameUpgrade(int item, int shownLevel) {
    const Truck& table = runningTruck();
    if (const ShownApart* apart = shownApart(table, item)) return std::string(apart->picture);
    if (table.hasDish(item)) return getItemImageNamePA1(item, false);
    const MachineItem* machine = table.machine(item);
    return machine ? std::string(pictureOf(*machine, table.number, shownLevel)) : "";
}

// Here shownApart comes last, the other way round from the pictures: a dish or machine keeps its
// own name.
std::string getItemNameUpgrade(int item) {
    const Truck& table = runningTruck();
    if (const Dish* dish = table.dish(item)) return std::string(dish->name);
    if (const MachineItem* machine = table.machine(item)) return std::string(machine->name);
    const ShownApart* apart = shownApart(table, item);
    return apart ? std::string(apart->name) : "";
}

// A drawing listed for the dish goes first. Otherwise the number in the file name counts from
// dishBase, so the dish with id dishBase + 4 gets 4.
std::string getHintImage(int dish) {
    const Truck& table = runningTruck();
    auto apart = std::ranges::find(table.drawings, dish, &Drawing::dish);
    if (apart != table.drawings.end()) return std::string(apart->picture);
    return eng::format(table.drawing, dish - table.dishBase);
}

std::vector<int> getReceipe(int item) {
    const Dish* dish = runningTruck().dish(item);
    if (!dish) return {};
    return {ingredients(*dish).begin(), ingredients(*dish).end()};
}

// Each time is cut to whole seconds before it is added: 2.5 and 3.5 make 5, not 6. Only direct
// parts count; a part that is a dish adds its own time but not that of its parts.
float getActivityPatience(int number, int item, bool selfOnly, bool byLevel) {
    const Truck& table = tableOf(number);
    const Dish* dish = table.dish(item);
    if (!dish) return 0;
    int seconds = int(cookingTime(table, item, byLevel));
    if (!selfOnly)
        for (int part : ingredients(*dish)) seconds += int(cookingTime(table, part, byLevel));
    return float(seconds);
}

// Level 4 and above take 2 seconds. With byLevel, the level being played is used whichever truck
// is asked about.
float getMachinePatience(int truck, int machine, bool byLevel) {
    const int now =
        byLevel ? possibleLevel(machineKind, truck, machine, level.WhichLevel) : getItemLevel(truck, machine);
    return float(std::max(6 - now, 2));
}

// Slow dishes burn sooner: 5 seconds of cooking leave 16, 10 leave 6, and from 12.5 on it stays at
// 1.
float getItemBurningTime(int, float cookSeconds) { return std::max(14 - 2 * (cookSeconds - 6), 1.f); }

int getActivityCoin(int truck, int dish, bool byLevel) {
    int now = getItemLevel(truck, dish);
    // Goes by the level before the one being played, so a step that opens only now doesn't count
    // yet, unlike in getMachinePatience. The player's own level counts if it is higher. Level 3
    // pays 10 + 3 * 2 = 16.
    if (byLevel) now = std::max(now, possibleLevel(dishKind, truck, dish, level.WhichLevel - 1));
    return getActivityInitCoin(truck, dish) + 3 * (now - 1);
}
int getActivityInitCoin(int, int) { return 10; }

std::vector<int> getItemUpgradeBenefits(int number, int item) {
    const Truck& table = tableOf(number);
    const int now = getItemLevel(number, item);
    const bool canRise = now >= 1 && now <= 3;
    if (const Dish* dish = table.dish(item)) {
        // A dish that can't rise, being locked or at level 4, still promises coins unless the
        // truck's customs say otherwise. Dishes that are never ordered promise nothing.
        const bool promises = canRise || !table.customs.promisesLess;
        return promises && dish->isOrdered() ? std::vector<int>{MoreCoins} : std::vector<int>{};
    }
    const MachineItem* machine = table.machine(item);
    if (!machine || machine->gain.empty() || !canRise) return {};
    // The machine's special gain belongs to the step from level 2 to 3; the steps from 1 and from
    // 3 only shorten cooking.
    return now == 2 ? digits(machine->gain) : std::vector<int>{ShorterCooking};
}

// What never opens is off the menu.
bool isRecipeRemoved(int number, int item) {
    const Truck& table = tableOf(number);
    return !table.customs.listsAll && neverOpens(table, table.dish(item));
}
bool isMachineRemoved(int number, int item) {
    const Truck& table = tableOf(number);
    const MachineItem* machine = table.machine(item);
    // neverOpens must be asked first: it is false without a machine, which keeps the name from
    // being read through null. A machine without a name is never reported as removed.
    return !table.customs.listsAll && neverOpens(table, machine) && !machine->name.empty();
}

int getActivityTargetCount() { return getCount(keys::targetDishCount); }

}  // namespace game
