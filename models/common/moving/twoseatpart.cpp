#include "twoseatpart.h"

SCENE_TYPE(TwoSeatPart)
SCENE_TYPE(OtherSeat)

void TwoSeatPart::setUp()
{
    SlidingPart::setUp();
    if (!orInto) return;
    if (!orInto->fittedTo) orInto->fittedTo = fittedTo;
    layWays(orInto->row, orInto->fittedAt, orInto->homeAngles);
}

void TwoSeatPart::resetInPlace()
{
    if (m_isElsewhere) changeSeat();
    if (orInto)
        for (const Stretch *stretch : std::as_const(orInto->row)) stretch->way->hangOn(orInto->fittedTo);
    turnSide(false);
    SlidingPart::resetInPlace();
}

void TwoSeatPart::onMove()
{
    const bool isCarried = m_stage == Off && held;
    if (isCarried && orInto && goesIntoOther()) changeSeat();
    const bool comesOffToEitherSide = m_stage == On && turnsOnLeft.isNull();
    if (isCarried || comesOffToEitherSide) turnSide(game->rootDetail->turnedOver);
    SlidingPart::onMove();
}

// A carried part uses the seat that is nearer on the screen: clearly nearer, or it would keep turning to and fro between the two.
bool TwoSeatPart::goesIntoOther() const
{
    if (!orInto->when()) return m_isElsewhere; // only the first seat is free
    const float away = offsetFromSight(lastWay()->end->worldPosition()).length();
    const float awayFromOther = offsetFromSight(orInto->row.back()->way->end->worldPosition()).length();
    return awayFromOther < 0.7f * away;
}

void TwoSeatPart::changeSeat()
{
    m_isElsewhere = !m_isElsewhere;
    m_stretches.swap(orInto->row);
    std::swap(fittedTo, orInto->fittedTo);
    std::swap(homeAngles, orInto->homeAngles);
    std::swap(handAngles, orInto->handAngles);
    if (held) hangOn(fittedTo);
}

void TwoSeatPart::turnSide(bool left)
{
    if (!isSet(turnsOnLeft) || left == onLeft) return;
    onLeft = left;
    const QVector3D by = left ? turnsOnLeft : -turnsOnLeft;
    homeAngles += by;
    for (Stretch *stretch : std::as_const(m_stretches)) {
        for (Node *end : {static_cast<Node *>(stretch->way), stretch->way->end})
            end->setLocalPosition(end->localPosition() * QVector3D(1, -1, 1)); // to the other side of the weapon
        stretch->turnsFrom += by;
        stretch->turnsTo += by;
    }
}
