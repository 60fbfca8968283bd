// How parts travel and turn.
#include "gamecontroller.h"

float Detail::inPass(float speed, Pace pace) const
{
    return speed * GameController::PassTime * (pace == Slowed ? game->partSpeedScale : 1);
}

// --- on a way ---

void Detail::slideWithFinger(QVector3D angles, const Way *way)
{
    putOnWay(worldPosition() + drawn, way);
    turnToward(angles, turnSpeed, FullSpeed);
}

void Detail::putOnWay(QVector3D place, const Way *way)
{
    if (!way) way = ownWay;
    const QVector3D start = way->worldPosition(), span = way->span();
    const float share = span.isNull() ? 0 : QVector3D::dotProduct(place - start, span) / span.lengthSquared();
    setWorldPosition(share >= 1 ? way->end->worldPosition() : start + span * std::max(0.0f, share)); // exactly: state changes test for it
}

float Detail::shareOn(const Way *way) const { return (worldPosition() - way->worldPosition()).length() / way->span().length(); }

void Detail::setShareOn(const Way *way, float share) { putOnWay(way->worldPosition() + way->span() * share, way); }

void Detail::slideToward(bool toEnd, float speed)
{
    const Node *goal = toEnd ? ownWay->end : ownWay;
    if (!isAt(goal)) putOnWay(worldPosition() + (goal->worldPosition() - worldPosition()).normalized() * inPass(speed, FullSpeed));
}

float Detail::drawnAlong(const Way *way) const
{
    const float moved = QVector3D::dotProduct(drawn, way->span().normalized());
    return std::abs(moved) < 1e-5f ? 0 : moved;
}

// --- on its one way ---

static float degreesBetween(const QQuaternion &a, const QQuaternion &b)
{
    return qRadiansToDegrees(2 * std::acos(std::min(1.0f, std::abs(QQuaternion::dotProduct(a, b)))));
}

float Detail::share() const
{
    if (ownWay) return shareOn(ownWay);
    const QQuaternion home = QQuaternion::fromEulerAngles(homeAngles);
    return degreesBetween(home, localRotation()) / degreesBetween(home, QQuaternion::fromEulerAngles(awayAngles));
}

void Detail::setShare(float share)
{
    const QVector3D turn = awayAngles - homeAngles;
    if (ownWay) setShareOn(ownWay, share);
    else if (turn.length() >= 360) setLocalAngles(homeAngles + turn * share); // screws turn more than once
    else turnBetween(homeAngles, awayAngles, share); // levers take the shorter way, also through 0 degrees
}

bool Detail::isPushButton() const { return fingerWay.isNull() && ownWay && ownWay->isVertical(); }

float Detail::shareDrawn(QVector3D fingerWay) const
{
    return QVector3D::dotProduct(drawnOnWeapon(), fingerWay) / fingerWay.lengthSquared();
}

float Detail::shareDrawn() const
{
    constexpr float Pressed = 5; // 1/s: pressed right in after a fifth of a second
    if (isPushButton()) return inPass(Pressed, FullSpeed);
    if (!fingerWay.isNull()) return shareDrawn(fingerWay);
    if (ownWay) return shareDrawn(ownWay);
    // the finger turns the part fully when it moves as far as the part's far end does, seen from above
    constexpr float Least = 0.1f; // units: shorter movements are too small for a finger
    const auto endAt = [this](QVector3D angles) {
        return hangsOn()->worldRotation().rotatedVector(QQuaternion::fromEulerAngles(angles).rotatedVector(farEnd()));
    };
    const QVector3D sweep = (endAt(awayAngles) - endAt(homeAngles)) * QVector3D(1, 0, 1);
    return QVector3D::dotProduct(drawn, sweep.normalized()) / std::max(Least, sweep.length());
}

// --- between angles ---

void Detail::turnBetween(QVector3D from, QVector3D to, float share)
{
    setLocalRotation(
        QQuaternion::slerp(QQuaternion::fromEulerAngles(from), QQuaternion::fromEulerAngles(to), std::clamp(share, 0.0f, 1.0f)));
}

float Detail::degreesDrawn() const
{
    constexpr float Least = 0.1f; // units: taken nearer to its hinge, the part would spin
    const QVector3D grabbed = onAxes(hangsOn(), grabPoint() - worldPosition()) * QVector3D(1, 0, 1);
    const QVector3D arm = grabbed.length() > Least ? grabbed : localRotation().rotatedVector(farEnd()),
                    ahead = QVector3D::crossProduct({0, 1, 0}, arm).normalized();
    return qRadiansToDegrees(QVector3D::dotProduct(drawnLocally(), ahead) / arm.length());
}

void Detail::turnToward(QVector3D angles, float speed, Pace pace)
{
    const float most = inPass(speed, pace);
    const QQuaternion now = localRotation(), to = QQuaternion::fromEulerAngles(angles);
    if (now == to) return;
    const float angle = degreesBetween(now, to);
    constexpr float Same = 0.2f; // a smaller turn is a rounding error
    if (angle < Same || angle <= most) setLocalAngles(angles);
    else setLocalRotation(QQuaternion::slerp(now, to, most / angle));
}
