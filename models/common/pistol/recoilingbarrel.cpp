#include "recoilingbarrel.h"

SCENE_TYPE(RecoilingBarrel)

// The bolt hangs on the barrel, but its stroke must stay in its place in the frame.
void RecoilingBarrel::onMove()
{
    SlidingPart::onMove();
    const QVector3D strokeAt = worldPose().inverse() * (planToWorld() * bolt->stroke->from); // as the barrel carries it
    if (!isFitted() || !bolt->isFitted()) return bolt->stroke->setLocalPosition(strokeAt);
    const QVector3D shift = bolt->stroke->span().normalized() * back() * recoils, at = bolt->worldPosition();
    setWorldPosition(firstWay()->worldPosition() + shift);
    bolt->stroke->setLocalPosition(strokeAt);
    bolt->stroke->setWorldPosition(bolt->stroke->worldPosition() - shift);
    bolt->setWorldPosition(at);
}
