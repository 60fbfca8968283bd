/*
 * Holds what the QML shows of both adverts and emits changed() when that may have changed. start()
 * begins the break and leaves the banner to a later turn of the event loop; from then on
 * requestFullscreen() counts the requests and lets some of them put a picture on the screen.
 */
#include "adverts.h"
#include "catalogue/catalogue.h"
#include "engine/device.h"
#include "engine/folders.h"
#include <QFile>
#include <QRandomGenerator>
#include <QTimer>

QString Adverts::folder = besideProgram("pictures");

constexpr int LongBreak = 900000; // ms

static QUrl anyPicture(const QString &ending) // empty: none is drawn yet
{
    QStringList files;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries()) // icons are drawn before the large pictures that they open
        if (const QString file = Adverts::folder + '/' + entry.name; !entry.isRestricted && QFile::exists(file + ".jpg"))
            files += file + ending;
    return files.isEmpty() ? QUrl() : QUrl::fromLocalFile(files[QRandomGenerator::global()->bounded(files.size())]);
}

Adverts &Adverts::instance()
{
    static Adverts adverts;
    return adverts;
}

void Adverts::start(bool areOn)
{
    m_areOn = areOn;
    if (!areOn) return;
    longBreak.setRemainingTime(LongBreak);
    m_isBannerWanted = true;
    const QLocale::Language language = Device::systemLanguage();
    isBannerWide = language != QLocale::Belarusian && language != QLocale::Russian;
    QTimer::singleShot(0, this, &Adverts::loadBanner);
}

void Adverts::loadBanner()
{
    m_banner = anyPicture("_icon.png");
    // exchange() clears the flag while testing it, so a wide banner gets one more try and a
    // standard one none.
    if (m_banner.isEmpty() && std::exchange(isBannerWide, false)) { // tries again with the standard size
        m_isBannerWanted = true;
        QTimer::singleShot(0, this, &Adverts::loadBanner);
    }
    emit changed();
}

void Adverts::setBannerVisible(bool isVisible)
{
    m_isBannerWanted = isVisible;
    emit changed();
}

void Adverts::openBanner()
{
    fullscreen = QUrl(banner().toString().replace("_icon.png", ".jpg"));
    wasOpened = true;
    emit changed();
}

void Adverts::requestFullscreen()
{
    constexpr int RequestsForOne = 4;
    if (!m_areOn) return;
    // Once the break is over, the count isn't even looked at. Before that, requests 1 to 3 return
    // here and the fourth goes on.
    if (!longBreak.hasExpired() && ++m_requestsSinceDue < RequestsForOne) return;
    // Break and count begin anew even if no picture is found below.
    longBreak.setRemainingTime(LongBreak);
    m_requestsSinceDue = 0;
    fullscreen = anyPicture(".jpg");
    wasOpened |= !fullscreen.isEmpty();
    emit changed();
}
