// Two small displays: how many pictures a second, and how the view wavers under water.
#pragma once
#include "engine/scene.h"

class FPSCtrl : public Node {
    Q_OBJECT
    Q_PROPERTY(QString text MEMBER textFPS NOTIFY changed) // empty: not shown
public:
    void onFrame() override;
    static inline float FPS = 60; // smoothed, for as long as the program runs
    QString textFPS;
signals:
    void changed();
};

class WaterPostProcAnim : public Node {
    Q_OBJECT
public:
    void onFrame() override;
    float intensity = 0; // of the lens's distortion; 0 when it is off
private:
    float t = 0;
};
