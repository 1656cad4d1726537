#include "engine/sdl/cores.h"

#include <gtest/gtest.h>
#include <pthread.h>

#include <atomic>
#include <chrono>
#include <cstdlib>
#include <new>
#include <thread>

namespace eng {

// The stack that each thread asks for is larger than all addresses.
static void refuseThreads() {
    pthread_attr_t vast;
    pthread_attr_init(&vast);
    pthread_attr_setstacksize(&vast, size_t(1) << 47);
    pthread_setattr_default_np(&vast);
}

TEST(Cores, TheWorkIsDoneWithoutFurtherThreads) {
    GTEST_FLAG_SET(death_test_style, "threadsafe");  // in a process that has none yet
    const auto work = [] {
        refuseThreads();
        std::atomic<int> done = 0;
        onAllCores(20, [&](int) { ++done; });
        std::exit(done);
    };
    EXPECT_EXIT(work(), testing::ExitedWithCode(20), "");
}

TEST(Cores, AFailureReachesTheCaller) {
    const auto fail = [](int) {
        std::this_thread::sleep_for(std::chrono::milliseconds(5));  // so that each thread has one
        throw std::bad_alloc();
    };
    EXPECT_THROW(onAllCores(20, fail), std::bad_alloc);
}

}  // namespace eng
