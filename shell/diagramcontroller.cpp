#include "diagramcontroller.h"
#include "catalogue/catalogue.h"
#include "catalogue/translation.h"
#include "engine/folders.h"
#include "shell/publisher.h"
#include "openscreen.h"
#include <QImage>
#include <QNetworkReply>
#include <cmath>

constexpr int SmallestPicture = 256; // pixels
constexpr qint64 LargestPicture = 1 << 26; // bytes
constexpr int LongestPause = 30000; // ms without data in the middle of a download

DiagramController::DiagramController()
{
    connect(&m_firstData, &QTimer::timeout, this, &DiagramController::download);
    download();
}

void DiagramController::download()
{
    delete m_reply; // ends a download that is still under way
    canReload = false;
    message = Translation::text(Texts::DiagramLoading) + "0%";
    emit changed();

    const QString file = Translation::modelLine(Catalogue::current().name, Translation::DiagramPicture);
    QNetworkRequest request{Publisher::diagrams.isEmpty() ? QUrl::fromLocalFile(besideProgram("pictures/" + file))
                                                          : QUrl(Publisher::diagrams + file)};
    request.setTransferTimeout(LongestPause);
    m_reply = m_web.get(request);
    m_reply->setReadBufferSize(LargestPicture); // an endless answer stops there, and is given up
    connect(m_reply, &QNetworkReply::downloadProgress, this, [this](qint64 received, qint64 total) {
        if (received > 0) m_firstData.stop(); // data arrives, so there is no need to start again
        const double percent = total > 0 ? 100.0 * double(received) / double(total) : 0;
        message = Translation::text(Texts::DiagramLoading) + QString::number(std::nearbyint(percent)) + "%";
        emit changed();
    });
    connect(m_reply, &QNetworkReply::finished, this, &DiagramController::onFinished);
    m_firstData.start(patience);
}

void DiagramController::onFinished()
{
    m_firstData.stop();
    m_reply->deleteLater();
    const QByteArray content = m_reply->readAll();
    size = QImage::fromData(content).size();
    canReload = m_reply->error() || std::min(size.width(), size.height()) < SmallestPicture;
    picture = canReload ? QUrl() : QUrl("data:;base64," + content.toBase64());
    message = canReload ? Translation::text(Texts::DiagramError) : QString();
    zoom = 1;
    emit changed();
}

void DiagramController::zoomBy(qreal change)
{
    zoom = std::clamp(zoom + change * size.width() / 1080, 0.75, 2.0); // large pictures are for looking closer: they zoom faster
    emit changed();
}

void DiagramController::close()
{
    m_audio.play("soundClick");
    OpenScreen::instance().openSoon("MainMenu");
}
