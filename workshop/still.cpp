// Takes a picture of a model, or of any scene file.
#include "commands.h"
#include "app/view/photographer.h"
#include "catalogue/settings.h"
#include "engine/store.h"
#include <QFileInfo>

int takeStill(const QString &name, const QString &file, const QStringList &settings)
{
    QMap<QString, QString> chosen{{"mode", "detaching"}, {"size", "1280x720"}, {"eye", ""}, {"glass", ""}, {"water", ""}, {"turned", ""}};
    for (const QString &setting : settings) {
        const QString what = setting.section('=', 0, 0), value = setting.section('=', 1);
        if (store().contains(what)) store().setValue(what, value.toInt());
        else if (!chosen.contains(what)) return refuse("there is no setting " + what);
        else chosen[what] = value;
    }
    Settings::loadSettings();
    const auto mode = called<GameModes::GameMode>(chosen["mode"]);
    if (!mode) return refuse("there is no mode " + chosen["mode"]);
    const QSize size(chosen["size"].section('x', 0, 0).toInt(), chosen["size"].section('x', 1).toInt());
    if (size.isEmpty()) return refuse("write: size=1920x1080");

    const std::unique_ptr<Scene> scene = QFileInfo(name).isFile() ? Scene::open(QFileInfo(name).absoluteFilePath()) : openModel(name);
    if (!scene) return 2;
    Photographer photographer(*scene, size);
    if (auto *game = scene->find<GameController>()) {
        game->startGame(*mode);
        game->setSeeThroughLevel(chosen["glass"].toInt());
        if (chosen["water"].toInt()) game->toggleWater();
        if (chosen["turned"].toInt()) game->turnOver();
    }
    runTicks(*scene, 150); // until all parts lie still
    if (const QStringList eye = chosen["eye"].split(','); eye.size() > 1) {
        scene->camera->setWorldPosition({eye[0].toFloat(), eye[1].toFloat(), eye.value(2).toFloat()});
        scene->camera->setWorldRotation(QQuaternion::fromEulerAngles(90, 0, 0));
    }
    return !savePicture(photographer.takeFinely(), file);
}
