// The frame rate display, and the wavering of the view under water.
#pragma once
#include <QString>

struct FPSCtrl {
    bool onFrame(float time); // whether the text has changed
    float FPS = 60; // smoothed
    QString text; // empty: not shown
};

struct WaterPostProcAnim {
    void onFrame(float time);
    float intensity = 0; // of the lens's distortion; 0 when it is off
    float t = 0;
};
