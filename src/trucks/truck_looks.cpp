/*
 * Finds a truck's folder by the number at the start of its name and hands it to the stage's art,
 * which takes its looks from there.
 */
#include "trucks/truck_looks.h"

#include "engine/format.h"
#include "engine/stage.h"

namespace game {

static std::filesystem::path folderOf(int truck) {
    // Truck 43 gives "t43_", which matches t43_fathers_day, and truck 5 gives "t05_". The
    // underscore keeps t10_ from matching a folder that starts with t100_.
    const std::string start = eng::format("t%02d_", truck);
    // With an error code to fill, opening a missing TRUCKS folder doesn't throw: the loop runs
    // zero times and the result is an empty path, the same as for a truck without a folder.
    std::error_code missing;
    for (const auto& entry : std::filesystem::directory_iterator(TRUCKS, missing))
        if (entry.path().filename().string().starts_with(start)) return entry.path();
    return {};
}

void useLooksOf(int truck) { eng::stage().art().useLooks(folderOf(truck)); }

}  // namespace game
