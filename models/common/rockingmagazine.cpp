#include "rockingmagazine.h"
#include "core/gamecontroller.h"

void RockingMagazine::afterOnUpdate()
{
    travel();
    UpdateLock();
    MagazineBulletsObj->onUpdate();
}

void RockingMagazine::travel()
{
    if (touchedDown) {
        const QVector3D pull = getLocalMoveDirection();
        const bool isDrawn = pull.z() < -std::abs(pull.x()); // rocked, and now pulled out: it must not swing back
        if (AttachedPhase == Rocking) isDrawn ? SpringRotate(180 * StepTime, toAngle) : RotateRound(), followTurn();
        if (AttachedPhase == Sliding) deltaMove(toAngle, PreAttachedBounds);
        if (AttachedPhase == Loose) freeMove(toAngle);
    } else if (AttachedPhase == Rocking) { // it hangs in the well
        SpringRotate(180 * StepTime, toAngle);
        followTurn();
    }
}

// The magazine's rear edge presses the catch aside on its way.
void RockingMagazine::UpdateLock()
{
    const float out = getInCurrentBoundsPercentPosition(PreAttachedBounds);
    if (AttachedPhase == Sliding) LockObj->setFromToAnglePercentRotation(1, out < 0.5f ? 1 - 2 * out : 0);
    else if (touchedDown && AttachedPhase != Loose) LockObj->SpringRotate(90 * StepTime, LockObj->toAngle);
    else if (LockObj->getFromToAnglePercentRotation(1) > 0) LockObj->SpringRotate(90 * StepTime, LockObj->fromAngle);
}

void RockingMagazine::onCheckState()
{
    const QVector3D pull = getLocalMoveDirection();
    if (AttachedPhase == Seated && touchedDown && pull.z() <= 0 && pull.x() < 0) {
        unload();
        AttachPhase(Rocking);
        soundCtrl->PlaySound(soundClipOut1);
    }
    if (AttachedPhase == Rocking && touchedDown && getFromToAnglePercentRotation(1) > 0.95f && pull.z() < 0) AttachPhase(Sliding);
    if (AttachedPhase == Rocking && touchedDown && getFromToAnglePercentRotation(1) < 0.5f) {
        AttachPhase(Seated);
        soundCtrl->PlaySound(soundClipIn2);
        game->moveAttachingProgress(int(game->attachSteps.rows.size())); // always the last to go in, and the first to leave
    }
    if (AttachedPhase == Sliding && pull.z() > 0 && isAtStart(PreAttachedBounds)) AttachPhase(Rocking);
    if (AttachedPhase == Sliding && pull.z() < 0 && isAtEnd(PreAttachedBounds)) {
        Detach();
        soundCtrl->PlaySound(soundClipOut2);
        game->moveDetachingProgress(1);
    }
    if (AttachedPhase == Loose && pull.z() > 0 && isOverSeat(PreAttachedBounds->end())) {
        AttachPhase(Sliding);
        soundCtrl->PlaySound(soundClipIn1);
    }
}

void RockingMagazine::onAttachPhase(int nextPhase)
{
    Magazine::onAttachPhase(nextPhase);
    if (AttachedPhase == Seated && nextPhase == Rocking) {
        setFromToAnglePercentRotation(1, 0.75f);
        followTurn();
    }
    if (AttachedPhase == Rocking && nextPhase == Seated) {
        place(AttachedBounds, fromAngle);
        onTouchUp();
    }
    if (AttachedPhase == Loose && nextPhase == Sliding) {
        setInCurrentBoundsPercentPosition(0.99f, PreAttachedBounds);
        setLocalAngles(toAngle);
    }
}
