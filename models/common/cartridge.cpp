#include "sources.h"
#include <QUrl>
#include <qqml.h>

static const int isCartridgeKnown = qmlRegisterType(QUrl::fromLocalFile(SOURCES "/models/common/Cartridge.qml"), "Armourer", 1, 0, "Cartridge");
