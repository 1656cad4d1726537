// How long a level would wait for its first customer. The kitchens let him in without asking.
#pragma once

namespace game {

float getFirstCustTime(int truck);  // seconds, in the sub-level that is set up

}  // namespace game
