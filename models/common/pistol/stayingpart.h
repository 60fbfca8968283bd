// What sits in a slide, but stays with the frame as that runs back: the recoil spring and its guide; the barrel, once it
// has gone along as far as it is locked, and has tilted or turned out of its lugs.
#pragma once
#include "models/common/carrier.h"
#include "models/common/slidingpart.h"

class StayingPart : public SlidingPart { // fitted to the slide
    Q_OBJECT
    SCENE_OPTION(float, lockedFor, 0) // units that it goes along with the slide
    SCENE_OPTION(QVector3D, unlocked, QVector3D(NAN, 0, 0)) // its angles once it has, when others than at home
    SCENE_WHEN(pinned, true) // to the frame; if not, it stays in the slide
public:
    void onRead() override;
protected:
    void afterOnStart() override;
    void afterOnAllAttach() override;
    void afterOnUpdate() override;
private:
    const Carrier *m_slide = nullptr;
    float m_left = 0; // units by which the slide has left it behind
};
