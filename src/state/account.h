// Who is signed in, and how far the reading and writing of his cloud documents has come.
#pragma once
#include <functional>
#include <string>

namespace game {

// The shell's answers set these, and the screen that waits for one polls it. None of them is stored.
struct CloudGlobals {
    bool getGlobalDataOnce = false;    // the global document was merged, or there is none: it may be written
    bool isDataSyncFirstTime = false;  // this device has begun to read all documents of the account
    bool isDataReadAllDone = false, isDataRecoverFail = false, isDataRecoverFailNoDoc = false;
    bool isWriteDataDone = false, isWriteDataFail = false;
    int merges = 0;  // documents taken in so far: when it changes, so may what a screen shows
};
inline CloudGlobals cloud;

// Is told whenever the player has spent money, energy or a booster.
inline std::function<void()> afterSpending;

void nameAccount(const std::string& user);  // what was read for another one counts no longer
void leaveAccount();

}  // namespace game
