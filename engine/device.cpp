#include "device.h"
#include <QDateTime>
#include <QTimeZone>

QLocale::Language Device::systemLanguage()
{
    const QString chosen = qEnvironmentVariable("ARMOURER_LANGUAGE");
    const QString name = chosen.isEmpty() ? QLocale::system().uiLanguages().value(0) : chosen;
    return QLocale(name).language();
}

std::optional<int> Device::utcOffsetMinutes()
{
    bool valid = true;
    if (qEnvironmentVariableIsSet("ARMOURER_UTC_OFFSET")) {
        const int minutes = qEnvironmentVariableIntValue("ARMOURER_UTC_OFFSET", &valid);
        return valid ? std::optional(minutes) : std::nullopt;
    }
    const QTimeZone zone = QTimeZone::systemTimeZone();
    return zone.isValid() ? std::optional(zone.standardTimeOffset(QDateTime::currentDateTime()) / 60) : std::nullopt;
}
