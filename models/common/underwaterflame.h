// Of a weapon that also fires under water: there it gives bubbles, not fire.
#pragma once
#include "core/flameemmiter.h"

class UnderwaterFlame : public FlameEmmiter { // psSilencer: the bubbles
    Q_OBJECT
public:
    void Fire() override;
    bool burnsUnderWater() const override { return true; }
};
