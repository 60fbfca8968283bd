// Pictures of what the scripted hand does.
#pragma once
#include "app/view/sceneview.h"
#include <QQuickWindow>

class Pictures {
public:
    explicit Pictures(Scene &scene, QSize size = {1280, 720});
    QImage takeClose(const Node *part = nullptr, int margin = 40); // or all that is drawn
    QRect closeUp(const Node *only, int margin) const; // what takeClose shows
    QImage take(int patience = 450); // ms; a moment after the last movement the edges are smoothed
private:
    Scene &m_scene;
    QQuickWindow m_window;
    SceneView *m_view;
};

// Every step both ways, and the action; or a film of one part, or of one shot.
bool drawSheet(const QString &model, const QString &picture, const QString &part, bool shot);
