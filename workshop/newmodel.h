// Creates a folder for a new model, with a small sample that builds, plays and passes its
// check at once. The author then changes it into the weapon.
#pragma once
#include <QString>

bool startModel(const QString &model); // false if that fails; the reason is reported
