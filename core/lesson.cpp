#include "lesson.h"
#include "gamecontroller.h"

constexpr float Stirs = 0.025f; // units: less is no movement

// --- where a part is ---

const DetailController *Lesson::holderOf(const DetailController *part) const
{
    for (const Node *above = part->parentNode(); above; above = above->parentNode())
        if (const auto *holder = qobject_cast<const DetailController *>(above); holder && clip.tracks.contains(holder->objectName()))
            return holder;
    return nullptr;
}

Pose Lesson::placeOf(const DetailController *part) const
{
    const DetailController *holder = holderOf(part);
    return (holder ? holder : part->game->rootDetail)->worldPose().inverse() * part->worldPose();
}

Pose Lesson::placeOf(const DetailController *part, float time) const
{
    if (!clip.tracks.contains(part->objectName())) return placeOf(part); // the clip does not move it
    const DetailController *holder = holderOf(part);
    const Pose place = clip.at(part->objectName(), time);
    return holder ? clip.at(holder->objectName(), time).inverse() * place : place;
}

// --- what is done ---

// All its parts are on the table, or have come at least three quarters of the way to where they should be by now. A part may go
// home by itself after its movement, so its place just before it is moved again counts. A part that ends where it began must
// have been away.
bool Lesson::isDone(size_t i) const
{
    const Movement &movement = movements[i];
    return std::ranges::all_of(movement.parts, [&](const DetailController *part) {
        if (movement.parts.contains(holderOf(part))) return true;
        if (part->liesLoose()) return part->game->isDetaching();
        const auto again = std::find_if(movements.begin() + std::ptrdiff_t(std::max(m_next, i + 1)), movements.end(),
                                        [part](const Movement &later) { return later.parts.contains(part); });
        const Pose now = placeOf(part), began = placeOf(part, movement.from),
                   ended = placeOf(part, again == movements.end() ? clip.length : again->from);
        return apart(began, ended) < Stirs ? i < m_next || m_wasAway : apart(now, ended) < apart(now, began) / 3;
    });
}

const Lesson::Movement *Lesson::next()
{
    for (int round = 0; round < 2; ++round, m_next = 0) { // twice: when all movements are done, but not the step, they begin again
        for (; m_next < movements.size() && isDone(m_next); ++m_next) m_wasAway = false;
        for (size_t i = 0; i < m_next; ++i)
            if (!isDone(i)) m_next = i, m_wasAway = false; // it has come undone
        if (m_next < movements.size()) return &movements[m_next];
    }
    return movements.empty() ? nullptr : &movements.back();
}

void Lesson::watch()
{
    if (m_next >= movements.size()) return;
    const Movement &movement = movements[m_next];
    for (const DetailController *part : movement.parts) {
        const Pose start = placeOf(part, movement.from);
        float farthest = 2 * Stirs; // from its start, in the clip: half as far is away
        for (float time = movement.from; time < movement.to; time += 0.05f)
            farthest = std::max(farthest, apart(start, placeOf(part, time)));
        m_wasAway |= apart(start, placeOf(part)) > farthest / 2;
    }
}
