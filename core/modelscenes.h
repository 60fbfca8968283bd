// Opens a weapon's scene by the model's name. Its classes are in a library of their own, loaded with it.
#pragma once
#include "catalogue/prefscontroller.h"
#include "engine/drawnbounds.h"
#include "engine/scene.h"
#include <optional>

std::optional<PrefsController::CurrentWeapon> modelCalled(const QString &name); // none when the catalogue has no such model
QString modelFolder(const QString &model); // empty when nobody has built that model yet
QStringList builtModels();
// The model becomes the current one. No scene, and a report, when something is wrong with it.
std::unique_ptr<Scene> openModel(const QString &model);
void poseForIcon(Scene &scene); // whole and loaded, with nothing beside it
// Looks at that from far off, through a long lens: from near, what faces the middle swells. Leaning by so many degrees,
// it sees the top as well as the side, and what is round looks round. The margin is a share of its size.
void photograph(Scene &scene, QSizeF picture, const DrawnBounds &shown, float margin, float lean);
