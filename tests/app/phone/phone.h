// A phone without a screen: a real Java machine in this process, whose small app has loaded the game's
// library and launched it.
#pragma once
#include <gtest/gtest.h>

#include <string>

#include "new_process.h"

namespace game {

// Each test fails if the machine, which checks all use of its native interface, has anything to say.
struct Phone : testing::Test, NewProcess {
    Phone();
    ~Phone() override;

    static std::string run(const std::string& line);  // see java/Script.java
    static void tell(const std::string& line);        // a native, and the frame that hears it
    static void pass(float seconds);
    static std::string calls() { return run("calls"); }
    static void signIn(const std::string& user);
};

}  // namespace game
