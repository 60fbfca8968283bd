#include "detail.h"
#include "engine/shape.h"
#include "game.h"

static const int isDetailKnown =
    qmlRegisterUncreatableType<Detail>("Armourer", 1, 0, "Detail", "write what it is, such as a SlidingPart or a Toggle"); // for fields

void Detail::addSupport()
{
    // what hangs on another part can come off with that, and its support would then collide with it
    const bool isOnReceiver = this == game->rootDetail || hangsOn() == game->rootDetail;
    if (!isOnReceiver || belongsToPart()) return;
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

void Detail::updateLock()
{
    if (!touchable) return;
    isTakeableNow = !isLocked();
    if (!isTakeableNow) dropFinger();
}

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
        if (auto *part = qobject_cast<Detail *>(at); part && part->isLoose()) return part;
    return nullptr;
}

// --- the finger ---

void Detail::onTouchDown(QVector3D place, QVector3D grabbedAt, int withFinger)
{
    finger = Finger(this, place, grabbedAt, withFinger);
    m_held = true;
    game->addHeld(this);
    onTaken();
}

void Detail::dropFinger()
{
    if (!held) return;
    onLetGo();
    loseFinger();
}

void Detail::loseFinger()
{
    m_held = false;
    game->removeHeld(this);
    const QVector3D liftedAt = finger.at;
    finger = Finger(this);
    finger.at = liftedAt;
}

void Detail::handFingerTo(Detail *other, QVector3D grabbedAt)
{
    if (!other->held) {
        other->onTouchDown(finger.at, grabbedAt, finger.number);
        other->finger.isHandedOn = other->held;
    }
    dropFinger();
}

QQuaternion Detail::planAxes() const
{
    const Detail *loose = looseOwnerOf(hangsOn());
    return (loose ? loose : game->rootDetail)->planToWorld().rotation;
}

bool Detail::isPushButton() const { return fingerWay.isNull() && ownWay && ownWay->isVertical(); }
