#include "m4a1controller.h"
#include <algorithm>
#include <cmath>

SCENE_TYPE(m4a1Sights)

void m4a1Sights::show(bool shown)
{
    visible = shown;
    if (!shown) m_body.reset();
}

void m4a1Sights::afterOnAllAttach()
{
    place(AttachedBounds, fromAngle);
    screw_p = 0;
}

void m4a1Sights::afterOnUpdate()
{
    if (touchedDown) AttachedPhase == OnRail ? deltaMove(fromAngle, AttachedBounds) : freeMove(toAngle);
    else if (AttachedPhase == OnRail && !isAtStart(AttachedBounds)) springMove(-forward() * StepTime, fromAngle, AttachedBounds);
    UpdateScrews();
}

void m4a1Sights::UpdateScrews()
{
    const float target = AttachedPhase == Loose || touchedDown;
    if (screw_p == target) return;
    screw_p = AttachedPhase == Loose || std::abs(target - screw_p) < 0.001f ? target : screw_p + (target - screw_p) * std::min(1.0f, 20 * StepTime);
    for (DetailController *screw : {screwObj1, screwObj2})
        screw->setFromToAnglePercentRotation(1, screw_p);
}

void m4a1Sights::onCheckState()
{
    const m4a1Sights *other = this == m4a1()->opticsObj ? m4a1()->sightsObj : m4a1()->opticsObj;
    const QVector3D pull = getLocalMoveDirection();
    if (AttachedPhase == OnRail && pull.z() > 0 && isAtEnd(AttachedBounds)) {
        Detach();
        soundCtrl->PlaySound(soundOut);
    }
    if (AttachedPhase == Loose && pull.z() < 0 && other->AttachedPhase == Loose && isOverSeat(AttachedBounds->end())) {
        AttachPhase(OnRail);
        soundCtrl->PlaySound(soundIn);
    }
}
