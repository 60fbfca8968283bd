// Pictures of what the scripted hand does.
#pragma once
#include "app/view/sceneview.h"
#include <QQuickWindow>

class Photographer {
public:
    explicit Photographer(Scene &scene, QSize size = {1280, 720});
    QImage takeClose(const Node *part = nullptr, int margin = 40); // the picture is cut to this node; null: to all that is visible
    QRect closeUp(const Node *only, int margin) const; // the part of the picture that takeClose shows
    QImage take(int patience = 450); // ms to wait for the picture: its edges are smoothed a moment after the last movement
private:
    Scene &m_scene;
    QQuickWindow m_window;
    SceneView *m_view;
};

// Draws every step of taking apart, putting together and firing on one sheet; or a film of one part, or of one shot.
bool drawSheet(const QString &model, const QString &picture, const QString &part, bool shot);
