// Coins, diamonds and energy in the settings, and how energy comes back.
#include "state/balances.h"

#include <algorithm>

#include "state/account.h"
#include "state/cooldowns.h"
#include "state/globals.h"
#include "state/keys.h"

namespace game {
namespace {

// While nobody is signed in, what was spent is counted apart.
struct Balance {
    // Names of two settings: what the player has, and the net amount spent while signed out.
    const char *owned, *spentOffline;
};
constexpr Balance coins{keys::coins, "OfflineCoinPurchase"};
constexpr Balance diamonds{keys::diamonds, "OfflineDiamondPurchase"};
constexpr Balance energy{keys::energy, "OfflineToolPurchase"};

// A negative spent is income. Signed out, earning 50 and then spending 20 leaves the offline
// counter 30 lower. The listener runs last, so it finds both settings written, and it isn't told
// of income.
void change(const Balance& balance, int owned, int spent) {
    setInt(balance.owned, owned);
    if (!online.isSignIn) addInt(balance.spentOffline, spent);
    if (spent > 0 && afterSpending) afterSpending();
}
// Income stops at plenty, and goes through change as negative spending.
void earn(const Balance& balance, int amount) {
    change(balance, std::min(getCount(balance.owned) + amount, plenty), -amount);
}

const SavedTimeStamp lastRefill{"GlobalTimerSaved", "Day"};
constexpr int refillSeconds = 20 * 60, refillAmount = 5;

}  // namespace

int getCoin() { return getCount(coins.owned); }
int getDiamond() { return getCount(diamonds.owned); }
int getTools() { return getCount(energy.owned); }

void INCCoin(int amount) { earn(coins, amount); }
void INCDiamond(int amount) { earn(diamonds, amount); }
void INCTools(int amount) { earn(energy, amount); }

void DECCoin(int amount) { change(coins, std::max(0, getCoin() - amount), amount); }
void DECDiamond(int amount) { change(diamonds, getDiamond() - amount, amount); }
void DECTools(int amount) { change(energy, getTools() - amount, amount); }

// Above 50 the stamp is left alone. Otherwise a running period returns its rest: after 300
// seconds, 900 remain. Once a period is over, the energy is given, the stamp is renewed and 0 is
// returned, so the caller has to ask again for the new countdown.
float InitEnergyTimer() {
    if (getTools() > fullEnergy) return 0;
    double waited = lastRefill.age();
    if (waited >= 0 && waited < refillSeconds) return float(refillSeconds - waited);

    // A stamp in the future gives nothing, and what was waited beyond full periods is lost.
    if (waited > 0) {
        // After 50 minutes, 3000 / 1200 gives 2 full periods and thus 10 energy.
        INCTools(refillAmount * int(waited / refillSeconds));
        // A refill may overshoot, as 48 + 5 does, and is cut back to 50. Writing the setting
        // directly keeps this cut from counting as spending.
        if (getTools() > fullEnergy) setInt(energy.owned, fullEnergy);
    }
    lastRefill.setNow();
    return 0;
}

void restartEnergyTimer() { lastRefill.setNow(); }

void setDirectVideoReward() { setInt("DirectVideoReward", eng::stage().random().between(2, 3)); }
int getDirectVideoReward() { return getInt("DirectVideoReward", 0, 3); }

bool isAnyLogin() { return online.isSignIn; }

}  // namespace game
