#include "report.h"
#include <QQmlInfo>
#include <cstdio>

static QStringList faults;

void report(const QString &fault)
{
    if (faults.contains(fault)) return;
    faults += fault;
    std::fprintf(stderr, "%s\n", qPrintable(fault));
}

// Only QML knows an object's line in the file, and adds it to its own warnings, which the scene reports.
void report(const QObject *where, const QString &fault) { qmlWarning(where) << fault; }

QStringList reported() { return faults; }
void forgetReported() { faults.clear(); }
