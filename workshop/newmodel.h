// Starts a model's folder: a small thing that builds, plays and passes its check at once, to grow from.
#pragma once
#include <QString>

bool startModel(const QString &model); // false, and reported, when it cannot
