#include "core/slidingpart.h"

// The cocking handle fits on the left, too, but the gun is complete only with it on the right.
class LewisCharger : public SlidingPart {
    Q_OBJECT
public:
    int state() const override { return isFitted() && m_isOnLeft ? OnLeft : SlidingPart::state(); }
    QString stateName(int state) const override { return state == OnLeft ? "OnLeft" : SlidingPart::stateName(state); }
private:
    static constexpr int OnLeft = 9; // above all its stretches
};

SCENE_TYPE(LewisCharger)
#include "lewischarger.moc"
