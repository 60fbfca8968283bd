#include "models/common/slidingpart.h"

// The two flaps that lock the bolt go together: whichever a finger takes off, or puts on, brings the other.
class dp27Flap : public SlidingPart {
    Q_OBJECT
    SCENE_PART(SlidingPart*, other)
protected:
    void onCheckState() override
    {
        const int is = other->AttachedPhase, was = std::exchange(m_otherWas, is);
        if (is != was && is == Loose && isHome()) return throwOff();
        if (is != was && is == Fitted && isOff() && !held && canFit()) return giveWay(0.9f); // and home
        SlidingPart::onCheckState();
    }
private:
    int m_otherWas = Fitted; // its phase
};

SCENE_TYPE(dp27Flap)
#include "dp27flap.moc"
