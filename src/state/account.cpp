/*
 * Keeps the marks of what was read from the cloud tied to one account. Naming an account compares
 * it with the last one stored, and a different one clears the marks of this run as well as the
 * stored ones. Leaving clears only those of this run, so the same user can return and keep the
 * stored ones.
 */
#include "state/account.h"

#include "state/globals.h"
#include "state/keys.h"
#include "state/truck_list.h"

namespace game {

static constexpr auto lastAccount = "LastCloudAccount";

static void forgetReadsOfThisRun() {
    cloud.getGlobalDataOnce = cloud.isDataReadAllDone = false;
    online.getDataForTruckOnce = {};
}

// Else the first save would replace the new account's documents unread.
static void forgetAllReads() {
    forgetReadsOfThisRun();
    cloud.isDataRecoverFail = cloud.isDataRecoverFailNoDoc = false;
    setBool(keys::allDocumentsRead, false);
    setBool(keys::globalDocument, false);
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) {
        setBool(keys::truckDocument(truck), false);
        setBool(keys::scoreDocument(truck), false);
    }
}

void nameAccount(const std::string& user) {
    online.UserID = user;
    if (user.empty() || user == getString(lastAccount)) return;
    forgetAllReads();
    setString(lastAccount, user);
}

void leaveAccount() {
    online.isSignIn = false;
    online.UserID.clear();
    forgetReadsOfThisRun();
}

}  // namespace game
