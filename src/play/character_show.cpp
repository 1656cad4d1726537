// How a customer looks: his figure, the bubbles with his order and his words, the colour of his patience.
#include <algorithm>
#include <utility>

#include "play/character.h"
#include "play/kitchen_feedback.h"
#include "play/top_panel/level_score.h"
#include "state/level_goals.h"
#include "state/speech_lines.h"
#include "state/truck_lookups.h"
#include "ui/effects.h"
#include "ui/kitchen_effects.h"
#include "ui/sound.h"
#include "ui/text.h"

namespace game {

// The bubbles go into the play layer, so they can lie above a kitchen that hides his body.
// Showing, hiding and moving him has to be done for them as well.
Character::Character(int look, Node& playLayer) : look(look), bubbles_(create<Node>()) {
    playLayer.add(bubbles_, OrderZ);
}

bool Character::init() {
    add(skeleton = create<Puppet>(customerSkeleton(look)), 1);
    skeleton->scale = {.8f, .8f};
    skeleton->set(0, "Idle", false);
    music_ = AddParticle(*this, "CustomerMusicParticle2.plist", {0, -150}, 0, true);
    notes_ = AddParticle(*this, "CustomerMusicParticle.plist", {0, -150}, 0, true);
    wave_ = AddParticle(*this, "AutoServeWave.plist", {0, -200}, 2, true);
    stars_ = AddParticle(*this, "AutoServeStar.plist", {0, -200}, 2, true);
    refill_ = AddParticle(*bubbles_, "CharProgressBoostEffect.plist", {95, -20}, 5, true);
    buildOrderBubble();
    buildSpeechBubble();
    visible = bubbles_->visible = false;
    return true;
}

// Everything that belongs to the order hangs on orderBubble, so scaling that one sprite hides or
// shows it all. The three slots have no picture until showItem fills them.
void Character::buildOrderBubble() {
    orderBubble = createMSSprite(*bubbles_, "New2_ComThinkPGreen.png", {55, -145}, 2);
    orderBubble->anchor = {.3f, 0};
    orderBubble->scale = {0, 0};
    for (MSSprite*& item : items_) item = createMSSprite(*orderBubble, {}, {});
    like_ = createMSSprite(*orderBubble, getGoalIconImageName(GoalLikes, false), {}, 10);

    bar_ = createMSSprite(*orderBubble, "NEW2_CustTPBackG.png", {16, 63});
    const Vec2 middle = bar_->size().middle();
    patience_ = create<Gauge>("NEW2_CustTPFillG.png", Gauge::Kind::Bar);
    // With this middle and rate the gauge empties downwards and keeps its full width.
    patience_->middle = {.5f, 0};
    patience_->rate = {0, 1};
    patience_->pos = middle;
    patience_->setPercent(100);
    bar_->add(patience_, 1);
    barTop_ = createMSSprite(*bar_, "NEW2_CustTPTopG.png", middle, 2);
    rising_ = AddParticle(*bar_, "ProgressFillBToT.plist", {middle.x, 10}, 3, true);
    sparkle_ = AddParticle(*bar_, "ProgressFill.plist", middle, 3, true);
}

void Character::buildSpeechBubble() {
    speech_ = createMSSprite(*bubbles_, "New_PACustThinkrText.png", {65, -115}, 1);
    speech_->anchor = {.3f, 0};
    speech_->scale = {0, 0};
    words_ = addLabel(*speech_, "", speech_->size().middle() + Vec2{0, 15},
                      {.font = RoundedArial, .size = 40, .colour = {63, 106, 225}, .box = {105, 60}});
}

Vec2 Character::getPopupPosition() const { return toWorld(orderBubble->pos) + Vec2{20, 20}; }

// ---- His order ----

static void popIn(Node& bubble, float scale, float seconds) {
    // A bubble may still be shrinking from popOut; without this, two scalings would pull at it at
    // once.
    bubble.stopActions();
    bubble.run(eased(Ease::BackOut, scaleTo(seconds, scale)));
}

static void popOut(Node& bubble) {
    bubble.stopActions();
    bubble.run(eased(Ease::BackIn, scaleTo(.1f, 0)));
}

void Character::showQueMark() {
    showTextThinking(true);
    // Who has a line gets two seconds for it before the order follows. For the others
    // showTextThinking did nothing, and the order comes without a wait.
    run(seq(wait(speaksOnEntry ? 2 : 0), call([this] { showItem(); })));
}

// Where one, two or three dishes lie in the bubble, and how large they are there.
static constexpr struct {
    // The row is the number of dishes minus 1: two dishes are 75 large and lie at heights 102 and
    // 40. Places that a row does not name stay at zero and are not used.
    float size;
    std::array<Vec2, 3> at;
} layouts[] = {{100, {{{75, 70}}}}, {75, {{{75, 102}, {75, 40}}}}, {55, {{{75, 112}, {75, 70}, {75, 28}}}}};

void Character::showItem() {
    hideTextThinking();
    for (size_t i = 0; i < items_.size(); ++i) {
        items_[i]->stopActions();
        items_[i]->visible = i < order_.size();
        // A receipe of 0 marks an empty slot. The methods that look for a dish in the bubble later
        // rely on it.
        items_[i]->receipe = items_[i]->visible ? order_[i] : 0;
        // Empty slots leave before the layout is looked up, so an empty order does not reach the
        // index -1.
        if (!items_[i]->visible) continue;
        const auto& layout = layouts[order_.size() - 1];
        items_[i]->pos = layout.at[i];
        showDish(*items_[i], layout.size);
    }
    bar_->visible = hasPatienceBar();
    // Patience begins to run a second after the order appears, or after five for a customer who
    // was cheered up on his way in.
    run(seq(wait(customerType == CustomerLosesPatience ? 5 : 1), call([this] { startProgress(); })));
    showThinkingPopup();
}

void Character::showDish(MSSprite& item, float size) const {
    item.setPicture(getItemImageNamePA1(item.receipe, false));
    AdjustScale1(item, size);
}

void Character::showThinkingPopup() {
    SoundEffect{"thinking bubble.mp3"}();
    popIn(*orderBubble, 1, .5f);
    // He can be touched only when the bubble has finished growing.
    run(seq(wait(.5f), call([this] { touchable_ = true; })));
    // Starts the listener's turns of showing and hiding. For the others the dishes stay in sight.
    if (customerType == CustomerMusicListener) HideShowOrderItem(true);
}

void Character::hideThinkingPopup() { popOut(*orderBubble); }
void Character::hideTextThinking() { popOut(*speech_); }

static constexpr int forgetting = 1;  // the tag of the listener's turns

// One has to remember what he wants: it shows for 2 seconds, and then for 4 there are question marks.
void Character::HideShowOrderItem(bool known) {
    for (MSSprite* item : items_) {
        if (!item->receipe) continue;
        // Safe from index -1 because DeleteActivity takes a dish out of order_ and clears its slot
        // in the same call: a slot that is still filled means the order is not empty.
        const float size = layouts[order_.size() - 1].size;
        showDish(*item, size);
        if (known) continue;
        item->setPicture("CommonQueMark.png");
        AdjustScale1(*item, size);
    }
    // Each turn sets the next with the opposite value, so this goes on until stopActions or the
    // tag ends it.
    run(seq(wait(known ? 2 : 4), call([=, this] { HideShowOrderItem(!known); })), forgetting);
}

Vec2 Character::getServeItemPosition(int dish) const {
    const auto item = std::ranges::find(items_, dish, &MSSprite::receipe);
    // Gives the zero vector when the dish is not in the bubble. Ask before DeleteActivity, which
    // clears the slot at once.
    return item == items_.end() ? Vec2{} : orderBubble->toWorld((*item)->pos);
}

// The dish gets its tick, and the last one that is left moves to the middle.
void Character::DeleteActivity(int dish) {
    // Counted before the dish is taken out: with two left he gets full patience for the other one,
    // but the last dish brings no refill.
    if (order_.size() >= 2) setProgressFull(false);
    const auto wanted = std::ranges::find(order_, dish);
    // One match is taken out, so a dish that was ordered twice has to be served twice.
    if (wanted != order_.end()) order_.erase(wanted);
    const auto found = std::ranges::find(items_, dish, &MSSprite::receipe);
    if (found == items_.end()) return;
    MSSprite& item = **found;
    // Cleared now, although the picture stays until the tick replaces it. A second dish of the
    // same kind then finds the other slot, and the listener's turns pass over this one.
    item.receipe = 0;
    item.run(seq(wait(.5f), call([&item] {
                     item.setPicture("CommonItemtickMark.png");
                     AdjustScale1(item, 40);
                 }),
                 wait(.2f), hide(), call([this] { ArrangeItem(); })));
}

void Character::ArrangeItem() {
    // Runs 0.7 seconds after a dish was served and looks at the order as it is by then. From three
    // dishes to two nothing moves; with none left there is nothing to move.
    if (order_.size() != 1) return;
    for (MSSprite* item : items_) {
        if (!item->receipe) continue;
        item->pos = layouts[0].at[0];
        showDish(*item, layouts[0].size);
    }
}

// ---- What he says ----

void Character::say(const std::string& english, float size, float seconds) {
    words_->set(MultiLanguage(english));
    words_->style.size = size;
    popIn(*speech_, 1, seconds);
}

void Character::showTextThinking(bool entry) {
    // The same draw decides about his greeting and about later words, so who came in silently
    // stays silent.
    if (!speaksOnEntry) return;
    words_->style.colour = customerType == CustomerInspector ? Rgb{255, 0, 0} : Rgb{63, 106, 225};
    if (entry)
        say(customerKind(customerType).greeting(), 40, .5f);
    else if (customerType == CustomerSleepy)
        say("Thanks for wakeup me.", 40, .5f);
    else
        popIn(*speech_, 1, .5f);  // he repeats himself
}

void Character::showUnsatisfiedTextThinking() {
    // The bubble comes faster here than for a greeting, a tenth of a second instead of half of
    // one.
    if (speaksOnEntry) say(getUnsatisfiedCharExitSentence(), 50, .1f);
}

// A taller height puts the bubble lower: 20 gives y = -30.
void Character::UpdatePopupPosition(float height) const { speech_->pos = {-10, -10 - height}; }

// ---- His patience and his like ----

void Character::colourBar() {
    // A kind of customer may have a fixed colour. Otherwise the mood is the index into the
    // letters, Content G, Restless O and Angry R, so the order of the enum has to match them.
    const char fixed = customerKind(customerType).bar, now = fixed ? fixed : "GOR"[int(mood())];
    // Called from each update, so pictures are set only when the letter changes. barColour_ starts
    // as 0, which is no letter, and so the first call sets them.
    if (now == std::exchange(barColour_, now)) return;
    bar_->setPicture(format("NEW2_CustTPBack%c.png", now));
    patience_->setPicture(format("NEW2_CustTPFill%c.png", now));
    barTop_->setPicture(format("NEW2_CustTPTop%c.png", now));
    orderBubble->setPicture(format("NEW2_CThinkP%c.png", now));
}

void Character::refreshLike() {
    // givesLike is not touched here, so the like comes back when his patience is filled up again.
    const bool shown = givesLike && getCustomerProgress() >= AngryBelow;
    if (shown == std::exchange(isLikeShown, shown)) return;
    like_->stopActions();
    if (!shown) {  // it drops away
        // The sprite stays visible while it falls and fades. Its place, size and opacity are all
        // changed by this, and so all three are set anew when it is shown again.
        like_->run(both(jumpBy(.5f, {0, -100}, 50, 1), scaleTo(.2f, .7f, -.7f), fadeOut(.9f)));
        return;
    }
    like_->visible = true;
    like_->opacity = 255;
    like_->scale = {.35f, .35f};
    like_->pos = {116, 124};
}

// It flies to the goal in the top panel.
void Character::AddLikeToTarget(Vec2 world) {
    if (!isLikeShown) return;
    // givesLike has to go too, or refreshLike would put the like back at the next update.
    givesLike = isLikeShown = like_->visible = false;
    // A new sprite in the parent does the flying, so it does not shrink or vanish with his bubble.
    auto* flying = createMSSprite(*parent(), getGoalIconImageName(GoalLikes, false),
                                  parent()->fromWorld(orderBubble->toWorld(like_->pos)), 100);
    flying->globalZ = 100;
    flyToGoal(*flying, parent()->fromWorld(world), 2);
}

// ---- How he moves ----

void Character::WalkAnimation() { skeleton->set(0, "Walk", true); }
void Character::RandomAnimation() { skeleton->set(0, "Idle", false); }

// The regular guests have more ways to show what they feel.
void Character::HappyAnimation() {
    // The two groups of figures spell the name of this animation differently, with spaces or with
    // underscores.
    skeleton->set(0, look <= LessonLook ? "When All Item Serve" : "When_All_Item_Serve", false);
}

// Whenever he has nothing more to do. Who walks goes on walking.
void Character::IdleAnimation() {
    if (skeleton->queued(0) || skeleton->current(0) == "Walk") return;
    const auto queue = [this](std::string_view animation) { skeleton->queue(0, animation, false); };
    const bool regular = look <= LessonLook;
    // Asleep once his order is empty. With dishes still to come he goes on to the animations below
    // like the others.
    if (customerType == CustomerSleepy && order_.empty()) return queue("Sleeping");
    // His mood is always Angry, so without this line he would get the angry animation below.
    if (customerType == CustomerRed) return queue("Idle");
    if (mood() != Mood::Content)
        return queue(!regular ? "SadAngry" : mood() == Mood::Restless ? "Sad" : "Angry");
    if (regular) {
        // A content regular gets three animations in a row: one of these by chance, then Idle,
        // then Idle_EB. Other customers get Idle alone.
        constexpr std::string_view pastimes[] = {"Happy", "Random-1", "Random-2", "Random-3"};
        queue(stage().random().oneOf(pastimes));
    }
    queue("Idle");
    if (regular) queue("Idle_EB");
}

void Character::AutoServeAction() {
    stopActions();
    // His place is free at once, while the stars are still to be seen.
    arrivals.CounterStateGL.at(size_t(counterPlace)) = 0;
    hideThinkingPopup();
    wave_->restart();
    stars_->restart();
    // The figure is gone after 0.6 seconds. He himself stays active until 1.3, which leaves the
    // wave and the stars time to play.
    skeleton->run(seq(wait(.3f), fadeOut(.3f)));
    run(seq(wait(1.3f), call([this] { deactivate(); })));
}

// ---- How they cheer each other up ----

void Character::PlayMusicParticleForAll() {
    // Dancing replaces the running animation, so it would break off the walk of someone who is
    // coming or going.
    if (state_ != State::Waiting) return;
    notes_->restart();
    skeleton->set(0, "Music_Time", false);
    for (int more = int(3 * skeleton->duration("Music_Time")); more > 0; --more)
        skeleton->queue(0, "Music_Time", false);
}

void Character::PlayMusicParticleForMusician() {
    const std::string_view music = customerKind(customerType).music;
    // A kind without a music animation stops here, before his patience is touched.
    if (music.empty()) return;
    music_->restart();
    // Adding 100 fills his patience from whatever was left, and the run-down starts again from
    // there.
    INCProgressBy(100);
    skeleton->set(0, music, true);
}

void Character::convertCharacterToBlueCharacter() {
    if (customerType == CustomerPatient) return;
    if (customerType != CustomerFunny && !order_.empty() && touchable_)
        orderBubble->run(
            times(25, seq(eased(Ease::BackOut, scaleTo(.2f, 1.05f)), eased(Ease::BackIn, scaleTo(.2f, 1)))));
    // The sleepy one keeps his type, because his words and his sleeping animation depend on it.
    if (customerType != CustomerSleepy) customerType = CustomerLosesPatience;
    patience_->stopActions();
    // The bar climbs to full in two seconds. The old run-down is stopped first, or both would move
    // the gauge.
    if (losesPatience()) patience_->run(gaugeTo(2, 100));
    rising_->restart();
    sparkle_->restart();
    // The sparks end with the climb. Eight seconds later startProgress makes him a general
    // customer, if he still has the cheered-up type, and lets his patience run down again.
    run(seq(wait(2), call([this] { rising_->stop(), sparkle_->stop(); }), wait(8),
            call([this] { startProgress(); })));
}

void Character::convertCharacterToWhiteCharacter() {
    // Without a visible order nothing happens, so a customer still on his way in is not changed.
    if (!touchable_) return;
    if (customerType == CustomerMusicListener) {
        HideShowOrderItem(true);
        // The call above shows the dishes but also sets the next turn, so the tag is stopped after
        // it. The other way round the question marks would come back.
        stopTag(forgetting);
    }
    setProgressFull(false);
    // Filling the gauge also starts it running down while his type still loses patience, so it has
    // to be stopped right after.
    PauseProgress();
    bar_->visible = false;
    if (customerType != CustomerSleepy) customerType = CustomerPatient;
}

}  // namespace game
