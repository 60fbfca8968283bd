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

void BulletEmmiter::Emmit()
{
    game->say(QString("  %1 thrown out").arg(isFired ? "case" : "whole round"));
    bulletPoolObj->EmmitNext(isFired);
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
