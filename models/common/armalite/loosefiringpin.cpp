#include "models/common/slidingpart.h"

// A firing pin that lies loose in bolt and carrier.
class LooseFiringPin : public SlidingPart { // hangs on the carrier
    Q_OBJECT
    SCENE_FIELD(Segment*, struck) // at rest .. struck
    SCENE_PART(Node*, hammerFace)
protected:
    void afterOnUpdate() override
    {
        constexpr float Reach = 0.08f; // units: of the hammer
        SlidingPart::afterOnUpdate();
        if (!isHome()) return;
        const bool isStruck = (hammerFace->worldPosition() - struck->worldPosition()).length() < Reach;
        if (isStruck) keepInBounds(struck, hammerFace);
        else rest(0);
    }
};

SCENE_TYPE(LooseFiringPin)
#include "loosefiringpin.moc"
