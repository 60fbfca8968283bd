#include "handlesafety.h"
#include "core/gamecontroller.h"

SCENE_TYPE(HandleSafety)

void HandleSafety::afterOnAllAttach()
{
    state = m_touched = Free;
    m_rested = 0;
    place(moveBoundsObj, fromAngle);
}

HandleSafety::State HandleSafety::notch() const
{
    if (bolt->isThrownBack) return Free;
    return bolt->state == Carrier::Closed ? OnClosed : !onlyClosed && bolt->state == Carrier::Back && bolt->back() < 0.86f ? OnCocked : Free;
}

void HandleSafety::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    DetailFixed::onTouchDown(touchPosition, pivotPoint, touchIndex);
    m_rested = 0;
    m_touched = notch();
    ToggleTouchToOther(handsTo && handsWhen() ? handsTo : bolt, false);
}

void HandleSafety::afterOnUpdate() { slide(state != Free, 1); }

void HandleSafety::onCheckState()
{
    constexpr float Still = 0.01f, ToPush = 0.33f, ToPull = 0.1f; // units a pass; s
    if (!bolt->touchedDownByOther || notch() != m_touched || bolt->getLocalMoveDirection().length() > Still) m_touched = Free;
    if (m_touched == Free) return;
    m_rested += StepTime / GameController::UpdateMultiplier;
    if (state == Free && m_rested > ToPush) push(m_touched);
    else if (state != Free && m_rested > ToPull) push(Free);
}

void HandleSafety::push(State next)
{
    game->say(QString("%1: %2 > %3").arg(objectName(), phaseName(state), phaseName(next)));
    state = next;
    soundCtrl->PlaySound(next == Free ? soundSafetyOff : soundSafetyOn);
    bolt->onTouchUp();
    m_touched = Free;
}
