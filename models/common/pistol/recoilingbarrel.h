// A barrel that recoils in the frame, with the bolt in it. Locked, they go back together; then the bolt goes on alone. Off
// the frame it takes the bolt along: `Carrier { fittedTo: barrel }`, whose stroke is told as seen from the frame.
#pragma once
#include "models/common/carrier.h"
#include "models/common/slidingpart.h"
#include <algorithm>

class RecoilingBarrel : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Carrier*, bolt)
    SCENE_FIELD(float, recoils) // units
    SCENE_WHEN(runsOn, false) // nothing holds it: after a shot it runs on forward, out of its place
    Q_PROPERTY(float back READ back) // 0 in battery .. 1 unlocked
public:
    float back() const { return isHome() && bolt->isIn() && bolt->back() > 0 ? std::min(1.0f, bolt->travelled() / recoils) : 0; }
protected:
    void afterOnStart() override;
    void afterOnUpdate() override;
private:
    void runOn();
    bool m_isFired = false; // and the bolt has not come home yet
    QVector3D m_strokeAt; // in the barrel, while that is in battery
};
