#include "m4a1controller.h"

SCENE_TYPE(m4a1BarrelEnd)

void m4a1BarrelEnd::show(bool shown)
{
    visible = shown;
    if (!shown) m_body.reset();
}

void m4a1BarrelEnd::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    DetailDetachable::onTouchDown(touchPosition, pivotPoint, touchIndex);
    if (AttachedPhase == OnThread) soundCtrl->PlaySound(soundOut);
}

void m4a1BarrelEnd::afterOnUpdate()
{
    if (AttachedPhase == Loose) {
        if (touchedDown) freeMove(toAngle);
        return;
    }
    const QVector3D on = right() * 0.2f * StepTime; // to the butt
    if (touchedDown) springMove(-on, localAngles(), AttachedBounds);
    else if (!isAtStart(AttachedBounds)) springMove(on, localAngles(), AttachedBounds);
    else return;
    setFromToAnglePercentRotation(0, getInCurrentBoundsPercentPosition(AttachedBounds));
}

void m4a1BarrelEnd::onCheckState()
{
    const m4a1BarrelEnd *other = this == m4a1()->silencerObj ? m4a1()->flameArrestorObj : m4a1()->silencerObj;
    const QVector3D pull = getLocalMoveDirection();
    if (AttachedPhase == OnThread && pull.x() < 0 && isAtEnd(AttachedBounds)) Detach();
    if (AttachedPhase == Loose && pull.x() > 0 && other->AttachedPhase == Loose && isOverSeat(AttachedBounds->end())) AttachPhase(OnThread);
}

void m4a1BarrelEnd::onAttachPhase(int)
{
    place(AttachedBounds->end(), toAngle);
    onTouchUp();
    soundCtrl->PlaySound(soundIn);
}
