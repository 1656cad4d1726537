// The frame: what happens in it, and in which order.
#include "engine/stage.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/running.h"

namespace eng {

// Runs the game step by step: posted callbacks come first, then queued input, schedules and
// actions, and at the end the scene changes, discarded nodes are deleted and the settings are
// committed. Work is listed from the scene's tree as jobs before it is carried out, so callbacks
// may start or end things meanwhile. Nodes reach the stage through stage(), which is valid from
// the stage's constructor until the end of its destructor.
constexpr float frameTime = 1 / 60.f;
constexpr float longestStep = .1f;  // after a stall the game goes on from where it was

static Stage* current = nullptr;
Stage& stage() { return *current; }

// The design is 1136 by 640, and grows in one direction until it has the shape of the window.
static Size designFor(Size window) {
    // A window of 2000 by 1000 has shape 2 against 1.775, so the design becomes 1280 by 640; a
    // square one gives 1136 by 1136.
    const Size least{1136, 640};
    const float shape = window.w / window.h, own = least.w / least.h;
    return {least.w * std::max(1.f, shape / own), least.h * std::max(1.f, own / shape)};
}

struct Stage::Input {
    enum Kind { Began, Moved, Ended, Wheeled, KeyReleased };
    struct Event {
        Kind kind;
        Vec2 at;
        Key key = Key::Other;
        float notches = 0;
    };
    std::vector<Event> events;
    std::vector<std::shared_ptr<Node::Running::Touching>> claimers;  // of the touch under way
    Touch touch;

    using Told = std::function<void(const Touch&)> TouchListener::*;
    void tell(Told told) {
        // A copy, so that the loop and its listeners survive if a callback leads to a change in
        // claimers.
        const auto listeners = claimers;
        for (auto& one : listeners)
            if (!one->over && one->listener.*told) (one->listener.*told)(touch);
    }
    void finish(Told told) {
        tell(told);
        claimers.clear();
    }
};

// Puts the node in line for deletion by freeWaiting, unless disown takes it out first.
void adopt(Node* node) { stage().waiting_.push_back(node); }

void disown(Node* node) {
    auto& nodes = stage().waiting_;
    const auto found = std::find(nodes.rbegin(), nodes.rend(), node);  // mostly the newest
    if (found != nodes.rend()) nodes.erase(std::next(found).base());
}

Stage::Stage(StageConfig config)
    : design_(designFor(config.window)),
      input_(std::make_unique<Input>()),
      random_(config.seed ? config.seed : std::random_device()()),
      audio_(std::make_unique<Audio>()) {
    current = this;
    now = [] { return std::time(nullptr); };
    assets = config.assets.empty() ? std::filesystem::path(ASSETS) : config.assets;
    files_.writable = config.home;
    files_.append(assets);
    std::error_code homeless;  // then the settings don't last, and say so
    if (!config.home.empty()) std::filesystem::create_directories(config.home, homeless);
    settings_ = std::make_unique<Settings>(config.home.empty() ? config.home : config.home / "settings.db");
    art_ = std::make_unique<Art>();
}

Stage::~Stage() {
    for (Scene* last : {std::exchange(scene_, nullptr), std::exchange(next_, nullptr)})
        if (last) adopt(last);
    // Done while current is still set, because what ends or is deleted here may call stage().
    // Settings changed on the way are caught by the commit below.
    freeWaiting();
    settings_->commit();
    current = nullptr;
}

void Stage::setAudio(std::unique_ptr<Audio> audio) { audio_ = std::move(audio); }

std::tm Stage::today() const {
    const std::time_t time = now();
    std::tm local{};
    localtime_r(&time, &local);
    return local;
}

// Takes over the scene, but the change itself waits for the end of a step. A scene that was still
// waiting its turn is handed over for deletion.
void Stage::replace(Scene* scene, float fade) {
    if (scene == next_ || scene == scene_) return;
    if (next_) adopt(next_);
    disown(scene);
    next_ = scene;
    fadeLength_ = fade;
}

float Stage::fade() const { return fadeLeft_ > 0 ? fadeLeft_ / fadeLength_ : 0; }

void Stage::post(std::function<void()> answer) { posted_.push_back(std::move(answer)); }

// What the nodes of a tree are busy with, in the order in which they are drawn. It is listed before any of it
// is carried out: what is started meanwhile has its turn in the next frame.
template <class T>
struct Stage::Job {
    // Nodes given to adopt are deleted after the step's jobs are done, so a bare pointer will do
    // for them.
    Node* node;
    std::shared_ptr<T> what;
};

template <class T>
void Stage::list(Node& node, std::vector<std::shared_ptr<T>> Node::Running::*kind,
                 std::vector<Job<T>>& jobs) {
    const auto& children = node.children_;
    // Relies on children being sorted by z. Those below 0 come before the node itself, the others
    // after it: children at -1, 0 and 2 give -1, node, 0, 2.
    const auto front = std::ranges::lower_bound(children, 0, {}, &Node::z);
    for (auto child = children.begin(); child != front; ++child) list(**child, kind, jobs);
    if (node.running_)
        for (auto& one : (*node.running_).*kind) jobs.push_back({&node, one});
    for (auto child = front; child != children.end(); ++child) list(**child, kind, jobs);
}

template <class T>
std::vector<Stage::Job<T>> Stage::jobs(std::vector<std::shared_ptr<T>> Node::Running::*kind) {
    std::vector<Job<T>> all;
    if (scene_) list(*scene_, kind, all);
    return all;
}

void Stage::step(float dt) {
    dt = std::clamp(dt, 0.f, longestStep);
    // What an answer posts lands in the emptied list and waits for the next step.
    for (auto& answer : std::exchange(posted_, {})) answer();
    dispatchInput();
    if (!paused_) callSchedules(dt);
    // Asked again each time, as a callback just before may have paused the game.
    if (!paused_) stepActions(dt);
    if (!paused_) seconds_ += dt;
    fadeLeft_ = std::max(0.f, fadeLeft_ - dt);
    changeScene();
    freeWaiting();
    settings_->commit();
}

void Stage::callSchedules(float dt) {
    for (auto& [node, schedule] : jobs(&Node::Running::schedules)) {
        if (!schedule->runs()) continue;
        schedule->wait -= dt;
        // Catches up on missed calls: with .05 left to wait, an interval of .05 and a dt of .1, it
        // calls twice.
        while (schedule->runs() && schedule->wait <= 0) {
            schedule->wait += schedule->interval;
            // A left that starts at 0 means no limit. A counted schedule is dropped before its
            // last call, not after it.
            if (schedule->left > 0 && --schedule->left == 0)
                Node::Running::drop(node->running_->schedules, schedule);
            schedule->call(dt);
            // Interval 0 means once a frame. Without the break, wait would stay at 0 and the loop
            // would go on for as long as the schedule runs.
            if (schedule->interval == 0) {
                schedule->wait = 0;
                break;
            }
        }
    }
}

void Stage::stepActions(float dt) {
    for (auto& [node, action] : jobs(&Node::Running::actions)) {
        if (!action->runs()) continue;
        const bool first = !std::exchange(action->started, true);
        if (first) action->act->start(*node);
        // Both start and step may end the action themselves, hence over is asked before and after.
        // The first step gets 0, so that an action begins at its very start.
        if (action->over || !action->act->step(*node, first ? 0 : dt) || action->over) continue;
        Node::Running::drop(node->running_->actions, action);
        action->act->stop(*node);
    }
}

// Input

void Stage::touchBegan(Vec2 at) { input_->events.push_back({Input::Began, at}); }
void Stage::touchMoved(Vec2 at) { input_->events.push_back({Input::Moved, at}); }
void Stage::touchEnded(Vec2 at) { input_->events.push_back({Input::Ended, at}); }
void Stage::wheel(Vec2 at, float notches) {
    input_->events.push_back({.kind = Input::Wheeled, .at = at, .notches = notches});
}
void Stage::key(Key key) { input_->events.push_back({Input::KeyReleased, {}, key}); }

void Stage::dispatchInput() {
    for (const auto& event : std::exchange(input_->events, {})) {
        if (event.kind == Input::KeyReleased) {
            if (hears()) releaseKey(event.key);
            continue;
        }
        if (event.kind == Input::Wheeled) {
            if (hears()) turnWheel(event.at, event.notches);
            continue;
        }
        input_->touch.at = event.at;
        // A new touch cancels the one under way, as does any touch event while input is shut out.
        // With claimers empty, later moves reach nobody.
        if (!hears() || event.kind == Input::Began) input_->finish(&TouchListener::cancelled);
        if (!hears()) continue;
        if (event.kind == Input::Began) beginTouch(event.at);
        if (event.kind == Input::Moved) input_->tell(&TouchListener::moved);
        if (event.kind == Input::Ended) input_->finish(&TouchListener::ended);
    }
}

bool Stage::hears() const { return inputOn && !paused_ && fadeLeft_ <= 0; }

void Stage::beginTouch(Vec2 at) {
    input_->touch = {at, at};
    auto listeners = jobs(&Node::Running::touches);
    std::ranges::reverse(listeners);  // the frontmost first
    for (auto& [node, touching] : listeners) {
        auto& listener = touching->listener;
        if (!touching->runs() || !listener.enabled || !listener.began) continue;
        if (!listener.began(input_->touch)) continue;
        input_->claimers.push_back(touching);
        // Without swallow, listeners further back are asked too and may share the touch.
        if (listener.swallow) return;
    }
}

void Stage::turnWheel(Vec2 at, float notches) {
    auto listeners = jobs(&Node::Running::touches);
    std::ranges::reverse(listeners);
    for (auto& [node, touching] : listeners) {
        const auto& listener = touching->listener;
        if (!touching->runs() || !listener.enabled) continue;
        if (listener.wheeled && listener.wheeled(at, notches)) return;
        // A swallowing layer holds the wheel back even if it has no use for it; other swallowing
        // nodes let it through.
        if (listener.swallow && dynamic_cast<Layer*>(node)) return;
    }
}

void Stage::releaseKey(Key key) {
    for (auto& [node, keying] : jobs(&Node::Running::keys))
        if (keying->runs() && keying->listener.enabled) keying->listener.released(key);
}

// The end of a frame

void Stage::changeScene() {
    if (!next_) return;
    if (scene_) adopt(scene_);
    scene_ = std::exchange(next_, nullptr);
    // Input stays shut out until this has run down, as hears tells.
    fadeLeft_ = fadeLength_;
}

void Stage::freeWaiting() {
    while (!waiting_.empty()) {
        // By index, since end may add nodes and so move the vector's contents. Nodes end before
        // this round's deletes begin, and what those deletes add gets another round.
        for (size_t i = 0; i < waiting_.size(); ++i) waiting_[i]->end();
        for (Node* node : std::exchange(waiting_, {})) delete node;
    }
}

// For tests and tools

void Stage::run(float seconds) {
    for (long left = std::lround(seconds / frameTime); left > 0; --left) step(frameTime);
}

bool Stage::runUntil(const std::function<bool()>& done, float limit) {
    // The condition is asked before the first step, and once more after the last step the limit
    // allows.
    for (long left = std::lround(limit / frameTime); !done(); --left) {
        if (left <= 0) return false;
        step(frameTime);
    }
    return true;
}

void Stage::tap(Vec2 world) {
    touchBegan(world);
    // A step between the two, so that press and release fall in different frames.
    step(frameTime);
    touchEnded(world);
    step(frameTime);
}

void Stage::tap(const Node& node) { tap(node.toWorld(node.size().middle())); }

void Stage::back() {
    key(Key::Back);
    step(frameTime);
}

}  // namespace eng
