#include "folders.h"
#include <QFileInfo>

QString besideProgram(const QString &path)
{
    static const QString folder = QFileInfo(QFileInfo("/proc/self/exe").canonicalFilePath()).path() + '/';
    return folder + path;
}

// The build puts a link to the project's folder there, an installation what the program needs of it.
QString resource(const QString &path)
{
    static const QString share = QFileInfo(besideProgram("share")).canonicalFilePath() + '/';
    return share + path;
}
