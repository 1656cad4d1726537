#include "engine/sdl/cores.h"

#include <algorithm>
#include <condition_variable>
#include <mutex>
#include <thread>
#include <utility>

namespace eng {
namespace {

constexpr unsigned mostCores = 8;  // each keeps memory of its own

// Threads that sleep until there are jobs. Starting them anew would take as long as a small job.
class Crew {
public:
    Crew() {
        try {
            for (unsigned i = 1; i < std::min(std::thread::hardware_concurrency(), mostCores); ++i)
                std::thread(&Crew::serve, this).detach();
        } catch (const std::system_error&) {
            // The machine allows no more threads. Those that have started do the work.
        }
    }

    // False: it is busy with other jobs.
    bool run(int count, const std::function<void(int)>& job) {
        std::unique_lock lock(mutex_);
        if (job_) return false;
        job_ = &job;
        next_ = 0;
        count_ = unfinished_ = count;
        posted_.notify_all();
        takeJobs(lock);
        finished_.wait(lock, [this] { return unfinished_ == 0; });
        job_ = nullptr;
        if (failure_) std::rethrow_exception(std::exchange(failure_, nullptr));
        return true;
    }

private:
    void serve() {
        for (std::unique_lock lock(mutex_);; posted_.wait(lock)) takeJobs(lock);
    }

    void takeJobs(std::unique_lock<std::mutex>& lock) {
        while (next_ < count_) {
            const int mine = next_++;
            lock.unlock();
            try {
                (*job_)(mine);
                lock.lock();
            } catch (...) {
                lock.lock();
                failure_ = std::current_exception();
            }
            if (--unfinished_ == 0) finished_.notify_one();
        }
    }

    std::mutex mutex_;
    std::condition_variable posted_, finished_;
    const std::function<void(int)>* job_ = nullptr;
    int next_ = 0, count_ = 0, unfinished_ = 0;
    std::exception_ptr failure_;  // of the last job that threw
};

}  // namespace

void onAllCores(int count, const std::function<void(int)>& job) {
    static auto& crew = *new Crew;  // outlives its threads
    if (crew.run(count, job)) return;
    for (int i = 0; i < count; ++i) job(i);
}

}  // namespace eng
