// How a kitchen teaches its dishes, and announces a new storage plate.
#include "play/character.h"
#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "play/step_texts.h"
#include "play/walk_through_hint.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_progress.h"

namespace game {

WalkThroughHint* FoodTruckBase::hintLayer() const {
    return dynamic_cast<WalkThroughHint*>(tagged(HintLayerTag));
}

// A layer that is already open comes back as it is, and the new steps are ignored. A fresh one
// stays dark until nextHintStep or a single hint lights it.
WalkThroughHint* FoodTruckBase::openHintLayer(const std::vector<int>& steps) {
    if (hintLayer()) return hintLayer();
    auto* layer = create<WalkThroughHint>();
    add(layer, 10001, HintLayerTag);
    layer->CreateHintFor(steps);
    layer->HideHint();
    return layer;
}

// A flag alone isn't enough: without the layer there is no step to wait for, and taps work as
// usual.
bool FoodTruckBase::lessonRuns() const { return (hint.isHintAvailable || hint.isDustbinHint) && hintLayer(); }

// Ask only when the tap would otherwise succeed, since a match hides the hint. A wrong step
// changes nothing, and the lesson goes on waiting.
bool FoodTruckBase::lessonTakes(int step) {
    if (!lessonRuns()) return true;
    if (hintLayer()->getCurrentHint() != step) return false;
    hintLayer()->HideHint();
    return true;
}

void FoodTruckBase::nextHintStep() {
    if (lessonRuns()) hintLayer()->ShowHint();
}

// One customer comes for the dish that is taught, and nobody else before he is served.
void FoodTruckBase::startLesson() {
    const auto steps = getHintActivitySteps(hint.SelectedHintActivity);
    if (steps.empty()) return endWalkThrough(false);  // nothing to teach: play on
    // This cancels the very schedule that called, so the lesson starts once. callGenerateCust
    // still goes on to createCustomerGL in the same turn, which lets in the one customer.
    stopCustomers();
    openHintLayer(steps);
    isNoBurning = true;
}

void FoodTruckBase::dropLesson() {
    removeTag(HintLayerTag);
    hint.isHintAvailable = false;
}

void FoodTruckBase::endWalkThrough(bool served) {
    // Must come before decideBurning, which would still see a lesson and keep food from burning.
    dropLesson();
    decideBurning();
    topPanel->ActivateTopPanel();
    startCustomers();
    for (Character* customer : customers())
        if (customer->state() == Character::State::Waiting) customer->startProgress();
    // Spares the player the wait for the regular entry interval; after a lesson that wasn't served
    // the next customer may come at once.
    run(seq(wait(served ? table_.nextCustomerAfterLesson : 0), call([] { arrivals.isCustReadyGL = true; })));
    // dropLesson leaves SelectedHintActivity alone, so the dish is still known here.
    if (served) setTaught(table_.truck, hint.SelectedHintActivity, true);
}

void FoodTruckBase::ResumeGameAfterTimeoutHint() { endWalkThrough(false); }

// ---- The steps ----

std::vector<int> FoodTruckBase::lessonFor(int item) const {
    // The first station with an answer wins, in tap order.
    for (auto& station : stations_)
        if (auto steps = station->lessonFor(item); !steps.empty()) return steps;
    return {};
}

// A lesson written in the table is taken whole, so it must bring its own serving step. Otherwise
// the steps come from the stations and ServeStep is added; an empty list stays empty, which
// startLesson takes as nothing to teach.
std::vector<int> FoodTruckBase::getHintActivitySteps(int dish) const {
    const auto own = std::ranges::find(table_.lessons, dish, &LessonRow::dish);
    if (own != table_.lessons.end()) return own->steps;
    auto steps = lessonFor(dish);
    if (!steps.empty()) steps.push_back(ServeStep);
    return steps;
}

Vec2 FoodTruckBase::getHintPosition(int step) const {
    const auto here = [this](Vec2 inPlayLayer) { return fromWorld(playLayer->toWorld(inPlayLayer)); };
    if (step == ServeStep) {
        const auto waiting = customers();
        // Customers are sorted by tag, so this is the lowest one, not the nearest. One standing at
        // 290, 528 gets the finger at 300, 458, before the change to this layer's space.
        return waiting.empty() ? Vec2{} : here(waiting.front()->pos + Vec2{10, -70});
    }
    for (const Spot* spot : spots())
        if (spot->lessonStep == step) return here(spot->finger());
    return {};
}

std::string FoodTruckBase::getHintText(int step) const { return stepText(table_, step); }

// ---- New storage plates ----

// While the page stands, nobody new comes in.
bool FoodTruckBase::beforeCustomer() {
    // Not ready means true without any announcement; callGenerateCust checks the flag itself.
    // Otherwise none_of stops at the first plate announced, so one turn opens at most one page.
    return !arrivals.isCustReadyGL ||
           std::ranges::none_of(table_.storageHintSteps, [this](int step) { return announceStorage(step); });
}

static int plateId(const KitchenTable& table, int step) {
    // The step is the index into the first plates row, and at() throws if the table names a step
    // without a plate. A kitchen without such a row gives 0.
    for (const StationRow& row : table.stations)
        if (auto* storage = std::get_if<PlatesRow>(&row)) return storage->plates.at(size_t(step)).id;
    return 0;
}

// Once for each plate, in the level that brings it.
bool FoodTruckBase::announceStorage(int step) {
    const std::string done = keys::storageAnnounced(table_.truck, step);
    const int opens = getMachineUnlockLevel(table_.truck, getStoragePlace(table_.truck), step);
    const Spot* plate = spot(plateId(table_, step));
    // A locked plate has no spot, and a lesson has the hint layer for itself. Nothing is stored on
    // this way out, so the question comes up again at a later turn.
    if (hint.isHintAvailable || !plate || opens != level.WhichLevel || getBool(done)) return false;
    topPanel->PauseAllActivity();
    auto* layer = openHintLayer({});
    layer->page = WalkThroughHint::Page::Storage;
    // A finger point in the row is in the play layer's space, the middle of the plate in the
    // plate's own; both go through world space to this layer.
    layer->ShowSingleHint(.3f, .3f, "Storage Space Unlocked",
                          fromWorld(plate->row.finger == Off ? plate->toWorld(plate->size().middle())
                                                             : playLayer->toWorld(plate->row.finger)));
    setBool(done, true);
    return true;
}

}  // namespace game
