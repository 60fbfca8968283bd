// How parts travel and turn. Each call makes the step of one update pass.
#include "gamecontroller.h"

static bool agree(QQuaternion a, QQuaternion b) { return std::abs(QQuaternion::dotProduct(a, b)) > 0.999999f; }

static QQuaternion turned(QQuaternion from, QQuaternion to, float degrees)
{
    const float dot = std::min(1.0f, std::abs(QQuaternion::dotProduct(from, to)));
    const float angle = 2 * std::acos(dot) * 180 / float(M_PI);
    return agree(from, to) || angle <= degrees ? to : QQuaternion::slerp(from, to, degrees / angle);
}

Bounds::Bounds(const Node *bounds) : isOwn(false)
{
    if (!bounds)
        return;
    if (!bounds->childNodes().isEmpty())
        from = bounds, to = bounds->childNodes()[0];
    else
        box = qobject_cast<const Box *>(bounds);
}

// --- along bounds ---

void DetailController::keepInBounds(const Bounds &given)
{
    const Bounds bounds = orOwn(given);
    if (bounds.box)
        return setWorldPosition(bounds.box->nearest(worldPosition()));
    if (!bounds.to)
        return;
    const QVector3D start = bounds.start(), way = bounds.way();
    const float length = way.length();
    const QVector3D ahead = length > 0.00001f ? way / length : QVector3D();
    const float along = std::clamp(QVector3D::dotProduct(worldPosition() - start, ahead), 0.0f, length);
    setWorldPosition(along == length ? bounds.to->worldPosition() : start + ahead * along); // whoever arrives is exactly there
}

float DetailController::getInCurrentBoundsPercentPosition(const Bounds &given) const
{
    const Bounds bounds = orOwn(given);
    return (worldPosition() - bounds.start()).length() / bounds.way().length();
}

void DetailController::setInCurrentBoundsPercentPosition(float percent, const Bounds &given)
{
    const Bounds bounds = orOwn(given);
    if (!bounds.to)
        return;
    setWorldPosition(bounds.start() + bounds.way() * percent);
    keepInBounds(bounds);
}

void DetailController::Move(QVector3D toMove, Turn to, const Bounds &bounds)
{
    setWorldPosition(toMove); // the finger, not the part, sets the pace
    if (const QQuaternion next = turned(localRotation(), to, turnSpeed * StepTime); next != localRotation())
        setLocalRotation(next);
    keepInBounds(bounds);
}

// The part rides on the finger's plane, under the finger as the camera sees it.
void DetailController::freeMove(Turn to, const Bounds &bounds)
{
    const Ray ray = scene->camera->rayThrough(fingerWas - (grabPoint() - worldPosition()));
    float distance = ray.direction.y() == 0 ? 0 : (m_dragHeight - ray.origin.y()) / ray.direction.y();
    if (distance < 0)
        distance = 10;
    Move(ray.origin + ray.direction * distance, to, bounds);
}

void DetailController::deltaMove(Turn to, const Bounds &bounds)
{
    Move(worldPosition() + QVector3D(moveDelta.x(), 0, moveDelta.z()), to, bounds);
}

void DetailController::springMove(QVector3D springForce, Turn to, const Bounds &bounds)
{
    moveDelta = springForce;
    Move(worldPosition() + springForce, to, bounds);
}

void DetailController::slide(bool toEnd, float speed)
{
    const Node *goal = toEnd ? track->childNodes()[0] : track;
    if (!isAt(goal)) springMoveKeepingAngles((goal->worldPosition() - worldPosition()).normalized() * speed * StepTime);
}

float DetailController::along(const Node *path) const
{
    const float way = QVector3D::dotProduct(moveDelta, Bounds(path).way().normalized());
    return std::abs(way) < 1e-5f ? 0 : way;
}

// --- on its one way ---

void DetailController::goTo(float share)
{
    const QVector3D turn = toAngle - fromAngle;
    if (slides()) setInCurrentBoundsPercentPosition(share);
    else if (turn.length() >= 360) setLocalAngles(fromAngle + turn * share); // screws: the whole way round
    else setFromToAnglePercentRotation(share);                              // levers: the shorter one, also past 0
}

float DetailController::taken()
{
    if (!drag.isNull()) return QVector3D::dotProduct(getLocalMoveDirection(game->rootDetail), drag) / drag.lengthSquared();
    return slides() ? shareAlong(track) : swept(moveDelta);
}

float DetailController::swept(QVector3D moved)
{
    QVector3D hinge;
    float swing = 0;
    (QQuaternion::fromEulerAngles(toAngle) * QQuaternion::fromEulerAngles(fromAngle).conjugated()).getAxisAndAngle(&hinge, &swing);
    if (swing > 180) hinge = -hinge, swing = 360 - swing;
    const QQuaternion axes = parentNode()->worldRotation();
    if (std::abs(axes.rotatedVector(hinge).y()) < 0.5f) { // it swings toward the eye and away from it: from end to end counts what is seen
        QVector3D seen = axes.rotatedVector(QQuaternion::fromEulerAngles(toAngle).rotatedVector(middle()) - QQuaternion::fromEulerAngles(fromAngle).rotatedVector(middle()));
        seen.setY(0);
        QVector3D along = axes.rotatedVector(hinge);
        along.setY(0);
        seen -= along.normalized() * QVector3D::dotProduct(seen, along.normalized()); // who pulls along the hinge does not turn it
        return QVector3D::dotProduct(moved, seen) / std::max(0.01f, seen.lengthSquared());
    }
    const QVector3D arm = localRotation().rotatedVector(middle()) * 2;
    if (arm.length() < 0.01f) return 0; // it hangs on its hinge by its middle
    const QVector3D way = axes.conjugated().rotatedVector(moved);
    return QVector3D::dotProduct(way, QVector3D::crossProduct(hinge, arm).normalized()) / arm.length() * 180 / float(M_PI) / swing;
}

// --- between angles ---

// Folded once at each end: turned a little too far reads as a little short of it.
float DetailController::getFromToAnglePercentRotation(int axis, QVector3D from, QVector3D to) const
{
    if (to[axis] == from[axis])
        return 0;
    const float percent = (localAngles()[axis] - from[axis]) / (to[axis] - from[axis]);
    return std::abs(percent > 1 ? 2 - percent : percent);
}

void DetailController::setFromToAnglePercentRotation(int axis, float percent)
{
    QVector3D angles = fromAngle;
    angles[axis] += (toAngle[axis] - fromAngle[axis]) * percent;
    setLocalAngles(angles);
}

void DetailController::setFromToAnglePercentRotation(QVector3D from, QVector3D to, float percent)
{
    setLocalRotation(QQuaternion::slerp(QQuaternion::fromEulerAngles(from), QQuaternion::fromEulerAngles(to), std::clamp(percent, 0.0f, 1.0f)));
}

// The whole arm counts, not the touched point: a lever taken by its short end still goes with the finger. Not so what is held
// far beyond its hinge, by a muzzle that goes down as the rear rises.
float DetailController::pullRound()
{
    constexpr float Far = 0.25f; // units
    QVector3D arm = localRotation().rotatedVector(middle()) * 2;
    if (!handed && QVector3D::dotProduct(getLocalRelativePosition(grabPoint(), worldPosition()), arm) < -Far * arm.length()) arm = -arm; // whoever took another part goes that one's way
    const QVector3D way = QVector3D::crossProduct({0, 1, 0}, arm).normalized();
    return QVector3D::dotProduct(getLocalMoveDirection(), way) / arm.length() * 180 / float(M_PI);
}

void DetailController::SpringRotate(float rotateSpeed, QVector3D to_angle)
{
    const QQuaternion to = QQuaternion::fromEulerAngles(to_angle);
    if (QQuaternion::dotProduct(localRotation(), to) > 0.999999f)
        return;
    const QQuaternion next = turned(localRotation(), to, rotateSpeed);
    if (next == to)
        setLocalAngles(to_angle);
    else
        setLocalRotation(next);
}
