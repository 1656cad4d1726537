#include "app/game_application.h"

#include "app/splash_screen.h"
#include "app/wiring.h"
#include "state/first_run.h"
#include "state/globals.h"
#include "state/settings.h"
#include "state/shell_answers.h"

namespace game {

// The design grows to the shape of the screen. Layers stand in its middle.
static void fitScreen() {
    const auto [w, h] = eng::stage().design();
    frame.WidthAdjust = (w - IPAD_WIDTH) / 2;
    frame.HeightAdjust = (h - IPAD_HEIGHT) / 2;
}

// Those that all screens share.
static void loadSheets() {
    for (const char* sheet : {"Common-1.plist", "UI.plist", "ChangedUI-1.plist", "ChangedUI-2.plist",
                              "ExtraUI-1.plist", "ExtraUI-2.plist", "ExtraUI-3.plist", "UI-3-1.plist",
                              "UI-3-2.plist", "UI-3-3.plist", "uipopup-1.plist", "uipopup-2.plist"})
        if (eng::stage().files().exists(sheet)) eng::stage().art().loadSheet(sheet);
}

GameApplication::GameApplication() {
    eng::stage().files().append(PACKS);
    hearShell();
    openDoors();
    fitScreen();
    InitDefaultConfiguration();
    loadSheets();
    eng::stage().replace(eng::sceneWith<SplashScreen>());
}

void GameApplication::background() {
    eng::stage().pause(true);
    eng::stage().settings().commit();
    auto& sound = eng::stage().audio();
    sound.pauseAll();
    sound.pauseMusic();
    sound.setEffectsVolume(0);
    sound.setMusicVolume(0);
}

void GameApplication::foreground() {
    eng::stage().pause(false);
    auto& sound = eng::stage().audio();
    if (!frame.isPauseScreeenOpen) sound.resumeAll();
    sound.resumeMusic();
    if (audio.music == 1) sound.setMusicVolume(audio.MusicVolume);
    if (audio.effects == 1) sound.setEffectsVolume(audio.SoundVolume);
}

}  // namespace game
