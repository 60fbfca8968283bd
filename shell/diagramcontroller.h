// The diagram of the current model: downloads its picture, shows the progress, and zooms.
#pragma once
#include "engine/shown.h"
#include "engine/sound.h"
#include <QNetworkAccessManager>
#include <QPointer>
#include <QSize>
#include <QTimer>

class QNetworkReply;

class DiagramController : public QObject {
    Q_OBJECT
    SHOWN(QString, message) // the download's progress, or an error
    SHOWN(bool, canReload)
    SHOWN(QUrl, picture) // empty: none yet
    SHOWN(QSize, size) // the picture's size in pixels
    SHOWN(qreal, zoom) // 1: all of it just fits the screen
public:
    DiagramController();
    Q_INVOKABLE void download();
    Q_INVOKABLE void close();
    // pinch: the distance between the fingers a frame ago and now, as shares of the screen's width; scroll: the wheel's notches.
    Q_INVOKABLE void pinch(qreal before, qreal now) { zoomBy(now - before); }
    Q_INVOKABLE void scroll(qreal notches) { zoomBy(-notches / 5); }

    static inline int patience = 7000; // ms to wait for the first data; then the download starts again
signals:
    void changed();

private:
    void onFinished();
    void zoomBy(qreal change);

    QNetworkAccessManager m_web;
    QPointer<QNetworkReply> m_reply;
    QTimer m_firstData; // runs out if none has come
    AudioSource m_audio;
};
