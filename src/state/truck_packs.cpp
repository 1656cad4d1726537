// The names of the files that a truck's pictures come in.
#include "state/truck_packs.h"

#include <algorithm>

#include "state/settings.h"
#include "state/truck_list.h"
#include "state/truck_table.h"

namespace game {

// Builds the sheet names of a truck from its pack entry, and from them the list of files to fetch,
// the check whether they are here and the loading. An unknown truck gets an entry with three
// sheets. Nothing is remembered between calls, so files that have just arrived count at once.
static Pack packOf(int number) { return truck(number) ? truck(number)->pack : Pack{.FileNumber = 3}; }

static std::vector<std::string> sheets(int truck) {
    const Pack pack = packOf(truck);
    std::vector<std::string> names;
    for (int sheet = 1; sheet <= pack.FileNumber; ++sheet)
        names.push_back(key(pack.sheet, pack.mark, truck, sheet));
    return names;
}

std::vector<std::string> packFiles(int truck) {
    if (truck < 1 || packOf(truck).isInTheGame) return {};
    std::vector<std::string> files;
    for (const std::string& name : sheets(truck))
        files.insert(files.end(), {name + ".plist", name + ".pvr.z"});
    return files;
}

// An empty list counts as downloaded, which covers packs that come with the game. A single missing
// file makes the whole pack missing.
bool isTruckDownloaded(int truck) {
    return std::ranges::all_of(packFiles(truck),
                               [](const std::string& file) { return eng::stage().files().exists(file); });
}

std::string getZipFileName(int truck) { return key("%sTruckResources%d.zip", packOf(truck).mark, truck); }

float getTruckDownloadSize(int truck) { return packOf(truck).FileSize; }

float getTruckDownloadSize() {
    float megabytes = 0;
    for (int truck = 1; truck <= TotalTruckInGame; ++truck)
        if (!isTruckDownloaded(truck)) megabytes += getTruckDownloadSize(truck);
    return megabytes;
}

void loadSpriteSheet(int truck) {
    // Loads the sheets of the truck it borrows from first. 0 ends the chain, so these entries must
    // never lead in a circle.
    if (const int other = packOf(truck).alsoUses) loadSpriteSheet(other);
    for (const std::string& name : sheets(truck))
        if (const std::string sheet = name + ".plist"; eng::stage().files().exists(sheet))
            eng::stage().art().loadSheet(sheet);
}

}  // namespace game
