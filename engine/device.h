// What depends on the device that the program runs on.
#pragma once
#include <QLocale>
#include <optional>

namespace Device {
// The environment variables ARMOURER_LANGUAGE (a locale such as de_DE) and ARMOURER_UTC_OFFSET (minutes) override the
// device's settings.
QLocale::Language systemLanguage();
std::optional<int> utcOffsetMinutes(); // without daylight saving; none when the time zone is unknown
}
