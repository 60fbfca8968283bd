#include "augcontroller.h"

SCENE_TYPE(augUSM)
SCENE_TYPE(augUSM_lock)
SCENE_TYPE(augButt)

void augUSM::PreAttachByFire()
{
    enter(preattached);
    setWorldPosition(PreattachByFirePosition->worldPosition());
    keepInBounds();
}

void augUSM::afterOnUpdate()
{
    StatedDetail::afterOnUpdate();
    if (!touchedDown && state == attached && !isAtStart(AttachBounds)) springMove(right() * -StepTime, fromAngle);
}

void augUSM::onCheckState()
{
    const float pull = getLocalMoveDirection().x();
    if (state == attached && pull > 0 && isAtStart(PreAttachBounds)) {
        if (aug()->usmHammerObj->phase() == augUSM_Hammer::onRelease) onTouchUp();
        else enter(preattached, soundDetach);
    }
    if (state == preattached && pull < 0 && isAtStart(PreAttachBounds)) {
        enter(attached, soundAttach);
        onTouchUp();
    }
    if (state == preattached && pull > 0 && isAtEnd(PreAttachBounds)) {
        enter(detached, soundDisconnect);
        game->moveDetachingProgress(6);
    }
    if (state == detached && pull < 0 && isOverSeat(PreAttachBounds->end())) enter(preattached, soundConnect);
}

void augUSM_lock::afterOnUpdate()
{
    if (state == detached) {
        if (touchedDown) freeMove(DetachAngle);
        return;
    }
    SpringRotate((touchedDown ? 180 : 360) * StepTime, touchedDown ? toAngle : fromAngle);
    springMoveKeepingAngles(up() * (touchedDown ? 0.5f : -1) * StepTime);
}

void augUSM_lock::onCheckState()
{
    const QVector3D toSeat = AttachBounds->end()->worldPosition() - worldPosition();
    canConnect = canConnect || !touchedDown || toSeat.length() > 0.5f;
    const bool isComing = canConnect && QVector3D::dotProduct(moveDelta, toSeat) > 0;
    if (state == detached && isComing && aug()->buttObj->state == augButt::attached && isOverSeat(AttachBounds->end())) {
        enter(attached, soundConnect);
        onTouchUp();
        game->moveAttachingProgress(1);
    }
    if (state == attached && touchedDown && isAtEnd(AttachBounds)) {
        enter(detached, soundDisconnect);
        canConnect = false;
    }
}

void augButt::DetachByFire()
{
    setWorldPosition(AttachBounds->end()->worldPosition());
    enter(detached, soundDisconnect);
}

void augButt::afterOnUpdate()
{
    StatedDetail::afterOnUpdate();
    if (!touchedDown && state == attached) springMove(forward() * -StepTime, fromAngle);
}

void augButt::onCheckState()
{
    const float pull = getLocalMoveDirection().x();
    const bool isFree = aug()->usmLockObj->state == augUSM_lock::detached;
    if (state == detached && pull < 0 && isFree && aug()->usmObj->state == augUSM::attached && isOverSeat(AttachBounds->end())) {
        enter(attached, soundConnect);
        onTouchUp();
    }
    if (state == attached && pull > 0 && isFree && isAtEnd(AttachBounds)) enter(detached, soundDisconnect);
}
