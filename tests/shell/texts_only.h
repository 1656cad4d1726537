// What the desktop's shell writes over the game, a line for each text.
#pragma once
#include "engine/canvas.h"
#include "shell/desktop_shell.h"

// Serves as the canvas while a DesktopShell draws itself, and gathers the words of each text call,
// in drawing order, with a line break after each. Pictures, triangles and clips leave no trace, so
// a text under a clip is gathered too.
struct TextsOnly : eng::Canvas {
    std::string texts;
    void picture(const eng::Frame&, const eng::Affine&, const eng::Paint&) override {}
    void triangles(const eng::Frame*, std::span<const eng::Corner>, const eng::Paint&) override {}
    void text(const std::string& text, const eng::TextStyle&, const eng::Affine&, eng::Vec2,
              const eng::Paint&) override {
        texts += text + "\n";
    }
    void beginClip(const eng::Rect&) override {}
    void beginClip(const eng::Frame&, const eng::Affine&, float) override {}
    void endClip() override {}
};

inline std::string textsOf(const game::DesktopShell& shell) {
    TextsOnly canvas;
    shell.draw(canvas);
    return canvas.texts;
}
