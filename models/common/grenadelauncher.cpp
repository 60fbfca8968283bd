#include "grenadelauncher.h"
#include "fireshaker.h"

SCENE_TYPE(Grenade)

void Grenade::onAllAttach()
{
    visible = true;
    loaded && game->gameMode == GameController::firing ? onAllDetach() : SlidingPart::onAllAttach();
}

// Whoever puts the weapon together leaves it empty.
void Grenade::onAllDetach()
{
    SlidingPart::onAllDetach();
    if (loaded && game->isAttaching()) vanish();
}

void Grenade::Fire()
{
    if (AttachedPhase != Loaded) return;
    flying = true;
    fireBox->hangOn(scene->root); // drawn inside it, it would fly along
    AttachPhase(Fired);
    launchFlame->burnAt(seatWay());
    launchFlame->Fire();
    scene->find<FireShaker>()->Shake(5, game->rootDetail->flipped);
}

void Grenade::fly()
{
    const QVector3D ahead = forward() * 15 * StepTime * game->timeScale;
    AttachedPhase == Fired ? springMove(ahead, fireBounds) : setWorldPosition(worldPosition() + ahead);
    constexpr float Spin = 12; // degrees in each update pass: the rifling's
    setLocalRotation(localRotation() * QQuaternion::fromEulerAngles(0, 0, Spin * game->timeScale));
}

void Grenade::explode()
{
    explosion->setWorldPosition(worldPosition());
    explosion->Fire();
    game->say("  the grenade goes off");
    onAllDetach(); // another one lies where it lay
}

void Grenade::afterOnUpdate()
{
    AttachedPhase == Fired || flying ? fly() : SlidingPart::afterOnUpdate();
}

void Grenade::onCheckState()
{
    if (!std::exchange(m_wasStruck, struck()) && struck()) Fire();
    if (!flying) return SlidingPart::onCheckState();
    if (AttachedPhase == Fired && isAtEnd(fireBounds)) {
        Detach();
        m_body->setKinematic(true); // it flies by itself, and pushes nothing about
    }
    if (!fireBox->contains(worldPosition())) explode();
}
