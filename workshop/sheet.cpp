#include "sheet.h"

void Pictures::take(const QString &) { ++m_taken; }
bool drawSheet(const QString &, const QString &) { return false; }
