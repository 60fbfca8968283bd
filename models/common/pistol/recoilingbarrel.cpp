#include "recoilingbarrel.h"

SCENE_TYPE(RecoilingBarrel)

void RecoilingBarrel::setUp()
{
    SlidingPart::setUp();
    m_strokeAt = bolt->stroke->from;
}

// The bolt hangs on the barrel, but its stroke must stay in its place in the frame.
void RecoilingBarrel::onMove()
{
    SlidingPart::onMove();
    if (!isFitted() || !bolt->isFitted()) return bolt->stroke->setLocalPosition(m_strokeAt);
    const QVector3D shift = bolt->stroke->span().normalized() * back() * recoils, at = bolt->worldPosition();
    setWorldPosition(firstWay()->worldPosition() + shift);
    bolt->stroke->setLocalPosition(m_strokeAt);
    bolt->stroke->setWorldPosition(bolt->stroke->worldPosition() - shift);
    bolt->setWorldPosition(at);
}
