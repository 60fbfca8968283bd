// Errors that the user or a scene's author can fix. Each message says where (file, line, name), what is wrong and what to do.
#pragma once
#include <QObject>
#include <QStringList>

// Prints the message and stores it. One that is stored already is not printed again.
void report(const QString &fault);
void report(const QObject *where, const QString &fault); // adds the line of the scene file on which `where` is written
QStringList reported();
void forgetReported();
