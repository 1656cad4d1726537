/*
 * Puts the hub together and leads the player into a truck. All cards lie side by side on street_,
 * and its x position is the only record of the page: showPage() and MovePage() set it, page()
 * reads it back, and update() derives arrows and visible cards from it. Taps on cards, finished
 * downloads, FindKeys() and the return from a level all go through enterTruck(), which prepares
 * the truck and opens the start popup a little later. Locks, keys and stars live in the store;
 * showTrucks() copies them to the screen when something may have changed.
 */
#include "screens/hub.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "screens/hub/greeting.h"
#include "screens/hub/side_buttons.h"
#include "screens/hub/side_panel.h"
#include "screens/locked_truck_popup.h"
#include "screens/mini_game_button.h"
#include "screens/start_popup.h"
#include "screens/truck_card.h"
#include "screens/truck_entry.h"
#include "services/cloud_save.h"
#include "services/hub_downloads.h"
#include "state/account.h"
#include "state/keys.h"
#include "state/truck_progress.h"
#include "ui/doors.h"
#include "ui/effects.h"
#include "ui/loading_scene.h"
#include "ui/text.h"

namespace game {

// Pages count from 0 and hold two trucks, the last perhaps one: 7 trucks and 8 trucks both give 3.
static constexpr int lastPage = (TotalTruckInGame - 1) / 2;

// Goes by the truck's index, not its number: index 5 lies on page 2.
static int pageOf(int truck) { return getTruckIndex(truck) / 2; }
static std::string keysEarned() {
    return format("%d/%d", getAchiveKeysOfAllTruck(), getTotalKeysOfAllTruck());
}

bool TruckSelectionScreen::init() {
    // Comes before addTrucks(), so that the cards are made with the locks already settled.
    openTrucks();
    setBool(keys::secondChanceByVideo, false);
    Play_UIBackgroundMusic();
    hubHandOver.LastPlayedLevel = 1;

    pos = {frame.WidthAdjust, frame.HeightAdjust};
    createMSSprite(*this, "RA_TruckSelection_BG.png", {IPAD_WIDTH / 2, IPAD_HEIGHT / 2}, 2);
    AddParticle(*this, "GalaxyStarBlink.plist", {IPAD_WIDTH / 2, IPAD_HEIGHT}, 2);
    addButtons();
    addMiniGame();
    addYears();
    addTrucks();
    add(create<SideButtons>(*this), 10);
    add(create<SidePanel>(*this), 40);
    addBars();
    addDownloads();
    // Needs street_ and the year glows, so it follows addTrucks() and addYears().
    showPage(pageOf(level.RunningTruck));
    ignoreTaps(1);  // they were meant for the screen before
    updates(true);
    update(0);  // the first picture comes before the next frame
    welcome();
    return true;
}

// The first truck of each year is open to everybody, the others to those who have the keys.
void TruckSelectionScreen::openTrucks() {
    // True means open here: tapTruck() offers a download for such a truck, and the locked popup
    // for the others.
    for (int truck : openToAll) setTruckLock(truck, true);
    ConfigTruck(TruckSequence.front(), false);
    unlockWithStar();
}

// Whoever has cooked in this run of the game finds his truck open, unless it would cover the mini game.
void TruckSelectionScreen::welcome() {
    const bool fromMiniGame = find<MiniGameButton>()->reopenAfterRun();
    const bool wantsToGoOn = !fromMiniGame && (getInt(keys::reopenTruck) || getInt(keys::playOn));
    // The greeting is asked first and in any case, even if no truck is to be reopened. If it shows
    // something, the truck stays closed, so that two popups don't come at once.
    if (!greetPlayer(*this) && wantsToGoOn) enterTruck(level.RunningTruck);
}

// ---- What stands where ----

void TruckSelectionScreen::addTrucks() {
    add(street_ = create<Layer>(), 3);
    for (int place = 0; place < TotalTruckInGame; ++place) {
        auto* card = create<TruckCard>(TruckSequence[size_t(place)]);
        // Even places stand left, odd ones right: place 3 is one screen width plus 778, the right
        // half of page 1.
        card->pos = {IPAD_WIDTH * float(place / 2) + (place % 2 ? 778.f : 315.f), 148};
        street_->add(card, 1);
        cards_.push_back(card);
        const auto onThisPage = [this, place] { return !street_->busy() && place / 2 == page(); };
        onTap(*card, {.after = 0, .sound = nullptr, .when = onThisPage}, [this, card] { tapTruck(*card); });
    }
}

void TruckSelectionScreen::addButtons() {
    const auto arrow = [this](float x, int by) {
        auto* button = createMSSprite(*this, "LVLNEWBTNNEXT.png", {x, 300}, 10);
        // The opacity that update() sets doubles as the switch: 255 works, 150 at the end of the
        // street does not. street_ is still null when this is built and is read only at a tap.
        const auto leadsOn = [this, button] { return button->opacity == 255 && !street_->busy(); };
        onTap(*button, {.after = 0, .when = leadsOn}, [this, by] { MovePage(by); });
        return button;
    };
    next_ = arrow(1029, 1);
    previous_ = arrow(67, -1);
    previous_->flipX = true;

    const float left = frame.NotchPixel - frame.WidthAdjust, top = frame.HeightAdjust;
    auto* home = createMSSprite(*this, "NewTheme_Home.png", {43 + left, 599 + top}, 20);
    onTap(*home, {.after = .5f}, [this] { goHome(); });

    auto* keys = createMSSprite(*this, "TSNew_StarPanel.png", {154, 609 + top}, 10);
    keyCount_ = addPlainLabel(*keys, keysEarned(), {92, 25},
                              {.font = RoundedArial,
                               .size = 27,
                               .colour = {142, 41, 33},
                               .box = {80, 25},
                               .outline = {255, 255, 90},
                               .outlineWidth = 2});
}

void TruckSelectionScreen::addMiniGame() {
    auto* button = create<MiniGameButton>();
    add(button, 20);
    onTap(*button, {.after = .5f, .sound = &Sound_TapSound}, [button] { button->open(); });
}

// Each year of trucks has a tab that leads to its first page.
void TruckSelectionScreen::addYears() {
    for (int year : {0, 1}) {
        auto* tab = createMSSprite(*this, format("Truckselection_Year_%d.png", year + 1),
                                   {year ? 634.f : 454.f, 550}, 30);
        const Vec2 middle = tab->size().middle();
        addPlainLabel(*tab, year ? "2020" : "2019", middle,
                      {.font = Latinotype, .size = 40, .box = {tab->size().w - 15, 40}, .outlineWidth = 1});
        yearGlows_[year] = createMSSprite(*tab, "Truckselection_Year_Glow.png", middle, -1);
        // The tab of the year on show does not answer, since its glow is lit.
        const auto isDark = [this, year] { return !yearGlows_[year]->visible; };
        onTap(*tab, {.after = 0, .sound = &Sound_TapSound, .when = isDark},
              [this, year] { showPage(year ? trucksOfFirstYear / 2 : 0); });
    }
}

// Sets the opacity of the nodes that exist now. It runs once, so whatever is added to the bar
// later keeps its own.
static void makeInvisible(Node& node) {
    node.opacity = 0;
    for (Node* child : node.children()) makeInvisible(*child);
}

// The start popup covers the bar. A second one above it shows nothing but the coins that fly.
void TruckSelectionScreen::addBars() {
    add(bar_ = create<TopPanel>(), 101);
    add(flights_ = create<TopPanel>(), 111);
    flights_->DisableTouch();
    makeInvisible(*flights_);
}

void TruckSelectionScreen::addDownloads() {
    const auto enter = [this](int truck) {
        // The flag is in place before the start popup opens, as enterTruck() delays that by at
        // least .2 seconds.
        if (enterTruck(truck) && getNumberOfStar(truck, getReachLevel(truck)) < 3) setInt(keys::playOn, 1);
    };
    add(downloads_ = create<HubDownloads>(HubDownloads::Hub{[this] { showTrucks(); }, enter}), 10);
}

void TruckSelectionScreen::showTrucks() {
    for (TruckCard* card : cards_) card->refresh();
    keyCount_->set(keysEarned());
}

// While the start popup stands, money has to go through the bar above it, or the flying coins
// would be hidden behind it.
TopPanel* TruckSelectionScreen::topBar() const { return tagged(startPopupTag) ? flights_ : bar_; }

// ---- Pages ----

int TruckSelectionScreen::page() const { return int(std::lround(-street_->pos.x / IPAD_WIDTH)); }

void TruckSelectionScreen::showPage(int page) {
    // A move still under way would carry the street off again after the jump.
    street_->stopActions();
    street_->pos = {-IPAD_WIDTH * float(page), 0};
    showYear();
}

void TruckSelectionScreen::MovePage(int by) {
    // At either end the target is the present page: on page 0 a step of -1 stays at 0.
    const int target = std::clamp(page() + by, 0, lastPage);
    // The year is shown only after the move, because showYear() reads the page from the street's
    // position.
    street_->run(seq(moveTo(.5f, {-IPAD_WIDTH * float(target), 0}), call([this] { showYear(); })));
}

void TruckSelectionScreen::showYear() {
    const bool second = page() >= trucksOfFirstYear / 2;
    yearGlows_[0]->visible = !second;
    yearGlows_[1]->visible = second;
}

// Cards are drawn while their centre is less than a screen width from the middle, that is up to
// half a screen beyond either edge. Start popup and cloud counter are compared with what the last
// frame saw, so the trucks are refreshed once for each change and not in every frame.
void TruckSelectionScreen::update(float) {
    previous_->opacity = street_->pos.x < 0 ? 255 : 150;
    next_->opacity = street_->pos.x > -IPAD_WIDTH * lastPage ? 255 : 150;
    // Pictures are made when they are first drawn, and those of all trucks take a while.
    for (TruckCard* card : cards_)
        card->visible = std::abs(street_->pos.x + card->pos.x - IPAD_WIDTH / 2) < IPAD_WIDTH;
    // The last key box in the start popup opens the next truck.
    const bool popupClosed = std::exchange(startPopupOpen_, tagged(startPopupTag)) && !startPopupOpen_;
    // Exchanged on a line of its own: inside the condition below, a closed popup would skip it and
    // cause a second refresh one frame later.
    const bool cloudHadNews = std::exchange(merges_, cloud.merges) != cloud.merges;
    if (popupClosed || cloudHadNews) showTrucks();
}

// ---- Ways out ----

void TruckSelectionScreen::tapTruck(TruckCard& card) {
    const int truck = card.truck;
    // Entering is tried first. If it fails, an open lock leaves the download as the thing to deal
    // with, and a closed one leads to the locked popup.
    if (enterTruck(truck)) {
        Sound_PlayTap();
        setInt(keys::lossesInARow, 0);
    } else if (getTruckLock(truck)) {
        ButtonSound();
        if (!downloads_->AskForDownload(truck)) downloads_->sayItRuns(card);
    } else {
        ButtonSound();
        readTruckOnce(truck);
        openLockedTruckPopup(*this, truck);
    }
}

bool TruckSelectionScreen::enterTruck(int truck) {
    if (!canEnter(truck)) return false;
    removeTag(startPopupTag);  // its buttons would act on the new truck
    prepareTruck(truck);
    // True means that a read was started just now, so the popup waits a full second and the truck
    // is prepared again with what has arrived. Otherwise .2 seconds are enough.
    if (readTruckOnce(truck))  // the cloud may know of further levels
        later(1, [this, truck] { prepareTruck(truck), openStartPopup(*this); });
    else
        later(.2f, [this] { openStartPopup(*this); });
    return true;
}

void TruckSelectionScreen::FindKeys() {
    // Zero stands for no missing key, and the running truck takes its place.
    const int missing = truckWithMissingKey(), truck = missing ? missing : level.RunningTruck;
    // Checked before the flag is set, so that no search for a key is left behind when the player
    // can't go in.
    if (!canEnter(truck)) return;
    if (missing) setBool(keys::seeksKey, true);
    showPage(pageOf(truck));
    enterTruck(truck);
}

void TruckSelectionScreen::goHome() {
    // Covers the hub for the second until the title replaces it.
    add(create<LoadingScene>(), 10000);
    later(1, [] { stage().replace(doors.title()); });
}

}  // namespace game
