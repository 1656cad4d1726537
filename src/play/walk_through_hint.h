// The lessons' overlay: everything is dark but for a round spot, and a hand shows what to tap.
#pragma once
#include <string>
#include <vector>

#include "ui/ms_sprite.h"

namespace game {

// In a kitchen it leads through a dish step by step, and only taps in the light get through. Notices of one
// page close at any tap. Other screens use it to point at one of their buttons.
class WalkThroughHint : public Layer {
public:
    bool init() override;
    void CreateHintFor(std::vector<int> steps) { steps_ = std::move(steps); }
    void ShowHint();                      // the next step
    void HideHint() { visible = false; }  // it still swallows every tap
    int getCurrentHint() const { return currentHint_; }

    // One page: the size of the light, a text, and where it shines
    void ShowSingleHint(float scaleX, float scaleY, const std::string& text, Vec2 at);
    void ShowBoosterHint(float scaleX, float scaleY, const std::string& text, Vec2 at, Vec2 hand);
    void ShowAdviceHint(float scaleX, float scaleY, const std::string& text, Vec2 at, Vec2 hand);  // no text
    void ShowOneHint(float scaleX, float scaleY, const std::string& text, Vec2 at, Vec2 bubble);

    void pointAt(const Node& button, const std::string& text);  // and only it can be tapped

    void EnableTouch() { touch_->enabled = true; }
    void DisableTouch() { touch_->enabled = false; }
    void TouchMethod(float delay);  // no touches for so long

    // What kind of page is open decides what closing it does.
    enum class Page { None, Customer, Storage, RecipePanel, ChefHand, Patience, Target } page = Page::None;
    static bool wasSeen(Page);  // those that it remembers by itself

private:
    bool onTouch(Vec2 world);  // true: it goes no further
    void closePage();
    void awaitTap();

    void say(const std::string& english);
    void shine(Vec2 at, Vec2 lightScale);
    void openPage(const std::string& text, Vec2 at, Vec2 lightScale);
    void showBubble(Vec2 at);

    TouchListener* touch_ = nullptr;
    Sprite* light_ = nullptr;  // a hole in the dark
    Gauge* ring_ = nullptr;
    MSSprite *dark_ = nullptr, *bubble_ = nullptr, *hand_ = nullptr;
    Label *text_ = nullptr, *footer_ = nullptr;
    std::vector<int> steps_;
    int currentHint_ = 0;
};

}  // namespace game
