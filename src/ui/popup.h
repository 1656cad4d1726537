// The base of all popups. One reads as a list of what stands where, and of what a tap does:
//
//     bool Question::init() {
//         auto* box = createMSSprite(*panel, "ExitPopup.png", {568, 360});
//         addHeading("Exit");
//         addLabel(*box, "Do you want to leave?", {230, 92}, {.font = Latinotype, .size = 40});
//         auto* yes = button("YesBigButton.png", {568, 240}, {}, [this] { leave(); });
//         addLabel(*yes, "Yes", {123, 43}, caption(50, {110, 60}, {1, 57, 124}));
//         closeButton({776, 472});
//         return true;
//     }
//
//     openOver<Question>(*this);
#pragma once
#include "ui/effects.h"
#include "ui/tap_layer.h"
#include "ui/text.h"

namespace game {

// What a popup tells the app shell when it is made.
enum class Tells {
    Nothing,    // it stands over a screen that has spoken for it
    LeftTitle,  // the title is not showing, which also ends the offer of more games
    Banner,     // the same, and there is room for the banner
};

struct PopupStyle {
    const char* dim = "Complete_PopupBg.png";
    Tells tells = Tells::LeftTitle;
};

// The ribbon at the top of a popup's box, and the title on it.
struct Heading {
    Vec2 at{570, 487};
    float scale = .9f;
    float size = 50;
    Size box{300, 40};
    Vec2 titleAt{168, 35};
};

// Covers the screen, and takes all its touches. The dim and the panel stand before init() runs; the panel
// holds the rest. The back key does nothing here.
class Popup : public TapLayer {
public:
    explicit Popup(PopupStyle = {});
    void ShowPopup();
    void appear();             // the same at once and in silence
    virtual void HidePopup();  // and removes it

protected:
    Label* addHeading(const std::string& english, Heading = {});          // on the panel
    MSSprite* button(std::string_view picture, Vec2 at, TapStyle, Deed);  // on the panel
    MSSprite* closeButton(Vec2 at);                                       // pops in, and hides the popup
    void closesBeside(Node& box);  // the last of the rules: a tap outside this box hides the popup
    void popsIn(Node& node) { popsIn_.push_back(&node); }  // when the popup shows

    MSSprite* dim;
    Layer* panel;

private:
    std::vector<Node*> popsIn_;
};

// Makes a popup over a screen and shows it, with what its ShowPopup takes.
template <class P, class... Args>
P* openOver(Node& screen, Args... args) {
    P* popup = create<P>();
    screen.add(popup, 100);
    popup->ShowPopup(args...);
    return popup;
}

}  // namespace game
