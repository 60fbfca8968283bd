// The diagram of the current model: downloads its picture, tells how far it is, zooms.
#pragma once
#include "core/guicontroller.h"
#include <QImage>
#include <QNetworkAccessManager>
#include <QPointer>
#include <QTimer>

class QNetworkReply;

class zoomMaps : public QObject {
    Q_OBJECT
    SHOWN(QString, message, txtProgress)  // how far the download is, or what went wrong
    SHOWN(bool, canReload, btnReload)
    SHOWN(QUrl, picture, picture)         // empty: none yet
    SHOWN(QSize, size, size)              // of the picture
    Q_PROPERTY(qreal zoom READ zoom NOTIFY changed) // 1: as wide as the screen
public:
    zoomMaps();
    Q_INVOKABLE void ReloadMap();
    Q_INVOKABLE void CloseMap();
    // The fingers' distance a frame ago and now, as shares of the screen's width; the wheel's notches.
    Q_INVOKABLE void pinch(qreal before, qreal now) { zoomBy(-zoomSensity * (before - now)); }
    Q_INVOKABLE void scroll(qreal notches) { zoomBy(-notches / 5); }
    qreal zoom() const { return size.isEmpty() ? 1 : newScale / fitted(); }

    static constexpr int SmallestPicture = 256; // pixels
    static inline int longestSilence = 7000;    // ms before a download starts anew
    qreal newScale = 1, minScale = 1, maxScale = 1; // screen units for a pixel; the screen is 1080 of them wide
    static inline QImage img;
signals:
    void changed();

private:
    void onFinished();
    void onImgDownloadError();
    void zoomBy(qreal change);
    qreal fitted() const { return 1080.0 / size.width(); }

    static constexpr qreal zoomSensity = 1;
    QNetworkAccessManager m_web;
    QPointer<QNetworkReply> www;
    QTimer m_waitingTime;
    AudioSource m_audio;
};
