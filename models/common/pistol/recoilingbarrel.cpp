#include "recoilingbarrel.h"

SCENE_TYPE(RecoilingBarrel)

void RecoilingBarrel::afterOnStart()
{
    SlidingPart::afterOnStart();
    m_strokeAt = m_bolt->Stroke->localPosition();
}

// The bolt hangs on the barrel, yet its stroke stays where it is in the frame.
void RecoilingBarrel::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    if (!isHome() || !m_bolt->isIn()) return m_bolt->Stroke->setLocalPosition(m_strokeAt);
    const QVector3D shift = Bounds(m_bolt->Stroke).way().normalized() * back() * recoils, at = m_bolt->worldPosition();
    setWorldPosition(firstWay()->worldPosition() + shift);
    m_bolt->Stroke->setLocalPosition(m_strokeAt);
    m_bolt->Stroke->setWorldPosition(m_bolt->Stroke->worldPosition() - shift);
    m_bolt->setWorldPosition(at);
}
