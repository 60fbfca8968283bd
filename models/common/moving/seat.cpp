#include "seat.h"

SCENE_TYPE(OtherSeat)

void Seat::layWay(Node *part, float radius) const
{
    QVector3D from = at, turnsFrom = angles;
    for (Stretch *stretch : stretches) {
        if (!isSet(stretch->to)) stretch->to = from;
        if (!isSet(stretch->turnsTo)) stretch->turnsTo = turnsFrom;
        if (stretch->letGo == Stretch::Usual) stretch->letGo = stretch->byItself ? Stretch::Home : Stretch::Stays;
        stretch->turnsFrom = turnsFrom;
        stretch->way = new Way(part);
        stretch->way->from = from;
        stretch->way->to = stretch->to;
        stretch->way->seatRadius = radius;
        from = stretch->to;
        turnsFrom = stretch->turnsTo;
    }
}

void Seat::hangOn(Node *carrier)
{
    holder = carrier;
    for (const Stretch *stretch : stretches) stretch->way->hangOn(carrier);
}
