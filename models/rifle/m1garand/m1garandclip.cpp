#include "m1garandclip.h"

SCENE_TYPE(m1garandClip)

void m1garandClip::onAllDetach()
{
    Magazine::onAllDetach();
    visible = game->gameMode == GameController::firing;
    if (!visible) m_body.reset(); // or other parts would come to lie on it
}

void m1garandClip::prepare(bool fires)
{
    Magazine::prepare(fires);
    if (!fires) stack->Reload(0);
}

void m1garandClip::onCheckState()
{
    isHome() && latchOpens() ? throwOut() : SlidingPart::onCheckState(); // empty it stays, until then
}

void m1garandClip::throwOut()
{
    constexpr float Leap = 3; // units a second
    throwOff();
    if (m_body) m_body->push(outlet->forward() * Leap * game->forceScale);
    if (isReloadOnDetach) scene->callLater(this, "refill", 1, [this] {
        if (!isOff()) return; // a new round has begun
        stack->ReloadAll();
        onAllDetach(); // full, and back in its place
        game->say(objectName() + ": filled");
        soundCtrl->PlaySound(soundReload);
    });
}
