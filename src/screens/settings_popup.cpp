/*
 * Builds the settings popup from sliders, small buttons, links and a download button, all working
 * on the shared audio and online state. Sign-in and downloads go on outside, so the popup polls
 * for them: update waits for a flag that the account has changed, and a job run each second
 * follows the download. showAccount and showDownload redraw their part from the shared state alone
 * and can be called at any time.
 */
#include "screens/settings_popup.h"

#include <utility>

#include "engine/controls.h"
#include "screens/rating_popup.h"
#include "services/all_packs.h"
#include "services/download_popups.h"
#include "services/links.h"
#include "services/sync_popup.h"
#include "shell/platform_shell.h"
#include "state/globals.h"
#include "state/truck_packs.h"
#include "ui/popup.h"

namespace game {

namespace {

// One slider's looks, and through member pointers the setting it changes: its level, its on switch
// and the engine call that makes it heard. One addSlider thus serves both rows of the table.
struct Volume {
    const char *name, *fill, *knob;
    float x;
    float AudioGlobals::*part;
    int AudioGlobals::*isOn;
    void (Audio::*apply)(float);
};
constexpr Volume volumes[] = {
    {"Music", "SoundSliderMusic.png", "SoundSliderMusicButton.png", 460, &AudioGlobals::MusicVolume,
     &AudioGlobals::music, &Audio::setMusicVolume},
    {"Sound", "SoundSliderSfx.png", "SoundSliderSfxButton.png", 665, &AudioGlobals::SoundVolume,
     &AudioGlobals::effects, &Audio::setEffectsVolume},
};

const TapStyle soon{.after = .2f};

TextStyle onGreen(Size box) {
    return {.font = Bernhardt, .size = 30, .box = box, .outline = {0, 113, 0}, .outlineWidth = 2};
}

class SettingScreen : public Popup {
public:
    bool init() override;
    void update(float) override;

private:
    void addSlider(const Volume&);
    Label* addSmallButton(const char* text, const char* icon, float x, TapStyle, Deed);
    void addAccount();
    void showAccount();
    void addSync();
    void sync(Node& button);
    void addDownloadAll();
    void updateDownloadProgress();
    void showDownload();
    void addLinks(Node& box);

    Label *signIn_ = nullptr, *advice_ = nullptr, *accountHeading_ = nullptr, *account_ = nullptr;
    MSSprite* download_ = nullptr;
    Gauge* downloaded_ = nullptr;
    Label *downloadText_ = nullptr, *downloadSize_ = nullptr;
    int lingers_ = 0;  // seconds
};

bool SettingScreen::init() {
    auto* box = createMSSprite(*panel, "New_SettingPopup.png", {568, 341});
    addHeading("SETTING", {.at = {582, 519}, .scale = 1});
    closeButton({785, 501});
    for (const Volume& volume : volumes) addSlider(volume);
    addAccount();
    addSmallButton("Rate Us", "SettingPopupRateusIcon.png", 573, {.after = 0},
                   [this] { askForRating(*this); });
    addSmallButton("More Apps Ad", "SettingPopupMoreAppIcon.png", 711, soon,
                   [] { shell().openUrl(links::moreApps); });
    addSync();
    addDownloadAll();
    addLinks(*box);
    updates(true);
    return true;
}

void SettingScreen::addSlider(const Volume& volume) {
    auto* slider = create<Slider>("SoundSliderBack.png", volume.fill, volume.knob);
    slider->pos = {volume.x, 430};
    // A volume that is switched off shows as 0, whatever level is stored. Rounding keeps a
    // fraction such as .29 from showing as 28.
    slider->setPercent(audio.*volume.isOn ? int(std::lround(audio.*volume.part * 100)) : 0);
    // Holding the row by reference is fine, as the table lives as long as the program. A slider at
    // 40 stores .4 and switches the part on; at 0 it stores 0 and switches it off.
    slider->changed = [&volume](int percent) {
        audio.*volume.part = float(percent) / 100;
        audio.*volume.isOn = percent > 0;
        (stage().audio().*volume.apply)(audio.*volume.part);
    };
    panel->add(slider);
    addLabel(*slider, volume.name, {slider->size().w / 2, 45},
             {.font = Latinotype, .size = 45, .colour = {184, 118, 80}, .box = {120, 30}, .bold = true}, -1);
}

// Returns the label, not the button; whoever needs the button takes the label's parent, as
// addAccount does for its note.
Label* SettingScreen::addSmallButton(const char* text, const char* icon, float x, TapStyle style, Deed act) {
    auto* small = button("SettingPopup_SmallPanel.png", {x, 351}, std::move(style), std::move(act));
    small->scale = {.7f, .7f};
    createMSSprite(*small, icon, {29, 34});
    return addLabel(*small, text, {114, 34}, caption(30, {120, 56}, {6, 100, 228}));
}

void SettingScreen::addLinks(Node& box) {
    // The link keeps only the pointer, so the address must be text that outlives the popup.
    const auto leadsTo = [this](Node* link, const char* address) {
        onTap(*link, soon, [address] { shell().openUrl(address); });
    };
    leadsTo(createMSSprite(*panel, "SettingPopup_Facebook.png", {461, 227}), links::facebook);
    auto* bird = createMSSprite(*panel, "SettingPopup_Tweeter.png", {565, 227});
    bird->scale = {.85f, .85f};
    leadsTo(bird, links::twitter);
    leadsTo(createMSSprite(*panel, "SettingPopup_Youtube.png", {671, 227}), links::youtube);
    const TextStyle small{
        .font = RoundedArial, .size = 30, .colour = {184, 118, 80}, .box = {150, 35}, .bold = true};
    leadsTo(addLabel(box, "Privacy Policy", {124, 24}, small), links::privacy);
    leadsTo(addLabel(box, "Terms Of Use", {323, 24}, small), links::terms);
}

// ---- The account ----

void SettingScreen::addAccount() {
    // The state is read at the tap, so one button serves for signing in and out. The label starts
    // empty and gets its text from showAccount.
    signIn_ = addSmallButton("", "SettingPopupSigninIcon.png", 437, soon,
                             [] { online.isSignIn ? shell().signOut() : shell().signIn(); });
    auto* note = createMSSprite(*signIn_->parent(), "SignInHintTextPopup.png", {-200, 34});
    note->scale = {1.6f, 1.6f};
    // Allows 20 units of height for each line, so the advice with its two lines gets 40.
    const auto lines = [](int count, Rgb colour = {164, 100, 60}) {
        return inLanguage(
            {.font = Latinotype, .size = 30, .colour = colour, .box = {195, 20 * float(count)}});
    };
    // The advice and the two account lines share the same space on the note; showAccount lets only
    // one of them be seen.
    advice_ = addLabel(*note, "Sign In To Sync Game Progress Across All Your Device", {106, 22}, lines(2));
    accountHeading_ =
        addPlainLabel(*note, MultiLanguage("Signed In With Account") + ":", {106, 32}, lines(1));
    account_ = addPlainLabel(*note, "", {106, 14}, lines(1, {12, 93, 190}));
    showAccount();
}

void SettingScreen::showAccount() {
    signIn_->set(MultiLanguage(online.isSignIn ? "Sign Out" : "Sign In"));
    advice_->visible = !online.isSignIn;
    accountHeading_->visible = account_->visible = online.isSignIn;
    account_->set(online.UserID);
}

void SettingScreen::update(float) {
    // Takes the flag down as it reads it, so each change of the account is drawn once and not on
    // every frame.
    if (std::exchange(online.isSignIn_OutCalled, false)) showAccount();
}

void SettingScreen::addSync() {
    auto* wide = createMSSprite(*panel, "STP_DowndBTN.png", {470, 290});
    wide->scale = {.8f, .8f};
    const auto [w, h] = wide->size();
    createMSSprite(*wide, "STP_SyncIcon.png", {35, h / 2 + 2});
    addLabel(*wide, "Sync Progress", {w / 2 + 20, h / 2}, onGreen({w - 70, h - 10}));
    onTap(*wide, soon, [this, wide] { sync(*wide); });
}

// While trucks download, a tap only brings up a hint. Otherwise it opens the sync popup, or the
// sign-in for a player who has no account open.
void SettingScreen::sync(Node& button) {
    constexpr int bubbleTag = 121212;
    if (!online.isDownloadStart) return online.isSignIn ? openSyncPopup(*this) : shell().signIn();
    // A second tap replaces the hint that is still showing, so hints don't pile up.
    button.removeTag(bubbleTag);
    auto* bubble =
        createMSSprite(button, "Common_HintPopup.png", button.size().middle() + Vec2{0, 10}, 10000);
    addLabel(*bubble, "Wait Until Truck Download Running!", bubble->size().middle() + Vec2{0, 3},
             {.font = Latinotype, .size = 20, .colour = {51, 95, 165}, .box = {194, 60}});
    bubble->tag = bubbleTag;
    // With its anchor in the corner and no size, the bubble grows out of the button's middle. It
    // is gone again after .2 + 1 + .1 = 1.3 seconds.
    bubble->anchor = bubble->scale = {0, 0};
    bubble->run(seq(eased(Ease::BounceOut, scaleTo(.2f, 1.5f)), wait(1), scaleTo(.1f, 0), removeSelf()));
}

// ---- The packs of all trucks ----

void SettingScreen::addDownloadAll() {
    // Asked through the button's condition: no second download may start beside a running one, nor
    // one with nothing left to fetch.
    const auto isWorthIt = [] { return !online.isDownloadStart && downloadAllTruck(true); };
    download_ = button("STP_DowndBTN.png", {670, 290}, {.after = .2f, .when = isWorthIt}, [this] {
        startDownloadOfAll();
        showDownload();
    });
    download_->scale = {.8f, .8f};
    const Vec2 middle = download_->size().middle();
    downloaded_ = addBar(*download_, "STP_DowndProgress.png");
    downloadText_ = addLabel(*download_, "", {}, onGreen({download_->size().w - 40, 44}));
    downloadSize_ = addPlainLabel(*download_, "", middle - Vec2{0, 16},
                                  {.font = Bernhardt, .size = 25, .colour = {4, 97, 0}, .box = {120, 25}});
    showDownload();
    every("download", 1, [this] { updateDownloadProgress(); });
}

// The end of a download stays to be seen for a moment.
void SettingScreen::updateDownloadProgress() {
    // While a download runs, each tick sets the count back to 3 without lowering it. After the end
    // the ticks count 2, 1, 0 and leave the last picture alone; the fourth reaches -1 and redraws.
    // From then on it stays below zero, so each tick redraws.
    constexpr int secondsAfterEnd = 3;
    if (online.isDownloadStart || --lingers_ < 0) showDownload();
    if (online.isDownloadStart) lingers_ = secondsAfterEnd;
}

void SettingScreen::showDownload() {
    const bool runs = online.isDownloadStart, missing = downloadAllTruck(true);
    downloaded_->setPercent(runs ? float(online.DW_Percentage) : 0);
    downloadText_->set(runs ? MultiLanguage("Downloading") + " ..." : MultiLanguage("Download All"));
    // Moves up by 12 when packs are missing, to make room for their size in the line below;
    // without a size it stands in the middle.
    downloadText_->pos = download_->size().middle() + Vec2{0, missing ? 12.f : 0};
    downloadSize_->set(missing ? format("%.1f MB", getTruckDownloadSize()) : "");
    // Pale when there is nothing to run or fetch, which is also when a tap does nothing.
    download_->opacity = downloadText_->opacity = runs || missing ? 255 : 150;
}

}  // namespace

void openSettingsPopup(Node& over) { openOver<SettingScreen>(over)->setZ(9900); }

}  // namespace game
