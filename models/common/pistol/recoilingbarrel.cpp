#include "models/common/carrier.h"
#include "models/common/slidingpart.h"

// A barrel that recoils in the frame, with the bolt in it. Locked, they go back together; then the bolt goes on alone. Off
// the frame it takes the bolt along: `Carrier { fittedTo: barrel }`, whose stroke is told as seen from the frame.
class RecoilingBarrel : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Carrier*, bolt)
    SCENE_FIELD(float, recoils) // units
    SCENE_WHEN(runsOn, false) // nothing holds it: after a shot it runs on forward, out of its place
    SCENE_TELLS(float, back, isHome() && bolt->isIn() && bolt->back() > 0 ? std::min(1.0f, bolt->travelled() / recoils) : 0) // 0 in battery .. 1 unlocked
protected:
    void afterOnStart() override
    {
        SlidingPart::afterOnStart();
        m_strokeAt = bolt->stroke->localPosition();
    }
    // The bolt hangs on the barrel, yet its stroke stays where it is in the frame.
    void afterOnUpdate() override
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
private:
    // As far as the last stretch of its way out, on which it then lies.
    void runOn()
    {
        constexpr float Far = 0.1f; // of that
        m_isFired = isHome() && bolt->isIn() && (bolt->thrownBack || m_isFired);
        if (!m_isFired || bolt->thrownBack || bolt->phase() != Carrier::Closed) return;
        m_isFired = false;
        if (!runsOn()) return;
        AttachPhase(int(m_row.size()));
        rest(Far);
        soundCtrl->PlaySound(soundUnlock);
    }
    bool m_isFired = false; // and the bolt has not come home yet
    QVector3D m_strokeAt; // in the barrel, while that is in battery
};

SCENE_TYPE(RecoilingBarrel)
#include "recoilingbarrel.moc"
