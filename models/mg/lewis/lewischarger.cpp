#include "models/common/moving/twoseatpart.h"

// The cocking handle fits on the left, too, but the gun is complete only with it on the right.
class LewisCharger : public TwoSeatPart {
    Q_OBJECT
public:
    int state() const override { return isFitted() && m_isOnLeft ? OnLeft : TwoSeatPart::state(); }
    QString stateName(int state) const override { return state == OnLeft ? "OnLeft" : TwoSeatPart::stateName(state); }
private:
    static constexpr int OnLeft = 9; // above all its stretches
};

SCENE_TYPE(LewisCharger)
#include "lewischarger.moc"
