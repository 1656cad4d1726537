// Which settings travel in which cloud document, and what each of them can be.
#pragma once
#include <optional>
#include <string>
#include <vector>

#include "shell/cloud_document.h"

namespace game {

struct CloudKey {
    std::string name;
    int lowest, highest;  // a value from the cloud is cut to this
    enum Kind { Plain, ItemLevel, ReachedLevel } kind = Plain;
};

// One document has what the player owns, and one for each truck how far he has come there. A truck's score
// document has no keys. The order is that of the documents which players have.
struct DocumentPlan {
    std::string name;
    int truck = 0;  // 0: the global one
    std::vector<CloudKey> keys;

    std::vector<std::string> keyNames() const;
    CloudDocument filled() const;  // with what is stored now
};

DocumentPlan globalPlan();
DocumentPlan truckPlan(int truck);
DocumentPlan scorePlan(int truck);
std::optional<DocumentPlan> planNamed(const std::string& document);

}  // namespace game
