#include "models/common/moving/carrier.h"

// Taken by itself, not by its handle, and drawn right back, it brings out the recoil springs behind it: the finger goes on with them.
class Tec9Bolt : public Carrier {
    Q_OBJECT
    SCENE_NEIGHBOUR(SlidingPart *, recoil)
protected:
    void onCheckState() override
    {
        const bool isPushing = held && !heldThroughOther() && back() > 0.95f && finger.fractionDrawn(stroke) > 0;
        if (isPushing && recoil->state() > On && !recoil->held) handFingerTo(recoil);
        else Carrier::onCheckState();
    }
};

SCENE_TYPE(Tec9Bolt)
#include "tec9bolt.moc"
