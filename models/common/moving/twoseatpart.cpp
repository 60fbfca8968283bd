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

// A carried part uses the seat that is nearer on the screen: clearly nearer, or it would keep turning to and fro between the two.
void TwoSeatPart::onMove()
{
    if (orInto && m_stage == Off && held) {
        constexpr float Nearer = 0.7f;
        const auto far = [this](const QList<Stretch *> &row) { return offsetFromSight(row.back()->way->end->worldPosition()).length(); };
        const bool isOtherNearer = far(orInto->row) < Nearer * far(m_stretches);
        if (m_isElsewhere ? isOtherNearer || !orInto->when() : isOtherNearer && orInto->when()) changeSeat();
    }
    if (m_stage == Off ? held : m_stage == On && turnsOnLeft.isNull()) turnSide(game->rootDetail->turnedOver);
    SlidingPart::onMove();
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
    if (!isSet(turnsOnLeft) || std::exchange(onLeft, left) == left) return;
    const QVector3D by = left ? turnsOnLeft : -turnsOnLeft;
    homeAngles += by;
    for (Stretch *stretch : std::as_const(m_stretches)) {
        for (Node *end : {static_cast<Node *>(stretch->way), stretch->way->end})
            end->setLocalPosition(end->localPosition() * QVector3D(1, -1, 1));
        stretch->turnsFrom += by;
        stretch->turnsTo += by;
    }
}
