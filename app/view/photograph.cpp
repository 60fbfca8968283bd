#include "photograph.h"
#include <QtMath>

void poseForIcon(Scene &scene)
{
    auto &game = *scene.find<GameController>();
    game.StartGame(game.knownEquipped ? GameModes::firing : GameModes::detaching);
    for (Node *node : scene.nodes) node->onPortrait();
}

void photograph(Scene &scene, QSizeF picture, const DrawnBounds &shown, float margin, float lean)
{
    Camera &camera = *scene.camera;
    camera.fieldOfView = 16;
    lean = qDegreesToRadians(lean);
    const QVector3D middle = (shown.low + shown.high) / 2, half = (shown.high - shown.low) / 2, toEye(0, std::cos(lean), std::sin(lean));
    const float across = half.x() * float(picture.height() / picture.width()), up = half.z() * toEye.y() + half.y() * toEye.z();
    const float near = half.y() * toEye.y() + half.z() * toEye.z(), distance = margin * std::max(across, up) / std::tan(qDegreesToRadians(camera.fieldOfView / 2));
    camera.setWorldPosition(middle + toEye * (near + distance));
    camera.setWorldRotation(QQuaternion::fromDirection(-toEye, {0, 0, 1}));
}
