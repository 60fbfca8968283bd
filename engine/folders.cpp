#include "folders.h"
#include <QFileInfo>

QString besideProgram(const QString &path)
{
    static const QString folder = QFileInfo(QFileInfo("/proc/self/exe").canonicalFilePath()).path() + '/';
    return folder + path;
}

// `share` beside the program is a link to the project's folder in a build, and a copy of the needed files in an installation.
QString projectFile(const QString &path)
{
    static const QString share = QFileInfo(besideProgram("share")).canonicalFilePath() + '/';
    return share + path;
}
