// The natives through which the app answers the game.
package example.food_trucks;

final class AndroidJNI {
    static void rateThisApp() { Script.note("bridge"); }

    static native void PauseView();
    static native void ResumeView();
    static native void getReward();
    static native void videoFailCallback();
    static native void BannerAdShowFlag();
    static native void BannerAdHideFlag();
    static native void ScaleMyView();

    static native void GetSignedInAccountName(String name);
    static native void SigninSetupDone();
    static native void SignInSuccessfully();
    static native void SignOutSuccessfully();

    static native void LoadData();
    static native void readDataCallback(String user, String document, String[] keys, int[] values);
    static native void readDataFailCallback();
    static native void readDataFailNoDocCallback(String document);
    static native void readDataAllDoneCallback();
    static native void writeDataCallbackDone();
    static native void writeDataCallbackFail();
    static native String getGlobalDocumentName();
    static native String[] getGlobalKeyName();
    static native int[] getGlobalKeyValue();
    static native String getTruckDocumentName(int truck);
    static native String[] getKeyName(int truck);
    static native int[] getKeyValue(int truck);
    static native String getTruckScoreDocumentName(int truck);
    static native String[] getScoreKeyName(int truck);
    static native int[] getScoreKeyValue(int truck);
    static native boolean checkTruckLoadedOnce(int truck);
    static native boolean checkTruckScoreLoadedOnce(int truck);
    static native int getTotalTrucksNum();

    static native void getDownloadPercentage(String percent);
    static native void downloadFIleSuccess(String zip);
    static native void DownloadFinishCallback();
    static native void downLoadCancelCallback(boolean cancelled);

    static native void GetCurrentVersion(String version);
    static native void ForcefullyUpdate(String flag);
    static native void getMorePath(String path);
    static native void isMoreAppShowFromService(boolean show);
    static native void getMountFilePath(String path);
    static native boolean isSoundFIleExist(String file);

    static native void LevelHardness(String value);
    static native void IncreseDiamond(String value);
    static native void CustomerPatienceInc(String value);
    static native void TimeDifficulty(String value);
    static native void UpgradePriceChange(String value);
    static native void StarPercentage(String value);
    static native void IntertialTime(String value);
    static native void CustPatience(String value);
    static native void CustSpeedStart(String value);
    static native void CustSpeedEnd(String value);
}
