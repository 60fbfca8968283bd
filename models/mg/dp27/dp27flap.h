// The two flaps that lock the bolt go together: whichever a finger takes off, or puts on, brings the other.
#pragma once
#include "models/common/slidingpart.h"

class dp27Flap : public SlidingPart {
    Q_OBJECT
    SCENE_PART(SlidingPart*, other)
protected:
    void onCheckState() override;
private:
    int m_otherWas = Fitted; // its phase
};
