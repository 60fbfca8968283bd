#include "detail.h"
#include "engine/shape.h"
#include "gamecontroller.h"

static const int isDetailKnown =
    qmlRegisterUncreatableType<Detail>("Armourer", 1, 0, "Detail", "write what it is, such as a SlidingPart or a Toggle"); // for fields

void Detail::setUp()
{
    Mover::setUp();
    isTakeableNow = touchable;
}

void Detail::addSupport()
{
    // what hangs on another part can come off with that, and its support would then collide with it
    const bool isOnReceiver = this == game->rootDetail || hangsOn() == game->rootDetail;
    if (!isOnReceiver) return;
    constexpr float Small = 0.3f; // units: on anything smaller no part comes to rest
    const QVector3D size = scene->physics.bodyShape(this).size;
    if (!m_support && std::max({size.x(), size.y(), size.z()}) > Small) m_support = scene->physics.addBody(this, 0, true, Body::Weapon);
}

static void giveColliders(Node *node, Node *owner)
{
    if (auto *shape = qobject_cast<Shape *>(node)) node->scene->physics.addMesh(shape, owner);
    for (Node *inner : node->childNodes()) giveColliders(inner, owner);
}

void Detail::addColliders(Node *node)
{
    // An outer wall of the weapon is a body of its own: it can turn to glass, and fingers then reach through it.
    const bool isShell = this == game->rootDetail && !qobject_cast<Shape *>(node);
    if (isShell) {
        node->isTakeableNow = true;
        m_shells.push_back(scene->physics.addBody(node, 0, true, Body::Weapon));
    }
    giveColliders(node, isShell ? node : this);
}

bool Detail::isLocked() const { return lockedWhen() || (onlyForFiring && !game->isFiring()); }

std::vector<Pose> Detail::ends() const
{
    std::vector<Pose> all;
    for (const Way *way : findChildren<Way *>(Qt::FindDirectChildrenOnly))
        if (way->end) all.push_back({way->lastEnd()->worldPosition(), worldRotation()});
    return all;
}

Detail *Detail::ownerOf(const Node *node)
{
    for (auto *at = const_cast<Node *>(node); at; at = at->hangsOn())
        if (auto *mover = qobject_cast<Mover *>(at); mover && !mover->belongsToPart()) return qobject_cast<Detail *>(mover);
    return nullptr;
}

Detail *Detail::looseOwnerOf(const Node *node)
{
    for (auto *at = const_cast<Node *>(node); at; at = at->hangsOn())
        if (auto *part = qobject_cast<Detail *>(at); part && part->isOff()) return part;
    return nullptr;
}

// --- the finger ---

void Detail::onTouchDown(QVector3D place, QVector3D grabbedAt, int withFinger)
{
    finger = withFinger;
    fingerAt = fingerFrom = place;
    drawn = m_drawnBefore = {};
    grabAt(grabbedAt);
    m_takenAt = scene->time();
    held = true;
    if (m_body) m_body->setKinematic(true);
    onTaken();
}

void Detail::onTouch(QVector3D place)
{
    if (!held) return;
    constexpr float Most = 0.2f; // units: however far a finger jumps, its part meets what is in its way
    constexpr float Trembles = 0.03f; // units
    const QVector3D step = place - std::exchange(fingerAt, place);
    fingerHasMoved |= (fingerAt - fingerFrom).length() > Trembles;
    const float timesTooFar = std::max(1.0f, step.length() / Most);
    m_drawnBefore = std::exchange(drawn, step / timesTooFar / GameController::PassesPerTick);
}

void Detail::onTouchUp()
{
    constexpr float Kept = 0.18f; // share of the finger's speed at which the part goes on
    if (m_body) {
        // a finger is lifted in the middle of a tick, so its last movement is cut short: the one before counts, too
        const QVector3D flung = m_drawnBefore.length() > drawn.length() ? m_drawnBefore : drawn;
        m_body->setKinematic(false);
        m_body->push(flung / GameController::PassTime * Kept * game->tempo.ofPhysics, grabPoint());
    }
    held = heldThroughOther = fingerHasMoved = false;
    drawn = {};
}

void Detail::handFingerTo(Detail *other, QVector3D grabbedAt)
{
    if (!other->held) {
        game->fingers->handOver(finger, other); // before onTouchDown: the other part may hand the finger on again
        other->onTouchDown(fingerAt, grabbedAt, finger);
        other->heldThroughOther = other->held;
    }
    dropFinger();
}

// --- how far it draws the part ---

static QVector3D onAxes(const QQuaternion &axes, QVector3D v) { return axes.conjugated().rotatedVector(v); }

QQuaternion Detail::planAxes() const
{
    const Detail *loose = looseOwnerOf(hangsOn());
    return (loose ? loose : game->rootDetail)->planToWorld().rotation;
}

QVector3D Detail::fingerOffset() const { return held ? onAxes(planAxes(), fingerAt - fingerFrom) : QVector3D(); }

// State changes only ask for the sign, so rounding errors must become 0.
static QVector3D rounded(QVector3D moved)
{
    for (int axis = 0; axis < 3; ++axis)
        if (std::abs(moved[axis]) < 1e-5f) moved[axis] = 0;
    return moved;
}

QVector3D Detail::drawnOnWeapon() const { return rounded(onAxes(planAxes(), drawn)); }

void Detail::slideWithFinger(QVector3D angles, const Way *way)
{
    putOnWay(worldPosition() + drawn, way);
    turnToward(angles, turnSpeed, Unslowed);
}

float Detail::drawnAlong(const Way *way) const
{
    const float moved = QVector3D::dotProduct(drawn, way->span().normalized());
    return std::abs(moved) < 1e-5f ? 0 : moved;
}

bool Detail::isPushButton() const { return fingerWay.isNull() && ownWay && ownWay->isVertical(); }

float Detail::shareDrawn(QVector3D way) const { return QVector3D::dotProduct(drawnOnWeapon(), way) / way.lengthSquared(); }

float Detail::shareDrawn() const
{
    constexpr float Pressed = 5; // 1/s: pressed right in after a fifth of a second
    if (isPushButton()) return held ? inPass(Pressed, Unslowed) : 0;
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

float Detail::degreesDrawn() const
{
    constexpr float Least = 0.1f; // units: taken nearer to its hinge, the part would spin
    const QQuaternion axes = hangsOn()->worldRotation();
    const auto fromHinge = [&](QVector3D point) { return onAxes(axes, point - worldPosition()) * QVector3D(1, 0, 1); };
    const QVector3D grabbed = fromHinge(grabPoint());
    const QVector3D arm = grabbed.length() > Least ? grabbed : localRotation().rotatedVector(farEnd());
    const QVector3D ahead = QVector3D::crossProduct({0, 1, 0}, arm).normalized();
    // a finger that passes nearer to the hinge than where it took the part turns it further
    const float away = std::min(arm.length(), std::max(Least, fromHinge(fingerAt).length()));
    return qRadiansToDegrees(QVector3D::dotProduct(rounded(onAxes(axes, drawn)), ahead) / away);
}
