#include "dp27flap.h"
#include <utility>

SCENE_TYPE(dp27Flap)

void dp27Flap::onCheckState()
{
    const int is = other->AttachedPhase, was = std::exchange(m_otherWas, is);
    if (is != was && is == Loose && isHome()) return throwOff();
    if (is != was && is == Fitted && isOff() && !held && canFit()) return giveWay(0.9f); // and home
    SlidingPart::onCheckState();
}
