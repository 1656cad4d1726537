#include "screens/pause_popup.h"

#include <array>

#include "flow/level_complete.h"
#include "flow/level_result.h"
#include "play/pa_top_panel.h"
#include "shell/platform_shell.h"
#include "state/boosters.h"
#include "state/settings.h"
#include "ui/doors.h"
#include "ui/popup.h"

namespace game {

namespace {

constexpr Rgb brown{175, 95, 37}, grey{166, 166, 166};

// Boosters chosen here are paid when the game goes on, and then they work at once.
class ExitScreen : public Popup {
public:
    bool init() override;
    void ShowPopup();
    void HidePopup() override;
    void update(float) override { refreshCounter(); }  // the booster store may have opened over this popup

private:
    struct Slot {
        int booster = 0;
        MSSprite *icon = nullptr, *tick = nullptr;
        Label* count = nullptr;
        bool chosen = false;
    };
    void addAnswers();
    void addSlot(Node& box, int index);
    void refreshCounter();
    void tap(Slot&);
    static void mark(const Slot&, bool chosen);
    void resume();
    void leave();
    PATopPanel* topPanel() const { return dynamic_cast<PATopPanel*>(parent()); }

    std::array<Slot, 3> slots_{{{NoBurning}, {DoubleTips}, {ZeroCookingTime}}};
};

bool ExitScreen::init() {
    shell().Show_Banner();
    auto* box = createMSSprite(*panel, "NEW_ExitPopup.png", {568, 383});
    addLabel(*box, "Exit", {227, 290}, heading(50, {180, 60}));
    const auto line = [box](const char* text, Vec2 at, float size, Size room) {
        addLabel(*box, text, at, {.font = Latinotype, .size = size, .colour = brown, .box = room});
    };
    line("Want to Exit The Game?", {227, 236}, 40, {300, 40});
    line("You Will Lose The Grocery!", {220, 200}, 30, {260, 35});
    line("Boosters", {218, 171}, 30, {150, 30});
    addAnswers();
    for (int i = 0; i < 3; ++i) addSlot(*box, i);
    updates(true);
    return true;
}

void ExitScreen::addAnswers() {
    auto* no = button("NEW_ExitNo.png", {666, 231}, {}, [this] { resume(); });
    const auto [width, height] = no->size();
    addLabel(*no, "Continue", no->size().middle(), caption(40, {width - 50, height - 25}, {1, 89, 216}));
    auto* yes = button("NEW_ExitYes.png", {468, 232}, {}, [this] { leave(); });
    addLabel(*yes, "Yes", yes->size().middle() - Vec2{0, 10}, caption(40, yes->size(), {3, 115, 20}));

    auto* book = button("NewTheme_Start_RecipeIcon.png", {238, 362}, {}, [this] {
        if (topPanel()) topPanel()->OpenRecipeList();
    });
    createMSSprite(*book, "RecipeCommonButtonRays.png", book->size().middle(), -1)
        ->run(forever(turnBy(1, 50)));
}

// ---- The shelf ----

void ExitScreen::addSlot(Node& box, int index) {
    Slot& slot = slots_[size_t(index)];
    slot.icon = createMSSprite(box, getBoosterImage(slot.booster), {90 + 130 * float(index), 115});
    const float width = slot.icon->size().w;
    auto* badge = createMSSprite(*slot.icon, "NewTheme_Start_Upgrade_5.png", {width - 20, 20});
    slot.count = addPlainLabel(*badge, "", badge->size().middle() + Vec2{-2, 4},
                               {.font = RoundedArial, .size = 20, .box = {20, 20}, .bold = true});
    slot.tick = createMSSprite(*slot.icon, "LC_RightSign.png", {width / 2, 20}, 100);

    const bool worksAlready = getBoosterSelectedFromStartUp(slot.booster);
    mark(slot, worksAlready);
    if (!worksAlready) onTap(*slot.icon, {.after = 0}, [this, &slot] { tap(slot); });
}

void ExitScreen::refreshCounter() {
    for (const Slot& slot : slots_) slot.count->set(format("%d", getBooster(slot.booster)));
}

void ExitScreen::mark(const Slot& slot, bool chosen) {
    slot.tick->visible = chosen;
    slot.icon->colour = chosen ? grey : Rgb{};
}

void ExitScreen::tap(Slot& slot) {
    if (!slot.chosen && getBooster(slot.booster) < 1) return doors.boosterStore(*this);
    slot.chosen = !slot.chosen;
    mark(slot, slot.chosen);
}

// ---- The answers ----

void ExitScreen::ShowPopup() {
    stage().audio().pauseMusic();
    stage().audio().pauseAll();
    frame.isPauseScreeenOpen = true;
    Popup::ShowPopup();
}

void ExitScreen::HidePopup() {
    frame.isGameInBackground = frame.isPauseScreeenOpen = false;
    Popup::HidePopup();
}

void ExitScreen::resume() {
    shell().Hide_Banner();
    stage().audio().resumeMusic();
    stage().audio().resumeAll();
    bool anyChosen = false;
    for (const Slot& slot : slots_) {
        if (!slot.chosen) continue;
        decBooster(slot.booster, 1);
        setBoosterSelectedFromStartUp(slot.booster, true);
        anyChosen = true;
    }
    if (auto* bar = topPanel()) {
        if (anyChosen) bar->PauseBoosterSelectCallBack();
        bar->ResumeAllActivity();
    }
    HidePopup();
}

// The hub opens the truck's start popup again.
void ExitScreen::leave() {
    DisableTouch();
    shell().Hide_Banner();
    payEnergyForLoss();
    setInt("isUnlockEffect", 1);
    frame.isPauseScreeenOpen = false;
    stage().audio().stopAll();
    stage().audio().resumeMusic();
    backToHub(.3f);
}

}  // namespace

void openPausePopup(Node& panel) { openOver<ExitScreen>(panel)->setZ(1000); }

}  // namespace game
