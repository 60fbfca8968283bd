#include "actionlock.h"
#include "core/gamecontroller.h"

SCENE_TYPE(ActionLock)

void ActionLock::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    DetailFixed::onTouchDown(touchPosition, pivotPoint, touchIndex);
    if (isUp) soundCtrl->PlaySound("latchLight");
    m_isPressed = true;
}

void ActionLock::afterOnUpdate()
{
    m_isPressed = held || (m_isPressed && rises());
    isUp = rises() && !m_isPressed;
    SpringRotate(90 * StepTime * game->timeScale, isUp ? toAngle : fromAngle);
}
