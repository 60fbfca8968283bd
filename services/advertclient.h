// Our own advert network: each advert is a picture of one of the models.
#pragma once
#include <QObject>
#include <QUrl>
#include <functional>

// A banner or a full-screen advert: asked for, then shown, perhaps much later.
class Advert {
public:
    enum Size { Standard, Wide, Fullscreen };
    using Event = std::function<void()>;

    explicit Advert(Size size) : size(size) {}
    ~Advert(); // a banner goes with it; a full-screen advert stays until the user closes it

    void load(); // events come in a later turn of the event loop
    bool isLoaded() const { return !picture.isEmpty(); }
    void setVisible(bool isVisible);

    Event onLoaded = [] {}, onFailed = [] {}, onOpened = [] {}; // opened: the user touched the banner

    static QString folder; // of the pictures

private:
    const Size size;
    QUrl picture;
    QObject home; // once this is gone, nothing is answered any more
};

// What is to be seen of the adverts. AdvertBanner.qml and AdvertFullscreen.qml show it.
class AdvertScreen : public QObject {
    Q_OBJECT
    Q_PROPERTY(QUrl banner MEMBER banner NOTIFY changed) // empty: none, the same below
    Q_PROPERTY(bool isBannerWide MEMBER isBannerWide NOTIFY changed) // as wide as the window, else 320 x 50
    Q_PROPERTY(QUrl fullscreen MEMBER fullscreen NOTIFY changed)
public:
    static AdvertScreen &instance();
    Q_INVOKABLE void openBanner();

    QUrl banner, fullscreen;
    bool isBannerWide = false;
    Advert::Event onBannerOpened = [] {};
signals:
    void changed();
};
