#include "advertclient.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/textlines.h"
#include <QDir>
#include <QImageReader>
#include <QTimer>
#include <QtQml>

// The pictures of a folder take turns; one that can't be read has none.
static QUrl nextPicture(const QString &folder)
{
    static QHash<QString, int> turns;
    QStringList pictures;
    for (const QFileInfo &file : QDir(folder).entryInfoList(QDir::Files, QDir::Name))
        if (QImageReader(file.filePath()).canRead())
            pictures.append(file.filePath());
    return pictures.isEmpty() ? QUrl() : QUrl::fromLocalFile(pictures[turns[folder]++ % pictures.size()]);
}

Advert::~Advert()
{
    if (size != Fullscreen)
        setVisible(false);
}

void Advert::load()
{
    QTimer::singleShot(0, &home, [this] {
        picture = nextPicture(folder + '/' + unit);
        const Event answer = isLoaded() ? onLoaded : onFailed; // it may be the end of this advert
        answer();
    });
}

void Advert::setVisible(bool isVisible)
{
    const QUrl shown = isVisible ? picture : QUrl();
    if (size == Fullscreen)
        AdvertScreen::instance().setFullscreen(shown);
    else
        AdvertScreen::instance().setBanner(shown, size == Wide, onOpened);
}

AdvertScreen &AdvertScreen::instance()
{
    static AdvertScreen *const screen = new AdvertScreen; // outlives the adverts, which take themselves off it
    return *screen;
}

static const int isScreenKnown = qmlRegisterSingletonType<AdvertScreen>("Armourer", 1, 0, "AdvertScreen", [](QQmlEngine *, QJSEngine *) {
    QObject *const screen = &AdvertScreen::instance();
    QJSEngine::setObjectOwnership(screen, QJSEngine::CppOwnership);
    return screen;
});

void AdvertScreen::setBanner(const QUrl &picture, bool isWide, const Advert::Event &onOpened)
{
    banner = picture;
    this->isWide = isWide;
    onBannerOpened = onOpened;
    emit changed();
}

void AdvertScreen::setFullscreen(const QUrl &picture)
{
    fullscreen = picture;
    emit changed();
}

void AdvertScreen::openBanner()
{
    if (banner.isEmpty())
        return;
    const QString large = Advert::folder + "/fullscreen/" + banner.fileName();
    setFullscreen(QFile::exists(large) ? QUrl::fromLocalFile(large) : banner);
    onBannerOpened();
}

QString AdvertScreen::advertisement() { return i18nController::i18nStrArray[Texts::Advertisement]; }
QString AdvertScreen::close() { return i18nController::i18nStrArray[Texts::Close]; }
