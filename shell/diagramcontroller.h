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
    Q_INVOKABLE void zoomBy(qreal change); // 1: two fingers part by the screen's width

    static inline int patience = 7000; // ms to wait for the first data; then the download starts again
signals:
    void changed();

private:
    void onFinished();

    QNetworkAccessManager m_web;
    QPointer<QNetworkReply> m_reply;
    QTimer m_firstData; // runs out if none has come
    AudioSource m_audio;
};
