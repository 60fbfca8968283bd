#include "recoilingbarrel.h"

SCENE_TYPE(RecoilingBarrel)

// The bolt hangs on the barrel, but its stroke must stay in its place in the frame.
void RecoilingBarrel::onMove()
{
    SlidingPart::onMove();
    if (!isFitted() || !bolt->isFitted()) return bolt->stroke->setLocalPosition(bolt->stroke->from);
    const QVector3D shift = bolt->stroke->span().normalized() * back() * recoils, at = bolt->worldPosition();
    setWorldPosition(firstWay()->worldPosition() + shift);
    bolt->stroke->setLocalPosition(bolt->stroke->from);
    bolt->stroke->setWorldPosition(bolt->stroke->worldPosition() - shift);
    bolt->setWorldPosition(at);
}
