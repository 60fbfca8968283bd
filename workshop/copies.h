// Tries many things in parallel from the same moment of a round: each is played in a
// copy of the whole process, which reports its result.
#pragma once
#include <algorithm>
#include <sys/mman.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <thread>
#include <type_traits>
#include <unistd.h>
#include <vector>

// Calls `attempt(n, told)` for each n from 0. The last values written to `told`
// are the result, even if that copy hangs or crashes.
template <class Told, class Try> std::vector<Told> tryFromHere(int count, Try attempt, unsigned seconds = 60)
{
    static_assert(std::is_trivially_copyable_v<Told>);
    if (count == 0) return {};
    const size_t size = sizeof(Told) * size_t(count);
    auto *told = static_cast<Told *>(mmap(nullptr, size, PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));
    const unsigned most = std::max(1u, std::thread::hardware_concurrency());
    unsigned running = 0;
    for (int n = 0; n < count; ++n) {
        if (running == most) {
            wait(nullptr);
            --running;
        }
        if (fork() == 0) {
            const rlimit most{seconds, seconds}; // the limit is on processor time, because the machine may be busy
            setrlimit(RLIMIT_CPU, &most);
            alarm(10 * seconds); // a process that waits for a lock uses no processor time, so real time is limited, too
            attempt(n, told[n]);
            _exit(0);
        }
        ++running;
    }
    while (running--) wait(nullptr);
    std::vector<Told> all(told, told + count);
    munmap(told, size);
    return all;
}
