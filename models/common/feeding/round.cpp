#include "round.h"
#include "core/gamecontroller.h"
#include "engine/shape.h"

SCENE_TYPE(Round)

void Round::setUp()
{
    game = scene->find<GameController>();
    audio = std::make_unique<PartAudio>();
    scene->physics.bodyShape(this);
}

void Round::show(bool fired)
{
    isFired = fired;
    visible = true;
    onlyWhole->visible = !isFired;
    if (onlyFired) onlyFired->visible = isFired;
}

void Round::lendTo(Node *part)
{
    show(false);
    for (Node *piece : QList(childNodes())) {
        if (!piece->visible) continue;
        piece->hangOn(part);
        if (auto *shape = qobject_cast<Shape *>(piece)) scene->physics.addMesh(shape, part);
    }
}

void Round::renew(bool fired)
{
    m_hitSpeed = 0;
    m_flies = 0;
    m_leaves = 0;
    body.reset(); // its body from the last throw may still lie on the table
    show(fired);
}

void Round::hide()
{
    visible = false;
    body.reset();
}

// The table's wood brakes a case. Without that it would slide on until nobody sees it, and roll for ever. One that goes on bouncing at the
// same speed clinks once.
void Round::onContact(const Contact &contact)
{
    if (body) body->brake(0.12f * game->physicsSpeedScale);
    if (!contact.isNew) return;
    constexpr float Clinks = 3; // speed
    const float threshold = Clinks / (1 + game->timeScaleLevel);
    if (contact.speed > threshold && std::abs(contact.speed - m_hitSpeed) > 0.2f * threshold)
        audio->play(isFired ? "audioFallDownShell" : "audioFallDownBullet", std::min(1.0f, contact.speed / threshold * 2));
    m_hitSpeed = contact.speed;
}

// Cases begin without angular drag, or they would hardly tumble. It then grows step by step.
void Round::onTick()
{
    if (!body) return;
    const bool isAbove = worldPosition().y() > 0; // else it slides out from under the weapon without touching it
    ++m_flies;
    const float left = std::exchange(m_leaves, m_leaves + game->physicsSpeedScale);
    if (left < StepsToLeave && m_leaves >= StepsToLeave && isAbove) body->meetWeapon();
    constexpr float Most = 15;
    body->angularDrag = std::min(Most, body->angularDrag + 0.02f); // the growing drag lets it settle again
    constexpr int Wedged = 200, Never = -1000000; // ticks, so many because in the slowest motion a case flies nearly that long
    const float speed = body->speedBefore().length();
    if (m_flies < Wedged || body->atRest() || speed < 0.05f || speed > 1) return;
    body = scene->physics.addBody(this, 0.02f, false, Body::Case); // does not touch the weapon, in which the case would tremble for ever
    m_flies = Never;
}
