#include "tutorial.h"
#include "catalogue/translation.h"
#include "gamecontroller.h"
#include "guicontroller.h"
#include "multitouchcontroller.h"
#include <QFileInfo>
#include <QRegularExpression>

SCENE_TYPE(Tutorial)

QString Tutorial::fileOf(const QString &clip) const { return QFileInfo(scene->file).path() + "/clips/" + clip + ".clip"; }

QString Tutorial::clipName(GameModes::GameMode mode, int step) const
{
    return (mode == GameModes::tutorial_detach ? "detach" : "attach") + QString::number(step + 1);
}

// Words in [brackets] ask to turn the weapon over first. They go once it is.
static QString asItLies(QString text, bool isTurnedOver)
{
    static const QRegularExpression over("\\[[^]]*\\]"), marks("[][]");
    text.remove(isTurnedOver ? over : marks);
    return text.left(1).toUpper() + text.mid(1);
}

void Tutorial::begin()
{
    m_poses.clear();
    for (const auto lesson : {GameModes::tutorial_detach, GameModes::tutorial_attach}) {
        const StepTable &table = game->stepTableOf(lesson);
        m_steps[&table].clear();
        for (int step = 0; step < int(table.rows.size()); ++step)
            m_steps[&table].push_back(
                {AnimationClip::load(fileOf(clipName(lesson, step))), Translation::lessonText(scene->name(), lesson, step), *scene});
    }
}

void Tutorial::showNextStep()
{
    m_hints.hide();
    m_tried.clear();
    m_movement = nullptr;
    m_asksToTurnOver = false;
    if (!game->isTutorial()) return;
    if (game->gameState() == GameController::waiting) begin();
    show(nextOf(game->progress.next()));
}

void Tutorial::show(const Movement *movement)
{
    m_movement = movement;
    m_isTurnedOver = game->rootDetail->turnedOver;
    if (!movement) return showWithoutClip(game->progress.next());
    m_asksToTurnOver = m_isTurnedOver != movement->text.contains('[');
    const bool mustTurnBack = m_asksToTurnOver && m_isTurnedOver;
    game->gui->showTask(mustTurnBack ? Translation::text(Texts::TurnBack) : asItLies(movement->text, m_isTurnedOver));
    if (m_asksToTurnOver) m_hints.hide(); // they are for the side on which it must lie
    else m_hints.show(*movement);
}

void Tutorial::showWithoutClip(Progress::Shown step)
{
    const auto lesson = step.table == &game->attachSteps ? GameModes::tutorial_attach : GameModes::tutorial_detach;
    game->gui->showTask(asItLies(Translation::lessonText(scene->name(), lesson, step.step).replace('\n', ' '), m_isTurnedOver));
    m_hints.hide();
    if (step.row())
        for (const Mover *part : step.row()->shows) m_hints.showInPlace(part);
}

const Tutorial::Movement *Tutorial::nextOf(Progress::Shown step) const
{
    return step.row() ? m_steps.at(step.table)[size_t(step.step)].next() : nullptr;
}

// A movement that brings back a part which is not as it was when `next` was recorded: of either lesson, or else straight back.
const Tutorial::Movement *Tutorial::wayBack(const Movement &next)
{
    std::vector<const Movement *> all;
    for (const StepTable *table : {&game->detachSteps, &game->attachSteps}) // the second begins as the first ends
        for (const TutorialStep &step : m_steps[table])
            for (const Movement &each : step.movements) all.push_back(&each);
    for (auto each = all.begin(); each != all.end(); ++each) {
        // it takes a part on from where that now is; this or a later one brings it to where it was, and it does not come by here again
        const auto leadsBack = [&](const Movement::Change &first) {
            const int now = first.part->state(), wanted = next.stateBefore(first.part);
            if (!next.isAstray(first.part) || first.stateBefore != now) return false;
            for (auto later = each; later != all.end(); ++later)
                for (const Movement::Change &change : (*later)->changes)
                    if (change.part == first.part && (change.stateAfter == wanted || change.stateAfter == now))
                        return change.stateAfter == wanted;
            return false;
        };
        if (!isInVain(**each) && std::ranges::any_of((*each)->changes, leadsBack)) return *each;
    }
    for (Detail *part : game->parts.details) {
        const int wanted = next.stateBefore(part);
        const bool canGoBack = next.isAstray(part) && m_poses.contains({part, wanted}) && part->isTakeableNow && !part->isCaught();
        if (canGoBack && !m_tried.contains({&m_straightBack[part], m_states})) return straightBack(part, wanted);
    }
    return nullptr;
}

// Where a finger can take this part now: where one last did, or as near to that as the part shows.
QVector3D Tutorial::placeToTake(const Detail *part) const
{
    constexpr int Farthest = 80, Step = 4; // pixels
    const QVector3D last = part->finger.takenAt > 0 ? part->finger.grabPoint() : part->worldMiddle();
    const QVector2D pixel = scene->camera->toScreen(last).toVector2D();
    for (int away = 0; away <= Farthest; away += Step)
        for (float angle = 0; angle < 2 * float(M_PI); angle += float(M_PI) / 6) {
            const auto hit = game->fingers->partUnder(pixel + float(away) * QVector2D(std::cos(angle), std::sin(angle)));
            if (hit.part == part) return hit.point;
        }
    return last; // on the weapon's other side
}

// No lesson moves this part, so the movement is made up: it goes straight back. The finger goes as far as the part's end.
const Tutorial::Movement *Tutorial::straightBack(Detail *part, int state)
{
    constexpr float Moves = 0.8f, Rests = 0.2f; // s: for each movement, and more for a long one; and after the last
    constexpr float Speed = 4; // units a second
    constexpr float Least = 0.3f; // units: a lever that clicks hardly moves
    const Pose toWeapon = game->rootDetail->worldPose().inverse();
    const auto *fitted = qobject_cast<const DetailDetachable *>(part);
    const Node *holder = fitted ? fitted->holder() : part->hangsOn();
    std::vector<Pose> way{toWeapon * holder->worldPose() * m_poses[{part, state}]};
    if (part->isLoose()) // it goes in where it has come out
        for (const Pose &end : part->ends()) way.insert(way.begin(), toWeapon * end);
    const Pose now = toWeapon * part->worldPose();
    QVector3D end = now * part->farEnd(), finger = toWeapon * placeToTake(part);
    AnimationClip clip;
    Track &track = clip.tracks[part->objectName()] = {{0, now}}, &fingers = clip.tracks[fingertip->objectName()] = {{0, {finger, {}}}};
    float time = 0;
    for (const Pose &next : way) {
        const QVector3D from = std::exchange(end, next * part->farEnd());
        const QVector3D step = (end - from) * QVector3D(1, 0, 1); // as it looks from above
        time += Moves + step.length() / Speed;
        finger += step * std::max(1.0f, Least / std::max(step.length(), 0.01f)); // straight down it only rests
        track.push_back({time, next});
        fingers.push_back({time, {finger, {}}});
    }
    const QString turn = m_takenTurnedOver.contains(part) ? '[' + Translation::text(Texts::TurnBack) + " ]" : QString();
    const QString text = turn + Translation::text(part->whyNoShot() == Texts::SafetyIsOn ? Texts::SafetyHoldsIt : Texts::MoveBack);
    return &(m_straightBack[part] = {
                 0, time + Rests, time, {{part, part->state(), state}}, part, {}, text, std::make_shared<const AnimationClip>(clip)});
}

// The next one; if it was tried in vain, one that brings back what may be in its way. How all must be is for the lesson itself to say, also
// if a movement of the other one is next.
const Tutorial::Movement *Tutorial::next()
{
    const Progress::Shown step = game->progress.next();
    const StepTable *own = &game->stepTableOf(game->gameMode());
    const Movement *next = nextOf(step);
    if (!next || !isInVain(*next)) return next;
    const Movement *due = step.table == own ? next : nextOf({own, std::min(game->progress.judgedCount(), game->progress.count() - 1)});
    const Movement *back = due ? wayBack(*due) : nullptr;
    return back ? back : next;
}

void Tutorial::followUser()
{
    m_states.clear();
    for (const Mover *part : game->parts.all) {
        m_states += part->state();
        m_poses[{part, part->state()}] = part->localPose();
    }
    const Movement *shown = next();
    if (!shown || shown != m_movement || m_isTurnedOver != game->rootDetail->turnedOver) show(shown);
}

void Tutorial::onFrame()
{
    constexpr float Settles = 0.35f; // s after the finger has let go: by then springs have brought back what does not stay
    if (!game->isTutorial()) return;
    if (!game->inHand().isEmpty()) {
        m_checksAfter = scene->time() + Settles;
        m_tried += {m_movement, m_states};
        for (const Detail *part : game->inHand())
            if (game->rootDetail->turnedOver) m_takenTurnedOver += part;
            else m_takenTurnedOver -= part;
    } else if (game->hasEnded()) {
        m_hints.hide();
    } else if (scene->time() > m_checksAfter) {
        followUser();
    }
    m_hints.onFrame();
}
