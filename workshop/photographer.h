// Takes pictures of a scene while a scripted hand plays.
#pragma once
#include "app/view/sceneview.h"
#include <QQuickWindow>

class Photographer {
public:
    explicit Photographer(Scene &scene, QSize size = {1280, 720});
    QRect closeUp(const Node *only = nullptr, int margin = 40) const; // the part of the picture that shows this; null: all that is visible
    QImage take(int patience = 450); // ms to wait for the picture: its edges are smoothed a moment after the last movement
    QImage takeAtRest(); // in the finest quality
private:
    Scene &m_scene;
    QQuickWindow m_window;
    SceneView *m_view;
};
