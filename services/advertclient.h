// Our own advert network. It shows one of the other models, with a sentence about it. A publisher may give it a folder of
// his pictures instead: a unit is a folder in there. A banner that is touched opens its picture in the folder "fullscreen",
// or the model's diagram.
#pragma once
#include <QObject>
#include <QStringList>
#include <QUrl>
#include <functional>
#include <memory>

// A banner or a full-screen advert: asked for, then shown, perhaps much later.
class Advert {
public:
    enum Size { Standard, Wide, Fullscreen };
    using Event = std::function<void()>;

    Advert(const QString &unit, Size size) : unit(unit), size(size) {}
    ~Advert(); // a banner goes with it; a full-screen advert stays until the user closes it

    void load(); // events come in a later turn of the event loop
    bool isLoaded() const { return !picture.isEmpty(); }
    void setVisible(bool isVisible);

    Event onLoaded = [] {}, onFailed = [] {}, onOpened = [] {}; // opened: the user touched the banner

    static inline QString folder; // the publisher's; none: other models

private:
    const QString unit;
    const Size size;
    QUrl picture;
    QObject home; // once this is gone, nothing is answered any more
};

// What is to be seen of the adverts. AdvertBanner.qml and AdvertFullscreen.qml show it.
class AdvertScreen : public QObject {
    Q_OBJECT
    Q_PROPERTY(QUrl banner READ bannerPicture NOTIFY changed) // empty: none, the same below
    Q_PROPERTY(QStringList bannerWords READ bannerWords NOTIFY changed) // a model's name, and a sentence about it; none: the picture says all
    Q_PROPERTY(QStringList fullscreenWords READ fullscreenWords NOTIFY changed)
    Q_PROPERTY(bool isBannerWide READ isBannerWide NOTIFY changed) // as wide as the window, else 320 x 50
    Q_PROPERTY(QUrl fullscreen READ fullscreenPicture NOTIFY changed)
    Q_PROPERTY(bool cameUnasked MEMBER cameUnasked NOTIFY changed) // the full-screen one; else he touched the banner
    Q_PROPERTY(QString advertisement READ advertisement NOTIFY changed)
    Q_PROPERTY(QString close READ close NOTIFY changed)
public:
    static AdvertScreen &instance();

    void setBanner(const QUrl &picture, bool isWide, const Advert::Event &onOpened);
    void setFullscreen(const QUrl &picture, bool cameUnasked = true);
    Q_INVOKABLE void openBanner();
    Q_INVOKABLE void closeFullscreen() { setFullscreen({}); }

    QUrl bannerPicture() const { return banner; }
    bool isBannerWide() const { return isWide; }
    QUrl fullscreenPicture() const { return fullscreen; }
signals:
    void changed();

private:
    QStringList bannerWords() const;
    QStringList fullscreenWords() const;
    static QString advertisement();
    static QString close();

    QUrl banner, fullscreen;
    bool isWide = false, cameUnasked = true;
    Advert::Event onBannerOpened;
};
