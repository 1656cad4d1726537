/*
 * Hands work to the main loop and copies of the game's state back to other threads. Functions
 * posted to the Inbox wait until deliver() runs them; Published is filled after a frame, one truck
 * in turn or all if marked outdated, and read under its mutex.
 */
#include "shell/phone/crossing.h"

#include <utility>

#include "shell/shell_events.h"

namespace game {

template <class T>
static T copyUnder(std::mutex& mutex, const T& shared) {
    // The copy is made before the lock is released, as the lock lives until the return is done.
    const std::lock_guard lock(mutex);
    return shared;
}

void Inbox::post(std::function<void()> told) {
    const std::lock_guard lock(mutex_);
    waiting_.push_back(std::move(told));
}

void Inbox::deliver() {
    std::unique_lock lock(mutex_);
    const auto all = std::exchange(waiting_, {});
    // Unlocked before the calls, since one of them may post() again and would block on this mutex.
    // What it posts waits for the next deliver().
    lock.unlock();
    for (const auto& told : all) told();
}

CloudDocument Published::global() const { return copyUnder(mutex_, global_); }

bool Published::hasFile(const std::string& name) const { return copyUnder(mutex_, files_).exists(name); }

Published::Truck Published::truck(int number) const {
    const std::lock_guard lock(mutex_);
    return number >= 1 && number <= std::ssize(trucks_) ? trucks_[size_t(number - 1)] : Truck{};
}

int Published::trucks() const {
    const std::lock_guard lock(mutex_);
    return int(trucks_.size());
}

void Published::afterFrame() {
    if (std::exchange(outdated_, false)) return renewAll();
    // Trucks count from 1: with three of them the turns go 1, 2, 3, 1.
    turn_ = turn_ % shellEvents.getTotalTrucksNum() + 1;
    renew(turn_, turn_);
}

void Published::renewAll() { renew(1, shellEvents.getTotalTrucksNum()); }

void Published::renew(int firstTruck, int lastTruck) {
    const std::lock_guard lock(mutex_);
    global_ = shellEvents.globalDocument();
    files_ = eng::stage().files();
    // Trucks outside the range keep their earlier copies.
    trucks_.resize(size_t(shellEvents.getTotalTrucksNum()));
    for (int number = firstTruck; number <= lastTruck; ++number)
        trucks_[size_t(number - 1)] = {shellEvents.truckDocument(number),
                                       shellEvents.truckScoreDocument(number),
                                       shellEvents.checkTruckLoadedOnce(number)};
}

}  // namespace game
