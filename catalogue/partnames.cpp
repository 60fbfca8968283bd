#include "partnames.h"
#include "engine/folders.h"
#include <QFile>

QStringList partNames(const QString &model, const QString &id)
{
    static const QStringList table = [] {
        QFile file(projectFile("resources/partNames.txt"));
        return file.open(QIODevice::ReadOnly) ? QString::fromUtf8(file.readAll()).split('\n') : QStringList();
    }();
    QString name;
    for (const QChar letter : id) {
        if (letter.isUpper()) name += ' ';
        if (!letter.isDigit()) name += letter.toLower();
    }
    const QString english = name.left(1).toUpper() + name.mid(1);
    for (const QString &key : {model + '.' + id, id})
        for (const QString &line : table)
            if (line.startsWith(key + " = "))
                return {line.section(" = ", 2).isEmpty() ? english : line.section(" = ", 2), line.section(" = ", 1, 1)};
    return {english};
}
