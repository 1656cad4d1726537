// Where the counters stand, how their icons fly, and what the clock beside the energy says.
#include "ui/top_bar.h"

#include "state/balances.h"
#include "state/cooldowns.h"
#include "ui/doors.h"
#include "ui/effects.h"
#include "ui/purse.h"
#include "ui/text.h"

namespace game {

namespace {

// A counter, and the flight of its icons. The number moves in five steps; some take so long together, others
// so long each.
struct CounterRow {
    float back, symbol, plus;  // x
    // Given before atTop moves it by frame.HeightAdjust. Earned icons end here, and paid ones
    // start here.
    Vec2 flightEnd;
    const char *symbolPicture, *icon;
    float flight;  // seconds
    // Both take the amount without its sign and give the pause in seconds between two steps of the
    // number.
    float (*stepEarned)(int amount);
    float (*stepPaid)(int amount);
    bool sounds;
};
float quick(int) { return .05f; }
// The pause shrinks as the amount grows: 10 give .05 s a step, 100 give .005 s. The amount must
// not be 0, which fly() turns away.
float halfSecond(int amount) { return .5f / float(amount); }
float twoSeconds(int amount) { return 2.f / float(amount); }
// clang-format off
constexpr CounterRow rows[] = {  // coins, diamonds, energy
    {371, 276, 456, {276, 611}, "TopPanel_Symbol_New_1.png", "Common_MoveCoinAnim1.png", .3f, halfSecond, twoSeconds, true},
    {602, 510, 685, {531, 617}, "TopPanel_Symbol_New_2.png", "TopPanel_Diamond.png",     .2f, quick,      quick,      true},
    {832, 747, 917, {762, 617}, "TopPanel_Symbol_New_3.png", "TopPanel_Veg.png",         .3f, halfSecond, quick,      false},
};
// clang-format on
size_t indexOf(RewardKind kind) { return size_t(kind - RewardCoins); }

constexpr SoundEffect iconsFly{"coin go effect_level screen.mp3"};

// The timer is hidden by moving it away, because showEnergyTime() sets its visible flag and also
// reads it as a memory of whether the store has been full.
constexpr Vec2 timerPlace{835, 578}, outOfSight{100000, 100000};

Vec2 atTop(Vec2 place) { return place + Vec2{0, frame.HeightAdjust}; }

}  // namespace

bool TopPanel::init() {
    leaveTitle();
    for (RewardKind kind : {RewardCoins, RewardDiamonds, RewardEnergy}) addCounter(kind);
    // Comes after the counters, since the endless sign is hung beside the energy counter's number.
    addTimer();
    updates(true);
    // Fills in the numbers and the clock at once; until then the labels are empty.
    update(0);
    return true;
}

TopPanel::Counter& TopPanel::counter(RewardKind kind) { return counters_[indexOf(kind)]; }

void TopPanel::addCounter(RewardKind kind) {
    const CounterRow& row = rows[indexOf(kind)];
    auto* back = createMSSprite(*this, "TopPanel_BackNew.png", atTop({row.back, 612}));
    auto* symbol = createMSSprite(*this, row.symbolPicture, atTop({row.symbol, 611}));
    auto* plus = createMSSprite(*this, "TopPanel_PlusNew.png", atTop({row.plus, 612}));
    const TextStyle number{
        .font = RoundedArial, .size = 50, .colour = {0, 110, 223}, .box = {91, 35}, .bold = true};
    // The number belongs to the back picture and is placed within it. The counter is filled before
    // onTap reads its pictures.
    counter(kind) = {kind, addPlainLabel(*back, "", {111, 22}, number), {back, symbol, plus}};
    onTap(counter(kind).pictures, {.after = 0}, [this, kind] { doors.shop(*parent(), kind); });
}

void TopPanel::addTimer() {
    // Takes the very place of the energy number; showEnergyTime() shows one or the other.
    endless_ = createMSSprite(*counter(RewardEnergy).label->parent(), "NEW_InfinitySign.png", {111, 22});
    endless_->visible = false;
    timer_ = createMSSprite(*this, "TopPanel_Timer.png", {});
    time_ = addPlainLabel(*timer_, "", {76, 22},
                          {.font = RoundedArial, .size = 50, .box = {60, 25}, .bold = true});
    ShowTimer();
}

void TopPanel::showOnly(RewardKind kind) {
    for (const Counter& one : counters_)
        for (Node* picture : one.pictures) picture->visible = one.kind == kind;
    HideTimer();
}

void TopPanel::HideTimer() { timer_->pos = outOfSight; }
void TopPanel::ShowTimer() { timer_->pos = atTop(timerPlace); }

void TopPanel::update(float) {
    showEnergyTime();
    // The store has changed before the icons land, so what is still under way is taken off: a
    // balance of 150 with 50 unseen reads 100.
    for (const Counter& counter : counters_)
        counter.label->set(std::to_string(purse::balance(counter.kind) - counter.unseen));
}

// While energy is free, the clock tells for how long; else, when the next refill comes. A full store hides it
// for good, and from that moment on the next refill counts.
void TopPanel::showEnergyTime() {
    const float free = freeEnergyLeft();
    endless_->visible = free > 0;
    counter(RewardEnergy).label->visible = free <= 0;
    if (free > 0) {
        timer_->visible = true;
        time_->set(clockTextWithHours(free));
    } else if (getTools() < fullEnergy) {
        // Leaves the visible flag alone, so a clock that a full store has hidden returns only with
        // free energy.
        time_->set(clockText(InitEnergyTimer()));
    } else if (timer_->visible) {
        // The flag makes this happen once. Otherwise the refill timer would be restarted at every
        // update for as long as the store is full.
        timer_->visible = false;
        restartEnergyTimer();
    }
}

void TopPanel::fly(RewardKind kind, int amount, Vec2 world) {
    if (amount == 0) return;
    const CounterRow& row = rows[indexOf(kind)];
    const Vec2 inBar = atTop(row.flightEnd), place = fromWorld(world);
    if (row.sounds) iconsFly();
    // One icon more than the amount, and six at most: 1 sends two, 5 or more send six. The last
    // has an opacity of 255 - 100 = 155.
    for (int i = 0; i <= std::min(std::abs(amount), 5); ++i) {
        auto* icon = createMSSprite(*this, row.icon, amount > 0 ? place : inBar, 120);
        icon->scale = {.6f, .6f};
        icon->opacity = uint8_t(255 - 20 * i);
        icon->visible = false;
        if (kind == RewardCoins) icon->run(frames(AnimCoin(), 0));
        const Vec2 end = amount > 0 ? inBar : place;
        // Each icon waits unseen for its turn, .05 s after the one before, then bends towards its
        // end from 100 units below it and removes itself.
        icon->run(seq(wait(.05f * float(i)), show(), curveTo(row.flight, icon->pos, end - Vec2{0, 100}, end),
                      removeSelf()));
    }
    count(counter(kind), amount);
}

// Adds the whole amount to unseen at once, so that the number stands still during the flight, then
// takes it back in five parts. Overlapping flights don't disturb each other, as each takes back
// just what it added.
void TopPanel::count(Counter& counter, int amount) {
    const CounterRow& row = rows[indexOf(counter.kind)];
    const float pause = amount > 0 ? row.stepEarned(amount) : row.stepPaid(-amount);
    // Holds the counter by reference, which is good for as long as the bar lives: counters_ is a
    // fixed array inside it.
    const auto reveal = [&counter](int part) { return call([&counter, part] { counter.unseen -= part; }); };
    const int step = amount / 5;
    counter.unseen += amount;
    counter.label->run(
        seq(wait(row.flight), times(4, seq(reveal(step), wait(pause))), reveal(amount - 4 * step)));
}

TopPanel* topBarOver(const Node& node) {
    // A host whose bar can't be seen is passed over and the search goes on outwards from it. The
    // cast is needed because TopBarHost itself is no Node.
    for (auto* host = node.above<TopBarHost>(); host;
         host = dynamic_cast<const Node*>(host)->above<TopBarHost>())
        if (auto* bar = host->topBar()) return bar;
    return nullptr;
}

}  // namespace game
