#include "modelscenes.h"
#include "engine/folders.h"
#include <QDir>

QStringList allModels()
{
    const QMetaEnum weapons = QMetaEnum::fromType<Data::Model>();
    QStringList names;
    for (int i = 0; i < weapons.keyCount(); ++i) names += weapons.key(i);
    return names;
}

std::optional<Data::Model> modelCalled(const QString &name)
{
    const qsizetype weapon = allModels().indexOf(name);
    return weapon < 0 ? std::nullopt : std::optional(Data::Model(weapon));
}

QString modelFolder(const QString &model)
{
    const QDir types(projectFile("models"));
    for (const QString &type : types.entryList(QDir::Dirs | QDir::NoDotAndDotDot))
        if (types.exists(type + '/' + model)) return types.filePath(type + '/' + model);
    return {};
}

std::unique_ptr<Scene> openModel(const QString &model) { return Scene::open(modelFolder(model) + '/' + model + ".qml"); }

std::unique_ptr<Scene> openRound(const QString &model)
{
    if (const auto weapon = modelCalled(model)) Data::currentWeapon = *weapon;
    return openModel(model);
}
