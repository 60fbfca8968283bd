// What depends on the device that the program runs on.
#pragma once
#include <QLocale>
#include <QVector3D>
#include <optional>

namespace Device {
// These three are where support for phones would begin. The desktops that the program is built for neither vibrate nor feel a tilt.
bool isHandheld();
void vibrate();
QVector3D acceleration(); // in units of gravity; zero without a sensor

// The environment variables ARMOURER_LANGUAGE (a locale such as de_DE) and ARMOURER_UTC_OFFSET (minutes) override the
// device's settings.
QLocale::Language systemLanguage();
std::optional<int> utcOffsetMinutes(); // without daylight saving; none when the time zone is unknown
}
