// The natives of the shell's class AndroidJNI. They are called on any thread, so they never touch the game:
// what they are told is copied into the inbox, and what they are asked comes from what was last published.
// Whether an answer makes sense is judged where it is heard, the same for every shell.
#include "shell/phone/crossing.h"
#include "shell/phone/java.h"
#include "shell/phone/native.h"
#include "shell/shell_events.h"

#define NATIVE(...) JAVA_NATIVE(PHONE_BRIDGE_SYMBOL, __VA_ARGS__)

namespace game {

using java::text, java::toJava;

template <class... Args>
static void tell(const Answer<Args...>& answer, std::type_identity_t<Args>... args) {
    inbox.post([&answer, args...] { answer(args...); });
}

// For an answer that may change the document of any truck, or whether it counts as read.
template <class... Args>
static void tellAndPublish(const Answer<Args...>& answer, std::type_identity_t<Args>... args) {
    inbox.post([&answer, args...] {
        answer(args...);
        published.renewAllAfterFrame();
    });
}

#define TELLS(name) \
    NATIVE(void, name) { tell(shellEvents.name); }
#define TELLS_TEXT(name) \
    NATIVE(void, name, jstring told) { tell(shellEvents.name, text(told)); }
#define TUNES(name) \
    NATIVE(void, name, jstring value) { tell(shellEvents.RemoteTuning, #name, text(value)); }

// Advertisements
TELLS(PauseView)
TELLS(ResumeView)
TELLS(getReward)
TELLS(BannerAdShowFlag)
TELLS(BannerAdHideFlag)

// Account
NATIVE(void, GetSignedInAccountName, jstring name) {
    tellAndPublish(shellEvents.GetSignedInAccountName, text(name));
}
TELLS(SignInSuccessfully)
TELLS(SignOutSuccessfully)

// How reading and writing went
TELLS(LoadData)
TELLS(readDataFailCallback)
TELLS(readDataAllDoneCallback)
TELLS(writeDataCallbackDone)
TELLS(writeDataCallbackFail)
NATIVE(void, readDataCallback, jstring user, jstring document, jobjectArray keys, jintArray values) {
    tellAndPublish(shellEvents.readDataCallback, text(user),
                   {text(document), java::texts(keys), java::numbers(values)});
}
NATIVE(void, readDataFailNoDocCallback, jstring document) {
    tellAndPublish(shellEvents.readDataFailNoDocCallback, text(document));
}

// What there is to read and write
NATIVE(jint, getTotalTrucksNum) { return published.trucks(); }
NATIVE(jstring, getGlobalDocumentName) { return toJava(published.global().name); }
NATIVE(jobjectArray, getGlobalKeyName) { return toJava(published.global().keys); }
NATIVE(jintArray, getGlobalKeyValue) { return toJava(published.global().values); }
NATIVE(jstring, getTruckDocumentName, jint truck) { return toJava(published.truck(truck).progress.name); }
NATIVE(jobjectArray, getKeyName, jint truck) { return toJava(published.truck(truck).progress.keys); }
NATIVE(jintArray, getKeyValue, jint truck) { return toJava(published.truck(truck).progress.values); }
NATIVE(jboolean, checkTruckLoadedOnce, jint truck) { return published.truck(truck).loadedOnce; }

// Score documents have no keys, and count as read with their truck's.
NATIVE(jstring, getTruckScoreDocumentName, jint truck) { return toJava(published.truck(truck).scores.name); }
NATIVE(jobjectArray, getScoreKeyName) { return toJava(std::vector<std::string>()); }
NATIVE(jintArray, getScoreKeyValue) { return toJava(std::vector<int>()); }
NATIVE(jboolean, checkTruckScoreLoadedOnce, jint truck) { return published.truck(truck).loadedOnce; }

// Truck packs
TELLS_TEXT(getDownloadPercentage)
TELLS_TEXT(downloadFIleSuccess)
TELLS(DownloadFinishCallback)
NATIVE(void, downLoadCancelCallback, jboolean cancelled) {
    tell(shellEvents.downLoadCancelCallback, cancelled != JNI_FALSE);
}

// The app
TELLS_TEXT(GetCurrentVersion)
TELLS_TEXT(ForcefullyUpdate)
TELLS_TEXT(getMountFilePath)
NATIVE(jboolean, isSoundFIleExist, jstring file) { return published.hasFile(text(file)); }

// Numbers that are changed from afar
TUNES(LevelHardness)
TUNES(IncreseDiamond)
TUNES(CustomerPatienceInc)
TUNES(TimeDifficulty)
TUNES(UpgradePriceChange)
TUNES(StarPercentage)
TUNES(IntertialTime)
TUNES(CustPatience)
TUNES(CustSpeedStart)
TUNES(CustSpeedEnd)

// The shell tells these, too. The game has no use for them.
NATIVE(void, getMorePath, jstring) {}
NATIVE(void, isMoreAppShowFromService, jboolean) {}
NATIVE(void, SigninSetupDone) {}
NATIVE(void, videoFailCallback) {}
NATIVE(void, ScaleMyView) {}

}  // namespace game
