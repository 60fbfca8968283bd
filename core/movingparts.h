// All that moves in a scene: finds it, builds the weapon from it, and moves it on, pass by pass.
#pragma once
#include "detaildetachable.h"
#include "detailfixed.h"

class MovingParts {
public:
    void setUp(const Scene &scene); // finds them first
    void build(RootDetail *weapon, Node *holder);
    void begin(); // a game: all take their places
    void update(); // in every pass
    void clearTable(bool isTouched); // after each tick. Touched: a finger holds a part
    void turnOver(RootDetail *weapon);

    QList<Mover *> all; // but pieces, in the order in which they are updated: that of the scene
    QList<Detail *> details; // those of them that are parts
    QList<DetailDetachable *> detachables; // what can lie loose, also rounds

private:
    const Scene *m_scene = nullptr;
    QList<Mover *> m_pieces; // updated after all others
    float m_clearsAt = INFINITY; // game time; never, until a finger or a turn of the weapon has moved something
};
