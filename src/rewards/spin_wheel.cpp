/*
 * Runs the wheel: the segment is settled before anything moves, the animation only brings it under
 * the arrow, and a layer then offers the prize. The prize is held by the wheel's state and not by
 * the screen, so payWheelPrize can pay it on Collect, when the popup opens again or from another
 * screen. In each frame update turns a watched video into a spin if none is left, and showButtons
 * derives all buttons from spinning_, the spins and the timer.
 */
#include "rewards/spin_wheel.h"

#include "rewards/reward_popup.h"
#include "state/cooldowns.h"
#include "state/wheel.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

constexpr auto video = "SpinVideo";
constexpr int segments = wheelSegments.size();
constexpr float segmentDegrees = 360.f / segments;
constexpr SoundEffect rattle{"reward spinner.mp3"};
constexpr Rgb white, grey{166, 166, 166}, darkBrown{46, 32, 0};

class SpinWheelScreen : public RewardPopup {
public:
    bool init() override;
    void ShowPopup();
    void update(float) override;

private:
    void addWheel();
    void addSegment(int index);
    void addVideoButton();
    void showButtons();
    void spin();
    void ShowCollectLayer(int segment);
    void collect(Node& result, Node& shade, Node& prize, Node& tapped);

    MSSprite *wheel_ = nullptr, *close_ = nullptr, *spin_ = nullptr, *video_ = nullptr;
    Label *watch_ = nullptr, *timeLeft_ = nullptr;
    bool spinning_ = false;  // until the prize has been collected
};

bool SpinWheelScreen::init() {
    createMSSprite(*panel, "SpinPopupNew.png", {562, 341});
    addHeading("Daily Spin", {.at = {568, 551}});
    addWheel();
    addVideoButton();
    spin_ = button("YesSmallButton.png", {794, 199}, {.after = 0}, [this] { spin(); });
    addLabel(*spin_, "Spin", {74, 48}, caption(80, {spin_->size().w - 10, 60}, {47, 101, 0}, 3));
    close_ = closeButton({880, 527});
    showButtons();
    updates(true);
    return true;
}

void SpinWheelScreen::addWheel() {
    wheel_ = createMSSprite(*panel, "Spinner_PopupNewCenter.png", {574, 338});
    wheel_->scale = {.93f, .93f};
    for (int index = 0; index < segments; ++index) addSegment(index);
    createMSSprite(*panel, "Spinner_PopupNewButton.png", {575, 337})->scale = {.9f, .9f};
    createMSSprite(*panel, "Spin_ArrowTop.png", {577, 491})->scale = {.9f, .9f};
}

void SpinWheelScreen::addSegment(int index) {
    const auto onSpoke = [&](const std::string& picture, float heightsFromHub) {
        auto* sprite = createMSSprite(*wheel_, picture, wheel_->size().middle());
        // The anchor lies below the picture, by the given number of its own heights, and is pinned
        // to the middle of the wheel. So turning the sprite carries it round the wheel: the
        // tablet's lower edge stays 2.75 tablet heights from the hub.
        sprite->anchor = {.5f, -heightsFromHub};
        sprite->rotation = segmentDegrees * float(index);
        return sprite;
    };
    const Prize prize = wheelSegments[size_t(index)];
    auto* tablet = onSpoke("Spin_Button.png", 2.75f);
    const Vec2 middle = tablet->size().middle();
    // The icons count from 1, beginning with coins.
    createMSSprite(*tablet, format("Spin_Icon_%d.png", prize.kind - RewardCoins + 1), middle - Vec2{18, 0});
    addPlainLabel(*tablet, std::to_string(prize.amount), middle + Vec2{9, 0},
                  rounded(20, {35, 30}, darkBrown));
    onSpoke(format("Spin_Thumb_%d.png", index + 1), 1.4f);
}

void SpinWheelScreen::addVideoButton() {
    // showButtons shows this label only when the waiting time is over, so its visibility doubles
    // as the test for the tap.
    const auto isReady = [this] { return watch_->visible; };
    video_ = button("Spin_VideoButtonNew.png", {863, 204}, {.after = 0, .when = isReady},
                    [] { rewardFlags::ask(video); });
    video_->run(throb(1.1f));
    watch_ = addLabel(*video_, "Watch Video For Spin", {177, 46},
                      outlined(rounded(50, {160, 70}), {0, 73, 120}, 3));
    timeLeft_ = addLabel(*video_, "", {177, 48}, outlined(rounded(60, {160, 76}, {121, 61, 14}), white, 2));
}

void SpinWheelScreen::ShowPopup() {
    holdBar();
    Popup::ShowPopup();
    // Pays for a spin whose prize was never collected, before a new one can begin.
    payWheelPrize(*wheel_);
}

// Spins don't pile up, so a video that was watched waits until the free one is spent.
void SpinWheelScreen::update(float) {
    // The flag is taken last, so a video is used up only when its spin can be granted at once.
    if (!hasSpin() && !spinning_ && rewardFlags::take(video)) {
        grantSpin();
        SetSpinerTime();
        ScaleInOutEffect(*spin_);
    }
    showButtons();
}

void SpinWheelScreen::showButtons() {
    close_->visible = !spinning_;
    // Unless the wheel is spinning, exactly one of the spin and video buttons is visible,
    // depending on whether a spin is left.
    spin_->visible = !spinning_ && hasSpin();
    video_->visible = !spinning_ && !hasSpin();

    const float left = getSpinnerTime();
    // Below one second the wait counts as over, and the label that invites to the video replaces
    // the countdown.
    watch_->visible = left < 1;
    timeLeft_->visible = !watch_->visible;
    timeLeft_->set(MultiLanguage("Come back") + "\n" + clockText(left));
    video_->colour = watch_->visible ? white : grey;
}

// The wheel swings back, then forth, and then runs out so that the winning segment stands under the arrow.
void SpinWheelScreen::spin() {
    // Hides the close button too, so the popup offers no way out until the prize has been
    // collected.
    spinning_ = true;
    // Ends the effect that update may have started on this button. It could stop at any size, so
    // the scale is set back by hand.
    spin_->stopActions();
    spin_->scale = {1, 1};
    const int segment = spinWheel();
    const int fullTurns = stage().random().between(10, 15);
    // Segment n sits n steps round the wheel, so the wheel has to make the remaining steps. With
    // eight segments of 45 degrees, for instance, segment 3 needs 5 * 45 = 225 degrees; after 12
    // full turns that ends at 4320 + 225 = 4545. The modulo turns a whole round for segment 0 into
    // no step at all.
    const float end = 360.f * float(fullTurns) + segmentDegrees * float((segments - segment) % segments);
    once("rattle", 1.5f, rattle);
    wheel_->run(seq(eased(Ease::PowerInOut, turnBy(1, -180)), eased(Ease::ExpoIn, turnTo(1, 360)),
                    eased(Ease::ExpoOut, turnTo(6, end)), wait(.3f),
                    call([this, segment] { ShowCollectLayer(segment); })));
}

void SpinWheelScreen::ShowCollectLayer(int segment) {
    auto* result = create<Layer>();
    add(result, 1000);
    result->anchor = {.5f, .5f};
    result->scale = {0, 0};
    result->run(eased(Ease::BounceOut, scaleTo(.5f, 1)));
    // No tap counts while the layer is still growing.
    ignoreTaps(.5f);

    auto* shade = createBackground(*result, "Complete_PopupBg.png");
    shade->opacity = 0;
    shade->run(seq(wait(.5f), fadeIn(1)));
    auto* picture = createMSSprite(*result, format("BigSpin_Thumb_%d.png", segment + 1), {577, 396});
    createMSSprite(*picture, "Spin_Rays.png", picture->size().middle(), -1)->run(turnForEver(2));

    // In the order of RewardKind, beginning with coins.
    constexpr const char* kinds[]{"Coins", "Diamonds", "Energy"};
    const Prize prize = wheelSegments[size_t(segment)];
    addPlainLabel(*result, MultiLanguage(kinds[prize.kind - RewardCoins]) + format(" : %d", prize.amount),
                  {572, 274}, inLanguage(rounded(60, {300, 80})));

    auto* take = createMSSprite(*result, "Spin_Collect.png", {572, 174});
    addLabel(*take, "Collect", take->size().middle(), rounded(50, {165, 53}, darkBrown));
    onTap(*take, {.after = 0}, [=, this] { collect(*result, *shade, *picture, *take); });
}

void SpinWheelScreen::collect(Node& result, Node& shade, Node& prize, Node& tapped) {
    payWheelPrize(prize);
    spinning_ = false;
    // As long as the .8 s wait and the .5 s shrinking below, after which the layer removes itself,
    // so Collect can't be tapped twice.
    ignoreTaps(1.3f);
    tapped.run(seq(wait(.3f), hide()));
    // An early tap can come while the shade is still fading in, and that would work against the
    // fading out.
    shade.stopActions();
    shade.run(seq(wait(.8f), fadeOut(.2f)));
    result.run(seq(wait(.8f), eased(Ease::BounceOut, scaleTo(.5f, 0)), removeSelf()));
}

}  // namespace

void openSpinWheel(Node& over) { openOver<SpinWheelScreen>(over); }

// Needs no open wheel, as the prize comes from the wheel's state.
void payWheelPrize(const Node& from) {
    if (const auto prize = takeWheelPrize()) purse::earn(prize->kind, prize->amount, from);
}

}  // namespace game
