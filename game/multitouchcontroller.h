// Turns fingers and mouse into touches on parts and into movements of the camera: the mouse by its other buttons, fingers when they hold no
// part.
#pragma once
#include "engine/scene.h"

class Detail;
class GameController;

class MultiTouchController : public Node {
    Q_OBJECT
    Q_MOC_INCLUDE("game/gamecontroller.h")
    SCENE_NEIGHBOUR(GameController *, game)
public:
    void followFingers(); // once a frame: takes parts, releases them, moves the view
    void moveHeldParts(); // once a tick: the held parts follow their fingers
    QVector3D placeUnder(QVector2D pixel) const;
    struct Hit {
        Detail *part = nullptr;
        QVector3D point = {};
    };
    Hit partUnder(QVector2D pixel, bool throughReceiver = false) const; // at this place; throughReceiver: as if that were glass
    Hit partNear(QVector2D pixel, int near = 10) const; // the one that a finger takes which lands there, or so many pixels beside it

    Detail *heldBy(int touchId) const;

    std::vector<Touch> pointers() const; // all fingers; without any, or once it has taken a part, the mouse's left button counts as one

private:
    bool isOnAmmunition(QVector2D pixel) const;
    void bringRounds(const std::vector<Touch> &touches);
    void releaseLifted(const std::vector<Touch> &touches);
    void moveViewByFingers();
    void moveViewByMouse();
    void grab(const Touch &touch);
    void panTo(QVector2D pointer, float speed = 1); // moves the view as far as the pointer has moved
    std::optional<int> m_touchIds[2]; // the first finger that has taken a part and the second, until they are lifted
    std::optional<Touch> m_bringsRounds; // the finger that touched the ammunition and has not been lifted yet, as it came down
    QVector2D m_pannedFrom; // the pointer as the view last moved; of two fingers, their middle
};
