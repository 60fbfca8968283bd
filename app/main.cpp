#include "catalogue/catalogue.h"
#include "catalogue/startup.h"
#include "screens.h"
#include "shell/openscreen.h"
#include <QApplication>
#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusPendingCall>
#include <QLibraryInfo>
#include <QTranslator>

static void keepScreenAwake()
{
    QDBusMessage call = QDBusMessage::createMethodCall("org.freedesktop.ScreenSaver", "/org/freedesktop/ScreenSaver",
                                                       "org.freedesktop.ScreenSaver", "Inhibit");
    call << QApplication::applicationName() << QString("a mechanism lies on the table");
    QDBusConnection::sessionBus().asyncCall(call);
}

// fault: in the words that the program was started with, if they have one. Returns the exit code.
static int explain(const QString &fault)
{
    fprintf(fault.isEmpty() ? stdout : stderr,
            "%sarmourer [MODEL [MODE]]   starts with the menu, or goes straight to a model\n\n"
            "MODE is one of %s; without it the model fires.\nMODEL is one of %s.\n",
            qPrintable(fault), qPrintable(allNames<GameModes::GameMode>().join(", ")), qPrintable(Catalogue::names().join(", ")));
    return fault.isEmpty() ? 0 : 2;
}

static QString faultOf(const QStringList &wishes)
{
    if (!wishes.isEmpty() && !Catalogue::names().contains(wishes[0])) return "There is no model " + wishes[0] + ".\n";
    if (wishes.size() > 1 && !called<GameModes::GameMode>(wishes[1])) return "There is no mode " + wishes[1] + ".\n";
    return {};
}

int main(int argc, char *argv[])
{
    const QStringList words(argv + 1, argv + argc);
    if (words.contains("--help") || words.contains("-h")) return explain({}); // before QApplication, so that it works without a screen
    QApplication app(argc, argv);
    app.setApplicationName("armourer");
    app.setApplicationDisplayName("Armourer");
    app.setApplicationVersion(VERSION);
    const QStringList wishes = app.arguments().mid(1);
    if (const QString fault = faultOf(wishes); !fault.isEmpty()) return explain(fault);

    QTranslator dialogs; // Qt's own
    if (dialogs.load(QLocale(), "qtbase", "_", QLibraryInfo::path(QLibraryInfo::TranslationsPath))) app.installTranslator(&dialogs);
    keepScreenAwake();
    Startup::run();

    OpenScreen openScreen;
    // The command line can name a model and a mode: the program then starts with that game instead of the menu.
    openScreen.open(wishes.value(0, "MainMenu"), called<GameModes::GameMode>(wishes.value(1)).value_or(GameModes::firing));
    Screens screens;
    return screens.window() ? app.exec() : 1;
}
