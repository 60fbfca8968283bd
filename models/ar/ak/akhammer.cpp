#include "akcontroller.h"

SCENE_TYPE(akHammer)

// The carrier's underside, as the hammer feels it.
float akHammer::pushedBack() const
{
    static const Curve cam{{0.093f, 0}, {0.2f, 27}, {0.27f, 44.5f}, {0.3f, 60}, {0.35f, 78}, {0.4f, 88},
                           {0.45f, 93}, {0.53f, 94}, {0.78f, 94}, {0.84f, 87}, {0.88f, 87}, {1, 93}}; // share of the stroke, degrees
    constexpr float WithoutBolt = 87;
    const akSlide *carrier = rifle()->slideObj;
    const float back = carrier->getHammeredPercent();
    if (back >= 0.88f && rifle()->boltObj->AttachedPhase == akBolt::Loose)
        return WithoutBolt;
    if (back < 1)
        return cam.at(back);
    if (carrier->AttachedPhase == akSlide::BehindSpring)
        return 93 + 2 * carrier->getNoRecoilAttachedPercent();
    const float turned = carrier->getRotatingAttachedPercent();
    return carrier->AttachedPhase == akSlide::Turning && turned < 0.25f ? 95 - 32 * turned : WithoutBolt;
}
