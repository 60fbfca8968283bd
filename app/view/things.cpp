#include "things.h"
#include "core/hint.h"
#include "painter.h"
#include <QMetaProperty>
#include <QtConcurrentMap>

// Whether a shape moves by itself, and so needs a mesh of its own: as a coil that is pressed, or because code can reach it, through its id
// or a property of its owner, to hide or move it.
static bool isOnItsOwn(Shape *shape)
{
    const auto *spring = qobject_cast<Spring *>(shape);
    if (!shape->objectName().isEmpty() || (spring && spring->pressedBy)) return true;
    const Node *owner = shape->hangsOn();
    for (int i = Node::staticMetaObject.propertyCount(); i < owner->metaObject()->propertyCount(); ++i) {
        const QMetaProperty field = owner->metaObject()->property(i);
        const bool isPointer = field.metaType().flags().testFlag(QMetaType::PointerToQObject);
        if (isPointer && field.read(owner).value<QObject *>() == shape) return true;
    }
    return false;
}

void Things::show(const Scene *scene)
{
    m_scene = scene;
    m_known = 0;
    m_groups.clear();
    m_hints.clear();
    motion = {};
    m_meshes.removeIf([](auto mesh) { return mesh->expired(); });
}

void Things::takeInNew()
{
    std::vector<Group> groups;
    for (; m_scene && m_known < m_scene->nodes.size(); ++m_known) {
        const Node *node = m_scene->nodes[m_known];
        if (auto *hint = qobject_cast<const Hint *>(node)) m_hints.push_back(hint);
        group(node, groups);
    }
    if (groups.empty()) return;
    buildMeshes(groups);
    for (const Group &group : groups) {
        motion.follow(group.node);
        if (const auto *spring = qobject_cast<const Spring *>(group.node)) motion.follow(spring->pressedBy);
        m_groups.push_back(group);
    }
}

// The shapes on this node. Those that always move together are one group.
void Things::group(const Node *node, std::vector<Group> &groups)
{
    Group solid{node}, smoked = solid;
    for (Node *child : node->childNodes()) {
        auto *shape = qobject_cast<Shape *>(child);
        if (!shape) continue;
        Group &whole = shape->material == "smoked" ? smoked : solid;
        if (isOnItsOwn(shape)) groups.push_back({shape, {shape}});
        else if (shape->visible) whole.shapes.append(shape); // no code can reach a hidden one to show it
    }
    for (const Group &group : {solid, smoked})
        if (!group.shapes.isEmpty()) groups.push_back(group);
}

void Things::buildMeshes(std::vector<Group> &groups)
{
    QHash<QByteArray, QList<Group *>> alike; // these share a mesh
    for (Group &group : groups) alike[Mesh::key(group.shapes, group.node)] += &group;
    for (const auto &[key, same] : alike.asKeyValueRange()) same[0]->mesh = m_meshes.value(key).lock();
    QtConcurrent::blockingMap(alike, [isFine = hasGraphicsCard()](const QList<Group *> &same) {
        const Group first = *same[0];
        const auto mesh = first.mesh ? first.mesh : std::make_shared<const Mesh>(first.shapes, first.node, isFine);
        for (Group *group : same) group->mesh = mesh;
    });
    for (const auto &[key, same] : alike.asKeyValueRange()) m_meshes[key] = same[0]->mesh;
}

// A pressed coil is drawn shorter; its far end stays where it is.
QMatrix4x4 Things::placeOf(const Group &group) const
{
    const float fraction = m_scene->tickFraction();
    const Pose pose = motion.at(group.node, fraction);
    QMatrix4x4 place = pose.matrix();
    if (const auto *spring = qobject_cast<const Spring *>(group.node); spring && spring->pressedBy) {
        const float pressed = (pose.inverse() * motion.at(spring->pressedBy, fraction).position).x() - spring->restsAt;
        place.translate(spring->to, 0, 0);
        place.scale(1 - pressed / (spring->to - spring->from), 1, 1);
        place.translate(-spring->to, 0, 0);
    }
    return place;
}

std::vector<Thing> Things::now() const
{
    std::vector<Thing> things;
    for (size_t i = 0; i < m_groups.size(); ++i) {
        const Group &group = m_groups[i];
        if (!group.node->isShown()) continue;
        const QMatrix4x4 place = placeOf(group);
        if (place(1, 3) <= Scene::TableHeight - 1) continue; // the lesson's fingertip waits under the table
        // springs stay solid: their wire hides little, and see-through levels are there to show them
        const Look look = qobject_cast<const Spring *>(group.node) ? Look::Solid : Look(group.node->shownAs);
        const bool isSmoked = look == Look::Solid && group.shapes.first()->material == "smoked";
        things.push_back({int(i), group.mesh, place, isSmoked ? Look::Smoked : look});
    }
    addHints(things);
    return things;
}

void Things::addHints(std::vector<Thing> &things) const
{
    int first = 0; // the number of this hint's first thing
    for (const Hint *hint : m_hints) {
        first += int(m_groups.size());
        if (!hint->of || !hint->isShown()) continue;
        const QMatrix4x4 move = (hint->worldPose() * motion.at(hint->of, m_scene->tickFraction()).inverse()).matrix();
        for (size_t i = 0; i < m_groups.size(); ++i)
            if (hint->shows(m_groups[i].node))
                things.push_back({first + int(i), m_groups[i].mesh, move * placeOf(m_groups[i]), Look::Hint});
    }
}
