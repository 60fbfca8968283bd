#include "areas.h"
#include <QPolygonF>
#include <algorithm>

QRectF areaOnScreen(const std::vector<QVector3D> &places, const QMatrix4x4 &toScreen)
{
    QPolygonF seen;
    for (const QVector3D &place : places) {
        const QVector4D at = toScreen * QVector4D(place, 1);
        if (at.w() <= 0.05f) return WholeScreen; // beside or behind the camera: what reaches there could be anywhere on the screen
        seen << (at / at.w()).toPointF();
    }
    return seen.boundingRect();
}

Areas::Areas(const Thing &thing, const QMatrix4x4 &toScreen)
{
    std::vector<QVector3D> corners, aroundShadow;
    QPolygonF shadows;
    for (const QVector3D &corner : thing.mesh->extent.corners()) {
        const QVector3D place = corners.emplace_back(thing.place.map(corner));
        const QVector2D shadow = shadowOf(place, Slant);
        shadows << shadow.toPointF();
        for (float rim : {-SoftRim, SoftRim}) aroundShadow.emplace_back(shadow.x() + rim, Scene::TableHeight, shadow.y() + rim);
        top = std::max(top, place.y());
    }
    if (top == Scene::TableHeight) return;
    onTable = shadows.boundingRect();
    onScreen = areaOnScreen(corners, toScreen);
    withShadow = onScreen | areaOnScreen(aroundShadow, toScreen);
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
