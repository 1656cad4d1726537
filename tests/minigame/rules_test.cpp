// The mini game without pictures.
#include <set>

#include "minigame/plates.h"
#include "minigame/progress.h"
#include "state/new_player.h"

namespace game {

using MiniGameRules = NewPlayer;

TEST_F(MiniGameRules, TheVideoCoolsDownByTheTimeOfDay) {
    struct Case {
        int startHour, day, hour, minute, left;
    };
    // Only the time of day counts, not the date. From 01:00 to 00:30 the next day the clock
    // differs by half an hour, so 7200 - 1800 = 5400 seconds are left; from 23:00 to 00:01 it
    // differs by nearly a day, so none are.
    for (const Case& one :
         {Case{12, 14, 13, 30, 1800}, {12, 14, 14, 0, 0}, {23, 15, 0, 1, 0}, {1, 15, 0, 30, 5400}}) {
        itIs(2026, 3, 14, one.startHour);
        startVideoCooldown();
        itIs(2026, 3, one.day, one.hour, one.minute);
        EXPECT_EQ(videoCooldownLeft(), one.left) << one.startHour;
    }
}

TEST_F(MiniGameRules, TheOfferEndsWithTheMonthAndNeverComesBack) {
    itIs(2026, 3, 31, 20);
    offerMiniGameOnce();
    itIs(2026, 3, 31, 23);
    // Made at 20:00, the offer has nine hours left at 23:00, which would take it to 08:00.
    // Midnight ends it all the same, as the month is over.
    EXPECT_EQ(miniGameOfferLeft(), 9 * 3600);
    itIs(2026, 4, 1, 0);
    EXPECT_EQ(miniGameOfferLeft(), 0);
    itIs(2026, 5, 31, 21);
    // A second offer in a later month has no effect.
    offerMiniGameOnce();
    EXPECT_EQ(miniGameOfferLeft(), 0);
}

TEST(MiniGameOffer, IsToldAsShortlyAsCanBe) {
    for (const auto& [seconds, text] :
         {std::pair{86400, "01d:00h"}, {3600, "01:00:00"}, {61, "01:01"}, {59, "59"}})
        EXPECT_EQ(offerText(seconds), text);
}

TEST_F(MiniGameRules, FourFoodsTradePlacesAndEachPlateKeepsOne) {
    Plates plates;
    for (int round = 0; round < 50; ++round) {
        // From the fourth round on, all 16 are shown and this adds no more.
        plates.showFourMore();
        const Plates before = plates;
        plates.tradePlaces();
        int moved = 0;
        std::set<std::pair<float, float>> taken;
        for (int i = 0; i < plates.shown(); ++i) {
            moved += plates.place(i) != before.place(i);
            taken.emplace(plates.place(i).x, plates.place(i).y);
        }
        EXPECT_EQ(moved, 4);
        // As many different places as foods shown, 4, 8, 12 and then 16, means that no two foods
        // share a plate.
        EXPECT_EQ(int(taken.size()), std::min(4 + 4 * round, 16));
        const Wish wish = plates.drawWish();
        EXPECT_NE(wish[0], wish[1]);
    }
}

}  // namespace game
