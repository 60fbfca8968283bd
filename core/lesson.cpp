#include "lesson.h"
#include "gamecontroller.h"

constexpr float Stirs = 0.025f; // units

// --- where a part is ---

// What the clip moves, too: a carrier with its bolt.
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
    if (!clip.tracks.contains(part->objectName())) return placeOf(part); // it does not stir there
    const DetailController *holder = holderOf(part);
    const Pose place = clip.at(part->objectName(), time);
    return holder ? clip.at(holder->objectName(), time).inverse() * place : place;
}

// --- what is done ---

bool Lesson::comesBack(const Movement &movement, const DetailController *part) const
{
    return apart(placeOf(part, movement.from), placeOf(part, movement.to)) < Stirs;
}

// All that it moves lies on the table, or nearer to where that leaves it than to where it began.
bool Lesson::isDone(const Movement &movement) const
{
    return std::ranges::all_of(movement.parts, [&](const DetailController *part) {
        if (movement.parts.contains(holderOf(part))) return true;
        if (part->liesLoose()) return part->game->isDetaching();
        if (comesBack(movement, part)) return m_wasAway;
        const Pose now = placeOf(part);
        return apart(now, placeOf(part, movement.to)) < apart(now, placeOf(part, movement.from));
    });
}

const Lesson::Movement *Lesson::next()
{
    for (int round = 0; round < 2; ++round, begin()) { // done, and yet the step is not: shown once more
        for (; m_next < movements.size() && isDone(movements[m_next]); ++m_next) m_wasAway = false;
        if (m_next < movements.size()) return &movements[m_next];
    }
    return movements.empty() ? nullptr : &movements.back();
}

void Lesson::watch()
{
    if (m_next >= movements.size()) return;
    const Movement &movement = movements[m_next];
    for (const DetailController *part : movement.parts) {
        if (!comesBack(movement, part)) continue;
        const Pose start = placeOf(part, movement.from);
        float farthest = 2 * Stirs;
        for (float time = movement.from; time < movement.to; time += 0.05f) farthest = std::max(farthest, apart(start, placeOf(part, time)));
        if (apart(start, placeOf(part)) > farthest / 2) m_wasAway = true;
    }
}
