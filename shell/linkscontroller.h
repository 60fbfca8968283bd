// The links to the publisher's pages.
#pragma once
#include "shell/publisher.h"
#include <QNetworkAccessManager>

class LinksController : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString store MEMBER store CONSTANT) // empty: there is no such page; the same for `page`
    Q_PROPERTY(QString page MEMBER page CONSTANT)
public:
    using QObject::QObject;
    Q_INVOKABLE void openStore();
    Q_INVOKABLE void openPage();

    const QString store = Publisher::storePage, page = Publisher::socialPage;

private:
    QNetworkAccessManager m_web;
    bool m_isAsking = false; // for the page's current address
};
