// How a scene looks: its things, the fire and smoke of its shots, the table under them and the water over them.
#pragma once
#include "muzzles.h"
#include "things.h"
#include <QPointer>

class Game;

class Scenery {
public:
    ~Scenery() { show(nullptr); }
    void show(Scene *scene); // or none
    void settle() { m_things.motion.settle(); } // before the scene moves on
    Picture now(); // after it has moved on

private:
    void look(Picture &picture) const; // through the camera
    float bend() const; // how much water distorts the picture, as there

    QPointer<Scene> m_scene;
    const Game *m_game = nullptr;
    Things m_things;
    Muzzles m_muzzles;
    float m_time = 0; // s, of the scene: when it was last seen
    float m_wave = 0; // 0 .. 1: of the water, which distorts the view
};
