// What tools and tests need whenever they play a game.
#pragma once
#include "core/cameracontroller.h"
#include "core/openmodel.h"
#include "walkthrough.h"

// Opens a model that a scripted hand can play. Returns null if its scene or its walk-through has faults, after reporting them.
inline std::unique_ptr<Scene> openToPlay(const QString &model)
{
    std::unique_ptr<Scene> scene = openModel(model);
    return scene && WalkThrough(*scene).isValid() ? std::move(scene) : nullptr;
}

inline void runTicks(Scene &scene, int count)
{
    while (count--) scene.frame();
}

inline void resetView(GameController &game) // as a game first begins: at normal speed, solid, and with all parts in sight
{
    game.setSlowMotionLevel(0);
    game.setSeeThroughLevel(0);
    game.cameraController->backToStart();
    game.cameraController->showAllSoon();
}
