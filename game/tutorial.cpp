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

void Tutorial::showNextStep()
{
    m_hints.hide();
    m_movement = nullptr;
    m_asksToTurnOver = false;
    m_step = {};
    if (!game->isTutorial()) return;
    m_shown = game->progress.next();
    const auto lesson = m_shown.table == &game->attachSteps ? GameModes::tutorial_attach : GameModes::tutorial_detach;
    m_isTurnedOver = game->rootDetail->turnedOver;
    m_lines = Translation::lessonText(scene->name(), lesson, m_shown.step).split('\n');
    game->gui->showTask(asItLies(m_lines.join(' '), m_isTurnedOver));
    if (!m_shown.row()) return;
    m_step = TutorialStep(AnimationClip::load(fileOf(clipName(lesson, m_shown.step))), *scene);
    if (m_step.movements.empty())
        for (const Mover *part : m_shown.row()->shows) m_hints.showInPlace(part);
    showNextMovement();
}

// Shows the next movement and its line of the text, but no hint before the weapon lies on the side that these are for.
void Tutorial::showNextMovement()
{
    const TutorialStep::Movement *next = m_step.next();
    if (next == m_movement) return m_hints.beginAnew();
    m_movement = next;
    const qsizetype number = next - m_step.movements.data(), count = qsizetype(m_step.movements.size());
    const QString &line = m_lines[number * m_lines.size() / count]; // several movements can share one
    m_asksToTurnOver = m_isTurnedOver != line.contains('[');
    const bool mustTurnBack = m_asksToTurnOver && m_isTurnedOver;
    game->gui->showTask(mustTurnBack ? Translation::text(Texts::TurnBack) : asItLies(line, m_isTurnedOver));
    if (m_asksToTurnOver) m_hints.hide();
    else m_hints.show(m_step.clip, *next);
}

void Tutorial::onFrame()
{
    constexpr float Settles = 0.35f; // s after the finger has let go: by then springs have brought back what does not stay
    if (!game->isTutorial()) return;
    if (game->isAnyHeld()) {
        m_checksAfter = scene->time() + Settles;
        m_hints.followPart();
    } else if (scene->time() > m_checksAfter && !game->hasEnded()) { // a lost lesson still says what it had asked for
        const bool isTurned = m_isTurnedOver != game->rootDetail->turnedOver;
        if (isTurned || game->progress.next() != m_shown) showNextStep();
        else showNextMovement();
    }
    m_hints.onFrame();
}
