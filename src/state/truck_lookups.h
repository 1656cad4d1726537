// What shared code asks about the items of a kitchen: pictures, names, recipes, cooking times, coins.
// Functions without a truck number speak of the running truck. An unknown id answers with nothing.
#pragma once
#include <string>
#include <vector>

#include "state/truck_table.h"

namespace game {

std::string getItemImageNamePA1(int item, bool burnt);
std::string getItemImageNameUpgrade(int item, int level);  // on the upgrade screens and in the recipe book
std::string getItemNameUpgrade(int item);                  // English, to be translated

std::vector<int> getReceipe(int dish);  // raw items and dishes, in order
float getActivityPatience(int truck, int dish, bool selfOnly, bool byLevel);  // whole seconds of cooking
float getMachinePatience(int truck, int machine, bool byLevel);
float getItemBurningTime(int item, float cookSeconds);  // how long a finished dish may wait

int getActivityCoin(int truck, int dish, bool byLevel);
std::vector<int> getItemUpgradeBenefits(int truck, int item);  // UpgradeBenefit codes of the next upgrade

bool isRecipeRemoved(int truck, int dish);  // off the menu for good
bool isMachineRemoved(int truck, int machine);

void setActivityTarget(int name, int count);
int getActivityTargetName();
int getActivityTargetCount();

std::vector<int> getLast3UnlockActivityList();
std::vector<int> getLast3UnlockActivityPercentage();

}  // namespace game
