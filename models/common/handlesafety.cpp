#include "handlesafety.h"
#include "core/gamecontroller.h"

SCENE_TYPE(HandleSafety)

void HandleSafety::afterOnAllAttach()
{
    state = m_touched = Free;
    m_rested = 0;
    place(track, fromAngle);
}

HandleSafety::State HandleSafety::notch() const
{
    if (bolt->thrownBack) return Free;
    return bolt->state == Carrier::Closed ? OnClosed : !onlyClosed && bolt->state == Carrier::Back && bolt->back() < 0.86f ? OnCocked : Free;
}

void HandleSafety::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    DetailFixed::onTouchDown(touchPosition, pivotPoint, touchIndex);
    m_rested = 0;
    const bool hasBolt = !handsTo || !handsWhen();
    m_touched = hasBolt ? notch() : Free;
    ToggleTouchToOther(hasBolt ? bolt : handsTo, false);
}

void HandleSafety::afterOnUpdate() { slide(state != Free, 1); }

void HandleSafety::onCheckState()
{
    constexpr float Still = 0.01f, ToPush = 0.33f, ToPull = 0.1f; // units a pass; s
    const bool isLifted = !bolt->handed;
    if (notch() != m_touched || bolt->getLocalMoveDirection().length() > Still || (isLifted && !byTap)) m_touched = Free;
    if (m_touched == Free) return;
    m_rested += StepTime / GameController::UpdateMultiplier;
    const bool gives = byTap ? isLifted && m_rested < ToPush : m_rested > (state == Free ? ToPush : ToPull);
    if (gives) push(state == Free ? m_touched : Free);
    else if (isLifted) m_touched = Free;
}

void HandleSafety::push(State next)
{
    game->say(QString("%1: %2 > %3").arg(objectName(), phaseName(state), phaseName(next)));
    state = next;
    soundCtrl->PlaySound(next == Free ? soundSafetyOff : soundSafetyOn);
    bolt->onTouchUp();
    m_touched = Free;
}
