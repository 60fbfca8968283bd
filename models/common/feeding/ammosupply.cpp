#include "ammosupply.h"
#include "core/guicontroller.h"
#include "engine/visiblebounds.h"

SCENE_TYPE(AmmoSupply)

void AmmoSupply::begin()
{
    visible = game->isFiring();
    m_finger.reset(); // lifted meanwhile, it is not seen
    m_body = visible ? scene->physics.addBody(this, 1, true) : nullptr;
}

void AmmoSupply::onFrame()
{
    if (!m_body) return;
    const auto isUnder = [this](QVector2D finger) {
        const Ray ray = scene->camera->ray(finger);
        const QVector3D at = ray.origin + ray.direction * ((worldPosition().y() - ray.origin.y()) / ray.direction.y());
        const Extent box = visibleBounds(*scene, this);
        const bool isOn = at.x() > box.low.x() && at.x() < box.high.x() && at.z() > box.low.z() && at.z() < box.high.z();
        return isOn && scene->physics.takeableAlong(ray).empty(); // if a part lies there, the finger takes that part
    };
    constexpr float Still = 20; // pixels
    for (const Touch &touch : game->fingers->pointers()) {
        if (touch.phase == Touch::Began && isUnder(touch.position)) m_finger = touch;
        if (!m_finger || touch.id != m_finger->id || !touch.isEndedOrCanceled()) continue;
        const bool isClick = (touch.position - std::exchange(m_finger, {})->position).length() < Still;
        const auto hits = scene->physics.takeableAlong(scene->camera->ray(touch.position));
        const Detail *over = hits.empty() ? nullptr : Detail::looseOwnerOf(hits.front().owner);
        if (touch.phase == Touch::Ended && (isClick || over)) offerRounds(over); // else it has moved the view, or the system has taken it
    }
}

void AmmoSupply::onContact(const Contact &contact)
{
    if (auto *part = qobject_cast<DetailDetachable *>(contact.other); part && part->isOff() && part->takesRounds()) fill(part);
}

// They are for the magazine to which the finger brings them, or else for all that lie loose. One answer is told for all.
void AmmoSupply::offerRounds(const Detail *to)
{
    const auto *over = qobject_cast<const DetailDetachable *>(to);
    bool isFilled = false, isInWeapon = false;
    for (Detail *each : game->details) {
        auto *part = qobject_cast<DetailDetachable *>(each);
        if (!part || !part->takesRounds() || (over && over->takesRounds() && over != part)) continue;
        if (part->isWithin(game->rootDetail)) isInWeapon = true;
        else {
            fill(part);
            isFilled = true;
        }
    }
    if (!isFilled) game->gui->tell(isInWeapon ? Texts::TakeMagazineOut : Texts::FullyLoaded);
}

// The part stays where the user has laid it, unless it covers the ammunition.
void AmmoSupply::fill(DetailDetachable *part)
{
    part->fill();
    if (Footprint(*scene, shapesOn(part)).meets({*scene, shapesOn(this)})) part->layOnTable();
}
