// Pictures, labels, gauges and particle clouds: all but their drawing.
#include "engine/sprites.h"

#include <algorithm>
#include <utility>

#include "engine/stage.h"

namespace eng {

// Looks up pictures in the stage's art and works out how much room nodes take. A label's size
// comes from its box where that has one, else from its letters, which the stage measures or a
// rough count estimates, fitted to the box. Gauges and particle clouds keep the state that drawing
// needs, the clouds with times from the stage's clock. So a stage must exist before sprites,
// gauges or clouds are made.
Sprite::Sprite(std::string_view picture) { setPicture(picture); }

bool Sprite::setPicture(std::string_view name) {
    const FramePtr found = stage().art().find(name);
    if (found) frame_ = found;
    return found != nullptr;
}

void Sprite::setFrame(FramePtr frame) { frame_ = std::move(frame); }

Size Sprite::size() const { return frame_ ? frame_->size : Size{}; }

Label::Label(std::string text, TextStyle look) : style(std::move(look)), text_(std::move(text)) {}

Size Label::size() const {
    if (style.box.w > 0 && style.box.h > 0) return style.box;
    const Size letters = textSize();
    return {style.box.w > 0 ? style.box.w : letters.w, style.box.h > 0 ? style.box.h : letters.h};
}

// Without a window nobody knows the letters: they count as 0.55 of the type size wide.
static Size roughSize(const std::string& text, const TextStyle& style) {
    const auto lettersIn = [](std::string_view line) {
        // Bytes of the form 10xxxxxx continue a UTF-8 letter, so "é" counts once.
        return std::ranges::count_if(line, [](char byte) { return (byte & 0xc0) != 0x80; });
    };
    std::ptrdiff_t longest = 0, lines = 0;
    for (size_t from = 0; from <= text.size(); ++lines) {
        const size_t end = std::min(text.find('\n', from), text.size());
        longest = std::max(longest, lettersIn(std::string_view(text).substr(from, end - from)));
        from = end + 1;
    }
    // Two lines of two letters at size 20 with a gap of 4 give 22 by 52: the gap stands between
    // lines, so one is taken off.
    return {.55f * style.size * float(longest),
            (1.2f * style.size + style.lineGap) * float(lines) - style.lineGap};
}

Size Label::letters() const {
    if (!stage().measure) return roughSize(text_, style);
    // The style can be changed from outside without notice, so all of it is compared along with
    // the text.
    if (measured_.text != text_ || measured_.style != style)
        measured_ = {text_, style, stage().measure(text_, style)};
    return measured_.size;
}

Size Label::textSize() const {
    if (text_.empty()) return {};
    const auto [w, h] = letters();
    const float across = style.box.w > 0 ? std::min(1.f, style.box.w / w) : 1;
    const float upward = style.box.h > 0 ? std::min(1.f, style.box.h / h) : 1;
    const float both = std::min(across, upward);
    // Letters of 200 by 40 in a box of 100 by 30 cover 100 by 20 when shrunk in proportion,
    // otherwise 100 by 30.
    return style.shrink ? Size{w * both, h * both} : Size{w * across, h * upward};
}

Gauge::Gauge(std::string_view picture, Kind shape) : kind(shape) { setPicture(picture); }

// What isn't a number counts as 0.
void Gauge::setPercent(float percent) { percent_ = percent > 0 ? std::min(percent, 100.f) : 0; }

void Gauge::setPicture(std::string_view name) {
    if (const FramePtr found = stage().art().find(name)) frame_ = found;
}

Size Gauge::size() const { return frame_ ? frame_->size : Size{}; }

bool Clip::init() {
    if (!stencil || stencil->parent()) return true;
    stencil->visible = false;
    add(stencil.get());
    return true;
}

Particles::Particles(std::string_view file) : file_(file), began_(stage().seconds()), since_(began_) {}

void Particles::stop() {
    // A second stop must not move the time of the first.
    if (std::exchange(emitting_, false)) since_ = stage().seconds();
}

void Particles::restart() {
    emitting_ = true;
    began_ = since_ = stage().seconds();
}

}  // namespace eng
