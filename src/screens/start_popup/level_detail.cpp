/*
 * Draws the right side for the level to be played. init() builds the fixed parts once; show() then
 * sets the title, switches the marks on the three boxes and rebuilds the goals. Only stars and key
 * come from the progress passed in: title and goals are read from the level that is set up, so
 * that has to be done before show().
 */
#include "screens/start_popup/level_detail.h"

#include "flow/level_result.h"
#include "screens/start_popup/booster_picks.h"
#include "state/level_goals.h"

namespace game {

bool LevelDetail::init() {
    title_ = addChoiceTitle(*this, "");
    for (int i = 0; i < 3; ++i) subLevels_[size_t(i)] = addSubLevel(i);
    createMSSprite(*this, "SSLSTargetBG.png", {824, 377});
    addLabel(*this, "TARGETS", {825, 412}, boldText(22, {100, 22}, {160, 103, 65}));
    // A layer of their own, so that showGoals() can clear the goals without touching the rest.
    add(goals_ = create<Layer>());
    add(create<BoosterPicks>(popup));
    return true;
}

// A box with the diamonds that it brings, until it is done.
LevelDetail::SubLevel LevelDetail::addSubLevel(int index) {
    constexpr float places[] = {721, 820, 918};
    auto* box = createMSSprite(*this, "SSLSLvlStarBack.png", {places[index], 464});
    const Vec2 middle = box->size().middle();
    createMSSprite(*box, "SSLSLvlStarDiamond.png", middle + Vec2{0, 5}, 1);
    addPlainLabel(*box, std::to_string(diamondsFor(index + 1)), middle + Vec2{10, -15},
                  caption(38, {50, 38}, {130, 0, 73}), 2);

    auto* key = createMSSprite(*box, "SSLSLvlStarKeyBack.png", {15, 42}, 3);
    key->anchor = {.5f, 0};
    createMSSprite(*key, "SSLSLvlStarKey.png", key->size().middle());
    AddParticle(*key, "KeyAniParticle.plist", {key->size().w / 2, 10})->grouped = true;
    // At 5 the front lies above the diamond, the number and the key, and so covers them once the
    // sub-level is done.
    return {key, createMSSprite(*box, "SSLSLvlStarFront.png", middle, 5)};
}

void LevelDetail::show(const LevelProgress& progress) {
    title_->set(levelTitle());
    for (int index = 0; const auto& [key, done] : subLevels_) {
        done->visible = index < progress.stars;
        // With one star and keyIndex 1 the first box is covered and the second has the key; with
        // keyIndex 0 no key is shown.
        key->visible = !done->visible && index == progress.keyIndex;
        ++index;
    }
    showGoals();
}

void LevelDetail::showGoals() {
    struct Row {
        std::vector<float> icons, lines;  // x
    };
    static const Row rows[] = {{}, {{779}, {}}, {{750, 880}, {830}}, {{716, 826, 925}, {787, 885}}};
    const auto goals = levelGoals();
    // The number of goals picks the row; more than three use the last one.
    const Row& row = rows[std::min(goals.size(), std::size(rows) - 1)];

    goals_->removeAll();
    for (float x : row.lines) createMSSprite(*goals_, "SSLSTargetLIne.png", {x, 374});
    // Runs over the places and not the goals, so a fourth goal is left out.
    for (size_t i = 0; i < row.icons.size(); ++i) {
        const auto [kind, amount] = goals[i];
        // An amount of 0 leaves the icon without a number.
        const std::string text = amount ? std::to_string(amount) : "";
        auto* icon = createMSSprite(*goals_, getGoalIconImageNEWSS(kind), {row.icons[i], 377});
        TextStyle number = boldText(35, {45, 35});
        number.alignX = -1;
        const Vec2 middle = icon->size().middle();
        // 2 * middle.x is the icon's width, so the number begins 3 to the right of it.
        addPlainLabel(*icon, text, {2 * middle.x + 3, middle.y - 10}, number)->anchor = {0, .5f};
    }
}

}  // namespace game
