// What depends on the device that the program runs on. The environment variables ARMOURER_LANGUAGE (a locale such as de_DE) and
// ARMOURER_UTC_OFFSET (minutes) override its settings.
#pragma once
#include <QDateTime>
#include <QLocale>
#include <QTimeZone>
#include <optional>

namespace Device {
inline QLocale::Language systemLanguage()
{
    const QString chosen = qEnvironmentVariable("ARMOURER_LANGUAGE");
    const QString name = chosen.isEmpty() ? QLocale::system().uiLanguages().value(0) : chosen;
    return QLocale(name).language();
}

inline std::optional<int> utcOffsetMinutes() // without daylight saving; none when the time zone is unknown
{
    bool valid = true;
    if (qEnvironmentVariableIsSet("ARMOURER_UTC_OFFSET")) {
        const int minutes = qEnvironmentVariableIntValue("ARMOURER_UTC_OFFSET", &valid);
        return valid ? std::optional(minutes) : std::nullopt;
    }
    const QTimeZone zone = QTimeZone::systemTimeZone();
    return zone.isValid() ? std::optional(zone.standardTimeOffset(QDateTime::currentDateTime()) / 60) : std::nullopt;
}
}
