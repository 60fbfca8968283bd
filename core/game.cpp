#include "game.h"

SCENE_TYPE(Game)

void Game::onRead()
{
    if (!round) round = scene->root->property("round").value<QQmlComponent *>();
}

void Game::onSceneStart()
{
    When::readAll();
    m_parts.setUp(*scene);
    When::readAll(); // also those in templates, of which the parts have just made rounds and coils
    m_parts.build(rootDetail, weaponHolder ? weaponHolder : scene->root);
}

void Game::begin(GameMode mode)
{
    for (Detail *part : parts.details) part->dropFinger(); // that still holds it as the last game is replayed
    scene->dropCalls(); // of the last game
    m_gameMode = mode;
    m_isSecondHalf = false;
    emit begins();
    m_parts.begin();
}

void Game::onTick()
{
    for (m_pass = 0; m_pass < PassesPerTick; ++m_pass) {
        m_parts.update();
        onPass();
    }
    m_pass = 0;
    m_parts.clearTable(isAnyHeld());
}
