// Tells a model's author in plain words what is wrong with it.
#pragma once
#include <QStringList>

QStringList checkModel(const QString &model); // one sentence for each fault; empty if there are none
