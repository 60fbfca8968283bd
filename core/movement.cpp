// How parts travel and turn. Each call makes the step of one update pass.
#include "gamecontroller.h"

float DetailController::inPass(float speed, Mover mover) const
{
    return speed * GameController::PassTime * (mover == Hand ? 1 : game->TimeScale);
}

// --- along bounds ---

void DetailController::Move(QVector3D place, const Bounds &given)
{
    const Bounds bounds = orOwn(given);
    const QVector3D start = bounds.start(), way = bounds.way();
    const float share = way.isNull() ? 0 : std::clamp(QVector3D::dotProduct(place - start, way) / way.lengthSquared(), 0.0f, 1.0f);
    if (const auto *box = qobject_cast<const Box *>(bounds.from)) place = box->nearest(place);
    else if (bounds.to())
        place = share == 1 ? bounds.to()->worldPosition() : start + way * share; // exactly: phase changes test for the end point
    setWorldPosition(place);
}

float DetailController::getInCurrentBoundsPercentPosition(const Bounds &given) const
{
    const Bounds bounds = orOwn(given);
    return (worldPosition() - bounds.start()).length() / bounds.way().length();
}

void DetailController::setInCurrentBoundsPercentPosition(float percent, const Bounds &given)
{
    const Bounds bounds = orOwn(given);
    Move(bounds.start() + bounds.way() * percent, bounds);
}

// Loose parts are carried at a fixed height, where the camera sees them under the finger.
QVector3D DetailController::underFinger() const
{
    const Ray ray = scene->camera->rayThrough(touch_current - (grabPoint() - worldPosition()));
    const float height = touchFingerIndex == 2 ? onTouchYDelta2 : onTouchYDelta1,
                distance = ray.direction.y() == 0 ? 0 : (height - ray.origin.y()) / ray.direction.y();
    return ray.origin + ray.direction * (distance < 0 ? 10 : distance);
}

void DetailController::freeMove(QVector3D to)
{
    Move(underFinger());
    SpringRotate(inPass(turnSpeed, Hand), to);
}

void DetailController::deltaMove(QVector3D to, const Bounds &bounds)
{
    Move(worldPosition() + moveDelta * QVector3D(1, 0, 1), bounds);
    SpringRotate(inPass(turnSpeed, Hand), to);
}

void DetailController::springMove(QVector3D springForce, const Bounds &bounds)
{
    moveDelta = springForce;
    Move(worldPosition() + springForce, bounds);
}

void DetailController::slide(bool toEnd, float speed)
{
    const Node *goal = toEnd ? moveBoundsObj->childNodes()[0] : moveBoundsObj;
    if (!isAt(goal)) springMove((goal->worldPosition() - worldPosition()).normalized() * inPass(speed, Hand));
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
    else if (turn.length() >= 360) setLocalAngles(fromAngle + turn * share); // screws turn more than once
    else setFromToAnglePercentRotation(fromAngle, toAngle, share); // levers take the shorter way, also through 0 degrees
}

bool DetailController::isPressed() const
{
    const QVector3D way = slides() ? Bounds(moveBoundsObj).way() : QVector3D();
    return drag.isNull() && std::abs(way.y()) > 0.9f * way.length();
}

float DetailController::shareDrawn()
{
    constexpr float Pressed = 5; // 1/s: pressed right in after a fifth of a second
    if (isPressed()) return inPass(Pressed, Hand);
    if (!drag.isNull()) return QVector3D::dotProduct(getLocalMoveDirection(game->rootDetail), drag) / drag.lengthSquared();
    return slides() ? shareAlong(moveBoundsObj) : swept(moveDelta);
}

// The finger turns the part fully when it moves as far as the part's middle does, seen from above.
float DetailController::swept(QVector3D moved)
{
    constexpr float Least = 0.1f; // units: shorter movements are too small for a finger
    const auto farEnd = [this](QVector3D angles) {
        return parentNode()->worldRotation().rotatedVector(QQuaternion::fromEulerAngles(angles).rotatedVector(middle() * 2));
    };
    const QVector3D way = (farEnd(toAngle) - farEnd(fromAngle)) * QVector3D(1, 0, 1);
    return QVector3D::dotProduct(moved, way.normalized()) / std::max(Least, way.length());
}

// --- between angles ---

// A little beyond an end reads as a little before it.
float DetailController::getFromToAnglePercentRotation(int axis) const
{
    const float way = toAngle[axis] - fromAngle[axis], percent = way == 0 ? 0 : (localAngles()[axis] - fromAngle[axis]) / way;
    return std::abs(percent > 1 ? 2 - percent : percent);
}

void DetailController::setFromToAnglePercentRotation(QVector3D from, QVector3D to, float percent)
{
    setLocalRotation(
        QQuaternion::slerp(QQuaternion::fromEulerAngles(from), QQuaternion::fromEulerAngles(to), std::clamp(percent, 0.0f, 1.0f)));
}

float DetailController::pullRound()
{
    constexpr float Least = 0.1f; // units: taken nearer to its hinge, the part would spin
    const QVector3D grip = getLocalRelativePosition(grabPoint(), worldPosition()) * QVector3D(1, 0, 1);
    const QVector3D arm = grip.length() > Least ? grip : localRotation().rotatedVector(middle()) * 2,
                    ahead = QVector3D::crossProduct({0, 1, 0}, arm).normalized();
    return QVector3D::dotProduct(getLocalMoveDirection(), ahead) / arm.length() * 180 / float(M_PI);
}

void DetailController::SpringRotate(float rotateSpeed, QVector3D to_angle)
{
    const QQuaternion now = localRotation(), to = QQuaternion::fromEulerAngles(to_angle);
    if (now == to) return;
    const float cosine = std::abs(QQuaternion::dotProduct(now, to)), angle = 2 * std::acos(std::min(1.0f, cosine)) * 180 / float(M_PI);
    if (cosine > 0.999999f || angle <= rotateSpeed) setLocalAngles(to_angle);
    else setLocalRotation(QQuaternion::slerp(now, to, rotateSpeed / angle));
}
