/*
 * Suggests one booster and puts it to use. ShowPopup looks at the stock once and gives the button
 * one of two jobs: use, or buy, which pays, adds one booster and then goes on to use by itself. At
 * the end use hands the booster to the parent, if that takes suggestions, and closes the popup.
 */
#include "rewards/booster_help.h"

#include "rewards/booster_stock.h"
#include "state/boosters.h"
#include "ui/insufficient_screen.h"
#include "ui/purse.h"

namespace game {

namespace {

constexpr Rgb brown{198, 125, 68}, green{37, 97, 5};

class BoosterHelp : public Popup {
public:
    BoosterHelp() : Popup({.tells = Tells::Banner}) {}
    bool init() override;
    void ShowPopup(int booster);

private:
    void buy(const Node& diamond);
    void use();
    int booster_ = 0;
};

bool BoosterHelp::init() {
    auto* box = createMSSprite(*panel, "ExitPopup.png", {569, 360});
    addHeading("Suggestion");
    addLabel(*box, "Found It Tough?", {230, 194},
             {.font = Bernhardt, .size = 50, .colour = brown, .box = {400, 38}});
    addLabel(*box, "Use This Booster To Complete The Level.", {228, 78},
             {.font = Latinotype, .size = 30, .colour = brown, .box = {400, 36}});
    closeButton({776, 472});
    return true;
}

void BoosterHelp::ShowPopup(int booster) {
    booster_ = booster;
    auto* picture = createMSSprite(*panel, getBoosterImage(booster), {568, 372});
    AdjustScale1(*picture, 80);
    addBoosterStock(*picture, booster, {picture->size().w, 28});

    auto* take = createMSSprite(*panel, "YesSmallButton.png", {576, 236});
    popsIn(*take);
    // Decided when the popup opens; the button keeps its job even if the stock changes later.
    if (getBooster(booster) > 0) {
        addLabel(*take, "Use", {72, 45}, caption(80, {take->size().w - 30, 50}, green));
        onTap(*take, {}, [this] { use(); });
    } else {
        auto* diamond = createMSSprite(*take, "New_BoostBuyIcon.png", {42, take->size().h / 2});
        diamond->scale = {.9f, .9f};
        addPlainLabel(*take, std::to_string(boosterKind(booster).suggestedPrice), {102, 47},
                      caption(80, {62, 50}, green));
        onTap(*take, {}, [this, diamond] { buy(*diamond); });
    }
    Popup::ShowPopup();
}

void BoosterHelp::buy(const Node& diamond) {
    if (!purse::pay(RewardDiamonds, boosterKind(booster_).suggestedPrice, diamond)) {
        openOver<InsufficientScreen>(*this, RewardDiamonds);  // on the hub, the start popup would hide it
        return;
    }
    addBooster(booster_, 1);
    // addBooster comes first, so the booster has been added when use passes it on half a second
    // later.
    later(.5f, [this] { use(); });
}

void BoosterHelp::use() {
    // The cast gives null for a parent that isn't a TakesSuggestion. The stock isn't lowered in
    // this method.
    if (auto* screen = dynamic_cast<TakesSuggestion*>(parent())) screen->PowerSelection(booster_);
    HidePopup();
}

}  // namespace

void openBoosterHelp(Node& over, int booster) { openOver<BoosterHelp>(over, booster)->setZ(1000); }

}  // namespace game
