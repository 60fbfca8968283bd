#include "seat.h"

SCENE_TYPE(OtherSeat)

void Seat::layWay(Node *part, float radius) const
{
    QVector3D from = at, turnsFrom = angles;
    for (Stretch *stretch : stretches) {
        if (!isSet(stretch->to)) stretch->to = from;
        if (!isSet(stretch->turnsTo)) stretch->turnsTo = turnsFrom;
        stretch->turnsFrom = turnsFrom;
        stretch->way = new Way(part);
        stretch->way->from = from;
        stretch->way->to = stretch->to;
        stretch->way->seatRadius = radius;
        from = stretch->to;
        turnsFrom = stretch->turnsTo;
    }
}

void Seat::hangOn(Node *newHolder)
{
    holder = newHolder;
    for (const Stretch *stretch : stretches) stretch->way->hangOn(holder);
}
