// Tries many things from the same moment of a round, side by side: a copy of the whole process plays each, and tells.
#pragma once
#include <algorithm>
#include <sys/mman.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <thread>
#include <type_traits>
#include <unistd.h>
#include <vector>

// `attempt(n, told)`, for n from 0. What it last wrote into `told` counts, even if it hangs or falls.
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
            const rlimit most{seconds, seconds}; // of its own time: the machine may be busy
            setrlimit(RLIMIT_CPU, &most);
            alarm(10 * seconds); // who waits for a lock uses none
            attempt(n, told[n]);
            _exit(0);
        }
        ++running;
    }
    while (running--)
        wait(nullptr);
    std::vector<Told> all(told, told + count);
    munmap(told, size);
    return all;
}
