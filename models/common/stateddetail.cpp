#include "stateddetail.h"
#include "core/gamecontroller.h"

void StatedDetail::enter(int next, const QString &sound)
{
    next == -1 ? Detach() : AttachPhase(next);
    soundCtrl->audioSource->PlayOneShot(sound);
}

void StatedDetail::seat(const QString &sound)
{
    enter(0, sound);
    place(path(0), fromAngle);
    onTouchUp();
}

void StatedDetail::afterOnUpdate()
{
    if (held) state == -1 ? freeMove(toAngle) : deltaMove(fromAngle);
}

void StatedDetail::afterOnAllAttach()
{
    track = path(0);
    place(path(0), fromAngle);
}

void StatedDetail::onDetach() { track = game->looseBounds; }
