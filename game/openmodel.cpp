/*
 * Opens a catalogue model as a scene that a game can be played in, and brings such a scene into
 * the still pose for pictures.
 */
#include "openmodel.h"
#include "catalogue/catalogue.h"
#include "engine/report.h"

std::unique_ptr<Scene> openModel(const QString &name)
{
    const Catalogue::ModelEntry *entry = Catalogue::find(name);
    if (!entry) return report("the catalogue has no model called " + name), nullptr;
    std::unique_ptr<Scene> scene = Scene::open(entry->file("qml"));
    if (!scene) return nullptr;
    if (!scene->find<GameController>()) return report(scene->file + ": the scene has no GameController"), nullptr;
    return scene;
}

void poseForPortrait(Scene &scene)
{
    auto &game = *scene.find<GameController>();
    // At this level Looks::update returns before it applies rules or steps, so no node turns to
    // glass.
    game.setSeeThroughLevel(Looks::AllSolid);
    game.startGame(GameModes::detaching);
    for (Node *node : scene.nodes) node->onPortrait();
    for (int i = 0; i < 10; ++i) scene.frame(); // lets springs and levers follow the parts that move them
}
