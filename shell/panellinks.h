// The links to the publisher's pages.
#pragma once
#include "shell/publisher.h"
#include <QNetworkAccessManager>

class PanelLinks : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString store MEMBER store CONSTANT) // empty: there is no such page; the same for `page`
    Q_PROPERTY(QString page MEMBER page CONSTANT)
public:
    using QObject::QObject;
    Q_INVOKABLE void goToStore();
    Q_INVOKABLE void goToSocials();

    const QString store = Publisher::storePage, page = Publisher::socialPage;

private:
    void GetPrivacyPolicyURL(const QString &defaultURL);
    QNetworkAccessManager m_web;
};
