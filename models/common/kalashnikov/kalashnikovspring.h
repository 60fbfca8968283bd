// The return spring on its guide rod. Its end sits in a groove at the receiver's rear: pushed forward out of
// it, the end tilts up and the rod comes out of the carrier.
#pragma once
#include "models/common/slidingpart.h"

class KalashnikovSpring : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(SlidingPart*, cover, nullptr) // holds its end
    SCENE_OPTION(float, underCover, 0) // share of its first stretch by which the fitted cover presses its end in,
    SCENE_OPTION(float, underHand, 0.5f) // share of its first stretch by which the hand on the cover does
    SCENE_PART(DetailController*, rod) // its own bounds are the spring's travel
    SCENE_PART(Node*, pusher) // on the carrier
public:
    enum Phase { Loose = -1, Seated, Pressed, Tilting, Sliding };
    Q_ENUM(Phase)
protected:
    void afterOnUpdate() override;
private:
    void UpdateSpring();
};
