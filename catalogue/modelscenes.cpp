#include "modelscenes.h"
#include "engine/folders.h"
#include <QDir>

QStringList allModels()
{
    const QMetaEnum weapons = QMetaEnum::fromType<PrefsController::CurrentWeapon>();
    QStringList names;
    for (int i = 0; i < weapons.keyCount(); ++i) names += weapons.key(i);
    return names;
}

std::optional<PrefsController::CurrentWeapon> modelCalled(const QString &name)
{
    const qsizetype weapon = allModels().indexOf(name);
    return weapon < 0 ? std::nullopt : std::optional(PrefsController::CurrentWeapon(weapon));
}

QString modelFolder(const QString &model)
{
    const QDir types(resource("models"));
    for (const QString &type : types.entryList(QDir::Dirs | QDir::NoDotAndDotDot))
        if (types.exists(type + '/' + model)) return types.filePath(type + '/' + model);
    return {};
}

std::unique_ptr<Scene> openModel(const QString &model) { return Scene::open(modelFolder(model) + '/' + model + ".qml"); }

std::unique_ptr<Scene> openRound(const QString &model)
{
    if (const auto weapon = modelCalled(model)) PrefsController::currentWeapon = *weapon;
    return openModel(model);
}
