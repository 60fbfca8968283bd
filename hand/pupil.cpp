#include "pupil.h"
#include "core/hint.h"
#include "game/tutorial.h"

Pupil::Pupil(Scene &scene) : m_scene(scene), m_game(*scene.find<GameController>())
{
    const QList<Hint *> hints = scene.all<Hint>();
    m_finger = *std::ranges::find(hints, m_game.tutorial->fingertip, &Hint::of);
}

void Pupil::wait(int ticks)
{
    while (ticks--) m_scene.frame();
}

bool Pupil::finishes()
{
    constexpr int Patience = 40; // movements; no lesson has as many
    for (int movement = 0; movement < Patience && m_game.isRunning(); ++movement) doAsShown();
    return m_game.gameState() == GameController::won;
}

void Pupil::doAsShown()
{
    constexpr int Longest = 500, Settles = 50, Rests = 30; // ticks; at first the finger rests on the part, a little longer
    wait(1);
    if (m_game.tutorial->asksToTurnOver()) {
        m_game.turnOver();
        wait(Settles);
    }
    for (int ticks = 0; m_finger->visible && ticks < Longest; ++ticks) m_scene.frame();
    for (int ticks = 0; !m_finger->visible && ticks < Longest; ++ticks) m_scene.frame();
    std::vector<QVector2D> way;
    for (; m_finger->visible && way.size() < Longest; wait(1))
        way.push_back(m_scene.camera->toScreen(m_finger->worldPosition()).toVector2D());
    for (size_t tick = Rests; tick < way.size(); ++tick) {
        m_scene.input.touch(0, way[tick]);
        m_scene.frame();
    }
    m_scene.input.lift(0);
    wait(Settles);
}
