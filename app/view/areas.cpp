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

void Changes::find(const Picture &picture, QSize size)
{
    const std::vector<Areas> lastAreas = std::exchange(areas, {});
    for (const Thing &thing : picture.things) areas.emplace_back(thing, picture.toScreen);
    onTable = m_size.isEmpty() ? Covered : QRectF();
    QRectF screen;
    const auto addDifferent = [&](const std::vector<Thing> &things, const std::vector<Areas> &theirs, const std::vector<Thing> &others) {
        for (size_t i = 0; i < things.size(); ++i) {
            const auto other = std::ranges::lower_bound(others, things[i].number, {}, &Thing::number);
            if (other != others.end() && *other == things[i]) continue;
            onTable |= theirs[i].onTable;
            screen |= theirs[i].withShadow;
        }
    };
    addDifferent(picture.things, areas, m_last.things); // what has come or moved,
    addDifferent(m_last.things, lastAreas, picture.things); // and where it was
    isNewSize = size != m_size;
    isNothing = !isNewSize && picture == m_last;
    const bool isAfresh = isNewSize || picture.toScreen != m_last.toScreen || picture.boards != m_last.boards ||
                          picture.quality != m_last.quality || picture.bursts != m_last.bursts || (picture.water < 0) != (m_last.water < 0);
    onScreen = pixels(isAfresh ? WholeScreen : screen, WholeScreen, size);
    if (picture.hurries) m_coarse |= onScreen;
    else onScreen |= std::exchange(m_coarse, {});
    m_last = picture;
    m_size = size;
}
