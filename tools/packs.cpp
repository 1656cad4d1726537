// Writes the trucks' packs. Their files are empty: the pictures are stand-ins. The build calls it with a
// folder, in which it makes three:
//     shipped/   what always comes with the game
//     unpacked/  all trucks, so that the player can go there at once
//     zips/      a zip for each truck, to try the downloads with
#include <zip.h>

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <fstream>

#include "state/truck_packs.h"
#include "state/truck_progress.h"

namespace fs = std::filesystem;

static constexpr std::string_view emptySheet = "<plist><dict></dict></plist>\n";

static bool writeFiles(int truck, const fs::path& folder) {
    fs::create_directories(folder);
    return std::ranges::all_of(game::packFiles(truck), [&](const std::string& file) {
        return bool(std::ofstream(folder / file) << emptySheet);
    });
}

static bool writeZip(int truck, const fs::path& folder) {
    fs::create_directories(folder);
    zip_t* zip = zip_open((folder / game::getZipFileName(truck)).c_str(), ZIP_CREATE | ZIP_TRUNCATE, nullptr);
    const auto add = [zip](const std::string& file) {
        return zip_file_add(zip, file.c_str(),
                            zip_source_buffer(zip, emptySheet.data(), emptySheet.size(), 0), 0) >= 0;
    };
    return zip && std::ranges::all_of(game::packFiles(truck), add) && zip_close(zip) == 0;
}

int main(int count, char** arguments) {
    if (count != 2) return std::fputs("packs FOLDER\n", stderr), 2;
    const fs::path folder = arguments[1];
    if (!writeFiles(game::TruckSequence.front(), folder / "shipped")) return 1;
    for (int truck : game::TruckSequence) {
        if (!writeFiles(truck, folder / "unpacked")) return 1;
        if (!writeZip(truck, folder / "zips")) return 1;
    }
}
