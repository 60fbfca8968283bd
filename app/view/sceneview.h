// Shows a scene and passes fingers, mouse and keys on to it. The scene can be changed at any time, also to none. Changed
// graphics settings take effect at once.
#pragma once
#include "engine/particles.h"
#include "engine/scene.h"
#include "motion.h"
#include "pace.h"
#include "picture.h"
#include <QPointer>
#include <QQuickFramebufferObject>

class GameController;
class Hint;

class SceneView : public QQuickFramebufferObject {
    Q_OBJECT
    Q_PROPERTY(Scene *scene READ scene WRITE setScene NOTIFY sceneChanged)
    Q_PROPERTY(int softwareFrameRate MEMBER softwareFrameRate) // highest frame rate with software rendering; 0: no limit
    Q_PROPERTY(bool plays MEMBER plays)
    Q_PROPERTY(QString frameRate MEMBER m_frameRate NOTIFY frameRateChanged) // empty: not shown
public:
    explicit SceneView(QQuickItem *parent = nullptr);
    ~SceneView() override { setScene(nullptr); }
    Scene *scene() const { return m_scene; }
    void setScene(Scene *scene);
    Renderer *createRenderer() const override;
    const Picture &picture() const { return m_picture; }
    int softwareFrameRate = 0;
    bool plays = true; // false: this only shows the scene; the receiver of due() moves it
    bool atOnce = false; // paints a resting scene in full quality at once, not step by step: for tools
signals:
    void sceneChanged();
    void frameRateChanged();
    void due(float time); // sent before each picture while `plays` is false; time: s since the last one

protected:
    bool event(QEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void mouseUngrabEvent() override;
    void hoverMoveEvent(QHoverEvent *event) override;
    void wheelEvent(QWheelEvent *event) override;
    void touchEvent(QTouchEvent *event) override;
    void touchUngrabEvent() override;
    void keyPressEvent(QKeyEvent *event) override;

private:
    struct ShapeGroup { // shapes that move together
        const Node *node = nullptr; // the node that they are drawn on
        const Spring *pressed = nullptr; // a spring that another part compresses, else null
        QList<Shape *> shapes{};
        std::shared_ptr<const Mesh> mesh{};
    };
    struct Muzzle {
        const Particles *particles;
        int shots;
        float fire, smoke; // s since the last shot
    };

    void watch(QQuickWindow *window);
    void nextFrame();
    double highestRate() const;
    void moveScene(float time);
    void steady(std::vector<Thing> &things) const;
    void countFrame(float time);
    void ageBursts(float time);
    void press(QMouseEvent *event, bool isDown);
    static void group(Node *node, std::vector<ShapeGroup> &groups);
    std::vector<ShapeGroup> takeInNewNodes();
    void buildMeshes();
    Picture currentPicture() const;
    void setView(Picture &picture) const;
    void addParts(Picture &picture) const;
    void addHints(Picture &picture) const;
    void addBursts(Picture &picture) const;
    QMatrix4x4 placeOf(const ShapeGroup &group) const;
    QVector2D fromCorner(QPointF place) const { return QVector2D(float(place.x()), float(height() - place.y())); }

    const bool m_fine; // there is a graphics card: shapes are rounder
    QPointer<Scene> m_scene;
    qsizetype m_gathered = 0; // number of the scene's nodes that takeInNewNodes() has handled
    std::vector<ShapeGroup> m_groups;
    std::vector<Muzzle> m_muzzles;
    std::vector<const Hint *> m_hints;
    const GameController *m_game = nullptr;
    QString m_frameRate;
    float m_rate = 60; // frames a second, smoothed
    float m_wave = 0; // 0 .. 1: the wave that distorts the view under water
    QHash<QByteArray, std::weak_ptr<const Mesh>> m_meshes;
    Motion m_motion;
    Picture m_picture;
    Pace m_pace;
    QList<int> m_fingers;
    Qt::MouseButtons m_buttons;
};
