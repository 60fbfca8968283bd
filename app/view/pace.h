// Calls for the view's next frame: as soon as the screen can show one, and once a tick while nothing moves.
#pragma once
#include <QElapsedTimer>
#include <QTimer>

class Pace : public QObject {
    Q_OBJECT
public:
    Pace();
    void restart(); // forgets the time since the last frame
    float begin(double rate); // a frame begins: returns the time since the last one, s. rate: frames a second while something moves
    void end(bool moves) { m_rested = moves ? 0 : m_rested + m_frame; }
    void waitForScreen(int longest) { m_clock.start(longest); } // ms; a hidden window never shows a frame
    void onShown(); // also if there was nothing new to show
    void onInput(); // a resting scene answers at once

    bool rests() const { return m_rested > 0.25f; } // few frames will do
    bool restsLong() const { return m_rested > 1.5f; } // longer than a hint pauses: the weapon would flicker if it grew finer there
    bool isLate() const { return m_late == 4; }
signals:
    void due();

private:
    double now() const { return double(m_time.nsecsElapsed()) / 1e9; }
    QElapsedTimer m_time;
    QTimer m_clock;
    double m_last = 0, m_due = 0; // s: the last frame, the next
    float m_frame = 0, m_rested = 0; // s: between the last two frames, since something moved
    int m_late = 0; // number of late frames in a row
};
