/*
 * Darkens the screen around one round light and decides which taps get past it. init builds the
 * nodes once, and the Show methods move and restart them: first shine sets the light and the ring,
 * then showBubble places the text by them. ShowHint takes one step a call from those given to
 * CreateHintFor. Taps come to onTouch, which closes the notice if page is set, and otherwise lets
 * through only those in the light. No method here sets page; that is left to whoever opens a
 * notice.
 */
#include "play/walk_through_hint.h"

#include <algorithm>

#include "play/food_truck_base.h"
#include "play/pa_top_panel.h"
#include "state/globals.h"
#include "state/keys.h"
#include "state/truck_progress.h"
#include "ui/effects.h"
#include "ui/text.h"

namespace game {

bool WalkThroughHint::init() {
    const Vec2 middle{IPAD_WIDTH / 2, IPAD_HEIGHT / 2};
    add(light_ = create<Sprite>("Hint_CircleForClipping.png"), -1);
    // It isn't seen itself: it is the shape of the hole in the dark, and onTouch measures taps by
    // its size and scale.
    light_->opacity = 0;
    auto* hole = create<Clip>(light_, .2f, true);
    add(hole);
    dark_ = createMSSprite(*hole, "Complete_PopupBgHint.png", middle);

    add(ring_ = create<Gauge>("NewHintCircle.png"), 10);
    bubble_ = createMSSprite(*this, "NewHintPopup.png", middle, 10);
    const Vec2 inBubble = bubble_->size().middle();
    addLabel(
        *bubble_, "Chef", {403, 235},
        {.font = Latinotype, .size = 50, .colour = {255, 255, 255}, .box = {180, 50}, .shadowBy = {2, -2}});
    text_ = addLabel(*bubble_, "", inBubble + Vec2{105, -10},
                     {.font = Latinotype, .size = 40, .colour = {107, 10, 0}, .box = {340, 140}});
    hand_ = createMSSprite(*this, "NewHintHand0.png", Off, 10);
    hand_->anchor = {0, .9f};  // the tip of the finger
    hand_->scale = {.7f, .7f};
    hand_->run(frames(stage().art().animation("NewHintHand%d.png", 0, 1, .3f), 0));
    footer_ = addLabel(*this, "Tap anywhere to continue", {middle.x, 5},
                       {.font = Latinotype,
                        .size = 80,
                        .colour = {255, 255, 255},
                        .box = {600, 80},
                        .alignY = -1,
                        .outline = {99, 43, 2},
                        .outlineWidth = 3});
    footer_->anchor = {.5f, 0};
    footer_->visible = false;

    touch_ = listen(
        TouchListener{.began = [this](const Touch& touch) { return onTouch(touch.at); }, .swallow = true});
    return true;
}

// ---- Showing ----

void WalkThroughHint::say(const std::string& english) { text_->set(MultiLanguage(english)); }

// The ring gets its full size at once, while the light grows to it within .2 seconds. So
// showBubble, called right after, has to measure the ring and not the light. Old actions are
// stopped first, or a former step's growth would go on beside the new one.
void WalkThroughHint::shine(Vec2 at, Vec2 lightScale) {
    visible = true;
    light_->pos = ring_->pos = at;
    ring_->scale = lightScale;
    light_->scale = {0, 0};
    light_->stopActions();
    light_->run(scaleTo(.2f, lightScale.x, lightScale.y));
    ring_->stopActions();
    ring_->run(gauge(.2f, 0, 100));
}

// Beside the light, where there is more room, unless it has a place of its own.
void WalkThroughHint::showBubble(Vec2 at) {
    const bool toTheLeft = light_->pos.x > IPAD_WIDTH / 2;
    bubble_->anchor = {toTheLeft ? 1.f : 0.f, .5f};
    // Half the ring and a margin of 15, but at least 150. A ring 400 wide gives 200 + 15 = 215 at
    // scale 1; at scale .35 it gives 70 + 15 = 85, so 150 is used.
    const float away = std::max(150.f, ring_->size().w * ring_->scale.x / 2 + 15);
    bubble_->pos = at != Vec2{} ? at : light_->pos + Vec2{toTheLeft ? -away : away, 0};
    // All of it stays in sight, even over the edge of the light.
    const float width = bubble_->size().w * .8f, half = bubble_->size().h * .8f / 2;
    bubble_->pos.x = toTheLeft ? std::max(bubble_->pos.x, width - frame.WidthAdjust)
                               : std::min(bubble_->pos.x, IPAD_WIDTH + frame.WidthAdjust - width);
    bubble_->pos.y = std::clamp(bubble_->pos.y, half, IPAD_HEIGHT - half);
    const auto appear = [](Node& node) {
        node.stopActions();
        node.opacity = 0;
        node.run(fadeIn(.4f));
    };
    appear(*bubble_);
    for (Node* words : bubble_->children()) appear(*words);
    bubble_->scale = {.5f, .5f};
    bubble_->run(scaleTo(.4f, .8f));
}

// An empty list isn't an error: it shows a notice to tap anywhere, at a fixed spot. A step without
// a text of its own keeps the words of the one before.
void WalkThroughHint::ShowHint() {
    auto* truck = FoodTruckBase::around(*this);
    if (steps_.empty()) {
        say("Tap Anywhere on the screen to countinue");
        shine({1040, 151}, {.35f, .35f});
    } else if (truck) {
        currentHint_ = steps_.front();
        steps_.erase(steps_.begin());
        if (const auto text = truck->getHintText(currentHint_); !text.empty()) text_->set(text);
        shine(hand_->pos = truck->getHintPosition(currentHint_), {1, 1});
    }
    showBubble({});
    awaitTap();
}

// Unlike ShowHint this starts no timer, so a page doesn't give up by itself after 10 seconds.
void WalkThroughHint::openPage(const std::string& text, Vec2 at, Vec2 lightScale) {
    say(text);
    shine(at, lightScale);
    showBubble({});
}

void WalkThroughHint::ShowSingleHint(float x, float y, const std::string& text, Vec2 at) {
    openPage(text, at, {x + .25f, y + .25f});
    footer_->visible = true;
}

void WalkThroughHint::ShowBoosterHint(float x, float y, const std::string& text, Vec2 at, Vec2 hand) {
    openPage(text, at, {x + .25f, y + .25f});
    hand_->pos = hand == Vec2{} ? at : hand;
}

void WalkThroughHint::ShowAdviceHint(float x, float y, const std::string& text, Vec2 at, Vec2 hand) {
    ShowBoosterHint(x, y, text, at, hand);
    // No method turns the bubble on again, so an overlay used for this stays without words.
    bubble_->visible = false;
}

void WalkThroughHint::ShowOneHint(float x, float y, const std::string& text, Vec2 at, Vec2 bubble) {
    openPage(text, at, {x + .15f, y + .15f});
    showBubble(bubble);
    footer_->visible = true;
}

void WalkThroughHint::pointAt(const Node& button, const std::string& text) {
    ShowBoosterHint(.5f, .5f, text, fromWorld(button.toWorld(button.size().middle())), {});
}

// ---- Taps ----

void WalkThroughHint::TouchMethod(float delay) {
    DisableTouch();
    once("EnableTouch", delay, [this] { EnableTouch(); });
}

bool WalkThroughHint::onTouch(Vec2 world) {
    if (!visible) return true;
    if (page != Page::None) {
        closePage();
        return true;
    }
    // The light's scale of this moment counts, so right after shine the circle that lets taps
    // through is still growing.
    const float radius = light_->size().w / 2 * light_->scale.x;
    if (distance(fromWorld(world), light_->pos) > radius) return true;
    // The old timer has to go first, or its 10 seconds would run out in spite of this tap.
    dark_->stopActions();
    awaitTap();
    return false;
}

// Whoever doesn't follow a lesson for 10 seconds may play on, and is taught again another time. Only the
// game's first truck insists.
void WalkThroughHint::awaitTap() {
    dark_->run(seq(wait(10), call([this] {
                       auto* truck = FoodTruckBase::around(*this);
                       if (truck && hint.isHintAvailable && level.RunningTruck != TruckSequence.front())
                           truck->ResumeGameAfterTimeoutHint();
                   })));
}

// A page is shown once. Some have stopped the kitchen, and the others only kept customers out.
static constexpr struct {
    WalkThroughHint::Page page;
    bool hasPaused;
    // Null where closePage has nothing to store. wasSeen hands this straight to getBool, so it is
    // meant for the last four pages only.
    const char* seen;
} pages[] = {
    {WalkThroughHint::Page::Customer, true, nullptr},  // whoever opens these two remembers it
    {WalkThroughHint::Page::Storage, true, nullptr},
    {WalkThroughHint::Page::RecipePanel, true, keys::recipeCardTaught},
    {WalkThroughHint::Page::ChefHand, false, keys::handsTaught},
    {WalkThroughHint::Page::Patience, true, keys::patienceTaught},
    {WalkThroughHint::Page::Target, false, keys::targetTaught},
};

static const auto& rowOf(WalkThroughHint::Page page) {
    // Every page but None needs a row, since the result of the search is used unchecked. onTouch
    // keeps None away.
    return *std::ranges::find_if(pages, [page](const auto& row) { return row.page == page; });
}

bool WalkThroughHint::wasSeen(Page page) { return getBool(rowOf(page).seen); }

void WalkThroughHint::closePage() {
    const auto& closed = rowOf(page);
    // Stored before the truck is looked for, so a page also counts as seen where there is no
    // truck.
    if (closed.seen) setBool(closed.seen, true);
    auto* truck = FoodTruckBase::around(*this);
    if (!truck) return remove();
    // Whoever can read recipes learns next what the dustbin is for.
    if (page == Page::RecipePanel && !getBool(keys::dustbinTaught)) hint.isDustbinHint = true;
    if (page == Page::Patience) truck->PatienceHintOver();
    if (!closed.hasPaused) return truck->ResumeGameAfterTimeoutHint();
    truck->topPanel->ResumeAllActivity();
    remove();
}

}  // namespace game
