#include "lesson.h"
#include "detaildetachable.h"
#include "gamecontroller.h"

bool goesAlong(const DetailController *part, const QList<DetailController *> &parts)
{
    for (const Node *above = part->parentNode(); above; above = above->parentNode())
        if (parts.contains(above)) return true;
    return false;
}

bool Lesson::isMovedIn(std::span<const Movement> movements, const DetailController *part)
{
    return std::ranges::any_of(movements, [part](const Movement &movement) { return movement.parts.contains(part); });
}

// --- where the clip has a part ---

const DetailController *Lesson::holderOf(const DetailController *part) const
{
    for (const Node *above = part->parentNode(); above; above = above->parentNode())
        if (const auto *holder = qobject_cast<const DetailController *>(above); holder && clip.tracks.contains(holder->objectName())) return holder;
    return nullptr;
}

Pose Lesson::placeOf(const DetailController *part) const
{
    const DetailController *holder = holderOf(part);
    return (holder ? holder : part->game->rootDetail)->worldPose().inverse() * part->worldPose();
}

Pose Lesson::placeOf(const DetailController *part, float time) const
{
    if (!clip.tracks.contains(part->objectName())) return placeOf(part); // it does not stir there: by it another is held, as a cylinder by its crane
    const DetailController *holder = holderOf(part);
    const Pose place = clip.at(part->objectName(), time);
    return holder ? clip.at(holder->objectName(), time).inverse() * place : place;
}

// --- what is done ---

const Condition *brought(const StepRule &step, const DetailController *part)
{
    const auto found = std::ranges::find_if(step.brings, [part](const Condition &c) { return c.part == part && c.kind == Condition::Lasting; });
    return found == step.brings.end() ? nullptr : &*found;
}

bool Lesson::isDone(const Movement &movement) const
{
    return std::ranges::all_of(movement.parts, [&](const DetailController *part) { return goesAlong(part, movement.parts) || isDone(movement, part); });
}

// It is as the step asks, or lies where this movement leaves it, or a later one.
bool Lesson::isDone(const Movement &movement, const DetailController *part) const
{
    if (isUndoneLater(movement, part)) return false;
    const bool isYetToStir = isDetaching && isNear(placeOf(part), placeOf(part, movement.from)) && !leavesNoTrace(movement, part); // a feed cover that is only asked not to be off yet
    if (isAsAsked(part) && !isYetToStir) return true;
    if (part->liesLoose()) return isDetaching && part->isShown(); // a round that is yet to be taken out is not to be seen
    if (isDetaching && movement.taken->liesLoose() && isMovedIn(after(movement), part)) return true; // a bolt on which the spring pressed that is off now
    const auto isOffNow = [part](const DetailController *other) { return other != part && other->liesLoose(); };
    if (isDetaching && leavesNoTrace(movement, part) && std::ranges::any_of(movement.parts, isOffNow)) return true; // a handle that ran home as the cap came off, or the lever that let the barrels go
    if (leavesNoTrace(movement, part)) return movement.seen != 0 || isNeedless(movement);
    const auto isWhereLeftBy = [&](const Movement &other) { return isNear(placeOf(part), placeOf(part, other.to)); };
    return isWhereLeftBy(movement) || std::ranges::any_of(after(movement), isWhereLeftBy) || isTurnedFurther(movement, part) || isOnItsWay(movement, part);
}

// A slide that was to run home, and was then pushed a little of its way off the frame: whoever let go there goes on from there.
bool Lesson::isOnItsWay(const Movement &movement, const DetailController *part) const
{
    constexpr float Step = 0.05f; // s
    const Pose now = placeOf(part);
    const auto isOnWayOf = [&](const Movement &other) {
        Pose last = placeOf(part, other.from);
        for (float time = other.from; time < other.to;) {
            const Pose next = placeOf(part, time = std::min(time + Step, other.to));
            if (apart(last, now) + apart(now, next) < apart(last, next) + Stirs) return true;
            last = next;
        }
        return false;
    };
    return !isOnWayOf(movement) && std::ranges::any_of(after(movement), [&](const Movement &later) { return later.parts.contains(part) && isOnWayOf(later); });
}

// What it works on is as it leaves that: a hammer that has not stayed cocked needs no pull of the trigger.
bool Lesson::isNeedless(const Movement &movement) const
{
    bool isAsLeft = false;
    const auto waits = [this](const Condition &c) { return !c.holds() && !step->handled.contains(c.part) && !clip.tracks.contains(c.part->objectName()); }; // a round in the chamber, though the hammer is cocked
    if (std::ranges::any_of(step->about, waits)) return false;
    for (const DetailController *part : step->handled) {
        const bool isMoved = part != movement.taken && movement.parts.contains(part); // a bolt that the trigger lets run home, and that is drawn out later
        const bool isWorkedOn = (isMoved || std::ranges::none_of(movements, [part](const Movement &other) { return other.taken == part; })) && clip.tracks.contains(part->objectName()) && !leavesNoTrace(movement, part);
        if (!isWorkedOn) continue;
        isAsLeft = isNear(placeOf(part), placeOf(part, movement.to)) || isOnItsWay(movement, part);
        if (!isAsLeft) return false;
    }
    const std::span earlier(movements.data(), size_t(&movement - movements.data()));
    return isAsLeft && std::ranges::all_of(earlier, [this](const Movement &other) { return isDone(other); });
}

// A trigger guard, open only while the slide passes: it stands as before that, yet has not been opened.
bool Lesson::isUndoneLater(const Movement &movement, const DetailController *part) const
{
    const auto undoes = [&](const Movement &later) { return isUndoneBy(later, movement, part); };
    return !part->liesLoose() && isNear(placeOf(part), placeOf(part, movement.from)) && std::ranges::any_of(after(movement), undoes);
}

bool Lesson::isUndoneBy(const Movement &later, const Movement &movement, const DetailController *part) const
{
    const Pose start = placeOf(part, movement.from);
    return later.parts.contains(part) && isNear(start, placeOf(part, later.to)) && !isNear(start, placeOf(part, later.from));
}

// A selector that was to free the handle, and now stands in its last notch: nobody asks it to stay where it was shown.
bool Lesson::isTurnedFurther(const Movement &movement, const DetailController *part) const
{
    const Pose start = placeOf(part, movement.from), end = placeOf(part, movement.to), now = placeOf(part);
    return !part->comesOff() && !asked(part) && apart(start, now) > apart(start, end) && apart(end, now) < apart(start, now);
}

// Who has gone on to what follows has done it, unless a part of it clearly waits.
bool Lesson::isPast(const Movement &movement) const
{
    const auto waits = [&](const DetailController *part) { return asked(part) && !isAsAsked(part) && (part->liesLoose() || !isMovedIn(after(movement), part)); };
    const auto followsIt = [&](const Movement &later) { return std::ranges::none_of(movement.parts, [&](const DetailController *part) { return isUndoneBy(later, movement, part); }); };
    const auto mayHaveSkippedIt = [&](const Movement &later) { return !later.taken->game->isTutorial() && leavesNoTrace(later, later.taken); }; // against the clock: a slide drawn with a round still in the cylinder
    return std::ranges::none_of(movement.parts, waits) && std::ranges::any_of(after(movement), [&](const Movement &later) { return followsIt(later) && !mayHaveSkippedIt(later) && isDone(later); });
}

// What comes back to where it was leaves no trace: a carrier drawn back and let go, or a trigger that was only tapped, and moves
// once the finger has gone.
void Lesson::watch()
{
    constexpr float Most = 0.6f, Clicks = 1; // of the way; s
    for (Movement &movement : movements)
        for (const DetailController *part : movement.parts) {
            const auto isSeenNow = [part](const Movement &other) { return other.parts.contains(part) && other.seen == part->takenSince; };
            const bool isByFinger = part->held || part->game->scene->time() - part->takenSince < Clicks;
            if (movement.seen != 0 || !isByFinger || std::ranges::any_of(movements, isSeenNow)) continue; // each pull of a trigger is one
            const Pose start = placeOf(part, movement.from);
            float farthest = 0;
            for (float time = movement.from; time < movement.to; time += 0.05f) farthest = std::max(farthest, apart(start, placeOf(part, time)));
            if (farthest > Stirs && apart(start, placeOf(part)) > Most * farthest) movement.seen = part->takenSince; // not where it only goes along: a trigger in its grip
        }
}
