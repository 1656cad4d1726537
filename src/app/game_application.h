// The game as the app that runs it sees it: it is launched, sent to the background, and called back.
#pragma once

namespace game {

enum class Shipped { AllTrucks, FirstTruck };  // the others are downloaded

// The whole game behind three calls. It needs the stage, and the app shell if there is one.
class GameApplication {
public:
    explicit GameApplication(
        Shipped = Shipped::AllTrucks);  // launches the game: the splash picture, then the title
    void background();
    void foreground();
};

}  // namespace game
