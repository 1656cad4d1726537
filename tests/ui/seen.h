// What a player sees and taps: texts and pictures, found by what they say and show.
#pragma once
#include <gtest/gtest.h>

#include <functional>

#include "ui/engine.h"

template <class T>
T* firstShown(const eng::Node& screen, const std::function<bool(const T&)>& fits) {
    for (eng::Node* child : screen.children()) {
        if (!child->visible) continue;
        if (auto* one = dynamic_cast<T*>(child); one && fits(*one)) return one;
        if (auto* below = firstShown<T>(*child, fits)) return below;
    }
    return nullptr;
}

inline eng::Label* textOn(const eng::Node& screen, std::string_view text) {
    return firstShown<eng::Label>(screen, [text](const eng::Label& label) { return label.text() == text; });
}

inline eng::Sprite* pictureOn(const eng::Node& screen, std::string_view picture) {
    return firstShown<eng::Sprite>(screen, [picture](const eng::Sprite& sprite) {
        return sprite.frame() && sprite.frame()->name == picture;
    });
}

// Popups need half a second to open or close.
inline void tap(const eng::Node* seen) {
    ASSERT_TRUE(seen);
    eng::stage().tap(*seen);
    eng::stage().run(.6f);
}

inline void tap(std::string_view text) {
    SCOPED_TRACE(text);
    tap(textOn(*eng::stage().scene(), text));
}
