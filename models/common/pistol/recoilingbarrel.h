// A barrel that recoils together with the bolt, which then goes on alone, and comes off with it: `Carrier { fittedTo: barrel }`.
#pragma once
#include "models/common/moving/carrier.h"

class RecoilingBarrel : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, bolt) // its stroke is told relative to the frame
    SCENE_REQUIRED(float, recoils) // how far the barrel recoils, in units
    SCENE_TELLS(float, back,
                isFitted() && bolt->isFitted() && bolt->back() > 0 ? std::min(1.0f, bolt->travelled() / recoils) : 0) // 1: unlocked
protected:
    void onMove() override;
};
