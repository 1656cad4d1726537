// The window that the game is played in.
#pragma once
#include <filesystem>
#include <functional>
#include <memory>
#include <string>

#include "engine/canvas.h"

union SDL_Event;
struct SDL_KeyboardEvent;
struct SDL_WindowEvent;

namespace eng {

// Opens as large as it was when it closed last, as far as the screen allows. That shape decides how large the
// design is, so open the window before the stage; while the game runs, a new size only scales the picture.
// F11 and Alt+Enter switch to the full screen and back.
class Window {
public:
    // Throws std::runtime_error with a sentence for the player when there is no display.
    Window(const std::string& title, std::filesystem::path home);
    ~Window();
    Size size() const;                         // that it opened with
    void setIcon(const std::string& picture);  // a stand-in's name; needs the stage
    void run();    // the main loop, sixty frames a second, until the window closes
    void close();  // after this frame

    std::function<void()> background, foreground;  // behind another window, minimised or closed; back again
    std::function<void(double seconds)> tick;      // before each frame in the foreground, in real time
    std::function<bool()> paused;   // true: few frames will do, once the player has left the mouse alone
    std::function<bool(char)> key;  // a letter or digit, or 27 for Esc; true: not for the game
    std::function<void(Canvas&)> overlay;  // drawn above everything, maybe several times for a frame

private:
    struct Parts;
    void handle(const SDL_Event&);
    void handle(const SDL_KeyboardEvent&);
    void handle(const SDL_WindowEvent&);
    void switchFullScreen();
    void setAway(bool);
    void noteSize();
    void draw();
    std::unique_ptr<Parts> parts_;
};

}  // namespace eng
