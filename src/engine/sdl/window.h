// The window that the game is played in.
#pragma once
#include <filesystem>
#include <functional>
#include <memory>
#include <string>

#include "engine/canvas.h"

union SDL_Event;

namespace eng {

// Opens as large as it was when it closed last. That shape decides how large the design is, so open the
// window before the stage; while the game runs, a new size only scales the picture.
class Window {
public:
    // Throws std::runtime_error with a sentence for the player when there is no display.
    Window(const std::string& title, std::filesystem::path home);
    ~Window();
    Size size() const;
    void run();    // the main loop, sixty frames a second, until the window closes
    void close();  // after this frame

    std::function<void()> background, foreground;  // minimised or closed; restored
    std::function<bool(char)> key;                 // a letter or digit, or 27 for Esc; true: not for the game
    std::function<void(Canvas&, Size design)> overlay;  // drawn above everything

private:
    struct Parts;
    void handle(const SDL_Event&);
    std::unique_ptr<Parts> parts_;
};

}  // namespace eng
