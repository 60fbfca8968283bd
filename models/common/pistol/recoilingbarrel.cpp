#include "recoilingbarrel.h"

SCENE_TYPE(RecoilingBarrel)

void RecoilingBarrel::afterOnStart()
{
    SlidingPart::afterOnStart();
    m_strokeAt = bolt->stroke->localPosition();
}

// As far as the last stretch of its way out, on which it then lies.
void RecoilingBarrel::runOn()
{
    constexpr float Far = 0.1f; // of that
    m_isFired = isHome() && bolt->isIn() && (bolt->thrownBack || m_isFired);
    if (!m_isFired || !runsOn() || bolt->thrownBack || bolt->state != Carrier::Closed) return;
    m_isFired = false;
    AttachPhase(int(m_row.size()));
    rest(Far);
    soundCtrl->PlaySound(soundUnlock);
}

// The bolt hangs on the barrel, yet its stroke stays where it is in the frame.
void RecoilingBarrel::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    runOn();
    if (!isHome() || !bolt->isIn()) return bolt->stroke->setLocalPosition(m_strokeAt);
    const QVector3D shift = Bounds(bolt->stroke).way().normalized() * back() * recoils, at = bolt->worldPosition();
    setWorldPosition(firstWay()->worldPosition() + shift);
    bolt->stroke->setLocalPosition(m_strokeAt);
    bolt->stroke->setWorldPosition(bolt->stroke->worldPosition() - shift);
    bolt->setWorldPosition(at);
}
