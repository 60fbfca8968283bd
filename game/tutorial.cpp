#include "tutorial.h"
#include "catalogue/translation.h"
#include "gamecontroller.h"
#include "guicontroller.h"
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

static GameModes::GameMode lessonOf(const GameController &game, Progress::Shown step)
{
    return step.table == &game.attachSteps ? GameModes::tutorial_attach : GameModes::tutorial_detach;
}

TutorialStep Tutorial::recorded(Progress::Shown step) const
{
    return {AnimationClip::load(fileOf(clipName(lessonOf(*game, step), step.step))), *scene};
}

void Tutorial::read(Progress::Shown step)
{
    m_lines = Translation::lessonText(scene->name(), lessonOf(*game, step), step.step).split('\n');
    m_step = step.row() ? recorded(step) : TutorialStep();
}

void Tutorial::noteWhatIsDone()
{
    if (m_movement)
        for (const auto &change : m_movement->changes) m_asked += change.part;
    m_movement = nullptr;
}

void Tutorial::showNextStep()
{
    noteWhatIsDone();
    m_hints.hide();
    m_asksToTurnOver = m_clearsWay = false;
    if (!game->isTutorial()) return;
    m_shown = game->progress.next();
    read(m_shown);
    game->gui->showTask(asItLies(m_lines.join(' '), game->rootDetail->turnedOver));
    if (m_shown.row() && m_step.movements.empty())
        for (const Mover *part : m_shown.row()->shows) m_hints.showInPlace(part);
    show(m_step.next());
}

// With its line of the text, but without a hint before the weapon lies on the side that these are for.
void Tutorial::show(const TutorialStep::Movement *movement)
{
    noteWhatIsDone();
    m_movement = movement;
    m_isTurnedOver = game->rootDetail->turnedOver;
    m_isTried = false;
    if (!movement) return;
    const qsizetype number = movement - m_step.movements.data(), count = qsizetype(m_step.movements.size());
    const QString &line = m_lines[number * m_lines.size() / count]; // several movements can share one
    m_asksToTurnOver = m_isTurnedOver != line.contains('[');
    const bool mustTurnBack = m_asksToTurnOver && m_isTurnedOver;
    game->gui->showTask(mustTurnBack ? Translation::text(Texts::TurnBack) : asItLies(line, m_isTurnedOver));
    if (m_asksToTurnOver) m_hints.hide();
    else m_hints.show(m_step.clip, *movement);
}

// What is asked for does not move: the user may have moved something that is in its way. Shows the movement of either lesson that brings
// such a part back.
bool Tutorial::showWhatIsInTheWay()
{
    const auto isSame = [](const Mover *part, int a, int b) {
        return part->comesOff() ? (a < 0) == (b < 0) : a == b;
    }; // a bolt may stand open
    const StepRow *row = m_shown.row();
    const auto isRight = [row](const Mover *part) { // as the steps before have left it
        const auto asksForIt = [part](const Requirement &each) { return each.part == part && each.allowed != Any && each.isMet(); };
        return row && !asksFor(row->toBeDone(), part) && std::ranges::any_of(row->toBeRight, asksForIt);
    };
    const auto bringsBack = [&](const TutorialStep::Movement &each) {
        return each.taken->isTakeableNow && std::ranges::any_of(each.changes, [&](const auto &change) {
                   const Mover *part = change.part;
                   const int left = m_left[part].state;
                   return !change.isAlong && !m_movement->moves(part) && !isRight(part) && !isSame(part, part->state(), left) &&
                          isSame(part, change.stateAfter, left);
               });
    };
    for (const StepTable *table : {&game->detachSteps, &game->attachSteps})
        for (Progress::Shown step{table, 0}; step.row(); ++step.step) {
            const TutorialStep there = recorded(step);
            const auto found = std::ranges::find_if(there.movements, bringsBack);
            if (found == there.movements.end()) continue;
            m_clearsWay = true;
            noteWhatIsDone();
            read(step);
            show(&m_step.movements[size_t(found - there.movements.begin())]);
            return true;
        }
    const auto isLeverAstray = [this](const Detail *part) {
        const bool canGoBack = part && !part->comesOff() && part->isTakeableNow && !part->isCaught();
        return canGoBack && !m_movement->moves(part) && part->state() != m_left[part].state;
    };
    const auto lever = std::ranges::find_if(m_taken, isLeverAstray);
    if (lever == m_taken.end()) return false;
    showWayBack(*lever);
    return true;
}

// No lesson moves this lever, so the movement is made up: its end goes straight back.
void Tutorial::showWayBack(Detail *lever)
{
    constexpr float LetsGo = 0.5f, Ends = 0.9f; // s
    const auto [state, pose] = m_left[lever];
    const Pose toWeapon = game->rootDetail->worldPose().inverse();
    const Pose now = toWeapon * lever->worldPose(), before = toWeapon * lever->hangsOn()->worldPose() * pose;
    const QVector3D end = lever->farEnd();
    m_clearsWay = true;
    noteWhatIsDone();
    m_lines = {Translation::text(lever->whyNoShot() == Texts::SafetyIsOn ? Texts::SafetyHoldsIt : Texts::MoveBack)};
    m_step = {};
    m_step.clip.tracks[lever->objectName()] = {{0, now}, {LetsGo, before}};
    m_step.clip.tracks[fingertip->objectName()] = {{0, {now * end, {}}}, {LetsGo, {before * end, {}}}};
    m_step.movements = {{0, Ends, LetsGo, {{lever, lever->state(), state}}, lever}};
    show(m_step.movements.data());
}

void Tutorial::followUser()
{
    for (const Mover *part : std::exchange(m_asked, {})) m_left[part] = {part->state(), part->localPose()};
    QList<int> states;
    for (const Mover *part : game->parts.all) states += part->state();
    const bool isMoved = std::exchange(m_states, states) != states, isTried = std::exchange(m_isTried, false);
    const bool isTurned = m_isTurnedOver != game->rootDetail->turnedOver;
    // a way back is no longer shown once it is done, was tried in vain, or something else has moved
    const bool isCleared = m_clearsWay && (m_movement->isDone() || isTried != isMoved);
    if (isCleared || game->progress.next() != m_shown || (isTurned && !m_clearsWay)) return showNextStep();
    const TutorialStep::Movement *next = m_clearsWay ? m_movement : m_step.next();
    if (next != m_movement || isTurned) return show(next);
    if (isTried && !isMoved && showWhatIsInTheWay()) return;
}

void Tutorial::onFrame()
{
    constexpr float Settles = 0.35f; // s after the finger has let go: by then springs have brought back what does not stay
    if (!game->isTutorial()) return;
    if (game->gameState() == GameController::waiting) {
        for (const Mover *part : game->parts.all) m_left[part] = {part->state(), part->localPose()};
        m_taken.clear();
        m_asked.clear();
    }
    if (!game->inHand().isEmpty()) {
        for (Detail *part : game->inHand()) m_taken += part;
        m_checksAfter = scene->time() + Settles;
        m_isTried |= m_movement && m_movement->isHeld();
    } else if (scene->time() > m_checksAfter && !game->hasEnded()) { // a lost lesson still says what it had asked for
        followUser();
    }
    m_hints.onFrame();
}
