// A smooth curve through evenly spaced values, the first at place 0 and the last at 1. Between two values it never goes
// beyond them.
#pragma once
#include <QList>

float smoothValue(const QList<qreal> &values, float place);
