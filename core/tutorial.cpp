#include "tutorial.h"
#include "catalogue/translation.h"
#include "gamecontroller.h"
#include "guicontroller.h"
#include <QFileInfo>
#include <QRegularExpression>

SCENE_TYPE(Tutorial)

constexpr float RestsBefore = 0.7f; // s; the hints, before each movement

Hint *Tutorial::addHint(Node *of)
{
    auto *hint = new Hint;
    hint->setParent(scene->root);
    hint->of = of;
    scene->add(hint);
    return hint;
}

// Whether `of` itself is hidden does not count: a loose round is, as long as it is still in the weapon.
bool Hint::shows(const Node *node) const
{
    const auto isOf = [&](const Hint *piece) { return piece->visible && piece->of == node; };
    for (; node && node != of; node = node->hangsOn()) {
        const auto *part = qobject_cast<const Detail *>(node);
        const bool isApart = part && (part->isOff() || part->isLeftBehind());
        if (!node->visible || isApart || std::ranges::any_of(pieces, isOf)) return false;
    }
    return node;
}

void Tutorial::addHints()
{
    m_finger = addHint(fingertip);
    QList<Mover *> shown;
    for (Detail *part : game->parts.details)
        if (part->touchable) shown += part;
    for (const StepTable *table : {&game->detachSteps, &game->attachSteps})
        for (const StepRow &row : table->rows) shown += row.shows;
    for (Mover *part : std::as_const(shown))
        if (!m_hints.contains(part)) m_hints[part] = addHint(part);
    for (const auto &[part, hint] : m_hints.asKeyValueRange()) {
        const Detail *owner = Detail::ownerOf(part);
        if (owner != part && m_hints.contains(owner)) m_hints[owner]->pieces += hint;
    }
    stopShowing();
}

void Tutorial::stopShowing()
{
    m_finger->visible = false;
    for (Hint *hint : m_hints) hint->visible = false;
    m_movement = nullptr;
}

QString Tutorial::fileOf(const QString &clip) const { return QFileInfo(scene->file).path() + "/clips/" + clip + ".clip"; }

QString Tutorial::clipName(GameModes::GameMode mode, int step) const
{
    return (mode == GameModes::tutorial_detach ? "detach" : "attach") + QString::number(step + 1);
}

QStringList Tutorial::shownIn(GameModes::GameMode mode, int step) const
{
    const std::vector<StepRow> &rows = game->stepTableOf(mode).rows;
    QStringList names;
    if (step < int(rows.size()))
        for (const Mover *part : rows[size_t(step)].shows) names += part->objectName();
    return names;
}

// Words in [brackets] ask to turn the weapon over first, words in {braces} to turn it back. They go once it is.
static QString asItLies(QString text, bool isTurnedOver)
{
    static const QRegularExpression over("\\[[^]]*\\]"), back("\\{[^}]*\\}"), marks("[][{}]");
    text.remove(isTurnedOver ? over : back).remove(marks);
    return text.left(1).toUpper() + text.mid(1);
}

void Tutorial::showNextStep()
{
    stopShowing();
    m_step = {};
    if (!game->isTutorial()) return;
    m_number = game->progress.next();
    m_isTurnedOver = game->rootDetail->turnedOver;
    m_lines = Translation::lessonText(scene->name(), game->gameMode(), m_number).split('\n');
    game->gui->showText(asItLies(m_lines.join(' '), m_isTurnedOver));
    if (m_number == game->progress.count()) return;
    m_step = TutorialStep(AnimationClip::load(fileOf(clipName(game->gameMode(), m_number))), *scene);
    if (m_step.movements.empty()) // there is no clip yet: show where the parts are
        for (const Mover *part : game->progress.row(m_number).shows) {
            m_hints[part]->setWorldPose(part->worldPose());
            m_hints[part]->visible = true;
        }
    showNextMovement();
}

QStringList Tutorial::changedParts() const
{
    QStringList names;
    if (m_movement)
        for (const auto &change : m_movement->changes) names += change.part->objectName();
    return names;
}

Detail *Tutorial::asksFor() const { return m_movement ? m_movement->taken : nullptr; }

// Where the clip begins for a part in a hand, or on the weapon, as a bolt that is pushed in but not home: as near to that as it comes.
float Tutorial::beginOf(const TutorialStep::Movement &movement) const
{
    constexpr float Step = 0.02f, Nearer = 0.01f; // s; units: where it stands twice, the first time counts
    const Detail &part = *movement.taken;
    if ((part.isOff() && !part.held) || !isInClip(&part)) return movement.from;
    const Pose origin = clipOn(Detail::looseOwnerOf(part.hangsOn()), movement);
    float begin = movement.from, nearest = INFINITY;
    for (float time = movement.from; time < movement.letsGo; time += Step) {
        const Pose then = origin * inClip(&part, time), now = part.worldPose();
        const float away = (then.position - now.position).length() + (then * part.farEnd() - now * part.farEnd()).length();
        if (away >= nearest - Nearer) continue;
        nearest = away;
        begin = time;
    }
    return begin;
}

// Shows the next movement and its line of the text.
void Tutorial::showNextMovement()
{
    const TutorialStep::Movement *next = m_step.next();
    if (!next) return;
    const float begin = beginOf(*next);
    if (next == m_movement && begin == m_begin) return;
    stopShowing();
    m_begin = begin;
    m_movement = next;
    const qsizetype number = next - m_step.movements.data(), count = qsizetype(m_step.movements.size());
    const QString &line = m_lines[number * m_lines.size() / count]; // several movements can share one
    game->gui->showText(asItLies(line, m_isTurnedOver));
    m_mustTurnOver = line.contains(m_isTurnedOver ? '{' : '[');
    m_time = begin - RestsBefore;
    if (!m_mustTurnOver) showHints();
}

void Tutorial::showHint(const Mover *part, std::optional<QVector3D> restsAt)
{
    Hint *hint = m_hints.value(part);
    if (!hint) return;
    hint->visible = isInClip(part);
    hint->restsAt = restsAt;
}

// Of the part that the finger takes, and of all that goes far.
void Tutorial::showHints()
{
    showHint(m_movement->taken); // also a handle that springs back
    for (const auto &change : m_movement->changes) {
        if (!goesFar(*change.part)) continue;
        auto *loose = change.stateAfter == DetailDetachable::Off ? qobject_cast<DetailDetachable *>(change.part) : nullptr;
        showHint(change.part, loose ? std::optional(loose->freePlace(loose->tablePose())) : std::nullopt);
    }
    for (const auto &change : m_movement->changes) hideIfSeenWithHolder(*change.part);
    hideIfSeenWithHolder(*m_movement->taken);
}

const Node *Tutorial::hintedFrom(const Node *node) const
{
    while (node && !isHintShown(node)) node = node->hangsOn();
    return node;
}

// A bolt's hint shows its handle, too: a hint of that alone would fly beside it.
void Tutorial::hideIfSeenWithHolder(const Mover &part)
{
    constexpr float Little = 0.05f; // units by which it moves on its holder
    const Node *holder = hintedFrom(part.hangsOn());
    if (!holder || !isHintShown(&part)) return;
    const auto onHolder = [&](float time) { return inClip(holder, time).inverse() * (inClip(&part, time) * part.farEnd()); };
    if ((onHolder(m_movement->to) - onHolder(m_movement->from)).length() < Little) m_hints[&part]->visible = false;
}

// What only gives way, as a slide that its lever lets go, has no hint: it would hide what the finger takes.
bool Tutorial::goesFar(const Mover &part) const
{
    constexpr float Far = 0.15f; // units
    if (!isInClip(&part)) return false;
    const auto endAt = [&](float time) { return inClip(&part, time) * part.farEnd(); };
    return (endAt(m_movement->to) - endAt(m_movement->from)).length() > Far;
}

// The clip as it lies in the world: on the weapon, or on this loose part, wherever and however that lies now.
Pose Tutorial::clipOn(const Detail *loose, const TutorialStep::Movement &movement) const
{
    if (!loose || !isInClip(loose)) return game->rootDetail->worldPose();
    return loose->worldPose() * inClip(loose, movement.from).inverse();
}

// What comes off a loose part or goes to it does so there.
Pose Tutorial::clipOrigin(const Hint &hint) const
{
    const auto *part = qobject_cast<const DetailDetachable *>(hint.of);
    const Detail *holder = Detail::looseOwnerOf(part ? part->fittedTo : hint.of->hangsOn());
    return isHintShown(holder) ? clipOrigin(*m_hints[holder]) : clipOn(holder, *m_movement); // shown: both go the same way
}

void Tutorial::moveHints()
{
    constexpr float RestsAfter = 0.5f; // s
    m_time += scene->frameTime;
    if (m_time > m_movement->to + RestsAfter) m_time = m_begin - RestsBefore;
    for (Hint *hint : m_hints)
        if (hint->visible) moveHint(*hint);
    for (const Hint *hint : m_hints) movePieces(*hint);
    moveFinger();
}

// It starts at its part, wherever that is now, and then joins the path of the clip.
void Tutorial::moveHint(Hint &hint) const
{
    constexpr float Joins = 0.6f; // share of the finger's way after which it is on the clip's path
    const Pose origin = clipOrigin(hint), now = hint.of->worldPose();
    const auto at = [&](float time) { return origin * inClip(hint.of, time); };
    const Pose then = at(clipTime());
    if (!hint.of->isShown()) return hint.setWorldPose(then); // a round that is still in the weapon
    const float joined = std::min(1.0f, (clipTime() - m_begin) / (Joins * (m_movement->letsGo - m_begin)));
    const Pose start = at(m_begin);
    const QVector3D end = at(m_movement->to).position;
    // it comes off as the clip shows it, and only as the finger lets go it heads for the free place
    const float laid = clipTime() > m_movement->letsGo ? (clipTime() - m_movement->letsGo) / (m_movement->to - m_movement->letsGo) : 0;
    const QVector3D toFree = (hint.restsAt.value_or(end) - end) * laid;
    const QVector3D toPart = (now.position - start.position) * (1 - joined);
    const QQuaternion turned = QQuaternion::slerp(now.rotation * start.rotation.conjugated(), {}, joined);
    hint.setWorldPose({then.position + toPart + toFree, turned * then.rotation});
}

void Tutorial::movePieces(const Hint &hint) const
{
    for (Hint *piece : hint.pieces) {
        piece->visible = hint.visible && isInClip(piece->of);
        if (!piece->visible) continue;
        const Pose onHint = inClip(hint.of, clipTime()).inverse() * inClip(piece->of, clipTime());
        piece->setWorldPose(hint.worldPose() * onHint);
    }
}

// Where the shown finger is: on the hint of the part that it takes, or of what holds that; a bolt's hint shows its handle, too.
QVector3D Tutorial::fingerPlace() const
{
    const Detail *taken = m_movement->taken;
    const bool waits = taken->comesByItself(); // it is pressed where it is, until it has come off
    // where it lets go it rests, whatever springs back
    const float until = waits ? m_movement->from : m_movement->letsGo;
    const QVector3D onWeapon = inClip(fingertip, std::min(clipTime(), until)).position;
    const Node *shown = hintedFrom(isHintShown(taken->handsTo) ? taken->handsTo : taken); // a catch hands it on to what it frees
    if (!shown || waits) return clipOn(Detail::looseOwnerOf(taken), *m_movement) * onWeapon;
    return m_hints[shown]->worldPose() * (inClip(shown, clipTime()).inverse() * onWeapon);
}

void Tutorial::moveFinger()
{
    // units: above the part, to be seen, and from the camera, to look equally large at every zoom
    constexpr float Above = 0.3f, Away = 2.4f;
    const QVector3D touched = fingerPlace();
    const Ray sight = scene->camera->rayThrough(touched);
    const float away = std::min(Away, (touched - sight.origin).length() - Above);
    m_finger->visible = m_time <= m_movement->to && !m_movement->taken->held;
    m_finger->setWorldPose({sight.origin + sight.direction * away, {}});
}

void Tutorial::onFrame()
{
    constexpr float Settles = 0.35f; // s after the finger has let go: by then springs have brought back what does not stay
    if (!game->isTutorial()) return;
    if (game->fingers->isHolding()) {
        m_checksAfter = scene->time() + Settles;
        if (m_movement) m_begin = beginOf(*m_movement);
    } else if (scene->time() > m_checksAfter && !game->hasEnded()) { // a lost lesson still says what it had asked for
        const bool isTurned = m_isTurnedOver != game->rootDetail->turnedOver;
        if (isTurned || game->progress.next() != m_number) showNextStep();
        else showNextMovement();
    }
    if (m_movement && !m_mustTurnOver) moveHints();
}
