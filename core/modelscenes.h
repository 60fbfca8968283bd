// Opens a weapon's scene by the model's name. Its classes are in a library of their own, loaded with it.
#pragma once
#include "engine/scene.h"

QString modelFolder(const QString &model); // empty when nobody has built that model yet
QStringList builtModels();
std::unique_ptr<Scene> openModel(const QString &model); // none, and reported, when something is wrong with it
