// Throw-away: stands in until services, sprites and drawing land.
#include <unordered_map>
#include "engine/controls.h"
#include "engine/stage.h"
namespace eng {
void Files::append(std::filesystem::path folder) { folders_.push_back(folder); }
struct Settings::Store {};
Settings::Settings(const std::filesystem::path&) {}
Settings::~Settings() {}
void Settings::commit() {}
Art::Art() {}
FramePtr Art::find(std::string_view name) {
    auto frame = std::make_shared<Frame>();
    frame->name = name;
    frame->size = {100, 100};
    return frame;
}
Sprite::Sprite(std::string_view p) { setPicture(p); }
bool Sprite::setPicture(std::string_view name) {
    if (name.empty()) return false;
    frame_ = stage().art().find(name);
    return true;
}
void Sprite::setFrame(FramePtr f) { frame_ = f; }
Size Sprite::size() const { return frame_ ? frame_->size : Size{}; }
void Sprite::draw(Canvas&, const Affine&) const {}
Gauge::Gauge(std::string_view p, Kind k) : kind(k) { setPicture(p); }
void Gauge::setPicture(std::string_view name) { frame_ = stage().art().find(name); }
void Gauge::setPercent(float p) { percent_ = std::clamp(p, 0.f, 100.f); }
Size Gauge::size() const { return frame_ ? frame_->size : Size{}; }
void Gauge::draw(Canvas&, const Affine&) const {}
}  // namespace eng
