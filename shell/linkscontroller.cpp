#include "linkscontroller.h"
#include "browser.h"
#include "services/achievementlist.h"
#include <QNetworkReply>

constexpr int Patience = 5000; // ms to wait for the page's current address; after that the built-in one is opened

void LinksController::openStore()
{
    AchievementList::unlock(AchievementList::OpenedStore);
    Browser::open(store);
}

// A text file on the web holds the page's current address, so it can move without a new version of the program. Where there is
// none, the request fails at once.
void LinksController::openPage()
{
    AchievementList::unlock(AchievementList::SharedLink);
    if (std::exchange(m_isAsking, true)) return; // a second click opens no second page
    QNetworkRequest request{QUrl(Publisher::socialPageFile)};
    request.setTransferTimeout(Patience);
    QNetworkReply *answer = m_web.get(request);
    answer->setReadBufferSize(4096); // bytes: a longer answer is no address, and waits until it is given up
    connect(answer, &QNetworkReply::finished, this, [this, answer] {
        m_isAsking = false;
        answer->deleteLater();
        const bool isGood = answer->attribute(QNetworkRequest::HttpStatusCodeAttribute) == 200 && !answer->error();
        const QString downloaded = isGood ? QString::fromUtf8(answer->readAll()) : QString();
        if (Browser::open(downloaded)) return qInfo("downloadedURL: %s", qPrintable(downloaded));
        qInfo("defaultURL: %s", qPrintable(page));
        Browser::open(page);
    });
}
