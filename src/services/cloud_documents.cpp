/*
 * Builds, for each cloud document, the list of setting keys it carries and the range of each
 * value. The same plans serve both directions: filled reads the stored values for a write, and
 * planNamed finds the plan for a document that arrived, so that its values can be cut to range and
 * merged.
 */
#include "services/cloud_documents.h"

#include "state/achievements.h"
#include "state/boosters.h"
#include "state/keys.h"
#include "state/kitchen_items.h"
#include "state/truck_progress.h"

namespace game {

std::vector<std::string> DocumentPlan::keyNames() const {
    std::vector<std::string> names;
    for (const CloudKey& one : keys) names.push_back(one.name);
    return names;
}

// Names and values are two parallel lists, matched by position. Both are made by walking keys in
// the same order.
CloudDocument DocumentPlan::filled() const {
    CloudDocument document{name, keyNames()};
    for (const CloudKey& one : keys) document.values.push_back(getInt(one.name));
    return document;
}

DocumentPlan globalPlan() {
    std::vector<CloudKey> list{{keys::coins, 0, plenty},
                               {keys::diamonds, 0, plenty},
                               {keys::energy, 0, plenty},
                               {keys::difficulty, 0, 1},
                               {keys::openTrucks, 0, TotalTruckInGame}};
    for (const BoosterKind& kind : boosterKinds) list.push_back({keys::boosters(kind.id), 0, plenty});
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) list.push_back({keys::truckOpen(truck), 0, 1});
    return {keys::globalDocument, 0, std::move(list)};
}

// The length follows the truck: with 40 levels there are 2 keys, 40 stars, one for each recipe and
// machine, two for each achievement place and 40 key states.
DocumentPlan truckPlan(int truck) {
    const int levels = getTruckLevel(truck);
    std::vector<CloudKey> list{{keys::truckOpen(truck), 0, 1},
                               {keys::reachedLevel(truck), 1, levels, CloudKey::ReachedLevel}};
    // Both ends are included; a last below the first adds nothing.
    const auto addItems = [&](int first, int last) {
        for (int item = first; item <= last; ++item)
            list.push_back({keys::itemLevel(truck, item), -1, 4, CloudKey::ItemLevel});
    };
    for (int number = 1; number <= levels; ++number) list.push_back({keys::stars(truck, number), 0, 3});
    addItems(getStartRecipeIndex(truck), getEndRecipeIndex(truck));
    addItems(getStartMachineIndex(truck), getEndMachineIndex(truck));
    for (int id = 0; id < achievementPlaces; ++id) {
        list.push_back({keys::achievementClaimed(truck, id), 0, 1});
        list.push_back({keys::achievementProgress(truck, id), 0, plenty});
    }
    // The range relies on NoKey being the lowest state and KeyShown the highest. As the merge
    // keeps the larger value, the cloud can only move a state upwards.
    for (int number = 1; number <= levels; ++number)
        list.push_back({keys::keyState(truck, number), NoKey, KeyShown});
    return {keys::truckDocument(truck), truck, std::move(list)};
}

DocumentPlan scorePlan(int truck) { return {keys::scoreDocument(truck), truck}; }

// Compares with names made by the same functions that name the plans, so no name has to be taken
// apart. An unknown name gives nullopt.
std::optional<DocumentPlan> planNamed(const std::string& document) {
    if (document == keys::globalDocument) return globalPlan();
    for (int truck = 1; truck <= TotalTruckInGame; ++truck) {
        if (document == keys::truckDocument(truck)) return truckPlan(truck);
        if (document == keys::scoreDocument(truck)) return scorePlan(truck);
    }
    return std::nullopt;
}

}  // namespace game
