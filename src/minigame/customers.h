// The mini game's customers. They rise behind the counter, show two foods in a bubble, and sink when they
// have both.
#pragma once
#include <optional>

#include "minigame/plates.h"
#include "ui/ms_sprite.h"

namespace game {

// One of six figures, who comes again and again with other wishes.
class MiniGameCustomer : public Layer {
public:
    struct Look {
        const char* skeleton;
        Vec2 figure, bubble;
        float standing;  // y of this layer
    };
    explicit MiniGameCustomer(const Look& look) : look_(look) {}
    bool init() override;

    int place() const { return place_; }  // 1 to 4; 0: away
    bool wants(int food) const;           // only once the bubble is open
    bool hasAll() const { return wish_ == Wish{none, none}; }

    void characterComeEffect(int place, Wish);
    Vec2 take(int food);  // one that he wants; answers with where it is in the world
    void closeBubble();
    void characterGoEffect();

private:
    static constexpr int none = -1;
    const Look& look_;
    Node* bubble_ = nullptr;
    std::array<Sprite*, 2> pictures_{};
    Wish wish_{none, none};
    int place_ = 0;
    bool ready_ = false;
};

// The four places at the counter, and those who take turns at them.
class MiniGameCounter : public Layer {
public:
    MiniGameCounter(const Plates& plates, int customers) : plates_(plates), toCome_(customers) {}
    bool init() override;
    void start();  // one comes every second while there is room

    // To the first who wants it. Answers with where it goes in the world; empty: nobody does.
    std::optional<Vec2> serve(int food);
    int served() const { return served_; }
    std::function<void()> onLeave;

private:
    void whichCharacterCome();

    const Plates& plates_;
    std::vector<MiniGameCustomer*> customers_;  // in the order of their turns
    size_t turn_ = 0;
    int toCome_, served_ = 0;
};

}  // namespace game
