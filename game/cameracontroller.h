// The camera's rig: slides over the table within a box, zooms, looks at the weapon, recoils.
#pragma once
#include "engine/scene.h"
#include "engine/way.h"

class Game;

class CameraController : public Node {
    Q_OBJECT
    Q_MOC_INCLUDE("core/game.h")
    SCENE_NEIGHBOUR(Game *, game)
    SCENE_REQUIRED(Box *, moveBounds) // the rig stays in it
    SCENE_OPTION(float, farthestZ, -4) // the camera's place on the rig's z axis when it is farthest
public:
    void pan(QVector2D pixels, float speed) { m_panned = QVector3D(pixels.x(), 0, pixels.y()) * speed; }
    void startPinch(float spread); // pixels between two fingers
    void pinch(float spread);
    void zoomBy(float turned); // of the wheel
    void backToStart(); // the zoom stays
    void showAllSoon() { m_mustShowAll = true; } // from the next frame on: where a game begins
    // Of what is seen between the readings at the top and the edges: its width to its height.
    static double shapeOfPicture(QSizeF screen, double headroom)
    {
        return screen.width() / double(Rim.x()) / (screen.height() * (1 - headroom) / double(Rim.z()));
    }

private:
    void onSceneStart() override;
    void onFrame() override;
    void followPan();
    void lookTowardStart();
    void followRecoil();
    void slideTo(QVector3D place) { setWorldPosition(moveBounds->nearest(place)); }
    float widthToHeight() const { return float(scene->camera->screen.width() / scene->camera->screen.height()); } // of the screen
    // How many times further back the camera must stand than on a screen of this shape (width to height): 1 if today's is no narrower.
    float furtherThanOn(float shape) const { return std::max(1.0f, shape / widthToHeight()); }
    // A zoom is the camera's distance from the rig, in units.
    float zoom() const { return -scene->camera->localPosition().z(); }
    float furtherThanUsual() const { return furtherThanOn(16 / 9.0f); } // on a usual screen
    float farthest() const { return std::max(-farthestZ, m_showsAll) * furtherThanUsual(); }
    float zoomRange() const { return farthest() - Nearest; }
    float zoomGoal() const;
    void setZoomGoal(float distance);
    void followZoom(float fraction); // of the way to its goal
    QVector3D shownPerUnit() const;
    void showAll();
    static constexpr float Nearest = 1.5f;
    static constexpr QVector3D Rim{1.12f, 0, 1.12f}; // leaves the screen's edges free, above all where the buttons are
    QVector3D m_panned; // pixels a frame
    QVector3D m_start; // where the rig was as the game began
    float m_spreadBefore = 0, m_zoomBefore = 0; // as two fingers began to pinch
    float m_zoomGoal = 0; // as last set: zoomGoal() tells how far that is in today's window
    float m_zoomedOn = 0; // the screen's width to its height as it was set
    bool m_isRecoiling = false; // the view still widens, and is not on its way back
    bool m_mustShowAll = true;
    float m_showsAll = 0; // the zoom at which a usual screen does
};
