// Two popups that offer other ways to sign in. On this platform they lead to no account.
#pragma once
#include "ui/popup.h"

namespace game {

namespace LoginHelper {
void Login();  // only tells when the network is missing
}

class SignInPrompt : public Popup {
protected:
    void addFrame(const char* title, const char* text, Vec2 textAt, TextStyle, const SoundEffect&);
};

// Offline, its two buttons say so. Only the close button ends it.
class LoginOption : public SignInPrompt {
public:
    bool init() override;

private:
    void addWay(const char* text, const char* logo, float y, float logoX);
};

// After a tap on its button it waits for that account.
class GConnect : public SignInPrompt {
public:
    bool init() override;
    void update(float) override;
};

inline bool isGoogleSignInDone = false;  // nothing sets it

void setAppleUserID(const std::string&);
void setAppleUserEmailID(const std::string&);
std::string getAppleUserID();
std::string getAppleEmailID();

}  // namespace game
