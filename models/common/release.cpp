#include "release.h"

SCENE_TYPE(Release)

void Release::afterOnUpdate()
{
    const bool wasPressed = m_isPressed;
    m_isPressed = held || (wasPressed && handsTo && handsTo->handed);
    springTo(m_isPressed || staysIn(), 2);
    if (m_isPressed && !wasPressed) soundCtrl->PlaySound(soundPressed);
}
