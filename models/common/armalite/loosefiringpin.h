// A firing pin that lies loose in bolt and carrier, and the pin that keeps it there.
#pragma once
#include "models/common/slidingpart.h"

class LooseFiringPin : public SlidingPart { // hangs on the carrier
    Q_OBJECT
    SCENE_FIELD(Segment*, struck) // at rest .. struck
    SCENE_PART(Node*, hammerFace)
protected:
    void afterOnUpdate() override;
};

// It drops out as the firing pin is drawn to the rear, and is back with that. No finger moves it.
class RetainingPin : public DetailDetachable { // its y axis points where it drops out
    Q_OBJECT
    SCENE_PART(SlidingPart*, firingPin)
    SCENE_FIELD(Segment*, attachedBounds) // in .. out
public:
    enum Phase { Loose = -1, Seated };
    Q_ENUM(Phase)
protected:
    void afterOnAllAttach() override { place(attachedBounds, fromAngle); }
    void onCheckState() override;
    void afterOnUpdate() override;
};
