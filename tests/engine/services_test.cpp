// Files are found in the order of the folders and never outside them; chance can be repeated.
#include "engine/services.h"

#include <gtest/gtest.h>

#include <set>

#include "folder.h"

using namespace eng;

TEST(Files, TheFirstFolderWinsAndTheWritableOneIsLast) {
    const TemporaryFolder first, second, writable;
    // "all" lies in three folders, "some" in the last two, and "pack" is written only to the
    // writable one, so each name shows a different step of the search.
    for (const TemporaryFolder* folder : {&first, &second, &writable}) folder->write("all", "");
    second.write("some", "");
    writable.write("some", "");
    writable.write("pack", "");
    Files files;
    files.writable = writable;
    files.append(first);
    files.append(second);
    EXPECT_EQ(files.find("all"), first / "all");
    EXPECT_EQ(files.find("some"), second / "some");
    EXPECT_EQ(files.find("pack"), writable / "pack");
    files.replaceAll(second);
    EXPECT_EQ(files.find("all"), second / "all");
    EXPECT_FALSE(files.exists("none"));
    EXPECT_FALSE(files.exists(""));
    // From the second folder this path climbs out and comes straight back to a file that does
    // exist, so only the rule about names can turn it down.
    EXPECT_FALSE(files.exists((".." / std::filesystem::path(second).filename() / "all").string()));
}

TEST(Files, NamesStayInside) {
    // The second name goes one folder down and two up, ending above its start.
    for (const char* name : {"../all", "a/../../all", "/etc/passwd", ""})
        EXPECT_FALSE(Files::staysInside(name)) << name;
    // Two dots within a name are no step upwards.
    for (const char* name : {"all", "packs/Truck..1.png", ".hidden"})
        EXPECT_TRUE(Files::staysInside(name)) << name;
}

TEST(Random, ReachesBothEndsAndNothingBeyond) {
    Random random(7);
    std::set<int> seen;
    // Whole numbers include both bounds, while fractions stop short of the upper one. The seed is
    // fixed, so the 200 draws do not vary from run to run.
    for (int draw = 0; draw < 200; ++draw) {
        seen.insert(random.between(-1, 2));
        const float part = random.between(2.f, 3.f);
        EXPECT_TRUE(part >= 2 && part < 3);
    }
    EXPECT_EQ(seen, (std::set{-1, 0, 1, 2}));
    EXPECT_EQ(random.between(5, 5), 5);

    const std::vector<int> sorted{1, 2, 3, 4, 5, 6, 7, 8};
    std::vector<int> cards = sorted, same = sorted;
    Random(3).shuffle(cards);
    Random(3).shuffle(same);
    EXPECT_EQ(cards, same);
    EXPECT_NE(cards, sorted);
    // Eight different values among eight cards mean that none was lost or doubled.
    EXPECT_EQ(std::set(cards.begin(), cards.end()).size(), 8u);
}
