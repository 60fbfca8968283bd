// Opens addresses outside the program.
#pragma once
#include <QDesktopServices>
#include <functional>

namespace Browser {
bool isWebAddress(const QString &address);
bool open(const QString &address); // false: no web address, nothing is opened

inline std::function<void(const QUrl &)> openUrl = QDesktopServices::openUrl; // tests replace it
}
