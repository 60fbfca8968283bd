// For the tools that take pictures.
#pragma once
#include "engine/report.h"
#include <QImage>

inline bool savePicture(const QImage &picture, const QString &file, int quality = -1) // false if that fails, which is reported
{
    if (picture.save(file, nullptr, quality)) return true;
    report(file + ": no picture can be saved there, or not in this format");
    return false;
}
