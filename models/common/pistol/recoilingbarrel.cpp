#include "recoilingbarrel.h"

SCENE_TYPE(RecoilingBarrel)

void RecoilingBarrel::afterOnStart()
{
    SlidingPart::afterOnStart();
    m_strokeAt = m_bolt->Stroke->localPosition();
}

// As far as the last stretch of its way out, on which it then lies.
void RecoilingBarrel::runOn()
{
    constexpr float Far = 0.1f; // of that
    m_isFired = isHome() && m_bolt->isIn() && (m_bolt->isThrownBack || m_isFired);
    if (!m_isFired || !runsOn() || m_bolt->isThrownBack || m_bolt->state != Carrier::Closed) return;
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
    if (!isHome() || !m_bolt->isIn()) return m_bolt->Stroke->setLocalPosition(m_strokeAt);
    const QVector3D shift = Bounds(m_bolt->Stroke).way().normalized() * back() * recoils, at = m_bolt->worldPosition();
    setWorldPosition(firstWay()->worldPosition() + shift);
    m_bolt->Stroke->setLocalPosition(m_strokeAt);
    m_bolt->Stroke->setWorldPosition(m_bolt->Stroke->worldPosition() - shift);
    m_bolt->setWorldPosition(at);
}
