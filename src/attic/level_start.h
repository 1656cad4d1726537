// The popup that led from the hub into a level before the truck's start popup did.
#pragma once
#include "rewards/booster_help.h"
#include "ui/popup.h"

namespace game {

class BoosterChoice;

constexpr int LevelStartPopupTag = 59899;

// Sets up the sub-level that the level globals name, and shows what it asks for. The player may choose
// boosters, look into the recipe book, upgrade his kitchen, and play. What is new to him is pointed at, and
// after a lost level something that helps is offered first.
class LevelStartScreen : public Popup, public TakesSuggestion {
public:
    bool init() override;
    void update(float) override;
    void open();       // shows it, or first what helps
    void ShowPopup();  // also when the upgrade screen that was opened from here closes
    void PowerSelection(int booster) override;

private:
    void addStars();
    void addGoals();
    void addShelf();
    void addBooster(int booster);
    void addArrow(float x, float percent);
    void addLocks();
    void addButtons();

    void choose(BoosterChoice&);
    void openBook();
    void openUpgrades();
    void play();
    void NavigateToPlayarea();

    void showMoreBoosters();
    void teach(const Node& button, const char* text);
    void endLesson();
    void offerHelp();

    ScrollView* list_ = nullptr;
    std::vector<BoosterChoice*> shelf_;
    MSSprite *book_ = nullptr, *upgrade_ = nullptr;
};

void openLevelStart(Node& hub);

Vec2 getBoosterPosition(int booster);  // of its picture in a box of its own

}  // namespace game
