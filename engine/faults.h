// What an author can have written wrongly in a scene, beyond what QML notices.
#pragma once
#include <QMetaProperty>

constexpr float Farthest = 20; // units: nothing that is seen is larger, or further off
void reportFaults(QObject *object); // of this object and of those inside it, each with its line
bool isNeighbour(const QMetaProperty &field); // SCENE_NEIGHBOUR marks its properties as not stored
