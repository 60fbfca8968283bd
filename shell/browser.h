// Opens addresses outside the program.
#pragma once
#include <QDesktopServices>
#include <functional>

namespace Browser {
inline std::function<void(const QUrl &)> openUrl = QDesktopServices::openUrl; // tests replace it

inline bool isWebAddress(const QString &address)
{
    const QUrl url(address.trimmed(), QUrl::StrictMode);
    return url.isValid() && !url.host().isEmpty() && (url.scheme() == "http" || url.scheme() == "https");
}

inline bool open(const QString &address) // false: no web address, nothing is opened
{
    const bool isWeb = isWebAddress(address);
    if (isWeb) openUrl(QUrl(address.trimmed()));
    return isWeb;
}
}
