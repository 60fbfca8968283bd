#include "rpg7tube.h"

SCENE_TYPE(rpg7Rocket)
SCENE_TYPE(rpg7Tube)

void rpg7Rocket::onUpdate()
{
    constexpr float OutOfSight = 5, LightsAt = 12, Spin = 9; // units; degrees in a unit
    const float before = flown();
    const bool flew = flies, wasInTube = !isBulletOutTheBarrel;
    BulletFired::onUpdate();
    if (flies && isBulletOutTheBarrel && wasInTube) scene->find<FireShaker>()->Shake(game->rootDetail->flipped);
    if (const float next = flown() + 1; game->timeScaleLevel > 0 && flown() > OutOfSight) // there slow motion only keeps the user waiting
        while (flies && flown() < next) BulletFired::onUpdate();
    if (!flies) {
        if (flew) blast->Fire();
        if (flew && bare()) crater->Fire();
        m_isLit = false;
        return;
    }
    if (isBulletOutTheBarrel) burn();
    if (isBulletOutTheBarrel) setLocalRotation(localRotation() * QQuaternion::fromEulerAngles(Spin * (flown() - before), 0, 0));
    if (m_isLit || flown() < LightsAt) return;
    m_isLit = true;
    motor->Fire();
}

void rpg7Rocket::burn()
{
    trail->size = m_isLit ? 2.2f : 0.6f;
    trail->Play();
}

// Whoever fires finds one in the tube.
void rpg7Tube::onAllAttach()
{
    sleeves->HideAll();
    if (game->gameMode != GameController::firing) return;
    grenade->DetailDetachable::onAllAttach();
    grenade->visible = true;
}

void rpg7Tube::strike()
{
    if (phase() != Loaded) return;
    grenade->visible = false;
    sleeves->EmmitNext(true);
    rocket->Fire(50);
}

void rpg7Tube::onUpdate()
{
    if (grenade->isHome() && !grenade->visible && !rocket->flies && game->gameMode == GameController::firing) layOutNext();
}

// With its cap on, but without its charge: that is screwed on only before it is loaded.
void rpg7Tube::layOutNext()
{
    grenade->onAllDetach();
    cap->onAllAttach();
    key->onAllAttach();
    tail->DetailDetachable::onAllDetach();
    game->say("  the next grenade lies ready");
}
