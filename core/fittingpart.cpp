#include "fittingpart.h"

// --- its seats ---

void FittingPart::onRead()
{
    DetailDetachable::onRead();
    const auto stretchesIn = [](const Node *seat) { return seat->findChildren<Stretch *>(Qt::FindDirectChildrenOnly); };
    m_seats = {{fittedAt, homeAngles, handAngles, fittedTo, fitsWhen, stretchesIn(this)}};
    for (const OtherSeat *other : findChildren<OtherSeat *>(Qt::FindDirectChildrenOnly))
        m_seats.push_back({other->fittedAt, other->homeAngles, other->homeAngles, other->fittedTo ? other->fittedTo : fittedTo,
                           other->fitsWhen, stretchesIn(other), m_seats.back().stretchesBefore + int(m_seats.back().stretches.size())});
    m_seat = &m_seats.front();
}

QString FittingPart::fault() const
{
    for (const Seat &seat : m_seats) {
        if (seat.stretches.isEmpty()) return "it needs a Stretch on which to come off";
        for (const Stretch *each : seat.stretches)
            if (QStringList{"Off", "On", "Between"}.contains(each->name)) return "no Stretch can be called " + each->name;
        if (const QString fault = faultOfHolder(seat.holder); !fault.isEmpty()) return fault;
    }
    return {};
}

QString FittingPart::stateName(int state) const
{
    for (const Seat &seat : m_seats)
        if (const Stretch *stretch = seat.stretches.value(state - seat.stretchesBefore - 1)) return stretch->name;
    return DetailDetachable::stateName(state);
}

int FittingPart::stageCalled(const QString &name) const
{
    const auto found = std::ranges::find(stretches(), name, &Stretch::name);
    return found == stretches().end() ? On : int(found - stretches().begin()) + 1;
}

void FittingPart::setUp()
{
    DetailDetachable::setUp();
    for (const Seat &seat : m_seats) seat.layWay(this, seatRadius);
}

void FittingPart::resetInPlace()
{
    for (Seat &seat : m_seats) seat.hangOn(seat.holder);
    m_seat = &m_seats.front();
    lieOnSide(false);
    m_turned = {};
    DetailDetachable::resetInPlace();
}

std::vector<Pose> FittingPart::ends() const
{
    std::vector<Pose> all;
    for (const Stretch *stretch : stretches())
        all.push_back({stretch->way->end->worldPosition(), holder()->worldRotation() * QQuaternion::fromEulerAngles(stretch->turnsTo)});
    return all;
}

void FittingPart::lieOnSide(bool left)
{
    if (!isSet(turnsOnLeft) || left == m_isOnLeft) return;
    m_isOnLeft = left;
    m_turned = left ? turnsOnLeft : QVector3D();
    for (const Seat &seat : m_seats)
        for (const Stretch *stretch : seat.stretches)
            for (Node *end : {static_cast<Node *>(stretch->way), stretch->way->end})
                end->setLocalPosition(end->localPosition() * QVector3D(1, -1, 1));
}

// --- brought by a finger ---

// The carried part turns to the nearest of the seats into which it can go, as the camera sees them.
void FittingPart::chooseSeat()
{
    constexpr float Clearly = 0.7f; // nearer than the last one, or it would keep turning to and fro between the two
    const auto distanceTo = [this](const Seat &seat) { return offsetFromSight(seat.lastWay()->end->worldPosition()).length(); };
    if (!canFit(*m_seat)) m_seat = &m_seats.front();
    for (const Seat &seat : m_seats)
        if (canFit(seat) && distanceTo(seat) < Clearly * distanceTo(*m_seat)) m_seat = &seat;
}

float FittingPart::drawnOn(const Stretch &on) const
{
    constexpr float Least = 1e-4f; // units: a shorter length is only a rounding error
    const Finger &finger = drawingFinger();
    if (!on.fingerWay.isNull()) return finger.fractionDrawn(on.fingerWay);
    const float length = on.way->span().length();
    const float turn = on.turnsTo.y() - on.turnsFrom.y(); // degrees
    const float arc = qDegreesToRadians(std::abs(turn)) * middle().length(); // along which the turn takes its middle
    if (arc > length) return finger.degreesDrawn() / turn;
    return length > Least ? finger.drawnAlong(on.way) / length : 0;
}

// The finger carries the loose part over the seat and moves it inward, which it need not for a part that goes on from above.
bool FittingPart::isBroughtTo(const Seat &seat) const
{
    const Way &way = *seat.lastWay();
    const bool isMovedInward = way.isVertical() || drawnOn(*seat.stretches.back()) < 0;
    return isMovedInward && findsSeat(way.end->worldPosition(), way.seatRadius, -way.span());
}

// Of several, one into which it can go.
const Seat *FittingPart::seatBelow() const
{
    const Seat *below = nullptr;
    for (const Seat &seat : m_seats)
        if (isOverWay(seat) && (!below || canFit(seat))) below = &seat;
    return below;
}

bool FittingPart::isOverWay(const Seat &seat) const
{
    for (const Stretch *on : seat.stretches)
        if (isOver(on->way, on->turnsFrom, on->turnsTo)) return true;
    // A pin that lies loose over its hole goes in as it is pressed, without being moved.
    const Way &last = *seat.lastWay();
    return last.isVertical() && finger.tookLoose && offsetFromSight(last.end->worldPosition()).length() < last.seatRadius;
}

bool FittingPart::isOver(const Way *way, QVector3D from, QVector3D to) const
{
    const QVector3D toMiddle = worldMiddle() - worldPosition(); // what one sees of the part is compared, not its origin
    for (const float fraction : {0.f, 0.25f, 0.5f, 0.75f, 1.f}) {
        const QQuaternion rotation = way->hangsOn()->worldRotation() * QQuaternion::fromEulerAngles(from + (to - from) * fraction);
        const Pose there{way->worldPosition() + way->span() * fraction, rotation};
        if (findsSeat(there * middle() - toMiddle, way->seatRadius)) return true;
    }
    return false;
}
