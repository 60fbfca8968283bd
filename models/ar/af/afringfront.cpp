#include "core/slidingpart.h"

// The front band on the barrel: the one behind it pushes it along, and off.
class AfRingFront : public SlidingPart {
    Q_OBJECT
    SCENE_REQUIRED(SlidingPart *, ringBack)
    void onMove() override
    {
        SlidingPart::onMove();
        if (m_stage <= Unlatched || ringBack->isOff()) return;
        const Way *way = stretches()[m_stage - 1]->way;
        const float to = way->fractionAt(ringBack->worldPosition() + way->span().normalized() * Behind);
        if (to > out()) setOut(std::min(to, 1.0f));
    }
    static constexpr int Unlatched = 1; // its first stretch
    static constexpr float Behind = 0.09f; // where they touch
};

SCENE_TYPE(AfRingFront)
#include "afringfront.moc"
