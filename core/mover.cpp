/*
 * Turns the fields that a scene sets on a moving thing into places, ways and steps of movement.
 * onRead settles the fields while everything is still in plan coordinates, and setUp links the
 * game, whose tempo inPass needs. build then carries the thing, its ways and its shapes into the
 * world, and goes down into the movers inside it. From then on movement goes through one of two
 * channels: along ownWay if there is one, else between homeAngles and endAngles. Steps that reach
 * a goal land on it exactly, since later tests compare positions.
 */
#include "engine/report.h"
#include "engine/shape.h"
#include "game.h"
#include <QMetaEnum>

SCENE_TYPE(Piece)
static const int isMoverKnown = qmlRegisterUncreatableType<Mover>("Armourer", 1, 0, "Mover", "write a Piece instead"); // for fields

// Pairs of sounds: when a part leaves home, and when it arrives there.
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

void Mover::onRead()
{
    if (material.isEmpty()) material = scene->root->material; // the weapon's usual material
    // Before swings, which replaces both angles again if it is given as well.
    if (isSet(allAngles)) {
        homeAngles = endAngles = allAngles;
        setLocalAngles(allAngles);
    }
    if (swings.size() == 2) {
        homeAngles = {0, float(swings[0]), 0};
        endAngles = {0, float(swings[1]), 0};
        const float turn = std::abs(endAngles.y() - homeAngles.y());
        const bool isScrewed = belongsToPart() && turn >= 360;
        // Below 360 degrees setFraction takes the shorter way round, so [0, 200] would run 160
        // degrees backwards. A Piece with [10, 730] turns by 720 and is let through; one with [10,
        // 200] is still reported.
        if (turn >= 180 && !isScrewed) report(this, "it may swing the other way: give two angles less than 180 apart");
    } else if (!swings.isEmpty()) report(this, "swings takes two angles: at home, and at the other end");
    if (!sounds.isEmpty()) {
        const auto [away, home] = Pairs.value(sounds, {sounds, sounds});
        useSounds(away, home);
    }
    if (!slidesBy.isNull() && isSet(slidesTo)) report(this, "it takes slidesTo or slidesBy, not both");
    // Counted from its own position, even if slidesFrom is set: at (1, 0, 0), slidesBy (0, 0, 2)
    // gives slidesTo (1, 0, 2). It must come before the next line, which makes the way from
    // slidesTo.
    if (!slidesBy.isNull()) slidesTo = localPosition() + slidesBy;
    if (isSet(slidesTo)) ownWay = addWay(isSet(slidesFrom) ? slidesFrom : localPosition(), slidesTo);
}

void Mover::useSounds(const QString &, const QString &) { report(this, "its `sounds` are never heard"); }

// Both points stay in the plan's coordinates until build() fits the way; before that it has no
// end.
Way *Mover::addWay(QVector3D from, QVector3D to)
{
    auto *way = new Way(this);
    way->from = from;
    way->to = to;
    return way;
}

void Mover::setUp()
{
    game = scene->find<Game>();
    game->addAudio(audio.get());
}

// With a bend, A to B and then C, the first way ends at the second one, which starts at B and ends
// in a plain node at C. The second is a child of the first, so build(), which looks at direct
// children only, doesn't fit it again.
static void fitWay(Way *way, const Pose &plan, Node *holder)
{
    way->setWorldPose(plan * Pose{way->from, {}});
    way->hangOn(holder);
    if (isSet(way->then)) { // it ends at its bend, where the next one begins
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
void Mover::build(Detail *weapon, Node *holder)
{
    const Pose plan = weapon->worldPose();
    // The local pose still means a place in the plan here; hangOn() then makes it relative to the
    // holder.
    if (this != weapon) setWorldPose(plan * localPose()); // what comes off is seated by resetInPlace()
    hangOn(holder);
    for (Way *way : findChildren<Way *>(Qt::FindDirectChildrenOnly)) fitWay(way, plan, holder);
    resetInPlace();
    // Taken after resetInPlace(), as the shapes below are given for that pose. If it stands at x =
    // 3 in a plan at the origin, this is a shift by -3; once it has moved to 5, planToWorld()
    // shifts by 2.
    m_plan = worldPose().inverse() * plan;
    for (Node *node : findChildren<Node *>(Qt::FindDirectChildrenOnly)) {
        if (auto *inner = qobject_cast<Mover *>(node)) inner->build(weapon, this);
        else if (!qobject_cast<Way *>(node)) adoptShape(node, plan);
    }
    onBuilt();
}

// The shape stays where it is in the plan; a finger on a small piece takes the part that owns it.
void Mover::adoptShape(Node *shape, const Pose &plan)
{
    shape->setWorldPose(plan * shape->localPose());
    shape->hangOn(this);
    if (Detail *part = Detail::ownerOf(this); part && part->touchable) part->addColliders(shape);
}

QString Mover::stateName(int state) const
{
    // metaObject() is virtual, so this finds the State enum of the actual class. Without one,
    // valueToKey() gives null and the number serves as the name.
    const QMetaObject *type = metaObject();
    const char *name = type->enumerator(type->indexOfEnumerator("State")).valueToKey(state);
    return name ? name : QString::number(state);
}

QMap<QString, StateSet> Mover::states() const
{
    QMap<QString, StateSet> states;
    for (int state = -1; state < StateSet::Last; ++state) {
        const QString name = stateName(state); // its number, if it has none
        if (name != QString::number(state)) states[name] = states[name] | state;
    }
    // These three replace entries of the same name from the loop above.
    if (comesOff()) states.insert({{"Off", -1}, {"On", 0}, {"Between", StateSet(1, StateSet::Last)}});
    return states;
}

QVector3D Mover::middle() const { return scene->physics.bodyShape(this).centre; }

// The distance is squared: it must be below 0.00001 units.
bool Mover::isAt(const Node *place) const { return (worldPosition() - place->worldPosition()).lengthSquared() < 1e-10f; }

float Mover::inPass(float speed, Pace pace) const { return speed * Game::PassTime * (pace == Slowed ? game->tempo.ofParts : 1); }

// --- on a way ---

void Mover::putOnWay(QVector3D place, const Way *way)
{
    if (!way) way = ownWay;
    const float fraction = way->fractionAt(place); // exact at the end: state changes test for it
    setWorldPosition(fraction >= 1 ? way->end->worldPosition() : way->worldPosition() + way->span() * std::max(0.0f, fraction));
}

// Goes by way of a point, so the other overload limits it: 1.3 ends at the end, -0.2 at the start.
void Mover::putOnWay(float fraction, const Way *way) { putOnWay(way->worldPosition() + way->span() * fraction, way); }

// --- on its one way ---

static float degreesBetween(const QQuaternion &a, const QQuaternion &b)
{
    // A quaternion and its negative are the same rotation, hence abs: the result lies within 0 and
    // 180. Rounding can lift the product above 1, where acos gives NaN.
    return qRadiansToDegrees(2 * std::acos(std::min(1.0f, std::abs(QQuaternion::dotProduct(a, b)))));
}

float Mover::fraction() const
{
    if (ownWay) return ownWay->fractionAt(worldPosition());
    const QQuaternion home = QQuaternion::fromEulerAngles(homeAngles);
    // Has no sign: from home 0 to end 90, both 30 and -30 give a third. The two angles must
    // differ, or it divides by zero.
    return degreesBetween(home, localRotation()) / degreesBetween(home, QQuaternion::fromEulerAngles(endAngles));
}

void Mover::setFraction(float fraction)
{
    // From 10 to 730, half is 370. As quaternions both ends are the same orientation, so
    // turnBetween() would not move it at all.
    const QVector3D turn = endAngles - homeAngles;
    if (ownWay) putOnWay(fraction, ownWay);
    else if (turn.length() >= 360) setLocalAngles(homeAngles + turn * fraction); // screws turn more than once
    else turnBetween(homeAngles, endAngles, fraction); // levers take the shorter way, also through 0 degrees
}

void Mover::springToward(bool toEnd, float speed)
{
    if (!ownWay) return turnToward(toEnd ? endAngles : homeAngles, turnSpeed, Unslowed);
    const Node *goal = toEnd ? ownWay->end : ownWay;
    const QVector3D ahead = (goal->worldPosition() - worldPosition()).normalized();
    // A step may overshoot: with 0.3 left and a step of 0.5, putOnWay() stops it at the goal.
    if (!isAt(goal)) putOnWay(worldPosition() + ahead * inPass(speed, Unslowed));
}

// --- between angles ---

void Mover::turnBetween(QVector3D from, QVector3D to, float fraction)
{
    setLocalRotation(
        QQuaternion::slerp(QQuaternion::fromEulerAngles(from), QQuaternion::fromEulerAngles(to), std::clamp(fraction, 0.0f, 1.0f)));
}

void Mover::turnToward(QVector3D angles, float speed, Pace pace)
{
    const float most = inPass(speed, pace);
    const QQuaternion now = localRotation(), to = QQuaternion::fromEulerAngles(angles);
    if (now == to) return;
    const float angle = degreesBetween(now, to);
    // Near 1 the cosine is coarse: a single float step below it already reads as about 0.04
    // degrees.
    constexpr float Same = 0.2f; // a smaller turn is a rounding error
    // With 90 degrees left and 12 a pass, it goes 12/90 of the rest; with 5 left it takes the
    // angles themselves, so no error remains.
    if (angle < Same || angle <= most) setLocalAngles(angles);
    else setLocalRotation(QQuaternion::slerp(now, to, most / angle));
}
