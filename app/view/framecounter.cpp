#include "framecounter.h"
#include "catalogue/settings.h"
#include "engine/curve.h"
#include <cstdlib>

bool FrameCounter::onFrame(float time)
{
    constexpr int Most = 250;
    if (Settings::showFrameRate) rate += 0.03f * (1 / std::clamp(time, 0.001f, 1.0f) - rate);
    const QString now = !Settings::showFrameRate ? QString() : rate >= Most ? ">250" : QString::number(int(rate) + 1);
    return std::exchange(text, now) != now;
}

void WaterLens::onFrame(float time)
{
    static const Curve curveLensDist{{0, 0.6f}, {0.2f, 1}, {0.45f, 0.5f}, {0.7f, 0.9f}, {1, 0.6f}};
    t += time * (0.1f - 0.02f * float(std::rand()) / float(RAND_MAX));
    t -= t > 1 ? 1 : 0;
    intensity = Settings::waterQuality < 2 ? 0 : curveLensDist.at(t);
}
