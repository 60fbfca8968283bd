#include "tutorialstep.h"
#include "gamecontroller.h"

using Change = TutorialStep::Movement::Change;

TutorialStep::TutorialStep(const AnimationClip &recorded, const Scene &scene) : clip(recorded)
{
    const auto partCalled = [&scene](const QString &name) { return qobject_cast<Mover *>(scene.find(name)); };
    for (const AnimationClip::Movement &each : clip.movements) {
        Movement movement{each.from, each.to, {}, qobject_cast<Detail *>(partCalled(each.taken)), each.grabPoint};
        for (const auto &[name, stateBefore, stateAfter] : each.changes)
            if (auto *part = partCalled(name)) movement.changes.push_back({part, stateBefore, stateAfter});
        // the clip may be older than a part's name: what it moved can't be shown then
        if (movement.taken && movement.changes.size() == each.changes.size()) movements.push_back(movement);
    }
}

static bool isLasting(const Change &change) { return change.stateBefore != change.stateAfter; }

// The changes by which a movement counts: that of the part which the finger takes. If that springs back, or has no states, as most
// catches and charging handles, those of the parts that it moves.
static std::vector<Change> resultOf(const TutorialStep::Movement &movement)
{
    std::vector<Change> result;
    for (const Change &change : movement.changes)
        if (isLasting(change)) {
            if (change.part == movement.taken) return {change};
            result.push_back(change);
        }
    return result;
}

// Whether the part has begun this change, but not finished it: it is coming off, or between the two places on the weapon.
static bool isUnderWay(const Change &change)
{
    const int is = change.part->state();
    if (change.stateAfter < 0) return !change.part->isOff() && is != change.stateBefore; // also a bolt that is only drawn back
    return std::min(change.stateBefore, change.stateAfter) < is && is < std::max(change.stateBefore, change.stateAfter);
}

// Whether a later movement has taken the part on from where this one leaves it, or is doing so now, as 3 with the slide of 1.
bool TutorialStep::hasMovedOn(const Change &change, size_t movement) const
{
    const int state = change.part->state();
    for (size_t later = movement + 1; later < movements.size(); ++later)
        for (const Change &next : movements[later].changes) { // also what other parts do to it: a spring drives the bolt home
            if (next.part != change.part || !isLasting(next)) continue;
            if (later < m_passed) return true; // that one is done
            if (later == m_passed && isUnderWay(next) && state != change.stateBefore) return true; // the user is making it now
            if (state == next.stateAfter && state != change.stateBefore) return true; // it was made before its turn
        }
    return false;
}

// Whether a round is still where it was before the movement: a bolt that is let go half way has thrown none out.
static bool leavesRound(const TutorialStep::Movement &movement)
{
    return std::ranges::any_of(movement.changes, [](const Change &change) {
        return change.part->isAmmunition() && isLasting(change) && change.part->state() == change.stateBefore;
    });
}

// Whether this part has got as far as in the movement, or further.
bool TutorialStep::isThere(const Change &change, size_t movement) const
{
    const Mover &part = *change.part;
    if (part.state() == change.stateAfter) return !leavesRound(movements[movement]);
    if (change.stateBefore < 0 && part.isCaught()) return true; // put on, and cocked since
    const bool isComingOff = change.stateBefore >= 0 && change.stateBefore < change.stateAfter && part.isBetween();
    if (isComingOff && part.state() > change.stateAfter) return true; // one pull has drawn it on past that stretch of its way
    if (part.isOff() && !part.game->isDetaching()) return false; // it still has to go on
    // taken off at once. One that was off before this movement goes back on in it, to free another part
    if (part.isOff() && change.stateBefore >= 0) return true;
    return hasMovedOn(change, movement);
}

bool TutorialStep::isDone(size_t i) const
{
    const std::vector<Change> result = resultOf(movements[i]);
    if (result.empty()) return i < m_passed || m_wasAway; // it leaves all as it was: a pulled trigger, a checked chamber
    return std::ranges::all_of(result, [&](const Change &change) { return isThere(change, i); });
}

void TutorialStep::passDone()
{
    for (; m_passed < movements.size() && isDone(m_passed); ++m_passed) m_wasAway = false;
}

// The first movement that is not done, or has come undone. If there is none: how many there are.
size_t TutorialStep::firstOpen() const
{
    for (size_t i = 0; i < m_passed; ++i)
        if (!isDone(i)) return i;
    return m_passed;
}

const TutorialStep::Movement *TutorialStep::advance()
{
    if (movements.empty()) return nullptr;
    passDone();
    if (firstOpen() == movements.size()) { // all are done, but not the step: they begin again
        m_passed = 0;
        passDone();
    }
    return &movements[std::min(firstOpen(), movements.size() - 1)];
}

void TutorialStep::watch()
{
    if (m_passed < movements.size())
        m_wasAway |=
            std::ranges::any_of(movements[m_passed].changes, [](const Change &each) { return each.part->state() != each.stateAfter; });
}
