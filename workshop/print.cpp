// Prints a scene as text: its parts with their places, values and conditions, the shapes, the steps, and the games
// that the scripted hand plays. A scene that has only been rewritten must give the same text.
#include "commands.h"
#include "engine/shape.h"
#include <QQmlComponent>

namespace {

QStringList sorted(QStringList lines)
{
    lines.sort();
    return lines;
}

QString asText(double number, int digits = 4)
{
    const QString text = QString::number(number, 'f', digits);
    return text.startsWith('-') && text.toDouble() == 0 ? text.mid(1) : text;
}
QString asText(QVector3D v) { return asText(double(v.x())) + "," + asText(double(v.y())) + "," + asText(double(v.z())); }
QString asText(const Pose &pose)
{
    return asText(pose.position) + " toward " + asText(pose.rotation.rotatedVector({1, 0, 0})) + " up " +
           asText(pose.rotation.rotatedVector({0, 0, 1}));
}

// The C++ class of an object: QML creates its own types on top of these.
const QMetaObject *classOf(const QObject *object)
{
    const QMetaObject *type = object->metaObject();
    while (QByteArray(type->className()).contains("_QML")) type = type->superClass();
    return type;
}

// The object's id. An object without one is named by its class and the nearest named object that contains it.
QString nameOf(const QObject *object)
{
    if (!object) return "none";
    if (!object->objectName().isEmpty()) return object->objectName();
    const QObject *outer = object->parent();
    while (outer && outer->objectName().isEmpty()) outer = outer->parent();
    return QString("%1 in %2").arg(classOf(object)->className(), outer ? outer->objectName() : "scene");
}

template <class Objects> QString namesOf(const Objects &objects)
{
    QStringList names;
    for (const QObject *each : objects) names += nameOf(each);
    return names.join(" ");
}

QString asText(const Way *way)
{
    QStringList points{asText(way->worldPosition())};
    for (const Way *line = way; line; line = line->next) points += asText(line->end->worldPosition());
    return "way " + points.join(" .. ") + " seat " + asText(double(way->seatRadius));
}

// Of a condition its value, of a list of parts their names.
QString asText(const QString &field, const QQmlScriptString &text)
{
    if (text.isEmpty()) return {};
    if (QStringList{"ignores", "shows", "through", "glass", "edges", "holes"}.contains(field)) return namesOf(nodesListed(text));
    return asText(double(When(text, true).value()));
}

QString asText(const QString &field, const QVariant &value)
{
    const QMetaType type = value.metaType();
    if (type == QMetaType::fromType<QQmlScriptString>()) return asText(field, value.value<QQmlScriptString>());
    if (type == QMetaType::fromType<QVector3D>()) return asText(value.value<QVector3D>());
    if (type == QMetaType::fromType<double>() || type == QMetaType::fromType<float>()) return asText(value.toDouble());
    if (value.canConvert<QObject *>()) {
        const auto *object = value.value<QObject *>();
        if (const auto *way = qobject_cast<const Way *>(object)) return asText(way);
        return qobject_cast<const QQmlComponent *>(object) ? "component" : object ? nameOf(object) : QString();
    }
    const bool isNumbers = type == QMetaType::fromType<QList<qreal>>();
    if (!isNumbers && type != QMetaType::fromType<QVariantList>() && type != QMetaType::fromType<QList<int>>()) return value.toString();
    QStringList all;
    for (const QVariant &each : value.toList()) all += asText(field, each);
    return isNumbers ? all.join(" ") : "[" + all.join(" ") + "]";
}

// Properties that are left out, because the same values are printed in another form.
const QStringList Shorthand{"data",      "position", "angles", "allAngles", "material", "slidesFrom", "slidesTo", "slidesBy",
                            "bothSides", "swings",   "sounds", "lips",      "ramp",     "ejectsAt",   "round"};

// All values of an object, independent of the way in which the scene gives them.
QString asText(const QObject *object)
{
    const QMetaObject *type = classOf(object);
    QStringList all;
    for (int i = QObject::staticMetaObject.propertyCount(); i < type->propertyCount(); ++i) {
        const QMetaProperty property = type->property(i);
        const QString name = property.name();
        if (Shorthand.contains(name) || type->indexOfProperty(property.name()) != i) continue; // or declared anew by its own class
        QString value;
        if (QByteArray(property.typeName()).startsWith("QQmlListProperty")) {
            const QQmlListReference list(const_cast<QObject *>(object), property.name());
            QObjectList objects;
            for (qsizetype k = 0; k < list.count(); ++k) objects += list.at(k);
            value = namesOf(objects);
        } else {
            value = asText(name, property.read(object));
        }
        if (!value.isEmpty()) all += name + "=" + value;
    }
    return sorted(all).join(" | ");
}

// The surface that a part shows in one material: its area, position and distribution. The result does not
// depend on the number of shapes, nor on how their faces are divided into triangles.
struct Drawn {
    double sums[12] = {};
    void add(const Shape::Vertex *corner, const Pose &pose)
    {
        const QVector3D a = pose * corner[0].position, b = pose * corner[1].position, c = pose * corner[2].position;
        const double area = double(QVector3D::crossProduct(b - a, c - a).length()) / 2;
        sums[0] += area;
        for (QVector3D p : {(a + b) / 2, (b + c) / 2, (c + a) / 2}) {
            const double x = double(p.x()), y = double(p.y()), z = double(p.z()), fraction = area / 3;
            const double parts[] = {x, y, z, x * x, y * y, z * z, x * y, y * z, z * x};
            for (int i = 0; i < 9; ++i) sums[i + 1] += fraction * parts[i];
        }
        for (int i = 0; i < 3; ++i)
            sums[10] += area / 3 * double(QVector3D::dotProduct(pose.rotation.rotatedVector(corner[i].normal), (a + b + c) / 3));
        for (int i = 0; i < 3; ++i) sums[11] += area / 3 * double(corner[i].edge);
    }
};

QStringList shapesOf(const Scene &scene)
{
    QMap<QString, Drawn> drawn;
    const Pose plan = scene.find<GameController>()->rootDetail->worldPose().inverse();
    for (Shape *shape : scene.all<Shape>()) {
        const Node *owner = shape->hangsOn();
        while (owner && owner->objectName().isEmpty() && owner->metaObject() == &Node::staticMetaObject) owner = owner->hangsOn();
        const QString key = QString("%1, %2%3%4, on %5")
                                .arg(classOf(shape)->className() == QByteArray("Marking") ? "marking" : "shape", shape->material,
                                     shape->checkered ? ", checkered" : "", shape->isShown() ? "" : ", hidden", nameOf(owner));
        Drawn &sum = drawn[key];
        const Shape::Triangles triangles = shape->mesh(true);
        for (size_t i = 0; i + 2 < triangles.size(); i += 3) sum.add(&triangles[i], plan * shape->worldPose());
    }
    QStringList lines;
    for (const auto &[key, sum] : drawn.asKeyValueRange()) {
        QStringList numbers;
        for (const double number : sum.sums) numbers += asText(number, 6);
        lines += key + ": " + numbers.join(" ");
    }
    return lines;
}

QStringList objectsOf(const Scene &scene)
{
    QStringList lines;
    for (const QObject *object : scene.root->findChildren<QObject *>()) {
        const auto *node = qobject_cast<const Node *>(object);
        if (qobject_cast<const Shape *>(object) && !qobject_cast<const Spring *>(object)) continue;
        if (qobject_cast<const Way *>(object) || qobject_cast<const QQmlComponent *>(object)) continue;
        if (qobject_cast<const Condition *>(object)) continue; // it is printed where it is asked for
        // the node only groups shapes
        if (node && object->objectName().isEmpty() && node->metaObject() == &Node::staticMetaObject) continue;
        if (QStringList{"GUIController", "Hint"}.contains(classOf(object)->className())) continue; // these belong to the screen
        const QString place = node ? " on " + nameOf(node->hangsOn()) + " at " + asText(node->worldPose()) : "";
        lines += QString("%1 %2%3: %4").arg(classOf(object)->className(), nameOf(object), place, asText(object));
    }
    return lines;
}

// Each with its part, the states and the field in which this step asks for it: 0 `brings`, or an earlier step; 1 `reaches`; 2 `still`.
QString asText(const QList<Requirement> &all, const StepRow &row)
{
    QStringList texts;
    for (const Requirement &each : all) {
        const int field = row.still.contains(each) ? 2 : row.reaches.contains(each) ? 1 : 0;
        texts += QString("%1:%2:%3").arg(nameOf(each.part)).arg(each.allowed.bits.to_ulong(), 0, 16).arg(field);
    }
    return sorted(texts).join(" ");
}

QStringList stepsOf(const char *half, const StepTable &table)
{
    QStringList lines;
    for (const StepRow &row : table.rows)
        lines += QString("%1 %2 %3: about %4 wants %5 shows %6")
                     .arg(half)
                     .arg(lines.size() + 1)
                     .arg(row.name, asText(row.toBeDone(), row), asText(row.toBeRight, row),
                          (namesOf(row.shows) + " | " + namesOf(row.through)).trimmed());
    return lines;
}

// What happens while the scripted hand plays.
QStringList gameOf(Scene &scene, GameModes::GameMode mode)
{
    QStringList lines;
    QObject listener;
    QObject::connect(scene.find<GameController>(), &GameController::trace, &listener,
                     [&](const QString &line) { lines += QString("%1 s %2").arg(double(scene.time()), 0, 'f', 2).arg(line); });
    Hand hand(scene);
    WalkThrough(scene).play(mode, hand, [&](const WalkThrough::Action &action) {
        lines += "[" + action.text + "]";
        return true;
    });
    return lines + hand.failures;
}

void print(const QString &title, const QStringList &lines) { printf("== %s\n%s\n", qPrintable(title), qPrintable(lines.join('\n'))); }

} // namespace

int printModel(Scene &scene)
{
    auto &game = *scene.find<GameController>();
    game.startGame(GameModes::firing);
    print("scene", sorted(shapesOf(scene) + objectsOf(scene)));
    QStringList order = stepsOf("apart", game.detachSteps) + stepsOf("together", game.attachSteps);
    for (const Mover *part : game.parts.all) order += "then " + nameOf(part);
    print("order", order);
    for (const GameModes::GameMode mode : {GameModes::detaching, GameModes::attaching, GameModes::firing}) {
        print(nameOf(mode), gameOf(scene, mode));
        print("after " + nameOf(mode), sorted(objectsOf(scene)));
    }
    return 0;
}
