// What tools and tests need whenever they play a game.
#pragma once
#include "core/cameracontroller.h"
#include "core/gamecontroller.h"

inline void runTicks(Scene &scene, int count)
{
    while (count--) scene.frame();
}

inline void resetView(GameController &game) // as a game first begins: at normal speed, solid, and with all parts in sight
{
    game.tempo.setSlowMotionLevel(0);
    game.setSeeThroughLevel(0);
    game.cameraController->backToStart();
    game.cameraController->showAllSoon();
}
