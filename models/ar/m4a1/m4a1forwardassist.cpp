#include "m4a1controller.h"

SCENE_TYPE(m4a1ForwardAssist)

void m4a1ForwardAssist::afterOnAllAttach()
{
    place(moveBoundsObj, toAngle);
    pushSlide = true;
}

void m4a1ForwardAssist::onCheckState()
{
    if (pushSlide && isAtEnd(moveBoundsObj)) {
        pushSlide = false;
        m4a1()->slideObj->PushByForwardAssist();
        soundCtrl->PlaySound(soundPush);
    }
    if (!pushSlide && isAtStart(moveBoundsObj)) pushSlide = true;
}
