// The program's own advert network: each advert is a picture of one of the models. AdvertBanner.qml and AdvertSheet.qml show them.
#pragma once
#include "engine/shown.h"
#include <QDeadlineTimer>
#include <QObject>
#include <QUrl>

class Adverts : public QObject {
    Q_OBJECT
    COMPUTED(QUrl, banner, m_isBannerWanted ? m_banner : QUrl()) // empty: none is shown; the same for `fullscreen`
    SHOWN(bool, isBannerWide) // as wide as the window, else 320 x 50
    SHOWN(QUrl, fullscreen)
public:
    static Adverts &instance();
    void start(bool areOn); // call it once; with false, the program shows no adverts
    void requestFullscreen(); // when the menu opens after a firing game: only some requests show one
    void setBannerVisible(bool isVisible); // one still loading follows the last call, but one that replaces a failed one is shown
    Q_INVOKABLE void openBanner(); // the user touched it

    bool wasOpened = false; // the user touched a banner, or a full-screen advert was shown
    QDeadlineTimer longBreak; // without a full-screen advert: the first request after it shows one
    static QString folder; // of the pictures
signals:
    void changed();

private:
    void loadBanner();
    QUrl m_banner; // empty until it has loaded
    bool m_areOn = false, m_isBannerWanted = false;
    int m_requestsSinceDue = 0;
};
