#include "areas.h"
#include <QPolygonF>
#include <algorithm>

Areas::Areas(const Thing &thing, const QMatrix4x4 &toScreen)
{
    QPolygonF table, itself, shade;
    auto see = [&](QVector3D place, QPolygonF &screen) {
        const QVector4D seen = toScreen * QVector4D(place, 1);
        if (seen.w() > 0.05f) screen << (seen / seen.w()).toPointF();
        else screen << WholeScreen.topLeft() << WholeScreen.bottomRight(); // behind the camera: it could be anywhere on the screen
    };
    for (const QVector3D &corner : thing.mesh->extent.corners()) {
        const QVector3D place = thing.place.map(corner);
        const QVector2D shadow = shadowOf(place, Slant);
        table << shadow.toPointF();
        top = std::max(top, place.y());
        see(place, itself);
        for (float rim : {-SoftRim, SoftRim}) see({shadow.x() + rim, Scene::TableHeight, shadow.y() + rim}, shade);
    }
    if (top == Scene::TableHeight) return;
    onTable = table.boundingRect();
    onScreen = itself.boundingRect();
    withShadow = onScreen | shade.boundingRect();
}

// Adds where a thing is that the other picture lacks, or shows elsewhere.
void Changes::addMissing(const std::vector<Thing> &other, const std::vector<Thing> &things, const std::vector<Areas> &places)
{
    for (size_t i = 0; i < things.size(); ++i) {
        const auto same = std::ranges::lower_bound(other, things[i].number, {}, &Thing::number);
        if (same != other.end() && *same == things[i]) continue;
        onTable |= places[i].onTable;
        m_moved |= places[i].withShadow;
    }
}

void Changes::find(const Picture &picture, QSize size)
{
    const std::vector<Areas> lastAreas = std::exchange(areas, {});
    for (const Thing &thing : picture.things) areas.emplace_back(thing, picture.toScreen);
    onTable = m_size.isEmpty() ? Covered : QRectF();
    m_moved = {};
    addMissing(m_last.things, picture.things, areas); // what has come or moved,
    addMissing(picture.things, m_last.things, lastAreas); // and where it was
    // whatever changes the whole screen
    const auto everywhere = [](const Picture &p) { return std::tuple(p.toScreen, p.boards, p.quality, p.bursts, p.water < 0); };
    isNewSize = size != m_size;
    isNothing = !isNewSize && picture == m_last;
    onScreen = pixels(isNewSize || everywhere(picture) != everywhere(m_last) ? WholeScreen : m_moved, WholeScreen, size);
    if (picture.care == Care::Least) m_coarse |= onScreen;
    else onScreen |= std::exchange(m_coarse, {});
    m_last = picture;
    m_size = size;
}
