#include "models/common/straighthammer.h"

// It rides in the carrier, and comes out with it. What the hammer tells is its place in the weapon, however far the carrier
// has run meanwhile.
class vz58Striker : public StraightHammer {
    Q_OBJECT
    SCENE_FIELD(Carrier*, carrier, carrier)
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (AttachedPhase != Fitted) return;
        const float way = Bounds(firstWay()).way().length();
        rest(carrier->isIn() ? hammer->pushed() - carrier->travelled() / way : 0);
    }
};

SCENE_TYPE(vz58Striker)
#include "vz58striker.moc"
