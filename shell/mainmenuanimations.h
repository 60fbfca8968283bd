// The current model on the table of the main menu. It turns by itself and under the finger.
#pragma once
#include "catalogue/prefscontroller.h"
#include "core/gamecontroller.h"
#include <QTimer>
#include <memory>

class MainMenuAnimations : public QObject {
    Q_OBJECT
    Q_PROPERTY(Scene *scene READ scene NOTIFY changed)
public:
    explicit MainMenuAnimations(QObject *parent);
    ~MainMenuAnimations() override;
    void ChangeAnimation(PrefsController::CurrentWeapon weapon);
    void LoadAnimation(); // a moment later, by itself
    Q_INVOKABLE void onFrame(float time);

    // A finger on the showcase; x and y in pixels, up is positive.
    Q_INVOKABLE bool press(qreal x, qreal y);
    Q_INVOKABLE void drag(qreal x, qreal y, qreal screenWidth);
    Q_INVOKABLE void release();

    Scene *scene() const { return m_scene.get(); }
    QQuaternion deltaQuaternionH{1, 0, 0, 1}, deltaQuaternionV; // the turn of a second, not of length 1
signals:
    void changed();

private:
    void turnBy(float fastest);
    void place() const;

    QTimer m_loading;
    QString selected_weapon;
    std::unique_ptr<Scene> m_scene;
    Node *m_showcase = nullptr;  // turned by vertical drags,
    Node *m_dummy = nullptr;     // and in it by horizontal ones
    std::vector<QVector3D> m_corners, m_passed; // of the model as m_dummy sees them; where they come in a whole turn
    float m_reach = 0;           // of the model, from its middle
    float m_away = 0;            // slides in
    QVector2D m_finger, mouseLastPos, mouseDeltaPos; // now, a frame ago, and the degrees between them
    float m_screenWidth = 1;
    bool canRotate = false;
};
