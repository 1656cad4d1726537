/*
 * Plays a talk between two figures on a popup over the street map, one line at a time. The first
 * line comes by itself once the panel has dropped in, and the Next button brings the others. When
 * no line is left, Next does what Skip does: it opens the level start and removes the talk. Back
 * closes the talk without going on to the level.
 */
#include "attic/story_chat.h"

#include "attic/level_start.h"
#include "attic/street_map.h"
#include "state/globals.h"

namespace game {

namespace {

// The pictures of a face are numbered from 1 to faces. The sign of tilt also decides whether the
// name plate is mirrored.
struct Speaker {
    const char *name, *face, *balloon;
    int faces;
    float x;
    Vec2 plate, nameAt;
    float tilt;
};
// The order counts: a line that begins with 1 belongs to the first entry, any other to the second.
// figures_ follows the same order.
constexpr Speaker speakers[] = {
    {"Selvie", "StoryCharGirl", "TalkingPopup_R.png", 3, 187, {137, 17}, {136, 31}, -5},
    {"Dravin", "StoryCharBoy", "TalkingPopup_L.png", 4, 958, {89, 26}, {82, 33}, 5},
};
constexpr float listening = .85f;  // the scale of who doesn't speak

std::string faceOf(const Speaker& speaker, int face) { return format("%s_%d.png", speaker.face, face); }

TextStyle rimmed(float size, Size box, Rgb outline, Rgb colour = {}) {
    return {.font = RoundedArial,
            .size = size,
            .colour = colour,
            .box = box,
            .outline = outline,
            .outlineWidth = 3};
}

class StoryScreen : public Popup {
public:
    bool init() override;
    void ShowPopup(std::vector<std::string> lines);
    void HidePopup() override;

private:
    MSSprite* addFigure(const Speaker&);
    void addButton(const char* text, const char* picture, float x, Rgb outline, float delay, Deed);
    void showNextChat();
    void toTheLevel();

    std::vector<std::string> lines_;
    // The index of the next line to show, and so also the number of lines used up.
    size_t said_ = 0;
    MSSprite *balloon_ = nullptr, *figures_[2]{};
    Label* chat_ = nullptr;
};

bool StoryScreen::init() {
    constexpr Rgb brown{165, 75, 14}, green{60, 104, 0};
    createMSSprite(*panel, "TalkingPopup_Back.png", {568, 287});
    balloon_ = createMSSprite(*panel, "TalkingPopup_L.png", {568, 305});
    auto* header = createMSSprite(*panel, "Common_Popup2_HeaderNew.png", {568, 421});
    // Levels are numbered on across the trucks, 60 to each: level 5 of truck 2 is shown as 65.
    const int number = (level.RunningTruck - 1) * 60 + level.WhichLevel;
    addPlainLabel(*header, MultiLanguage("Level") + format(" %d", number), {166, 39},
                  inLanguage(rimmed(60, {300, 60}, {8, 120, 200})));
    addLabel(*balloon_, level.RunningTruck == 2 ? "Egg Truck" : "Pizza Truck", {298, 186},
             {.font = RoundedArial, .size = 40, .colour = brown, .box = {241, 30}, .bold = true});
    chat_ = addLabel(
        *balloon_, "", {268, 123},
        {.font = RoundedArial, .size = 30, .colour = brown, .box = {460, 100}, .alignX = -1, .alignY = 1});
    for (int i : {0, 1}) figures_[i] = addFigure(speakers[i]);

    addButton("Back", "TalkingPopup_Next.png", 408, green, .5f, [this] { HidePopup(); });
    addButton("Skip", "TalkingPopup_Skip.png", 585, {216, 41, 0}, .7f, [this] { toTheLevel(); });
    // The test here keeps showNextChat from reading past the last line. A talk without lines goes
    // to the level at the first tap.
    addButton("Next", "TalkingPopup_Next.png", 752, green, .9f,
              [this] { said_ < lines_.size() ? showNextChat() : toTheLevel(); });
    return true;
}

MSSprite* StoryScreen::addFigure(const Speaker& speaker) {
    auto* figure = createMSSprite(*this, faceOf(speaker, 1), {speaker.x, 122}, 10);
    // Anchored at its foot, a figure grows upwards when it speaks and stays on the ground.
    figure->anchor = {.5f, 0};
    figure->scale = {listening, listening};
    auto* plate = createMSSprite(*figure, "StoryCharacterupperpart.png", speaker.plate, 5);
    plate->flipX = speaker.tilt < 0;
    addLabel(*plate, speaker.name, speaker.nameAt, rimmed(80, {120, 50}, {255, 255, 255}, {0, 0, 0}))
        ->rotation = speaker.tilt;
    return figure;
}

void StoryScreen::addButton(const char* text, const char* picture, float x, Rgb outline, float delay,
                            Deed act) {
    auto* made = button(picture, {x, 183}, {.after = 0}, std::move(act));
    addLabel(*made, text, made->size().middle() + Vec2{0, 3}, rimmed(80, {made->size().w - 15, 70}, outline));
    PopupItemEffect(*made, delay);
}

void StoryScreen::ShowPopup(std::vector<std::string> lines) {
    lines_ = std::move(lines);
    panel->pos = {0, IPAD_HEIGHT};
    panel->run(moveTo(.5f, {0, -20}));
    dim->run(seq(wait(.3f), fadeIn(.3f)));
    PopupOpenSound();
    // Waits as long as the panel moves, so the first line appears when the panel has arrived.
    later(.5f, [this] {
        if (!lines_.empty()) showNextChat();
    });
}

void StoryScreen::HidePopup() {
    PopupCloseSound();
    panel->run(moveTo(.5f, {0, IPAD_HEIGHT}));
    dim->run(fadeOut(.3f));
    // The popup stays until the panel has slid out, which takes the same half second.
    later(.5f, [this] { remove(); });
}

void StoryScreen::showNextChat() {
    // Needs said_ to be below the number of lines. A line too short for its two digits is used up
    // as well, but changes nothing on the screen.
    const std::string& line = lines_[said_++];
    if (line.size() < 2) return;
    // "22Hungry?" gives who 1, which is Dravin, other 0, face 2 and the text "Hungry?".
    const int who = line[0] == '1' ? 0 : 1, other = 1 - who, face = line[1] - '0';
    // The listener may still be growing from a line of his own a moment ago. If that motion went
    // on, it would overwrite the scale set next.
    figures_[other]->stopActions();
    figures_[other]->scale = {listening, listening};
    figures_[other]->setPicture(faceOf(speakers[other], 1));
    figures_[who]->run(scaleTo(.1f, 1));
    // A face that the speaker doesn't have leaves the picture as it is, such as 4 for Selvie, who
    // has three.
    if (face >= 1 && face <= speakers[who].faces) figures_[who]->setPicture(faceOf(speakers[who], face));
    balloon_->setPicture(speakers[who].balloon);
    // The digits are cut off first, so the text is looked up for translation without them.
    chat_->set(MultiLanguage(line.substr(2)));
}

void StoryScreen::toTheLevel() {
    // Without the street map above it, Skip does nothing, and neither does Next after the last
    // line.
    if (!above<LevelScreenNew>()) return;
    // Opened before the removal, while the talk still has a parent to give.
    openLevelStart(*parent());
    remove();
}

}  // namespace

void openStoryChat(Node& over, std::vector<std::string> lines) {
    openOver<StoryScreen>(over, std::move(lines));
}

}  // namespace game
