// Everything that can be heard outside of the machines. Silence is a matter of volume: the sounds always
// play.
#pragma once

namespace game {

// Call it to play it once: ButtonSound().
struct SoundEffect {
    const char* file;
    void operator()() const;
};

// clang-format off
inline constexpr SoundEffect
    // Buttons and popups
    ButtonSound            {"ui common tap.mp3"},
    Sound_TapSound         {"ui common tap.mp3"},
    Sound_PlayTap          {"play button.mp3"},
    Sound_ShopTap          {"shop tap.mp3"},
    Sound_Purchase         {"purchase_buy_tap.mp3"},
    PopupOpenSound         {"popup open.mp3"},
    PopupOpenSFX           {"popup open.mp3"},
    PopupCloseSound        {"popup close.mp3"},
    PopupCloseSFX          {"popup close.mp3"},
    PopupIn_SFX            {"pop up in out.mp3"},
    PopupExit_SFX          {"pop up in out.mp3"},
    // The kitchen
    Sound_CommonTap        {"common tap_brazil.mp3"},
    Sound_WrongTap         {"wrong tap.mp3"},
    Sound_Pick             {"common pick.mp3"},
    Sound_Put              {"common put.mp3"},
    PutSound               {"put sound.mp3"},
    ToolEntrySound         {"tool entry.mp3"},
    Sound_ItemPrepared     {"oven finish bell.mp3"},
    Sound_FoodBurn         {"food burn.mp3"},
    Sound_MoveCar          {"run car.mp3"},
    // Coins and stars
    Sound_CoinGo           {"coin go effect.mp3"},
    Sound_CoinAdd          {"coin add multiple.mp3"},
    Sound_ExtraCoinAdd     {"quick point sparkle.mp3"},
    Sound_StarGoInPanel    {"collect coin go in panel.mp3"},
    Sound_StarFill         {"3 star add.mp3"},
    LevelCompleteSoundJump {"level complete popup open_opt.mp3"};
// clang-format on

void Play_PlayareaBackgroundMusic();
void Play_UIBackgroundMusic();  // hub and menus; it goes on through the level screens

// Loads one of the groups 1 to 5 ahead, so that its first sounds don't hold up a frame. Once per process.
void PreloadAllSound(int group);

}  // namespace game
