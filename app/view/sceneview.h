// Shows a scene and passes fingers and mouse on to it. The scene can be changed at any time, also to none. Changed
// graphics settings take effect at once.
#pragma once
#include "pace.h"
#include "scenery.h"
#include <QQuickFramebufferObject>

class SceneView : public QQuickFramebufferObject {
    Q_OBJECT
    Q_PROPERTY(Scene *scene READ scene WRITE setScene NOTIFY sceneChanged)
    Q_PROPERTY(bool plays MEMBER plays)
    Q_PROPERTY(QString frameRate MEMBER m_frameRate NOTIFY frameRateChanged) // empty: not shown
public:
    SceneView();
    ~SceneView() override { setScene(nullptr); }
    Scene *scene() const { return m_scene; }
    void setScene(Scene *scene);
    Renderer *createRenderer() const override;
    const Picture &picture() const { return m_picture; }
    bool plays = true; // false: this only shows the scene; the receiver of due() moves it
signals:
    void sceneChanged();
    void frameRateChanged();
    void due(float time); // sent before each picture while `plays` is false; time: s since the last one

protected:
    bool event(QEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override { press(event, true); }
    void mouseMoveEvent(QMouseEvent *) override {} // event() has seen where it is, as with the next
    void mouseReleaseEvent(QMouseEvent *event) override { press(event, false); }
    void mouseUngrabEvent() override;
    void touchUngrabEvent() override;
    void hoverMoveEvent(QHoverEvent *) override {}
    void wheelEvent(QWheelEvent *event) override;
    void touchEvent(QTouchEvent *event) override;

private:
    void nextFrame();
    double highestRate() const;
    void moveScene(float time);
    void steady(std::vector<Thing> &things) const;
    void countFrame(float time);
    void press(QMouseEvent *event, bool isDown);
    QVector2D fromCorner(QPointF place) const { return QVector2D(float(place.x()), float(height() - place.y())); }

    QPointer<Scene> m_scene;
    Scenery m_scenery;
    QString m_frameRate;
    float m_rate = 60; // frames a second, smoothed
    Picture m_picture;
    Pace m_pace;
};
