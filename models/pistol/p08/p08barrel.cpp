#include "models/common/pistol/recoilingbarrel.h"

// While its lever is open, nothing keeps the barrel from running forward out of the frame after a shot.
class P08Barrel : public RecoilingBarrel {
    Q_OBJECT
    SCENE_WHEN(runsOnWhen, false)
protected:
    void onCheckState() override
    {
        const bool runsFreely = isFitted() && bolt->isFitted() && !held && !bolt->held;
        m_isFired = runsFreely && (bolt->fliesBack || m_isFired);
        if (m_isFired && !bolt->fliesBack && bolt->state() == Carrier::Closed) {
            m_isFired = false;
            constexpr float Far = 0.1f; // fraction of the last stretch of its way out
            if (runsOnWhen()) enterStretch(int(stretches().size()), Far, soundUnlock);
        }
        RecoilingBarrel::onCheckState();
    }
private:
    bool m_isFired = false; // a shot has been fired, and the bolt has not come home yet, nor has a hand stopped it
};

SCENE_TYPE(P08Barrel)
#include "p08barrel.moc"
