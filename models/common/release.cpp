#include "release.h"

SCENE_TYPE(Release)

void Release::afterOnUpdate()
{
    const bool isPressed = touchedDown || (handsTo && handsTo->touchedDownByOther);
    const bool isIn = isPressed || staysIn();
    if (qobject_cast<Segment *>(moveBoundsObj)) slide(isIn, 2);
    else SpringRotate(360 * StepTime, isIn ? toAngle : fromAngle);
    if (isPressed && !m_wasPressed) soundCtrl->PlaySound(soundPressed);
    m_wasPressed = isPressed;
}
