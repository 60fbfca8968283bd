#include "fpsctrl.h"
#include "catalogue/prefscontroller.h"
#include "engine/curve.h"
#include <algorithm>
#include <cstdlib>

SCENE_TYPE(FPSCtrl)
SCENE_TYPE(WaterPostProcAnim)

void FPSCtrl::onFrame()
{
    if (PrefsController::showFPS)
        FPS += 0.03f * (1 / std::clamp(scene->frameTime, 0.001f, 1.0f) - FPS);
}

void FPSCtrl::onPhysicsStep()
{
    const int shown = std::clamp(int(FPS), 0, 250) + 1;
    const QString text = !PrefsController::showFPS ? QString() : shown > 250 ? ">250" : QString::number(shown);
    if (text == textFPS)
        return;
    textFPS = text;
    emit changed();
}

void WaterPostProcAnim::onFrame()
{
    static const Curve curveLensDist{{0, 0.6f}, {0.2f, 1}, {0.45f, 0.5f}, {0.7f, 0.9f}, {1, 0.6f}};
    if (PrefsController::WaterQualityLevel < 2) {
        intensity = 0;
        return;
    }
    t += scene->frameTime * (0.1f - 0.02f * float(std::rand()) / float(RAND_MAX));
    t -= t > 1 ? 1 : 0;
    intensity = curveLensDist.at(t);
}
