// The model chooser: shows the models of one kind at a time, by year or by release.
#pragma once
#include "catalogue/settings.h"
#include "core/guicontroller.h"
#include <vector>

class MainMenuController;

class ModelChoice : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString name MEMBER name CONSTANT)
    Q_PROPERTY(QString title MEMBER title CONSTANT)
    Q_PROPERTY(QUrl icon READ icon CONSTANT) // empty until the picture is drawn
    Q_PROPERTY(bool isHero MEMBER isHero CONSTANT)
    Q_PROPERTY(bool isCurrent MEMBER isCurrent NOTIFY selectionChanged)
public:
    ModelChoice(const Catalogue::ModelEntry &entry, MainMenuController *menu);
    Q_INVOKABLE void choose();
    void setCurrent(bool isCurrent);
    QUrl icon() const;

    const Catalogue::Model model;
    const int releaseOrder;
    QString name, title;
    bool isHero, isCurrent = false;
signals:
    void selectionChanged();

private:
    MainMenuController *m_menu;
};

class ChooserController : public QObject {
    Q_OBJECT
    SHOWN(QString, openKind) // its name in Catalogue::ModelKind; empty while closed
    SHOWN(QList<QObject *>, shownChoices) // of the open kind, in the order in which they are shown
    SHOWN(bool, isRestricted)
    Q_PROPERTY(bool isSortedByYear READ isSortedByYear WRITE sortByYear NOTIFY changed)
public:
    explicit ChooserController(MainMenuController *menu);
    Q_INVOKABLE void toggleKind(const QString &kind);
    void close();
    void refresh();

    // The catalogue lists the models by the year of the weapon; a release is that of the model in this program.
    static bool isSortedByYear() { return !Settings::sortByRelease; }
    void sortByYear(bool isOn);

    std::vector<ModelChoice *> choices; // in the catalogue's order
signals:
    void changed();

private:
    MainMenuController *m_menu;
};
