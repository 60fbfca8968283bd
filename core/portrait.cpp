#include "portrait.h"
#include "engine/visiblebounds.h"
#include "engine/restingpose.h"

void poseForPortrait(Scene &scene)
{
    auto &game = *scene.find<GameController>();
    game.setSeeThroughLevel(Looks::AllSolid);
    game.startGame(GameModes::detaching);
    for (Node *node : scene.nodes) node->onPortrait();
    for (int i = 0; i < 10; ++i) scene.frame(); // lets springs and levers follow the parts that move them
}

void restOnTable(Scene &scene)
{
    Node &weapon = *scene.find<GameController>()->rootDetail;
    weapon.setWorldPose(restingPose(visibleCorners(scene, &weapon), Scene::TableHeight) * weapon.worldPose());
}
