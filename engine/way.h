// The limits of a part's movement: a line or a box.
#pragma once
#include "extent.h"
#include "node.h"

// A straight line on which something slides. Where it bends, the next one begins.
class Way : public Node {
    Q_OBJECT
    SCENE_REQUIRED(QVector3D, from) // as the scene lays it down
    SCENE_REQUIRED(QVector3D, to)
    SCENE_OPTION(QVector3D, then, Unset) // a second end, for a way with a bend at `to`
    SCENE_OPTION(float, seatRadius, 0.15f) // how near a loose part must come to find its way in; a SlidingPart's stretches have its own
    SCENE_ABOVE_0(seatRadius)
    using Node::Node;
    QString fault() const override { return from == to ? "it leads nowhere" : ""; }

    // This node stands where the way now starts, and `end` where it ends, or bends. Both move with the part that carries the way.
    Node *end = nullptr; // null until the parts are in their places
    Way *next = nullptr; // from there on to `then`
    const Node *lastEnd() const { return next ? next->end : end; }
    // How far along the way the place lies, seen from its side: 0 at the start, 1 at the end, and less or more for what lies beyond these.
    float fractionAt(QVector3D place) const
    {
        return span().isNull() ? 0 : QVector3D::dotProduct(place - worldPosition(), span()) / span().lengthSquared();
    }
    QVector3D span() const { return end ? end->worldPosition() - worldPosition() : QVector3D(); }
    bool isVertical() const { return std::abs(span().y()) > 0.9f * span().length(); } // toward the eye, where no finger can be drawn
};

// The space in which a part can move.
class Box : public Node {
    Q_OBJECT
    SCENE_REQUIRED(QVector3D, size)
    QVector3D nearest(QVector3D place) const; // in it. A turned box counts as the larger one around it that is not turned
    bool contains(QVector3D place) const; // exact, for a turned box too
    void cover(const Extent &other); // grows, if it must. For a box that is not turned
};
