#include "core/game.h"
#include "engine/shape.h"

// An invisible box around a small part: a finger that lands in it takes the part, even beside it or on a see-through part around it.
class TouchBox : public Node {
    Q_OBJECT
    SCENE_REQUIRED(QVector3D, size)
public:
    void onSceneStart() override
    {
        Detail *part = Detail::ownerOf(this);
        if (!part) return;
        Block box;
        box.width = size.y();
        box.bevel = 0;
        box.corners = {-size.x() / 2, -size.z() / 2, size.x() / 2, size.z() / 2};
        scene->physics.addMesh(this, part, box.triangles());
    }
};

SCENE_TYPE(TouchBox)
#include "touchbox.moc"
