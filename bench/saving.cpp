// What a frame costs that writes many settings at once, as the first start of a truck does. Goal: under 6 ms.
#include "engine/settings.h"

#include <benchmark/benchmark.h>

#include <chrono>

#include "engine/format.h"

using namespace std::chrono_literals;

static void writeTwoThousandKeysInOneFrame(benchmark::State& state) {
    const auto folder = std::filesystem::temp_directory_path() / "food-trucks-settings-bench";
    std::filesystem::remove_all(folder);
    std::filesystem::create_directories(folder);
    std::vector<std::string> keys;
    // 300 numbers share a first part, which is 75 items times 4 levels, so no key repeats: 299
    // gives Machine_0_1075_3, and 300 gives Machine_1_1001_0.
    for (int number = 0; number < 13000; ++number)
        keys.push_back(
            eng::format("Machine_%d_%d_%d_Unlock_At", number / 300, 1001 + number / 4 % 75, number % 4));
    {
        // The block ends before the folder is removed, so that the store is destroyed first.
        eng::Settings settings(folder / "settings.db");
        for (const auto& key : keys) settings.setInt(key, 1);
        settings.commit();

        // The store already holds 1 everywhere. Counting up before each round makes every write a
        // real change.
        int frame = 1;
        const auto start = std::chrono::steady_clock::now();
        for (auto _ : state) {
            ++frame;
            // The index goes 0, 6, 13, 19 and so on up to 12993, which is still within the 13,000
            // keys.
            for (size_t number = 0; number < 2000; ++number)
                settings.setInt(keys[number * 13 / 2], frame);  // from all over the store
            settings.commit();
        }
        const auto taken = std::chrono::steady_clock::now() - start;
        state.counters["of_goal"] = taken / (6ms * double(state.iterations()));
    }
    std::filesystem::remove_all(folder);
}
BENCHMARK(writeTwoThousandKeysInOneFrame)->Unit(benchmark::kMillisecond)->UseRealTime();
