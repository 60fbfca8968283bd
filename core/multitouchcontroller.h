// Turns fingers and mouse into touches on parts and into movements of the camera: the mouse by its other buttons, fingers when they hold no
// part.
#pragma once
#include "engine/scene.h"

class Detail;
class GameController;

class MultiTouchController : public Node {
    Q_OBJECT
    Q_MOC_INCLUDE("core/gamecontroller.h")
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
    Hit partNear(QVector2D pixel, int near) const; // the one that a finger takes which lands there, or so many pixels beside it

    Detail *takenBy(int touchId) const;
    void handOver(int finger, Detail *to); // the part that this finger holds passes it on to that one
    bool isHolding() const { return m_grips[0].holds() || m_grips[1].holds(); }

    std::vector<Touch> pointers() const; // all fingers; without any, or once it has taken a part, the mouse's left button counts as one

private:
    struct Grip { // of a finger on a part
        std::optional<int> touchId; // the finger's, until that is lifted
        Detail *part = nullptr; // that it took, until then or until the game is paused. The part may drop the finger before: see holds()
        bool holds() const;
        bool isInUse() const { return touchId.has_value(); }
    };
    void releaseLifted(const std::vector<Touch> &touches);
    void moveViewByFingers();
    void moveViewByMouse();
    void grab(const Touch &touch);
    void panTo(QVector2D pointer, float speed = 1); // moves the view as far as the pointer has moved
    Grip m_grips[2]; // of the first finger and the second
    QVector2D m_pannedFrom; // the pointer as the view last moved; of two fingers, their middle
};
