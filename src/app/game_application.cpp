/*
 * Launches the game on a stage that already exists, and quiets and wakes it as the app goes and
 * comes back. The constructor connects the services, prepares the shared state and art, and puts
 * the splash scene on the stage. Going to the background silences everything, and the stored audio
 * settings bring the volumes back.
 */
#include "app/game_application.h"

#include "app/splash_screen.h"
#include "app/wiring.h"
#include "rewards/owed.h"
#include "services/cloud_save.h"
#include "state/first_run.h"
#include "state/globals.h"
#include "state/settings.h"
#include "state/shell_answers.h"

namespace game {

// The design grows to the shape of the screen. Layers stand in its middle.
static void fitScreen() {
    const auto [w, h] = stage().design();
    frame.WidthAdjust = (w - IPAD_WIDTH) / 2;
    frame.HeightAdjust = (h - IPAD_HEIGHT) / 2;
}

static void loadSharedSheets() {
    for (const char* sheet : {"Common-1.plist", "UI.plist", "ChangedUI-1.plist", "ChangedUI-2.plist",
                              "ExtraUI-1.plist", "ExtraUI-2.plist", "ExtraUI-3.plist", "UI-3-1.plist",
                              "UI-3-2.plist", "UI-3-3.plist", "uipopup-1.plist", "uipopup-2.plist"})
        if (stage().files().exists(sheet)) stage().art().loadSheet(sheet);
}

// A switch that is off leaves its volume as it is, so after a stay in the background it remains at
// 0.
static void setVolumes() {
    if (audio.music == 1) stage().audio().setMusicVolume(audio.MusicVolume);
    if (audio.effects == 1) stage().audio().setEffectsVolume(audio.SoundVolume);
}

// The order matters: the pack folder has to be known before sheets are looked up in it, and the
// splash scene reads the margins from fitScreen() and later goes through a door.
GameApplication::GameApplication(Shipped shipped) {
    stage().files().append(shipped == Shipped::AllTrucks ? PACKS "/unpacked" : PACKS "/shipped");
    hearShell();
    hearCloud();
    openDoors();
    fitScreen();
    InitDefaultConfiguration();
    loadSharedSheets();
    setVolumes();
    Scene* splash = sceneWith<SplashScreen>();
    payWhatIsOwed(*splash);
    stage().replace(splash);
}

void GameApplication::background() {
    stage().pause(true);
    stage().settings().commit();
    auto& sound = stage().audio();
    sound.pauseAll();
    sound.pauseMusic();
    sound.setEffectsVolume(0);
    sound.setMusicVolume(0);
}

void GameApplication::foreground() {
    stage().pause(false);
    auto& sound = stage().audio();
    // While the pause screen is open, the effects stay paused and only the music goes on.
    if (!frame.isPauseScreeenOpen) sound.resumeAll();
    sound.resumeMusic();
    setVolumes();
}

}  // namespace game
