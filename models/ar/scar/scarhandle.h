// The charging handle fits the carrier from either side: whichever is up when a hand brings it back.
#pragma once
#include "models/common/slidingpart.h"

class scarHandle : public SlidingPart { // its stretches lead out on the right side
    Q_OBJECT
    Q_PROPERTY(bool onLeft MEMBER m_isLeft)
public:
    void onAllAttach() override;
    void onAllDetach() override;
protected:
    void afterOnUpdate() override;
private:
    void turnTo(bool left);
    bool m_isLeft = false;
};
