// A see-through picture of another node: of a part that a lesson moves ahead, or that must go another way first.
#pragma once
#include "engine/node.h"

class Hint : public Node {
    Q_OBJECT
public:
    bool shows(const Node *node) const; // what moves along with `of`
    Node *of = nullptr;
    QList<Hint *> pieces; // pictures of what moves within it, such as the links of a toggle
    std::optional<QVector3D> restsAt; // of a part that comes off: a free place on the table
};
