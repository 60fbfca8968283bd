// Finds the files that the program reads. They are all beside it, so the whole folder can be moved.
#pragma once
#include <QString>

QString besideProgram(const QString &path); // "pictures/ak.jpg"
QString projectFile(const QString &path); // a path inside the project's folder: "resources/sounds"
