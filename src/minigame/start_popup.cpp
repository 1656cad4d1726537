/*
 * Shows the goal of the current level and offers a run for free, for diamonds or for a video. As
 * long as the free play is unused it is the one way offered; the video button and its timer exist
 * only after that. Each way does its own booking first and then calls play, which goes through
 * leave to bring the play area on stage. The close button uses leave as well. StartTimer keeps the
 * lock on the video button in step with the stored cooldown.
 */
#include "minigame/start_popup.h"

#include "minigame/mini_game_popup.h"
#include "minigame/play_area.h"
#include "minigame/progress.h"
#include "ui/doors.h"
#include "ui/purse.h"
#include "ui/reward_flags.h"

namespace game {

namespace {

constexpr auto playVideo = "MiniGamePlayWithVideo";
constexpr Rgb green{41, 128, 8}, brown{142, 80, 42};

void growIn(Node& button) {
    // The button starts at size zero and stays so for the quarter second of waiting, then springs
    // out.
    button.scale = {0, 0};
    button.run(seq(wait(.25f), eased(Ease::BackIn, scaleTo(.1f, 1))));
}

class MiniGame_StartPopup : public MiniGamePopup {
public:
    explicit MiniGame_StartPopup(bool withLesson) : withLesson_(withLesson) {}
    bool init() override;

private:
    void addTitle();
    void addGoal();
    void addMilestones();
    void addFreePlay();
    void addPaidPlay();
    void addVideoPlay();
    void addTimer();
    void StartTimer();
    void play();
    void leave(Deed way);

    const bool withLesson_;
    const int level_ = getMiniGameRunningLevel();
    Node *box_ = nullptr, *video_ = nullptr, *timer_ = nullptr;
    Label* time_ = nullptr;
};

bool MiniGame_StartPopup::init() {
    box_ = createMSSprite(*panel, "MGS_Popup.png", {568, 358});
    box_->scale = {.95f, .95f};
    addTitle();
    addGoal();
    addMilestones();
    // The outer leave belongs to the tap; the inner function removes the popup when the delay is
    // over.
    growIn(*addButton(*box_, "MGS_Close.png", {699, 425}, [this] { leave([this] { remove(); }); }));
    if (hasFreePlay()) {
        addFreePlay();
    } else {
        addPaidPlay();
        // Has to come before addTimer, which calls StartTimer, and that colours the video button
        // and its parts.
        addVideoPlay();
        addTimer();
    }
    return true;
}

void MiniGame_StartPopup::addTitle() {
    // Language 0 has its title as a picture. Others get a label, which can be translated.
    if (frame.LanguageID == 0) {
        createMSSprite(*box_, "MGS_Title.png", {349, 440});
        return;
    }
    TextStyle style = rimmed(40, {124, 58, 4}, {300, 50});
    style.colour = {255, 247, 137};
    createLabel(*box_, "Zoza Zoviduva", {414, 448}, style);
}

void MiniGame_StartPopup::addGoal() {
    createMSSprite(*box_, "MGS_Board.png", {450, 204});
    createMSSprite(*box_, "MGS_Character.png", {232, 238});
    createMSSprite(*box_, "MGS_PlaySmall.png", {451, 322});
    createLabel(*box_, "Play Fast", {447, 294}, coloured(35, green));
    createLabel(*box_, "Win Fast", {447, 259}, coloured(35, green));
    createLabel(*box_, "Serve Atleast", {456, 204}, coloured(25, brown));
    TextStyle number = rimmed(40, {55, 119, 26});
    number.colour = {27, 217, 5};
    createLabel(*box_, std::to_string(MiniGameLevelCharacters(level_)), {415, 161}, number);
    createMSSprite(*box_, "MGS_CustomerIcon.png", {478, 150});
    createLabel(*box_, "To Win Exciting Rewards", {480, 101}, coloured(20, brown, {285, 50}));
}

void MiniGame_StartPopup::addMilestones() {
    auto* back = createMSSprite(*box_, "MGS_Progress1.png", {-60, 219});
    // Both the bar and the stars measure levels against the total of 15. At level 3 the bar is 20
    // percent full, and a gift for level 3 would have its star at a fifth of the height.
    addBar(*back, "MGS_Progress2.png", 100.f * float(level_) / MiniGameTotalLevels)->rate = {0, 1};
    const auto [width, height] = back->size();
    for (const Gift& gift : miniGameGifts)
        createMSSprite(*back, "MGS_Progress_Star.png",
                       {width / 2, height * float(gift.level) / MiniGameTotalLevels});
}

// ---- Three ways to play ----

void MiniGame_StartPopup::addFreePlay() {
    auto* free = addButton(*box_, "MGS_PlayBtn.png", {310, 21}, [this] {
        // The free play is used up at the tap, before the delay in leave, so it counts even if the
        // run is broken off.
        useFreePlay();
        play();
    });
    createLabel(*free, "Play", {117, 47}, rimmed(40, {36, 97, 18}, {free->size().w - 24, 60}));
    growIn(*free);
}

void MiniGame_StartPopup::addPaidPlay() {
    const int price = miniGamePrice(level_);
    // Made before the button, because the tap's function needs the pointer. It is hung on the
    // button further down.
    auto* diamond = create<MSSprite>("MGS_PlayBtnDiamond.png");
    auto* paid = addButton(*box_, "MGS_PlayBtn.png", {225, 21}, [this, price, diamond] {
        // If the payment fails, leave is not called: the shop opens over this popup, and the
        // player can try again afterwards.
        purse::pay(RewardDiamonds, price, *diamond) ? play() : doors.shop(*this, RewardDiamonds);
    });
    diamond->pos = {185, 38};
    paid->add(diamond);
    createLabel(*paid, "Play With", {86, 44}, rimmed(45, {52, 118, 4}, {146, 40}));
    createLabel(*paid, std::to_string(price), {182, 28}, rimmed(25, {128, 0, 7}))->anchor = {0, .5f};
    growIn(*paid);
}

void MiniGame_StartPopup::addVideoPlay() {
    video_ = createMSSprite(*box_, "MGS_VideoBtn.png", {472, 22}, 1);
    createLabel(*video_, "Play With", {98, 42}, rimmed(40, {36, 97, 18}, {146, 40}))->style.alignX = -1;
    createMSSprite(*video_, "MGS_VideoBtn_Ad.png", {186, 34});

    const auto watched = [this] {
        // The cooldown is stored first, since StartTimer reads it. The lock then shows during the
        // delay before the run and refuses a second tap.
        startVideoCooldown();
        StartTimer();
        play();
    };
    // timer_ is still null when this is written. It is read through this at the tap, by which time
    // addTimer has set it.
    const auto isOpen = [this] { return !timer_->visible && !video_->busy(); };
    onTap(*video_, {.after = 0, .sound = &Sound_TapSound, .when = isOpen},
          [this, watched] { rewardFlags::ask(*this, playVideo, watched); });
}

void MiniGame_StartPopup::addTimer() {
    timer_ = createMSSprite(*box_, "MGS_VideoTimerPanel.png", {163, 361}, 2);
    timer_->anchor = {.8f, 0};
    // One beat takes four seconds, shrinking to nine tenths and back, for as long as the panel
    // exists.
    timer_->run(forever(seq(scaleTo(2, .9f), scaleTo(2, 1))));
    createMSSprite(*timer_, "MGS_VideoTimerPanel_Lock.png", {46, 75});
    TextStyle words = coloured(22, {43, 43, 43}, {130, 90});
    words.lineGap = -10;
    addLabel(*timer_, "Come back in", {130, 77}, words);
    time_ = addPlainLabel(*timer_, "", {130, 40}, coloured(25, green, {150, 60}));
    StartTimer();
}

void MiniGame_StartPopup::StartTimer() {
    const int left = videoCooldownLeft();
    timer_->visible = left > 0;
    time_->set(clockTextWithHours(float(left)));
    video_->colour = left > 0 ? Rgb{150, 150, 150} : Rgb{};
    for (Node* part : video_->children()) part->colour = video_->colour;
    // Calls itself again each second while time is left. The call that finds zero hides the panel,
    // gives the button its colour back and sets no further one.
    if (left > 0) once("cooldown", 1, [this] { StartTimer(); });
}

void MiniGame_StartPopup::play() {
    // The play area is made inside this function, so its clock and scene are set up after the
    // delay and not at the tap.
    leave([this] { stage().replace(sceneWith<MiniGame_PlayArea>(withLesson_), .2f); });
}

// A video that ends from now on counts at the next visit.
void MiniGame_StartPopup::leave(Deed way) {
    // Has to come before the delay starts, or a video that ends during it could call play while
    // the popup is already being left.
    cancel(playVideo);
    leaveBy(std::move(way));
}

}  // namespace

void openMiniGame(Node& over, bool withLesson) {
    // Before the popup is made, because its level_ is read from the store at construction.
    prepareMiniGame();
    over.add(create<MiniGame_StartPopup>(withLesson), 100, miniGameTag);
}

}  // namespace game
