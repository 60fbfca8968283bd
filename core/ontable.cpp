// Where loose parts lie on the table: as the scene lays them out, or in a free place near to where they were let go.
#include "detaildetachable.h"
#include "engine/footprint.h"
#include "game.h"

// Its angles there are relative to its holder.
QQuaternion DetailDetachable::tableRotation() const { return fittedTo->worldRotation() * QQuaternion::fromEulerAngles(tableAngles); }

// `tableAt` is for a weapon that lies as it did at first. If that is turned over, so is the part, but its middle stays in the same place.
Pose DetailDetachable::tablePose() const
{
    const RootDetail &weapon = *game->rootDetail;
    const QQuaternion turnedBack = QQuaternion::fromEulerAngles(weapon.homeAngles) * weapon.localRotation().conjugated();
    const QQuaternion lies = tableRotation();
    const QQuaternion layAtFirst = turnedBack * lies;
    const QVector3D middleOnTable = tableAt + layAtFirst.rotatedVector(middle());
    return {middleOnTable - lies.rotatedVector(middle()), lies};
}

void DetailDetachable::dropOnTable()
{
    const Finger last = finger;
    glide();
    if (last.tookLoose && !last.hasMoved) return fallFrom(last.partWas); // a mere touch leaves it as it lay
    // turned about its middle, as it lay at first: a bolt that lies on its back could not take the parts that go into it
    const QVector3D centre = worldMiddle();
    setWorldRotation(tablePose().rotation);
    setWorldPosition(worldPosition() + centre - worldMiddle());
    fallFrom(worldPose());
    constexpr float Kept = 0.18f; // fraction of the finger's speed at which the part goes on
    m_body->push(last.flung() * Kept * game->tempo.ofPhysics, last.grabPoint());
    const QVector3D below(worldPosition().x(), tablePose().position.y(), worldPosition().z());
    moveToFreePlace({below, worldRotation()}, !last.tookLoose);
}

bool DetailDetachable::isBeyondTable(QVector3D middle) const
{
    constexpr float Aside = 0.15f; // units
    return (middle - game->looseBounds->nearest(middle)).length() > Aside;
}

// To where the scene lays it out, or beside what lies there now.
void DetailDetachable::comeBack()
{
    if (m_stage != Off || held || !m_body || !isBeyondTable(worldMiddle())) return;
    glide();
    fallFrom(tablePose());
    moveToFreePlace(worldPose());
}

// What lies over or under others goes aside, and what lies half outside the window comes back in.
void DetailDetachable::moveToFreePlace(const Pose &lying, bool hasJustComeOff)
{
    const QVector3D aside = freePlace(lying, hasJustComeOff) - lying.position;
    if (!aside.isNull()) fallFrom({worldPosition() + aside, worldRotation()});
    m_body->ignoreWeapon(); // the physics fills its inner corners, where a part may well lie
    constexpr float Interval = 0.5f, Far = 0.1f, Alike = 0.996f; // s, units, the cosine of 5 degrees
    scene->callLater(this, "lie", Interval, [this, before = worldPose()] { // thrown or tipping over, it may come to rest on another part
        if (!areNear(worldPose(), before, Far, Alike)) goAside();
    });
}

void DetailDetachable::goAside()
{
    if (m_stage != Off || held || !isShown()) return;
    glide();
    moveToFreePlace(worldPose());
}

// --- a free place ---

// What another finger has taken out of the part, or brings to it, still hangs on it, but lies in that hand.
static bool carries(const DetailDetachable &part, const Node *node) { return node->isWithin(&part) && Detail::areTogether(node, &part); }

// What the part covers of the table once it lies in this pose.
static Footprint outlineOf(const DetailDetachable &part, const Pose &pose)
{
    return {*part.scene, [&part](const Node *shape) { return carries(part, shape); }, pose * part.worldPose().inverse()};
}

static bool isOfRound(const Node *node)
{
    while (node && !node->isAmmunition()) node = node->hangsOn();
    return node != nullptr;
}

// What the weapon and all other parts cover.
static Footprint outlineOfOthers(const DetailDetachable &part)
{
    return Footprint(*part.scene, [&part](const Node *shape) {
        if (shape->isWithin(&part)) return false;
        if (isOfRound(shape)) return !part.isAmmunition(); // rounds lie in heaps: one may lie over others
        return Detail::ownerOf(shape) != nullptr;
    });
}

// Where in the window a part can lie in sight, counted from below.
static QRectF roomInWindow(const DetailDetachable &part)
{
    constexpr double Room = 0.08; // fraction of the window's width, at either side: to draw out there what the part carries
    const QSizeF screen = part.scene->camera->screen;
    const auto isCarried = [&part](const Detail *other) { return other != &part && other->comesOff() && carries(part, other); };
    const bool carriesOthers = std::ranges::any_of(part.game->parts.details, isCarried);
    const double side = carriesOthers ? Room * screen.width() : 0;
    return {side, 0, screen.width() - 2 * side, screen.height() * (1 - part.game->headroom())};
}

// The places that are tried, the nearest first: they cover the table evenly.
static QVector3D onSpiral(int number)
{
    constexpr float Apart = 0.05f, Turn = 2.4f; // units, radians
    const float away = Apart * std::sqrt(float(number)), angle = Turn * float(number);
    return away * QVector3D(std::cos(angle), 0, std::sin(angle));
}

QVector3D DetailDetachable::freePlace(const Pose &lying, bool hasJustComeOff) const
{
    constexpr float Gap = 0.1f; // units from its neighbours: right against the weapon it would seem to belong there, or hide in the shadow
    const Footprint here = outlineOf(*this, lying);
    const Footprint withGap = here.widened(Gap);
    const Footprint others = outlineOfOthers(*this);
    const bool isFreeHere = !(hasJustComeOff ? withGap : here).meets(others);
    const QRectF room = roomInWindow(*this);
    if (isFreeHere && here.isSeenIn(room, *scene->camera)) return lying.position; // as nearly always
    // What lies on the ammunition is filled from it, and may stay there. What comes from elsewhere keeps off it.
    const Footprint ammunition(*scene, [this](const Node *shape) { return shape->isWithin(game->ammunition()); });
    const bool isToBeFilled = here.meets(ammunition);
    const auto isFreeAt = [&](QVector3D aside) {
        const bool isOnTable = game->looseBounds->contains(lying * middle() + aside); // from beyond it would come back at once
        if (!isOnTable || withGap.meets(others, aside)) return false;
        return isToBeFilled || !withGap.meets(ammunition, aside);
    };
    constexpr int Tries = 4000;
    std::optional<QVector3D> outOfSight; // the nearest free place there, if the view is too close to show one
    for (int number = 1; number < Tries; ++number) {
        const QVector3D aside = onSpiral(number);
        if (!isFreeAt(aside)) continue;
        if (here.isSeenIn(room, *scene->camera, aside)) return lying.position + aside;
        if (!outOfSight) outOfSight = lying.position + aside;
    }
    return isFreeHere ? lying.position : outOfSight.value_or(lying.position);
}
