#include <QUrl>
#include <qqml.h>

static const int isModelSceneKnown = qmlRegisterType(QUrl::fromLocalFile(SOURCES "/models/common/ModelScene.qml"), "Armourer", 1, 0, "ModelScene");
