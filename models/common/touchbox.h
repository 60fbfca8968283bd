// A finger that lands beside a small part, or on the see-through one around it, still takes it: a box that is
// not drawn and answers for the part it stands in.
#pragma once
#include "engine/node.h"

class TouchBox : public Node {
    Q_OBJECT
    SCENE_FIELD(QVector3D, size)
public:
    void onSceneStart() override;
};
