#pragma once
#include "engine/node.h"

class Game;

// The node that holds the weapon, and twists it for a moment as it recoils.
class WeaponHolder : public Node {
    Q_OBJECT
    Q_MOC_INCLUDE("core/game.h")
    SCENE_NEIGHBOUR(Game *, game)
private:
    void onSceneStart() override;
    void recoil(float degrees);
    void onFrame() override;
    float m_twist = 0, m_to = 0; // how far it is twisted now, and where that goes: out, then back to 0. In degrees
};
