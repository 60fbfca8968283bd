// The frame rate display.
#pragma once
#include <QString>

struct FrameCounter {
    bool onFrame(float time); // whether the text has changed
    float rate = 60; // smoothed
    QString text; // empty: not shown
};
