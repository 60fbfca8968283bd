// Tries many things in parallel from the same moment of a game: each is played in a copy of the whole process, which reports its result.
#pragma once
#include <QString>
#include <QThreadPool>
#include <sys/mman.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <type_traits>
#include <unistd.h>
#include <vector>

// A text of at most `Size` bytes, which a copy of the process can write.
template <int Size> struct Text {
    char bytes[Size];
    void operator=(const QString &text) { qstrncpy(bytes, text.toUtf8(), Size); }
    operator QString() const { return QString::fromUtf8(bytes); }
};

// Calls `attempt(n, told)` for each n from 0. The last values written to `told` are the result, even if that copy hangs or crashes.
template <class Told, class Try> std::vector<Told> tryFromHere(int count, Try attempt)
{
    static_assert(std::is_trivially_copyable_v<Told>);
    if (count == 0) return {};
    const size_t size = sizeof(Told) * size_t(count);
    auto *told = static_cast<Told *>(mmap(nullptr, size, PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));
    if (told == MAP_FAILED) qFatal("there is no memory for %d tries", count);
    QThreadPool::globalInstance()->waitForDone(); // Qt paints large areas with its threads. A copy lacks them, but would wait for them
    const int atOnce = int(sysconf(_SC_NPROCESSORS_ONLN));
    for (int n = 0; n < count; ++n) {
        if (n >= atOnce) wait(nullptr);
        const pid_t copy = fork();
        if (copy < 0) qFatal("no process can be started for try %d", n + 1);
        if (copy == 0) {
            const rlimit most{60, 60}; // seconds of processor time, because the machine may be busy
            setrlimit(RLIMIT_CPU, &most);
            alarm(600); // a process that waits for a lock uses no processor time, so real time is limited, too
            attempt(n, told[n]);
            _exit(0);
        }
    }
    while (wait(nullptr) > 0) {} // until all have ended
    std::vector<Told> all(told, told + count);
    munmap(told, size);
    return all;
}
