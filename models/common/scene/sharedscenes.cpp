#include "engine/folders.h"
#include <QDirIterator>
#include <QUrl>
#include <qqml.h>

// Makes every QML file in this folder and its subfolders available to all scenes as a type.
static const bool areKnown = [] {
    QDirIterator files(projectFile("models/common"), {"*.qml"}, QDir::Files, QDirIterator::Subdirectories);
    while (files.hasNext()) {
        const QFileInfo file(files.next());
        qmlRegisterType(QUrl::fromLocalFile(file.filePath()), "Armourer", 1, 0, qPrintable(file.baseName()));
    }
    return true;
}();
