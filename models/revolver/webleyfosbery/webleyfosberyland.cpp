#include "models/common/trim/facets.h"

// The outside of its cylinder, before or behind the zigzag that is milled round it: a plate that is bent round the cylinder, once for each
// of six chambers.
class WebleyfosberyLand : public Extrusion { // outline: x, way round, x, way round ... The plate is cut off where the next one begins
    Q_OBJECT
    SCENE_REQUIRED(float, axis) // z of the cylinder's
    SCENE_REQUIRED(float, radius)
protected:
    Triangles build(bool fine) const override
    {
        const int sides = fine ? 16 : 8;
        const float step = 2 * float(M_PI) * radius / Chambers;
        Facets flat = facetsOf(Extrusion::build(fine));
        for (int side = 0; side <= sides; ++side) // cut where it will bend
            flat = split(flat, [bendsAt = side * step / sides](QVector3D at) { return at.z() - bendsAt; });
        std::erase_if(flat, [step](const Facet &facet) { return middleOf(facet).z() < 0 || middleOf(facet).z() > step; });
        Triangles all;
        for (int chamber = 0; chamber < Chambers; ++chamber)
            for (const Facet &facet : flat)
                for (size_t i = 1; i + 1 < facet.size(); ++i)
                    for (const Vertex &corner : {facet[0], facet[i], facet[i + 1]}) all.push_back(bent(corner, chamber));
        return all;
    }
private:
    static constexpr int Chambers = 6;
    Vertex bent(const Vertex &flat, int chamber) const
    {
        const QVector3D at = flat.position;
        const float degrees = 90 + qRadiansToDegrees(at.z() / radius) + 360.0f / Chambers * float(chamber);
        const QQuaternion turn = QQuaternion::fromAxisAndAngle(1, 0, 0, degrees);
        return {turn.rotatedVector({at.x(), at.y(), 0}) + QVector3D(0, 0, axis), turn.rotatedVector(flat.normal), flat.edge};
    }
};

SCENE_TYPE(WebleyfosberyLand)
#include "webleyfosberyland.moc"
