// A player who starts the game for the first time, at a moment that the test sets.
#pragma once
#include <gtest/gtest.h>

#include "new_process.h"
#include "state/first_run.h"
#include "state/settings.h"

namespace game {

struct NewPlayer : testing::Test, NewProcess {
    eng::Stage stage{{.seed = 7}};
    std::time_t moment = 0;

    NewPlayer() {
        stage.now = [this] { return moment; };
        itIs(2026, 3, 14);
        startAgain();
    }
    void itIs(int year, int month, int day, int hour = 12, int minute = 0, int second = 0) {
        std::tm local{};
        local.tm_year = year - 1900, local.tm_mon = month - 1, local.tm_mday = day;
        local.tm_hour = hour, local.tm_min = minute, local.tm_sec = second;
        local.tm_isdst = -1;
        moment = std::mktime(&local);
    }
    void startAgain() {  // another process, with the same settings
        forget();
        InitDefaultConfiguration();
    }
};

}  // namespace game
