#include "core/gamecontroller.h"

// Holds the fore-end of a pump forward while the hammer is cocked: a stop of that asks whether it is up. Pressed, it stays
// down until the fore-end has moved, so that one finger does for both.
class ActionLock : public DetailFixed { // fromAngle: down; toAngle: up, behind the action bar
    Q_OBJECT
    SCENE_WHEN(rises, true) // `hammer.Cocked && foreEnd.Closed`
    SCENE_STATES(Down, Up)
    void onTaken() override
    {
        if (state == Up) soundCtrl->PlaySound("latchLight");
        m_isPressed = true;
    }
protected:
    void afterOnAllAttach() override { setLocalAngles(fromAngle); }
    void afterOnUpdate() override
    {
        m_isPressed = held || (m_isPressed && rises());
        state = rises() && !m_isPressed;
        SpringRotate(90 * StepTime * game->timeScale, state == Up ? toAngle : fromAngle);
    }
private:
    bool m_isPressed = false;
};

SCENE_TYPE(ActionLock)
#include "actionlock.moc"
