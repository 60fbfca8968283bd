// A smooth curve through evenly spread values, from the first at 0 to the last at 1. Between two of them it leaves neither's side.
#pragma once
#include <QList>

float spread(const QList<qreal> &values, float place);
