// Tries every movement of a walk-through from many visible spots, with calm and clumsy fingers. This shows from which
// parts of its visible surface a part works as it should.
#include "commands.h"
#include "copies.h"
#include <algorithm>
#include <span>

const std::vector<Manner> manners{{"calm", 0.03f, 0, 0.2f},
                                  {"slow", 0.008f, 0, 0.2f},
                                  {"fast", 0.15f, 0, 0.2f},
                                  {"hasty", 0.03f, 0, 0.03f}, // turns away as soon as the part is there
                                  {"trembling", 0.03f, 0.012f, 0.2f}}; // by 2 pixels

using Action = WalkThrough::Action;

namespace {

struct Attempt { // reported by a copy of the process
    bool isDone;
    float x; // where the part was taken
    Text<160> why; // it has failed
};

// A movement of the walk-through, to be tried at this moment of the game.
struct Movement {
    Scene &scene;
    WalkThrough &walk;
    std::span<const Action> actions; // it, and those that follow
    const Mover *moved;
    std::vector<QVector3D> spots; // where its part can be taken
    int tries; // with each manner

    bool hasSucceeded(const Hand &hand) const
    {
        const Action &action = actions.front();
        if ((action.kind == Action::Take || action.kind == Action::Put) && !isDone(walk, action)) return false;
        for (size_t i = 1; i < actions.size() && actions[i].kind == Action::Expect; ++i)
            if (actions[i].about->state() != actions[i].state) return false;
        return hand.failures.isEmpty();
    }

    void tryOnce(int n, const Manner &manner, Attempt &attempt) const
    {
        const QVector3D spot = spots[size_t(n) * spots.size() / size_t(tries)]; // the tries are spread evenly over all
        walk.handlings[actions.front().part].spot = spot;
        attempt = {.isDone = false, .x = spot.x(), .why = {"the program hangs"}};
        Hand hand(scene);
        manner.guide(hand);
        srand(unsigned(n));
        walk.perform(actions.front(), hand);
        hand.wait(20); // what was let go late is still on its way home,
        for (int ticks = 0; ticks < 100 && !hasSucceeded(hand); ++ticks) hand.wait(1); // which takes some parts 2 s
        attempt.isDone = hasSucceeded(hand);
        attempt.why = hand.failures.value(0, "it is " + moved->stateName(moved->state()));
    }
};

} // namespace

// Where a finger that moves as the walk-through says can take the part: what swings goes another way near its hinge, and beyond.
static std::vector<QVector3D> spotsToTry(Detail *part, QVector3D usual, const Hand &hand)
{
    std::vector<QVector3D> spots = hand.spots(part);
    const auto ways = part->findChildren<const Way *>(Qt::FindDirectChildrenOnly);
    const bool swings = !ways.isEmpty() && std::ranges::all_of(ways, [](const Way *way) { return way->span().length() < 1e-5f; });
    const QVector3D hinge = part->planToWorld().inverse() * part->worldPosition(), arm = (usual - hinge) * QVector3D(1, 0, 1);
    if (swings) std::erase_if(spots, [&](QVector3D spot) { return QVector3D::dotProduct(spot - hinge, arm) < 0.2f * arm.lengthSquared(); });
    return spots;
}

// Prints how often the attempts have succeeded. Returns whether that is enough: 19 times in 20.
static bool tell(const Action &action, const Manner &manner, std::vector<Attempt> attempts)
{
    const size_t tried = attempts.size();
    const size_t done = std::erase_if(attempts, [](const Attempt &each) { return each.isDone; });
    QString failed; // where, and why
    if (!attempts.empty()) {
        const auto [first, last] = std::ranges::minmax(attempts, {}, &Attempt::x);
        failed = QString("taken at x %1 to %2: %3").arg(double(first.x), 0, 'f', 2).arg(double(last.x), 0, 'f', 2).arg(attempts.back().why);
    }
    const bool isGood = tried > 0 && done * 20 >= tried * 19;
    printf("%s %-34s %-22s %zu of %zu  %s\n", isGood ? "    " : "BAD ", qPrintable(action.text), manner.name, done, tried,
           qPrintable(failed));
    fflush(stdout);
    return isGood;
}

static void tryGame(Scene &scene, GameModes::GameMode mode, int tries, const QString &only, QList<bool> &areGood)
{
    WalkThrough walk(scene);
    Hand calm(scene);
    const std::span<const Action> actions = walk.actions(mode);
    walk.play(mode, calm, [&](const Action &next) {
        const Mover *moved = next.part ? next.part : next.about;
        if (!moved || next.kind == Action::Expect || (!only.isEmpty() && moved->objectName() != only)) return true;
        const auto spots = next.part ? spotsToTry(next.part, walk.handlings[next.part].spot, calm)
                                     : std::vector{QVector3D()}; // chambers take their rounds themselves
        const Movement movement{scene, walk, actions.subspan(size_t(&next - actions.data())), moved, spots, tries};
        for (const Manner &manner : manners) {
            const auto attempts =
                tryFromHere<Attempt>(spots.empty() ? 0 : tries, [&](int n, Attempt &attempt) { movement.tryOnce(n, manner, attempt); });
            areGood += tell(next, manner, attempts);
        }
        return true;
    });
    if (calm.failures.isEmpty()) return;
    report(QString("%1 goes no further: %2").arg(nameOf(mode), calm.failures[0]));
    areGood += false;
}

int tryFingers(Scene &scene, int spots, const QString &only)
{
    if (spots < 1) return refuse("SPOTS goes from 1 to a billion");
    QList<bool> areGood; // of each movement
    for (const auto mode : {GameModes::detaching, GameModes::attaching, GameModes::firing}) tryGame(scene, mode, spots, only, areGood);
    if (areGood.isEmpty()) return refuse("the walk-through moves no " + only);
    printf("%lld of %lld movements fail more often than one time in twenty\n", areGood.count(false), areGood.size());
    return areGood.contains(false);
}
