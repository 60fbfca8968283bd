#include "fpsctrl.h"
#include "catalogue/prefscontroller.h"
#include "engine/curve.h"
#include <cstdlib>

SCENE_TYPE(FPSCtrl)
SCENE_TYPE(WaterPostProcAnim)

void FPSCtrl::onFrame()
{
    constexpr int Most = 250;
    if (PrefsController::showFPS)
        FPS += 0.03f * (1 / std::clamp(scene->frameTime, 0.001f, 1.0f) - FPS);
    const QString text = !PrefsController::showFPS ? QString() : FPS >= Most ? ">250" : QString::number(int(FPS) + 1);
    if (std::exchange(textFPS, text) != text) emit changed();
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
