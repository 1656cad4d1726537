// What shared code asks about the items of a kitchen: pictures, names, recipes, cooking times, coins.
// Functions without a truck number speak of the running truck. An unknown id answers with nothing.
#pragma once
#include <string>
#include <vector>

#include "state/truck_table.h"

namespace game {

const Truck& runningTruck();  // an empty one where there is none

std::string getItemImageNamePA1(int item, bool burnt);     // a raw item has its shelf picture instead
std::string getItemImageNameUpgrade(int item, int level);  // on the upgrade screens and in the recipe book
std::string getItemNameUpgrade(int item);                  // English, to be translated
std::string getHintImage(int dish);                        // shows how it is put together

std::vector<int> getReceipe(int dish);  // raw items and dishes, in order

// Seconds. `byLevel` asks for what the level that is played could have, not for what the player has.
float getActivityPatience(int truck, int dish, bool selfOnly, bool byLevel);  // with its parts, or without
float getMachinePatience(int truck, int machine, bool byLevel);  // 5 at level 1, then one less each
float getItemBurningTime(int item, float cookSeconds);           // how long a finished dish may wait

int getActivityCoin(int truck, int dish, bool byLevel);
int getActivityInitCoin(int truck, int dish);  // at level 1

std::vector<int> getItemUpgradeBenefits(int truck, int item);  // UpgradeBenefits of the next upgrade

bool isRecipeRemoved(int truck, int dish);  // off the menu for good
bool isMachineRemoved(int truck, int machine);

int getActivityTargetCount();  // how often a level wants one certain dish. None does

}  // namespace game
