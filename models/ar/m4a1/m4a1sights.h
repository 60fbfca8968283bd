// What is clamped to the rail: the carrying handle with its sight, or the optical sight in its place.
#pragma once
#include "models/common/accessory.h"

class m4a1Sights : public Accessory {
    Q_OBJECT
    SCENE_FIELD(DetailController*, screw1, screwObj1) // fromAngle: tight; toAngle: loose
    SCENE_FIELD(DetailController*, screw2, screwObj2)
protected:
    void afterOnUpdate() override;
};
