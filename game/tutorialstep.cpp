#include "tutorialstep.h"

using Change = TutorialStep::Movement::Change;

TutorialStep::TutorialStep(const AnimationClip &recorded, const QString &text, const Scene &scene)
{
    const auto clip = std::make_shared<const AnimationClip>(recorded);
    const auto partCalled = [&scene](const QString &name) { return qobject_cast<Mover *>(scene.find(name)); };
    for (const AnimationClip::Movement &each : clip->movements) {
        Movement movement{.from = each.from,
                          .to = each.to,
                          .letsGo = each.letsGo,
                          .taken = qobject_cast<Detail *>(partCalled(each.taken)),
                          .before = each.before};
        for (const auto &[name, stateBefore, stateAfter] : each.changes)
            if (auto *part = partCalled(name)) movement.changes.push_back({part, stateBefore, stateAfter});
        const bool takesAlong = std::ranges::any_of(movement.changes, [&](const Change &change) { // and not only frees the others
            return change.part == movement.taken && change.stateBefore != change.stateAfter;
        });
        for (Change &change : movement.changes) change.isAlong = takesAlong && change.part != movement.taken;
        // the clip may be older than a part's name: what it moved can't be shown then
        if (movement.taken && movement.changes.size() == each.changes.size()) movements.push_back(movement);
    }
    const QStringList lines = text.split('\n');
    for (size_t i = 0; i < movements.size(); ++i) {
        movements[i].text = lines[qsizetype(i) * lines.size() / qsizetype(movements.size())];
        movements[i].clip = clip;
    }
}

bool Change::isMade() const
{
    return part->state() == stateAfter || (putsOn() && (part->isCaught() || part->state() == DetailDetachable::On));
}

// Whether this movement can begin with a part that an earlier one has changed: it is still as that has left it. One that this movement
// takes further may have been moved since, as long as that has not undone the earlier one.
static bool canBeginWith(const Change &earlier, const TutorialStep::Movement &movement)
{
    if (earlier.isMade()) return true;
    if (!movement.moves(earlier.part)) return false;
    const bool isStillOn = earlier.putsOn() && !earlier.part->isOff(); // such as a bolt that has been put in, and then opened
    return isStillOn || earlier.part->isBetween() || earlier.isAlong; // nobody was asked to bring along what only came along
}

const TutorialStep::Movement *TutorialStep::next() const
{
    const Movement *next = movements.empty() ? nullptr : &movements.back(); // if all is done, but not the step
    QMap<const Mover *, Change> earlier; // the last change of each part before this movement
    for (const Movement &movement : movements) {
        const bool canBegin = std::ranges::all_of(earlier, [&movement](const Change &each) { return canBeginWith(each, movement); });
        if (!movement.isDone() && canBegin) next = &movement;
        for (const Change &change : movement.changes) earlier[change.part] = change;
    }
    const auto canBeDone = [this](const Movement &movement) {
        const auto hasGoneOn = [&movement](const Movement &later) { // as a selector that has been turned past safe, and is out
            return &later > &movement && later.moves(movement.taken) && later.isDone();
        };
        return !movement.isDone() && movement.taken->isTakeableNow && std::ranges::none_of(movements, hasGoneOn);
    };
    const auto other = std::ranges::find_if(movements, canBeDone);
    const bool isLocked = next && !next->taken->isTakeableNow; // such as the ring of a bolt that lacks its pin
    return isLocked && other != movements.end() ? &*other : next;
}
