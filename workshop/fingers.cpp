// Tries every movement of a walk-through from many visible spots, with calm and clumsy fingers. This shows from which
// parts of its visible surface a part works as it should.
#include "fingers.h"
#include "engine/report.h"
#include "commands.h"
#include "copies.h"
#include "hand/playing.h"
#include "solver.h"
#include <algorithm>

const std::vector<Manner> manners{{"calm", 0.03f, 0, 0.2f},
                                  {"slow", 0.008f, 0, 0.2f},
                                  {"fast", 0.15f, 0, 0.2f},
                                  {"hasty", 0.03f, 0, 0.03f}, // turns away as soon as the part is there
                                  {"trembling", 0.03f, 0.012f, 0.2f}}; // by 2 pixels

using Action = WalkThrough::Action;

static bool hasSucceeded(const WalkThrough &walk, const std::vector<Action> &actions, size_t i, const Hand &hand)
{
    const Action::Kind kind = actions[i].kind;
    if ((kind == Action::Take || kind == Action::Put) && !isDone(walk, actions[i])) return false;
    for (size_t next = i + 1; next < actions.size() && actions[next].kind == Action::Expect; ++next)
        if (actions[next].about->state() != actions[next].state) return false;
    return hand.failures.isEmpty();
}

namespace {

struct Attempt { // reported by a copy of the process
    bool tried, done;
    float x; // where the part was taken
    Text<160> why;
};

} // namespace

// Prints how often the attempts have succeeded. Returns whether that is enough: 19 times in 20.
static bool tell(const Action &action, const Manner &manner, const std::vector<Attempt> &attempts)
{
    int tried = 0, done = 0;
    float low = 1e9f, high = -1e9f;
    QString where; // it fails, and why
    for (const Attempt &attempt : attempts) {
        tried += attempt.tried;
        done += attempt.done;
        if (!attempt.tried || attempt.done) continue;
        low = std::min(low, attempt.x), high = std::max(high, attempt.x);
        where = QString("taken at x %1 to %2: %3").arg(double(low), 0, 'f', 2).arg(double(high), 0, 'f', 2).arg(QString(attempt.why));
    }
    const bool isGood = tried > 0 && done * 20 >= tried * 19;
    printf("%s %-34s %-22s %d of %d  %s\n", isGood ? "    " : "BAD ", qPrintable(action.text), manner.name, done, tried, qPrintable(where));
    fflush(stdout);
    return isGood;
}

struct Count {
    int all = 0, bad = 0; // movements; those that fail too often
};

static void tryGame(Scene &scene, GameModes::GameMode mode, int spots, const QString &only, Count &count)
{
    WalkThrough walk(scene);
    const std::vector<Action> &actions = walk.actions(mode);
    Hand calm(scene);
    walk.play(mode, calm, [&](const Action &next) {
        const size_t i = size_t(&next - actions.data());
        const Mover *moved = next.part ? next.part : next.about; // chambers take their rounds themselves
        if (!moved || next.kind == Action::Expect || (!only.isEmpty() && moved->objectName() != only)) return true;
        // found only once, because this takes longer than most movements
        const auto seen = next.part ? calm.spots(next.part) : std::vector<QVector3D>();
        for (const Manner &manner : manners) {
            const auto tryIt = [&](int n, Attempt &attempt) {
                if (seen.empty() && next.part) return;
                Hand hand(scene);
                const QVector3D spot = seen.empty() ? QVector3D() : seen[size_t(n) * seen.size() / size_t(spots)];
                attempt = {true, false, spot.x(), {"the program hangs"}};
                manner.guide(hand);
                srand(unsigned(n));
                walk.perform(next, hand, &spot);
                hand.wait(20); // what was let go late is still on its way home
                attempt.done = hasSucceeded(walk, actions, i, hand);
                attempt.why = hand.failures.value(0, "it is " + moved->stateName(moved->state()));
            };
            // Every second spot is tried first. If all of these succeed, the others are taken to succeed, too.
            auto attempts = tryFromHere<Attempt>((spots + 1) / 2, [&](int n, Attempt &attempt) { tryIt(2 * n, attempt); });
            if (std::ranges::any_of(attempts, [](const Attempt &each) { return each.tried && !each.done; })) {
                const auto rest = tryFromHere<Attempt>(spots / 2, [&](int n, Attempt &attempt) { tryIt(2 * n + 1, attempt); });
                attempts.insert(attempts.end(), rest.begin(), rest.end());
            }
            count.bad += !tell(next, manner, attempts);
            ++count.all;
        }
        return true;
    });
    if (calm.failures.isEmpty()) return;
    report(QString("%1 goes no further: %2").arg(nameOf(mode), calm.failures[0]));
    ++count.bad;
}

int tryFingers(const QString &model, int spots, const QString &only)
{
    const std::unique_ptr<Scene> scene = openToPlay(model);
    if (!scene) return 2;
    if (spots < 1) return report("SPOTS must be a number above 0"), 2;
    Count count;
    for (const auto mode : {GameModes::detaching, GameModes::attaching, GameModes::firing}) tryGame(*scene, mode, spots, only, count);
    if (!count.all) return report("the walk-through moves no " + only), 2;
    printf("%d of %d movements fail more often than one time in twenty\n", count.bad, count.all);
    return count.bad > 0;
}
