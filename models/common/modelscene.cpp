#include "sources.h"
#include <QDir>
#include <QUrl>
#include <qqml.h>

// Whatever is told in QML in this folder, any scene may use.
static const int areKnown = [] {
    const QDir folder(SOURCES "/models/common");
    const QStringList files = folder.entryList({"*.qml"});
    for (const QString &file : files)
        qmlRegisterType(QUrl::fromLocalFile(folder.filePath(file)), "Armourer", 1, 0, qPrintable(file.section('.', 0, 0)));
    return int(files.size());
}();
