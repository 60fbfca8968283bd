#include "ammosupply.h"
#include "refillable.h"
#include "core/game.h"
#include "engine/footprint.h"
#include "engine/visiblebounds.h"

SCENE_TYPE(AmmoSupply)

void AmmoSupply::onSceneStart()
{
    game->addAmmunition(this);
    connect(game, &Game::begins, this, &AmmoSupply::begin);
    connect(game, &Game::bringsRounds, this, &AmmoSupply::bringRounds);
}

static bool takesRounds(Node *part)
{
    const auto *holder = dynamic_cast<const Refillable *>(part);
    return holder && holder->takesRounds();
}

void AmmoSupply::begin()
{
    visible = game->isFiring();
    m_body = visible ? scene->physics.addBody(this, 1, true) : nullptr;
}

void AmmoSupply::bringRounds(Detail *to, bool isClick)
{
    QList<SlidingPart *> takers = scene->all<SlidingPart>();
    takers.removeIf([](SlidingPart *part) { return !takesRounds(part); });
    auto *taker = qobject_cast<SlidingPart *>(to);
    const bool isForOne = takers.contains(taker);
    const bool isForNone = !isClick && !isForOne && !(to && to->isOff());
    if (isForNone) return;
    if (isForOne) takers = {taker};
    game->tell(takers.isEmpty() ? Texts::FullyLoaded : Texts::TakeMagazineOut);
    takers.removeIf([](const SlidingPart *part) { return !part->isLoose(); }); // but still in the weapon, or in a part of it
    for (SlidingPart *part : std::as_const(takers)) fill(part); // which tells that it is full, instead
}

void AmmoSupply::onContact(const Contact &contact)
{
    if (auto *part = qobject_cast<SlidingPart *>(contact.other); part && part->isOff() && takesRounds(part)) fill(part);
}

// The part stays where the user has laid it, unless it covers the ammunition.
void AmmoSupply::fill(SlidingPart *part)
{
    dynamic_cast<Refillable *>(part)->fill();
    game->tell(Texts::FullyLoaded);
    if (Footprint(*scene, shapesOn(part)).meets({*scene, shapesOn(this)})) part->layOnTableAnew();
}
