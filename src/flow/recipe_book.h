// The book of all dishes that the player has learned in a truck.
#pragma once
#include <vector>

#include "ui/popup.h"

namespace game {

class WalkThroughHint;

// A list of dishes, and beside it how the chosen one is made. Outside of a kitchen it can also be practised.
class RecipeList : public Popup {
public:
    bool init() override;
    void ShowPopup();

private:
    void addRecipes(const std::vector<int>& dishes);
    void RecipeSelected(Button&);
    void turnPage(int dish);
    void practise();
    void teachPractice();

    std::vector<Button*> recipes_;  // their tags are the dishes
    int selected_ = 0;
    MSSprite *drawing_ = nullptr, *practice_ = nullptr;
    Label* name_ = nullptr;
    WalkThroughHint* lesson_ = nullptr;
};

void openRecipeBook(Node& over);                  // the top panel of a kitchen, or the hub
MSSprite* addRecipeButton(Node& panel, Vec2 at);  // the icon that leads to it

}  // namespace game
