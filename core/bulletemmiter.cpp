#include "bulletemmiter.h"
#include "gamecontroller.h"

void BulletEmmiter::onStart()
{
    DetailController::onStart();
    Bullet = scene->create<BulletShell>(round ? round : game->round, this);
}

void BulletEmmiter::onAllDetach()
{
    onAllAttach();
    DetailController::onAllDetach();
}

void BulletEmmiter::onAllAttach()
{
    bulletPoolObj->HideAll();
    Unload();
}

void BulletEmmiter::onUpdate()
{
    const bool caught = getLocalRelativePosition(worldPosition(), ZatvorBulletPos->worldPosition()).x() >= 0;
    if (state == zatvor || (state == magazin && caught))
        setWorldPosition(ZatvorBulletPos->worldPosition());
    keepInBounds();
}

void BulletEmmiter::Fire()
{
    Bullet->show(true);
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
    const size_t thrown = bulletPoolObj->current_counter;
    bulletPoolObj->EmmitNext(isFired);
    if (bulletPoolObj->current_counter != thrown) // some pools keep it for a while
        leaveBolt(*bulletPoolObj->pool[thrown], worldPosition(), Bounds(zatvorBounds).way().normalized());
    Unload();
    soundCtrl->PlaySound(BulletFlyOutSound);
}

void BulletEmmiter::OnMagazin()
{
    state = magazin;
    visible = true;
    Bullet->show(false);
    moveBoundsObj = magazinBounds;
    setWorldPosition(magazinBounds->worldPosition());
}

void BulletEmmiter::OnZatvor()
{
    state = zatvor;
    visible = true;
    Bullet->show(false);
    moveBoundsObj = zatvorBounds;
}
