#include "catalogue/i18ncontroller.h"
#include "catalogue/init.h"
#include "catalogue/menusession.h"
#include "screens.h"
#include "services/adscontroller.h"
#include "shell/stage.h"
#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusPendingCall>
#include <QGuiApplication>

static constexpr const char *modes[] = {"attaching", "detaching", "detaching_attaching", "firing", "tutorial_attach", "tutorial_detach"};

static void keepScreenAwake()
{
    QDBusMessage call = QDBusMessage::createMethodCall("org.freedesktop.ScreenSaver", "/org/freedesktop/ScreenSaver",
                                                       "org.freedesktop.ScreenSaver", "Inhibit");
    call << QGuiApplication::applicationName() << QString("a mechanism lies on the table");
    QDBusConnection::sessionBus().asyncCall(call);
}

// A model and a mode on the command line lead straight into the round.
static QString firstScene(const QStringList &wishes)
{
    if (wishes.isEmpty())
        return "MainMenu";
    const int weapon = QMetaEnum::fromType<PrefsController::CurrentWeapon>().keyToValue(qPrintable(wishes[0]));
    if (weapon >= 0)
        PrefsController::currentWeapon = PrefsController::CurrentWeapon(weapon);
    for (size_t mode = 0; mode < std::size(modes); ++mode)
        if (wishes.value(1) == modes[mode])
            MenuSession::gameStartMode = MenuSession::GameStartMode(mode);
    AdsController::SetBannerVisibility(MenuSession::gameStartMode == MenuSession::firing);
    return wishes[0] + "_game";
}

int main(int argc, char *argv[])
{
    qputenv("QT_QPA_UPDATE_IDLE_TIME", "0"); // or every frame begins 5 ms late
    QGuiApplication app(argc, argv);
    app.setApplicationName("armourer");
    app.setApplicationDisplayName("Armourer");
    app.setApplicationVersion(VERSION);

    i18nController::AutoChooseLang();
    Init::onStart.push_back(keepScreenAwake);
    Init::Initiate();

    Stage stage;
    Stage::chooseModel();
    stage.open(firstScene(app.arguments().mid(1)));
    Screens screens;
    return screens.window() ? app.exec() : 1;
}
