// Prints a scene as text: its parts with their places, values and conditions, the drawn shapes, the steps, and the
// rounds that the scripted hand plays. A scene that has only been rewritten must give the same text.
#pragma once
#include <QStringList>

int printModel(const QString &model);
int compareModels(const QString &otherBuild, const QStringList &models); // returns the number of models that differ
