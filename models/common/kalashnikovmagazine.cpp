#include "kalashnikov.h"

void KalashnikovMagazine::onUnlatched()
{
    if (rifle()->BulletEmmiterObj->state == BulletEmmiter::magazin)
        rifle()->BulletEmmiterObj->Unload(); // a round still at the lips stays with its magazine
}

void KalashnikovMagazine::onOut() { game->moveDetachingProgress(1); }
void KalashnikovMagazine::onHome() { game->moveAttachingProgress(6); }
