// What the mini game's three popups have in common.
#pragma once
#include "ui/popup.h"

namespace game {

inline constexpr int miniGameTag = 8862;

// Stands there at once, without an effect. It is left 0.4 seconds after a tap.
class MiniGamePopup : public Popup {
public:
    MiniGamePopup();

protected:
    MSSprite* addButton(Node& box, std::string_view picture, Vec2 at, Deed);  // acts at once
    MSSprite* addWayToHub(Node& box, std::string_view picture, Vec2 at);      // which opens the start popup
    void leaveBy(Deed way) { later(.4f, std::move(way)); }
};

TextStyle rimmed(float size, Rgb outline, Size box = {});  // white
TextStyle coloured(float size, Rgb colour, Size box = {});
TextStyle resultTitle();

}  // namespace game
