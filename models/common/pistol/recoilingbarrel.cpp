#include "models/common/moving/carrier.h"

// A barrel that recoils together with the bolt, which then goes on alone, and comes off with it: `Carrier { fittedTo: barrel }`.
class RecoilingBarrel : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, bolt) // its stroke is told relative to the frame
    SCENE_REQUIRED(float, recoils) // how far the barrel recoils, in units
    SCENE_WHEN(runsOnWhen, false) // no part holds the barrel: after a shot it runs forward out of its place
    SCENE_TELLS(float, back,
                isFitted() && bolt->isFitted() && bolt->back() > 0 ? std::min(1.0f, bolt->travelled() / recoils) : 0) // 1: unlocked
protected:
    void setUp() override
    {
        SlidingPart::setUp();
        m_strokeAt = bolt->stroke->from;
    }
    // The bolt hangs on the barrel, but its stroke must stay in its place in the frame.
    void onMove() override
    {
        SlidingPart::onMove();
        runOn();
        if (!isFitted() || !bolt->isFitted()) return bolt->stroke->setLocalPosition(m_strokeAt);
        const QVector3D shift = bolt->stroke->span().normalized() * back() * recoils, at = bolt->worldPosition();
        setWorldPosition(firstWay()->worldPosition() + shift);
        bolt->stroke->setLocalPosition(m_strokeAt);
        bolt->stroke->setWorldPosition(bolt->stroke->worldPosition() - shift);
        bolt->setWorldPosition(at);
    }
private:
    // Moves an unheld barrel forward after a shot, onto the last stretch of its way out.
    void runOn()
    {
        constexpr float Far = 0.1f; // share of that stretch
        m_isFired = isFitted() && bolt->isFitted() && !held && !bolt->held && (bolt->fliesBack || m_isFired);
        if (!m_isFired || bolt->fliesBack || bolt->state() != Carrier::Closed) return;
        m_isFired = false;
        if (!runsOnWhen()) return;
        enter(int(m_stretches.size()));
        setOut(Far);
        audio->play(soundUnlock);
    }
    bool m_isFired = false; // a shot has been fired, and the bolt has not come home yet, nor has a hand stopped it
    QVector3D m_strokeAt; // the position of the stroke relative to the barrel when the barrel is fully forward
};

SCENE_TYPE(RecoilingBarrel)
#include "recoilingbarrel.moc"
