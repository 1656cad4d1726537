// The tree: who hangs where, where that is on the screen, and what each node is busy with.
#include "engine/node.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/running.h"
#include "engine/stage.h"

namespace eng {

// Whoever keeps a share of life_ can ask later whether the node still exists: the destructor sets
// the pointer inside to null.
Node::Node() : life_(std::make_shared<Node*>(this)) {}

Node::~Node() {
    *life_ = nullptr;
    // A parent owns its children. They go without end(), so this gives their running actions no
    // stop().
    for (Node* child : children_) delete child;
}

// The tree

static void insertByZ(std::vector<Node*>& nodes, Node* node) {
    // Goes behind those of equal z in the list, so siblings with the same z keep the order in
    // which they came.
    nodes.insert(std::ranges::upper_bound(nodes, node->z(), {}, &Node::z), node);
}

void Node::add(Node* child, int z, int tag) {
    // Moving from one parent to another skips end(), so actions and schedules go on. A child
    // without a parent is taken back through disown(), the counterpart of adopt() in remove().
    if (child->parent_)
        std::erase(child->parent_->children_, child);
    else
        disown(child);
    child->parent_ = this;
    child->z_ = z;
    child->tag = tag;
    insertByZ(children_, child);
}

// Takes the node out of the tree and ends what it and its children are doing, but doesn't delete
// it here: end() still works on it after adopt(). Without a parent nothing happens.
void Node::remove() {
    if (!parent_) return;
    std::erase(parent_->children_, this);
    parent_ = nullptr;
    adopt(this);
    end();
}

void Node::removeTag(int wanted) {
    if (Node* child = tagged(wanted)) child->remove();
}

void Node::removeAll() {
    while (!children_.empty()) children_.back()->remove();
}

Node* Node::tagged(int wanted) const {
    const auto found = std::ranges::find(children_, wanted, &Node::tag);
    return found == children_.end() ? nullptr : *found;
}

Node* Node::named(std::string_view wanted) const {
    const auto found = std::ranges::find(children_, wanted, &Node::name);
    return found == children_.end() ? nullptr : *found;
}

bool Node::running() const {
    const Node* root = this;
    while (root->parent_) root = root->parent_;
    // Being in some tree isn't enough; its root must be the stage's present scene.
    return root == stage().scene();
}

void Node::setZ(int z) {
    // Setting the same z again keeps the place among equals; a real change puts the node after
    // them.
    if (z == z_) return;
    z_ = z;
    if (!parent_) return;
    // It must leave the list before it is put back, since insertByZ searches a list that has to be
    // sorted.
    std::erase(parent_->children_, this);
    insertByZ(parent_->children_, this);
}

// The look

Affine Node::scaledAndTurned() const {
    // Rotation counts clockwise in degrees while y points up, hence the minus: 90 turns a point on
    // the right to one below.
    const float angle = -rotation * std::numbers::pi_v<float> / 180, cos = std::cos(angle),
                sin = std::sin(angle);
    return {cos * scale.x, sin * scale.x, -sin * scale.y, cos * scale.y, 0, 0};
}

Affine Node::toWorld() const { return parent_ ? parent_->toWorld() * toParent() : toParent(); }

// In the parent's space, not the world's.
Rect Node::box() const { return toParent().box(size()); }

bool Node::shown() const { return visible && (!parent_ || parent_->shown()); }

// Time

Node::Running& Node::doings() {
    // Made on first use, so running_ is null for a node that never did anything, and the other
    // methods must check for that.
    if (!running_) running_ = std::make_unique<Running>();
    return *running_;
}

static const std::string everyFrame = "update()";

void Node::updates(bool on) {
    // Cancelled first even when switching on, or a second updates(true) would call update() twice
    // a frame.
    cancel(everyFrame);
    if (on) schedule(everyFrame, 0, 0, -1, [this](float dt) { update(dt); });
}

// A key stands for one schedule: a new one replaces the old. A negative `first` waits one
// interval, and with `times` 0 only the cancelling remains.
void Node::every(std::string_view key, float interval, std::function<void()> call, int times, float first) {
    cancel(key);
    schedule(key, interval, first < 0 ? interval : first, times, [call = std::move(call)](float) { call(); });
}

void Node::once(std::string_view key, float delay, std::function<void()> call) {
    every(key, delay, std::move(call), 1);
}

void Node::schedule(std::string_view key, float interval, float first, int times,
                    std::function<void(float)> call) {
    if (times == 0) return;
    auto schedule = std::make_shared<Running::Schedule>();
    schedule->key = key;
    schedule->call = std::move(call);
    schedule->interval = interval > .001f ? interval : 0;  // 0: every frame
    schedule->wait = first;
    schedule->left = times;
    doings().schedules.push_back(std::move(schedule));
}

void Node::cancel(std::string_view key) {
    if (!running_) return;
    // The single = is meant: it marks the schedule as over while erasing it, so whoever still
    // holds a share can see that. The && keeps other keys untouched.
    std::erase_if(running_->schedules, [&](auto& one) { return one->key == key && (one->over = true); });
}

void Node::cancelAll() {
    if (!running_) return;
    for (auto& one : running_->schedules) one->over = true;
    running_->schedules.clear();
}

void Node::run(Act act, int tag) {
    auto performance = std::make_shared<Running::Performance>();
    performance->act = std::move(act);
    performance->tag = tag;
    doings().actions.push_back(std::move(performance));
}

// Takes the chosen actions off the list before it stops any, so a stop() that starts or stops
// actions on this node doesn't disturb the loop.
template <class Which>
void Node::stopThose(Which which) {
    if (!running_) return;
    auto& actions = running_->actions;
    const auto kept =
        std::stable_partition(actions.begin(), actions.end(), [&](auto& one) { return !which(*one); });
    // These shares keep the actions alive after the list lets go of them.
    const Running::List<Running::Performance> ended(kept, actions.end());
    actions.erase(kept, actions.end());
    for (auto& one : ended) {
        one->over = true;
        // An action that never started has nothing to undo.
        if (one->started) one->act->stop(*this);
    }
}

void Node::stopActions() {
    stopThose([](auto&) { return true; });
}

void Node::stopTag(int tag) {
    stopThose([tag](auto& one) { return one.tag == tag; });
}

// Counts actions only; schedules don't make a node busy.
bool Node::busy() const { return running_ && !running_->actions.empty(); }

bool Node::busyTag(int tag) const {
    return running_ && std::ranges::any_of(running_->actions, [tag](auto& one) { return one->tag == tag; });
}

void Node::freeze(bool on) {
    // Reaches what exists now; something added later isn't frozen by this call.
    if (running_) running_->each([on](Running::Doing& one) { one.frozen = on; });
    for (Node* child : children_) child->freeze(on);
}

void Node::end() {
    stopActions();
    cancelAll();
    // The listeners themselves stay until the node goes: its own code may still switch them.
    if (running_) running_->each([](Running::Doing& one) { one.over = true; });
    // Goes by index and asks for the size each time, because ending a child may change children_
    // and would break iterators.
    for (size_t i = 0; i < children_.size(); ++i) children_[i]->end();
}

// Input

TouchListener* Node::listen(TouchListener listener) {
    auto& touches = doings().touches;
    touches.push_back(std::make_shared<Running::Touching>());
    touches.back()->listener = std::move(listener);
    // Each listener has its own shared object, so this pointer stays good when the list grows.
    return &touches.back()->listener;
}

KeyListener* Node::listen(KeyListener listener) {
    auto& keys = doings().keys;
    keys.push_back(std::make_shared<Running::Keying>());
    keys.back()->listener = std::move(listener);
    return &keys.back()->listener;
}

Layer::Layer() {
    byCorner = true;
    resize(stage().design());
}

}  // namespace eng
