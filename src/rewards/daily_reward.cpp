/*
 * Runs the daily reward as a chain of timed steps: the bowls open and close, swirl to shuffled
 * places and then wait for a pick. step_ decides which taps count: bowls answer while Picking, the
 * buttons once Paid. A pick pays at once, and a watched video can lead back from Paid to Picking
 * one time. The delays between the steps are plain numbers that have to cover the animations
 * before them, so change both together.
 */
#include "rewards/daily_reward.h"

#include "rewards/reward_popup.h"
#include "state/daily_bowls.h"
#include "ui/game_actions.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

constexpr auto video = "DailyRewardScreen";
// Upper row from left to right, then lower row from right to left, so each step to the next entry
// leads to a neighbour and the last one leads back to the first.
constexpr std::array<Vec2, 6> ring{{{262, 345}, {561, 345}, {861, 345}, {861, 188}, {561, 188}, {262, 188}}};
constexpr SoundEffect oneOpens{"daily reward single bowl open.mp3"},
    allOpen{"daily reward miss out bowl open.mp3"};

class Bowl : public MSSprite {
public:
    Bowl(int number, Prize content) : MSSprite("DailyRewards_Bowl_BackNew.png"), prize(content) {
        anchor = {.5f, 0};
        item_ = createMSSprite(*this, format("DailyRewards_Bowl_Item_New_%d.png", number), {108, 89});
        createMSSprite(*this, "DailyRewards_Bowl_FrontNew.png", size().middle());
        cap_ = createMSSprite(*this, "DailyRewards_Bowl_CapNew.png", capPlace);
        cap_->anchor = {.5f, 1};
        cap_->rotation = capTurn;
        amount_ = createMSSprite(*this, "DR_ScorePanel.png", {112, 6});
        addPlainLabel(*amount_, std::to_string(prize.amount), {58, 20},
                      outlined(rounded(50, {100, 40}), {31, 86, 5}, 3));
        reveal(false);
    }
    void open(float seconds, float capHeight) {
        // The item and its amount appear only when the cap has finished moving, while close hides
        // them before the cap comes down.
        cap_->run(seq(both(moveTo(seconds, {148, capHeight}), turnTo(seconds, 30)),
                      call([this] { reveal(true); })));
    }
    void close() {
        reveal(false);
        cap_->run(both(moveTo(.2f, capPlace), turnTo(.2f, capTurn)));
    }
    void standAt(Vec2 place) {
        pos = place;
        setZ(int(place.y));  // no lifted cap hides an amount of the row above
    }

    const Prize prize;
    bool picked = false;

private:
    static constexpr Vec2 capPlace{102, 119};
    static constexpr float capTurn = -8;
    void reveal(bool on) { item_->visible = amount_->visible = on; }
    MSSprite *item_, *cap_, *amount_;
};

class DailyRewardScreen : public RewardPopup {
public:
    bool init() override;
    void ShowPopup();
    void HidePopup() override;
    void update(float) override;

private:
    enum class Step { Showing, Picking, Paid, Leaving };
    void addButtons();
    void BowlOpenEffect();
    void BowlEffect();
    void askForPick();
    void pick(Bowl&);
    void MissOutAction();

    Step step_ = Step::Showing;
    int picks_ = 0;
    std::vector<Bowl*> bowls_;
    MSSprite *close_ = nullptr, *missOut_ = nullptr, *video_ = nullptr;
    Label* prompt_ = nullptr;
};

constexpr int overBowls = 1000;

bool DailyRewardScreen::init() {
    dim->opacity = 255;
    panel->pos = {0, 30};
    // The hub shines through, and lids are lifted as high as the heading: both stay behind its board.
    createMSSprite(*panel, "ExitPopupHeading.png", {563, 502}, overBowls)->scale = {1.25f, 1.25f};
    addLabel(*panel, "DAILY REWARD", {563, 502}, outlined(rounded(40, {400, 80}), {60, 35, 20}, 2),
             overBowls);
    // The size of bowls_ before the push gives both the place in the ring and, plus one, the
    // number of the picture. The ring has six places, so there must not be more prizes than that.
    for (const Prize& prize : fillDailyBowls()) {
        auto* bowl = create<Bowl>(int(bowls_.size()) + 1, prize);
        panel->add(bowl);
        bowl->standAt(ring[bowls_.size()]);
        bowls_.push_back(bowl);
        const auto isFree = [this, bowl] { return step_ == Step::Picking && !bowl->picked; };
        onTap(*bowl, {.after = 0, .when = isFree}, [this, bowl] { pick(*bowl); });
    }
    addButtons();
    prompt_ = addLabel(*panel, "Pick Any One", {568, 135}, rounded(40, {700, 60}), overBowls);
    prompt_->run(forever(seq(scaleTo(.3f, .95f), scaleTo(.2f, 1))));
    prompt_->visible = false;
    updates(true);
    return true;
}

void DailyRewardScreen::addButtons() {
    const auto isPaid = [this] { return step_ == Step::Paid; };
    missOut_ =
        button("DR_MissOutButton.png", {427, 123}, {.after = 0, .when = isPaid}, [this] { MissOutAction(); });
    addLabel(*missOut_, "Miss Out", {96, 45}, outlined(rounded(40, {170, 60}), {167, 23, 0}, 3));
    video_ = button("LS_WatchVideoNew.png", {743, 123}, {.after = 0, .when = isPaid},
                    [] { rewardFlags::ask(video); });
    addLabel(*video_, "Watch Ad To Pick Another", {145, 46}, rounded(30, {140, 60}));
    close_ = button("Common_CloseNew.png", {1020, 515}, {.when = isPaid}, [this] { HidePopup(); });
    missOut_->visible = video_->visible = close_->visible = false;
}

// It comes and goes without the gestures of a popup.
void DailyRewardScreen::ShowPopup() {
    holdBar();
    BowlOpenEffect();
}

void DailyRewardScreen::HidePopup() {
    releaseBar();
    remove();
}

void DailyRewardScreen::BowlOpenEffect() {
    for (Bowl* bowl : bowls_) {
        bowl->open(.5f, 180);
        // Opening takes .5 s, which leaves the contents on view for one second. Closing at 1.5 s
        // takes another .2 s, hence the 1.7 s before the swirl.
        bowl->once("close", 1.5f, [bowl] { bowl->close(); });
    }
    later(1.7f, [this] { BowlEffect(); });
}

// Once around the ring, together in the middle, and out to new places.
void DailyRewardScreen::BowlEffect() {
    dim->run(seq(wait(.2f), SoundAction("bowl moveing effect.mp3", 1.5f), SoundAction("bowl in.mp3", .31f),
                 SoundAction("bowl out.mp3", .42f)));
    auto places = ring;
    stage().random().shuffle(places);
    for (size_t i = 0; i < bowls_.size(); ++i) {
        std::vector<Act> round;
        // Five steps, each to the next place: bowl 4 passes places 5, 0, 1, 2 and 3. With the
        // first wait, the middle and the way out this makes .2 + 5 * .2 + .2 + .2 = 1.6 s, the
        // delay before the pick.
        for (size_t on = 1; on < ring.size(); ++on)
            round.push_back(moveTo(.2f, ring[(i + on) % ring.size()]));
        // The closing standAt renews the stacking order too, because a bowl may have changed its
        // row.
        bowls_[i]->run(seq(wait(.2f), sequence(std::move(round)), moveTo(.2f, {549, 330}),
                           eased(Ease::BackInOut, moveTo(.2f, places[i])),
                           call([bowl = bowls_[i], end = places[i]] { bowl->standAt(end); })));
    }
    later(1.6f, [this] { askForPick(); });
}

void DailyRewardScreen::askForPick() {
    step_ = Step::Picking;
    prompt_->visible = true;
    missOut_->visible = video_->visible = false;
    // The second pick may begin before the buttons of the first have come up. Their timer would
    // then show them in the middle of picking.
    cancel("buttons");
}

// A video counts as spent only with its pick: whoever never made that has it at his next daily reward.
void DailyRewardScreen::update(float) {
    // picks_ == 1 allows a single extra pick. The flag is only looked at here, and pick takes it.
    if (step_ == Step::Paid && picks_ == 1 && !ignoresTaps() && rewardFlags::watched(video)) askForPick();
}

void DailyRewardScreen::pick(Bowl& bowl) {
    // The first pick is free. A later one has to take the video's flag, and without it nothing is
    // paid or changed.
    if (picks_ > 0 && !rewardFlags::take(video)) return;
    ++picks_;
    // Leaving Picking at once shuts all bowls to further taps.
    step_ = Step::Paid;
    bowl.picked = true;
    purse::earn(bowl.prize.kind, bowl.prize.amount, bowl);

    oneOpens();
    bowl.open(.2f, 200);
    prompt_->visible = false;
    later(.2f, [this] { close_->visible = true; });
    once("buttons", 3.2f, [this] {
        missOut_->visible = true;
        // After the second pick no other video is offered, only the way out.
        video_->visible = picks_ == 1;
    });
}

void DailyRewardScreen::MissOutAction() {
    // Neither bowls nor buttons answer in this step, and update no longer asks for a pick, so the
    // opened bowls can be looked at until the popup goes.
    step_ = Step::Leaving;
    allOpen();
    for (Bowl* bowl : bowls_) bowl->open(.5f, 180);
    later(3.5f, [this] { HidePopup(); });
}

}  // namespace

void openDailyReward(Node& over) { openOver<DailyRewardScreen>(over); }

}  // namespace game
