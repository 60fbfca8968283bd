#include "report.h"
#include <cstdio>

static QStringList faults;

void report(const QString &fault)
{
    if (faults.contains(fault))
        return;
    faults += fault;
    std::fprintf(stderr, "%s\n", qPrintable(fault));
}

const QStringList &reported() { return faults; }
