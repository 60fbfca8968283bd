#include "kalashnikov.h"
#include <algorithm>
#include <cmath>

float KalashnikovCarrier::along(const Segment *way, Phase from, Phase to) const
{
    return AttachedPhase >= from && AttachedPhase <= to ? std::min(1.0f, getInCurrentBoundsPercentPosition(way)) : 1;
}

float KalashnikovCarrier::getRotatingAttachedPercent() const
{
    return AttachedPhase == Turning ? std::min(1.0f, getFromToAnglePercentRotation(1, toAngle, fromAngle)) : 1;
}

void KalashnikovCarrier::EndFire()
{
    isFireBack = false;
    fireShakerObj->Shake(game->rootDetail->isFlipped);
}

void KalashnikovCarrier::afterOnAllAttach()
{
    place(AttachedBounds, toAngle);
    isFireBack = false;
    soundCtrl->setCanPlay(soundFront, false);
    soundCtrl->setCanPlay(soundBack, true);
}

void KalashnikovCarrier::afterOnAllDetach()
{
    isFireBack = false;
    soundCtrl->setCanPlay(soundFront, true);
    soundCtrl->setCanPlay(soundBack, false);
    soundCtrl->setCanPlay(soundIn2, true);
}

// --- how it moves ---

// On safe the lever stops the handle, unless the hammer is already out of the way.
bool KalashnikovCarrier::isBlocked() const
{
    return rifle()->selectorObj->notch == KalashnikovSelector::Safe && !rifle()->hammerObj->isOn(KalashnikovHammer::Front);
}

const Segment *KalashnikovCarrier::stroke() const
{
    if (AttachedPhase == Front) return isBlocked() ? BlockedByHammerBounds : AttachedBounds;
    return AttachedPhase == Rear ? AttachedBounds2 : AttachedPhase == BehindSpring ? AttachedBounds3 : nullptr;
}

// Slowly at first, then ever faster: the last bit of the spring's travel sets the rate of fire.
void KalashnikovCarrier::springHome()
{
    const QVector3D home = -forward() * StepTime * game->TimeScale * (runsHomeAt - (runsHomeAt - startsHomeAt) * rifle()->recoilObj->getSpringedPercent());
    if (AttachedPhase == Front) springMove(home, toAngle, AttachedBounds);
    if (AttachedPhase == Rear) springMove(home, toAngle, AttachedBounds2);
}

void KalashnikovCarrier::turnOut()
{
    setFromToAnglePercentRotation(1, fromAngle, detachedAngle, getInCurrentBoundsPercentPosition(AttachedBounds5));
}

void KalashnikovCarrier::afterOnUpdate()
{
    if (touchedDown) {
        if (stroke()) deltaMove(toAngle, stroke());
        if (AttachedPhase == Turning) {
            RotateRound();
            setInCurrentBoundsPercentPosition(1 - getFromToAnglePercentRotation(1), AttachedBounds4);
        }
        if (AttachedPhase == SlidingOut) deltaMove(fromAngle, AttachedBounds5), turnOut();
        if (AttachedPhase == Loose) freeMove(toAngle);
        return;
    }
    if (isFireBack && stroke()) springMove(forward() * thrownBackAt * StepTime * game->TimeScale, toAngle, stroke());
    else if (rifle()->recoilObj->AttachedPhase != KalashnikovSpring::Loose) springHome();
    if (AttachedPhase == SlidingOut) {
        const float out = getInCurrentBoundsPercentPosition(AttachedBounds5);
        springMove(-forward() * StepTime * (std::sin(out * float(M_PI) / 2) + 0.1f), localAngles(), AttachedBounds5);
        turnOut();
    }
}

// --- when it passes from one phase to the next ---

void KalashnikovCarrier::onCheckState()
{
    const QVector3D pull = getLocalMoveDirection();
    const bool isSpringOff = rifle()->recoilObj->AttachedPhase == KalashnikovSpring::Loose;
    const bool isSafe = rifle()->selectorObj->notch == KalashnikovSelector::Safe;
    if (isFireBack && touchedDown) onTouchUp(); // a shot tears the handle out of the hand
    if (AttachedPhase == Front && isAtStart(AttachedBounds)) soundCtrl->tryPlaySound(soundFront);
    if (AttachedPhase == Front && isFireBack && pull.x() > 0 && isBlocked() && isAtEnd(BlockedByHammerBounds)) {
        soundCtrl->setCanPlay(soundFront, true);
        EndFire();
    }
    if (AttachedPhase == Front && pull.x() > 0 && isAtStart(AttachedBounds2)) {
        soundCtrl->setCanPlay(soundFront, true);
        if (!isSafe) AttachPhase(Rear);
        else if (isFireBack) EndFire();
    }
    if (AttachedPhase == Rear && pull.x() < 0 && isAtStart(AttachedBounds2)) {
        soundCtrl->setCanPlay(soundBack, true);
        AttachPhase(Front);
    }
    if (AttachedPhase == Rear && pull.x() > 0 && isAtStart(AttachedBounds3)) {
        if (isSpringOff) {
            AttachPhase(BehindSpring);
        } else {
            soundCtrl->tryPlaySound(soundBack);
            if (isFireBack) EndFire();
        }
    }
    if (AttachedPhase == BehindSpring && pull.x() < 0 && isAtStart(AttachedBounds3)) {
        AttachPhase(Rear);
        game->moveAttachingProgress(2);
    }
    if (AttachedPhase == BehindSpring && isAtStart(AttachedBounds4) && (pull.z() > 0 || isFireBack)) AttachPhase(Turning);
    if (AttachedPhase == Turning && pull.x() < 0 && getFromToAnglePercentRotation(1) > 0.95f) {
        AttachPhase(BehindSpring);
        soundCtrl->tryPlaySound(soundIn2);
    }
    if (AttachedPhase == Turning && pull.x() > 0 && getFromToAnglePercentRotation(1) < 0.05f) {
        AttachPhase(SlidingOut);
        soundCtrl->setCanPlay(soundIn2, true);
    }
    if (AttachedPhase == SlidingOut && pull.z() < 0 && isAtStart(AttachedBounds5)) AttachPhase(Turning);
    if (AttachedPhase == SlidingOut && pull.x() > 0 && isAtEnd(AttachedBounds5)) {
        Detach();
        soundCtrl->PlaySound(soundOut);
    }
    if (AttachedPhase == Loose && pull.x() < 0 && rifle()->boltObj->AttachedPhase != KalashnikovBolt::SlidingOut && isOverSeat(AttachedBounds5->end())) {
        AttachPhase(SlidingOut);
        soundCtrl->PlaySound(soundIn1);
    }
}

void KalashnikovCarrier::onAttachPhase(int nextPhase)
{
    if (AttachedPhase == BehindSpring && nextPhase == Turning && isFireBack) {
        EndFire();
        setFromToAnglePercentRotation(1, 0.5f);
    }
    if (AttachedPhase == Loose && nextPhase == SlidingOut) {
        setInCurrentBoundsPercentPosition(0.99f, AttachedBounds5);
        setLocalAngles(fromAngle);
        KalashnikovFeed *feed = rifle()->BulletEmmiterObj;
        if (rifle()->boltObj->AttachedPhase == KalashnikovBolt::Loose && feed->state == BulletEmmiter::magazin) {
            rifle()->magObj->MagazineBulletsObj->AddOne(); // nothing holds it at the lips any more
            feed->Unload();
        }
    }
}
