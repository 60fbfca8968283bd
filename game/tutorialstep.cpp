#include "tutorialstep.h"

using Change = TutorialStep::Movement::Change;

TutorialStep::TutorialStep(const AnimationClip &recorded, const Scene &scene) : clip(recorded)
{
    const auto partCalled = [&scene](const QString &name) { return qobject_cast<Mover *>(scene.find(name)); };
    for (const AnimationClip::Movement &each : clip.movements) {
        Movement movement{.from = each.from, .to = each.to, .letsGo = each.letsGo, .taken = qobject_cast<Detail *>(partCalled(each.taken))};
        for (const auto &[name, stateBefore, stateAfter] : each.changes)
            if (auto *part = partCalled(name)) movement.changes.push_back({part, stateBefore, stateAfter});
        const bool isTurned = std::ranges::any_of(movement.changes, [&](const Change &change) {
            return change.part == movement.taken && change.stateBefore != change.stateAfter;
        });
        for (Change &change : movement.changes) change.isAlong = isTurned && change.part != movement.taken;
        // the clip may be older than a part's name: what it moved can't be shown then
        if (movement.taken && movement.changes.size() == each.changes.size()) movements.push_back(movement);
    }
}

// Whether the part is as this change leaves it. One that was put on may have been cocked since.
static bool isMade(const Change &change)
{
    return change.part->state() == change.stateAfter || (change.stateBefore < 0 && change.part->isCaught());
}

// Whether the part is as an earlier movement has left it. If this one moves it on, it may have been moved along before, or put on, to
// wherever it is now, or be on its way already.
static bool isAsLeft(const Change &left, const TutorialStep::Movement &movement)
{
    const bool isMovedOn = std::ranges::find(movement.changes, left.part, &Change::part) != movement.changes.end();
    const bool isPutOn = left.stateBefore < 0 && left.part->isFitted();
    return isMade(left) || (isMovedOn && (left.isAlong || isPutOn || left.part->isBetween()));
}

const TutorialStep::Movement *TutorialStep::next() const
{
    const Movement *next = movements.empty() ? nullptr : &movements.back(); // if all is done, but not the step
    QMap<const Mover *, Change> left; // the last change of each part, before this movement
    for (const Movement &movement : movements) {
        const bool isDone = std::ranges::all_of(movement.changes, isMade);
        const bool canBegin = std::ranges::all_of(left, [&movement](const Change &each) { return isAsLeft(each, movement); });
        if (!isDone && canBegin) next = &movement;
        for (const Change &change : movement.changes) left[change.part] = change;
    }
    return next;
}
