#include "models/common/moving/twoseatpart.h"

// The cocking handle fits on the left, too, but the gun is complete only with it on the right.
class LewisCharger : public EitherSidePart {
    Q_OBJECT
public:
    int phase() const override { return isHome() && onLeft ? OnLeft : EitherSidePart::phase(); }
    QString phaseName(int phase) const override { return phase == OnLeft ? "OnLeft" : EitherSidePart::phaseName(phase); }
private:
    static constexpr int OnLeft = 9; // above all its stretches
};

SCENE_TYPE(LewisCharger)
#include "lewischarger.moc"
