// What a node is busy with. For the inside of the 2D layer only.
#pragma once
#include "engine/action.h"

namespace eng {

// Each of these may end itself, or be ended by another, while it is being carried out. So it is shared: the
// frame that carries it out holds on to it, and looks at `over` before it goes on.
struct Node::Running {
    struct Doing {
        bool frozen = false, over = false;
        bool runs() const { return !frozen && !over; }
    };
    struct Performance : Doing {
        Act act;
        int tag = 0;
        bool started = false;
    };
    struct Schedule : Doing {
        std::string key;
        std::function<void(float)> call;
        double interval = 0, wait = 0;
        int left = -1;  // calls; below 0: endless
    };
    struct Touching : Doing {
        TouchListener listener;
    };
    struct Keying : Doing {
        KeyListener listener;
    };
    template <class T>
    using List = std::vector<std::shared_ptr<T>>;

    List<Performance> actions;
    List<Schedule> schedules;
    List<Touching> touches;
    List<Keying> keys;

    template <class T>
    static void drop(List<T>& list, const std::shared_ptr<T>& one) {
        one->over = true;
        std::erase(list, one);
    }
    template <class F>
    void each(F visit) {
        for (auto& one : actions) visit(*one);
        for (auto& one : schedules) visit(*one);
        for (auto& one : touches) visit(*one);
        for (auto& one : keys) visit(*one);
    }
};

}  // namespace eng
