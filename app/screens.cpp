#include "screens.h"
#include "services/advertclient.h"
#include "services/scoresyncctrl.h"
#include "shell/mainmenuctrl.h"
#include "shell/stage.h"
#include "shell/zoommaps.h"
#include "engine/folders.h"
#include <QQuickImageProvider>

namespace {
struct DiagramPicture : QQuickImageProvider {
    DiagramPicture() : QQuickImageProvider(Image) {}
    QImage requestImage(const QString &, QSize *size, const QSize &) override
    {
        *size = zoomMaps::img.size();
        return zoomMaps::img;
    }
};
}

Screens::Screens()
{
    constexpr const char *module = "Shell", *made = "the menu brings it";
    qmlRegisterSingletonInstance(module, 1, 0, "Texts", &texts);
    qmlRegisterSingletonInstance(module, 1, 0, "Stage", &Stage::instance());
    qmlRegisterSingletonInstance(module, 1, 0, "AdvertScreen", &AdvertScreen::instance());
    qmlRegisterSingletonInstance(module, 1, 0, "GameService", &ScoreSyncCtrl::service);
    qmlRegisterType<MainMenuCtrl>(module, 1, 0, "MainMenuCtrl");
    qmlRegisterType<PanelPrefs>(module, 1, 0, "PanelPrefs");
    qmlRegisterType<zoomMaps>(module, 1, 0, "ZoomMaps");
    qmlRegisterUncreatableType<PanelWeaponChooser>(module, 1, 0, "PanelWeaponChooser", made);
    qmlRegisterUncreatableType<WeaponChooseBtn>(module, 1, 0, "WeaponChooseBtn", made);
    qmlRegisterUncreatableType<PanelResults>(module, 1, 0, "PanelResults", made);
    qmlRegisterUncreatableType<PanelLinks>(module, 1, 0, "PanelLinks", made);
    qmlRegisterUncreatableType<MainMenuAnimations>(module, 1, 0, "MainMenuAnimations", made);
    m_engine.addImageProvider("diagram", new DiagramPicture);
    m_engine.load(QUrl::fromLocalFile(resource("app/screens/Main.qml")));
    m_window = qobject_cast<QQuickWindow *>(m_engine.rootObjects().value(0));
}
