// What the player has to wait for. Each timer remembers when it began; the getters answer with the seconds
// that are left, and 0 means ready.
#pragma once
#include <string>

namespace game {

// A moment in local time, kept in five settings. It has no year: what was stamped in December lies in the
// future when it is read in January, and each timer has its own answer to that.
struct SavedTimeStamp {
    std::string prefix;
    const char* day = "MonthOfTheDay";

    void setNow(int minutesBack = 0, int secondsBack = 0) const;
    double age() const;  // in seconds; negative: in the future
};
SavedTimeStamp timerStamp(const std::string& name);

void SetSpinerTime();
float getSpinnerTime();

void SetWatchVideoTime();  // the free video in the shop
float getWatchVideoTime();

// Windows of free energy, won in the mini game: "MinigameTime" lasts 15 minutes, "MinigameTime30" 30.
void SetMiniGameToolTime(const std::string& name, int minutesBack = 0, int secondsBack = 0);
float GetMiniGameToolTime(const std::string& name, int period);
void startFreeEnergy(int minutes);  // 15 or 30
float freeEnergyLeft();             // of either; the long one counts first

// Full-screen advertisements.
void setIntertialShowTime(const std::string& name, int minutesBack = 0, int secondsBack = 0);

}  // namespace game
