// The frame of the start popup: three tabs over one panel.
#include "screens/start_popup.h"

#include "screens/start_popup/kitchen_page.h"
#include "screens/start_popup/levels_page.h"
#include "screens/start_popup/videos_page.h"
#include "state/keys.h"
#include "state/truck_config.h"
#include "ui/doors.h"

namespace game {

namespace {

// Holds what stays the same while the pages change: background, header, close button and tabs. A
// tap on a tab goes to EnableTab, which swaps pictures, refreshes the page and shows it.
class StartScreen : public Popup {
public:
    StartScreen() : Popup({.dim = "Complete_PopupBgPurple.png", .tells = Tells::Nothing}) {}
    bool init() override;

private:
    void createPopup();
    void EnableTab(int);
    void PopupEnter();
    void followFailure();
    void leave();

    MSSprite *back_ = nullptr, *header_ = nullptr, *close_ = nullptr;
    std::array<MSSprite*, 3> tabs_{};
    Pages* pages_ = nullptr;
    LevelsPage* levels_ = nullptr;
    KitchenPage* kitchen_ = nullptr;
};

bool StartScreen::init() {
    Every_Init();  // for the reached level, before the list chooses an earlier one that lacks its key
    createPopup();
    PopupEnter();
    return true;
}

void StartScreen::createPopup() {
    back_ = createMSSprite(*panel, "SSLSBG.png", {628, 351}, 2);
    header_ = createMSSprite(*panel, "SSHeader.png", {626, 596}, 3);
    addLabel(*header_, getTruckName(level.RunningTruck), header_->size().middle() + Vec2{3, 3},
             {.font = Bernhardt, .size = 47, .box = {223, 47}, .outline = {69, 0, 128}, .outlineWidth = 2});
    close_ = button("UI_Com_Close.png", {993, 584}, {.after = 0, .lifted = true}, [this] { leave(); });
    close_->setZ(10);

    // Tabs go downwards from y 490 in steps of 141.5, to 348.5 and 207. Anchored at the right
    // edge, they keep touching the panel there when their picture changes.
    for (int tab = 0; tab < 3; ++tab) {
        auto* sprite = tabs_[size_t(tab)] =
            button("SSLSTabDisable.png", {285, 490 - 141.5f * float(tab)}, {.after = 0, .lifted = true},
                   [this, tab] { EnableTab(tab); });
        sprite->anchor = {1, .5f};
        sprite->setZ(3);
        createMSSprite(*sprite, format("SSLSTabIcon%d.png", tab + 1), {103, 73});
    }
    // The order of adding is the order of the tabs, since show() gets the tab's number.
    // EnableTab(0) must wait until the pages exist, because it refreshes the levels page through
    // its pointer.
    panel->add(pages_ = create<Pages>(), 2);
    pages_->add(levels_ = create<LevelsPage>(*this));
    pages_->add(kitchen_ = create<KitchenPage>(*this));
    pages_->add(create<VideosPage>(*this));
    EnableTab(0);
}

void StartScreen::EnableTab(int tab) {
    constexpr const char* backs[] = {"SSLSBG.png", "SSUPBG.png", "SSRecipeBG.png"};
    for (int i = 0; i < 3; ++i)
        tabs_[size_t(i)]->setPicture(i == tab ? "SSLSTabEnable.png" : "SSLSTabDisable.png");
    back_->setPicture(backs[tab]);
    // Levels and kitchen are brought up to date whenever their tab is chosen; the videos page is
    // shown as it is.
    if (tab == 0) levels_->refresh();
    if (tab == 1) kitchen_->refresh();
    pages_->show(tab);
}

// Before a lesson there is no show: the player shall only see PLAY.
void StartScreen::PopupEnter() {
    PopupIn_SFX();
    // Taps are ignored only for the moment before the dimming starts. This way also skips
    // followFailure, so the count of losses is kept for a later opening.
    if (hint.isHintAvailable) {
        dim->run(seq(wait(.1f), fadeIn(.1f)));
        return ignoreTaps(.1f);
    }
    dim->run(seq(wait(.1f), fadeIn(.3f)));
    PopupJellyEffect(*this, .1f);
    PopupJellyEffect(*header_, .3f);
    // The tabs follow one another at .5, .7 and .9 seconds, then the close button at 1. The
    // booster help waits until 1.1, after the last of them has begun.
    for (int tab = 0; tab < 3; ++tab) PopupJellyEffect(*tabs_[size_t(tab)], .5f + .2f * float(tab));
    PopupJellyEffect(*close_, 1);
    later(1.1f, [this] { followFailure(); });
}

// Who has just lost a level hears of a booster that helps.
void StartScreen::followFailure() {
    if (getInt(keys::lossesInARow)) doors.boosterHelp(*this, AutoServe);
    // Set back to zero after the help, so that the same losses don't bring it up at the next
    // opening.
    setInt(keys::lossesInARow, 0);
    setBool("isLevelFail", false);
}

void StartScreen::leave() {
    doors.saveToCloud(level.RunningTruck);
    remove();
}

}  // namespace

void openStartPopup(Node& hub) {
    // Removing by tag first keeps a single start popup in the hub, even if this is called twice.
    hub.removeTag(startPopupTag);
    hub.add(create<StartScreen>(), 105, startPopupTag);
}

}  // namespace game
