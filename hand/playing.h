// What tools and tests need whenever they play a game.
#pragma once
#include "core/cameracontroller.h"
#include "core/gamecontroller.h"

inline void step(Scene &scene, int times)
{
    while (times--) scene.frame();
}

inline void setSlowMotion(GameController &game, int level)
{
    for (int i = 0; i < 3 && game.timeScaleLevel != level; ++i) game.nextTimeScaleLevel();
}

inline void setGlass(GameController &game, int level)
{
    for (int i = 0; i < 3 && game.transparentLevel != level; ++i) game.nextTransparentLevel();
}

inline void resetView(GameController &game) // as a game first begins: at normal speed, solid, and with all parts in sight
{
    setSlowMotion(game, 0);
    setGlass(game, 0);
    game.cameraController->recentre();
    game.cameraController->showAllSoon();
}
