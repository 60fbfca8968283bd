// One turn of a magazine's spring, bent round the rounds' length: on one side its wire rises, on the other it falls.
#pragma once
#include "engine/node.h"

class CoilTurn : public Node {
    Q_OBJECT
    SCENE_FIELD(float, length)
    SCENE_PART(Node*, rising)
    SCENE_PART(Node*, falling)
    SCENE_OPTION(bool, folded, false) // a band folded to and fro, in place of a wire that runs round
public:
    void stretch(float height); // to the next turn
};
