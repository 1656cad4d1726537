/*
 * Gives a pack of coins, diamonds or energy for a watched video, with one tab for each entry of
 * packs. Tapping an offer only asks for the video. update notices through payShopVideo that it was
 * watched, which starts the common waiting time and pays. From then on waiting_ keeps showWait
 * running in each frame, with all offers covered, until the time is up.
 */
#include "rewards/shop.h"

#include "rewards/reward_popup.h"
#include "shell/platform_shell.h"
#include "state/cooldowns.h"
#include "ui/doors.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

// packOf finds an entry by its distance from RewardCoins, so the table must follow the order of
// RewardKind without a gap. video is the key under which a video is both asked for and taken, so
// the two always match.
struct Pack {
    RewardKind kind;
    int amount;
    const char *video, *title;
    float tabX;
    const char *tabIcon, *picture, *icon;
    float iconScale;
};
// clang-format off
constexpr Pack packs[] = {
    {RewardCoins,   200, "VideoCoins",    "Coin Purchase",    357, "New_ShopScreen_CoinButton.png",
     "ShopScreen_Coin_Thumb_New_1.png",    "New_ShopScreen_Coin_Thumb_.png", 1},
    {RewardDiamonds, 10, "VideoDiamonds", "Diamond Purchase", 498, "New_ShopScreen_DiamondButton.png",
     "ShopScreen_Diamond_Thumb_New_1.png", "ShopScreen_DiamondButton.png",   .7f},
    {RewardEnergy,   10, "VideoEnergy",   "Grocery Purchase", 638, "New_ShopScreen_BasketButton.png",
     "ShopScreen_Energy_Thumb_New_1.png",  "ShopScreen_BasketButton.png",    .7f},
};
// clang-format on
const Pack& packOf(RewardKind kind) { return packs[kind - RewardCoins]; }

class ShopScreen : public RewardPopup {
public:
    bool init() override;
    void ShowPopup(RewardKind);
    void ShowItem(RewardKind);
    void HidePopup() override;
    void update(float) override;

private:
    // The parts of a tab that change after it was built. pack points into the constant table,
    // which outlives the screen.
    struct Tab {
        const Pack* pack;
        MSSprite* handle;
        ScrollView* list;
        Button* offer;
        Label* timeLeft;  // on the cover
    };
    void addTab(Node& box, const Pack&);
    Button* makeOffer(const Pack&);
    void showWait();

    std::vector<Tab> tabs_;
    Label* title_ = nullptr;
    bool waiting_ = true;
};

bool ShopScreen::init() {
    auto* box = createMSSprite(*panel, "RecipePopup.png", {568, 348});
    title_ = addHeading("", {.at = {567, 534}, .size = 40});
    closeButton({883, 525});
    for (const Pack& pack : packs) addTab(*box, pack);
    showWait();
    updates(true);
    return true;
}

void ShopScreen::addTab(Node& box, const Pack& pack) {
    // The reference may be captured because pack is an entry of the constant table and no local
    // copy.
    auto* handle = button("", {pack.tabX, 167}, {.after = 0}, [this, &pack] { ShowItem(pack.kind); });
    createMSSprite(*handle, pack.tabIcon, {50, 45});

    auto* list = create<ScrollView>(Size{590, 320}, ScrollView::Way::Horizontal);
    list->pos = {40, 97};
    list->setInner({1200, 280});
    // Starts away from the beginning, so that ShowItem has a way to scroll back when the tab is
    // first shown.
    list->scrollTo(100);
    box.add(list);

    auto* offer = makeOffer(pack);
    list->addInner(offer);
    auto* cover = createMSSprite(*offer, "ShopScreen_Disable.png", {96, 123}, 100);
    auto* timeLeft = addLabel(*cover, "", {98, 75}, caption(40, {170, 100}, {}, 0));
    tabs_.push_back({&pack, handle, list, offer, timeLeft});
}

Button* ShopScreen::makeOffer(const Pack& pack) {
    auto* offer =
        listButton("New_ShopScreen_PopupBox.png", {}, {.after = 0, .sound = &Sound_Purchase}, [this, &pack] {
            // Keeps a quick second tap from asking for the video again.
            ignoreTaps(.5f);
            rewardFlags::ask(pack.video);
        });
    offer->byCorner = true;
    createMSSprite(*offer, pack.picture, {101, 173});
    createMSSprite(*offer, "New_video_big.png", {67, 140}, 5);

    auto* amount = createMSSprite(*offer, "New_ShopScreen_CoinButtonBack.png", {97, 73}, 2);
    createMSSprite(*amount, pack.icon, {23, 18})->scale = {pack.iconScale, pack.iconScale};
    addPlainLabel(*amount, std::to_string(pack.amount), {80, 17}, caption(30, {70, 50}, {157, 82, 34}));

    auto* strip = createMSSprite(*offer, "New_ShopScren_FreeStrip.png", {51, 193});
    addLabel(*strip, "Free", {42, 63}, {.font = Latinotype, .size = 40, .box = {80, 28}})->rotation = -45;
    createMSSprite(*offer, "New_video_small.png", {36, 30});
    addLabel(*offer, "Watch Ad", {118, 30}, caption(60, {120, 40}, {0, 106, 232}));
    return offer;
}

void ShopScreen::ShowPopup(RewardKind kind) {
    Popup::ShowPopup();
    ShowItem(kind);
}

// Leaves exactly one list visible. It serves the tabs as well as openShop, when the shop is open
// already.
void ShopScreen::ShowItem(RewardKind kind) {
    title_->set(MultiLanguage(packOf(kind).title));
    for (const Tab& tab : tabs_) {
        const bool chosen = tab.pack->kind == kind;
        tab.handle->setPicture(chosen ? "New_ShopScreen_MainButtonEnable.png"
                                      : "New_ShopScreen_MainButtonDisable.png");
        tab.list->visible = chosen;
        if (chosen) tab.list->scrollTo(0, 1);
    }
}

void ShopScreen::update(float) {
    // The |= calls payShopVideo for every tab, even when waiting_ is already true. With || the
    // call would be skipped during the wait, and a watched video would stay unpaid for that long.
    for (const Tab& tab : tabs_) waiting_ |= payShopVideo(tab.pack->kind, *tab.offer);
    if (waiting_) showWait();
}

void ShopScreen::showWait() {
    const float left = getWatchVideoTime();
    // Less than a second counts as over: at .6 s left the offers are open again and the covers
    // gone. Once this is false, update leaves the offers alone until the next payment.
    waiting_ = left >= 1;
    for (const Tab& tab : tabs_) {
        tab.offer->enable(!waiting_);
        // The label's parent is the cover, so picture and countdown come and go together.
        tab.timeLeft->parent()->visible = waiting_;
        tab.timeLeft->set(MultiLanguage("Come After") + "\n" + clockText(left));
    }
}

void ShopScreen::HidePopup() {
    doors.saveToCloud(level.RunningTruck);
    // Needs the parent, so it comes before the popup is closed.
    if (shell().isVideoAdLoaded()) doors.freeVideo(*parent(), RewardDiamonds);
    RewardPopup::HidePopup();
}

}  // namespace

void openShop(Node& over, RewardKind kind) {
    if (auto* shop = over.find<ShopScreen>())
        shop->ShowItem(kind);
    else
        openOver<ShopScreen>(over, kind);
}

bool payShopVideo(RewardKind kind, const Node& from) {
    const Pack& pack = packOf(kind);
    // Comes first: without a watched video neither the waiting time starts nor is anything paid.
    if (!rewardFlags::take(pack.video)) return false;
    SetWatchVideoTime();
    purse::earn(kind, pack.amount, from);
    return true;
}

}  // namespace game
