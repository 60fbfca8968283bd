/*
 * Picks a random model's picture for an advert and shows it through the one shared AdvertScreen,
 * whose changed() signal tells the QML to read it again. load() has to come before setVisible(),
 * which passes on whatever picture was found.
 */
#include "advert.h"
#include "catalogue/settings.h"
#include "engine/folders.h"
#include <QFile>
#include <QRandomGenerator>
#include <QTimer>

QString Advert::folder = besideProgram("pictures");

Advert::~Advert()
{
    if (size != Fullscreen) setVisible(false);
}

void Advert::load()
{
    QTimer::singleShot(0, &home, [this] {
        QStringList models; // shown in every region, and drawn already
        for (const Catalogue::ModelEntry &entry : Catalogue::entries)
            if (!entry.isRestricted && QFile::exists(folder + '/' + entry.name + ".jpg")) models += entry.name;
        // bounded() needs a range above 0. With no models the picture stays as it was, so a first
        // load() ends in onFailed.
        if (!models.isEmpty())
            picture = QUrl::fromLocalFile(folder + '/' + models[QRandomGenerator::global()->bounded(models.size())] +
                                          (size == Fullscreen ? ".jpg" : "_icon.png"));
        const Event answer = isLoaded() ? onLoaded : onFailed; // a copy, since the call may delete this advert
        answer();
    });
}

void Advert::setVisible(bool isVisible)
{
    AdvertScreen &screen = AdvertScreen::instance();
    (size == Fullscreen ? screen.fullscreen : screen.banner) = isVisible ? picture : QUrl();
    if (size != Fullscreen) {
        screen.isBannerWide = size == Wide;
        screen.onBannerOpened = onOpened;
    }
    emit screen.changed();
}

AdvertScreen &AdvertScreen::instance()
{
    static AdvertScreen *const screen = new AdvertScreen; // never deleted: adverts use it in their destructors
    return *screen;
}

void AdvertScreen::openBanner()
{
    // X_icon.png becomes X.jpg, the very file that load() looked for before it chose the icon.
    fullscreen = QUrl(banner.toString().replace("_icon.png", ".jpg"));
    emit changed();
    onBannerOpened();
}
