// What fits from either side, as some cocking handles do: from the one that is up as a hand brings it back.
#pragma once
#include "slidingpart.h"

class TwoSidedPart : public SlidingPart {
    Q_OBJECT
    Q_PROPERTY(bool onLeft MEMBER m_isLeft)
public:
    void onAllAttach() override;
    void onAllDetach() override;
protected:
    void afterOnUpdate() override;
    virtual void changeSides(bool left) = 0; // takes its way out to the other one
private:
    void turnTo(bool left);
    bool m_isLeft = false;
};
