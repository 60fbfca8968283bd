#include "detail.h"
#include "engine/shape.h"
#include "gamecontroller.h"
#include <QMetaEnum>

SCENE_TYPE(Piece)
static const int isDetailKnown = qmlRegisterUncreatableType<Detail>("Armourer", 1, 0, "Detail", "a small piece is a Piece"); // for fields

// Pairs of sounds: when a part comes off, and when it goes back on.
static const QMap<QString, std::pair<QString, QString>> Pairs{
    {"pin", {"pinOut", "pinIn"}},
    {"screw", {"screwOut", "screwIn"}},
    {"spring", {"springOut", "springIn"}},
    {"cover", {"coverOff", "coverOn"}},
    {"metal", {"soundOut1", "soundIn2"}},
    {"steelMagazine", {"magazineOutSteel", "magazineInSteel"}},
    {"polymerMagazine", {"magazineOutPolymer", "magazineInPolymer"}},
    {"heavyBolt", {"boltHeavyBack", "boltHeavyFront"}},
    {"lightSlide", {"slideLightBack", "slideLightFront"}},
};

void Detail::onRead()
{
    if (material.isEmpty()) material = scene->root->material; // the weapon's usual material
    if (isSet(allAngles)) {
        homeAngles = awayAngles = allAngles;
        setLocalAngles(allAngles);
    }
    if (swings.size() == 2) homeAngles = {0, float(swings[0]), 0}, awayAngles = {0, float(swings[1]), 0};
    if (!sounds.isEmpty()) {
        const auto [away, home] = Pairs.value(sounds, {sounds, sounds});
        soundAs(away, home);
    }
    if (!slidesBy.isNull()) slidesTo = localPosition() + slidesBy;
    if (isSet(slidesTo)) ownWay = addWay(isSet(slidesFrom) ? slidesFrom : localPosition(), slidesTo);
}

Way *Detail::addWay(QVector3D from, QVector3D to)
{
    auto *way = new Way;
    way->setParent(this);
    way->from = from;
    way->to = to;
    return way;
}

void Detail::setUp()
{
    game = scene->find<GameController>();
    audio = std::make_unique<PartAudio>();
    game->partSounds.push_back(audio.get());
    laidAt = worldPosition();
    laidAngles = localAngles();
    isTakeableNow = touchable;
}

static void fitWay(Way *way, const Pose &plan, Node *holder)
{
    way->setWorldPose(plan * Pose{way->from, {}});
    way->hangOn(holder);
    if (isSet(way->then)) {
        way->end = way->next = new Way(way);
        way->next->from = way->to;
        way->next->to = way->then;
        return fitWay(way->next, plan, way);
    }
    way->end = new Node(way);
    way->end->setWorldPose(plan * Pose{way->to, {}});
    way->end->hangOn(way);
}

// Scenes place everything in the weapon's coordinates, in one plan: the part, unless it comes off, its ways, its pieces and its shapes.
void Detail::build(Detail *weapon, Node *holder)
{
    const Pose plan = weapon->worldPose();
    if (this != weapon) setWorldPose(plan * localPose()); // what comes off is seated by standOnWeapon()
    hangOn(holder);
    for (Way *way : findChildren<Way *>(Qt::FindDirectChildrenOnly)) fitWay(way, plan, holder);
    standOnWeapon();
    m_plan = worldPose().inverse() * plan;
    for (Node *node : findChildren<Node *>(Qt::FindDirectChildrenOnly)) {
        if (auto *part = qobject_cast<Detail *>(node)) part->build(weapon, this);
        else if (!qobject_cast<Way *>(node)) adoptShape(node, plan);
    }
    if (!isPiece()) addSupport();
}

void Detail::addSupport()
{
    // a body on a loose part would collide with that part
    const bool isOnWeapon = this == game->rootDetail || hangsOn() == game->rootDetail;
    if (!isOnWeapon || isAmmunition()) return; // a round in the slide would push that about on the table
    constexpr float Small = 0.3f; // units: on anything smaller no part comes to rest
    // also for small parts: the answer is kept, and to compute it takes too long while a finger pulls the part off
    const QVector3D size = scene->physics.bodyShape(this).size;
    if (!m_support && std::max({size.x(), size.y(), size.z()}) > Small) m_support = scene->physics.addBody(this, 0, true, Body::Weapon);
}

static void giveColliders(Node *node, Node *owner)
{
    if (auto *shape = qobject_cast<Shape *>(node)) node->scene->physics.addMesh(shape, owner);
    for (Node *inner : node->childNodes()) giveColliders(inner, owner);
}

// The shape stays where it is in the plan; a finger on a small piece takes the part that owns it.
void Detail::adoptShape(Node *node, const Pose &plan)
{
    Detail *taken = this;
    while (taken && taken->isPiece()) taken = qobject_cast<Detail *>(taken->hangsOn());
    node->setWorldPose(plan * node->localPose());
    node->hangOn(this);
    if (!taken || !taken->touchable) return; // no finger ever touches the part, so it needs no collider
    // A shell of the weapon is a body of its own: it can turn to glass, and fingers then reach through it.
    const bool isShell = taken == game->rootDetail && !qobject_cast<Shape *>(node);
    if (isShell) {
        node->isTakeableNow = true;
        m_shells.push_back(scene->physics.addBody(node, 0, true, Body::Weapon));
    }
    giveColliders(node, isShell ? node : taken);
}

QString Detail::stateName(int state) const
{
    const QMetaObject *type = metaObject();
    const char *name = type->enumerator(type->indexOfEnumerator("State")).valueToKey(state);
    return name ? name : QString::number(state);
}

bool Detail::isLocked() const { return lockedWhen() || (onlyForFiring && !game->isFiring()); }

QMap<QString, StateSet> Detail::states() const
{
    QMap<QString, StateSet> states;
    for (int i = -1; i < StateSet::Last; ++i)
        if (const QString name = stateName(i); name != QString::number(i)) states.insert(name, i);
    if (comesOff()) states.insert({{"Off", -1}, {"On", 0}, {"Between", StateSet(1, StateSet::Last)}});
    return states;
}

std::vector<Pose> Detail::ends() const
{
    std::vector<Pose> all;
    for (const Way *way : findChildren<Way *>(Qt::FindDirectChildrenOnly))
        if (way->end) all.push_back({way->lastEnd()->worldPosition(), worldRotation()});
    return all;
}

const Detail *Detail::ownerOf(const Node *node)
{
    while (node && !qobject_cast<const Detail *>(node)) node = node->hangsOn();
    return static_cast<const Detail *>(node);
}

const Detail *Detail::looseOwnerOf(const Node *node)
{
    for (; node; node = node->hangsOn())
        if (auto *part = qobject_cast<const Detail *>(node); part && part->isOff()) return part;
    return nullptr;
}

// --- the finger ---

void Detail::onTouchDown(QVector3D place, QVector3D grabbedAt, int by)
{
    finger = by;
    fingerAt = fingerFrom = place;
    drawn = {};
    m_grab = worldPose().inverse() * grabbedAt;
    held = true;
    if (m_body) m_body->setKinematic(true);
    onTaken();
}

void Detail::onTouch(QVector3D place)
{
    if (!held) return;
    constexpr float Most = 0.2f; // units: however far a finger jumps, its part meets what is in its way
    const QVector3D step = place - std::exchange(fingerAt, place);
    drawn = step / std::max(1.0f, step.length() / Most) / GameController::PassesPerTick;
}

void Detail::onTouchUp()
{
    constexpr float Flung = 900; // 1/s²: it goes on at about a fifth of the finger's speed
    if (m_body) {
        m_body->setKinematic(false);
        m_body->accelerate(drawn * Flung * game->physicsSpeedScale, grabPoint(), TickTime);
    }
    held = heldThroughOther = false;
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

void Detail::onTick()
{
    if (held && touchable && !isTakeableNow) dropFinger();
}

// --- where, and which way ---

QVector3D Detail::fingerMoved() const { return held ? onAxes(game->rootDetail, fingerAt - fingerFrom) : QVector3D(); }

// State changes only ask for the sign, so rounding errors must become 0.
static QVector3D rounded(QVector3D moved)
{
    for (int axis = 0; axis < 3; ++axis)
        if (std::abs(moved[axis]) < 1e-5f) moved[axis] = 0;
    return moved;
}

QVector3D Detail::drawnOnWeapon() const { return rounded(onAxes(game->rootDetail, drawn)); }
QVector3D Detail::drawnLocally() const { return rounded(onAxes(hangsOn(), drawn)); }

QVector3D Detail::middle() const { return scene->physics.bodyShape(this).centre; }

bool Detail::isAt(const Node *place) const { return (worldPosition() - place->worldPosition()).lengthSquared() < 1e-10f; }
