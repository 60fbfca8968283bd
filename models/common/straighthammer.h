// A hammer that runs straight ahead, and comes off. The Hammer behind it, a striker that is not drawn, knows its sears and
// where it stands; its first stretch is that one's way.
#pragma once
#include "hammer.h"
#include "slidingpart.h"

class StraightHammer : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Hammer*, hammer)
protected:
    void afterOnUpdate() override;
};
