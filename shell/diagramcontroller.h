// The diagram of the current model: downloads its picture, shows the progress, and zooms.
#pragma once
#include "core/guicontroller.h"
#include <QImage>
#include <QNetworkAccessManager>
#include <QPointer>
#include <QTimer>

class QNetworkReply;

class DiagramController : public QObject {
    Q_OBJECT
    SHOWN(QString, message) // the download's progress, or an error
    SHOWN(bool, canReload)
    SHOWN(QUrl, picture) // empty: none yet
    SHOWN(QSize, size) // the picture's size in pixels
    Q_PROPERTY(qreal zoom READ zoom NOTIFY changed) // 1: as wide as the screen
public:
    DiagramController();
    Q_INVOKABLE void download();
    Q_INVOKABLE void close();
    // pinch: the distance between the fingers a frame ago and now, as shares of the screen's width; scroll: the wheel's notches.
    Q_INVOKABLE void pinch(qreal before, qreal now) { zoomBy(-zoomSensity * (before - now)); }
    Q_INVOKABLE void scroll(qreal notches) { zoomBy(-notches / 5); }
    qreal zoom() const { return size.isEmpty() ? 1 : scale / fitted(); }

    static constexpr int SmallestPicture = 256; // pixels
    static inline int longestSilence = 7000; // ms without any data after which the download starts again
    qreal scale = 1, minScale = 1, maxScale = 1; // screen units for each pixel of the picture; the screen is 1080 units wide
    static inline QImage image;
signals:
    void changed();

private:
    void onFinished();
    void onFailed();
    void zoomBy(qreal change);
    qreal fitted() const { return 1080.0 / size.width(); }

    static constexpr qreal zoomSensity = 1;
    QNetworkAccessManager m_web;
    QPointer<QNetworkReply> m_reply;
    QTimer m_waitingTime;
    AudioSource m_audio;
};
