// Plays like a patient user who finds a weapon in any state. It tries the usual movements; if a part does not move, it works the levers,
// puts parts back and tries again.
#include "commands.h"
#include "models/common/feeding/looseround.h"
#include "models/common/feeding/ammosupply.h"
#include "models/common/feeding/magazine.h"
#include "models/common/firing/trigger.h"
#include <algorithm>
#include <random>

using Action = WalkThrough::Action;

constexpr long Patience = 50 * 60 * 12; // ticks: 12 minutes of play
static constexpr QVector3D directions[] = {{1, 0, 0}, {-1, 0, 0}, {0, 0, -1}, {0, 0, 1}};

States startAndReadStates(Scene &scene)
{
    auto &game = *scene.find<GameController>();
    game.startGame(GameModes::detaching);
    runTicks(scene, 30);
    States states;
    for (const Mover *part : game.parts.all) states[part] = part->state();
    return states;
}

// A silencer in its other seat, between the wires of the stock, is not put on; a round that is to go in at the port is.
static bool isInItsSeat(const WalkThrough::Handling &handling)
{
    const auto *sliding = qobject_cast<SlidingPart *>(handling.part);
    return !sliding || sliding->lastWay() == handling.way;
}

bool isDone(const WalkThrough &walk, const Action &action)
{
    const int state = action.part ? action.part->state() : 0;
    const auto handling = walk.handlings.value(action.part);
    switch (action.kind) {
    case Action::Take: return state == handling.off.back().until;
    case Action::Put:
        return isInItsSeat(handling) && (state == 0 || (handling.on.empty() ? action.part->isFitted() : state == handling.on.back().until));
    case Action::Move: return state == action.pulls.back().until || action.part->isOff();
    case Action::Draw: return action.part->isOff();
    case Action::Unload:
    case Action::Load: return false; // there may be more rounds
    default: return true;
    }
}

namespace {

// `draw upper up`, and then `expect upper Open`
bool isAsExpected(const std::vector<Action> &actions, size_t drawn)
{
    if (drawn + 1 == actions.size()) return true;
    const Action &next = actions[drawn + 1];
    return next.kind != Action::Expect || next.about != actions[drawn].part || next.about->state() == next.state;
}

class Solver {
public:
    Solver(Scene &scene, WalkThrough &walk, const States &usual)
        : m_scene(scene), m_game(*scene.find<GameController>()), m_walk(walk), m_usual(usual)
    {
    }

    bool tryToWin()
    {
        for (int attempt = 1; attempt <= 8 && !isOver(); ++attempt) {
            const bool isCurious = attempt > 1;
            turnOver(attempt % 4 == 0);
            tidy();
            if (isCurious && m_game.isAttaching()) {
                performMissing(m_walk.actions(GameModes::detaching), true);
                tidy(); // parts that lay under those that are off now
            }
            if (isCurious && m_game.isDetaching() && attempt % 2 == 0) performMissing(m_walk.actions(GameModes::attaching), attempt > 2);
            if (m_game.isDetaching()) performMissing(m_walk.actions(GameModes::detaching), isCurious);
            if (isCurious) putBack();
            if (m_game.isAttaching()) performMissing(m_walk.actions(GameModes::attaching), isCurious);
            if (isCurious && m_game.isAttaching()) resetLevers(); // the tries may have pushed out a pin again
            m_hand.wait(20);
        }
        return m_game.hasEnded();
    }

    bool tryToFire() // after putting the weapon together if necessary
    {
        const int before = m_game.shots;
        for (int attempt = 1; attempt <= 6 && !isOver(); ++attempt) {
            turnOver(attempt % 4 == 0);
            tidy();
            if (attempt > 1) performMissing(m_walk.actions(GameModes::detaching), attempt > 2);
            if (attempt > 1) tidy();
            refill();
            putBack();
            performMissing(m_walk.actions(GameModes::attaching), attempt > 1);
            const auto hasFired = [&] { return m_game.shots > before; };
            const auto fire = [&] {
                if (attempt > 1) refill();
                for (const Action &action : m_walk.actions(GameModes::firing))
                    if (!hasFired() && !isOver() && !isDone(action)) {
                        reachAndPerform(action);
                        if (attempt > 1) fireIfLoaded(); // fires at once, because the next stroke would throw the round out
                    }
            };
            fire();
            if (attempt > 1) findOut(hasFired, fire);
            if (hasFired()) return true;
        }
        return false;
    }

private:
    bool isDone(const Action &action) const { return ::isDone(m_walk, action); }
    bool isOver() const { return m_game.hasEnded() || m_scene.ticks > m_givesUpAt; }

    // Moves the view to a part that is less than `room` pixels from the edge of the screen.
    bool bringIntoView(Detail *part, float room)
    {
        const QVector3D middle = part->worldMiddle();
        const QVector2D at = m_scene.camera->toScreen(middle).toVector2D();
        if (QRectF({}, m_scene.camera->screen).adjusted(room, room, -room, -room).contains(at.toPointF())) return false;
        lookAt(middle);
        return true;
    }

    void perform(const Action &action)
    {
        constexpr float Seen = 60, ToPull = 200; // pixels
        if (action.part && Detail::looseOwnerOf(action.part)) bringIntoView(action.part, Seen);
        m_hand.failures.clear();
        m_hand.cover = nullptr;
        m_walk.perform(action, m_hand);
        const bool isStuck = !m_hand.failures.isEmpty() && !m_hand.cover && action.part && !action.part->isOff();
        if (isStuck && bringIntoView(action.part, ToPull)) m_walk.perform(action, m_hand); // there was no room to pull it that far
        if (action.kind != Action::Put || !action.part->isOff()) return;
        // shows the seat first, because there may be no room below a grip
        if (const WalkThrough::Handling handling = m_walk.handlings.value(action.part); handling.way) lookAt(handling.seat());
        m_walk.perform(action, m_hand); // tries again; the part may also have turned over on its way from another seat
    }

    void turnOver(bool turnedOver)
    {
        if (m_game.rootDetail->turnedOver == turnedOver) return;
        m_game.turnOver();
        m_hand.wait(10);
    }

    // Performs the action. If the part is covered, tries it from the other side of the weapon, and then takes the covering part off first.
    void reachAndPerform(const Action &action)
    {
        perform(action);
        auto *cover = qobject_cast<Detail *>(m_hand.cover);
        if (!m_hand.cover || isOver()) return;
        turnOver(!m_game.rootDetail->turnedOver);
        perform(action);
        turnOver(!m_game.rootDetail->turnedOver);
        const bool canUncover = cover && !cover->isOff() && !m_walk.handlings.value(cover).off.empty();
        if (m_hand.failures.isEmpty() || isOver() || !canUncover) return;
        perform({Action::Take, cover});
        perform(action);
    }

    // Whether the part is on the weapon, and a finger can take it now.
    bool canWork(const Detail *part) const { return part != m_game.rootDetail && part->visible && part->isTakeableNow && !part->isOff(); }

    // A lever that is not in its usual state.
    bool isAstray(const Detail *part) const { return !isOver() && canWork(part) && part->state() != m_usual[part]; }

    // Moves all levers to their usual state, on both sides of the weapon: safeties off, hammers down, covers closed.
    void resetLevers()
    {
        for (int side = 0; side < 2; ++side) {
            for (Detail *part : m_game.parts.details) {
                for (const QVector3D &direction : directions)
                    if (isAstray(part)) reachAndPerform({Action::Draw, part, {{direction}}});
                for (const int touch : {3, 40}) // ticks: some parts need a tap, others a finger that rests on them
                    if (isAstray(part)) reachAndPerform({Action::Draw, part, {}, touch});
            }
            turnOver(!m_game.rootDetail->turnedOver);
        }
    }

    // Finds out why an action fails: works safeties, triggers, catches and open parts, and tries again after every few.
    void findOut(const std::function<bool()> &isDone, const std::function<void()> &tryAgain)
    {
        // a cocked hammer may hold what is to come off, a fallen one what is to go on; the first pull may fire a round, which opens the
        // action
        for (const bool letsDown : {false, true, true}) {
            if (isOver() || isDone()) return;
            resetLevers();
            for (Detail *part : m_game.parts.details)
                if (letsDown && canWork(part) && qobject_cast<Trigger *>(part)) perform({Action::Draw, part, {{directions[0]}}});
            tidy(); // a part may have been drawn so far that there is no room on the screen in front of it
            putBack(); // the levers of a part that has come off lead nowhere
            tryAgain();
        }
        workLevers(isDone, tryAgain);
    }

    // Draws levers at random, each each way: a handle may have to push home what holds the rest.
    void workLevers(const std::function<bool()> &isDone, const std::function<void()> &tryAgain)
    {
        std::vector<Action> draws;
        for (Detail *part : m_game.parts.details)
            for (const QVector3D &direction : directions)
                if (canWork(part)) draws.push_back({Action::Draw, part, {{direction}}});
        std::ranges::shuffle(draws, m_dice);
        const long leavesItAt = m_scene.ticks + Patience / 10; // it may take another attempt, which takes more off first
        while (!draws.empty() && m_scene.ticks < leavesItAt && !isOver() && !isDone()) {
            for (size_t i = std::min(draws.size(), 1 + m_dice() % 3); i > 0; --i, draws.pop_back()) perform(draws.back());
            tryAgain();
        }
    }

    // Performs the actions that are not done yet, each on the side of the weapon on which the walk-through does it, even if others are
    // left out. isCurious: finds out why one fails, instead of leaving it
    void performMissing(const std::vector<Action> &actions, bool isCurious)
    {
        const bool wasTurnedOver = m_game.rootDetail->turnedOver;
        const auto performOnItsSide = [&](size_t i) {
            const auto turns =
                std::count_if(actions.begin(), actions.begin() + long(i), [](const Action &each) { return each.kind == Action::TurnOver; });
            turnOver(wasTurnedOver != (turns % 2 == 1));
            if (isCurious) reachAndPerform(actions[i]);
            else perform(actions[i]);
        };
        const auto all = [&](size_t count) {
            for (size_t i = 0; i < count && !isOver(); ++i)
                if (!isDone(actions[i])) performOnItsSide(i);
        };
        for (size_t i = 0; i < actions.size() && !isOver(); ++i) {
            const Action &action = actions[i];
            if (isDone(action)) continue;
            const auto hasSucceeded = [&] { return isDone(action) || (action.kind == Action::Draw && isAsExpected(actions, i)); };
            performOnItsSide(i);
            if (isCurious && !hasSucceeded())
                findOut(hasSucceeded, [&] {
                    performOnItsSide(i);
                    if (!hasSucceeded()) all(i + 1);
                });
        }
    }

    // Puts parts back on that usually never come off, because the walk-through has no line for them.
    void putBack()
    {
        const std::vector<Action> &usual = m_walk.actions(GameModes::attaching);
        for (Detail *part : m_walk.handlings.keys()) {
            const auto isPut = [part](const Action &action) { return action.kind == Action::Put && action.part == part; };
            if (!isOver() && part->isOff() && m_usual[part] != -1 && std::none_of(usual.begin(), usual.end(), isPut))
                perform({Action::Put, part});
        }
    }

    // Moves the view back and centres it on this place, as a user does when parts lie outside the screen.
    void lookAt(QVector3D place)
    {
        CameraController &view = *m_game.cameraController;
        view.startPinch(10000); // pixels: as far back as it goes
        view.pinch(0);
        view.setWorldPosition({place.x(), view.worldPosition().y(), place.z()});
        m_hand.wait(2);
    }

    // Puts loose parts back in their places on the table, so that they do not cover others. Parts hidden by the weapon
    // are reached after it has been turned over.
    void tidy()
    {
        QList<DetailDetachable *> lightFirst;
        for (Detail *part : m_game.parts.details)
            if (auto *loose = qobject_cast<DetailDetachable *>(part)) lightFirst += loose;
        std::ranges::stable_sort(lightFirst, {}, &DetailDetachable::mass);
        for (int side = 0; side < 2; ++side) {
            bool isHidden = false;
            for (DetailDetachable *part : lightFirst) {
                if (!part->isOff() || !part->visible || (part->worldPosition() - part->tableAt).length() < 0.25f) continue;
                m_hand.failures.clear();
                lookAt((part->worldPosition() + part->tableAt) / 2);
                if (!m_hand.grab(part, {})) {
                    isHidden = true;
                    continue;
                }
                for (int i = 0; i < 4 && !m_hand.carry(part, part->tableAt); ++i)
                    // the part may be fitted in another place than usual, such as a magazine that serves as a butt
                    m_hand.pullToStop(part, directions[i]);
                m_hand.wait(3);
                m_hand.lift(15);
            }
            m_game.cameraController->showAllSoon();
            m_hand.wait(1);
            if (!isHidden && side == 0) return;
            turnOver(!m_game.rootDetail->turnedOver);
        }
    }

    // Fills empty magazines at the ammunition box, and puts loose rounds in.
    void refill()
    {
        for (Detail *part : m_game.parts.details) {
            auto *magazine = qobject_cast<Magazine *>(part);
            if (!magazine || !magazine->isOff() || !magazine->visible || magazine->stack->count > 0 || isOver() ||
                !m_hand.grab(magazine, {}))
                continue;
            m_hand.carry(magazine, m_game.scene->find<AmmoSupply>()->worldPosition());
            m_hand.lift(30);
        }
        for (const Action &action : m_walk.actions(GameModes::firing))
            if (action.kind == Action::Put && qobject_cast<LooseRound *>(action.part) && action.part->isOff() && !isOver()) perform(action);
    }

    void fireIfLoaded()
    {
        const auto *feed = m_scene.find<Feed>();
        if (!feed || feed->state() != Feed::Chambered || feed->isFired()) return;
        for (const Action &action : m_walk.actions(GameModes::firing))
            if (action.kind == Action::Draw && qobject_cast<Trigger *>(action.part)) return perform(action);
    }

    Scene &m_scene;
    GameController &m_game;
    WalkThrough &m_walk;
    const States &m_usual;
    Hand m_hand{m_scene};
    std::mt19937 m_dice;
    const long m_givesUpAt = m_scene.ticks + Patience;
};

} // namespace

bool canStillWin(Scene &scene, WalkThrough &walk, const States &usual)
{
    Solver solver(scene, walk, usual);
    return scene.find<GameController>()->isFiring() ? solver.tryToFire() : solver.tryToWin();
}
