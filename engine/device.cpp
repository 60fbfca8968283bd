#include "device.h"
#include <QDateTime>
#include <QTimeZone>

bool Device::isHandheld()
{
#if defined(Q_OS_ANDROID) || defined(Q_OS_IOS)
    return true;
#else
    return false;
#endif
}

// Not supported: the parts of Qt that this program uses reach neither a phone's vibration motor nor its accelerometer.
void Device::vibrate() {}
QVector3D Device::acceleration() { return {}; }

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
