#include "sight.h"
#include "engine/shape.h"
#include "gamecontroller.h"

// Of whatever is drawn on that piece of it.
static int spotsMet(const DetailController &part, Node *piece, const std::function<Ray(QVector3D)> &sightOf, int enough)
{
    constexpr size_t Spots = 60; // of each shape
    int met = 0;
    if (auto *shape = qobject_cast<Shape *>(piece)) {
        const auto &corners = shape->triangles();
        const size_t step = 3 * std::max<size_t>(1, corners.size() / 3 / Spots);
        for (size_t i = 0; i < corners.size() && met < enough; i += step)
            if (const Node *seen = part.scene->physics.seen(sightOf(shape->worldPose() * corners[i].position)); seen && seen->isOn(&part)) ++met;
    }
    for (Node *inner : piece->childNodes())
        if (met < enough) met += spotsMet(part, inner, sightOf, enough - met);
    return met;
}

static int spotsSeen(const DetailController &part, int enough = 1)
{
    return spotsMet(part, const_cast<DetailController *>(&part), [&part](QVector3D spot) { return part.scene->camera->rayThrough(spot); }, enough);
}

static int spotsSeenFromBelow(const DetailController &part, int enough = 1)
{
    return spotsMet(part, const_cast<DetailController *>(&part), [](QVector3D spot) { return Ray{spot - QVector3D(0, 10, 0), {0, 1, 0}}; }, enough);
}

bool isSeen(const DetailController &part) { return spotsSeen(part) > 0; }
bool isSeenFromAnySide(const DetailController &part) { return isSeen(part) || spotsSeenFromBelow(part) > 0; }

// A lever on the other side, whose axle's end looks through.
static bool showsOnlyItsEnd(const DetailController &part)
{
    constexpr int Many = 1000, Share = 4;
    const bool isPushed = !std::isnan(part.slidesTo.x()); // from here, too
    return !isPushed && !part.comesOff() && spotsSeen(part, Many) * Share < spotsSeenFromBelow(part, Many);
}

// A latch whose tip, all that is ever seen of it, stands clear of the weapon.
static bool showsAsWellFromHere(const DetailController &part)
{
    constexpr int Many = 1000;
    const int seen = spotsSeen(part, Many);
    return seen > 0 && seen * 4 > spotsSeenFromBelow(part, Many) * 3;
}

bool liesUnderneath(const DetailController &part)
{
    if (const QVariant besideFeed = part.property("besideFeed"); besideFeed.isValid() && !besideFeed.toBool()) return false; // a belt laid in: it is seen from either side
    Scene &scene = *part.scene;
    const QVector3D middle = part.worldPose() * scene.physics.bodyShape(const_cast<DetailController *>(&part)).centre;
    const RootDetail &weapon = *part.game->rootDetail;
    const bool isLeftUp = weapon.worldRotation().rotatedVector({0, 1, 0}).y() > 0; // old revolvers begin with their right side up
    const float above = (weapon.worldPose().inverse() * middle).y() * (isLeftUp ? 1 : -1); // its middle, however it rolls to that side
    if (DetailController::looseWith(&part)) return false;
    if (above > -0.02f) return showsOnlyItsEnd(part);
    const Ray sight = scene.camera->rayThrough(middle);
    const float before = (middle - sight.origin).length() - 0.03f; // as near as its own surface
    const bool isHidden = std::ranges::any_of(scene.physics.drawn(sight, before), [&part](const RayHit &hit) { return !hit.collider->owner->isOn(&part); });
    return isHidden && !showsAsWellFromHere(part);
}
