// Turns fingers and mouse into touches on parts and, when no part is held, into movements of the camera.
#pragma once
#include "engine/scene.h"

class DetailController;
class GameController;

class MultiTouchController : public Node {
    Q_OBJECT
public:
    void onSceneStart() override;
    void onUpdate();      // once a frame
    void onFixedUpdate(); // once a physics step
    QVector3D GetTouchToMovePlanePoint(QVector2D touchPos) const;
    struct Hit { DetailController *part = nullptr; QVector3D point = {}; bool isSmall = false; };
    Hit near(QVector2D screen) const; // what a finger takes there
    Hit under(QVector2D screen) const; // exactly

    DetailController *heldBy(int touch) const;
    bool isHolding() const { return grips[0].held || grips[1].held; }
    bool holds(const DetailController *part) const { return grips[0].held == part || grips[1].held == part; }

    GameController *game = nullptr;
    static constexpr int Mouse = -1;
    struct Grip {
        DetailController *held = nullptr;
        int touch = Mouse;
        long since = 0;        // the scene's step in which it took that
        bool isLifted = false; // before the next one: the part has yet to feel it
    } grips[2]; // of the first finger and the second
    std::vector<Touch> touches() const; // fingers; while none is on the screen, the mouse's left button is one

private:
    bool usesTouches() const;
    void moveView();
    void moveViewByMouse();
    void grab(const Touch &touch);
    void pan(QVector2D to);
    void release(Grip &grip); // its touch is spent until it has been lifted
    void forget(const DetailController *taken = nullptr);
    void keepFree(DetailController *part);
    static bool isAction(const DetailController &part);
    DetailController *m_freed = nullptr, *m_pressed = nullptr; // by a catch that has just been let go; a trigger that was
    double m_freedUntil = 0, m_pressedUntil = 0;
    DetailController *m_tapped = nullptr; // a lever, by the last touch,
    QVector3D m_tappedAt;
    DetailController *tappedAgain(QVector3D at) const;
    std::vector<Hit> beside(QVector2D screen, int distance, const DetailController *box) const;
    Hit asked(QVector2D screen) const;
    Hit looseUnder(QVector2D screen) const;
    QVector2D mouseLastPos;
};
