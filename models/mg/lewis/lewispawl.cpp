#include "lewispawl.h"
#include <cmath>

SCENE_TYPE(lewisPawl)

void lewisPawl::afterOnUpdate()
{
    const bool drops = m_state == Lifted;
    m_state = lifted() ? Lifted : Holding;
    if (m_state == Lifted) {
        m_wound = 0;
        return SpringRotate(360 * StepTime, fromAngle);
    }
    constexpr float Teeth = 18; // pass it as the rod goes all its way
    const float passed = rod->back() * Teeth + 0.01f, whole = std::floor(passed);
    if (!drops && whole / Teeth > m_wound) soundCtrl->PlaySound(soundTooth);
    if (drops || whole / Teeth > m_wound) m_wound = whole / Teeth;
    tooth->setWorldPosition(rod->stroke->worldPosition() + Bounds(rod->stroke).way() * m_wound);
    setFromToAnglePercentRotation(1 - 0.6f * (passed - whole)); // it climbs the next one
}
