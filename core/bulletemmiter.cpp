#include "bulletemmiter.h"
#include "catalogue/textlines.h"
#include "gamecontroller.h"

void BulletEmmiter::onStart()
{
    DetailController::onStart();
    cartridge = scene->create<BulletShell>(round ? round : game->round, this);
}

void BulletEmmiter::onAllDetach()
{
    onAllAttach();
    DetailController::onAllDetach();
}

void BulletEmmiter::onAllAttach()
{
    pool->HideAll();
    Unload();
}

int BulletEmmiter::hinders() const { return state != zatvor || isFired ? Texts::NothingToFire : 0; }

void BulletEmmiter::Fire()
{
    cartridge->show(true);
    isFired = true;
}

void BulletEmmiter::Unload()
{
    state = emmited;
    visible = isFired = false;
}

// It begins as far back as the bolt has brought it: slow motion would show it leap to the port's middle.
static void leaveBolt(BulletShell &shell, QVector3D from, QVector3D back)
{
    shell.setWorldPosition(shell.worldPosition() + back * QVector3D::dotProduct(from - shell.worldPosition(), back));
    shell.rb->follow();
}

void BulletEmmiter::Emmit()
{
    game->say(QString("  %1 thrown out").arg(isFired ? "case" : "whole round"));
    const size_t thrown = pool->next;
    pool->EmmitNext(isFired);
    if (pool->next != thrown) // some pools keep it for a while
        leaveBolt(*pool->pool[thrown], worldPosition(), Bounds(chamberPath).way().normalized());
    Unload();
    soundCtrl->PlaySound(BulletFlyOutSound);
}

void BulletEmmiter::lead(State next, Node *path)
{
    state = next;
    visible = true;
    cartridge->show(false);
    track = path;
}

void BulletEmmiter::OnMagazin()
{
    lead(magazin, feedPath);
    setWorldPosition(feedPath->worldPosition());
}
