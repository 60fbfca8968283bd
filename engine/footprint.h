// What some shapes cover of the table, as the camera sees them, and what they enclose.
#pragma once
#include "scene.h"
#include <QRegion>
#include <functional>

class Footprint {
public:
    Footprint(const Scene &scene, const std::function<bool(const Node *shape)> &counts, const Pose &then = {}); // after this movement
    Footprint widened(float by) const; // units, to all sides
    bool isSeenIn(const QRectF &window, const Camera &camera, QVector3D aside = {}) const; // all of it; pixels, counted from below
    bool meets(const Footprint &other, QVector3D aside = {}) const; // once it has moved aside by that
private:
    QRegion m_region; // in steps of a sixtieth of a unit
};
