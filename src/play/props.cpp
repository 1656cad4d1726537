/*
 * Turns table rows into the pictures, gauges and particle clouds of one place, and plays timed
 * shows on them. Building keeps each node together with the look it had at that moment. A show
 * first resets the place, then starts its steps on the parts they name, and a clock node resets
 * the place again when the cooking time is over. Steps and lookups by name mark a part as touched,
 * and a reset restores just the touched ones. Whether a dish waits is remembered here, so that
 * later resets bring back the matching look.
 */
#include "play/props.h"

#include <algorithm>
#include <cmath>

#include "play/food_truck_base.h"
#include "state/kitchen_items.h"
#include "ui/effects.h"
#include "ui/game_actions.h"
#include "ui/kitchen_effects.h"

namespace game {

// Before what it circles, and back behind it.
static void circle(Node& node, Vec2 radii, float seconds) {
    // The node's place is the leftmost point of the ellipse. A curve of this kind rises to 3/4 of
    // its control points' height, hence the 4/3: for a radius of 30 they lie 40 away, and the path
    // reaches 30.
    const Vec2 left = node.pos, right = left + Vec2{2 * radii.x, 0}, arch{0, radii.y * 4 / 3};
    const int z = node.z();
    node.run(forever(seq(ZorderLocalAction(z), curveTo(seconds / 2, left - arch, right - arch, right),
                         ZorderLocalAction(z - 2), curveTo(seconds / 2, right + arch, left + arch, left))));
}

// Starts what goes on all the time. It ends with the node's other actions.
static void live(Node& node, const Idle& idle, const std::string& pictures) {
    // The pair has another meaning for each kind: a distance, degrees, two opacities, or the
    // height of a hop.
    const auto [x, y] = idle.by;
    const float seconds = idle.seconds;
    switch (idle.kind) {
        case Idle::None: return;
        case Idle::Jiggles:
            if (idle.degrees != 0) randomRotationWithAction(node, int(idle.degrees), seconds);
            return randomMovementWithAction(node, idle.by, seconds);
        // Rounded up, so that half a degree becomes 1 and not 0.
        case Idle::Rocks: return randomRotationWithAction(node, int(std::ceil(x)), seconds);
        case Idle::Pulses: return scaleAction(node, seconds, x, y);
        case Idle::Glows:
            return node.run(forever(seq(fadeTo(seconds, uint8_t(x)), fadeTo(seconds, uint8_t(y)))));
        case Idle::Hops: return node.run(forever(seq(jumpBy(.3f, {}, y, 1), wait(seconds))));
        case Idle::Circles: return circle(node, idle.by, seconds);
        case Idle::Plays:
            return node.run(
                frames(stage().art().animation(pictures.c_str(), idle.first, idle.last, seconds), 0));
    }
}

// One picture or cloud of particles, and the look that it was built with.
struct Props::Part {
    Part(Node& node, std::string_view name, Look look, const Idle& idle, std::string idlePictures,
         float full = 0)
        : node(node), name(name), look(look), idle(idle), idlePictures(std::move(idlePictures)), full(full) {
        // By now the fields below hold the node's resting state. They must be read before the idle
        // motion starts, or a reset would return to some point along the way. A hidden node starts
        // its idle when it appears.
        if (node.visible) live(node, idle, this->idlePictures);
    }
    Node& node;
    // A view and no copy: the text must outlive the part.
    const std::string_view name;
    const Look look;
    const Idle idle;
    const std::string idlePictures;
    const float full;
    // Something may have changed the node since it was built or last restored.
    bool touched = false;

    void appear() {
        // A node already in sight has its idle running, and a second one would be added on top.
        if (!node.visible) live(node, idle, idlePictures);
        node.visible = true;
    }
    void fly(bool on) {
        if (cloud) on ? cloud->restart() : cloud->stop();
    }
    Act motion(const ShowStep&, std::string picture, float length);
    void restore(bool dishWaits);

private:
    // Must stay above the frame, whose initial value is read through this pointer.
    Sprite* const sprite = dynamic_cast<Sprite*>(&node);
    Particles* const cloud = dynamic_cast<Particles*>(&node);
    const Vec2 pos = node.pos, scale = node.scale;
    const float rotation = node.rotation;
    const int z = node.z();
    const uint8_t opacity = node.opacity;
    const bool visible = node.visible;
    const FramePtr frame = sprite ? sprite->frame() : nullptr;
};

// ---- Building ----

Props::Props(FoodTruckBase& kitchen, const std::vector<SpriteRow>& rows, Base base)
    : kitchen_(kitchen), base_(base), clock_(create<Node>()) {
    kitchen.playLayer->add(clock_);
    // The place's own picture gets the empty name, so a step that names nobody is meant for it.
    if (base.own) parts_.push_back(std::make_unique<Part>(*base.own, "", base.look, Idle{}, ""));
    for (const SpriteRow& row : rows)
        if (standsHere(row)) build(row);
}

// Defined here because the list's unique pointers need the complete Part to delete it.
Props::~Props() = default;

bool Props::standsHere(const SpriteRow& row) const {
    // A row with an item of its own follows that item's level, otherwise the place's. A level
    // below 0 counts as 0 for the lower bound but as itself for the upper: at level -1 a row from
    // 0 to -1 stands, and at level 0 it goes.
    const int itemLevel = row.item ? getItemLevel(kitchen_.table().truck, row.item) : base_.itemLevel;
    return (row.look == Look::Locked) == (base_.look == Look::Locked) &&
           (row.place < 0 || row.place == base_.place) && std::max(itemLevel, 0) >= row.fromLevel &&
           itemLevel <= row.toLevel;
}

std::vector<Node*> Props::parentsOf(const SpriteRow& row) const {
    if (row.on.empty() && base_.own) return {base_.own};
    if (row.on.empty() || row.on == "kitchen" || row.on == "here") return {kitchen_.playLayer};
    // Rows are built in order, so this finds parts of earlier rows only. What is not among them is
    // looked for in the scenery.
    auto parents = all(row.on);
    return parents.empty() && kitchen_.scenery() ? kitchen_.scenery()->all(row.on) : parents;
}

// Replaces the first occurrence of each word. At place 2, piece 0, "cup_{place1}_{piece}" becomes
// "cup_3_0".
std::string Props::named(std::string_view pattern, size_t piece) const {
    std::string name(pattern);
    const auto place = size_t(base_.place);
    for (const auto& [word, meaning] :
         {std::pair<std::string_view, std::string>{"{place}", std::to_string(place)},
          {"{place1}", std::to_string(place + 1)},
          {"{piece}", std::to_string(piece)},
          {"{piece1}", std::to_string(piece + 1)},
          {"{picture}", std::string(base_.picture)}})
        if (const size_t at = name.find(word); at != name.npos) name.replace(at, word.size(), meaning);
    return name;
}

static Node* makeNode(const SpriteRow& row, const std::string& picture) {
    // The file's ending decides first, so a particle file makes a cloud even in a row that asks
    // for a gauge.
    if (picture.ends_with(".plist")) {
        auto* cloud = create<Particles>(picture);
        cloud->grouped = true;
        if (row.look == Look::Stopped) cloud->stop();
        return cloud;
    }
    if (!row.gauge) return create<MSSprite>(picture);
    auto* gauge = create<Gauge>(picture, Gauge::Kind::Bar);
    gauge->middle = {row.sideways ? 1.f : 0.f, 0}, gauge->rate = row.sideways ? Vec2{1, 0} : Vec2{0, 1};
    gauge->setPercent(row.full);
    return gauge;
}

void scaleAsBuilt(Node& node, Vec2 scale) {
    if (auto* sprite = dynamic_cast<Sprite*>(&node)) {
        // A negative width means mirrored: -0.8 becomes a flip and a scale of 0.8. A later scaling
        // to positive values then keeps the mirror.
        sprite->flipX = scale.x < 0;
        scale.x = std::abs(scale.x);
    }
    node.scale = scale;
}

// Pieces with pivots all lie at one point, and each turns about its own spot.
static void placeNode(Node& node, const SpriteRow& row, size_t piece, Vec2 middle) {
    const Vec2 at = piece < row.pieces.size() ? row.pieces[piece] : row.at;
    node.pos = at == Middle ? middle : at;
    node.anchor = row.anchor;
    node.byCorner = row.corner;
    // Moving the anchor would shift the picture, so the position moves along: a pivot at x 1 of a
    // picture 100 wide adds 50.
    if (piece < row.pivots.size()) {
        node.anchor = row.pivots[piece];
        if (!row.corner)
            node.pos =
                node.pos + Vec2{(node.anchor.x - .5f) * node.size().w, (node.anchor.y - .5f) * node.size().h};
    }
    scaleAsBuilt(node, row.scale);
    node.rotation = row.turn;
    // No dish waits at first, so what shows a ready one starts hidden.
    node.visible = row.look != Look::Hidden && row.look != Look::Ready;
    node.colour = row.tint;
    if (row.look == Look::Clear) node.opacity = 0;
}

void Props::build(const SpriteRow& row) {
    const auto parents = parentsOf(row);
    if (parents.empty()) return;
    const auto name = row.name.empty() ? "unnamed" : row.name;  // only the place's own picture has none
    // The longest list wins: a row that stands on a name shared by three parts gives at least
    // three nodes.
    const size_t count = std::max({size_t(row.count), row.pieces.size(), row.pivots.size(), parents.size()});
    for (size_t piece = 0; piece < count; ++piece) {
        // Parents take turns: five pieces on two parents go to 0, 1, 0, 1, 0.
        Node* parent = parents[piece % parents.size()];
        const std::string film = named(row.idle.pictures, piece);
        // Without a picture of its own, the node begins with the first frame of its idle film.
        Node* node = makeNode(
            row, row.picture.empty() ? format(film.c_str(), row.idle.first) : named(row.picture, piece));
        placeNode(*node, row, piece, row.on == "here" ? Vec2{} : parent->size().middle());
        if (row.on == "here") node->pos = node->pos + base_.here;
        // The clip takes the row's layer among the parent's children. Later layer changes of the
        // node count only inside the clip.
        if (row.clipped) {
            auto* clip = create<Clip>(parent);
            parent->add(clip, row.z);
            parent = clip;
        }
        parent->add(node, row.z);
        // Comes after placing and adding, since the part records position and layer as they are
        // now.
        parts_.push_back(std::make_unique<Part>(*node, name, row.look, row.idle, film, row.full));
    }
}

// Whoever asks for a part may change it.
std::vector<Node*> Props::all(std::string_view name) const {
    std::vector<Node*> nodes;
    for (auto& part : parts_) {
        if (part->name != name) continue;
        part->touched = true;
        nodes.push_back(&part->node);
    }
    // Noted even if the caller then finds the name in the scenery.
    if (nodes.empty()) missed_.emplace(name);
    return nodes;
}

Node* Props::operator[](std::string_view name) const {
    const auto nodes = all(name);
    return nodes.empty() ? nullptr : nodes.front();
}

bool Props::seenAt(Vec2 world) const {
    return std::ranges::any_of(parts_, [world](const auto& part) {
        const Node& node = part->node;
        // Clear parts and clouds take no taps.
        return node.shown() && node.opacity > 0 && !dynamic_cast<const Particles*>(&node) &&
               isTapped(&node, world);
    });
}

// ---- Playing ----

static Act soundOf(const ShowStep& step, float length) {
    // For sounds this is a file and not a part. It is copied, as the step may be gone when the
    // sound starts.
    const std::string file(step.who);
    if (step.what == Do::Effect) return call([file] { stage().audio().effect(file); });
    return SoundAction(file, length, step.what == Do::Hum);
}

Act Props::Part::motion(const ShowStep& step, std::string picture, float length) {
    const auto [x, y] = step.to;
    switch (step.what) {
        case Do::Appear: return seq(call([this] { appear(); }), wait(length), hide());
        case Do::Vanish: return seq(hide(), wait(length), show());
        // The opacity changes as soon as the show begins, not after the step's wait, so the part
        // is already faint while it waits.
        case Do::FadeIn: node.opacity = uint8_t(x); return fadeIn(length);
        case Do::FadeOut: return fadeOut(length);
        case Do::Place: return place(step.to);
        case Do::Move: return moveBy(length, step.to);
        case Do::Jump: return jumpBy(length, {x, 0}, y, 1);
        case Do::Layer: return ZorderLocalAction(int(x));
        case Do::Scale: return scaleTo(length, x, y);
        case Do::Turn: return turnBy(length, x);
        case Do::Fill: return gauge(length, full, 100);
        case Do::Drain: return gaugeTo(length, 0);
        case Do::Film: {
            const Idle& film = step.idle;
            // Both ends count: frames 3 to 10 are 8.
            const float each = getAdjustedFrameDuration(film.last - film.first + 1, length);
            return frames(stage().art().animation(picture.c_str(), film.first, film.last, each));
        }
        case Do::Emit: return seq(call([this] { fly(true); }), wait(length), call([this] { fly(false); }));
        case Do::Work:
            // The restore at the end stops everything on this node, so other steps for the same
            // part must be over by then.
            return seq(call([=, this, idle = step.idle] { live(node, idle, picture); }), wait(length),
                       call([this] { restore(false); }));
        // For sprites only. Afterwards the frame from building returns, not the one shown just
        // before.
        case Do::Picture:
            return seq(call([=, this] { sprite->setPicture(picture); }), wait(length),
                       call([this] { sprite->setFrame(frame); }));
        case Do::Sound:
        case Do::Hum:
        case Do::Effect: break;
    }
    return wait(0);
}

void Props::Part::restore(bool dishWaits) {
    // First of all, or a running action would overwrite the values set next.
    node.stopActions();
    node.pos = pos, node.scale = scale, node.rotation = rotation, node.opacity = opacity;
    if (node.z() != z) node.setZ(z);
    if (sprite) sprite->setFrame(frame);
    if (auto* gauge = dynamic_cast<Gauge*>(&node)) gauge->setPercent(dishWaits ? 100 : full);
    fly(look != Look::Stopped);
    // Ready parts are seen while a dish waits, vacant ones while none does, and others as they
    // were built.
    node.visible = look == Look::Ready ? dishWaits : look == Look::Vacant ? !dishWaits : visible;
    // The idle ended with the other actions. It starts after the position is back, because
    // circling takes its path from there.
    if (node.visible) live(node, idle, idlePictures);
    touched = false;
}

void Props::perform(const ShowStep& step, float cookingTime) {
    const float from = step.from.at(cookingTime), length = step.length.at(cookingTime);
    // Sounds run on the clock, so they need no part, and a reset cuts off those still to come.
    if (step.what == Do::Sound || step.what == Do::Hum || step.what == Do::Effect)
        return clock_->run(seq(wait(from), soundOf(step, length)));
    const auto pictures = step.file.empty() ? step.idle.pictures : step.file;
    size_t piece = 0;
    for (auto& part : parts_) {
        if (part->name != step.who) continue;
        part->touched = true;
        // Parts of one name start one after another: from 1 and 0.2 apart, three of them start at
        // 1, 1.2 and 1.4 seconds.
        part->node.run(
            seq(wait(from + step.apart * float(piece)), part->motion(step, named(pictures, piece), length)));
        ++piece;
    }
}

// Comes after the show's steps, so that a sound at its very end is still heard.
void Props::endShowAfter(float cookingTime) {
    // Steps that would last longer than the cooking time are cut off here.
    clock_->run(seq(wait(cookingTime), call([this] { reset(); })));
}

void Props::play(const ShowSteps& steps, float cookingTime) {
    // Also removes the end of a show still running, which would otherwise cut the new one short.
    reset();
    for (const ShowStep& step : steps) perform(step, cookingTime);
    endShowAfter(cookingTime);
}

void Props::play(const std::vector<Show>& shows, int dish, float cookingTime) {
    reset();
    for (const Show& show : shows) {
        // A show with dish 0 suits any dish.
        if (show.dish && show.dish != dish) continue;
        for (const ShowStep& step : show.steps) perform(step, cookingTime);
        // Parts that the hook looks up by name are touched by that, and so are restored with the
        // rest.
        if (show.hook) show.hook(*this, cookingTime);
    }
    endShowAfter(cookingTime);
}

void Props::reset() {
    clock_->stopActions();
    for (auto& part : parts_)
        if (part->touched) part->restore(dishWaits_);
}

void Props::dishWaits(bool waits) {
    dishWaits_ = waits;
    // Takes effect at once, even during a show: these parts lose their running steps, while the
    // others play on.
    for (auto& part : parts_)
        if (part->look == Look::Ready || part->look == Look::Vacant) part->restore(waits);
}

}  // namespace game
