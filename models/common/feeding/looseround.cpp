#include "looseround.h"
#include "engine/report.h"
#include "feed.h"

SCENE_TYPE(LooseRound)
SCENE_TYPE(RoundsBeside)

// How well this one can be shown as the round or case that comes out of the weapon: 0 not at all .. 4.
int LooseRound::usefulness(bool asCase) const
{
    if (spare && !visible) return 4;
    if (asCase) return 0; // a case is always a spare one
    if (!visible) return 3; // it has been loaded
    if (held || !isOff()) return 0;
    return isFired() ? 2 : 1; // it lies on the table: rather a case goes from there than a whole round
}

LooseRound *LooseRound::nextOut(const Scene &scene, bool isFired)
{
    QList<LooseRound *> rounds = scene.all<LooseRound>();
    std::ranges::reverse(rounds); // of several equal ones the last is taken
    const auto best = std::ranges::max_element(rounds, {}, [=](const LooseRound *each) { return each->usefulness(isFired); });
    return best != rounds.end() && (*best)->usefulness(isFired) > 0 ? *best : nullptr;
}

void LooseRound::setUp()
{
    TwoSeatPart::setUp();
    stack->looseRounds += this;
    if (otherStack) otherStack->looseRounds += this;
    m_round = scene->create<Round>(game->round, this);
    m_round->lendTo(this);
}

void LooseRound::layOnTable()
{
    m_round->show(false);
    TwoSeatPart::layOnTable(); // which hides it again where none is loaded
    if (spare) vanish();
}

void LooseRound::onMove()
{
    if (!visible && !spare && stack->isRestocked && game->isFiring()) layOnTable(); // loaded into either stack, it is back
    if (!visible) return;
    SlidingPart::onMove(); // not TwoSeatPart's, which chooses the nearer seat: onCheckState and onLetGo try both
    if (!isOff()) target()->feed->giveBack(); // what the bolt has begun to push stands in its way
}

void LooseRound::onCheckState()
{
    const bool wasOff = isOff();
    TwoSeatPart::onCheckState();
    if (!orInto || !wasOff || !isOff()) return;
    changeSeat(); // it may go into the other one
    TwoSeatPart::onCheckState();
    if (isOff() && m_isElsewhere) changeSeat(); // a loose round is always in its first seat, so that its states have the names of that one
}

// Let go over either seat, the round goes in there.
void LooseRound::onLetGo()
{
    const bool isBrought = finger.tookLoose && (!isOff() || isOverWay());
    if (isBrought && stack->full() && game->isFiring()) game->tell(Texts::FullyLoaded);
    if (isOff() && orInto && !(isOverWay() && canFit())) changeSeat();
    TwoSeatPart::onLetGo();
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
    m_round->show(isFired);
    startLeaving();
}

void LooseRound::comeOut(const Node *port, bool isFired)
{
    m_round->show(isFired);
    constexpr float Clear = 0.25f; // units: this far outside the port, or it would fall back inside
    setWorldPose({port->worldPosition(), game->rootDetail->worldRotation()});
    glide(); // moves it smoothly, or it would visibly leap in slow motion
    const QVector3D outside = port->worldPosition() + port->forward() * Clear;
    fallFrom({{outside.x(), std::max(port->worldPosition().y(), Clear), outside.z()}, worldRotation()}); // and above the table
}

void RoundsBeside::onSceneStart()
{
    if (!scene->find<Game>()->parts.all.isEmpty()) report(this, "its rounds are parts, and so it stands before the Game");
    for (int i = 0; i < count; ++i) {
        auto *made = scene->create<LooseRound>(round, this);
        made->setObjectName(QString("round%1").arg(i + 1));
        made->spare = i >= laid;
        made->tableAt = made->spare ? first : first + next * float(i);
    }
}
