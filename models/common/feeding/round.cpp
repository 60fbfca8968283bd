#include "round.h"
#include "core/game.h"
#include "engine/shape.h"

SCENE_TYPE(Round)

void Round::setUp()
{
    game = scene->find<Game>();
    game->addAudio(&audio);
    scene->physics.bodyShape(this);
}

void Round::show(bool fired)
{
    isFired = fired;
    visible = true;
    onlyWhole->visible = !isFired;
    if (onlyFired) onlyFired->visible = isFired;
    if (!m_lentTo) return;
    m_lentTo->visible = true;
    m_lentTo->soundFallDown = isFired ? "audioFallDownShell" : "audioFallDownBullet";
}

void Round::lendTo(DetailDetachable *part)
{
    m_lentTo = part;
    show(false);
    for (Node *piece : QList(childNodes())) {
        if (!piece->visible) continue;
        piece->hangOn(part);
        if (auto *shape = qobject_cast<Shape *>(piece)) scene->physics.addMesh(shape, part);
    }
}

void Round::hide()
{
    visible = false;
    body.reset();
    m_hitSpeed = m_flown = 0;
}

// The table's wood brakes a case. Without that it would slide on until nobody sees it, and roll for ever. One that goes on bouncing at the
// same speed clinks once.
void Round::onContact(const Contact &contact)
{
    if (body) body->brake(0.12f * game->tempo.ofPhysics);
    if (!contact.isNew) return;
    constexpr float Clinks = 3; // speed
    const float threshold = Clinks / (1 + game->tempo.slowMotionLevel);
    if (contact.speed > threshold && std::abs(contact.speed - m_hitSpeed) > 0.2f * threshold)
        audio.play(isFired ? "audioFallDownShell" : "audioFallDownBullet", std::min(1.0f, contact.speed / threshold * 2));
    m_hitSpeed = contact.speed;
}

void Round::onTick()
{
    if (!body) return;
    const float flownBefore = std::exchange(m_flown, m_flown + game->tempo.ofPhysics);
    constexpr float Leaves = 8; // ticks until it has left the weapon, and can fall back onto it
    const bool hasJustLeft = flownBefore < Leaves && m_flown >= Leaves;
    const bool isAboveTable = worldPosition().y() > 0; // else it slides out from under the weapon without touching it
    if (hasJustLeft && isAboveTable) body->meetWeapon();
    constexpr float MostDrag = 15; // it begins without any, or it would hardly tumble, and settles as that grows
    body->angularDrag = std::min(MostDrag, body->angularDrag + 0.02f);
    constexpr float Flies = 200; // ticks: what still trembles then is wedged in the weapon, and would do so for ever
    const float speed = body->speedBefore().length();
    const bool trembles = !body->atRest() && speed >= 0.05f && speed <= 1;
    if (m_flown < Flies || !trembles) return;
    body = scene->physics.addBody(this, 0.02f, false, Body::Case); // a new body falls through the weapon
    m_flown = -INFINITY; // once is enough
}
