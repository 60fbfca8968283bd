// Prints a scene as text: its parts with their places, values and conditions, the shapes, the steps, and the games
// that the scripted hand plays. A scene that has only been rewritten must give the same text.
#include "commands.h"
#include "engine/shape.h"
#include "hand/playing.h"
#include <QQmlComponent>

namespace {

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

QString asText(const Way *way)
{
    QStringList points{asText(way->end ? way->worldPosition() : way->from)};
    if (!way->end) points += asText(way->to);
    for (const Way *line = way; line && line->end; line = line->next) points += asText(line->end->worldPosition());
    return "way " + points.join(" .. ") + " seat " + asText(double(way->seatRadius));
}

QString asText(const QString &name, const QVariant &value)
{
    if (value.canConvert<QQmlScriptString>() && value.metaType() == QMetaType::fromType<QQmlScriptString>()) {
        const auto text = value.value<QQmlScriptString>();
        if (text.isEmpty()) return {};
        QStringList names;
        if (QStringList{"ignores", "shows", "through", "glass", "edges", "holes"}.contains(name)) {
            for (const Node *node : nodesListed(text)) names += nameOf(node);
            return names.join(" ");
        }
        const When when(text, true);
        When::readAll();
        return asText(double(when.value()));
    }
    if (value.metaType() == QMetaType::fromType<QVector3D>()) return asText(value.value<QVector3D>());
    if (value.canConvert<QObject *>()) {
        const auto *object = value.value<QObject *>();
        if (!object) return {};
        if (const auto *way = qobject_cast<const Way *>(object)) return asText(way);
        if (qobject_cast<const QQmlComponent *>(object)) return "component";
        return nameOf(object);
    }
    if (value.metaType() == QMetaType::fromType<QList<qreal>>()) {
        QStringList all;
        for (const qreal number : value.value<QList<qreal>>()) all += asText(number);
        return all.join(" ");
    }
    if (value.metaType() == QMetaType::fromType<QVariantList>() || value.metaType() == QMetaType::fromType<QList<int>>()) {
        QStringList all;
        for (const QVariant &each : value.toList()) all += asText(name, each);
        return "[" + all.join(" ") + "]";
    }
    if (value.typeId() == QMetaType::Double || value.typeId() == QMetaType::Float) return asText(value.toDouble());
    return value.toString();
}

// Properties that are left out, because the same values are printed in another form.
const QStringList Shorthand{"data",   "position", "angles",   "allAngles", "material", "slidesFrom", "slidesTo", "bothSides",
                            "swings", "sounds",   "freeWhen", "lips",      "ramp",     "ejectsAt",   "round"};

// All values of an object, independent of the way in which the scene gives them.
QString asText(const QObject *object)
{
    const QMetaObject *type = classOf(object);
    QStringList all;
    for (int i = QObject::staticMetaObject.propertyCount(); i < type->propertyCount(); ++i) {
        const QMetaProperty property = type->property(i);
        const QString name = property.name();
        if (Shorthand.contains(name)) continue;
        QString value;
        if (QByteArray(property.typeName()).startsWith("QQmlListProperty")) {
            const QQmlListReference list(const_cast<QObject *>(object), property.name());
            QStringList names;
            for (qsizetype k = 0; k < list.count(); ++k) names += nameOf(list.at(k));
            value = names.join(" ");
        } else {
            value = asText(name, property.read(object));
        }
        if (!value.isEmpty()) all += name + "=" + value;
    }
    all.sort();
    return all.join(" | ");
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
            const double x = double(p.x()), y = double(p.y()), z = double(p.z()), share = area / 3;
            const double parts[] = {x, y, z, x * x, y * y, z * z, x * y, y * z, z * x};
            for (int i = 0; i < 9; ++i) sums[i + 1] += share * parts[i];
        }
        for (int i = 0; i < 3; ++i)
            sums[10] += area / 3 * double(QVector3D::dotProduct(pose.rotation.rotatedVector(corner[i].normal), (a + b + c) / 3));
        for (int i = 0; i < 3; ++i) sums[11] += area / 3 * double(corner[i].edge);
    }
};

void printPlan(const Scene &scene, QStringList &lines)
{
    QMap<QString, Drawn> drawn;
    const Pose plan = scene.find<GameController>()->rootDetail->worldPose().inverse();
    for (Node *node : scene.nodes) {
        auto *shape = qobject_cast<Shape *>(node);
        if (!shape) continue;
        const Node *owner = shape->hangsOn();
        while (owner && owner->objectName().isEmpty() && owner->metaObject() == &Node::staticMetaObject) owner = owner->hangsOn();
        const QString key = QString("%1, %2%3%4, on %5")
                                .arg(classOf(shape)->className() == QByteArray("Marking") ? "marking" : "shape", shape->material,
                                     shape->checkered ? ", checkered" : "", shape->isShown() ? "" : ", hidden", nameOf(owner));
        Drawn &sum = drawn[key];
        const Shape::Triangles triangles = shape->mesh(true);
        for (size_t i = 0; i + 2 < triangles.size(); i += 3) sum.add(&triangles[i], plan * shape->worldPose());
    }
    for (const auto &[key, sum] : drawn.asKeyValueRange()) {
        QStringList numbers;
        for (const double number : sum.sums) numbers += asText(number, 6);
        lines += key + ": " + numbers.join(" ");
    }
}

void printObjects(const Scene &scene, QStringList &lines)
{
    for (const QObject *object : scene.root->findChildren<QObject *>()) {
        const auto *node = qobject_cast<const Node *>(object);
        if (qobject_cast<const Shape *>(object) && !qobject_cast<const Spring *>(object)) continue;
        if (qobject_cast<const Way *>(object) || qobject_cast<const QQmlComponent *>(object)) continue;
        if (qobject_cast<const Condition *>(object)) continue; // it is printed where it is asked for
        // the node only groups shapes
        if (node && object->objectName().isEmpty() && node->metaObject() == &Node::staticMetaObject) continue;
        if (QStringList{"GUIController", "Hint"}.contains(classOf(object)->className())) continue; // these belong to the screen
        const QString what = asText(object);
        lines += QString("%1 %2%3: %4")
                     .arg(classOf(object)->className(), nameOf(object),
                          node ? " on " + nameOf(node->hangsOn()) + " at " + asText(node->worldPose()) : "", what);
    }
}

void printSteps(const char *half, const StepTable &table, QStringList &lines)
{
    auto all = [](const QList<Requirement> &conditions) {
        QStringList names;
        for (const Requirement &c : conditions) names += QString("%1:%2:%3").arg(nameOf(c.part)).arg(c.allowed.mask, 0, 16).arg(c.kind);
        names.sort();
        return names.join(" ");
    };
    int number = 0;
    for (const StepRow &row : table.rows) {
        QStringList names;
        for (const Node *node : row.shows) names += nameOf(node);
        names += "|";
        for (const Node *node : row.through) names += nameOf(node);
        lines += QString("%1 %2 %3: about %4 wants %5 shows %6")
                     .arg(half)
                     .arg(++number)
                     .arg(row.name, all(row.toBeDone), all(row.toBeRight), names.join(" "));
    }
}

} // namespace

int printModel(const QString &model)
{
    const std::unique_ptr<Scene> scene = openToPlay(model);
    if (!scene) return 2;
    auto &game = *scene->find<GameController>();
    game.startGame(GameModes::firing);
    auto print = [](const QString &title, QStringList lines, bool sorted) {
        if (sorted) lines.sort();
        printf("== %s\n%s\n", qPrintable(title), qPrintable(lines.join('\n')));
    };
    QStringList lines;
    printPlan(*scene, lines);
    printObjects(*scene, lines);
    print("scene", lines, true);
    lines.clear();
    printSteps("apart", game.detachSteps, lines);
    printSteps("together", game.attachSteps, lines);
    for (const Mover *part : game.parts.all) lines += "then " + nameOf(part);
    print("order", lines, false);

    WalkThrough walk(*scene);
    for (const GameModes::GameMode mode : {GameModes::detaching, GameModes::attaching, GameModes::firing}) {
        Hand hand(*scene);
        lines.clear();
        const auto listening = QObject::connect(&game, &GameController::trace, [&](const QString &line) {
            lines += QString("%1 s %2").arg(double(scene->time()), 0, 'f', 2).arg(line);
        });
        walk.play(mode, hand, [&](const WalkThrough::Action &action) {
            lines += "[" + action.text + "]";
            return true;
        });
        print(nameOf(mode), lines + hand.failures, false);
        lines.clear();
        printObjects(*scene, lines);
        print("after " + nameOf(mode), lines, true);
        QObject::disconnect(listening);
    }
    return 0;
}
