#include "stripperclip.h"
#include <algorithm>

SCENE_TYPE(StripperClip)

void StripperClip::afterOnStart()
{
    SlidingPart::afterOnStart();
    m_columnAt = column->localPosition(); // as drawn
    for (int i = 0; i < capacity; ++i)
        m_rounds.push_back(scene->create<BulletShell>(game->round, column));
}

void StripperClip::onAllDetach()
{
    SlidingPart::onAllDetach();
    count = capacity;
    m_pressed = 0;
    stack->isCovered = false;
    layOut();
}

void StripperClip::layOut()
{
    column->setWorldPosition((worldPose() * drawing) * (m_columnAt - QVector3D(0, 0, m_pressed * pitch)));
    for (int i = 0; i < capacity; ++i) {
        m_rounds[size_t(i)]->visible = i < count;
        m_rounds[size_t(i)]->setLocalPosition({0, 0, float(i) * pitch});
    }
}

// The thumb pushes the whole column; one long push empties the clip.
void StripperClip::press()
{
    constexpr float UnderFinger = 6; // rounds a unit
    const bool isPushed = held && count > 0;
    if (isPushed) stack->makeRoom();
    m_pressed = std::clamp(m_pressed + (isPushed ? -getLocalMoveDirection().z() * UnderFinger : -10 * StepTime), 0.0f, stack->canTake() ? 1 : 0.3f);
    if (m_pressed == 1) {
        m_pressed = 0;
        --count;
        stack->take();
    }
    stack->pressedIn = m_pressed;
    layOut();
}

void StripperClip::afterOnUpdate()
{
    stack->isCovered = isHome();
    if (isHome()) press();
    SlidingPart::afterOnUpdate();
    if (!isOff() || held || count == capacity || !stack->restocks()) return;
    onAllDetach();
    soundCtrl->PlaySound(soundReload);
    game->say(objectName() + ": filled");
}
