#include "footprint.h"
#include "visiblebounds.h"
#include <QBitmap>
#include <QPainter>
#include <QPainterPath>

static constexpr int PerUnit = 60; // pixels

// A part that lay in a trigger guard, or in a revolver's empty window, would seem to belong there.
static QRegion withoutHoles(const QRegion &region)
{
    QPainterPath edges;
    edges.addRegion(region);
    QRegion filled = region;
    for (const QPolygonF &edge : edges.simplified().toSubpathPolygons()) filled += edge.toPolygon();
    return filled;
}

Footprint::Footprint(const std::function<void(QPainter &painter)> &paint)
{
    constexpr int Side = 12 * PerUnit;
    QBitmap table(Side, Side);
    table.clear();
    QPainter painter(&table);
    painter.translate(Side / 2, Side / 2);
    painter.setPen(Qt::NoPen);
    painter.setBrush(Qt::color1);
    paint(painter);
    painter.end();
    m_region = withoutHoles(QRegion(table)).translated(-Side / 2, -Side / 2);
}

// Triangles that face away from the camera are left out: it sees others over them.
Footprint::Footprint(const Scene &scene, const std::function<bool(const Node *shape)> &counts)
    : Footprint([&](QPainter &painter) {
          const QVector3D eye = scene.camera->worldPosition();
          std::vector<QPointF> corners;
          eachVisibleCorner(scene, counts, {}, [&](QVector3D at) {
              const QVector3D onTable = eye + (at - eye) * (eye.y() / (eye.y() - at.y()));
              corners.emplace_back(PerUnit * onTable.x(), PerUnit * onTable.z());
              if (corners.size() < 3) return;
              const QPointF one = corners[1] - corners[0], other = corners[2] - corners[0];
              if (one.x() * other.y() > one.y() * other.x()) painter.drawConvexPolygon(corners.data(), 3);
              corners.clear();
          });
      })
{
}

Footprint Footprint::widened(float by) const
{
    return Footprint([&](QPainter &painter) {
        QPainterPath edges;
        edges.addRegion(m_region);
        painter.setPen(QPen(Qt::color1, 2 * PerUnit * by));
        painter.drawPath(edges.simplified());
    });
}

std::vector<QVector3D> Footprint::corners() const
{
    const QRect box = m_region.boundingRect();
    return {QVector3D(float(box.left()), 0, float(box.top())) / PerUnit, QVector3D(float(box.right()), 0, float(box.bottom())) / PerUnit};
}

bool Footprint::meets(const Footprint &other, QVector3D aside) const
{
    const QPoint to(qRound(aside.x() * PerUnit), qRound(aside.z() * PerUnit));
    return !m_region.translated(to).intersected(other.m_region).isEmpty();
}
