/*
 * Lets the player pick boosters for the next level and starts it. A tap only flips a slot's picked
 * flag and pictures; play then checks the energy, pays for the picks and loads the kitchen. A slot
 * without stock leads to the store instead.
 */
#include "screens/start_popup/booster_picks.h"

#include "flow/level_result.h"
#include "state/boosters.h"
#include "state/settings.h"
#include "ui/doors.h"
#include "ui/insufficient_screen.h"
#include "ui/loading_scene.h"

namespace game {

bool BoosterPicks::init() {
    addLabel(*this, "BOOSTERS", {822, 325}, boldText(22, {135, 25}, {160, 103, 65}));
    onTap(*addGreenButton(*this, "PLAY", {823, 167}, 40, {130, 70}), {.after = 0, .lifted = true},
          [this] { play(); });
    for (int i = 0; i < 3; ++i) addSlot(i);
    return true;
}

// ---- The slots ----

void BoosterPicks::addSlot(int index) {
    constexpr Vec2 places[] = {{721, 261}, {823, 261}, {924, 261}}, icons[] = {{30, 56}, {45, 41}, {40, 49}};
    Slot& slot = slots_[size_t(index)];
    slot.back = createMSSprite(*this, "SSLSBoostBackB.png", places[index]);
    const Vec2 middle = slot.back->size().middle();
    // A locked slot gets no tap and keeps its null stock and tick, so tap() can't reach them and
    // picked stays false for play().
    if (!getBoosterUnlocked(slot.booster)) {
        createMSSprite(*slot.back, "SSLSBoostLock.png", middle + Vec2{0, 5});
        return;
    }
    auto* icon = createMSSprite(*slot.back, format("SSLSBoost%d.png", index + 1), icons[index]);
    if (slot.booster == NoBurning)
        createMSSprite(*icon, "NEW2_FireTarget1.png", icon->size().middle())
            ->run(frames(stage().art().animation("NEW2_FireTarget%d.png", 1, 7, .1f), 0));
    if (slot.booster == ZeroCookingTime)
        createMSSprite(*icon, "NEW2_InstaRound.png", icon->size().middle(), -1);
    addStock(slot);
    slot.tick = createMSSprite(*slot.back, "SSLSBoostTick.png", {29, 14}, 1);
    slot.tick->visible = false;
    // The slot is held by reference, which works because it lives in this object's own array and
    // never moves.
    onTap(*slot.back, {.after = 0, .lifted = true}, [this, &slot] { tap(slot); });
}

// How many the player owns; a plus leads to the store.
void BoosterPicks::addStock(Slot& slot) {
    slot.stock = createMSSprite(*slot.back, "SSLSBoostCountBG.png", {10, 10}, 1);
    const Vec2 middle = slot.stock->size().middle();
    if (const int owned = getBooster(slot.booster); owned < 1)
        createMSSprite(*slot.stock, "SSLSBoostCountBGPLUS.png", middle);
    else
        addPlainLabel(*slot.stock, format("%d", owned), middle + Vec2{0, 2},
                      caption(30, {30, 30}, {4, 91, 135}));
}

void BoosterPicks::tap(Slot& slot) {
    // Stock is read afresh at the tap. The store opens over the hub, so this popup can go; picks
    // made so far are dropped unpaid.
    if (getBooster(slot.booster) < 1) {
        doors.boosterStore(hub());
        popup.remove();
        return;
    }
    slot.picked = !slot.picked;
    slot.back->setPicture(slot.picked ? "SSLSBoostBackG.png" : "SSLSBoostBackB.png");
    slot.stock->visible = !slot.picked;
    slot.tick->visible = slot.picked;
}

// ---- Play ----

void BoosterPicks::play() {
    setInt("OfferOnce", 1);
    // Checked before anything is paid: a player without energy keeps his boosters and his picks.
    if (!hasEnergyToPlay()) {
        openOver<InsufficientScreen>(popup, RewardEnergy);
        return;
    }
    // Must come before the payments, or it would wipe out the picks they have just recorded.
    resetAllBoosterSelectedFromStartUp();  // those of the last level worked only there
    for (const Slot& slot : slots_)
        if (slot.picked) payForLevel(slot.booster);
    stockShelf();
    later(.5f, [this] { loadKitchen(hub(), 3); });
}

}  // namespace game
