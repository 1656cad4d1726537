// Globals as each start of the game finds them, before a test and after it.
#pragma once
#include "shell/shell_events.h"
#include "state/globals.h"
#include "ui/doors.h"

namespace game {

struct NewProcess {
    NewProcess() { forget(); }
    ~NewProcess() { forget(); }
    static void forget() {
        doors = {}, shellEvents = {};
        frame = {}, level = {}, hint = {}, arrivals = {}, audio = {}, online = {}, hubHandOver = {};
    }
};

}  // namespace game
