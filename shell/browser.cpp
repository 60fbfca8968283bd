/*
 * Passes web addresses to openUrl and refuses everything else. Both functions rely on webAddress,
 * which returns an empty URL for a refusal, so the check and the opening cannot disagree.
 */
#include "browser.h"

static QUrl webAddress(const QString &text)
{
    const QUrl url(text.trimmed(), QUrl::StrictMode);
    const bool isWeb = url.scheme() == "http" || url.scheme() == "https";
    // Other schemes, such as file or mailto, and addresses without a host are refused. QUrl turns
    // the scheme into lower case, so HTTP passes as well.
    return url.isValid() && isWeb && !url.host().isEmpty() ? url : QUrl();
}

bool Browser::isWebAddress(const QString &address) { return !webAddress(address).isEmpty(); }

bool Browser::open(const QString &address)
{
    const QUrl url = webAddress(address);
    if (url.isEmpty()) return false;
    openUrl(url);
    return true;
}
