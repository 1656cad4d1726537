// Work for all cores of the processor.
#pragma once
#include <functional>

namespace eng {

// Does the jobs from 0 to one less than `count` side by side, and returns when all are done. An exception
// goes on to the caller.
void onAllCores(int count, const std::function<void(int)>& job);

}  // namespace eng
