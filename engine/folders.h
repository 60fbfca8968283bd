// Finds the files that the program reads. They are all beside it, so the whole folder can be moved.
#pragma once
#include <QFileInfo>

inline QString besideProgram(const QString &path) // "pictures/ak.jpg"
{
    static const QString folder = QFileInfo(QFileInfo("/proc/self/exe").canonicalFilePath()).path() + '/';
    return folder + path;
}

// A path inside the project's folder: "resources/sounds". `share` beside the program is a link to that folder in a build, and a copy of
// the needed files in an installation.
inline QString projectFile(const QString &path)
{
    static const QString share = QFileInfo(besideProgram("share")).canonicalFilePath() + '/';
    return share + path;
}
