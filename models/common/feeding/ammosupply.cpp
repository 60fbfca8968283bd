#include "ammosupply.h"
#include "core/game.h"
#include "engine/footprint.h"
#include "engine/visiblebounds.h"

SCENE_TYPE(AmmoSupply)

void AmmoSupply::onSceneStart()
{
    game->ammunition = this;
    connect(game, &Game::begins, this, &AmmoSupply::begin);
    connect(game, &Game::bringsRounds, this, &AmmoSupply::bringRounds);
}

void AmmoSupply::begin()
{
    visible = game->isFiring();
    m_body = visible ? scene->physics.addBody(this, 1, true) : nullptr;
}

void AmmoSupply::bringRounds(Detail *to, bool isClick)
{
    auto *taker = qobject_cast<SlidingPart *>(to);
    const bool isBrought = (to && to->isOff()) || (taker && taker->takesRounds()); // else the finger has moved the view
    if (isClick || isBrought) offerRounds(taker);
}

void AmmoSupply::onContact(const Contact &contact)
{
    if (auto *part = qobject_cast<SlidingPart *>(contact.other); part && part->isOff() && part->takesRounds()) fill(part);
}

// They are for the magazine to which the finger brings them, or else for all that lie loose.
void AmmoSupply::offerRounds(SlidingPart *to)
{
    QList<SlidingPart *> takers = scene->all<SlidingPart>();
    takers.removeIf([](const SlidingPart *part) { return !part->takesRounds(); });
    if (takers.contains(to)) takers = {to};
    game->tell(takers.isEmpty() ? Texts::FullyLoaded : Texts::TakeMagazineOut);
    // not what is still in the weapon. What a hand carries hangs on that, too, but has a body
    takers.removeIf([this](const SlidingPart *part) { return part->isWithin(game->rootDetail) && !part->body(); });
    for (SlidingPart *part : std::as_const(takers)) fill(part); // which tells that it is full, instead
}

// The part stays where the user has laid it, unless it covers the ammunition.
void AmmoSupply::fill(SlidingPart *part)
{
    part->fill();
    game->tell(Texts::FullyLoaded);
    if (Footprint(*scene, shapesOn(part)).meets({*scene, shapesOn(this)})) part->layOnTableAnew();
}
