#include "mesh.h"
#include "surfaces.h"
#include "engine/finish.h"
#include "core/detail.h"
#include <QDataStream>
#include <QIODevice>
#include <QMetaProperty>
#include <string>
#include <unordered_map>

namespace {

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
    curveFlatSides(all);
    layOnSurfaces(all);
    const float tone = toneOf(firstOfPart(on));
    // Neighbouring triangles share their corners, which leaves a third of the work for software rendering.
    std::unordered_map<std::string, quint32> known; // the number of each corner, by its bytes
    for (DrawnShape &one : all) {
        const bool isRough = hasPoints(one.shape);
        if (isRough) one.grain.flatten();
        isPatterned = isPatterned || isRough || one.shape->material == "casehardened";
        const float own = isGrown(one.shape) ? one.grain.chance : tone; // each piece of wood has its own tone
        const float finish = float(one.finish) + (float(isRough) + own * 0.99f) / 2;
        for (const Shape::Vertex &v : one.triangles) {
            const QVector3D normal = one.place.rotation.rotatedVector(v.normal);
            const Corner corner{one.place * v.position, normal, one.grain.pattern(v.position), v.edge, finish};
            const std::string bytes(reinterpret_cast<const char *>(&corner), sizeof corner);
            const auto [found, isNew] = known.try_emplace(bytes, quint32(corners.size()));
            if (isNew) corners.push_back(corner);
            triangles.push_back(found->second);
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
