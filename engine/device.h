// What the program asks of the device it runs on.
#pragma once
#include <QLocale>
#include <QVector3D>
#include <optional>

namespace Device {
bool isHandheld();
void vibrate();
QVector3D acceleration(); // in units of gravity, zero where nothing measures it

// ARMOURER_LANGUAGE (a locale such as de_DE) and ARMOURER_UTC_OFFSET (minutes) replace what the device says.
QLocale::Language systemLanguage();
std::optional<int> utcOffsetMinutes(); // without daylight saving; none when the time zone is unknown
}
