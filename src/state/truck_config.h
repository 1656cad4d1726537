// Puts a truck's kitchen in its first state, and opens what each level brings.
#pragma once

namespace game {

void setTruckConfig(int truck);     // locks everything but the first dish and machine; bought levels are lost
void Every_Init();                  // opens what the running truck's level has reached
void RecipeChangeTruck(int truck);  // once for kitchens that were set up under an older table

}  // namespace game
