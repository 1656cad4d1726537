/*
 * Builds two sign-in popups on a common frame with a title, a text and a close button, and keeps
 * an Apple user's id and address in the settings. Both ways in LoginOption end in
 * LoginHelper::Login(), which leaves the popup open. GConnect instead starts updates on a tap and
 * closes itself once the sign-in flags are set.
 */
#include "attic/sign_in_prompts.h"

#include "shell/platform_shell.h"
#include "state/globals.h"
#include "state/settings.h"

namespace game {

void LoginHelper::Login() {
    if (!shell().CheckInternetConnection()) shell().ShowInternetMsg();
}

void SignInPrompt::addFrame(const char* title, const char* text, Vec2 textAt, TextStyle style,
                            const SoundEffect& sound) {
    auto* box = createMSSprite(*panel, "SCBGSmall.png", {568, 380});
    addLabel(*box, title, {238, 333},
             {.font = Latinotype, .size = 55, .box = {200, 55}, .outlineWidth = 1, .shadowBy = {2, -2}});
    // The frame decides font and colour, so whatever a caller puts there is overwritten; only the
    // size, the box and the other fields count.
    style.font = Latinotype;
    style.colour = {198, 125, 68};
    addLabel(*panel, text, textAt, style);
    // The button is given a pointer to the sound, so callers must pass one that lives as long as
    // the popup, not a temporary.
    button("NewCommonCloseButton.png", {787, 502}, {.after = .2f, .sound = &sound, .lifted = true},
           [this] { remove(); });
}

bool LoginOption::init() {
    addFrame("Log In", "Log In to save your game progress.", {568, 455}, {.size = 30, .box = {380, 40}},
             ButtonSound);
    addWay("Sign in with Apple", "NEW_AppleLogo.png", 392, 38);
    addLabel(*panel, "Or", {568, 330},
             {.font = Latinotype, .size = 30, .colour = {216, 167, 128}, .box = {50, 50}});
    addWay("Sign in with Google", "NEW_GoogleLogo.png", 269, 26);
    return true;
}

// The text box follows from the picture's size: a button of 400 by 90 leaves 370 by 85 for the
// words.
void LoginOption::addWay(const char* text, const char* logo, float y, float logoX) {
    auto* way = button("NEW_LoginOptionBTN.png", {568, y}, {.after = 0, .lifted = true}, LoginHelper::Login);
    const auto [w, h] = way->size();
    createMSSprite(*way, logo, {logoX, 45});
    addLabel(*way, text, {187, 44},
             {.font = Latinotype, .size = 30, .colour = {0, 0, 0}, .box = {w - 30, h - 5}});
}

bool GConnect::init() {
    addFrame("Connect", "Save Your Game Data By Connecting To Google.", {568, 400},
             {.size = 50, .box = {390, 60}}, Sound_TapSound);
    auto* connect = button("LPPopupGM.png", {567, 268},
                           {.after = 0, .sound = &Sound_TapSound, .lifted = true}, [this] { updates(true); });
    const auto [w, h] = connect->size();
    addLabel(*connect, "Google", {163, 44}, caption(30, {w - 30, h - 20}, {161, 1, 13}));
    return true;
}

// Both flags are needed: being signed in some other way doesn't close the popup.
void GConnect::update(float) {
    if (online.isSignIn && isGoogleSignInDone) remove();
}

// These are the names under which the values are stored. Changing one would make values saved
// earlier unreachable.
static constexpr auto appleUser = "AppleUserID", appleEmail = "AppleUserEmail";
void setAppleUserID(const std::string& id) { setString(appleUser, id); }
void setAppleUserEmailID(const std::string& address) { setString(appleEmail, address); }
std::string getAppleUserID() { return getString(appleUser); }
std::string getAppleEmailID() { return getString(appleEmail); }

}  // namespace game
