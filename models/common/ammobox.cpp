#include "sources.h"
#include <QUrl>
#include <qqml.h>

static const int isAmmoBoxKnown = qmlRegisterType(QUrl::fromLocalFile(SOURCES "/models/common/AmmoBox.qml"), "Armourer", 1, 0, "AmmoBox");
