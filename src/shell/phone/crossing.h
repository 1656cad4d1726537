// Where the shell's threads and the main loop meet. Neither ever waits for the other to finish something: the
// main loop may be inside a call to the shell, which may in turn be waiting for the thread that asks.
#pragma once
#include <functional>
#include <mutex>
#include <vector>

#include "engine/services.h"
#include "shell/cloud_document.h"

namespace game {

// What the shell has told, until the next frame begins. Also what it told before the game was launched.
class Inbox {
public:
    void post(std::function<void()>);  // from any thread
    void deliver();                    // on the main loop

private:
    std::mutex mutex_;
    std::vector<std::function<void()>> waiting_;
};

// Copies of what the shell may ask for and must be told at once. Before the launch there is nothing.
class Published {
public:
    struct Truck {
        CloudDocument progress, scores;
        bool loadedOnce = false;
    };

    // From any thread
    CloudDocument global() const;
    Truck truck(int number) const;  // empty, if there is no such truck
    int trucks() const;
    bool hasFile(const std::string& name) const;

    // On the main loop. All trucks have thousands of keys between them, so a frame renews only one of them.
    void afterFrame();
    void renewAll();
    void renewAllAfterFrame() { outdated_ = true; }

private:
    void renew(int firstTruck, int lastTruck);

    mutable std::mutex mutex_;
    CloudDocument global_;
    std::vector<Truck> trucks_;
    eng::Files files_;

    int turn_ = 0;  // these two are the main loop's alone
    bool outdated_ = false;
};

// Never destroyed: the shell's threads may still call while the process ends.
inline Inbox& inbox = *new Inbox;
inline Published& published = *new Published;

}  // namespace game
