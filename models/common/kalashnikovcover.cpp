#include "kalashnikov.h"

void KalashnikovCover::afterOnUpdate()
{
    const bool isSpringSeated = rifle()->recoilObj->AttachedPhase == KalashnikovSpring::Seated;
    if (touchedDown) {
        if (AttachedPhase == Tilting) Rotate();
        if (AttachedPhase == Sliding) deltaMove(fromAngle, AttachedBounds);
        if (AttachedPhase == Loose) freeMove(detachedAngle);
    } else if (AttachedPhase == Closed || AttachedPhase == Tilting) {
        const float closed = getFromToAnglePercentRotation(1);
        if (closed < snapsShutFrom || !isSpringSeated) SpringRotate(180 * StepTime, fromAngle);
        else if (closed < 0.95f) SpringRotate(180 * StepTime, toAngle);
    } else if (AttachedPhase == Sliding) {
        springMove(forward() * StepTime, fromAngle, AttachedBounds);
    }
}

void KalashnikovCover::onCheckState()
{
    const QVector3D pull = getLocalMoveDirection();
    const int carrier = rifle()->slideObj->AttachedPhase, spring = rifle()->recoilObj->AttachedPhase;
    const bool isCarrierUp = carrier == KalashnikovCarrier::Turning || carrier == KalashnikovCarrier::SlidingOut;
    if (AttachedPhase == Closed && touchedDown && pull.z() > 0) {
        AttachPhase(Tilting);
        soundCtrl->PlaySound(soundOut1);
    }
    if (AttachedPhase > Closed && touchedDown && isCarrierUp) onTouchUp();
    if (AttachedPhase == Tilting && getFromToAnglePercentRotation(1) > 0.9f && spring == KalashnikovSpring::Seated) {
        AttachPhase(Closed);
        soundCtrl->PlaySound(soundIn2);
        game->moveAttachingProgress(3);
    }
    if (AttachedPhase == Tilting && getFromToAnglePercentRotation(1) < 0.05f && (pull.x() > 0 || !touchedDown)) AttachPhase(Sliding);
    if (AttachedPhase == Sliding && touchedDown && isAtStart(AttachedBounds) && pull.z() < 0) AttachPhase(Tilting);
    if (AttachedPhase == Sliding && isAtEnd(AttachedBounds) && pull.x() > 0) {
        Detach();
        soundCtrl->PlaySound(soundOut2);
    }
    if (AttachedPhase == Loose && pull.x() < 0 && !isCarrierUp && (spring == KalashnikovSpring::Seated || spring == KalashnikovSpring::Loose)
        && isOverSeat(AttachedBounds->end())) {
        AttachPhase(Sliding);
        soundCtrl->PlaySound(soundIn1);
    }
}

void KalashnikovCover::onAttachPhase(int nextPhase)
{
    if (AttachedPhase == Closed && nextPhase == Tilting) setFromToAnglePercentRotation(1, 0.8f);
    if (AttachedPhase == Tilting && nextPhase == Closed) onTouchUp();
    if (AttachedPhase == Loose && nextPhase == Sliding) {
        setLocalAngles(fromAngle);
        setInCurrentBoundsPercentPosition(0.99f, AttachedBounds);
    }
}
