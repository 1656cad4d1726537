/*
 * Plays the countdown over an open kitchen and checks its sounds, its last picture and that
 * customers come only after it.
 */
#include "attic/count_in.h"

#include "play/test_kitchen.h"
#include "ui/recorded_audio.h"
#include "ui/seen.h"

namespace game {

TEST_F(KitchenTest, AKitchenIsCountedIn) {
    open();
    level.CustActivity[0] = {Soup};
    auto& audio = RecordedAudio::on(stage);
    // The Ref reads as empty once the overlay has gone, which a plain pointer couldn't show.
    const Ref<Screen321Go> overlay = create<Screen321Go>();
    truck->add(overlay.get(), 10000);
    stage.run(4.4f);
    EXPECT_EQ(audio.played, (std::vector<std::string>{"Text3.mp3", "Text2.mp3", "Text1.mp3", "Textgo.mp3"}));
    EXPECT_TRUE(pictureOn(*overlay.get(), "StartText_4.png"));
    EXPECT_TRUE(truck->customers().empty());
    stage.run(.2f);
    EXPECT_FALSE(overlay);
    EXPECT_TRUE(somebodyWaits());
}

}  // namespace game
