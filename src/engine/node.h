// The tree that everything on the screen hangs in.
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/geometry.h"
#include "engine/input.h"

namespace eng {

class Action;
class Canvas;
class Node;
using Act = std::unique_ptr<Action>;

// A pointer to a node that may vanish: it turns null when the node dies.
template <class T>
class Ref {
public:
    Ref(T* node = nullptr) : life_(node ? node->life() : nullptr) {}
    T* get() const { return life_ ? static_cast<T*>(*life_) : nullptr; }
    T* operator->() const { return get(); }
    explicit operator bool() const { return get() != nullptr; }

private:
    std::shared_ptr<Node*> life_;
};

// Anything that has a place: a picture, a layer, a scene. A node owns its children. Game code holds plain
// pointers and frees nothing: a removed node lives on to the end of the frame, so it may remove itself from
// inside its own callbacks. Actions, schedules and listeners work only while the node is in the running
// scene. Children inherit place, scale, turn and visibility, but neither opacity nor colour.
class Node {
public:
    Node();
    virtual ~Node();
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;

    virtual bool init() { return true; }  // called once by create<T>(); false: no node
    virtual void update(float /*dt*/) {}  // every frame, after updates(true)
    virtual void draw(Canvas&, const Affine& /*world*/) const {}
    virtual void drawTree(Canvas&, const Affine& world) const;  // with all below; a clip cuts them

    // The tree. Children are listed by z, equal ones in the order in which they were added; those with z < 0
    // are drawn behind their parent's own picture.
    void add(Node* child, int z = 0, int tag = -1);
    void remove();
    void removeTag(int tag);
    void removeAll();  // all children
    Node* parent() const { return parent_; }
    Node* tagged(int tag) const;  // first direct child with this tag, or null
    Node* named(std::string_view name) const;
    const std::vector<Node*>& children() const { return children_; }
    template <class T>
    T* find() const {  // first direct child of this class, or null
        for (Node* child : children_)
            if (auto* found = dynamic_cast<T*>(child)) return found;
        return nullptr;
    }
    template <class T>
    T* above() const {  // nearest ancestor of this class, or null
        for (Node* node = parent_; node; node = node->parent_)
            if (auto* found = dynamic_cast<T*>(node)) return found;
        return nullptr;
    }
    bool running() const;  // in the running scene
    int z() const { return z_; }
    void setZ(int z);
    int globalZ = 0;  // above 0: drawn after everything else, in this order
    int tag = -1, extra = 0;
    std::string name;

    // The look. `pos` is where the anchor lies in the parent; a node placed `byCorner` puts its lower left
    // corner there instead, and still turns and scales about its anchor. Turns are clockwise, in degrees.
    Vec2 pos, scale{1, 1}, anchor{.5f, .5f};
    float rotation = 0;
    bool byCorner = false;
    uint8_t opacity = 255;
    Rgb colour;
    bool visible = true;
    virtual Size size() const { return size_; }
    void resize(Size size) { size_ = size; }
    Affine toParent() const;
    Affine toWorld() const;
    Vec2 toWorld(Vec2 inside) const { return toWorld()(inside); }
    Vec2 fromWorld(Vec2 world) const { return toWorld().inverse()(world); }
    Rect box() const;    // in the parent's space, whether visible or not
    bool shown() const;  // visible, and so are all above it

    // Time. A schedule has a name, and a new one of the same name replaces the old one.
    void updates(bool on);
    void every(std::string_view key, float interval, std::function<void()>, int times = -1, float first = -1);
    void once(std::string_view key, float delay, std::function<void()>);
    void cancel(std::string_view key);
    void cancelAll();
    void run(Act, int tag = 0);
    void stopActions();
    void stopTag(int tag);
    bool busy() const;  // runs an action, be it frozen or endless: the game's usual lock
    bool busyTag(int tag) const;
    // Stops what runs right now on this node and below: actions, schedules, frame callbacks, listeners.
    // What is started or added later runs, and freeze(false) lets the rest go on.
    void freeze(bool on);

    // Input. A listener lives as long as its node; the pointer may be kept to switch it.
    TouchListener* listen(TouchListener);
    KeyListener* listen(KeyListener);

    const std::shared_ptr<Node*>& life() const { return life_; }

private:
    Affine scaledAndTurned() const;
    friend class Stage;
    struct Running;  // actions, schedules, listeners
    Running& doings();
    void schedule(std::string_view key, float interval, float first, int times, std::function<void(float)>);
    template <class Which>
    void stopThose(Which);
    void end();  // of all that it and those below are busy with
    Node* parent_ = nullptr;
    std::vector<Node*> children_;
    std::shared_ptr<Node*> life_;
    std::unique_ptr<Running> running_;
    Size size_;
    int z_ = 0;
};

inline Affine Node::toParent() const {
    const Size whole = size();
    const Vec2 pivot{anchor.x * whole.w, anchor.y * whole.h};
    Affine result = rotation == 0 ? Affine{scale.x, 0, 0, scale.y, 0, 0} : scaledAndTurned();
    const Vec2 moved = result(pivot), shift = pos + (byCorner ? pivot : Vec2{});
    result.x = shift.x - moved.x, result.y = shift.y - moved.y;
    return result;
}

// A screen or popup: as large as the design, placed by its corner.
class Layer : public Node {
public:
    Layer();
};

// The root of a tree. One scene runs at a time.
class Scene : public Layer {};

void adopt(Node*);  // keeps a new node until the end of the frame, unless it is added somewhere
void disown(Node*);

// Makes a node and lets it build itself. Null when its init fails.
template <class T, class... Args>
T* create(Args&&... args) {
    auto* node = new T(std::forward<Args>(args)...);
    adopt(node);
    return node->init() ? node : nullptr;
}

// A scene with one such layer in it.
template <class T, class... Args>
Scene* sceneWith(Args&&... args) {
    auto* scene = create<Scene>();
    if (T* layer = create<T>(std::forward<Args>(args)...)) scene->add(layer);
    return scene;
}

}  // namespace eng
