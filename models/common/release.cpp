#include "release.h"

SCENE_TYPE(Release)

void Release::afterOnUpdate()
{
    const bool wasPressed = m_isPressed;
    m_isPressed = held || (wasPressed && handsTo && handsTo->handed);
    const bool isIn = m_isPressed || staysIn();
    if (qobject_cast<Segment *>(track)) slide(isIn, 2);
    else SpringRotate(360 * StepTime, isIn ? toAngle : fromAngle);
    if (m_isPressed && !wasPressed) soundCtrl->PlaySound(soundPressed);
}
