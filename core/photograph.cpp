#include "photograph.h"
#include "engine/visiblebounds.h"
#include "engine/restingpose.h"
#include <QtMath>

void poseForIcon(Scene &scene)
{
    auto &game = *scene.find<GameController>();
    game.looks.isAllSolid = true;
    game.startGame(game.picturedEquipped ? GameModes::firing : GameModes::detaching);
    for (Node *node : scene.nodes) node->onPortrait();
}

void restOnTable(Scene &scene)
{
    Node &weapon = *scene.find<GameController>()->rootDetail;
    weapon.setWorldPose(restingPose(visibleCorners(scene, &weapon), Scene::TableHeight) * weapon.worldPose());
}

void photograph(Scene &scene, QSizeF picture, float margin, const Standpoint &from)
{
    Camera &camera = *scene.camera;
    camera.screen = picture;
    camera.fieldOfView = from.fieldOfView;
    const bool pointsLeft = scene.find<GameController>()->rootDetail->right().x() > 0;
    const float lean = qDegreesToRadians(from.lean), aside = qDegreesToRadians(pointsLeft ? from.aside : -from.aside);
    const QVector3D up(std::sin(aside), 0, std::cos(aside));
    camera.takeIn(visibleCorners(scene), up * std::sin(lean) - QVector3D(0, std::cos(lean), 0), up, margin);
}
