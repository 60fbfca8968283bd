#include "hints.h"
#include "gamecontroller.h"

constexpr float RestsBefore = 0.7f, RestsAfter = 0.5f; // s; the hints, before and after each movement

Hint *Hints::addHint(Node *of)
{
    auto *hint = new Hint;
    hint->setParent(m_game->scene->root);
    hint->of = of;
    m_game->scene->add(hint);
    return hint;
}

void Hints::add(const GameController &game, Node *fingertip)
{
    m_game = &game;
    m_finger = addHint(fingertip);
    QList<Mover *> shown;
    for (Detail *part : game.parts.details)
        if (part->touchable) shown += part;
    for (const StepTable *table : {&game.detachSteps, &game.attachSteps})
        for (const StepRow &row : table->rows) shown += row.shows;
    for (Mover *part : std::as_const(shown))
        if (!m_hints.contains(part)) m_hints[part] = addHint(part);
    for (const auto &[part, hint] : m_hints.asKeyValueRange()) {
        const Detail *owner = Detail::ownerOf(part);
        if (owner != part && m_hints.contains(owner)) m_hints[owner]->pieces += hint;
    }
    hide();
}

void Hints::hide()
{
    m_movement.reset();
    m_finger->visible = false;
    for (Hint *hint : m_hints) {
        hint->visible = false;
        hint->restsAt.reset();
    }
}

void Hints::showInPlace(const Mover *part)
{
    m_hints[part]->setWorldPose(part->worldPose());
    m_hints[part]->visible = true;
}

void Hints::show(const Movement &movement)
{
    hide();
    m_movement = movement;
    showWhatMoves();
    m_begin = beginning();
    m_time = m_begin - RestsBefore;
}

void Hints::onFrame()
{
    if (!m_movement) return;
    const float begin = beginning();
    if (begin != m_begin && !m_movement->isHeld()) return show(Movement(*m_movement));
    m_begin = begin;
    m_time += m_game->scene->frameTime;
    if (m_time > m_movement->to + RestsAfter) m_time = m_begin - RestsBefore;
    const float time = std::clamp(m_time, m_begin, m_movement->to);
    for (Hint *hint : m_hints) {
        if (!hint->visible) continue;
        const Pose clip = poseAt(wayOfClip(*hint), time);
        hint->setWorldPose(clip * inClip(hint->of, time));
        for (Hint *piece : hint->pieces) piece->setWorldPose(clip * inClip(piece->of, time));
    }
    moveFinger(time);
}

// --- which parts ---

// The part that the finger takes, also if that springs back, and all that goes further than it gives way.
void Hints::showWhatMoves()
{
    constexpr float Little = 0.15f; // units
    QList<const Mover *> moved{m_movement->taken};
    for (const auto &change : m_movement->changes) moved += change.part;
    moved.removeIf([this](const Mover *part) { return !m_hints.contains(part) || !isInClip(part); });
    for (const Mover *part : std::as_const(moved)) m_hints[part]->visible = part == m_movement->taken || wayInClip(part) > Little;
    for (const Mover *part : std::as_const(moved)) // a bolt's hint shows its handle, too: a hint of that alone would fly beside it
        if (const Node *holder = shownWith(part->hangsOn()); holder && wayInClip(part, holder) < Little) m_hints[part]->visible = false;
    for (const auto &change : m_movement->changes) {
        auto *loose = change.stateAfter == DetailDetachable::Off ? qobject_cast<DetailDetachable *>(change.part) : nullptr;
        if (loose && isShown(loose)) m_hints[loose]->restsAt = loose->freePlace(loose->tablePose());
    }
    for (Hint *hint : m_hints)
        for (Hint *piece : hint->pieces) piece->visible = hint->visible && isInClip(piece->of);
}

// How far the part's far end gets in this movement, on the weapon or on another part.
float Hints::wayInClip(const Mover *part, const Node *on) const
{
    const auto endAt = [&](float time) {
        const QVector3D end = inClip(part, time) * part->farEnd();
        return on ? inClip(on, time).inverse() * end : end;
    };
    return (endAt(m_movement->to) - endAt(m_movement->from)).length();
}

// The node whose hint shows this one: itself, or what it hangs on.
const Node *Hints::shownWith(const Node *node) const
{
    while (node && !isShown(node)) node = node->hangsOn();
    return node;
}

// --- from where, along what, to where ---

// The clip knows each part's place on the weapon, and so it lies over the scene where the weapon now is. But a firing pin may have to come
// out of a bolt that lies on the table, or a hammer go into a slide that stands open: for these, it lies so that its bolt or slide is over
// that one.
Pose Hints::placeOfClip(const Node *part) const
{
    const auto *detachable = qobject_cast<const DetailDetachable *>(part);
    const Detail *holder = Detail::ownerOf(detachable ? detachable->holder() : part->hangsOn()); // such as that bolt
    if (!holder || !isInClip(holder)) return m_game->rootDetail->worldPose();
    if (isShown(holder)) return placeOfClip(holder); // it moves, too, and both go the same way
    return holder->worldPose() * inClip(holder, m_movement->from).inverse();
}

// What the finger moves: the part that it takes, or that it gets from this, as a catch hands it on to what it frees.
const Detail *Hints::drawn() const
{
    const Detail *taken = m_movement->taken;
    return isShown(taken->handsTo) ? taken->handsTo : taken;
}

// A loose part is brought from the table. One in a hand or on its way, as a bolt that is pushed in but not home, goes on from there.
float Hints::beginning() const
{
    const Detail &part = *drawn();
    const Detail *loose = Detail::looseOwnerOf(&part);
    const bool isToBeBrought = loose && isShown(loose) && !loose->held;
    if (isToBeBrought || !isInClip(&part)) return m_movement->from;
    const Pose now = placeOfClip(&part).inverse() * part.worldPose();
    return timeNearest(trackOf(&part), now, part.farEnd(), m_movement->from, m_movement->letsGo);
}

// When a part that is brought comes to its way on the weapon: from there on it must go as recorded, wherever it had lain.
float Hints::arrival() const
{
    constexpr float Least = 0.1f; // s
    const Detail *brought = drawn();
    std::vector<QVector3D> ends;
    for (const Pose &end : brought->ends()) ends.push_back(placeOfClip(brought).inverse() * end.position);
    return std::max(timeNear(trackOf(brought), ends, m_begin, m_movement->letsGo), m_begin + Least);
}

// How the clip moves over the scene for this part and all that goes with it: at first the part is where it now lies, and soon where it was
// recorded. One that comes off heads for a free place as the finger lets it go.
Track Hints::wayOfClip(const Hint &hint) const
{
    const Pose place = placeOfClip(hint.of);
    const float arrives = arrival(), ends = m_movement->to;
    Track way{{arrives, place}};
    if (hint.of->isShown()) way.insert(way.begin(), {m_begin, hint.of->worldPose() * inClip(hint.of, m_begin).inverse()});
    if (!hint.restsAt) return way;
    const Pose end = inClip(hint.of, ends);
    way.push_back({std::max(arrives, m_movement->letsGo), place});
    way.push_back({ends, Pose{*hint.restsAt, place.rotation * end.rotation} * end.inverse()});
    return way;
}

// --- the finger ---

// It touches the part where it did at first in the clip, however far the part has come since, and then moves as it did there.
QVector3D Hints::fingerInClip(const Node *touched, float time) const
{
    const auto finger = [this](float at) { return inClip(m_finger->of, at).position; };
    const float from = m_movement->from;
    const QVector3D spot = inClip(touched, from).inverse() * finger(from);
    return inClip(touched, m_begin) * spot + finger(std::min(time, m_movement->letsGo)) - finger(m_begin);
}

// It goes with the hint of what it moves. On a pin or screw that comes out by itself it rests.
QVector3D Hints::fingerPlace(float time) const
{
    const Detail *taken = m_movement->taken;
    const Node *shown = shownWith(drawn());
    const bool comesOff = m_hints.contains(taken) && m_hints[taken]->restsAt;
    const bool isPressedOnly = comesOff && taken->comesByItself() && !taken->handsFingerOn();
    if (isPressedOnly || !shown) return placeOfClip(taken) * inClip(m_finger->of, isPressedOnly ? m_movement->from : time).position;
    const QVector3D place = poseAt(wayOfClip(*m_hints[shown]), time) * fingerInClip(shown, time);
    if (!isInClip(taken) || shownWith(taken->hangsOn()) == shown) return place;
    const auto touched = [this](const Node *part) { // where it is now
        return part->worldPose() * (inClip(part, m_movement->from).inverse() * inClip(m_finger->of, m_movement->from).position);
    };
    return place + touched(taken) - touched(shown); // the catch may have stayed where it was, and the part gone further in
}

void Hints::moveFinger(float time)
{
    constexpr float Stays = 0.1f; // s
    m_finger->visible = m_time <= m_movement->letsGo + Stays && !m_movement->isHeld();
    // units: above the part, to be seen, and from the camera, to look equally large at every zoom
    constexpr float Above = 0.3f, Away = 2.4f;
    const QVector3D touched = fingerPlace(time);
    const Ray sight = m_game->scene->camera->rayThrough(touched);
    const float away = std::min(Away, (touched - sight.origin).length() - Above);
    m_finger->setWorldPose({sight.origin + sight.direction * away, {}});
}
