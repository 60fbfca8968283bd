// The model chooser: shows the models of one kind at a time, in the catalogue's order or by release.
#pragma once
#include "catalogue/prefscontroller.h"
#include "core/guicontroller.h"
#include <vector>

class MainMenuCtrl;

class WeaponChooseBtn : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString gunName MEMBER gunName CONSTANT)
    Q_PROPERTY(QString description MEMBER description CONSTANT)
    Q_PROPERTY(QUrl icon READ icon CONSTANT) // empty until the picture is drawn
    Q_PROPERTY(bool isHero MEMBER isHero CONSTANT)
    Q_PROPERTY(bool isCurrent MEMBER isCurrent NOTIFY selectionChanged)
public:
    WeaponChooseBtn(const PrefsController::WeaponPrefs &record, MainMenuCtrl *menu);
    Q_INVOKABLE void selectWeapon();
    void select(bool isCurrent);
    QUrl icon() const;

    const PrefsController::CurrentWeapon weapon;
    const int gameReleaseOrder;
    QString gunName, description;
    bool isHero, isCurrent = false;
signals:
    void selectionChanged();

private:
    MainMenuCtrl *MainMenuObj;
};

class PanelWeaponChooser : public QObject {
    Q_OBJECT
    SHOWN(int, currType) // the open kind, -1 while closed
    SHOWN(QString, caption)
    SHOWN(QList<QObject *>, currBtns) // of the open kind, in the order in which they are shown
    SHOWN(bool, isRestricted)
    Q_PROPERTY(bool tglChronoOrder READ tglChronoOrder WRITE OnChronoOrderToggle NOTIFY changed)
public:
    explicit PanelWeaponChooser(MainMenuCtrl *menu);
    void onStart();
    Q_INVOKABLE void ShowPanel(int type);
    void HidePanel();
    void RedrawPanel();

    // On: in the catalogue's order; off: by release.
    static bool tglChronoOrder() { return !PrefsController::sortReleaseOrder; }
    void OnChronoOrderToggle(bool isOn);

    std::vector<WeaponChooseBtn *> btns; // in the catalogue's order
signals:
    void changed();

private:
    MainMenuCtrl *MainMenuObj;
};
