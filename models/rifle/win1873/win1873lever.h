// The finger lever hangs a little open, and so blocks the trigger, until a hand squeezes it shut.
#pragma once
#include "models/common/slidingpart.h"

class win1873Lever : public SlidingPart {
    Q_OBJECT
    SCENE_WHEN(squeezed, false)
    SCENE_WHEN(sprung, true) // let go, it swings shut, or wide open
protected:
    void afterOnUpdate() override;
};
