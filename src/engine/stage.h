// The main loop, and all that there is only one of.
#pragma once
#include <ctime>
#include <filesystem>
#include <functional>
#include <memory>
#include <string>

#include "engine/art.h"
#include "engine/node.h"
#include "engine/services.h"
#include "engine/settings.h"
#include "engine/sprites.h"

namespace eng {

struct StageConfig {
    Size window{1136, 640};          // the shape of the screen decides how far the design space grows
    uint32_t seed = 0;               // 0: from the system
    std::filesystem::path home{};    // where the game keeps its settings; empty: in memory
    std::filesystem::path assets{};  // empty: the ones of this source tree
};

// One frame after another, always in the same order: posted answers, input, frame callbacks and schedules,
// actions, change of scene, removed nodes freed, settings committed. A test moves this clock by hand; a
// window moves it sixty times a second and draws after each frame.
class Stage {
public:
    explicit Stage(StageConfig config = {});
    ~Stage();

    // At the end of this frame. A fade is so many seconds out of the black, without input.
    void replace(Scene*, float fade = 0);
    Scene* scene() const { return scene_; }
    Size design() const { return design_; }      // at least 1136 by 640
    float fade() const;                          // how black a change of scene makes the picture now, 0 to 1
    double seconds() const { return seconds_; }  // played so far
    void pause(bool on) { paused_ = on; }        // no schedules, actions or input; posted answers still come
    bool paused() const { return paused_; }
    void post(std::function<void()>);  // first thing in the next frame
    bool inputOn = true;               // the whole app's touches and keys

    void step(float dt);      // one frame
    void run(float seconds);  // many of them, a sixtieth of a second each
    bool runUntil(const std::function<bool()>& done, float limit);

    void touchBegan(Vec2 world);  // input is kept for the next frame
    void touchMoved(Vec2 world);
    void touchEnded(Vec2 world);
    void wheel(Vec2 world, float notches);
    void key(Key);
    void tap(Vec2 world);   // began and ended, each with its frame
    void tap(const Node&);  // in its middle
    void back();

    void draw(Canvas&) const;

    std::function<std::time_t()> now;  // the wall clock
    std::tm today() const;             // local time
    Settings& settings() { return *settings_; }
    Files& files() { return files_; }
    Art& art() { return *art_; }
    Random& random() { return random_; }
    Audio& audio() { return *audio_; }
    void setAudio(std::unique_ptr<Audio>);
    std::function<Size(const std::string&, const TextStyle&)> measure;  // text, when a window can measure it
    std::filesystem::path assets;

private:
    friend class Node;
    friend void adopt(Node*);
    friend void disown(Node*);
    struct Input;
    template <class T>
    struct Job;
    template <class T>
    void list(Node&, std::vector<std::shared_ptr<T>> Node::Running::*kind, std::vector<Job<T>>&);
    template <class T>
    std::vector<Job<T>> jobs(std::vector<std::shared_ptr<T>> Node::Running::*kind);
    void callSchedules(float dt);
    void stepActions(float dt);
    void dispatchInput();
    bool hears() const;  // touches and keys
    void beginTouch(Vec2 at);
    void turnWheel(Vec2 at, float notches);
    void releaseKey(Key);
    void changeScene();
    void freeWaiting();
    Size design_;
    Scene *scene_ = nullptr, *next_ = nullptr;
    float fadeLength_ = 0, fadeLeft_ = 0;
    double seconds_ = 0;
    bool paused_ = false;
    std::vector<std::function<void()>> posted_;
    std::unique_ptr<Input> input_;
    std::vector<Node*> waiting_;  // those that nobody owns: new ones, and removed ones
    Files files_;
    Random random_;
    std::unique_ptr<Settings> settings_;
    std::unique_ptr<Art> art_;
    std::unique_ptr<Audio> audio_;
};

Stage& stage();  // the one there is

}  // namespace eng
