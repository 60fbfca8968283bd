#include "mesh.h"
#include "drawnshape.h"
#include "engine/finish.h"
#include "core/detail.h"
#include <QDataStream>
#include <QIODevice>
#include <QMetaProperty>
#include <cstring>
#include <string_view>
#include <unordered_map>

namespace {

// Neighbouring triangles share their corners, which leaves a third of the work for software rendering.
struct CornerHash {
    size_t operator()(const Mesh::Corner &c) const { return std::hash<std::string_view>()({reinterpret_cast<const char *>(&c), sizeof c}); }
};
struct SameCorner {
    bool operator()(const Mesh::Corner &a, const Mesh::Corner &b) const { return !std::memcmp(&a, &b, sizeof a); }
};

Pose placeOn(const Node *node, const Shape *shape) { return shape == node ? Pose{} : shape->localPose(); }

// The part's first shape, which sets the tone and grain of its finish, even when the part is drawn on several nodes.
// Runs on worker threads: call `Mesh::key` first, on the main one. It fills the triangles that these only read.
Shape *firstOfPart(const Node *on)
{
    if (const Node *part = Detail::ownerOf(on)) on = part;
    for (Node *child : on->childNodes())
        if (auto *shape = qobject_cast<Shape *>(child)) return shape->triangles().empty() ? nullptr : shape;
    return nullptr;
}
float toneOf(Shape *first) { return first ? chanceOf(first->triangles().front().position) : 0.5f; } // of the part's finish, 0 .. 1

std::vector<DrawnShape> drawShapes(const QList<Shape *> &shapes, const Node *on, bool fine)
{
    Shape *first = firstOfPart(on);
    Grain polished = first ? Grain(first->triangles(), first) : Grain();
    polished.straighten();
    std::vector<DrawnShape> all;
    for (Shape *shape : shapes) {
        DrawnShape &one = all.emplace_back(shape, placeOn(on, shape), shape->mesh(fine), polished, finishNumber(shape->material));
        if (isGrown(shape) || hasPoints(shape)) one.grain = Grain(one.triangles, shape);
    }
    return all;
}

} // namespace

Mesh::Mesh(const QList<Shape *> &shapes, const Node *on, bool fine)
{
    std::vector<DrawnShape> all = drawShapes(shapes, on, fine);
    swellFlatSides(all);
    layOnSurfaces(all);
    std::unordered_map<Corner, quint32, CornerHash, SameCorner> known;
    const float tone = toneOf(firstOfPart(on));
    for (DrawnShape &one : all) {
        const bool isRough = hasPoints(one.shape);
        if (isRough) one.grain.flatten();
        isPatterned = isPatterned || isRough || one.shape->material == "casehardened";
        // each piece of wood has its own tone
        const float finish = float(one.finish) + (float(isRough) + (isGrown(one.shape) ? one.grain.chance : tone) * 0.99f) / 2;
        known.reserve(known.size() + one.triangles.size() / 3);
        for (const Shape::Vertex &v : one.triangles) {
            const Corner corner{.position = one.place * v.position,
                                .normal = one.place.rotation.rotatedVector(v.normal),
                                .pattern = one.grain.pattern(v.position),
                                .edge = v.edge,
                                .finish = finish};
            const auto [found, isNew] = known.try_emplace(corner, quint32(corners.size()));
            triangles.push_back(found->second);
            if (!isNew) continue;
            corners.push_back(corner);
            extent.add(corner.position);
        }
    }
    if (corners.empty()) extent = {{}, {}}; // nothing is drawn, as for an empty text
}

QByteArray Mesh::key(const QList<Shape *> &shapes, const Node *on)
{
    QByteArray key;
    QDataStream numbers(&key, QIODevice::WriteOnly);
    numbers << toneOf(firstOfPart(on));
    for (const Shape *shape : shapes) {
        const QMetaObject *type = shape->metaObject();
        const Pose place = placeOn(on, shape);
        numbers << type->className() << shape->material << place.position << place.rotation;
        for (int i = Shape::staticMetaObject.propertyOffset(); i < type->propertyCount(); ++i)
            // left out: `var` properties are the scene's own, and only set others that are read here
            if (const QMetaType kind = type->property(i).metaType();
                kind != QMetaType::fromType<QVariant>() && !(kind.flags() & QMetaType::PointerToQObject))
                numbers << type->property(i).read(shape);
    }
    return key;
}
