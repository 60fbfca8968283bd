// Pictures of what the scripted hand does.
#pragma once
#include "engine/scene.h"

class Pictures { // numbered, into a folder
public:
    Pictures(Scene &scene, const QString &folder) : m_scene(scene), m_folder(folder) {}
    void take(const QString &what);
private:
    Scene &m_scene;
    QString m_folder;
    int m_taken = 0;
};

bool drawSheet(const QString &model, const QString &picture);
