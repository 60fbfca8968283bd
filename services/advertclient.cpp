/*
 * Finds a picture for each advert, either of one of the models or from a folder that was set, and
 * shows it through the single AdvertScreen. load() chooses in a later turn of the event loop and
 * reports by onLoaded or onFailed; setVisible() then hands the picture to the screen. A touched
 * banner comes back through openBanner(), which puts its large picture on the full screen. The
 * words for a picture are found by going back from its path to the model.
 */
#include "advertclient.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/init.h"
#include "catalogue/textlines.h"
#include "engine/folders.h"
#include <QDir>
#include <QImageReader>
#include <QRandomGenerator>
#include <QRegularExpression>
#include <QTimer>
#include <QtQml>
#include <optional>

// The pictures of a folder take turns; one that can't be read has none.
static QUrl nextPicture(const QString &folder)
{
    static QHash<QString, int> turns;
    QStringList pictures;
    for (const QFileInfo &file : QDir(folder).entryInfoList(QDir::Files, QDir::Name))
        if (QImageReader(file.filePath()).canRead())
            pictures.append(file.filePath());
    // With 3 pictures, the counts 0, 1, 2 and 3 give the first, second, third and first again. The
    // remainder keeps the index in range when files come or go between calls.
    return pictures.isEmpty() ? QUrl() : QUrl::fromLocalFile(pictures[turns[folder]++ % pictures.size()]);
}

using Model = PrefsController::CurrentWeapon;

static QUrl iconOf(Model model) { return QUrl::fromLocalFile(besideProgram("pictures/" + PrefsController::nameOf(model) + "_icon.png")); }
static QUrl diagramOf(Model model) { return QUrl::fromLocalFile(besideProgram("pictures/" + i18nController::GetWeaponPrefs(model, 3))); }

// One that can be chosen, and is not on the table.
static std::optional<Model> anotherModel()
{
    std::vector<Model> others;
    for (const auto &[model, record] : PrefsController::WeaponsPrefs)
        if (model != PrefsController::currentWeapon && !(Init::isRestrictedRegion && record.isRestricted) && QFile::exists(iconOf(model).toLocalFile()))
            others.push_back(model);
    // bounded() needs at least one entry; the empty result ends as onFailed in load().
    return others.empty() ? std::nullopt : std::optional(others[QRandomGenerator::global()->bounded(quint32(others.size()))]);
}

static std::optional<Model> modelOn(const QUrl &picture)
{
    // Whole paths are compared, so a picture that isn't one of the models' own gives no model, and
    // so no words.
    for (const auto &[model, record] : PrefsController::WeaponsPrefs)
        for (const char *ending : {"_icon.png", ".jpg", "_ru.jpg"})
            if (picture.toLocalFile() == besideProgram("pictures/" + record.gunName + ending)) return model;
    return {};
}

// Its description begins with what is worth knowing.
static QStringList wordsOn(const QUrl &picture)
{
    const std::optional<Model> model = modelOn(picture);
    if (!model)
        return {};
    // An end within the first 30 characters is passed over, so a short first sentence brings the
    // next one with it. The point in 7.62 is no end, since no space follows it. Without a match
    // the second string is empty.
    static const QRegularExpression sentence("^.{30,}?[.!?](?=\\s|$)", QRegularExpression::DotMatchesEverythingOption);
    return {i18nController::GetWeaponPrefs(*model, 0), sentence.match(i18nController::GetWeaponInfos(*model)).captured()};
}

Advert::~Advert()
{
    if (size != Fullscreen)
        setVisible(false);
}

void Advert::load()
{
    QTimer::singleShot(0, &home, [this] {
        const std::optional<Model> other = folder.isEmpty() ? anotherModel() : std::nullopt;
        // Without a folder, the size decides between a model's large picture and its icon; with
        // one, the folder's next picture is taken. An empty URL makes isLoaded() false.
        picture = other ? size == Fullscreen ? diagramOf(*other) : iconOf(*other) : folder.isEmpty() ? QUrl() : nextPicture(folder + '/' + unit);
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
    // The QML engine would otherwise own the object it gets here and delete it, though adverts
    // still use it.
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

void AdvertScreen::setFullscreen(const QUrl &picture, bool cameUnasked)
{
    this->cameUnasked = cameUnasked;
    fullscreen = picture;
    emit changed();
}

void AdvertScreen::openBanner()
{
    if (banner.isEmpty())
        return;
    const std::optional<Model> model = modelOn(banner);
    // A model's icon opens that model's diagram; another banner opens the file of the same name in
    // the fullscreen folder or, where there is none, itself.
    const QUrl large = model ? diagramOf(*model) : QUrl::fromLocalFile(Advert::folder + "/fullscreen/" + banner.fileName());
    setFullscreen(QFile::exists(large.toLocalFile()) ? large : banner, false);
    onBannerOpened();
}

QStringList AdvertScreen::bannerWords() const { return wordsOn(banner); }
QStringList AdvertScreen::fullscreenWords() const { return wordsOn(fullscreen); }
QString AdvertScreen::advertisement() { return i18nController::i18nStrArray[Texts::Advertisement]; }
QString AdvertScreen::close() { return i18nController::i18nStrArray[Texts::Close]; }
