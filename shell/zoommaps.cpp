/*
 * Downloads the current model's diagram and keeps its zoom within limits. ReloadMap starts over by
 * itself if no data comes at all, while a download that stalls midway ends as an error. onFinished
 * then sets the picture and its scales, or onImgDownloadError lets the user try again.
 */
#include "zoommaps.h"
#include "catalogue/i18ncontroller.h"
#include "engine/folders.h"
#include "shell/publisher.h"
#include "stage.h"
#include <QNetworkReply>
#include <cmath>

constexpr int LongestPause = 30000; // ms without data in the middle of a download

zoomMaps::zoomMaps()
{
    m_waitingTime.setSingleShot(true);
    m_waitingTime.setInterval(longestSilence);
    connect(&m_waitingTime, &QTimer::timeout, this, &zoomMaps::ReloadMap);
    ReloadMap();
}

void zoomMaps::ReloadMap()
{
    if (www) {
        // Disconnecting comes first, since abort emits finished and would run onFinished for a
        // reply that is being dropped.
        www->disconnect(this);
        www->abort();
        www->deleteLater();
    }
    canReload = false;
    message = i18nController::text(Texts::DiagramLoading) + "0%";
    emit changed();

    const QString folder = Publisher::diagrams.isEmpty() ? "file://" + besideProgram("pictures/") : Publisher::diagrams;
    QNetworkRequest request{QUrl(folder + i18nController::GetWeaponPrefs(PrefsController::currentWeapon, 3))};
    request.setTransferTimeout(LongestPause);
    www = m_web.get(request);
    connect(www, &QNetworkReply::downloadProgress, this, [this](qint64 received, qint64 total) {
        if (received > 0) m_waitingTime.stop(); // data arrives, so there is no need to start again
        // The total is -1 while the size is unknown; the text then stays at 0%.
        const double percent = total > 0 ? 100.0 * double(received) / double(total) : 0;
        message = i18nController::text(Texts::DiagramLoading) + QString::number(std::nearbyint(percent)) + "%";
        emit changed();
    });
    connect(www, &QNetworkReply::finished, this, &zoomMaps::onFinished);
    m_waitingTime.start();
}

void zoomMaps::onFinished()
{
    m_waitingTime.stop();
    www->deleteLater();
    // The tests run from left to right: the data is decoded only without a network error, and the
    // size is checked only once there is an image.
    if (www->error() || !img.loadFromData(www->readAll()) || std::min(img.width(), img.height()) < SmallestPicture)
        return onImgDownloadError();
    static int number = 0;
    picture = QString("image://diagram/%1").arg(++number); // a new address each time, or QML would keep showing the last picture
    size = img.size();
    message.clear();
    // fitted() divides by size.width(), so size must be set before. A picture 2160 pixels wide
    // gets a scale of 0.5, with limits of 0.375 and 1.
    newScale = fitted();
    minScale = 0.75 * fitted();
    maxScale = 2 * fitted();
    emit changed();
}

void zoomMaps::onImgDownloadError()
{
    picture.clear();
    size = {};
    message = i18nController::text(Texts::DiagramError);
    canReload = true;
    emit changed();
}

void zoomMaps::zoomBy(qreal change)
{
    newScale = std::clamp(newScale + change, minScale, maxScale);
    emit changed();
}

void zoomMaps::CloseMap()
{
    m_audio.PlayOneShot("soundClick");
    Stage::instance().load("MainMenu");
}
