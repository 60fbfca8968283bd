#pragma once
#include "engine/scene.h"

class GameController;

// Holds the weapon, and twists it for a moment when the action cycles.
class FireShaker : public Node {
    Q_OBJECT
public:
    void onSceneStart() override;
    void onFrame() override;
    void Shake(bool flipped) { Shake(1, flipped); }
    void Shake(float degrees, bool isClockwise);
private:
    QQuaternion startRot, endRot;
    bool onShake = false;
    GameController *game = nullptr;
};
