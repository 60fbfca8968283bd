#include "looseround.h"
#include "engine/report.h"
#include "core/guicontroller.h"
#include "feed.h"

SCENE_TYPE(LooseRound)
SCENE_TYPE(RoundsBeside)

// For what comes out of the weapon, 0 .. 4: best a hidden spare round, then one that has been loaded. For a whole round, what lies about
// can be used, too: rather a case.
int LooseRound::usefulness(bool asCase) const
{
    if (spare && !visible) return 4;
    if (asCase) return 0;
    if (!visible) return 3;
    if (held || !isOff()) return 0;
    return isFired() ? 2 : 1;
}

LooseRound *LooseRound::nextOut(const Scene &scene, bool isFired)
{
    LooseRound *best = nullptr;
    for (LooseRound *round : scene.all<LooseRound>())
        if (round->usefulness(isFired) >= (best ? best->usefulness(isFired) : 1)) best = round;
    return best;
}

void LooseRound::setUp()
{
    TwoSeatPart::setUp();
    m_round = scene->create<Round>(game->round, this);
    m_round->lendTo(this);
}

void LooseRound::show(bool isFired)
{
    visible = true;
    m_round->show(isFired);
    soundFallDown = isFired ? "audioFallDownShell" : "audioFallDownBullet";
}

void LooseRound::layOnTable()
{
    TwoSeatPart::layOnTable();
    m_round->show(false);
    if (spare) vanish();
}

void LooseRound::onMove()
{
    if (!visible && !spare && stack->isRestocked && game->isFiring()) layOnTable(); // whichever seat it has gone into
    if (!visible) return;
    SlidingPart::onMove(); // not the one that chooses a seat: onCheckState and onTouchUp try both
    if (!isOff()) target()->feed->giveBack(); // it needs the place
}

void LooseRound::onCheckState()
{
    const bool wasIn = !isOff();
    TwoSeatPart::onCheckState();
    if (wasIn || !isOff() || !orInto) return;
    changeSeat();
    TwoSeatPart::onCheckState();
    if (isOff() && m_isElsewhere) changeSeat(); // a loose round is always in its first seat, so that its states have the names of that one
}

// Let go over either seat, the round goes in there.
void LooseRound::onTouchUp()
{
    if (game->isFiring() && stack->full() && isTakenLoose() && (!isOff() || isOverWay())) game->gui->tell(Texts::FullyLoaded);
    if (isOff() && orInto && !(isOverWay() && canFit())) changeSeat();
    TwoSeatPart::onTouchUp();
    if (isOff() && m_isElsewhere) changeSeat();
}

void LooseRound::onFitted()
{
    vanish();
    target()->takeIn(isFired());
}

void LooseRound::rise(const TopLoadedStack *from, bool isFired)
{
    if (target() != from) changeSeat();
    show(isFired);
    startLeaving();
}

void LooseRound::comeOut(const Node *port, bool isFired)
{
    show(isFired);
    constexpr float Clear = 0.25f; // units: this far outside the port, or it would fall back inside
    const QVector3D outward = port->forward(), place = port->worldPosition();
    setWorldPose({place, game->rootDetail->worldRotation()});
    glide(); // moves it smoothly, or it would visibly leap in slow motion
    fallFrom({{place.x() + outward.x() * Clear, std::max(place.y(), Clear), place.z() + outward.z() * Clear}, worldRotation()});
}

void RoundsBeside::onSceneStart()
{
    if (!scene->find<GameController>()->parts.all.isEmpty())
        report(this, "its rounds are parts, and so it stands before the GameController");
    for (int i = 0; i < count; ++i) {
        auto *made = scene->create<LooseRound>(round, this);
        made->setObjectName(QString("round%1").arg(i + 1));
        made->spare = i >= laid;
        made->tableAt = made->spare ? first : first + next * float(i);
    }
}
