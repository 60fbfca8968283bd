// Fingers and mouse in the current frame. Positions are in pixels from the lower left corner.
#pragma once
#include <QVector2D>
#include <vector>

struct Touch {
    enum Phase { Began, Held, Ended, Canceled };
    int id;
    Phase phase;
    QVector2D position;
    bool isEndedOrCanceled() const { return phase == Ended || phase == Canceled; }
};

class Input {
public:
    enum Button { Left, Right, Middle };
    struct ButtonState {
        bool down = false, wentDown = false, wentUp = false, isTakenAway = false; // taken away: it went up without being released
    };

    // The window calls these as events arrive.
    void touch(int id, QVector2D position); // a finger comes down or moves
    void lift(int id);
    void takeFingersAway(); // another window or program has taken them over
    void takeMouseAway();
    void point(QVector2D position) { m_pointed = position; }
    void press(Button button, bool down) { m_presses.push_back({button, down, m_pointed}); }
    void scroll(float notches) { m_scrolled += notches; }

    // The scene reads these. They change only in beginFrame() and showAt(), which follows it.
    std::vector<Touch> touches; // oldest first
    ButtonState buttons[3];
    QVector2D pointer;
    float wheel = 0;

    // Fingers and buttons are lifted only in a frame with a tick, in which what they hold first follows them there.
    void beginFrame(bool hasTick);
    // Puts fingers and pointer at this share of their way since the last frame, for a tick between the two.
    void showAt(float share);

private:
    void readFingers(bool canLift);
    void readMouse(bool canLift);
    struct Finger : Touch {
        QVector2D before, now; // in the last frame, and in this one
        QVector2D latest; // where it was last reported
        Phase next = Held; // once it has been seen to come down: it rests, or has gone
        bool isNew = true;
    };
    std::vector<Finger> m_fingers;
    struct Press {
        Button button;
        bool down;
        QVector2D at;
        bool isTakenAway = false;
    };
    std::vector<Press> m_presses;
    QVector2D m_pointerBefore, m_pointerNow; // in the last frame, and in this one
    QVector2D m_pointed; // where the mouse was last reported
    float m_scrolled = 0;
};
