#include "openboltgun.h"

static bool isOpen() { return openBoltGun()->half->state == HingedReceiver::opened; }

Node *OpenBolt::path(int state) const
{
    const bool isHeld = !isOpen() && isBlocked(state);
    switch (state) {
    case onSear: return isHeld ? BlockedBackBounds : OnSearBounds;
    case predetached1: return Predetached1Bounds;
    case predetached2: return Predetached2Bounds;
    default: return isHeld ? BlockedFrontBounds : AttachedBounds;
    }
}

void OpenBolt::afterOnAllAttach()
{
    StatedDetail::afterOnAllAttach();
    isFireback = canFire = canSoundForward = false;
}

void OpenBolt::afterOnAllDetach()
{
    StatedDetail::afterOnAllDetach();
    isFireback = canFire = canSoundForward = false;
}

void OpenBolt::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    StatedDetail::onTouchDown(touchPosition, pivotPoint, touchIndex);
    isFireback = false;
}

// Between its two places of rest the safety finds no notch.
bool OpenBolt::isRunning() const
{
    return isFireback || (state == attached && !isAtStart(AttachedBounds)) || (state == onSear && !isAtStart(OnSearBounds));
}

void OpenBolt::afterOnUpdate()
{
    const RodSpring *recoil = openBoltGun()->recoilObj;
    if (state != detached) moveBoundsObj = path(state);
    if (touchedDown) StatedDetail::afterOnUpdate();
    else if (state == predetached2) springMove(right() * 8 * StepTime, fromAngle); // drops out
    else if (state != detached && recoil->isFitted()) springHome();
    if (state == predetached2 && recoil->isFitted()) setLocalAngles({0, recoil->localAngles().y() - 180, 0}); // in line with the rod
    const bool isGripping = openBoltGun()->BulletEmmiterObj->state == BulletEmmiter::zatvor;
    ExtractorObj->setLocalAngles(isGripping ? ExtractorObj->fromAngle : ExtractorObj->toAngle);
}

// Slowly at first, then ever faster: the last bit of the spring's travel sets the rate of fire.
void OpenBolt::springHome()
{
    const float pressed = openBoltGun()->recoilObj->getSpringPercent();
    auto at = [pressed](QVector2D speed) { return (speed.x() + (speed.y() - speed.x()) * pressed) * StepTime * openBoltGun()->TimeScale; };
    if (state == predetached1 || isOpen()) springMove(forward() * -8 * StepTime, fromAngle);
    else if (isFireback) springMove(forward() * at(backSpeed), fromAngle);
    else springMove(forward() * -at(homeSpeed), fromAngle);
}

// Pushed home by hand it does not fire.
void OpenBolt::arm()
{
    if (fromFront() > 0.5f && !canFire) canFire = canSoundForward = true;
    if (fromFront() <= 0.5f && touchedDown) canFire = false;
}

void OpenBolt::arrive()
{
    if (canSoundForward) soundCtrl->audioSource->PlayOneShot(soundFront);
    canSoundForward = false;
    MagazineFeed *feed = openBoltGun()->BulletEmmiterObj;
    if (touchedDown || isFireback || !canFire || feed->state != BulletEmmiter::zatvor || !openBoltGun()->recoilObj->isFitted()) return;
    canFire = false;
    feed->Fire();
}

void OpenBolt::EndFire()
{
    isFireback = false;
    FireShakerObj->Shake(game->rootDetail->isFlipped);
}

// Above 0 when it is pulled out of the receiver, below when it is pushed in.
float OpenBolt::outward() const
{
    const bool isUp = getLocalRelativePosition(Predetached2Bounds->end()->worldPosition(), Predetached2Bounds->worldPosition()).z() > 0;
    return isUp ? getLocalMoveDirection().z() : -getLocalMoveDirection().z();
}

void OpenBolt::onCheckState()
{
    const float pull = getLocalMoveDirection().x(), out = outward();
    const bool isAccessible = isOpen() && !openBoltGun()->half->touchedDown;
    if (state == attached) arm();
    if (state == attached && isAtStart(AttachedBounds)) arrive();
    if (state == attached && isFireback && path(attached) == BlockedFrontBounds && isAtEnd(BlockedFrontBounds)) EndFire();
    if (state == attached && pull > 0 && isAtStart(OnSearBounds)) {
        enter(onSear, openBoltGun()->trigger->touchedDown ? QString() : soundOnSear);
        canFire = true;
        game->moveDetachingProgress(2);
    }
    if (state == attached && isAccessible && getLocalRelativePosition(worldPosition(), Predetached2Bounds->worldPosition()).x() < 0) enter(predetached1);
    if (state == onSear && pull < 0 && isAtStart(OnSearBounds) && isReleased()) enter(attached);
    if (state == onSear && isFireback && isAtEnd(OnSearBounds)) {
        soundCtrl->audioSource->PlayOneShot(soundBack);
        EndFire();
    }
    const bool isOnTrack = state == predetached1 || (state == onSear && isAccessible);
    if (isOnTrack && out > 0 && isAtStart(Predetached2Bounds)) {
        enter(predetached2, soundDetach);
        setInCurrentBoundsPercentPosition(0.1f); // so that a trembling finger does not push it back
    }
    if (state == predetached1 && !isOpen()) enter(attached);
    if (state == predetached2 && out < 0 && isAtStart(Predetached2Bounds)) {
        enter(predetached1, soundAttach);
        game->moveAttachingProgress(2);
    }
    if (state == predetached2 && out > 0 && isAtEnd(Predetached2Bounds)) {
        enter(detached, soundDisconnect);
        game->moveDetachingProgress(4);
    }
    if (state == detached && out < 0 && isAccessible && isOverSeat(Predetached2Bounds->end())) enter(predetached2, soundConnect);
}
