// How a stamp is written and read back, and how each timer takes a clock that was changed.
#include "state/cooldowns.h"

#include <algorithm>

#include "state/keys.h"

namespace game {
namespace {

// A stamp that lies in the future is made anew: the clock was set back.
float secondsLeft(const char* name, int period, float afterClockSetBack) {
    SavedTimeStamp stamp = timerStamp(name);
    double age = stamp.age();
    if (age >= 0) return std::max(0.f, float(period - age));
    stamp.setNow();
    return afterClockSetBack;
}

}  // namespace

SavedTimeStamp timerStamp(const std::string& name) { return {name + "_TimerSaved"}; }

void SavedTimeStamp::setNow(int minutesBack, int secondsBack) const {
    std::tm now = eng::stage().today();
    setInt(prefix + "Month", now.tm_mon);
    setInt(prefix + day, now.tm_mday);
    setInt(prefix + "Hour", now.tm_hour);
    setInt(prefix + "Min", now.tm_min - minutesBack);
    setInt(prefix + "Sec", now.tm_sec - secondsBack);
}

double SavedTimeStamp::age() const {
    std::tm now = eng::stage().today(), then = now;
    then.tm_mon = getInt(prefix + "Month", 0, 11);
    then.tm_mday = getInt(prefix + day, 0, 31);
    then.tm_hour = getInt(prefix + "Hour", 0, 23);
    then.tm_min = getInt(prefix + "Min", -24 * 60, 59);  // may have been set back
    then.tm_sec = getInt(prefix + "Sec", -24 * 3600, 60);
    return std::difftime(std::mktime(&now), std::mktime(&then));
}

void SetSpinerTime() { timerStamp("Spinner").setNow(); }
float getSpinnerTime() { return secondsLeft("Spinner", 180, 1); }

void SetWatchVideoTime() { timerStamp("WatchVideoStore").setNow(); }
float getWatchVideoTime() { return secondsLeft("WatchVideoStore", 120, 0); }

void SetMiniGameToolTime(const std::string& name, int minutesBack, int secondsBack) {
    timerStamp(name).setNow(minutesBack, secondsBack);
}
float GetMiniGameToolTime(const std::string& name, int period) {
    const double age = timerStamp(name).age();
    return age >= 0 && age < period ? float(period - age) : 0;  // what seems to lie ahead is over
}

static constexpr auto shortWindow = "MinigameTime", longWindow = "MinigameTime30";

void startFreeEnergy(int minutes) { SetMiniGameToolTime(minutes > 15 ? longWindow : shortWindow); }

float freeEnergyLeft() {
    const float left = GetMiniGameToolTime(longWindow, 30 * 60);
    return left > 0 ? left : GetMiniGameToolTime(shortWindow, 15 * 60);
}

void setIntertialShowTime(const std::string& name, int minutesBack, int secondsBack) {
    timerStamp(name).setNow(minutesBack, secondsBack);
}

}  // namespace game
