// The frame rate display, and the wavering of the view under water.
#pragma once
#include <QString>

struct FrameCounter {
    bool onFrame(float time); // whether the text has changed
    float rate = 60; // smoothed
    QString text; // empty: not shown
};

struct WaterLens {
    void onFrame(float time);
    float intensity = 0; // of the lens's distortion; 0 when it is off
    float t = 0;
};
