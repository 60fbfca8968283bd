// A cocking handle that comes off. Its first stretch is the way on which it draws the carrier back; there it stays where it
// is let go, and is taken home by that.
#pragma once
#include "models/common/carrier.h"
#include "models/common/slidingpart.h"

class CockingSlide : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_WHEN(blocked, false) // by a safety: a finger then draws it no further than blockedAt
    SCENE_OPTION(float, blockedAt, 0.5f) // share of its way
protected:
    void afterOnUpdate() override;
};
