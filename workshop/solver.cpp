// Plays like a patient user who finds a weapon in any state: it goes on with the usual movements, and if that leads nowhere, tries one
// thing after the other.
#include "commands.h"
#include "models/common/feeding/looseround.h"
#include "models/common/feeding/ammosupply.h"
#include "models/common/feeding/magazine.h"
#include "models/common/firing/trigger.h"
#include <QScopedValueRollback>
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

bool isDone(const WalkThrough &walk, const Action &action)
{
    const int state = action.part ? action.part->state() : 0;
    const auto *sliding = qobject_cast<const SlidingPart *>(action.part);
    const auto handling = walk.handlings.value(action.part);
    switch (action.kind) {
    case Action::Take: return handling.off.empty() ? action.part->isOff() : state == handling.off.back().until;
    case Action::Put:
        if (sliding && sliding->lastWay() != handling.way) return false; // a silencer between the wires of the stock is not put on
        return state == 0 || (handling.on.empty() ? action.part->isFitted() : state == handling.on.back().until);
    case Action::Move: return state == action.pulls.back().until || action.part->isOff();
    case Action::Draw: return action.part->isOff();
    case Action::Unload:
    case Action::Load: return false; // there may be more rounds
    default: return true;
    }
}

namespace {

class Solver {
public:
    Solver(Scene &scene, WalkThrough &walk, const States &usual)
        : m_scene(scene), m_game(*scene.find<GameController>()), m_walk(walk), m_usual(usual)
    {
    }

    // Mostly it only has to go on. If not, a part may sit where another one has to pass: it starts over. If that fails, too, a safety, a
    // hammer or a bolt that is not quite home may hold a part: it does both again, and finds out what.
    bool reachesGoal()
    {
        goOn();
        startOver();
        m_findsOut = true;
        goOn();
        while (!isOver()) startOver();
        return isAtGoal();
    }

private:
    bool isDone(const Action &action) const { return ::isDone(m_walk, action); }
    bool isAtGoal() const { return m_game.isFiring() ? m_game.shots() > m_shotsBefore : m_game.hasEnded(); }
    bool isOver() const { return isAtGoal() || m_scene.ticks > m_givesUpAt; }

    // --- the whole game ---

    void goOn()
    {
        if (isOver()) return;
        m_game.trace("{go on}");
        turnOver(false);
        tidy();
        playOn();
        if (m_findsOut) findOut([this] { return isAtGoal(); }, [this] { playOn(); });
    }

    // Takes apart what is to be put together, or the other way round, and goes on from there.
    void startOver()
    {
        if (isOver()) return;
        m_game.trace("{start over}");
        turnOver(false);
        tidy();
        performMissing(m_walk.actions(m_game.isDetaching() ? GameModes::attaching : GameModes::detaching));
        goOn();
    }

    void playOn()
    {
        if (m_game.isDetaching()) performMissing(m_walk.actions(GameModes::detaching));
        if (m_game.isDetaching()) return;
        performMissing(m_walk.actions(GameModes::attaching)); // also the second half of a game, which has just begun
        if (m_game.isFiring()) fire();
        else resetLevers(); // the tries may have pushed out a pin again
    }

    void fire()
    {
        for (const Action &action : m_walk.actions(GameModes::firing)) {
            if (isOver() || isDone(action)) continue;
            reachAndPerform(action);
            fireIfLoaded(); // at once, because the next stroke would throw the round out
        }
    }

    void performMissing(const std::vector<Action> &actions)
    {
        const bool beganTurnedOver = m_game.rootDetail->turnedOver;
        for (size_t i = 0; i < actions.size() && !isOver(); ++i) {
            if (isDone(actions[i])) continue;
            performOnItsSide(actions, i, beganTurnedOver);
            if (m_findsOut) findOut([&] { return hasSucceeded(actions, i); }, [&] { performUpTo(actions, i, beganTurnedOver); });
        }
    }

    // A draw also has succeeded if the part is where the next line expects it: `draw upper up`, and then `expect upper Open`.
    bool hasSucceeded(const std::vector<Action> &actions, size_t i) const
    {
        if (isDone(actions[i])) return true;
        if (actions[i].kind != Action::Draw) return false;
        if (i + 1 == actions.size()) return true;
        const Action &next = actions[i + 1];
        const bool tellsState = next.kind == Action::Expect && next.about == actions[i].part;
        return !tellsState || next.about->state() == next.state;
    }

    // On the side of the weapon on which the walk-through does it, even if the actions that turn it over are left out.
    void performOnItsSide(const std::vector<Action> &actions, size_t i, bool beganTurnedOver)
    {
        const auto turns = std::ranges::count(actions.begin(), actions.begin() + long(i), Action::TurnOver, &Action::kind);
        turnOver(beganTurnedOver != (turns % 2 == 1));
        reachAndPerform(actions[i]);
    }

    // Tries an action again, after others before it that are not done any more.
    void performUpTo(const std::vector<Action> &actions, size_t last, bool beganTurnedOver)
    {
        const auto performFrom = [&](size_t first, bool withDraws) {
            for (size_t i = first; i <= last && !hasSucceeded(actions, last) && !isOver(); ++i) {
                const bool isChosen = withDraws || i == last || actions[i].kind != Action::Draw;
                if (isChosen && !isDone(actions[i])) performOnItsSide(actions, i, beganTurnedOver);
            }
        };
        performFrom(0, false); // a draw may undo what has just helped
        performFrom(last ? last - 1 : 0, true); // a catch, and what that frees
        performFrom(0, true);
    }

    // --- a part that does not move ---

    void findOut(const std::function<bool()> &hasSucceeded, const std::function<void()> &tryAgain)
    {
        const QScopedValueRollback isAsking(m_findsOut, false); // each try is only a try
        const long leavesItAt = m_scene.ticks + Patience / 10; // it may take another plan
        for (int tries = 0; !hasSucceeded() && !isOver() && m_scene.ticks < leavesItAt; ++tries) {
            if (tries == 0) resetLevers(); // a safety may be on, a cover open
            else if (tries <= 2) pullTriggers(); // a hammer may hold the part, and the first pull may only fire a round
            else workLevers(); // a handle may have to push home what holds the rest
            tidy(); // a part may have been drawn so far that there is no room on the screen in front of it
            tryAgain();
        }
    }

    void pullTriggers()
    {
        m_game.trace("{pull the trigger}");
        resetLevers();
        for (Trigger *trigger : m_scene.all<Trigger>())
            if (canWork(trigger)) perform({Action::Draw, trigger, {{directions[0]}}});
    }

    // Draws a few levers. In the course of its calls each is drawn each way, in a random order.
    void workLevers()
    {
        m_game.trace("{work some levers}");
        if (m_draws.empty()) {
            for (Detail *part : m_game.parts.details)
                for (const QVector3D &direction : directions) m_draws.push_back({Action::Draw, part, {{direction}}});
            std::ranges::shuffle(m_draws, m_dice);
        }
        for (size_t some = 1 + m_dice() % 3; some > 0 && !m_draws.empty(); m_draws.pop_back())
            if (canWork(m_draws.back().part)) {
                perform(m_draws.back());
                --some;
            }
    }

    // --- a single action ---

    void perform(const Action &action)
    {
        m_hand.failures.clear();
        m_hand.cover = nullptr;
        m_walk.perform(action, m_hand);
        const WalkThrough::Handling handling = m_walk.handlings.value(action.part);
        if (action.kind != Action::Put || !action.part->isOff() || !handling.way) return;
        // there may be no room below a grip: tries again with the seat in the middle of the view
        CameraController &view = *m_game.cameraController;
        view.setWorldPosition({handling.seat().x(), view.worldPosition().y(), handling.seat().z()});
        m_hand.wait(2);
        m_walk.perform(action, m_hand);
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

    // Puts parts back on that usually never come off, because the walk-through has no line for them. Rounds are none.
    void putBack()
    {
        const std::vector<Action> &usual = m_walk.actions(GameModes::attaching);
        for (Detail *part : m_walk.handlings.keys()) {
            const auto isPut = [part](const Action &action) { return action.kind == Action::Put && action.part == part; };
            const bool isMissing = part->isOff() && m_usual[part] != -1 && !qobject_cast<LooseRound *>(part);
            if (!isOver() && isMissing && std::ranges::none_of(usual, isPut)) perform({Action::Put, part});
        }
    }

    // So that all parts are in sight, no magazine is empty, and all levers lead somewhere.
    void tidy()
    {
        m_game.cameraController->showAllSoon();
        m_hand.wait(1);
        if (m_game.isFiring()) refill();
        putBack();
    }

    // Fills empty magazines at the ammunition box.
    void refill()
    {
        const auto *ammunition = m_scene.find<AmmoSupply>();
        for (Magazine *magazine : m_scene.all<Magazine>()) {
            const bool isEmpty = magazine->isOff() && magazine->visible && magazine->stack->count == 0;
            if (!isEmpty || !ammunition || isOver() || !m_hand.grab(magazine, {})) continue;
            m_hand.carry(magazine, ammunition->worldPosition());
            m_hand.lift(30);
        }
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
    std::vector<Action> m_draws; // that are left for `workLevers`
    const int m_shotsBefore = m_game.shots();
    const long m_givesUpAt = m_scene.ticks + Patience;
    bool m_findsOut = false; // why a part does not move
};

} // namespace

bool canStillWin(Scene &scene, WalkThrough &walk, const States &usual) { return Solver(scene, walk, usual).reachesGoal(); }
