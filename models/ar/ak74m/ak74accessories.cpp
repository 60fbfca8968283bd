#include "ak74mcontroller.h"
#include "models/common/piece.h"

SCENE_TYPE(ak74Muzzle)
SCENE_TYPE(ak74Bayonet)
SCENE_TYPE(ak74Optics)

bool ak74Muzzle::isExtra() const { return this != ak74()->DTKObj; }

bool ak74Muzzle::canFit() const { return MuzzleDevice::canFit() && (!isExtra() || rifle()->ramrodObj->AttachedPhase != ak74Ramrod::Sliding); }

void ak74Muzzle::onHome() { if (!isExtra()) rifle()->reportKit(); }
void ak74Muzzle::onOff() { if (!isExtra()) rifle()->reportKit(); }

// The spring catch at the thread gives way while a device turns.
void ak74Muzzle::afterOnUpdate()
{
    MuzzleDevice::afterOnUpdate();
    if (!LockObj) return;
    const bool isPressed = AttachedPhase == OnThread || ak74()->TGPObj->AttachedPhase == OnThread;
    slide(LockObj, isPressed, isPressed ? 10 : 0.2f);
}

bool ak74Bayonet::canFit() const
{
    return ak74()->DTKObj->AttachedPhase == ak74Muzzle::Home && ak74()->LauncherObj->AttachedPhase == ak74Launcher::Loose
        && rifle()->ramrodObj->AttachedPhase != ak74Ramrod::Sliding;
}

void ak74Optics::afterOnAllAttach()
{
    place(AttachedBounds, fromAngle);
    LockObj->setLocalAngles(LockObj->fromAngle);
}

bool ak74Optics::isClampOpen() const { return qRound(LockObj->localAngles().z()) == qRound(LockObj->toAngle.z()); }

void ak74Optics::afterOnUpdate()
{
    if (touchedDown && AttachedPhase == OnRail) deltaMove(fromAngle, AttachedBounds);
    if (touchedDown && AttachedPhase == Loose) freeMove(toAngle);
    LockObj->SpringRotate(360 * StepTime, AttachedPhase != Clamped || touchedDown ? LockObj->toAngle : LockObj->fromAngle);
}

void ak74Optics::onCheckState()
{
    const ak74Buttstock *plastic = ak74()->ButtstockPlasticObj, *metal = ak74()->ButtstockMetalObj;
    const QVector3D pull = getLocalMoveDirection();
    if (AttachedPhase == Clamped && pull.x() > 0 && isClampOpen()) AttachPhase(OnRail);
    if (AttachedPhase == OnRail && pull.x() < 0 && getInCurrentBoundsPercentPosition(AttachedBounds) < 0.05f) AttachPhase(Clamped);
    if (AttachedPhase == OnRail && pull.x() > 0 && isAtEnd(AttachedBounds)) {
        Detach();
        soundCtrl->PlaySound(soundOut);
    }
    if (AttachedPhase == Loose && touchedDown && (plastic->touchedDown || metal->touchedDown)) onTouchUp();
    if (AttachedPhase == Loose && pull.x() < 0 && plastic->AttachedPhase < ak74Buttstock::Folding && metal->AttachedPhase < ak74Buttstock::Folding
        && isOverSeat(AttachedBounds->end())) {
        AttachPhase(OnRail);
        soundCtrl->PlaySound(soundIn);
    }
}

void ak74Optics::onAttachPhase(int nextPhase)
{
    if (AttachedPhase == Loose) {
        setLocalAngles(fromAngle);
        setInCurrentBoundsPercentPosition(0.99f, AttachedBounds);
    }
    if (AttachedPhase == Clamped) setInCurrentBoundsPercentPosition(0.1f, AttachedBounds);
    if (nextPhase == Clamped) {
        place(AttachedBounds, fromAngle);
        onTouchUp();
    }
}
