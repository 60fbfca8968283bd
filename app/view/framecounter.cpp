#include "framecounter.h"
#include "catalogue/settings.h"
#include <algorithm>

bool FrameCounter::onFrame(float time)
{
    constexpr int Most = 250;
    if (Settings::showFrameRate) rate += 0.03f * (1 / std::clamp(time, 0.001f, 1.0f) - rate);
    const QString now = !Settings::showFrameRate ? QString() : rate >= Most ? ">250" : QString::number(int(rate) + 1);
    return std::exchange(text, now) != now;
}
