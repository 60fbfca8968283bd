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

void Hints::show(AnimationClip clip, Movement movement)
{
    hide();
    m_clip = std::move(clip);
    m_movement = std::move(movement);
    showAllThatMoves();
    followPart();
    m_time = m_begin - RestsBefore;
}

void Hints::followPart()
{
    if (!m_movement) return;
    m_begin = beginning();
    m_joins = joining();
}

void Hints::beginAnew()
{
    if (m_movement && beginning() != m_begin) show(m_clip, *m_movement);
}

// Where the clip begins: for a part in a hand, or for one on its way, as a bolt that is pushed in but not home, as near to that as it
// comes.
float Hints::beginning() const
{
    constexpr float Step = 0.02f, Nearer = 0.01f; // s; units: where it stands twice, the first time counts
    const Detail &part = *m_movement->taken;
    const Detail *loose = Detail::looseOwnerOf(&part);
    const bool isToBeBrought = loose && isShown(loose) && !loose->held;
    if (isToBeBrought || !isInClip(&part)) return m_movement->from;
    const Pose now = part.worldPose();
    float begin = m_movement->from, nearest = INFINITY;
    for (float time = begin; time < m_movement->letsGo; time += Step) {
        const Pose then = inScene(&part, time);
        const float away = (then.position - now.position).length() + (then * part.farEnd() - now * part.farEnd()).length();
        if (away >= nearest - Nearer) continue;
        nearest = away;
        begin = time;
    }
    return begin;
}

// When a part that is brought comes to its way in the clip: from there on it must follow that, wherever it had lain.
float Hints::joining() const
{
    constexpr float Step = 0.02f, Near = 0.35f, Least = 0.1f; // s; units, as seen from above; s
    const Detail *taken = m_movement->taken, *part = isShown(taken->handsTo) ? taken->handsTo : taken;
    const std::vector<Pose> ends = part->ends();
    float time = m_begin;
    const auto isThere = [&](const Pose &end) {
        return ((inScene(part, time).position - end.position) * QVector3D(1, 0, 1)).length() < Near;
    };
    while (time < m_movement->letsGo && std::ranges::none_of(ends, isThere)) time += Step;
    return std::max(time, m_begin + Least);
}

// --- what is shown ---

void Hints::showAllThatMoves()
{
    constexpr float Far = 0.15f; // units: what only gives way, as a slide that its lever lets go, would hide what the finger takes
    const Detail *taken = m_movement->taken;
    if (m_hints.contains(taken)) m_hints[taken]->visible = isInClip(taken); // also a handle that springs back
    for (const auto &change : m_movement->changes) {
        Hint *hint = m_hints.value(change.part);
        if (!hint || !isInClip(change.part) || distanceInClip(change.part) < Far) continue;
        hint->visible = true;
        auto *loose = change.stateAfter == DetailDetachable::Off ? qobject_cast<DetailDetachable *>(change.part) : nullptr;
        if (loose) hint->restsAt = loose->freePlace(loose->tablePose());
    }
    for (const auto &change : m_movement->changes) hideIfSeenWithHolder(change.part);
    hideIfSeenWithHolder(taken);
}

// A bolt's hint shows its handle, too: a hint of that alone would fly beside it.
void Hints::hideIfSeenWithHolder(const Mover *part)
{
    constexpr float Little = 0.05f; // units by which it moves on its holder
    const Node *holder = shownWith(part->hangsOn());
    if (holder && isShown(part) && distanceInClip(part, holder) < Little) m_hints[part]->visible = false;
}

// How far the part's far end gets in this movement, on the weapon or on another part.
float Hints::distanceInClip(const Mover *part, const Node *on) const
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

// --- where it is shown ---

Pose Hints::clipFor(const Node *part) const
{
    const auto *detachable = qobject_cast<const DetailDetachable *>(part);
    const Detail *holder = Detail::ownerOf(detachable ? detachable->fittedTo : part->hangsOn()); // such as that bolt
    if (!holder || !isInClip(holder)) return m_game->rootDetail->worldPose();
    if (isShown(holder)) return clipFor(holder); // it moves, too, and both go the same way
    return holder->worldPose() * inClip(holder, m_movement->from).inverse();
}

void Hints::onFrame()
{
    if (!m_movement) return;
    m_time += m_game->scene->frameTime;
    if (m_time > m_movement->to + RestsAfter) m_time = m_begin - RestsBefore;
    for (Hint *hint : m_hints)
        if (hint->visible) moveHint(*hint);
    for (const Hint *hint : m_hints) movePieces(*hint);
    moveFinger();
}

static float fraction(float time, float from, float to) { return time >= to ? 1 : std::max(0.0f, (time - from) / (to - from)); }

// It starts at its part, wherever that is now, and then joins the path of the clip. A part that comes off heads for a free place as the
// finger lets it go.
void Hints::moveHint(Hint &hint) const
{
    const Pose onPath = inScene(hint.of, timeInClip());
    if (!hint.of->isShown()) return hint.setWorldPose(onPath); // a round that is still in the weapon
    const Pose part = hint.of->worldPose(), start = inScene(hint.of, m_begin), end = inScene(hint.of, m_movement->to);
    const float joined = fraction(timeInClip(), m_begin, m_joins), laid = fraction(timeInClip(), m_movement->letsGo, m_movement->to);
    const QVector3D aside = (part.position - start.position) * (1 - joined) + (hint.restsAt.value_or(end.position) - end.position) * laid;
    const QQuaternion turned = QQuaternion::slerp(part.rotation * start.rotation.conjugated(), {}, joined);
    hint.setWorldPose({onPath.position + aside, turned * onPath.rotation});
}

void Hints::movePieces(const Hint &hint) const
{
    for (Hint *piece : hint.pieces) {
        piece->visible = hint.visible && isInClip(piece->of);
        if (piece->visible) piece->setWorldPose(clipUnder(hint) * inClip(piece->of, timeInClip()));
    }
}

// The finger goes with the hint of the part that it takes, or that it gets from this: a catch hands it on to what it frees.
QVector3D Hints::fingerPlace() const
{
    const Detail *taken = m_movement->taken;
    if (isPressedOnly()) return clipFor(taken) * fingerInClip(m_movement->from);
    const QVector3D now = fingerInClip(std::min(timeInClip(), m_movement->letsGo)); // then it stays there, whatever springs back
    const Node *shown = shownWith(isShown(taken->handsTo) ? taken->handsTo : taken);
    if (!shown) return clipFor(taken) * now;
    return clipUnder(*m_hints[shown]) * (now + fingerMissesBy(shown));
}

bool Hints::laysDown() const { return m_hints.contains(m_movement->taken) && m_hints[m_movement->taken]->restsAt; }

// The part then comes off, and the finger stays.
bool Hints::isPressedOnly() const { return laysDown() && m_movement->taken->comesByItself() && !m_movement->taken->handsFingerOn(); }

// In the clip a part leaves the finger as it finds its seat. If it is to be taken there, because the user has brought it so far, the finger
// must go this far aside, to the spot of the part that it had first touched.
QVector3D Hints::fingerMissesBy(const Node *part) const
{
    const QVector3D spot = inClip(part, m_movement->from).inverse() * fingerInClip(m_movement->from);
    return inClip(part, m_begin) * spot - fingerInClip(m_begin);
}

void Hints::moveFinger()
{
    constexpr float Stays = 0.1f; // s after which it leaves what it has laid down; else it stays to show how far it went
    const float lifted = laysDown() && !isPressedOnly() ? m_movement->letsGo + Stays : m_movement->to;
    m_finger->visible = m_time <= lifted && !m_movement->isHeld();
    // units: above the part, to be seen, and from the camera, to look equally large at every zoom
    constexpr float Above = 0.3f, Away = 2.4f;
    const QVector3D touched = fingerPlace();
    const Ray sight = m_game->scene->camera->rayThrough(touched);
    const float away = std::min(Away, (touched - sight.origin).length() - Above);
    m_finger->setWorldPose({sight.origin + sight.direction * away, {}});
}
