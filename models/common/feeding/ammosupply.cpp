#include "ammosupply.h"
#include "core/guicontroller.h"
#include "engine/footprint.h"
#include "engine/visiblebounds.h"

SCENE_TYPE(AmmoSupply)

void AmmoSupply::onSceneStart()
{
    game->ammunition = this;
    connect(game, &GameController::begins, this, &AmmoSupply::begin);
}

void AmmoSupply::begin()
{
    visible = game->isFiring();
    m_finger.reset(); // lifted meanwhile, it is not seen
    m_body = visible ? scene->physics.addBody(this, 1, true) : nullptr;
}

bool AmmoSupply::isUnder(QVector2D finger) const
{
    const QVector3D at = game->fingers->placeUnder(finger);
    const Extent box = visibleBounds(*scene, this);
    const bool isOn = at.x() > box.low.x() && at.x() < box.high.x() && at.z() > box.low.z() && at.z() < box.high.z();
    return isOn && !game->fingers->partUnder(finger).part; // if a part lies there, the finger takes that part
}

void AmmoSupply::onFrame()
{
    if (!m_body || !game->isRunning()) return;
    for (const Touch &touch : game->fingers->pointers()) {
        // a second finger that comes down elsewhere replaces the first: together they zoom, or it takes a part
        if (touch.phase == Touch::Began) m_finger = isUnder(touch.position) ? std::optional(touch) : std::nullopt;
        if (!m_finger || touch.id != m_finger->id || !touch.isEndedOrCanceled()) continue;
        if (touch.phase == Touch::Ended) bringRounds(m_finger->position, touch.position);
        m_finger.reset();
    }
}

void AmmoSupply::bringRounds(QVector2D from, QVector2D to)
{
    constexpr float Still = 20; // pixels
    const bool isClick = (to - from).length() < Still;
    Detail *over = game->fingers->partUnder(to).part;
    auto *taker = qobject_cast<SlidingPart *>(over);
    const bool isBrought = (over && over->isOff()) || (taker && taker->takesRounds()); // else the finger has moved the view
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
    game->gui->tell(takers.isEmpty() ? Texts::FullyLoaded : Texts::TakeMagazineOut);
    // not what is still in the weapon. What a hand carries hangs on that, too, but has a body
    takers.removeIf([this](const SlidingPart *part) { return part->isWithin(game->rootDetail) && !part->body(); });
    for (SlidingPart *part : std::as_const(takers)) fill(part); // which tells that it is full, instead
}

// The part stays where the user has laid it, unless it covers the ammunition.
void AmmoSupply::fill(SlidingPart *part)
{
    part->fill();
    game->gui->tell(Texts::FullyLoaded);
    if (Footprint(*scene, shapesOn(part)).meets({*scene, shapesOn(this)})) part->layOnTableAnew();
}
