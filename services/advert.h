// The program's own advert network: each advert is a picture of one of the models.
#pragma once
#include <QObject>
#include <QUrl>
#include <functional>

// A banner or a full-screen advert. Call load() first; it can be shown at any time after that.
class Advert {
public:
    enum Size { Standard, Wide, Fullscreen };
    using Event = std::function<void()>;

    explicit Advert(Size size) : size(size) {}
    ~Advert(); // removes a banner from the screen; a full-screen advert stays until the user closes it

    void load(); // calls onLoaded or onFailed later, from the event loop
    bool isLoaded() const { return !picture.isEmpty(); }
    void setVisible(bool isVisible);

    Event onLoaded = [] {}, onFailed = [] {}, onOpened = [] {}; // opened: the user touched the banner

    static QString folder; // the folder of the pictures

private:
    const Size size;
    QUrl picture;
    QObject home; // its destruction cancels a load() that is still waiting
};

// The adverts that are on the screen. AdvertBanner.qml and AdvertSheet.qml show them.
class AdvertScreen : public QObject {
    Q_OBJECT
    Q_PROPERTY(QUrl banner MEMBER banner NOTIFY changed) // empty: no advert; the same for `fullscreen`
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
