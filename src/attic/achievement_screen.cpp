/*
 * Shows the running truck's achievements as a scrolling list and pays out the diamonds of finished
 * ones. Opening it first refreshes the stored progress, then sorts the ids and builds one row for
 * each. A row's look depends on whether its achievement is under way, complete or claimed, and
 * claiming rebuilds that row in place without sorting the list again. A lesson can point at the
 * top row's claim button, and after a claim at the button that closes the popup.
 */
#include "attic/achievement_screen.h"

#include <numeric>

#include "attic/achievement_progress.h"
#include "rewards/claim_lesson.h"
#include "rewards/reward_popup.h"
#include "state/truck_progress.h"
#include "ui/purse.h"

namespace game {

namespace {

constexpr int count = std::tuple_size_v<decltype(achievements)>;

bool claimed(int id) { return isClaimed(level.RunningTruck, id); }
// Claimed and claimable exclude each other, and an achievement that is neither is still under way.
bool claimable(int id) { return getAchievementPercentage(id) == 100 && !claimed(id); }

std::string descriptionOf(const Achievement& achievement) {
    std::string text = MultiLanguage(std::string(achievement.description));
    // The gap is filled after the translation, so a translated text has to keep its %d. Only the
    // first one is replaced, and a text without any stays as it is.
    if (const size_t gap = text.find("%d"); gap != text.npos)
        text.replace(gap, 2, std::to_string(getTruckLevel(level.RunningTruck)));
    return text;
}

// The paid look has no diamond picture and no reward outline, because fillRow() returns before it
// would use them.
struct RowLook {
    const char *panel, *trophy, *diamond;
    Rgb nameOutline, description, rewardOutline;
};
// clang-format off
constexpr RowLook
    underWay {"UINEWAchievement_Panel_1.png", "Achievement_NewTropy_1.png", "AchievementDiamind_New_1.png", {92, 86, 77},  {},            {92, 86, 77}},
    complete {"UINEWAchievement_Panel_2.png", "Achievement_NewTropy_2.png", "AchievementDiamind_New_2.png", {150, 85, 25}, {161, 82, 24}, {131, 0, 8}},
    paid     {"UINEWAchievement_Panel_3.png", "Achievement_NewTropy_2.png", nullptr,                        {8, 104, 16}};
// clang-format on
constexpr Rgb green{36, 97, 18};

class AchievementScreen : public RewardPopup {
public:
    bool init() override;
    void ShowPopup();

private:
    void fillRow(MSSprite& row, int id);
    void claim(MSSprite& row, int id, const Node& diamond);
    void teach();

    ScrollView* list_ = nullptr;
    MSSprite *close_ = nullptr, *topRow_ = nullptr;
    ClaimLesson lesson_{"isAchivmentHintDone"};
};

bool AchievementScreen::init() {
    // The sorting and the rows below both read the stored percentages, so these have to be brought
    // up to date first.
    addAchievementLevelUnLock();
    addAchievementUnLockReciepes();
    addAchievementFullyUpgradeRecipies();
    addAchievementUnlockAllAppliances();

    auto* box = createMSSprite(*panel, "RecipePopup.png", {569, 348});
    addHeading("Achievements", {.at = {568, 534}});
    close_ = button("NewCommonCloseButton.png", {880, 527}, {}, [this] { lesson_.end(), HidePopup(); });
    popsIn(*close_);
    closesBeside(*box);

    box->add(list_ = create<ScrollView>(Size{616, 320}));
    list_->pos = {40, 23};
    list_->bar = true;
    list_->setInner({616, 105 * (count + 1)});
    // The list starts at its other end, and ShowPopup() then moves it to 0.
    list_->scrollTo(100);
    for (int slot = 0; int id : achievementsInListOrder()) {
        // Heights count from the bottom, and `slot` goes up before it is used. With 10
        // achievements the first row would stand at 9 * 110 + 50 = 1040 and the last at 50.
        auto* row = createMSSprite(*list_->inner(), "", {7, float(count - ++slot) * 110 + 50});
        row->anchor = {0, .5f};
        fillRow(*row, id);
        // The first in the list order, which is where teach() looks for a button.
        if (!topRow_) topRow_ = row;
    }
    return true;
}

void AchievementScreen::fillRow(MSSprite& row, int id) {
    const Achievement& achievement = achievements[size_t(id)];
    const RowLook& look = claimed(id) ? paid : claimable(id) ? complete : underWay;
    // The row is emptied first, so that this can run again on the same row after a claim.
    row.removeAll();
    row.setPicture(look.panel);
    createMSSprite(row, look.trophy, {64, 52});
    TextStyle title = caption(30, {260, 34}, look.nameOutline);
    title.alignX = -1;
    addLabel(row, std::string(achievement.name), {270, 80}, title);
    addPlainLabel(
        row, descriptionOf(achievement), {270, 50},
        inLanguage(
            {.font = Latinotype, .size = 20, .colour = look.description, .box = {260, 30}, .alignX = -1}));
    if (claimed(id)) {
        auto* seal = createMSSprite(row, "Achievement_NewTropy_3.png", {542, 50});
        addLabel(*seal, "Claimed", seal->size().middle(), caption(30, {104, 40}, green));
        return;
    }

    auto* track = createMSSprite(row, "Achievement_ProgressNew_1.png", {268, 21});
    addBar(*track, "Achievement_ProgressNew_2.png", float(getAchievementPercentage(id)));
    auto* diamond = createMSSprite(row, look.diamond, {425, 52});
    addPlainLabel(*diamond, std::to_string(achievement.diamonds), {diamond->size().w, 4},
                  caption(29, {}, look.rewardOutline));
    if (!claimable(id)) return;
    // `row` is caught by reference to the sprite itself, not to a local, so it outlives this call.
    // The id and the pointer to the diamond are copied.
    auto* take = listButton("Achievement_ClaimButtonNewUI.png", {528, 49}, {.after = 0},
                            [=, this, &row] { claim(row, id, *diamond); });
    row.add(take);
    addLabel(*take, "Claim", take->size().middle(), caption(30, take->size(), green));
}

// The order matters. The claim is stored first, so that the rebuilt row comes out as paid. The
// diamond is a child of the row and is handed to the purse before fillRow() removes it.
void AchievementScreen::claim(MSSprite& row, int id, const Node& diamond) {
    setClaimed(level.RunningTruck, id);
    purse::earn(RewardDiamonds, achievements[size_t(id)].diamonds, diamond);
    lesson_.pointAtClose(*close_);
    fillRow(row, id);
}

void AchievementScreen::ShowPopup() {
    holdBar();
    Popup::ShowPopup();
    later(.5f, [this] {
        list_->scrollTo(0, 1);
        teach();
    });
}

void AchievementScreen::teach() {
    // There is no button if the top row is under way or already claimed, and then there is nothing
    // to teach.
    const auto* take = topRow_->find<Button>();
    if (!take || !lesson_.isDue(4) || !isShowExclamatorySignInAchievement()) return;
    lesson_.begin(*this);
    // The wait gives the list time to move, since the pointer needs the button in its final place.
    once("lesson", 1.1f, [this, take] { lesson_.pointAtClaim(*take); });
}

}  // namespace

void openAchievements(Node& over) { openOver<AchievementScreen>(over); }

// No sort: each exchange may disturb the order of those that it passes.
std::vector<int> achievementsInListOrder() {
    std::vector<int> order(count);
    std::iota(order.begin(), order.end(), 0);
    for (int id = 0; id < count; ++id) {  // claimed ones change places with the lowest that isn't
        // The search runs from the bottom up. If all are claimed it finds nothing, and the order
        // stays.
        const auto lowest = std::find_if_not(order.rbegin(), order.rend(), claimed);
        // `id` stands for an achievement in the test but for a place in the exchange, and the two
        // may differ by now. If 0 and 3 of four are claimed, 0 changes with 2, giving 2 1 0 3, and
        // then place 3 changes with 1, giving 2 3 0 1.
        if (claimed(id) && lowest != order.rend()) std::swap(order[size_t(id)], *lowest);
    }
    // Claimed ones keep their places here. Open ones at 20, 100 and 60 percent become 100, 20, 60
    // and then 100, 60, 20. Equal ones aren't exchanged with each other.
    for (auto upper = order.begin(); upper != order.end(); ++upper)  // the nearer to its goal, the higher
        for (auto lower = upper + 1; lower != order.end(); ++lower)
            if (!claimed(*upper) && !claimed(*lower) &&
                getAchievementPercentage(*upper) < getAchievementPercentage(*lower))
                std::swap(*upper, *lower);
    // From the bottom up, each open one changes places with the nearest claimed one above it. The
    // 2 3 0 1 from before becomes 2 3 1 0 and then 2 1 3 0, with both claimed ones at the end.
    for (auto lower = order.rbegin(); lower != order.rend(); ++lower) {  // claimed ones that are left sink
        const auto upper = std::find_if(lower + 1, order.rend(), claimed);
        if (!claimed(*lower) && upper != order.rend()) std::swap(*upper, *lower);
    }
    return order;
}

}  // namespace game
