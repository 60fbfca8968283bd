/*
 * Gives QML its texts, shared objects and types under one module name, then loads the window that
 * uses them.
 */
#include "screens.h"
#include "catalogue/translation.h"
#include "services/adverts.h"
#include "services/scoresync.h"
#include "shell/mainmenucontroller.h"
#include "shell/openscreen.h"
#include "shell/diagramcontroller.h"
#include "engine/folders.h"

Screens::Screens()
{
    readTexts();
    constexpr const char *module = "Shell";
    // QML does not own this map. It is declared before the engine in the class, so it is destroyed
    // after it.
    qmlRegisterSingletonInstance(module, 1, 0, "Texts", &m_texts);
    qmlRegisterSingletonInstance(module, 1, 0, "OpenScreen", &OpenScreen::instance());
    qmlRegisterSingletonInstance(module, 1, 0, "Adverts", &Adverts::instance());
    qmlRegisterSingletonInstance(module, 1, 0, "GameService", &ScoreSync::service);
    qmlRegisterType<MainMenuController>(module, 1, 0, "MainMenuController");
    qmlRegisterType<Settings>(module, 1, 0, "Settings");
    qmlRegisterType<DiagramController>(module, 1, 0, "DiagramController");
    // Comes last, because the file is read at once and can import only what is registered by then.
    m_engine.load(QUrl::fromLocalFile(projectFile("app/screens/Main.qml")));
}

void Screens::readTexts()
{
    QVariantHash texts{{"language", Translation::language()}};
    for (const QString &name : allNames<Texts::TextLine>()) // QML properties begin with a small letter
        texts[name[0].toLower() + name.sliced(1)] = Translation::text(*called<Texts::TextLine>(name));
    // Known names keep their place and get new values, so bindings in QML follow another language.
    m_texts.insert(texts);
}
