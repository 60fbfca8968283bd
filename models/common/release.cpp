#include "release.h"

SCENE_TYPE(Release)

void Release::afterOnUpdate()
{
    const bool isPressed = touchedDown || (handsTo && handsTo->touchedDownByOther);
    if (qobject_cast<Segment *>(moveBoundsObj)) slide(isPressed, 2);
    else SpringRotate(360 * StepTime, isPressed ? toAngle : fromAngle);
    if (isPressed && !m_wasPressed) soundCtrl->PlaySound(soundPressed);
    m_wasPressed = isPressed;
}
