#include "m4a1controller.h"
#include "engine/curve.h"

SCENE_TYPE(m4a1SlideStop)

void m4a1SlideStop::afterOnAllAttach()
{
    OnSlideStop = false;
    setLocalAngles(fromAngle);
    soundCtrl->setCanPlay(soundUp, false);
    soundCtrl->setCanPlay(soundDown, false);
}

// Share of its lift that bolt and carrier above it allow, by how far they have come home.
float m4a1SlideStop::highest() const
{
    static const Curve onSlide{{0.1f, 0.3f}, {0.2f, 0.1f}}, onSlideEmptyMag{{0.1f, 0.37f}, {0.2f, 0.2f}}, noBoltEmptyMag{{0.3f, 1}, {0.5f, 0.2f}};
    const m4a1Slide *carrier = m4a1()->slideObj;
    if (carrier->allowUpSlideStop()) return 1;
    const bool isEmpty = m4a1()->magazineObj->isSeatedEmpty() && m4a1()->BulletEmmiterObj->state != BulletEmmiter::magazin;
    const Curve &curve = !isEmpty ? onSlide : m4a1()->boltObj->AttachedPhase == m4a1Bolt::Loose ? noBoltEmptyMag : onSlideEmptyMag;
    return curve.at(carrier->getAttachedPercent());
}

void m4a1SlideStop::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    m_letsGo = m4a1()->slideObj->isHoldingSlideStop();
    DetailFixed::onTouchDown(touchPosition, pivotPoint, touchIndex);
}

void m4a1SlideStop::afterOnUpdate()
{
    constexpr float Step = 5; // degrees in a pass, even in slow motion: it must be up before the carrier comes back
    const QVector3D angleOnSlide = fromAngle + (toAngle - fromAngle) * highest();
    const bool isLifted = m4a1()->magazineObj->isSeatedEmpty() && m4a1()->BulletEmmiterObj->state != BulletEmmiter::magazin;
    if (touchedDown && m_letsGo) SpringRotate(Step, fromAngle);
    else if (touchedDown) RotateByDeltaMove2(2, 0, -10, fromAngle, angleOnSlide, game->rootDetail);
    else if (isLifted) SpringRotate(Step, angleOnSlide);
    else if (!m4a1()->slideObj->isHoldingSlideStop()) SpringRotate(Step, fromAngle);
    const bool wasUp = OnSlideStop;
    OnSlideStop = getPushedPercent() > (wasUp ? 0.38f : 0.4f);
    if (OnSlideStop != wasUp) game->say(objectName() + ": " + phaseName(phase()));
    playSounds();
}

void m4a1SlideStop::playSounds()
{
    const float up = getPushedPercent();
    if (up > 0.1f) soundCtrl->setCanPlay(soundDown, true);
    if (up < 0.01f) soundCtrl->tryPlaySound(soundDown);
    if (up < 0.9f) soundCtrl->setCanPlay(soundUp, true);
    if (up > 0.99f) soundCtrl->tryPlaySound(soundUp);
}
