/*
 * Shows the learned dishes as a list on the left and the chosen one on the right. init fills the
 * list and opens the first dish through turnPage; ShowPopup then decides whether practice is
 * offered. The chosen dish is kept in selected_, where 0 means none, and both the taps and the
 * practice button rely on it.
 */
#include "flow/recipe_book.h"

#include "flow/practice.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "state/kitchen_items.h"
#include "state/settings.h"
#include "state/truck_lookups.h"
#include "ui/recipe_picture.h"

namespace game {

static std::vector<int> learnedDishes() {
    const Truck& running = runningTruck();
    std::vector<int> learned;
    for (const Dish& dish : running.dishes)
        if (running.hasDish(dish.id) && dish.isOrdered() && !isRecipeRemoved(running.number, dish.id) &&
            getItemLevel(running.number, dish.id) >= 1)
            learned.push_back(dish.id);
    return learned;
}

bool RecipeList::init() {
    auto* book = createMSSprite(*panel, "RecipePopup.png", {569, 348});
    addHeading("MENU", {.at = {568, 534}, .size = 60, .box = {150, 50}, .titleAt = {163, 34}});
    popsIn(*button("Common_CloseNew.png", {883, 525}, {}, [this] { HidePopup(); }));

    name_ =
        addLabel(*book, "Omlet", {372, 312},
                 {.font = Latinotype, .size = 80, .colour = {184, 118, 77}, .box = {300, 60}, .bold = true});
    drawing_ = createMSSprite(*panel, "", {636, 346});
    drawing_->scale = {.85f, .85f};
    practice_ = button("New_PracticeBTN.png", {640, 213}, {}, [this] { practise(); });
    practice_->scale = {.83f, .85f};
    addLabel(*practice_, "Practice", {118, 46}, caption(80, {practice_->size().w - 30, 60}, {0, 79, 9}));
    addRecipes(learnedDishes());
    return true;
}

// ---- The dishes ----

void RecipeList::addRecipes(const std::vector<int>& dishes) {
    auto* back = createMSSprite(*panel, "RecipeFoodListPanel.png", {327, 346});
    auto* list = create<ScrollView>(Size{160, 300});
    list->pos = {-35, 11};
    list->bar = true;
    // Each dish takes 120: five make 600, of which 300 are in view. The buttons stand on their
    // lower edge, so the first is at 500 and the last at 20.
    list->setInner({190, 120 * float(dishes.size())});
    back->add(list);

    float y = list->inner()->size().h - 100;
    for (int dish : dishes) {
        auto* button = create<Button>(getItemImageNameUpgrade(dish, 0));
        button->pos = {100, y};
        button->anchor = {.5f, 0};
        AdjustScale1(*button, 100);
        button->on = [this](Button& tapped, Button::Event event) {
            if (event == Button::Event::Ended) RecipeSelected(tapped);
        };
        // The dish becomes the button's tag, from which RecipeSelected reads it back.
        list->addInner(button, 0, dish);
        recipes_.push_back(button);
        y -= 120;
    }
    if (!dishes.empty()) turnPage(dishes.front());
}

void RecipeList::RecipeSelected(Button& recipe) {
    // A tap on the dish that is already open does nothing, not even for the lesson.
    if (ignoresTaps() || recipe.tag == selected_) return;
    ButtonSound();
    TapEffect(recipe, recipe.scale.x, recipe.scale.y);
    turnPage(recipe.tag);
    if (lesson_) lesson_->pointAt(*practice_, "Tap Here To start Practice");
}

void RecipeList::turnPage(int dish) {
    selected_ = dish;
    const FoodTruckBase* truck = FoodTruckBase::running();
    // Outside of a kitchen no truck is running, and machine 0 is passed.
    showRecipe(*drawing_, getHintImage(dish), dish, truck ? truck->machineFor(dish) : 0);
    name_->set(MultiLanguage(getItemNameUpgrade(dish)));
}

// ---- Practice ----

void RecipeList::ShowPopup() {
    Popup::ShowPopup();
    // Needs a chosen dish, so an empty book offers no practice, and neither does a book opened
    // inside a kitchen.
    practice_->visible = selected_ && !FoodTruckBase::around(*this);
    if (practice_->visible && level.WhichLevel == 6 && !getBool(practiceKnown)) teachPractice();
}

void RecipeList::practise() {
    HidePopup();
    // The choice can still be read after hiding, since removed nodes are freed only at the end of
    // the frame.
    startPractice(selected_);
}

// First to choose another dish, where there is one, and then to practise it.
void RecipeList::teachPractice() {
    add(lesson_ = create<WalkThroughHint>(), 100000);
    lesson_->HideHint();
    dim->run(seq(wait(.3f), call([this] {
                     // It points at the second dish because the first is open already, and tapping
                     // that would not move the lesson on.
                     if (recipes_.size() > 1)
                         lesson_->pointAt(*recipes_[1], "Select Recipe To Practice");
                     else
                         lesson_->pointAt(*practice_, "Tap Here To start Practice");
                 })));
}

void openRecipeBook(Node& over) { openOver<RecipeList>(over)->setZ(100000); }

// Returns a mere picture with rays turning behind it; the caller has to make it react to taps.
MSSprite* addRecipeButton(Node& panel, Vec2 at) {
    auto* book = createMSSprite(panel, "NewTheme_Start_RecipeIcon.png", at);
    createMSSprite(*book, "RecipeCommonButtonRays.png", book->size().middle(), -1)
        ->run(forever(turnBy(1, 50)));
    return book;
}

}  // namespace game
