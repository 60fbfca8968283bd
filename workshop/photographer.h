// Takes pictures of a scene while a scripted hand plays.
#pragma once
#include "app/view/sceneview.h"
#include <QQuickWindow>

class Photographer {
public:
    explicit Photographer(Scene &scene, QSize size = {1280, 720});
    QRect closeUp(const Node *only = nullptr, int margin = 40) const; // the part of the picture that shows this; null: all that is visible
    // Waits so many ms for the picture: its edges are smoothed a moment after the last movement, and after `Finest` all is as fine as it
    // gets.
    QImage take(int patience = 450);
    static constexpr int Finest = 2500;
private:
    Scene &m_scene;
    QQuickWindow m_window;
    SceneView *m_view;
};
