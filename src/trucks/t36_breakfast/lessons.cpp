/*
 * Decides, before a customer comes in, whether the player must first be shown something, and opens
 * that lesson as a hint layer over the kitchen. beforeCustomer picks at most one lesson, going by
 * the shared hint, level and arrivals state and by which pages were seen. Lessons that need an
 * empty kitchen stop the customers and hold the next one back; the two that point at a customer
 * let the base class go on. The dustbin lesson lasts until dustbinUsed clears its flag and starts
 * the customers again, and the patience page halts the customers' progress until PatienceHintOver.
 */
#include "trucks/t36_breakfast/lessons.h"

#include "play/character.h"
#include "play/chef.h"
#include "play/cooking_place.h"
#include "play/pa_top_panel.h"
#include "play/walk_through_hint.h"
#include "state/keys.h"
#include "state/settings.h"
#include "ui/text.h"

namespace game {

using Page = WalkThroughHint::Page;

// A place number and a dish number from this truck's kitchen table. They must name a cooking place
// there and a dish it makes, as teachDustbin casts the one and puts the other into it.
static constexpr int fryer = 17, donut = 503;

// The same step can belong to an ordinary lesson at the fryer, so the flag has to tell the two
// apart.
std::string FoodTruck36::getHintText(int step) const {
    if (step == fryer && hint.isDustbinHint) return MultiLanguage("Tap On The Fryer To Take Burn Item");
    return FoodTruckBase::getHintText(step);
}

// One at a time, and none while a dish is taught or practised. Some keep everybody out, others need somebody
// to point at.
bool FoodTruck36::beforeCustomer() {
    const auto due = [](Page page, int inLevel) {
        return level.WhichLevel == inLevel && !WalkThroughHint::wasSeen(page);
    };
    if (hint.isHintAvailable || level.isPractise) return true;
    if (hint.isDustbinHint) return teachDustbin(), false;
    if (due(Page::Target, 6)) return explainTarget(), false;
    // Goes by the size of the hand and not by the level: with a capacity of 2 the page is passed
    // over, with 3 or more it opens unless it was seen.
    if (chef->hand().capacity > 2 && !WalkThroughHint::wasSeen(Page::ChefHand)) return explainHands(), false;
    // The two pages below need a customer, so they wait until customers may come. They do not
    // return, because the base class must still run to let him in. Their levels differ, so one
    // call opens one of them at most.
    if (!arrivals.isCustReadyGL) return true;
    if (due(Page::RecipePanel, 3)) explainRecipes();
    if (due(Page::Patience, 4)) explainPatience();
    return FoodTruckBase::beforeCustomer();
}

// ---- The dustbin, with a burnt donut to throw away ----

void FoodTruck36::teachDustbin() {
    // Customers stop before the donut is put in. The hint then leads through two steps in order,
    // the fryer first and the dustbin second. The cast is unchecked and holds only while that
    // number belongs to a CookingPlace.
    stopCustomers();
    static_cast<CookingPlace*>(spot(fryer))->putReady(donut, true);
    openHintLayer({fryer, DustbinStep})->ShowHint();
}

void FoodTruck36::dustbinUsed() {
    // Throwing something away outside the lesson changes nothing here.
    if (!hint.isDustbinHint) return;
    // Cleared before the customers start again, otherwise beforeCustomer would teach the dustbin
    // anew. isCustReadyGL is set before they start for the same reason: while it is false,
    // beforeCustomer returns ahead of the recipe and patience pages.
    hint.isDustbinHint = false;
    removeTag(HintLayerTag);
    setBool(keys::dustbinTaught, true);
    topPanel->ActivateTopPanel();
    arrivals.isCustReadyGL = true;
    startCustomers();
}

// ---- Pages ----

WalkThroughHint& FoodTruck36::openPage(Page page) {
    // The step list is empty, since a page explains and leads through no places. The page is set
    // before the caller shows or schedules anything on the layer.
    WalkThroughHint* layer = openHintLayer({});
    layer->page = page;
    return *layer;
}

void FoodTruck36::explainTarget() {
    stopCustomers();
    // The icon's middle is given in its own coordinates, so it goes through world coordinates into
    // those of the truck, where the hint is placed.
    const Node& icon = *topPanel->goalIcon;
    openPage(Page::Target)
        .ShowOneHint(.6f, .6f, "Achieve your goal by serving maximum number of dishes.",
                     fromWorld(icon.toWorld(icon.size().middle())), {608, 260});
}

void FoodTruck36::explainHands() {
    stopCustomers();
    // {0, 200} is measured from the chef, so the hint points above him wherever he stands.
    openPage(Page::ChefHand)
        .ShowOneHint(1, 1, "From Now Chef Can Hold 4 Items In Hand", fromWorld(chef->toWorld({0, 200})), {});
}

// The kitchen stands still; only the customer who is pointed at comes in, and then the page opens.
void FoodTruck36::explainRecipes() {
    // The wait of 1.5 gives the customer time to come in. The sequence runs on the very page its
    // lambda refers to, so that reference is used while the page is still there.
    topPanel->PauseAllActivity();
    WalkThroughHint& page = openPage(Page::RecipePanel);
    page.run(seq(wait(1.5f), call([this, &page] {
                     topPanel->setTPRHintDirect(donut);
                     page.ShowOneHint(
                         2.2f, .3f, "Recipes are displayed here. Also You can tap on customer to see recipe.",
                         {257, 605 + frame.HeightAdjust}, {250, 365});
                 })));
}

void FoodTruck36::explainPatience() {
    topPanel->PauseAllActivity();
    WalkThroughHint& page = openPage(Page::Patience);
    page.run(seq(wait(1.5f), call([this, &page] {
                     page.ShowOneHint(1.1f, 1.2f, "Customers will leave if their patience runs out!",
                                      getHintPosition(ServeStep), {});
                 }),
                 wait(1), call([this] {
                     // This comes at 2.5, one second after the page opens. The customers are
                     // looked up then and not at the start, so whoever came in meanwhile is halted
                     // too.
                     for (Character* customer : customers()) customer->PauseProgress();
                 })));
}

// Undoes the pause from explainPatience; without it the customers' progress would stand still
// after the page is closed.
void FoodTruck36::PatienceHintOver() {
    for (Character* customer : customers()) customer->startProgress();
}

}  // namespace game
