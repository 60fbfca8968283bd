// Tables and the grain of all finishes, painted by code: no file to load, any detail.
#pragma once
#include <QImage>

QImage pattern(const QString &name); // walnut, oak, mat, grain: they repeat without a seam
