// From a touch to the one rule that answers it.
#include "ui/tap_layer.h"

#include <algorithm>

#include "shell/platform_shell.h"
#include "ui/effects.h"

namespace game {

// Offers each touch to the rules twice, when the finger comes down and when it lifts; a rule
// answers to one of the two, by its style. There are no rules yet at this point: onTap() adds them
// later.
TapLayer::TapLayer(bool coversAllBelow)
    : touches_(listen(TouchListener{.began =
                                        [this](const Touch& touch) {
                                            tapped(touch.at, false);
                                            return true;
                                        },
                                    .ended = [this](const Touch& touch) { tapped(touch.at, true); },
                                    .swallow = coversAllBelow})) {}

void TapLayer::onTap(Node& button, TapStyle style, Deed act) {
    onTap(std::vector{&button}, std::move(style), std::move(act));
}

// Several buttons can share a rule: a tap on one of them runs the deed once, and the squash shows
// on all. The order of the calls is the order of precedence, as tapped() takes the first rule that
// fits.
void TapLayer::onTap(std::vector<Node*> buttons, TapStyle style, Deed act) {
    rules_.push_back({{buttons.begin(), buttons.end()}, std::move(style), std::move(act)});
}

// The rule holds on to its buttons even when they have left the screen, so a missing parent is the
// sign that one is gone.
bool TapLayer::Rule::counts(const Node* button) const {
    return button && button->parent() && (style.hidden || button->shown()) && (!style.when || style.when());
}

bool TapLayer::Rule::fits(Vec2 finger) const {
    return std::ranges::any_of(buttons, [&](const Ref<Node>& button) {
        return isTapped(button.get(), finger) && counts(button.get());
    });
}

// Lists what would answer a tap now, by the same test that tapped() uses. A button with two rules
// can appear twice.
std::vector<Node*> TapLayer::buttons() const {
    std::vector<Node*> found;
    if (ignoresTaps() || !touches_->enabled) return found;
    for (const Rule& rule : rules_)
        for (const Ref<Node>& button : rule.buttons)
            if (rule.counts(button.get())) found.push_back(button.get());
    return found;
}

void TapLayer::tapped(Vec2 finger, bool lifted) {
    if (ignoresTaps()) return;
    const auto rule = std::ranges::find_if(
        rules_, [&](const Rule& one) { return one.style.lifted == lifted && one.fits(finger); });
    if (rule == rules_.end()) return;

    if (rule->style.sound) (*rule->style.sound)();
    if (rule->style.squash)
        for (const Ref<Node>& button : rule->buttons)
            if (button) TapEffect(*button.get(), button->scale.x, button->scale.y);
    const Deed act = rule->act;  // a copy: it may write new rules
    // later() also blocks further taps until the deed has run, so a quick second tap can't start
    // it again.
    if (rule->style.after > 0)
        later(rule->style.after, act);
    else
        act();
}

// A running action with this tag is the lock. It ends with the action, so nobody has to release
// it.
static constexpr int ignoringTag = 7;

bool TapLayer::ignoresTaps() const { return host->busyTag(ignoringTag); }

void TapLayer::later(float seconds, Deed act) {
    host->run(seq(wait(seconds), call(std::move(act))), ignoringTag);
}

void TapLayer::ignoreTaps(float seconds) { host->run(wait(seconds), ignoringTag); }

void TapLayer::onBack(Deed act) {
    auto* keys = listen(KeyListener{.released =
                                        [act = std::move(act)](Key key) {
                                            if (key == Key::Back) act();
                                        },
                                    .enabled = false});
    // Deaf for the first second, so that the key press that led here doesn't also lead away again.
    once("back key", 1, [keys] { keys->enabled = true; });
}

void leaveTitle() {
    shell().CrossPromotion_ShowHomeScreenPopup(false);
    shell().CrossPromotion_HideMoreButton();
}

}  // namespace game
