// What the player owns: coins, diamonds and energy, which the game calls tools.
#pragma once

namespace game {

int getCoin();
int getDiamond();
int getTools();
void INCCoin(int amount);
void INCDiamond(int amount);
void INCTools(int amount);
void DECCoin(int amount);     // never below 0
void DECDiamond(int amount);  // ask before you spend these two
void DECTools(int amount);

bool isAnyLogin();  // to the cloud

inline constexpr int fullEnergy = 50;  // more can be owned, but doesn't come back by itself

// Energy comes back by 5 every 20 minutes until it is full. Gives what is due; answers with the seconds to
// the next refill, or 0.
float InitEnergyTimer();
void restartEnergyTimer();  // the next refill is 20 minutes away

void setDirectVideoReward();  // draws the diamonds for the hub's gift video: 2 or 3
int getDirectVideoReward();

}  // namespace game
