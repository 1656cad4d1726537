// The pictures that make up a machine, and the shows that they play while something cooks.
#pragma once
#include <memory>
#include <set>
#include <string>

#include "play/kitchen_table.h"
#include "ui/ms_sprite.h"

namespace game {

class FoodTruckBase;

// A negative width mirrors a picture where it stands, without what lies on it. Particles fly the other way.
void scaleAsBuilt(Node&, Vec2 scale);

// The parts of one place, by name. Whatever a show does to them, they look as they were built when it is
// over, and before the next one begins.
class Props {
public:
    // What the rows are built on.
    struct Base {
        MSSprite* own = nullptr;        // the place's own picture
        Look look = Look::Shown;        // its look. Locked: only what stands there in the place's stead
        Vec2 here = {};                 // the place, in the play layer
        int place = 0;                  // its number at its machine
        int itemLevel = 0;              // of the machine
        std::string_view picture = {};  // stands for "{picture}"
    };
    Props(FoodTruckBase&, const std::vector<SpriteRow>&, Base);
    ~Props();

    Node* operator[](std::string_view name) const;  // the first of its pieces; null: not built at this level
    std::vector<Node*> all(std::string_view name) const;
    // Names that were asked for in vain: parts of other levels and places, or slips of the pen.
    const std::set<std::string>& missed() const { return missed_; }
    bool seenAt(Vec2 world) const;  // one of its pictures

    void play(const ShowSteps&, float cookingTime);
    void play(const std::vector<Show>&, int dish, float cookingTime);
    void reset();
    void dishWaits(bool);  // from now on, or no longer

private:
    struct Part;
    bool standsHere(const SpriteRow&) const;
    std::vector<Node*> parentsOf(const SpriteRow&) const;
    std::string named(std::string_view pattern, size_t piece) const;
    void build(const SpriteRow&);
    void endShowAfter(float cookingTime);
    void perform(const ShowStep&, float cookingTime);

    FoodTruckBase& kitchen_;
    const Base base_;
    std::vector<std::unique_ptr<Part>> parts_;
    Node* clock_;  // ends the shows, and runs their sounds
    bool dishWaits_ = false;
    mutable std::set<std::string> missed_;
};

}  // namespace game
