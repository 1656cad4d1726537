/*
 * Lists the boosters in a scrolling popup and leaves the selling to the confirmation that each
 * price opens. init builds the rows from boosterKinds; ShowPopup sees to the top bar and sets the
 * list moving. The badges recount by themselves, so the confirmation has nothing to report back
 * after a purchase.
 */
#include "rewards/booster_store.h"

#include "rewards/booster_confirmation.h"
#include "rewards/booster_stock.h"
#include "rewards/reward_popup.h"
#include "state/boosters.h"
#include "ui/doors.h"

namespace game {

namespace {

// Over a level there is no bar to show the diamonds leave, so the store brings one.
class BoosterPurchaseScreen : public RewardPopup, public TopBarHost {
public:
    bool init() override;
    void ShowPopup();
    void HidePopup() override;
    TopPanel* topBar() const override { return find<TopPanel>(); }

private:
    void addRow(const BoosterKind&, Vec2 at);
    ScrollView* list_ = nullptr;
};

bool BoosterPurchaseScreen::init() {
    auto* box = createMSSprite(*panel, "New_BoosterPopup.png", {569, 320});
    auto* head = createMSSprite(*panel, "New_BoosterPHeading.png", {568, 541});
    addLabel(*head, "BOOSTERS", head->size().middle(), heading(60, {300, 40}));
    closeButton({881, 518});
    closesBeside(*box);

    box->add(list_ = create<ScrollView>(Size{620, 370}));
    list_->pos = {32, 27};
    list_->bar = true;
    list_->setInner({620, 630});
    list_->scrollTo(100);
    // Two columns of five: row 0 is at 173, 567, row 4 at 173, 63 and row 5 at 489, 567. An
    // eleventh kind would land on top of row 5.
    for (size_t row = 0; row < boosterKinds.size(); ++row)
        addRow(boosterKinds[row], {row < 5 ? 173.f : 489.f, 567 - 126 * float(row % 5)});
    return true;
}

void BoosterPurchaseScreen::addRow(const BoosterKind& booster, Vec2 at) {
    auto* holder = createMSSprite(*list_->inner(), "New_BoosterHolder.png", at);
    addLabel(*holder, booster.name, {137, 85}, caption(30, {180, 30}, {1, 102, 229}));
    addPlainLabel(*holder, boosterPackText(), {130, 55}, boosterPackStyle({70, 30}));

    auto* frame = createMSSprite(*holder, "New_BoosterIMGHolder.png", {0, holder->size().h / 2});
    createMSSprite(*frame, booster.picture, frame->size().middle())->scale = {.8f, .8f};
    addBoosterStock(*frame, booster.id, {22, 12});

    // The button lies in the list and not in the holder, so its place is reckoned from the row's.
    // It keeps a reference to the booster, which has to outlive the store.
    auto* price = listButton("New_BoosterPurBTN.png", at + Vec2{12, -30}, {.sound = &Sound_TapSound},
                             [this, &booster] { openBoosterConfirmation(*this, booster); });
    list_->addInner(price);
    createMSSprite(*price, "New_BoosterPriIcon.png", {35, 31});
    addPlainLabel(*price, std::to_string(booster.packPrice), {93, 31}, caption(55, {95, 38}, {0, 79, 9}));
}

void BoosterPurchaseScreen::ShowPopup() {
    holdBar();
    // Only where no bar is found does the store add its own, and with touches off that one is just
    // for show.
    if (!topBarOver(*this)) {
        add(create<TopPanel>(), 10);
        topBar()->DisableTouch();
    }
    Popup::ShowPopup();
    once("scroll", .17f, [this] { list_->scrollTo(0, .5f); });
}

void BoosterPurchaseScreen::HidePopup() {
    // This comes before the base class hides the popup, while parent() can still be relied on.
    doors.backToTruck(*parent());
    RewardPopup::HidePopup();
}

}  // namespace

void openBoosterStore(Node& over) { openOver<BoosterPurchaseScreen>(over); }

}  // namespace game
