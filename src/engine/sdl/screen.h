// Brings pictures into a window, and draws no more of them than it must.
#pragma once
#include <functional>
#include <memory>

#include "engine/sdl/changes.h"

namespace eng {

// A picture that is the same as the last one isn't drawn. A graphics card draws any other one whole; without
// a card, only the parts that changed are drawn.
class Screen {
public:
    explicit Screen(SDL_Window*);  // not owned. Throws std::runtime_error when nothing can draw in it
    bool show(Size design, const std::function<void(Canvas&)>& paint);  // false: there was nothing to draw
    void spoil() { spoilt_ = true; }                                    // the window has lost what it showed
    void forgetPictures();                                              // and so has the renderer
    Vec2 toWorld(Vec2 mouse) const;

private:
    SDL_Window* window_;
    std::unique_ptr<SDL_Renderer, decltype(&SDL_DestroyRenderer)> renderer_;
    SdlCanvas canvas_;
    Changes changes_{canvas_};
    bool spoilt_ = true;
};

}  // namespace eng
