#include "fingers.h"
#include "copies.h"
#include <algorithm>

const std::vector<Finger> fingers{{"calm", 0.03f, 0, 0.2f},
                                  {"slow", 0.008f, 0, 0.2f},
                                  {"fast", 0.15f, 0, 0.2f},
                                  {"hasty", 0.03f, 0, 0.03f}, // turns away as soon as the part is there
                                  {"trembling", 0.03f, 0.012f, 0.2f}}; // by 2 pixels

const Finger *fingerCalled(const QString &name)
{
    const auto found = std::ranges::find(fingers, name, &Finger::name);
    return found == fingers.end() ? nullptr : &*found;
}

using Action = WalkThrough::Action;

static bool isDone(const WalkThrough &walk, const std::vector<Action> &actions, size_t i, const Hand &hand)
{
    const Action &action = actions[i];
    const auto h = walk.handlings.value(action.part);
    if (action.kind == Action::Take && action.part->state() != h.off.back().until) return false;
    const int state = action.part->state(); // some parts spring home after the finger has let go
    if (action.kind == Action::Put && state != 0 && (h.on.empty() || state != h.on.back().until)) return false;
    for (size_t next = i + 1; next < actions.size() && actions[next].kind == Action::Expect; ++next)
        if (actions[next].part->state() != actions[next].number) return false;
    return hand.failures.isEmpty();
}

namespace {

struct Attempt { // reported by a copy of the process
    bool tried, done;
    float x; // where the part was taken
    char why[160];
};

} // namespace

std::vector<Trial> tryFingers(Scene &scene, GameModes::GameMode mode, int spots, const QString &only,
                              const std::function<void(const Trial &)> &tell)
{
    WalkThrough walk(scene);
    const std::vector<Action> &actions = walk.actions(mode);
    std::vector<Trial> trials;
    Hand calm(scene);
    walk.play(mode, calm, [&](const Action &next) {
        const size_t i = size_t(&next - actions.data());
        if (!next.part || next.kind == Action::Expect || (!only.isEmpty() && next.part->objectName() != only)) return true;
        const auto seen = calm.spots(next.part); // found only once, because this takes longer than most movements
        for (const Finger &finger : fingers) {
            const auto tryIt = [&](int n, Attempt &attempt) {
                if (seen.empty() && next.kind != Action::Load && next.kind != Action::Unload) // these actions take the rounds themselves
                    return;
                Hand hand(scene);
                const QVector3D spot = seen.empty() ? QVector3D() : seen[size_t(n) * seen.size() / size_t(spots)];
                attempt = {true, false, spot.x(), "the program hangs"};
                finger.guide(hand);
                srand(unsigned(n));
                walk.perform(next, hand, &spot);
                attempt.done = isDone(walk, actions, i, hand);
                const QString why = hand.failures.value(0, "it is " + next.part->stateName(next.part->state()));
                qstrncpy(attempt.why, why.toUtf8(), sizeof attempt.why);
            };
            // Every second spot is tried first. If all of these succeed, the others are taken to succeed, too.
            auto attempts = tryFromHere<Attempt>((spots + 1) / 2, [&](int n, Attempt &attempt) { tryIt(2 * n, attempt); });
            if (std::any_of(attempts.begin(), attempts.end(), [](const Attempt &each) { return each.tried && !each.done; })) {
                const auto rest = tryFromHere<Attempt>(spots / 2, [&](int n, Attempt &attempt) { tryIt(2 * n + 1, attempt); });
                attempts.insert(attempts.end(), rest.begin(), rest.end());
            }
            Trial trial{next.text, finger.name, 0, 0, {}};
            float low = 1e9f, high = -1e9f;
            for (const Attempt &attempt : attempts) {
                trial.tried += attempt.tried;
                trial.done += attempt.done;
                if (attempt.tried && !attempt.done) {
                    low = std::min(low, attempt.x), high = std::max(high, attempt.x);
                    trial.where =
                        QString("taken at x %1 to %2: %3").arg(double(low), 0, 'f', 2).arg(double(high), 0, 'f', 2).arg(attempt.why);
                }
            }
            trials.push_back(trial);
            tell(trial);
        }
        return true;
    });
    return trials;
}
