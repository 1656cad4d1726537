// What the popups of this room have in common.
#pragma once
#include "ui/popup.h"
#include "ui/top_bar.h"

namespace game {

class RewardPopup : public Popup {
public:
    using Popup::Popup;
    void HidePopup() override;

protected:
    // The hub's bar stands in front of its popups. This one keeps it from taking taps until it closes.
    void holdBar();
    void releaseBar();

    // A button for a list that the finger may drag instead. It waits and makes wait like all others.
    Button* listButton(std::string_view picture, Vec2 at, TapStyle, Deed);

private:
    Ref<TopPanel> heldBar_;
};

Act throb(float scale);                                    // for ever: a button that wants to be tapped
Act turnForEver(float secondsPerTurn);                     // rays
TextStyle rounded(float size, Size box, Rgb colour = {});  // bold, in the round hand
TextStyle outlined(TextStyle, Rgb outline, float width);

}  // namespace game
