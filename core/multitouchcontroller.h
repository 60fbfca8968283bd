// Turns fingers and mouse into touches on parts and, when no part is held, into movements of the camera.
#pragma once
#include "engine/scene.h"

class DetailController;
class GameController;

class MultiTouchController : public Node {
    Q_OBJECT
public:
    void onStart();
    void onUpdate();      // once a frame
    void onFixedUpdate(); // once a physics step
    QVector3D GetTouchToMovePlanePoint(QVector2D touchPos) const;
    DetailController *near(QVector2D screen, QVector3D *hitPoint) const; // what a finger takes there

    GameController *game = nullptr;
    DetailController *firstHeld = nullptr, *secondHeld = nullptr;
    int touch1ID = -1, touch2ID = -1;

private:
    bool isRunning() const;
    bool usesTouches() const;
    void updateTouches();
    void panWithFingers();
    void grab(const Touch &touch);
    void updateMouse();
    void pan(QVector2D to);
    void release(DetailController *&part);
    struct Beside { DetailController *part; QVector3D point; bool isSmall; };
    std::vector<Beside> beside(QVector2D screen, int distance) const;
    DetailController *under(QVector2D screen, QVector3D *hitPoint) const;
    QVector2D mouseLastPos;
};
