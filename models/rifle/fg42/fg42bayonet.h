// The bayonet fits its socket either way: pointing back it is stowed, pointing forward it is fixed. A hand that takes it by
// the tip turns it round.
#pragma once
#include "models/common/slidingpart.h"

class fg42Bayonet : public SlidingPart {
    Q_OBJECT
    Q_PROPERTY(bool reversed MEMBER m_isReversed)
public:
    void onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex) override;
protected:
    void afterOnAllAttach() override;
    void afterOnAllDetach() override { m_isReversed = false; }
private:
    bool m_isReversed = false;
};
