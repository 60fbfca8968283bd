#pragma once
#include "engine/node.h"

class GameController;

// The node that holds the weapon, and twists it for a moment as it recoils.
class WeaponHolder : public Node {
    Q_OBJECT
    Q_MOC_INCLUDE("game/gamecontroller.h")
    SCENE_NEIGHBOUR(GameController *, game)
private:
    void onSceneStart() override;
    void recoil(float degrees); // the view recoils, too
    void onFrame() override;
    float m_twist = 0, m_to = 0; // how far it is twisted now, and where that goes: out, then back to 0. In degrees
};
