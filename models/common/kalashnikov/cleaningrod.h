// The cleaning rod under the barrel. The stop behind it gives way to its tail.
#pragma once
#include "models/common/slidingpart.h"

class CleaningRod : public SlidingPart {
    Q_OBJECT
    SCENE_PART(DetailController*, stop) // moves on its own bounds
protected:
    void afterOnUpdate() override;
};
