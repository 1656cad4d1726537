/*
 * Shows the running truck's dishes and machines on two pages of cards and sells their next levels.
 * A tap on a card leads to a confirm popup if the card is open, else to a bubble with the level
 * that opens it; after a purchase the card redraws itself. A tagged hint node doubles as a lock:
 * while it is there, cards and arrows take no taps. The first-visit lesson builds on that, going
 * from a suggested dish to the machines tab, a suggested machine and the close button.
 */
#include "screens/upgrade_screen.h"

#include "play/walk_through_hint.h"
#include "screens/upgrade_screen/upgrade_card.h"
#include "screens/upgrade_screen/upgrade_confirm.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_config.h"
#include "state/truck_lookups.h"
#include "state/truck_progress.h"
#include "state/upgrade_advice.h"
#include "ui/badge.h"
#include "ui/effects.h"
#include "ui/text.h"
#include "ui/top_bar.h"

namespace game {

namespace {

constexpr float columns[] = {272, 482, 676, 876}, rows[] = {498, 311, 138};
constexpr size_t cardsOnSheet = std::size(columns) * std::size(rows);
constexpr int hintTag = 99999;

struct PageRow {
    const char *name, *tab;
    float tabY, nameY;
    Rgb outline;
    // Which of the truck's lists fills the page, as a pointer to member; hasAdvice is what the
    // tab's badge asks.
    std::span<const int> Truck::*cards;
    bool (*hasAdvice)();
};
// These index both pageRows and pages_, so their order has to match the rows below.
enum { Food, Machines };
constexpr PageRow pageRows[] = {
    {"Food", "New_UPBlue.png", 482, 40, {0, 74, 122}, &Truck::dishCards, isRecommandedAvailableRecipe},
    {"Machine", "New_UPGreen.png", 218, 35, {3, 96, 14}, &Truck::machineCards, isRecommandedAvailableMachine},
};

// Two pages of cards. A page with more than twelve goes on in a second sheet to the right.
class UpgradeScreen : public TapLayer, public TopBarHost {
public:
    bool init() override;
    TopPanel* topBar() const override { return bar_; }

private:
    struct Page {
        MSSprite *tab = nullptr, *glow = nullptr;
        Layer* sheets = nullptr;
        std::vector<UpgradeCard*> cards;
        int sheet = 0;
        // 12 cards give 11 / 12 = 0, and 13 give 1. Without cards the difference wraps round,
        // becomes -1 as an int and still yields 0.
        int lastSheet() const { return int(cards.size() - 1) / int(cardsOnSheet); }
    };
    void addBar();
    void addTab(int page);
    void addCards(int page);
    MSSprite* addArrow(float x, int by);
    void showPage(int page);
    void turnSheet(int by);
    void showArrows();
    void tapCard(UpgradeCard&);
    void confirm(UpgradeCard&);
    void UpgradeItem(UpgradeCard&);
    void tellUnlockLevel(const UpgradeCard&);
    void hideBubble();
    void leave();

    void beginLesson();
    void suggest(const Page&);
    void pointOnFrom(const UpgradeCard& bought);
    // Cards and arrows ask this before they accept a tap: no lesson hint on the screen, and no
    // sheet still sliding.
    bool isFree() const { return !tagged(hintTag) && !pages_[shown_].sheets->busy(); }

    Page pages_[2];
    int shown_ = Food;
    bool inLesson_ = false;
    TopPanel* bar_ = nullptr;
    MSSprite *close_ = nullptr, *next_ = nullptr, *previous_ = nullptr;
    // The bubble removes itself after three seconds, so this may hold one that has already left
    // the screen.
    Ref<Node> bubble_;
};

bool UpgradeScreen::init() {
    // Has to come before the cards, which look up when their item opens while they are being
    // built.
    if (const auto& [machine, opens] = runningTruck().customs.opensAnew; machine)
        setMachineUnlockLevel(level.RunningTruck, machine, opens[0], opens[1], opens[2], opens[3]);
    createBackground(*this, "RA_New_Upgrade_Bg.png");
    addBar();
    close_ = createMSSprite(*this, "NewCommonCloseButton.png", {1071, 589 + frame.HeightAdjust});
    PopupItemEffect(*close_, 0);
    onTap(*close_, {.after = .5f}, [this] { leave(); });
    for (int page : {Food, Machines}) addTab(page);
    next_ = addArrow(1057, 1);
    previous_ = addArrow(86, -1);
    for (int page : {Food, Machines}) addCards(page);

    inLesson_ =
        level.RunningTruck == TruckSequence.front() && !getBool(keys::upgradesTaught(level.RunningTruck));
    const bool onlyMachines = !isRecommandedAvailableRecipe() && isRecommandedAvailableMachine();
    // The page is chosen last, since showPage touches the tabs, sheets and arrows. Machines come
    // first only if they alone have advice; a lesson starts with the dishes regardless.
    showPage(onlyMachines && !inLesson_ ? Machines : Food);
    if (inLesson_) beginLesson();
    return true;
}

// ---- What stands where ----

void UpgradeScreen::addBar() {
    constexpr float small = .85f;
    add(bar_ = create<TopPanel>(), 100);
    bar_->showOnly(RewardCoins);
    bar_->scale = {small, small};
    bar_->pos = Vec2{-330 - frame.WidthAdjust + frame.NotchPixel, 50} * small;
}

void UpgradeScreen::addTab(int page) {
    const PageRow& row = pageRows[page];
    auto* tab = pages_[page].tab = createMSSprite(*this, row.tab, {66, row.tabY}, 1);
    pages_[page].glow = createMSSprite(*tab, "New_UPGlow.png", tab->size().middle(), -1);
    addLabel(*tab, row.name, {tab->size().w / 2, row.nameY}, caption(55, {90, 45}, row.outline));
    addBadge(*tab, {115, 100}, row.hasAdvice);

    // The tab of the page shown does nothing. While a hint stands, only the Machines tab can work,
    // because that is where the hint after a dish points.
    const auto leadsAway = [this, page] { return page != shown_ && (page == Machines || !tagged(hintTag)); };
    onTap(*tab, {.after = 0, .when = leadsAway}, [this, page] {
        showPage(page);
        if (!inLesson_ || page != Machines) return;
        removeTag(hintTag);
        suggest(pages_[Machines]);
    });
}

void UpgradeScreen::addCards(int index) {
    Page& page = pages_[index];
    add(page.sheets = create<Layer>());
    for (int id : runningTruck().*pageRows[index].cards) {
        // Both come from the card's index, taken before it is added. Index 13 gives sheet 1 and
        // slot 1, so x is IPAD_WIDTH + 482 and y is 498.
        const size_t sheet = page.cards.size() / cardsOnSheet, slot = page.cards.size() % cardsOnSheet;
        auto* card = create<UpgradeCard>(id, index == Machines);
        card->pos = {IPAD_WIDTH * float(sheet) + columns[slot % std::size(columns)],
                     rows[slot / std::size(columns)]};
        page.sheets->add(card);
        page.cards.push_back(card);
        // A locked card still takes the tap, to tell when it opens; a fully upgraded one stays
        // mute.
        const auto offersMore = [this, card] { return isFree() && !card->item().full(); };
        onTap(card->parts(), {.after = 0, .sound = &Sound_TapSound, .when = offersMore},
              [this, card] { tapCard(*card); });
    }
}

MSSprite* UpgradeScreen::addArrow(float x, int by) {
    auto* arrow = createMSSprite(*this, "New_UpNextBTN.png", {x, 349}, 1);
    arrow->flipX = by < 0;
    onTap(*arrow, {.after = 0, .when = [this] { return isFree(); }}, [this, by] { turnSheet(by); });
    return arrow;
}

// ---- Pages and sheets ----

void UpgradeScreen::showPage(int page) {
    shown_ = page;
    for (int one : {Food, Machines}) pages_[one].glow->visible = pages_[one].sheets->visible = one == page;
    showArrows();
    hideBubble();
}

// The range is kept by showArrows, which hides the arrow that would lead past an end. The target
// is absolute, so sheet 1 stands at -IPAD_WIDTH whatever came before.
void UpgradeScreen::turnSheet(int by) {
    Page& page = pages_[shown_];
    page.sheet += by;
    page.sheets->run(eased(Ease::BackIn, moveTo(.2f, {-IPAD_WIDTH * float(page.sheet), 0})));
    showArrows();
    hideBubble();
}

void UpgradeScreen::showArrows() {
    const Page& page = pages_[shown_];
    previous_->visible = page.sheet > 0;
    next_->visible = page.sheet < page.lastSheet();
}

// ---- Cards ----

void UpgradeScreen::tapCard(UpgradeCard& card) {
    hideBubble();
    card.isOpen() ? confirm(card) : tellUnlockLevel(card);
}

void UpgradeScreen::confirm(UpgradeCard& card) {
    openUpgradeConfirm(*this, card.id, inLesson_, [this, &card] { UpgradeItem(card); });
}

void UpgradeScreen::UpgradeItem(UpgradeCard& bought) {
    bought.celebrate();
    if (inLesson_) pointOnFrom(bought);
}

void UpgradeScreen::tellUnlockLevel(const UpgradeCard& card) {
    // The bubble belongs to the screen and not to the sheets, so their shift is added: a card at
    // IPAD_WIDTH + 272 on the second sheet comes out at 272.
    const Vec2 onSheet = card.pos + card.parent()->pos;
    auto* bubble = createMSSprite(*this, "Common_HintPopup.png",
                                  onSheet + (card.isMachine ? Vec2{0, 10} : Vec2{-10, 30}), 10);
    const int number = getLevelNumber(level.RunningTruck, card.item().opensAt);
    addPlainLabel(*bubble, MultiLanguage("Upgrade Unlock At Level") + format(" %d", number), {113, 56},
                  inLanguage({.font = RoundedArial, .size = 60, .colour = {0, 0, 0}, .box = {194, 56}}));
    bubble->anchor = {.1f, .1f};
    bubble->scale = {0, 0};
    bubble->run(seq(eased(Ease::BounceInOut, scaleTo(.5f, 1)), wait(2),
                    eased(Ease::BounceInOut, scaleTo(.5f, 0)), removeSelf()));
    bubble_ = bubble;
}

void UpgradeScreen::hideBubble() {
    if (bubble_) bubble_->remove();
    bubble_ = nullptr;
}

void UpgradeScreen::leave() {
    // Leaving ends the lesson for good, whether or not anything was bought.
    if (inLesson_) setBool(keys::upgradesTaught(level.RunningTruck), true);
    Every_Init();
    remove();
}

// ---- The lesson: buy a dish, turn to the machines, buy one of them, leave ----

void UpgradeScreen::beginLesson() {
    later(.4f, [this] { suggest(pages_[Food]); });
}

// The recommended item with the lowest id, if it is one of the first six cards.
void UpgradeScreen::suggest(const Page& page) {
    // The size stands for "nothing found" and fails the test at the end. The lowest id is sought
    // on the whole page: if it belongs to the eighth card, nothing is suggested, even with another
    // recommended card among the first six.
    size_t best = page.cards.size();
    for (size_t i = 0; i < page.cards.size(); ++i) {
        const UpgradeCard& card = *page.cards[i];
        if (card.item().level < 1 || !isRecommended(card.id)) continue;
        if (best == page.cards.size() || card.id < page.cards[best]->id) best = i;
    }
    if (best < std::min<size_t>(6, page.cards.size())) confirm(*page.cards[best]);
}

void UpgradeScreen::pointOnFrom(const UpgradeCard& bought) {
    auto* light = create<WalkThroughHint>();
    // The tag goes on at once, so cards and arrows are already barred during the 1.1 seconds
    // before the hint shows.
    add(light, 100, hintTag);
    light->HideHint();
    light->DisableTouch();  // the screen knows which of its buttons count meanwhile
    bar_->DisableTouch();
    light->once("show", 1.1f, [this, light, isDone = bought.isMachine] {
        const Node& tab = *pages_[Machines].tab;
        if (isDone) return light->ShowAdviceHint(.6f, .6f, "", close_->pos, {});
        light->ShowBoosterHint(.6f, .6f, "Now let's have a look at the Appliances.", tab.pos,
                               tab.pos + Vec2{tab.size().w / 3, 0});
    });
}

}  // namespace

void openUpgradeScreen(Node& over) { over.add(create<UpgradeScreen>(), 10000); }

}  // namespace game
