// The classes that the game calls. Each method only writes down that it was called, and with what.
package example.food_trucks;

final class ShellActivity {
    private static boolean note(Object... arguments) { return Script.note("activity", arguments); }

    static void getInstance() { note(); }
    static void showMore() { note(); }
    static void hideMore() { note(); }
    static void mainScreenTrue() { note(); }
    static void mainScreenFalse() { note(); }
    static void MoreAppBTNOnClickListenerF() { note(); }
    static void adshow() { note(); }
    static void adhide() { note(); }
    static boolean isInternetConnected() { return note(); }
    static void showInternetMsg() { note(); }
    static void signin() { note(); }
    static void signout() { note(); }
    static void submitScore(String board, int score) { note(board, score); }
    static void showLeaderboard(String board) { note(board); }
    static boolean CheckInstalledAppVersion() { return note(); }
    static void downloadFilesFromURL(String zip, int truck) { note(zip, truck); }
    static void downloadAllFilesFromURL(String[] zips) { note((Object) zips); }
    static boolean isDownloadAllRunning() { return note(); }
    static void OpenEmailComposer() { note(); }
    static void InAppReviewApp() { note(); }
    static void openUrl(String address) { note(address); }
    static void showMessage(String message) { note(message); }

    static void readDataFromDocument(String user, String name, String[] keys) { note(user, name, keys); }
    static void addDataToDocument(String user, String name, String[] keys, int[] values) {
        note(user, name, keys, values);
    }
    static void addDataToDocument(String user, String name, String[] keys, String[] texts) {
        note(user, name, keys, texts);
    }
    static void readDataFromAllDocument(String user) { note(user); }
    static void updateLevelScroe(String user, String name, String key, int value) { note(user, name, key, value); }
    static void updateDocument(String user, String name, String key, int value) { note(user, name, key, value); }

    // The main loop stands in this call while another thread asks the game.
    static void addDataToDocumentAll(String user) throws Exception {
        note(user, Script.elsewhere(() -> AndroidJNI.getKeyValue(36)));
    }
}

final class AdActivity {
    static void showVideoAd() { Script.note("ads"); }
    static boolean isRewardVideoAvailable() { return Script.note("ads"); }
    static void showInterstitialAd() { Script.note("ads"); }
    static void LoadFullAdFromCPP() { Script.note("ads"); }
    static void LoadRewardAdFromCPP() { Script.note("ads"); }
    static void loadRewardedVideoAd() { Script.note("ads"); }
    static void showRewardInterstitialAd() { Script.note("ads"); }
}

final class MediaManager {
    static float getTotalDuration(String file) {
        Script.note("media", file);
        return 2.5f;
    }
}

final class GameView {
    static void multitouchon() { Script.note("view"); }
    static void multitouchoff() { Script.note("view"); }

    static native void launch(String home, int width, int height);
    static native void frame(float seconds);
    static native void background();
    static native void foreground();
    static native void touchBegan(float x, float y);
    static native void touchMoved(float x, float y);
    static native void touchEnded(float x, float y);
    static native void backKey();
}
