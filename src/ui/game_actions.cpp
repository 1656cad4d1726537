// Steps that the 2D layer has no word for: a sound of some length, and a change of the drawing order.
#include "ui/game_actions.h"

#include <utility>

namespace game {

namespace {

class Humming : public TimedAction {
public:
    Humming(std::string file, float seconds, bool loop)
        : TimedAction(seconds), file_(std::move(file)), loop_(loop) {}
    void stop(Node&) override { stage().audio().stop(std::exchange(playing_, 0)); }

private:
    void begin(Node&) override { playing_ = stage().audio().effect(file_, loop_); }
    void at(Node&, float) override {}
    std::string file_;
    bool loop_;
    int playing_ = 0;
};

}  // namespace

Act SoundAction(std::string file, float seconds, bool loop) {
    return std::make_unique<Humming>(std::move(file), seconds, loop);
}

Act ZorderLocalAction(int z) {
    return call([z](Node& node) { node.setZ(z); });
}

}  // namespace game
