// The rewards where they really stand: on the hub, and over a level.
#include "session.h"
#include "state/balances.h"
#include "state/boosters.h"
#include "state/keys.h"

namespace game {

struct Shopper : testing::Test, Session {
    void press(std::string_view what) {
        tap(what);
        stage.run(1.2f);
    }
};

TEST_F(Shopper, GoesFromAnEmptySlotToTheStoreAndBackToHisTruck) {
    for (const BoosterKind& kind : boosterKinds) setInt(keys::boosters(kind.id), 0);
    toTheTrucks();
    intoBreakfast();
    stage.run(1.5f);
    press("SSLSBoost1.png");
    ASSERT_TRUE(find("New_BoosterPopup.png"));
    EXPECT_FALSE(find("PLAY"));
    press("NewCommonCloseButton.png");
    EXPECT_TRUE(find("PLAY"));
}

}  // namespace game
