// The first page of the start popup.
#pragma once
#include "screens/start_popup/button_grid.h"
#include "screens/start_popup/level_detail.h"

namespace game {

// All levels of the truck as a list with key boxes, and beside it the one to play. Instead of a level that is
// done it shows where to look for more.
class LevelsPage : public StartPage {
public:
    using StartPage::StartPage;
    bool init() override;
    void refresh();  // back to the level that is played next

private:
    void addExtraJob();
    void showLevels();
    void createLevelBTNs();
    void addLevel(int number);
    void addKeys(Button&, const LevelProgress&);
    void enableGlow(int number);

    void LevelThumbPressed(int number);
    void RefreshLevelRightSide();
    void showExtraJob(bool);

    void addKeyBox(Button&);
    void showKeyCount(int keys);
    void flyKey(int number);
    void keyBoxReady();
    void tapKeyBox();
    void openKeyBox();

    TruckLevels levels_;
    ButtonGrid* list_ = nullptr;
    LevelDetail* detail_ = nullptr;
    Layer* extraJob_ = nullptr;
    MSSprite* keyBox_ = nullptr;  // the animated part of its button; null: no box bars the way
    Label* keyCount_ = nullptr;
    Ref<Node> flyingKey_;  // starts the box when it gets there
};

}  // namespace game
