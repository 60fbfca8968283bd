// The cocking handle goes into the rod from either side: from the one that is up.
#pragma once
#include "models/common/slidingpart.h"

class lewisCharger : public SlidingPart {
    Q_OBJECT
    Q_PROPERTY(bool left MEMBER m_isLeft)
public:
    void onAllAttach() override;
    void onAllDetach() override;
protected:
    void afterOnUpdate() override;
private:
    void turnTo(bool left);
    bool m_isLeft = false;
};
