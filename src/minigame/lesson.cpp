/*
 * Explains the mini game in three sentences, one per tap, over a darkened scene. The first is said
 * when the layer is set up, and each tap brings the next until none is left. The last tap and Skip
 * take the same way out, which runs the caller's function and removes the lesson.
 */
#include "minigame/lesson.h"

#include "ui/effects.h"
#include "ui/tap_layer.h"
#include "ui/text.h"

namespace game {

namespace {

constexpr std::array sentences{"Tap on food to serve customer", "Wrong tap costs 2 sec!",
                               "4 Food will change position in every 7 seconds after 60 seconds!"};

class Lesson : public TapLayer {
public:
    explicit Lesson(Deed afterwards) : afterwards_(std::move(afterwards)) {}
    bool init() override;

private:
    void sayNext();
    void end();

    Deed afterwards_;
    size_t said_ = 0;
    Node *dim_ = nullptr, *bubble_ = nullptr;
    Label* text_ = nullptr;
};

bool Lesson::init() {
    dim_ = createBackground(*this, "Complete_PopupBg.png");
    bubble_ = createBackground(*this, "NewHintPopup.png");
    createLabel(*bubble_, "Chef", {406.56f, 242.11f}, {.font = Latinotype, .size = 30});
    text_ = addLabel(*bubble_, "", {416.55f, 130.44f},
                     {.font = Latinotype, .size = 50, .colour = {19, 74, 158}, .box = {280, 140}});

    const TextStyle rimmed{.font = Latinotype, .size = 25, .outline = {13, 67, 145}, .outlineWidth = 3};
    createLabel(*this, "Tap anywhere to continue", {568, 130}, rimmed);
    const TapStyle quietly{.after = 0, .sound = nullptr, .squash = false};
    onTap(*createLabel(*this, "Skip", {918, 100}, rimmed), quietly, [this] { end(); });
    // The count is already 1 after the first sentence, so two taps show the others and the third
    // ends the lesson.
    onTap(*dim_, quietly, [this] { said_ < sentences.size() ? sayNext() : end(); });
    sayNext();
    return true;
}

void Lesson::sayNext() {
    // The count goes up as the sentence is read, so callers must check that one is left.
    text_->set(MultiLanguage(sentences[said_++]));
    dim_->opacity = 0;
    dim_->run(fadeTo(.2f, 150));
    bubble_->scale = {0, 0};
    bubble_->run(scaleTo(.1f, 1));
    // Keeps a quick double tap from passing over a sentence.
    ignoreTaps(.5f);
}

void Lesson::end() {
    // Called before the removal, while the layer that holds the function is still in place.
    afterwards_();
    remove();
}

}  // namespace

void openMiniGameLesson(Node& over, std::function<void()> afterwards) {
    over.add(create<Lesson>(std::move(afterwards)), 70);
}

}  // namespace game
