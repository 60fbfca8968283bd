// Opens a weapon's scene by the model's name. Its classes are in a library of their own, loaded with it.
#pragma once
#include "engine/scene.h"
#include "prefscontroller.h"
#include <optional>

std::optional<PrefsController::CurrentWeapon> modelCalled(const QString &name); // none when the catalogue has no such model
QString modelFolder(const QString &model); // empty when nobody has built that model yet
QStringList builtModels();
// The model becomes the current one. No scene, and a report, when something is wrong with it.
std::unique_ptr<Scene> openModel(const QString &model);
