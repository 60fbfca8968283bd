#include "modelscenes.h"
#include "engine/report.h"
#include "engine/folders.h"
#include <QDir>

std::optional<PrefsController::CurrentWeapon> modelCalled(const QString &name)
{
    bool known = false;
    const int weapon = QMetaEnum::fromType<PrefsController::CurrentWeapon>().keyToValue(qPrintable(name), &known);
    return known ? std::optional(PrefsController::CurrentWeapon(weapon)) : std::nullopt;
}

static QMap<QString, QString> modelFolders() // model's name -> its folder
{
    QMap<QString, QString> found;
    const QDir::Filters folders = QDir::Dirs | QDir::NoDotAndDotDot;
    for (const QFileInfo &type : QDir(resource("models")).entryInfoList(folders))
        for (const QFileInfo &model : QDir(type.filePath()).entryInfoList(folders))
            if (QFileInfo::exists(model.filePath() + "/" + model.fileName() + ".qml")) found[model.fileName()] = model.filePath();
    return found;
}

QString modelFolder(const QString &model) { return modelFolders().value(model); }
QStringList builtModels() { return modelFolders().keys(); }

std::unique_ptr<Scene> openModel(const QString &model)
{
    const QString folder = modelFolder(model);
    if (folder.isEmpty()) {
        report(model + ": nobody has built this model yet");
        return nullptr;
    }
    if (const auto weapon = modelCalled(model)) PrefsController::currentWeapon = *weapon;
    return Scene::open(folder + "/" + model + ".qml");
}
