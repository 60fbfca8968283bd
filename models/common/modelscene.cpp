#include "engine/folders.h"
#include <QDirIterator>
#include <QUrl>
#include <qqml.h>

// Whatever is told in QML in this folder and those of the families, any scene may use.
static const int areKnown = [] {
    int count = 0;
    for (QDirIterator files(resource("models/common"), {"*.qml"}, QDir::Files, QDirIterator::Subdirectories); files.hasNext(); ++count) {
        const QFileInfo file(files.next());
        qmlRegisterType(QUrl::fromLocalFile(file.filePath()), "Armourer", 1, 0, qPrintable(file.baseName()));
    }
    return count;
}();
