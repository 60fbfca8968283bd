// The current model on the main menu's table. It turns by itself, and users can turn it.
#pragma once
#include "game/gamecontroller.h"
#include "engine/shown.h"
#include <memory>

class Showcase : public QObject {
    Q_OBJECT
    COMPUTED(Scene *, scene, m_scene.get())
public:
    using QObject::QObject;
    void show(const QString &model);
    Q_INVOKABLE void onFrame(float time);

    // A finger on the showcase; x and y in pixels, up is positive.
    Q_INVOKABLE bool press(qreal x, qreal y);
    Q_INVOKABLE void drag(qreal x, qreal y, qreal screenWidth);
    Q_INVOKABLE void release();

    float turnSpeed = 1, tiltSpeed = 0; // half radians a second
signals:
    void changed();

private:
    void loadModel();
    void hangOnPivot();
    void turnBy(float fastest);
    void place() const;

    QString m_model;
    std::unique_ptr<Scene> m_scene;
    Node *m_tilting = nullptr; // turned by vertical drags
    Node *m_turning = nullptr; // inside m_tilting, turned by horizontal drags
    // the model's corners, and the outline of the space that they pass through in a full turn; in m_turning's coordinates
    std::vector<QVector3D> m_corners, m_passed;
    float m_radius = 0; // of the model
    float m_slidesIn = 0; // units by which the model still has to slide in
    QVector2D m_finger, m_fingerBefore, m_dragged; // the finger now and when last measured, and the movement between them in degrees
    float m_measured = 0; // s since then
    float m_screenWidth = 1;
    bool m_isHeld = false;
};
