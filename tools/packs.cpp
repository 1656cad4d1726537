// Writes the packs of all trucks that have a kitchen, so that the player can go there. They are empty: the
// pictures are stand-ins. The build calls it with the folder where the game looks for them.
#include <cstdio>
#include <filesystem>
#include <fstream>

#include "state/globals.h"
#include "state/truck_packs.h"
#include "trucks/trucks.h"

int main(int count, char** arguments) {
    if (count != 2) return std::fputs("packs FOLDER\n", stderr), 2;
    const std::filesystem::path folder = arguments[1];
    for (int truck = 1; truck <= game::TotalTruckInGame; ++truck) {
        if (!game::hasKitchen(truck)) continue;
        for (const std::string& file : game::packFiles(truck))
            if (!(std::ofstream(folder / file) << "<plist><dict></dict></plist>\n")) return 1;
    }
}
