#include "layout.h"
#include "cameracontroller.h"
#include "engine/visiblebounds.h"
#include "gamecontroller.h"
#include <QRectF>

// Places are seen from above, in units: x to the right, z up.

namespace {

using Corners = std::vector<QVector3D>; // of triangles

QPointF fromAbove(QVector3D place) { return {place.x(), place.z()}; }
QRectF fromAbove(const Extent &box) { return {fromAbove(box.low), fromAbove(box.high)}; }
double distance(QPointF a, QPointF b) { return std::sqrt(QPointF::dotProduct(a - b, a - b)); }
Extent boxAround(const Corners &corners)
{
    Extent box;
    for (const QVector3D &corner : corners) box.add(corner);
    return box;
}

bool hasShape(const Extent &box) { return box.low.x() < box.high.x(); }
Extent moved(const Extent &box, const Pose &by)
{
    Extent there;
    for (const QVector3D &corner : box.corners()) there.add(by * corner);
    return there;
}

// Squares of the table. What goes on the weapon first needs the way to it, and so what goes on later may not lie there.
class Squares {
public:
    static constexpr quint8 Always = 0, Last = 254; // else the place in the order in which parts go on
    void keepFree(const QRectF &area, quint8 from = Always)
    {
        forEach(area, [this, from](size_t square) { return m_freeUntil[square] = std::min(m_freeUntil[square], from), true; });
    }
    bool areFreeFor(quint8 part, const QRectF &area) const
    {
        return forEach(area, [this, part](size_t square) { return part <= m_freeUntil[square]; });
    }

private:
    static constexpr int Side = 256, PerUnit = 20;
    static int at(double place) { return std::clamp(int(std::floor(place * PerUnit)) + Side / 2, 0, Side - 1); }
    template <class Does> static bool forEach(const QRectF &area, Does does) // as long as it returns true
    {
        const int left = at(area.left()), right = at(area.right()), top = at(area.bottom());
        for (int z = at(area.top()); z <= top; ++z)
            for (int x = left; x <= right; ++x)
                if (!does(size_t(z * Side + x))) return false;
        return true;
    }
    std::vector<quint8> m_freeUntil = std::vector<quint8>(Side * Side, Last); // the last part that may lie there
};

struct Part {
    DetailDetachable *part;
    quint8 number; // in the order in which parts go on
    const Detail *carrier; // the loose part to which it is fitted, or null
    QPointF comesOffAt;
    QRectF box; // as it lies now
    QRectF room; // the same with what comes out of it there
    double height; // at which most of it is above the table
    QRectF place = {}; // to which its box goes
};

// The ends of its ways, and a little further, for the finger that draws it there.
std::vector<Pose> endsForFinger(const Detail &part)
{
    constexpr float Further = 0.2f; // units
    std::vector<Pose> ends = part.ends();
    for (Pose &end : ends) end.position += (end.position - part.worldPosition()).normalized() * Further;
    return ends;
}

class Layout {
public:
    // Of a weapon that is assembled. `loose`: what lies beside it when it is taken apart, in the order in which it goes on.
    Layout(const GameController &game, const QList<DetailDetachable *> &loose) : m_game(game), m_scene(*game.scene), m_loose(loose)
    {
        const QSizeF screen = m_scene.camera->screen;
        if (!screen.isEmpty()) m_shape = CameraController::shapeOfPicture(screen, game.headroom());
        const Corners weapon = cornersOfWeapon();
        m_weapon = m_needed = fromAbove(boxAround(weapon));
        for (const DetailDetachable *part : game.parts.detachables)
            if (part->isShown() && part->comesOff()) findWay(*part);
        for (const auto &[part, boxes] : m_ways)
            for (const Extent &box : boxes) m_needed |= fromAbove(box);
        m_eye = heightOver(1.1 * std::max(m_needed.width() / m_shape, m_needed.height())); // parts need a little more
        keepFree(weapon);
        for (const auto &[part, boxes] : m_ways)
            for (const Extent &box : boxes) m_squares.keepFree(hiddenBy(box), numberOf(part));
    }

    void keepOffWeapon() // as it stands now, open perhaps
    {
        const Corners weapon = cornersOfWeapon();
        m_needed |= fromAbove(boxAround(weapon));
        keepFree(weapon);
    }
    void keepOff(const Node *node)
    {
        if (const Extent box = visibleBounds(m_scene, node); hasShape(box)) m_squares.keepFree(hiddenBy(box));
    }
    void show(const Node *node) { m_needed |= boxOf(node); }
    QRectF boxOf(const Node *node, const Pose &then = {}) const
    {
        const Extent box = visibleBounds(m_scene, node, then);
        return hasShape(box) ? fromAbove(box) : QRectF();
    }

    QRectF lay(const QList<DetailDetachable *> &parts) // returns what is then to be seen
    {
        std::vector<Part> all;
        for (DetailDetachable *part : parts)
            if (const Part lying = asItLies(part); lying.box.isValid()) all.push_back(lying);
        const QRectF picture = smallestPicture(all);
        layIn(picture, all);
        QRectF shown = m_needed;
        for (const Part &each : all) {
            const QPointF by = each.place.topLeft() - each.box.topLeft();
            each.part->tableAt += QVector3D(float(by.x()), 0, float(by.y()));
            m_squares.keepFree(each.place);
            shown |= seen(each.place, 2 * each.height, picture.center()) | each.room.translated(by);
        }
        m_needed = picture;
        return shown;
    }

private:
    // --- the weapon ---
    Corners cornersOfWeapon() const
    {
        return visibleCorners(m_scene, [](const Node *shape) { return Detail::ownerOf(shape) && !Detail::looseOwnerOf(shape); });
    }
    bool goesOnAfter(const Detail &one, const Detail &other) const
    {
        const auto place = [this](const Detail &part) { return std::ranges::find(m_loose, &part) - m_loose.begin(); };
        return place(one) < m_loose.size() && place(one) > place(other);
    }

    void findWay(const DetailDetachable &part)
    {
        const QPointF home = m_comesOffAt[&part] = fromAbove(part.worldMiddle());
        const Detail *carrier = Detail::ownerOf(part.hangsOn());
        if (!carrier || goesOnAfter(*carrier, part)) return; // it comes out of that on the table
        const Extent here = visibleBounds(m_scene, &part);
        if (!hasShape(here)) return;
        for (const Pose &end : endsForFinger(part)) {
            m_ways[&part].push_back(moved(here, end * part.worldPose().inverse()));
            const QPointF at = fromAbove(end * part.middle());
            if (distance(at, home) > distance(m_comesOffAt[&part], home)) m_comesOffAt[&part] = at;
        }
    }

    // --- as the camera sees it ---
    static double heightOver(double picture) { return 1.06 * picture; } // of a camera that sees so much from bottom to top
    // What an area hides that is so high above the table: from its middle, the further out the higher it is.
    QRectF seen(const QRectF &area, double height, QPointF middle) const
    {
        const double larger = 1 / (1 - height / m_eye);
        return area | QRectF(middle + (area.topLeft() - middle) * larger, area.size() * larger);
    }
    QRectF hiddenBy(const Extent &box) const { return seen(fromAbove(box), double(box.high.y() - Scene::TableHeight), m_needed.center()); }
    void keepFree(const Corners &corners)
    {
        for (size_t i = 0; i + 2 < corners.size(); i += 3) {
            Extent triangle;
            for (size_t k = i; k < i + 3; ++k) triangle.add(corners[k]);
            m_squares.keepFree(hiddenBy(triangle));
        }
    }

    // --- the parts ---
    quint8 numberOf(const DetailDetachable *part) const
    {
        const qsizetype number = m_loose.indexOf(part) + 1;
        return number > 0 ? quint8(std::min(number, qsizetype(Squares::Last))) : Squares::Last;
    }
    Part asItLies(DetailDetachable *part) const
    {
        const Pose toTable = part->isOff() ? Pose() : part->tablePose() * part->worldPose().inverse();
        const Extent box = visibleBounds(m_scene, part, toTable);
        Extent room = box;
        for (const DetailDetachable *other : m_game.parts.detachables)
            if (other != part && other->isOff() && other->isShown() && Detail::looseOwnerOf(other->fittedTo) == part)
                for (const Pose &end : endsForFinger(*other)) room.add(visibleBounds(m_scene, other, end * other->worldPose().inverse()));
        part->tableAt.setY(Scene::TableHeight - box.low.y());
        const QVector3D size = box.high - box.low;
        const double height = double(std::min({size.x(), size.y(), size.z()})) / 2; // it will lie flat
        return {part, numberOf(part), Detail::looseOwnerOf(part->fittedTo), m_comesOffAt[part], fromAbove(box), fromAbove(room), height};
    }

    // In which all have room.
    QRectF smallestPicture(std::vector<Part> &parts) const
    {
        constexpr double Larger = 1.06, Little = 0.1; // units
        constexpr int Tries = 30;
        double height = std::max(m_needed.height(), m_needed.width() / m_shape);
        for (int i = 0; i < Tries; ++i, height *= Larger) {
            const double freeX = height * m_shape - m_needed.width(), freeZ = height - m_needed.height();
            QRectF best;
            double least = INFINITY;
            for (const double left : {0.5, 0.0, 1.0}) // fractions of what is free
                for (const double below : {0.5, 0.25, 0.75}) {
                    if ((freeX < Little && left != 0.5) || (freeZ < Little && below != 0.5)) continue;
                    const QRectF picture(m_needed.left() - left * freeX, m_needed.top() - below * freeZ, height * m_shape, height);
                    if (const double away = layIn(picture, parts); away < least) least = away, best = picture;
                }
            if (least < INFINITY) return best;
        }
        return m_needed;
    }

    // Returns how far they lie from where they come off, all in all; infinite if they have no room.
    double layIn(const QRectF &picture, std::vector<Part> &parts) const
    {
        const double gap = 0.045 * picture.height();
        Squares squares = m_squares;
        std::vector<QRectF> neighbours{m_weapon, m_needed, picture.adjusted(-gap, -gap, gap, gap)};
        double sum = 0;
        QPointF last = parts.empty() ? QPointF() : parts[0].comesOffAt;
        for (Part &part : parts) {
            QPointF goal = part.comesOffAt;
            for (const Part *other = &parts[0]; other != &part; ++other)
                if (other->part == part.carrier) goal = other->place.center();
            const double width = part.box.width(), height = part.box.height();
            double least = INFINITY;
            const auto tryAt = [&](double x, double z) {
                const QRectF place(x - width / 2, z - height / 2, width, height);
                const double away = distance({x, z}, goal) + 0.3 * distance({x, z}, last);
                if (away >= least || !picture.contains(part.room.translated(place.topLeft() - part.box.topLeft()))) return;
                if (!squares.areFreeFor(part.number, seen(place, part.height, picture.center()).adjusted(-gap, -gap, gap, gap))) return;
                least = away;
                part.place = place;
            };
            for (const QRectF &next : neighbours) {
                const double besideX = width / 2 + gap + 0.051, besideZ = height / 2 + gap + 0.051;
                for (const double z : {next.center().y(), next.top() + height / 2, next.bottom() - height / 2, goal.y()})
                    for (const double x : {next.left() - besideX, next.left() + besideX, next.right() - besideX, next.right() + besideX})
                        tryAt(x, z);
                for (const double x : {next.center().x(), next.left() + width / 2, next.right() - width / 2, goal.x()})
                    for (const double z : {next.top() - besideZ, next.top() + besideZ, next.bottom() - besideZ, next.bottom() + besideZ})
                        tryAt(x, z);
            }
            if (least == INFINITY) return least;
            squares.keepFree(seen(part.place, part.height, picture.center()));
            neighbours.push_back(part.place);
            last = part.place.center();
            sum += least;
        }
        return sum;
    }

    const GameController &m_game;
    const Scene &m_scene;
    QList<DetailDetachable *> m_loose;
    double m_shape = 16 / 9.0; // of the picture: its width to its height
    QRectF m_weapon;
    QRectF m_needed; // in the picture: also the ways on which parts come off
    double m_eye = 0; // the camera's height, roughly
    Squares m_squares;
    std::map<const DetailDetachable *, std::vector<Extent>> m_ways; // where each part is as it comes off
    QMap<const Detail *, QPointF> m_comesOffAt;
};

} // namespace

QList<DetailDetachable *> partsToLay(const GameController &game)
{
    QList<DetailDetachable *> all, parts;
    for (const StepRow &row : game.attachSteps.rows)
        for (const Requirement &each : row.toBeDone())
            if (auto *part = qobject_cast<DetailDetachable *>(each.part)) all += part;
    all += game.parts.detachables;
    for (DetailDetachable *part : std::as_const(all))
        if (part->comesOff() && part->tableAt.isNull() && !parts.contains(part)) parts += part;
    return parts;
}

QRectF layOut(GameController &game, const QList<DetailDetachable *> &parts, bool forFiring)
{
    const auto isLoose = [](const DetailDetachable *part) { return part->isOff() && part->isShown(); };
    const auto some = [&parts](auto counts) {
        QList<DetailDetachable *> found;
        std::ranges::copy_if(parts, std::back_inserter(found), counts);
        return found;
    };
    for (DetailDetachable *part : parts) part->tableAt = {};
    game.begin(GameModes::attaching);
    const QList<DetailDetachable *> apart = some(isLoose);
    game.begin(GameModes::detaching);
    Layout layout(game, apart);

    game.begin(forFiring ? GameModes::firing : GameModes::attaching);
    layout.keepOffWeapon();
    for (const DetailDetachable *part : game.parts.detachables)
        if (isLoose(part) && !parts.contains(part)) layout.keepOff(part), layout.show(part); // where the scene lays it
    if (forFiring && game.ammunition()) layout.keepOff(game.ammunition()), layout.show(game.ammunition());
    QRectF picture = layout.lay(some(isLoose));
    QList<DetailDetachable *> others =
        some([&](const DetailDetachable *part) { return part->isShown() && !isLoose(part); }); // on the weapon
    std::ranges::reverse(others); // a magazine first
    layout.lay(others);
    if (forFiring) {
        constexpr double Around = 0.25; // units, for levers and butts that swing
        for (const Detail *part : game.parts.details) // also a magazine's way back to its place on the table
            for (const Pose &end : part->ends()) picture |= layout.boxOf(part, end * part->worldPose().inverse());
        picture.adjust(-Around, -Around, Around, Around);
    }

    const auto place = [](QPointF at) { return QVector3D(float(at.x()), 0, float(at.y())); };
    game.looseBounds->cover({place(picture.topLeft()), place(picture.bottomRight())}); // a large weapon needs a large table
    game.cameraController->moveBounds->cover({place(picture.center()), place(picture.center())});
    return picture;
}
