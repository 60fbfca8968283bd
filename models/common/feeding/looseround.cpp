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
    SlidingPart::setUp();
    stack->looseRounds += this;
    if (otherStack) otherStack->looseRounds += this;
    m_round = scene->create<Round>(game->round, this);
    m_round->lendTo(this);
}

void LooseRound::layOnTable()
{
    m_round->show(false);
    SlidingPart::layOnTable(); // which hides it again where none is loaded
    if (spare) vanish();
}

void LooseRound::onMove()
{
    if (!visible && !spare && stack->isRestocked && game->isFiring()) layOnTable(); // loaded into either stack, it is back
    if (!visible) return;
    SlidingPart::onMove();
    if (!isOff()) target()->feed->giveBack(); // what the bolt has begun to push stands in its way
}

bool LooseRound::canFit(const Seat &seat) const
{
    const TopLoadedStack *into = behind(seat);
    if (!into || (isFired() && !takesCases) || (!game->isFiring() && !anytime)) return false;
    const bool isDoorDown = into == otherStack && seat.lastWay()->span().y() < -0.1f; // the port is in the side that lies down
    return into->letsRoundIn() && !into->isUnderClip() && !isDoorDown;
}

void LooseRound::onLetGo()
{
    const bool isBrought = finger.tookLoose && (!isOff() || isOverWay(m_seats.front()));
    if (isBrought && stack->full() && game->isFiring()) game->tell(Texts::FullyLoaded);
    SlidingPart::onLetGo();
}

void LooseRound::onFitted()
{
    vanish();
    target()->takeIn(isFired());
}

void LooseRound::rise(const TopLoadedStack *from, bool isFired)
{
    m_seat = from == stack ? &m_seats.front() : &m_seats.back();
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
