#include "magazine.h"

// Releases the magazine when a finger presses it: from homeAngles to endAngles, or along its own way.
class MagazineCatch : public DetailFixed {
    Q_OBJECT
    SCENE_NEIGHBOUR(Magazine *, magazine)
    SCENE_OPTION(bool, drawsOut, false) // the finger that pressed the catch can slide down and draw the magazine out
    SCENE_WHEN(letsGoWhen, true) // pressed, it lets the magazine go while this holds; else a finger must slide down from it
    SCENE_OPTION(float, dropsBy, 0) // fraction of its way by which the magazine comes out; default: as when a finger draws it out
protected:
    void resetInPlace() override { setFraction(0); }
    void onMove() override
    {
        constexpr float Pressed = 0.95f, Down = -0.05f; // fraction of its way; units by which the finger has moved
        Magazine *inWell = qobject_cast<Magazine *>(magazine->stack->feed->well.magazine); // of several that fit
        if (!inWell) inWell = magazine;
        const bool wasPressed = fraction() > Pressed;
        springToward(held, 2);
        const bool isStuck = inWell->isFitted() && !inWell->canLeave();
        if (!held || inWell->isOff() || isStuck) return;
        const bool isJustPressed = fraction() > Pressed && !wasPressed; // once for each press, or a magazine that is put back would rattle
        if (isJustPressed && inWell->isFitted() && letsGoWhen()) inWell->startLeaving(dropsBy);
        if (drawsOut && finger.offset().z() < Down) handFingerTo(inWell);
    }
};

SCENE_TYPE(Magazine)
SCENE_TYPE(MagazineCatch)

Magazine::Magazine()
{
    soundIn = "soundClipIn1";
    soundHome = "soundClipIn2";
    soundUnlock = "soundClipOut1";
    soundOut = "soundClipOut2";
}

QString Magazine::fault() const
{
    if (fallsOutWhen.isGiven() && !outlet) return "it needs an outlet to fall out";
    return feedWay && !isSet(feedWay->then) ? "its feedWay must lead on to the chamber" : SlidingPart::fault();
}

std::vector<Pose> Magazine::ends() const
{
    std::vector<Pose> all = SlidingPart::ends();
    if (game->isFiring()) all.push_back(tablePose());
    return all;
}

void Magazine::onAllBegun()
{
    stack->reload(game->isFiring() ? firingWith : startsWith);
    if (leftOut && game->isAttaching()) vanish();
    if (isFitted()) feedWeapon();
}

void Magazine::fill()
{
    if (!game->isFiring() || !takesRounds()) return;
    stack->reload(stack->capacity);
    if (outlet) layOnTableAnew();
    game->trace(QString("%1: filled, %2 rounds").arg(objectName()).arg(stack->count));
    audio->play("soundReload");
}

// On the table the magazine lies as the weapon does, or flat beside it, even if the half of the weapon that carries it is open.
QQuaternion Magazine::tableRotation() const
{
    if (fittedTo == game->rootDetail) return SlidingPart::tableRotation();
    return game->rootDetail->worldRotation() * QQuaternion::fromEulerAngles(handAngles) *
           QQuaternion::fromEulerAngles(homeAngles).conjugated();
}

// When several magazines fit, the one in the well feeds the weapon.
void Magazine::feedWeapon()
{
    Feed *feed = stack->feed;
    const bool isFedDirectly = qobject_cast<Magazine *>(feed->magazine);
    if (isFedDirectly && !elsewhere()) feed->well = {this, stack, feedWay ? feedWay : feed->feedWay};
}

// The empty clip falls out, and is filled again a second later.
void Magazine::fallOut()
{
    constexpr float Leaps = 1.5f; // units/s: it lands beside the weapon, in sight
    enter(Off, soundOut);
    fallFrom({outlet->worldPosition(), worldRotation()});
    m_body->push(outlet->forward() * Leaps * game->tempo.ofPhysics);
    scene->callLater(this, "refill", 1, [this] {
        if (m_stage == Off && !held) fill();
    });
}
#include "magazine.moc"
