#include "openmodel.h"
#include "engine/report.h"

std::unique_ptr<Scene> openModel(const QString &name)
{
    const auto model = called<Catalogue::Model>(name);
    if (!model) return report("the catalogue has no model called " + name), nullptr;
    std::unique_ptr<Scene> scene = Scene::open(Catalogue::entryOf(*model).file("qml"));
    if (!scene) return nullptr;
    auto *game = scene->find<GameController>();
    if (!game) return report(scene->file + ": the scene has no GameController"), nullptr;
    game->model = *model;
    return scene;
}
