// Finds and opens a weapon's scene by the model's name.
#pragma once
#include "engine/scene.h"
#include "prefscontroller.h"
#include <optional>

std::optional<PrefsController::CurrentWeapon> modelCalled(const QString &name); // nothing when the catalogue has no such model
QString modelFolder(const QString &model); // empty when the model has no scene yet
QStringList builtModels();
// Opens the model's scene and makes it the current model. Returns null when the scene has errors, after reporting them.
std::unique_ptr<Scene> openModel(const QString &model);
