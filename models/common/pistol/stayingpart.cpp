#include "stayingpart.h"
#include "engine/report.h"
#include <algorithm>
#include <cmath>

SCENE_TYPE(StayingPart)

void StayingPart::onRead()
{
    SlidingPart::onRead();
    if (!fittedTo) fittedTo = scene->find<Carrier>();
}

void StayingPart::afterOnStart()
{
    SlidingPart::afterOnStart();
    m_slide = qobject_cast<Carrier *>(fittedTo);
    if (!m_slide) report(this, "it needs a slide that leaves it behind");
}

void StayingPart::afterOnAllAttach()
{
    SlidingPart::afterOnAllAttach();
    m_left = 0;
}

void StayingPart::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    if (!isHome() || !m_slide) return;
    const float gone = m_slide->isIn() ? m_slide->travelled() : 0;
    m_left = pinned() ? std::max(0.0f, gone - lockedFor) : std::min(m_left, gone);
    setWorldPosition(firstWay()->worldPosition() - Bounds(m_slide->stroke).way().normalized() * m_left);
    if (!std::isnan(unlocked.x())) setLocalAngles(fromAngle + (unlocked - fromAngle) * (pinned() ? std::min(1.0f, gone / lockedFor) : 0));
}
