// The fields of a moulded shell, as its scene writes them: parts of the side with their own breadth. See Moulded.
#pragma once
#include "facets.h"

// What lies inside a ring, as one sees it from the side.
struct Patch {
    Outline ring;
    QPolygonF polygon = toPolygon(ring);
    QRectF bounds = polygon.boundingRect();

    bool mayReach(QVector2D p, float reach) const { return bounds.adjusted(-reach, -reach, reach, reach).contains(p.toPointF()); } // quick
    float depth(QVector2D p) const // how far inside it a point lies, below 0 outside
    {
        float squared = std::numeric_limits<float>::max(); // of the distance to the nearest side
        for (size_t i = 0; i < ring.size(); ++i) squared = std::min(squared, distanceSquared(ring[i], after(ring, i), p));
        return polygon.containsPoint(p.toPointF(), Qt::OddEvenFill) ? std::sqrt(squared) : -std::sqrt(squared);
    }
    static float distanceSquared(QVector2D a, QVector2D b, QVector2D p) // of p from the line between a and b
    {
        const QVector2D way = b - a, off = p - a;
        const float fraction = QVector2D::dotProduct(off, way) / std::max(way.lengthSquared(), 1e-12f); // rings may have a point twice
        return (off - way * std::clamp(fraction, 0.f, 1.f)).lengthSquared();
    }
};

struct MouldedField {
    Patch patch; // without a ring, the field covers the whole side
    QList<qreal> y; // half the shell's width, at even distances from the field's top to its foot
    float out; // how far it is raised, or sunk if below 0
    float edge; // width of the shell's rounded edge
    float soft; // width of its own shoulder, which lies half inside its ring

    MouldedField(const QVariantMap &told)
        : patch{rounded(counterClockwise(toOutline(numbersIn(told["outline"]))), told.value("round", 0.02f).toFloat(), Closed, false)},
          y(numbersIn(told["y"])), out(told["out"].toFloat()), edge(told.value("edge", 0.01f).toFloat()),
          soft(told.value("soft", 0.02f).toFloat())
    {
    }
    bool coversAll() const { return patch.ring.empty(); }
    bool hasShoulder(QVector2D p, float reach) const { return std::abs(patch.depth(p)) < soft / 2 + reach; } // so near to a point
    float halfWidth(QVector2D p) const
    {
        const float down = coversAll() ? 0 : (float(patch.bounds.bottom()) - p.y()) / float(patch.bounds.height()); // z points up
        return smoothValue(y, std::clamp(down, 0.f, 1.f));
    }
    float fraction(QVector2D p) const // how much the field counts at a point: 0 outside .. 1 within its shoulder
    {
        if (coversAll()) return 1;
        if (!patch.mayReach(p, soft)) return 0;
        const float t = std::clamp(patch.depth(p) / std::max(soft, 1e-4f) + 0.5f, 0.f, 1.f); // a hard step has no width
        return t * t * (3 - 2 * t);
    }

    static QString faultOf(const QVariantMap &told)
    {
        for (const auto &[name, value] : told.asKeyValueRange()) {
            if (name == "only") continue;
            if (!QStringList{"outline", "y", "out", "edge", "soft", "round"}.contains(name)) return "its fields have no " + name;
            const bool isList = (name == "outline" || name == "y") && value.canConvert<QVariantList>();
            const bool isSize = name != "outline" && name != "out";
            for (const QVariant &one : isList ? value.toList() : QVariantList{value}) {
                bool isNumber = false;
                if (one.toDouble(&isNumber) < 0 && isSize) return "the " + name + " of a field is below 0";
                if (!isNumber) return "the " + name + " of a field holds what is no number";
            }
        }
        if (!told.contains("outline")) return faultOfSide(told["only"].toString());
        const QList<qreal> outline = numbersIn(told["outline"]);
        const QString fault = outline.size() % 2 ? "lacks a number" : faultOfRing(toOutline(outline));
        return fault.isEmpty() ? faultOfSide(told["only"].toString()) : "the outline of a field " + fault;
    }
};
