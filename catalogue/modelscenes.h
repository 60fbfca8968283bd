// Finds and opens a model's scene by its name.
#pragma once
#include "engine/scene.h"
#include "settings.h"
#include <optional>

QStringList allModels(); // their names, in the catalogue's order
std::optional<Catalogue::Model> modelCalled(const QString &name); // nothing when the catalogue has no such model
QString modelFolder(const QString &model); // models/<kind>/<model>; empty when there is no such folder

// Opens the model's scene, and makes it the current model, whose lesson, norms and best times a game uses. Returns null when
// the scene has errors, after reporting them.
std::unique_ptr<Scene> openModel(const QString &model);
