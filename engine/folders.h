// Where the program finds what it reads: all lies beside it, wherever that is.
#pragma once
#include <QString>

QString besideProgram(const QString &path); // "pictures/ak.jpg"
QString resource(const QString &path);      // of the project, as its own folder has them: "resources/sounds"
