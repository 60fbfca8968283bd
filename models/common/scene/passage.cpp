#include "core/gamecontroller.h"

// A volume on a part: while the user moves a held part through it, the part that it hangs on is see-through.
class Passage : public Box {
    Q_OBJECT
    SCENE_TELLS(bool, passed, m_isPassed)
public:
    void onPhysicsStep() override
    {
        const auto &grips = scene->find<MultiTouchController>()->grips;
        const bool isPassed =
            std::ranges::any_of(grips, [this](const auto &grip) { return grip.part && grip.part != parentNode() && isIn(grip.part); });
        if (std::exchange(m_isPassed, isPassed) != isPassed) std::swap(parentNode()->shownAs, m_otherwise);
    }
private:
    bool isIn(Detail *part) const
    {
        const BodyShape &shape = scene->physics.bodyShape(part);
        const QVector3D off = part->worldPose().inverse() * nearest(part->worldPose() * shape.centre) - shape.centre, half = shape.size / 2;
        return std::abs(off.x()) <= half.x() && std::abs(off.y()) <= half.y() && std::abs(off.z()) <= half.z();
    }
    bool m_isPassed = false;
    int m_otherwise = Glass; // the other of the two ways in which its part is shown; swapped with the present one
};

SCENE_TYPE(Passage)
#include "passage.moc"
