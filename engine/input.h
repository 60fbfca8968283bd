// Fingers and mouse in the current frame. Positions are in pixels from the lower left corner.
#pragma once
#include <QVector2D>
#include <vector>

struct Touch {
    enum Phase { Began, Held, Ended, Canceled };
    int id; // the finger's number, or an Input::Button
    Phase phase;
    QVector2D position;
    bool isOfMouse() const { return id < 0; }
    bool isEndedOrCanceled() const { return phase == Ended || phase == Canceled; }
};

class Input {
public:
    enum Button { Left = -1, Right = -2, Middle = -4 }; // of the mouse: Qt's numbers, but below 0. A pressed one counts as a finger

    // The window calls these as events arrive.
    void touch(int id, QVector2D position); // a finger comes down or moves
    void lift(int id);
    void takeFingersAway() { cancel(false); } // another window or program has taken them over
    void takeMouseAway() { cancel(true); }
    void point(QVector2D position);
    void press(Button button, bool down) { down ? touch(button, pointer) : lift(button); }
    void scroll(float notches) { m_scrolled += notches; }

    // The scene reads these. All but the pointer change only in beginFrame() and showAt(), which follows it.
    std::vector<Touch> touches; // of fingers, oldest first
    std::vector<Touch> presses; // of the mouse's buttons
    QVector2D pointer; // where the mouse was last reported
    float wheel = 0;

    // Fingers and buttons are lifted only in a frame with a tick, in which what they hold first follows them there.
    void beginFrame(bool hasTick);
    // Puts fingers and pressed buttons at this fraction of their way since the last frame, for a tick between the two.
    void showAt(float fraction);

private:
    void cancel(bool ofMouse);
    struct Finger : Touch {
        QVector2D before, now; // in the last frame, and in this one
        QVector2D latest; // where it was last reported
        Phase next = Held; // what was last reported. The scene is shown it in a later frame, as `phase`
        bool isDown() const { return next == Held; }
        bool isNew = true; // no frame has shown it yet
    };
    std::vector<Finger> m_fingers;
    float m_scrolled = 0;
};
