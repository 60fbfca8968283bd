#include "fg42bayonet.h"

SCENE_TYPE(fg42Bayonet)

void fg42Bayonet::afterOnAllAttach()
{
    m_isReversed = false;
    SlidingPart::afterOnAllAttach();
}

void fg42Bayonet::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    SlidingPart::onTouchDown(touchPosition, pivotPoint, touchIndex);
    constexpr float Tip = 0.4f; // units from its socket
    if (isOff() && held && getTouch2PivotDelta().length() > Tip) m_isReversed = !m_isReversed;
}
