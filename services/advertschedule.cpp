#include "advertschedule.h"
#include "engine/device.h"
#include "advertnetwork.h"
#include <QElapsedTimer>

namespace {
constexpr float LongBreak = 900; // s without a full-screen advert, after which the next request shows one
constexpr int RequestsForOne = 4;

float secondsSinceStart()
{
    static const QElapsedTimer start = [] {
        QElapsedTimer timer;
        timer.start();
        return timer;
    }();
    return start.elapsed() / 1000.0f;
}

AdvertNetwork &network() { return AdvertSchedule::isRussian ? russianNetwork : worldNetwork; }
}

void AdvertSchedule::start(bool areOn)
{
    isTurnedOn = areOn;
    if (!isTurnedOn) return;
    lastShown = secondsSinceStart();
    const QLocale::Language language = Device::systemLanguage();
    isRussian = language == QLocale::Belarusian || language == QLocale::Russian;
    network().start();
}

void AdvertSchedule::requestFullscreen()
{
    if (!isTurnedOn) return;
    ++requestsSinceShown;
    if (qAbs(secondsSinceStart() - lastShown) <= LongBreak && requestsSinceShown % RequestsForOne) return;
    lastShown = secondsSinceStart();
    requestsSinceShown = 0;
    network().showFullscreen();
}

void AdvertSchedule::setBannerVisible(bool isVisible)
{
    if (isTurnedOn) network().setBannerVisible(isVisible);
}

bool AdvertSchedule::wasOpened() { return network().wasOpened; }
