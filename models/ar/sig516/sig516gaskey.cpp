#include "sig516gaskey.h"
#include <algorithm>

SCENE_TYPE(sig516GasKey)

void sig516GasKey::afterOnAllAttach()
{
    afterOnAllDetach();
    SlidingPart::afterOnAllAttach();
}

void sig516GasKey::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    m_isTapped = isHome();
    m_heldSince = game->time();
    SlidingPart::onTouchDown(touchPosition, pivotPoint, touchIndex);
}

void sig516GasKey::onTouchUp()
{
    constexpr float Tap = 0.25f; // s
    if (held && m_isTapped && AttachedPhase <= 1 && AttachedPhase != Loose && game->time() - m_heldSince < Tap) {
        m_isShut = !m_isShut;
        game->say(objectName() + (m_isShut ? ": shut" : ": open"));
        soundCtrl->PlaySound(soundChange);
    }
    m_isTapped = false;
    SlidingPart::onTouchUp();
}

void sig516GasKey::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    if (AttachedPhase == Loose) return afterOnAllDetach(); // it goes on again at its usual setting
    const float turn = 240 * StepTime, left = (m_isShut ? shutAt : 0) - m_roll;
    m_roll += std::clamp(left, -turn, turn);
    if (left != 0) show();
}
