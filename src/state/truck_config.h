// Puts a truck's kitchen in its first state, and opens what each level brings.
#pragma once

namespace game {

void setTruckConfig(int truck);     // locks everything but the first dish and machine; bought levels are lost
void Every_Init();                  // opens what the level shown or played has reached, in the running truck
void RecipeChangeTruck(int truck);  // once, for kitchens that were set up under older unlock levels

}  // namespace game
