// The names of the files that a truck's pictures come in.
#include "state/truck_packs.h"

#include <algorithm>
#include <array>

#include "state/settings.h"
#include "state/truck_list.h"

namespace game {

// By truck number. Trucks 1 and 36 come with the game.
// clang-format off
static constexpr std::array<float, TotalTruckInGame + 1> FileSize{  // megabytes
    0,
    0,   3.4, 6.0, 3.4, 3.6, 2.6, 2.2, 2.0, 2.3, 1.6,  //  1
    1.8, 2.1, 2.1, 1.8, 2.3, 4.2, 3.3, 1.9, 2.0, 2.5,  // 11
    3.0, 2.8, 2.1, 2.7, 2.6, 2.6, 4.1, 2.4, 3.3, 2.6,  // 21
    3.5, 2.8, 4.1, 5.4, 3.1, 0,   2.8, 2.0, 2.4, 1.9,  // 31
    3.4, 2.1, 2.3,                                     // 41
};
static constexpr std::array<int, TotalTruckInGame + 1> FileNumber{  // sprite sheets
    0,
    1, 2, 2, 2, 2, 2, 2, 2, 2, 2,  //  1
    2, 2, 2, 1, 1, 1, 2, 1, 1, 2,  // 11
    2, 2, 2, 2, 2, 1, 1, 2, 2, 2,  // 21
    2, 1, 1, 3, 2, 2, 2, 2, 2, 2,  // 31
    2, 2, 2,                       // 41
};
// clang-format on

// Redrawn trucks carry a mark in front of their file names.
static const char* mark(int truck) {
    constexpr std::array newest{16, 26, 27, 28, 31, 32, 33};
    if (std::ranges::count(newest, truck)) return "NEW2_";
    return (truck >= 6 && truck <= 30) || truck == 35 ? "NEW" : "";
}

static std::vector<std::string> sheets(int truck) {
    if (truck == 1) return {"Truck1"};
    std::vector<std::string> names;
    const int count = truck <= TotalTruckInGame ? FileNumber[size_t(truck)] : 3;
    for (int sheet = 1; sheet <= count; ++sheet)
        names.push_back(key(truck == 2 ? "%sTruck%d-%d" : "%sTruck%dPack-%d", mark(truck), truck, sheet));
    return names;
}

std::vector<std::string> packFiles(int truck) {
    if (truck <= 1) return {};
    std::vector<std::string> files;
    for (const std::string& name : sheets(truck))
        files.insert(files.end(), {name + ".plist", name + ".pvr.z"});
    return files;
}

bool isTruckDownloaded(int truck) {
    return std::ranges::all_of(packFiles(truck),
                               [](const std::string& file) { return eng::stage().files().exists(file); });
}

std::string getZipFileName(int truck) { return key("%sTruckResources%d.zip", mark(truck), truck); }

float getTruckDownloadSize(int truck) { return FileSize.at(size_t(truck)); }

float getTruckDownloadSize() {
    float megabytes = 0;
    for (int truck = 1; truck <= TotalTruckInGame; ++truck)
        if (!isTruckDownloaded(truck)) megabytes += getTruckDownloadSize(truck);
    return megabytes;
}

void loadSpriteSheet(int truck) {
    if (truck == 3) loadSpriteSheet(1);  // it uses some of the first one's pictures
    for (const std::string& name : sheets(truck))
        if (const std::string sheet = name + ".plist"; eng::stage().files().exists(sheet))
            eng::stage().art().loadSheet(sheet);
}

}  // namespace game
