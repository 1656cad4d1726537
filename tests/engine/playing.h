// A running scene, for tests that hold the clock.
#pragma once
#include <gtest/gtest.h>

#include "engine/engine.h"

namespace eng {

constexpr float oneFrame = 1 / 60.f;

class Playing : public testing::Test {
protected:
    // One frame is stepped after the replacement, so a test body begins with a scene that has
    // already run.
    Playing() {
        scene = create<Scene>();
        stage.replace(scene);
        frame();
    }
    void frame(int count = 1) {
        while (count-- > 0) stage.step(oneFrame);
    }
    // The pointer is returned so that a test can change the node later.
    template <class T = Node, class... A>
    T* added(A&&... args) {
        T* node = create<T>(std::forward<A>(args)...);
        scene->add(node);
        return node;
    }
    Stage stage;
    Scene* scene;
};

}  // namespace eng
