#include "accessory.h"
#include "along.h"
#include "core/gamecontroller.h"
#include "piece.h"

void Accessory::onAllDetach()
{
    if (staysOn)
        return onAllAttach();
    DetailDetachable::onAllDetach();
    visible = !isExtra() || game->gameMode == GameController::firing;
    if (!visible)
        m_body.reset(); // or other parts would come to lie on it
}

void Accessory::onAllAttach()
{
    if (m_isDrawn && isExtra())
        return onAllDetach();
    DetailDetachable::onAllAttach();
    m_isDrawn = true;
}

void Accessory::afterOnUpdate()
{
    if (touchedDown && AttachedPhase == Fitted) deltaMove(fromAngle, AttachedBounds);
    if (touchedDown && AttachedPhase == Loose) freeMove(toAngle);
    if (!touchedDown && AttachedPhase == Fitted && !isAtStart(AttachedBounds)) springMove(Bounds(AttachedBounds).way().normalized() * -0.4f * StepTime, fromAngle, AttachedBounds);
    if (LockObj) slide(LockObj, touchedDown && AttachedPhase == Fitted, 0.3f);
}

void Accessory::onCheckState()
{
    const float pull = along(AttachedBounds, this);
    if (AttachedPhase == Fitted && isAtEnd(AttachedBounds) && pull > 0) {
        Detach();
        soundCtrl->PlaySound(soundOut);
    }
    if (AttachedPhase == Loose && pull < 0 && canFit() && isOverSeat(AttachedBounds->end())) {
        AttachPhase(Fitted);
        soundCtrl->PlaySound(soundIn);
    }
}

void Accessory::onAttachPhase(int nextPhase)
{
    if (nextPhase != Fitted) return;
    setInCurrentBoundsPercentPosition(0.99f, AttachedBounds);
    setLocalAngles(fromAngle);
    if (LockObj) LockObj->setInCurrentBoundsPercentPosition(1);
    onTouchUp();
}
