// Everything that a scene comes to, as text: its parts with their places, values and conditions, what is drawn, the steps,
// and the rounds that the scripted hand plays. Written another way, a scene must come to the same.
#pragma once
#include <QStringList>

int printModel(const QString &model);
int compareModels(const QString &otherBuild, const QStringList &models); // how many are different
