#include "twoseatpart.h"

SCENE_TYPE(TwoSeatPart)
SCENE_TYPE(OtherSeat)

void TwoSeatPart::setUp()
{
    SlidingPart::setUp();
    if (!orInto) return;
    if (!orInto->fittedTo) orInto->fittedTo = fittedTo;
    layWays(orInto->stretches(), orInto->fittedAt, orInto->homeAngles);
    m_unused = {orInto->stretches(), orInto->fittedTo, orInto->homeAngles, orInto->homeAngles};
}

void TwoSeatPart::resetInPlace()
{
    if (m_isElsewhere) changeSeat();
    for (const Stretch *stretch : std::as_const(m_unused.stretches)) stretch->way->hangOn(m_unused.fittedTo);
    turnSide(false);
    SlidingPart::resetInPlace();
}

void TwoSeatPart::onMove()
{
    const bool isCarried = m_stage == Off && held;
    if (isCarried && orInto && isUnusedNearer()) changeSeat();
    const bool comesOffToEitherSide = m_stage == On && turnsOnLeft.isNull();
    if (isCarried || comesOffToEitherSide) turnSide(game->rootDetail->turnedOver);
    SlidingPart::onMove();
}

// On the screen, from a carried part: clearly nearer than the seat that it uses, or it would keep turning to and fro between the two.
bool TwoSeatPart::isUnusedNearer() const
{
    if (!orInto->fitsWhen()) return m_isElsewhere; // only the first seat is free
    const Node *unused = m_unused.stretches.back()->way->end;
    return offsetFromSight(unused->worldPosition()).length() < 0.7f * offsetFromSight(lastWay()->end->worldPosition()).length();
}

void TwoSeatPart::changeSeat()
{
    m_isElsewhere = !m_isElsewhere;
    std::swap(m_stretches, m_unused.stretches);
    std::swap(fittedTo, m_unused.fittedTo);
    std::swap(homeAngles, m_unused.homeAngles);
    std::swap(handAngles, m_unused.handAngles);
}

void TwoSeatPart::turnSide(bool left)
{
    if (!isSet(turnsOnLeft) || left == m_isOnLeft) return;
    m_isOnLeft = left;
    const QVector3D by = left ? turnsOnLeft : -turnsOnLeft;
    homeAngles += by;
    m_unused.homeAngles += by;
    for (Stretch *stretch : m_stretches + m_unused.stretches) {
        for (Node *end : {static_cast<Node *>(stretch->way), stretch->way->end})
            end->setLocalPosition(end->localPosition() * QVector3D(1, -1, 1)); // to the other side of the weapon
        stretch->turnsFrom += by;
        stretch->turnsTo += by;
    }
}
