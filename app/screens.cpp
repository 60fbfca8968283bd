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
    constexpr const char *module = "Shell", *made = "the menu brings it";
    qmlRegisterSingletonInstance(module, 1, 0, "Texts", &m_texts);
    qmlRegisterSingletonInstance(module, 1, 0, "OpenScreen", &OpenScreen::instance());
    qmlRegisterSingletonInstance(module, 1, 0, "Adverts", &Adverts::instance());
    qmlRegisterSingletonInstance(module, 1, 0, "GameService", &ScoreSync::service);
    qmlRegisterType<MainMenuController>(module, 1, 0, "MainMenuController");
    qmlRegisterType<SettingsController>(module, 1, 0, "SettingsController");
    qmlRegisterType<DiagramController>(module, 1, 0, "DiagramController");
    qmlRegisterUncreatableType<ChooserController>(module, 1, 0, "ChooserController", made);
    qmlRegisterUncreatableType<ResultsController>(module, 1, 0, "ResultsController", made);
    qmlRegisterUncreatableType<LinksController>(module, 1, 0, "LinksController", made);
    qmlRegisterUncreatableType<Showcase>(module, 1, 0, "Showcase", made);
    m_engine.load(QUrl::fromLocalFile(projectFile("app/screens/Main.qml")));
    m_window = qobject_cast<QQuickWindow *>(m_engine.rootObjects().value(0));
}

void Screens::readTexts()
{
    const QMetaEnum lines = QMetaEnum::fromType<Texts::TextLine>();
    QVariantHash texts{{"language", Translation::current}};
    for (int i = 0; i < lines.keyCount(); ++i) {
        QString name = lines.key(i);
        name[0] = name[0].toLower(); // QML properties begin with a small letter
        texts[name] = Translation::table[size_t(lines.value(i))];
    }
    m_texts.insert(texts);
}
