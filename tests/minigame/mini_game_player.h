// Somebody who plays the mini game by what he sees: the bubbles, and the foods on the table.
#pragma once
#include "minigame/customers.h"
#include "minigame/food_panel.h"
#include "minigame/mini_game_popup.h"
#include "minigame/play_area.h"
#include "ui/seen.h"

namespace game {

inline MiniGame_PlayArea* playArea() { return stage().scene()->find<MiniGame_PlayArea>(); }

inline Sprite* onTheTable(std::string_view picture) {
    return pictureOn(*playArea()->find<FoodPanel>(), picture);
}

inline std::vector<std::string> foodsAskedFor() {
    std::vector<std::string> foods;
    for (const Node* customer : playArea()->find<MiniGameCounter>()->children()) {
        const Node* bubble = pictureOn(*customer, "MGP_Character_Popup.png");
        if (bubble->scale.x == 0 || bubble->busy()) continue;
        for (const Node* food : bubble->children())
            if (food->visible) foods.push_back(dynamic_cast<const Sprite&>(*food).frame()->name);
    }
    return foods;
}

inline bool runIsOver() { return playArea()->tagged(miniGameTag); }

// Until the result is there.
inline void serveAll(float secondsBetweenTaps = .5f) {
    for (int taps = 0; !runIsOver() && taps < 1000; ++taps) {
        if (const auto foods = foodsAskedFor(); !foods.empty()) stage().tap(*onTheTable(foods.front()));
        stage().runUntil(runIsOver, secondsBetweenTaps);
    }
}

}  // namespace game
