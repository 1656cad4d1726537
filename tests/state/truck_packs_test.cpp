// Which files make up a truck's pictures.
#include "state/truck_packs.h"

#include <gtest/gtest.h>

#include "engine/stage.h"
#include "folder.h"

namespace game {

// A truck counts as downloaded when all its files are there: with the first of truck 14's two
// written, it is still missing. Truck 1 needs nothing in the folder.
TEST(TruckPacks, AreThereWhenEveryFileIs) {
    TemporaryFolder home;
    eng::Stage stage{{.home = home}};
    EXPECT_TRUE(isTruckDownloaded(1));
    float missing = getTruckDownloadSize();
    for (auto* file : {"NEWTruck14Pack-1.plist", "NEWTruck14Pack-1.pvr.z"}) {
        EXPECT_FALSE(isTruckDownloaded(14));
        home.write(file, "sheet");
    }
    EXPECT_TRUE(isTruckDownloaded(14));
    // The size covers just what is missing, so it falls by truck 14's 1.8 once that is complete.
    EXPECT_NEAR(getTruckDownloadSize(), missing - 1.8, 1e-3);
    EXPECT_EQ(packFiles(2).front(), "Truck2-1.plist");
    EXPECT_EQ(packFiles(34).size(), 6u);

    struct {
        int truck;
        const char* zip;
    } cases[]{
        {34, "TruckResources34.zip"}, {28, "NEW2_TruckResources28.zip"}, {17, "NEWTruckResources17.zip"}};
    for (auto& [truck, zip] : cases) EXPECT_EQ(getZipFileName(truck), zip);
}

}  // namespace game
