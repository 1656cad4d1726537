/*
 * Shows a truck's levels up to the next key box and sets up the one that is tapped. showLevels()
 * is the main path: it reads the progress into levels_, picks a key to fly, stores that, builds
 * the buttons and chooses a level; opening a box runs it again. The choice lives in the shared
 * level.WhichLevel and level.WhichSubLevel. Levels count from 1 and places in the list from 0, so
 * the box, which follows level pendingKeyLevel(), has just that number as its place.
 */
#include "screens/start_popup/levels_page.h"

#include "screens/find_job_popup.h"
#include "state/globals.h"
#include "state/level_setup.h"
#include "state/level_table.h"

namespace game {

bool LevelsPage::init() {
    add(list_ = create<ButtonGrid>("SSLSLvlBTN3.png"));
    add(detail_ = create<LevelDetail>(popup));
    addExtraJob();
    // Last, because it fills the list, the detail and the extra job layer made above.
    showLevels();
    return true;
}

void LevelsPage::addExtraJob() {
    add(extraJob_ = create<Layer>(), 10);
    createMSSprite(*extraJob_, "SSExtjobBG.png", {823, 383});
    createMSSprite(*extraJob_, "SSExtjobIcon.png", {823, 480});
    addLabel(
        *extraJob_,
        "If you have completed all 3 levels here, all the jobs available here are done! Search for extra "
        "jobs available nearby!",
        {821, 323}, {.font = Latinotype, .size = 25, .colour = {190, 64, 42}, .box = {285, 150}});
    onTap(*addGreenButton(*extraJob_, "Find Extra Job", {823, 167}, 33, {190, 33}), {.lifted = true},
          [this] { openFindJobPopup(popup); });
}

// ---- The list ----

void LevelsPage::showLevels() {
    levels_ = levelsOf(level.RunningTruck);
    const int flyingKey = levels_.letKeyFly();
    // Stored before the animation starts, so a key whose flight is cut short does not fly again
    // next time.
    storeKeyStates(level.RunningTruck, levels_);

    createLevelBTNs();
    level.WhichLevel = levels_.whichLevel();
    RefreshLevelRightSide();
    list_->show(level.WhichLevel - 1, .2f);
    if (!keyBox_) return;
    // A flying key starts the full box itself when it arrives, so only one of the two is done
    // here.
    if (flyingKey)
        flyKey(flyingKey);
    else if (levels_.keyBoxIsFull())
        keyBoxReady();
}

// Those that weren't there before pop in one after another.
void LevelsPage::createLevelBTNs() {
    // Taken before clear(). It is 0 at first, so nothing pops in then. After the box behind level
    // 10 is opened it is 11, and of 21 buttons those at places 11 to 20 pop in, .1 s apart.
    const int before = list_->count(), count = levels_.shownLevelCount();
    list_->clear(count);
    // The old box went with its button; addKeyBox() sets this again if a box is still in the way.
    keyBox_ = nullptr;
    for (int number = 1; number <= count; ++number) addLevel(number);
    for (int index = before; before > 0 && index < count; ++index) {
        Node* button = list_->at(index);
        button->scale = {0, 0};
        button->run(seq(wait(.1f * float(index - before)), eased(Ease::BackOut, scaleTo(.3f, 1))));
    }
}

void LevelsPage::addLevel(int number) {
    constexpr const char* pictures[] = {"SSLSLvlBTN1.png", "SSLSLvlBTN2.png", "SSLSLvlBTN2_2.png",
                                        "SSLSLvlBTN4.png"};
    // The kind is used as an index, so the pictures have to follow the order of LevelButton.
    const LevelButton kind = levels_.button(number);
    auto* button = list_->addButton(pictures[int(kind)], [this, number] { LevelThumbPressed(number); });
    button->enable(kind != LevelButton::Closed);
    if (kind == LevelButton::KeyBox) return addKeyBox(*button);
    if (kind == LevelButton::Closed) return;

    const bool complete = kind == LevelButton::Complete;
    addPlainLabel(*button, format("%d", getLevelNumber(level.RunningTruck, number - 1)),
                  button->size().middle() - Vec2{0, 15},
                  boldText(60, {60, 60}, complete ? Rgb{3, 108, 166} : Rgb{189, 63, 46}));
    if (!complete) addKeys(*button, levels_.at(number));
}

// Three stars, and over one of them the key that comes with it.
void LevelsPage::addKeys(Button& button, const LevelProgress& progress) {
    for (int star = 0; star < 3; ++star)
        createMSSprite(
            button, format(star < progress.stars ? "SSLSLvlStar%d.png" : "SSLSLvlStarBackBG%d.png", star + 1),
            {54, 90});
    // A key that is already won no longer hangs on the button.
    if (progress.hasKey()) return;
    constexpr Vec2 places[] = {{17, 92}, {53, 99}, {88, 92}};
    auto* key = createMSSprite(button, "SSLSLvlKey.png", places[progress.keyIndex], 1);
    key->anchor = {.5f, .1f};
    // A different time for each key keeps them from swinging in step.
    const float swing = stage().random().between(.1f, .3f);
    key->run(forever(seq(turnTo(swing, 2), turnTo(swing, -2))));
}

void LevelsPage::enableGlow(int number) {
    list_->glowAt(number - 1);
    MSSprite& glow = *list_->glow;
    // The pulse runs forever, so the old one is stopped and the size reset; otherwise each call
    // would add another.
    glow.stopActions();
    glow.scale = {1, 1};
    glow.run(forever(seq(both(scaleTo(1, .95f), fadeTo(1, 150)), both(scaleTo(1, 1), fadeIn(1)))));
}

// ---- The chosen level ----

void LevelsPage::LevelThumbPressed(int number) {
    if (ignoresTaps()) return;
    ButtonSound();
    const LevelButton kind = levels_.button(number);
    // Before all else, since the box's number is one past the last level shown and must not get
    // into level.WhichLevel.
    if (kind == LevelButton::KeyBox) return tapKeyBox();
    TapEffect(*list_->at(number - 1), 1, 1);
    if (kind == LevelButton::Complete) {
        // level.WhichLevel is left alone here, so refresh() can lead back from a finished level to
        // the one to play.
        enableGlow(number);
        return showExtraJob(true);
    }
    level.WhichLevel = number;
    RefreshLevelRightSide();
}

void LevelsPage::RefreshLevelRightSide() {
    const LevelProgress& progress = levels_.at(level.WhichLevel);
    // One star leads to sub-level 2; a level with three stars stays at 3.
    level.WhichSubLevel = std::min(progress.stars + 1, 3);
    // Needs both numbers set, and has to come before detail_->show(), which reads the prepared
    // level.
    prepareLevel();
    enableGlow(level.WhichLevel);
    detail_->show(progress);
    showExtraJob(progress.complete());
}

void LevelsPage::showExtraJob(bool instead) {
    extraJob_->visible = instead;
    detail_->visible = !instead;
}

void LevelsPage::refresh() {
    enableGlow(level.WhichLevel);
    showExtraJob(levels_.at(level.WhichLevel).complete());
    // While a key is flying the box is left alone, as the key's last steps start it.
    if (keyBox_ && !flyingKey_ && levels_.keyBoxIsFull()) keyBoxReady();
}

// ---- The key box ----

static constexpr Vec2 keyBoxPlace{51, 81};  // on its button

void LevelsPage::addKeyBox(Button& button) {
    keyBox_ = createMSSprite(button, "CmnKeyBoxAnim1.png", keyBoxPlace, 3);
    createMSSprite(button, "CmnKeyBoxKey.png", {25, 30}, 2);
    keyCount_ = addPlainLabel(button, "", {74, 28}, boldText(22, {55, 25}, {189, 63, 46}));
    showKeyCount(levels_.keys());
}

void LevelsPage::showKeyCount(int keys) { keyCount_->set(format("%d/%d", keys, levels_.pendingKeyLevel())); }

void LevelsPage::keyBoxReady() {
    // The pending level's number is the place of the box, one behind that level.
    list_->show(levels_.pendingKeyLevel(), .2f);
    if (keyBox_->busy()) return;  // it jumps, or the player has tapped it already
    keyBox_->run(
        forever(seq(both(jumpBy(.5f, {}, 10, 1), seq(scaleTo(.1f, .7f), scaleTo(.2f, 1.1f), scaleTo(.2f, 1))),
                    wait(.5f))));
}

// From the level that brought it into the box, which counts it then.
void LevelsPage::flyKey(int number) {
    // keys() counts the flying key already, so one less is shown until it lands.
    showKeyCount(levels_.keys() - 1);
    const int from = number - 1, box = levels_.pendingKeyLevel();  // places in the list
    auto* key = create<MSSprite>("CmnKeyAnim1.png");
    flyingKey_ = key;
    key->pos = list_->at(from)->pos;
    key->scale = {1.75f, 1.75f};
    // Hidden until the list has scrolled to the level it starts from.
    key->visible = false;
    list_->put(key, 100);

    const auto arrive = [this] {
        if (levels_.keyBoxIsFull())
            keyBoxReady();
        else
            list_->show(level.WhichLevel - 1, .3f);
    };
    key->run(frames(stage().art().animation("CmnKeyAnim%d.png", 1, 10, .05f), 0));
    // The list scrolls to the box in the same .5 s as the key jumps, so the key stays in view. The
    // target is worked out now, so the buttons must stay as they are during the flight. The count
    // rises once the key has shrunk away, and removeSelf() comes after all the other steps.
    key->run(seq(wait(.1f), call([=, this] { list_->show(from, 0); }), wait(.5f), show(),
                 call([=, this] { list_->show(box, .5f); }),
                 jumpTo(.5f, list_->at(box)->pos + Vec2{0, 20}, 30, 1), scaleTo(.2f, 0),
                 call([this] { showKeyCount(levels_.keys()); }), wait(.3f), call(arrive), removeSelf()));
}

void LevelsPage::tapKeyBox() {
    if (!levels_.keyBoxIsFull()) return openFindJobPopup(popup);
    // Longer than the 13 pictures of .1 s each, so no second tap falls into the opening.
    ignoreTaps(2);
    keyBox_->stopActions();
    // The jump may have been stopped in mid-air, so place and size are set anew.
    keyBox_->pos = keyBoxPlace;
    keyBox_->scale = {1.8f, 1.8f};
    keyBox_->run(seq(frames(stage().art().animation("CmnKeyBoxAnim%d.png", 1, 13, .1f)),
                     call([this] { openKeyBox(); })));
}

// The last box opens the next truck instead of more levels.
void LevelsPage::openKeyBox() {
    // Asked before openKeyBox(), after which another box may be pending.
    const bool lastBox = levels_.pendingKeyLevel() == CMNGetKeyStations().back();
    levels_.openKeyBox();
    // Has to be stored before showLevels(), which reads the states again and would otherwise bring
    // the same box back.
    storeKeyStates(level.RunningTruck, levels_);
    if (lastBox) {
        const int next = truckAfter(level.RunningTruck);
        if (next && !getTruckLock(next)) {
            // true means open here. A next truck that is open already, or none (0), leaves the
            // running truck as it is; the popup closes either way.
            setTruckLock(next, true);
            level.RunningTruck = next;
        }
        return popup.remove();
    }
    showLevels();
}

}  // namespace game
