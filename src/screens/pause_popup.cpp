/*
 * Pauses the sound when it opens over a kitchen's top panel, then either resumes the level or
 * gives it up. Boosters toggled on its shelf cost nothing until the player continues; leaving
 * charges energy instead and goes back to the hub. Both ways out undo the banner, the paused music
 * and the shared pause flag, so a new way out has to do so too.
 */
#include "screens/pause_popup.h"

#include "flow/level_complete.h"
#include "flow/level_result.h"
#include "flow/recipe_book.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "services/more_games.h"
#include "shell/platform_shell.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "ui/booster_choice.h"
#include "ui/popup.h"

namespace game {

namespace {

constexpr Rgb brown{175, 95, 37};

// Boosters chosen here are paid when the game goes on, and then they work at once.
class ExitScreen : public Popup {
public:
    ExitScreen() : Popup({.tells = Tells::Banner}) {}
    bool init() override;
    void ShowPopup();
    void HidePopup() override;

private:
    void addAnswers();
    void addShelf(Node& box);
    void resume();
    void leave();
    // The parent must be the top panel: a cast to a reference throws if it is anything else.
    PATopPanel& topPanel() const { return dynamic_cast<PATopPanel&>(*parent()); }

    std::vector<BoosterChoice*> shelf_;
};

bool ExitScreen::init() {
    auto* box = createMSSprite(*panel, "NEW_ExitPopup.png", {568, 383});
    addLabel(*box, "Exit", {227, 290}, heading(50, {180, 60}));
    const auto line = [box](const char* text, Vec2 at, float size, Size room) {
        addLabel(*box, text, at, {.font = Latinotype, .size = size, .colour = brown, .box = room});
    };
    line("Want to Exit The Game?", {227, 236}, 40, {300, 40});
    line("You Will Lose The Grocery!", {220, 200}, 30, {260, 35});
    line("Boosters", {218, 171}, 30, {150, 30});
    addAnswers();
    addShelf(*box);
    addMoreGames(*this, 70);
    return true;
}

void ExitScreen::addAnswers() {
    auto* no = button("NEW_ExitNo.png", {666, 231}, {}, [this] { resume(); });
    const auto [width, height] = no->size();
    addLabel(*no, "Continue", no->size().middle(), caption(40, {width - 50, height - 25}, {1, 89, 216}));
    auto* yes = button("NEW_ExitYes.png", {468, 232}, {}, [this] { leave(); });
    addLabel(*yes, "Yes", yes->size().middle() - Vec2{0, 10}, caption(40, yes->size(), {3, 115, 20}));

    onTap(*addRecipeButton(*panel, {238, 362}), {}, [this] { topPanel().OpenRecipeList(); });
}

void ExitScreen::addShelf(Node& box) {
    std::vector<int> offered{NoBurning, DoubleTips, ZeroCookingTime};
    // Practice offers two boosters, a timed level three and an untimed one four.
    if (level.isPractise)
        std::erase(offered, DoubleTips);  // no coin is kept, and nobody else comes
    else if (!FoodTruckBase::running()->topPanel->timed())
        offered.push_back(MoreCustomers);
    constexpr float apart = 104;
    // Centres the row: with three boosters the icons span 2 * 104 = 208, so the first stands at
    // (width - 208) / 2 and the last just as far from the other edge.
    Vec2 at{(box.size().w - apart * float(offered.size() - 1)) / 2, 115};
    for (int booster : offered) {
        auto* icon = createMSSprite(box, getBoosterImage(booster), at);
        auto* choice = create<BoosterChoice>(*icon, booster);
        shelf_.push_back(choice);
        at.x += apart;
        // A booster brought along from the start popup gets its mark but no tap, so it can't be
        // toggled here.
        if (getBoosterSelectedFromStartUp(booster))
            choice->mark(true);  // it works already
        else
            onTap(*icon, {}, [this, choice] { choice->toggle(*this); });
    }
}

// ---- The answers ----

void ExitScreen::ShowPopup() {
    stage().audio().pauseMusic();
    stage().audio().pauseAll();
    frame.isPauseScreeenOpen = true;
    Popup::ShowPopup();
}

void ExitScreen::HidePopup() {
    frame.isPauseScreeenOpen = false;
    Popup::HidePopup();
}

// The chosen boosters are paid first, so that the panel's booster callback finds them paid before
// the kitchen moves again. Hiding comes last, since topPanel() reaches the panel through this
// popup's parent.
void ExitScreen::resume() {
    shell().Hide_Banner();
    stage().audio().resumeMusic();
    stage().audio().resumeAll();
    for (const BoosterChoice* choice : shelf_)
        if (choice->chosen) payForLevel(choice->booster);
    topPanel().PauseBoosterSelectCallBack();
    topPanel().ResumeAllActivity();
    HidePopup();
}

// The hub opens the truck's start popup again.
void ExitScreen::leave() {
    // Touch goes off first, so that no second tap can charge the energy again while the hub is on
    // its way.
    DisableTouch();
    shell().Hide_Banner();
    payEnergyForLoss();
    setInt(keys::reopenTruck, 1);
    // This path doesn't go through HidePopup, so it clears the flag itself.
    frame.isPauseScreeenOpen = false;
    stage().audio().stopAll();
    stage().audio().resumeMusic();
    backToHub(.3f);
}

}  // namespace

void openPausePopup(Node& panel) { openOver<ExitScreen>(panel)->setZ(1000); }

}  // namespace game
