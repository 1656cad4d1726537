// Fetching one file from an address.
#pragma once
#include <functional>
#include <string>

#include "shell/desktop/new_file.h"

namespace game {

// https:// and file://. Plain http:// only to this computer, where nobody can stand in between.
bool isSafeAddress(const std::string& address);

struct Transfer {
    std::string address;
    size_t largest;                            // bytes
    double patience;                           // seconds without a byte
    std::function<bool(double share)> goesOn;  // asked at least once a second, with how much has come

    void into(NewFile&) const;  // returns when all has come; else it throws
};

}  // namespace game
