// Searches for faults that are only visible, while the weapon works.
#include "bench.h"
#include "engine/shape.h"
#include "models/common/firing/hammer.h"
#include "models/common/feeding/magazine.h"
#include "search.h"
#include <algorithm>
#include <cmath>

namespace {

// Places all over what is drawn on a node, without markings.
std::vector<QVector3D> surface(const Node *node)
{
    std::vector<QVector3D> places;
    for (Node *child : node->childNodes()) {
        auto *shape = qobject_cast<Shape *>(child);
        if (!child->visible || qobject_cast<Marking *>(child) || qobject_cast<Way *>(child) || qobject_cast<Detail *>(child)) continue;
        const auto more = shape ? shape->places() : surface(child);
        places.insert(places.end(), more.begin(), more.end());
    }
    return places;
}

// --- letters ---

// The setting that the letters beside a lever stand for, if they always mean the same.
QString meaningOf(const QString &letters)
{
    static const QMap<QString, QString> known{{"АВ", "Auto"},   {"AUTO", "Auto"}, {"ОД", "Single"}, {"SEMI", "Single"},
                                              {"SAFE", "Safe"}, {"ПР", "Safe"},   {"S", "Safe"},    {"E", "Single"}};
    return known.value(letters);
}

// The lever's end, which is the point farthest from its hinge.
QVector3D tipOf(const Detail *lever)
{
    const QVector3D hinge = lever->worldPosition();
    const auto places = surface(lever);
    const auto reach = [hinge](QVector3D place) { return std::hypot(place.x() - hinge.x(), place.z() - hinge.z()); };
    return places.empty() ? hinge : *std::ranges::max_element(places, {}, reach);
}

// When a lever points to letters, it must be on the setting that they name.
void lookAtLetters(Bench &bench)
{
    bench.load();
    for (Detail *lever : bench.game.details) {
        const bool isSelector = qobject_cast<DetailFixed *>(lever) && !qobject_cast<Hammer *>(lever) &&
                                (lever->states().contains("Safe") || lever->states().contains("Single"));
        if (!isSelector || !lever->visible) continue;
        QMap<QString, QVector3D> tips;
        for (const QString &state : lever->states().keys())
            if (bench.turn(lever, state)) tips[state] = tipOf(lever);
        const QStringList states = tips.keys();
        for (const Node *node : std::as_const(bench.scene.nodes)) {
            const auto *marking = qobject_cast<const Marking *>(node);
            if (!marking || !tips.contains(meaningOf(marking->text))) continue;
            const QVector3D place = marking->worldPose() * QVector3D(marking->x, marking->y, marking->z);
            // the distance seen from the side, so that letters on both sides of the weapon count
            const auto away = [&](const QString &state) { return std::hypot(tips[state].x() - place.x(), tips[state].z() - place.z()); };
            const QString nearest = *std::ranges::min_element(states, {}, away);
            if (away(nearest) < 0.15f && nearest != meaningOf(marking->text))
                bench.found += QString("%1 points to \"%2\" when it is on %3").arg(lever->objectName(), marking->text, nearest);
        }
    }
}

// --- floating ---

// The removable part to which this node belongs; null: the weapon's body.
const DetailDetachable *comesOffWith(const Node *node)
{
    while (node && !qobject_cast<const DetailDetachable *>(node)) node = node->hangsOn();
    return qobject_cast<const DetailDetachable *>(node);
}

// Finds letters that belong to one part but lie over another one: they would hang in the air after that is taken off.
void lookUnderLetters(Bench &bench)
{
    constexpr float Above = 0.05f, Deep = 0.2f; // units
    bench.load();
    for (const Node *node : std::as_const(bench.scene.nodes)) {
        const auto *marking = qobject_cast<const Marking *>(node);
        if (!marking || marking->text.isEmpty() || !marking->isShown()) continue;
        const Pose at = marking->worldPose();
        const QVector3D in = at.rotation.rotatedVector({0, marking->y < 0 ? 1.0f : -1.0f, 0});
        const auto under = bench.scene.physics.shapesAlong({at * QVector3D(marking->x, marking->y, marking->z) - in * Above, in}, Deep);
        if (std::ranges::none_of(under, [&](const RayHit &hit) { return comesOffWith(hit.node) == comesOffWith(marking); }))
            bench.found += QString("under \"%1\" there is nothing of the part that it is drawn on").arg(marking->text);
    }
}

// --- cases ---

bool isIn(Scene &scene, const Round *thrown, Detail *part)
{
    const BodyShape &body = scene.physics.bodyShape(part);
    // smaller than the magazine, because its lips reach up to where cases are thrown out
    const QVector3D at = part->worldPose().inverse() * thrown->worldPosition() - body.centre,
                    inside = body.size / 2 - QVector3D(0.1f, 0.03f, 0.1f);
    return std::abs(at.x()) < inside.x() && std::abs(at.y()) < inside.y() && std::abs(at.z()) < inside.z();
}

// Cases and links must not fly through the magazine, and must come to rest on something.
QStringList followCases(Bench &bench, int speed)
{
    QStringList found;
    QList<Magazine *> magazines;
    QList<const Round *> cases; // and links
    for (Node *node : std::as_const(bench.scene.nodes)) {
        if (auto *magazine = qobject_cast<Magazine *>(node); magazine && magazine->isFitted() && magazine->visible) magazines += magazine;
        if (auto *thrower = qobject_cast<Cases *>(node)) cases.append({thrower->pool.begin(), thrower->pool.end()});
    }
    QMap<const Round *, int> steps;
    bench.hand.onFrame = [&] {
        for (const Round *thrown : cases)
            for (Magazine *magazine : magazines)
                if (thrown->visible && isIn(bench.scene, thrown, magazine) && ++steps[thrown] == 3)
                    found += "a case or link flies through " + magazine->objectName();
    };
    bench.game.setTimeScaleLevel(speed);
    for (int i = 0; i < 5; ++i) {
        bench.pullTrigger();
        for (const Action &action : bench.cycle) bench.perform(action);
    }
    bench.hand.onFrame = [] {};
    bench.game.setTimeScaleLevel(0);
    bench.wait(4);
    for (const Round *thrown : cases) {
        const QVector3D place = thrown->worldPosition();
        if (!thrown->visible || place.y() < Scene::TableHeight + 0.3f) continue;
        const auto holds = [thrown](const RayHit &hit) { return hit.owner != thrown && hit.distance < 0.25f; };
        if (std::ranges::none_of(bench.scene.physics.shapesAlong({place, {0, -1, 0}}), holds))
            found += QString("a case hangs in the air at %1,%2").arg(place.x(), 0, 'f', 1).arg(place.z(), 0, 'f', 1);
    }
    for (QString &each : found) each += speed ? ", slow motion" : "";
    found.removeDuplicates();
    return found;
}

void lookAtCases(Bench &bench)
{
    bench.load();
    bench.tryEach(2, [&](int speed) { return followCases(bench, speed); });
}

} // namespace

const std::vector<Search> lookSearches{
    {"letters", "levers that point to the wrong letters", lookAtLetters},
    {"floating", "letters that hang in the air once the part under them is off", lookUnderLetters},
    {"cases", "cases that fly through the magazine, or stay in the air", lookAtCases},
};
