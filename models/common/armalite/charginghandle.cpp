#include "charginghandle.h"

SCENE_TYPE(ChargingHandle)

bool ChargingHandle::isAhead(const Node *point) const { return getLocalRelativePosition(worldPosition(), point->worldPosition()).x() < 0; }

void ChargingHandle::afterOnUpdate()
{
    if (held) {
        if (AttachedPhase == InReceiver) deltaMove(fromAngle, attachedBounds);
        if (AttachedPhase == SlidingOut) deltaMove(fromAngle, preAttachedBounds);
        if (AttachedPhase == Loose) freeMove(toAngle);
    } else if (AttachedPhase != Loose && carrier->AttachedPhase != Carrier::Loose) {
        followCarrier();
    }
    UpdateLock();
}

void ChargingHandle::followCarrier()
{
    const Segment *way = AttachedPhase == InReceiver ? attachedBounds : preAttachedBounds;
    if (!isAhead(carrierPushes)) keepInBounds(way, carrierPushes);
    if (isAhead(carrierPulls) && carrier->state == Carrier::Leaving) keepInBounds(way, carrierPulls);
}

// The latch snaps over the receiver's edge on the last bit of the way; a hand that pulls the handle lifts it.
void ChargingHandle::UpdateLock()
{
    const float home = getInCurrentBoundsPercentPosition(attachedBounds);
    const bool isWhole = carrier->isIn() && lower->AttachedPhase == HingedLower::Closed && buffer->isHome();
    const bool isLifted = AttachedPhase == InReceiver && ((isWhole && held) || (home > 0.93f && home < 0.99f));
    latch->setLocalAngles(isLifted ? latch->toAngle : latch->fromAngle);
}

void ChargingHandle::onCheckState()
{
    const QVector3D pull = getLocalMoveDirection();
    const bool isCarrierOff = carrier->AttachedPhase == Carrier::Loose, isOpen = lower->isOpenAndStill();
    if (AttachedPhase == InReceiver && isAtStart(attachedBounds) && pull.x() > 0 && (isOpen || (isCarrierOff && lower->AttachedPhase == HingedLower::Closed))) AttachPhase(SlidingOut);
    if (AttachedPhase == SlidingOut && ((isAtEnd(preAttachedBounds) && pull.x() < 0) || (carrier->isIn() && carrier->held))) AttachPhase(InReceiver);
    if (AttachedPhase == SlidingOut && isAtStart(preAttachedBounds) && pull.x() > 0 && isOpen && isCarrierOff) enter(Loose, soundOut);
    constexpr float Near = 0.2f; // units
    const bool isLaidIn = isDropped() && (isOverWay(preAttachedBounds, Near) || isOverWay(attachedBounds, Near));
    if (AttachedPhase == Loose && isOpen && isCarrierOff && (isLaidIn || (held && pull.x() < 0 && isOverSeat(preAttachedBounds, preAttachedBounds->seat)))) {
        enter(isLaidIn ? InReceiver : SlidingOut, soundIn);
        if (isLaidIn) place(attachedBounds->end(), fromAngle);
    }
}
