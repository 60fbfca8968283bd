// The model chooser: shows the models of one kind at a time, in the catalogue's order or by release.
#pragma once
#include "catalogue/prefscontroller.h"
#include "core/guicontroller.h"
#include <vector>

class MainMenuCtrl;

class WeaponChooseBtn : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString name MEMBER gunName CONSTANT)
    Q_PROPERTY(QString text MEMBER txtDescription CONSTANT)
    Q_PROPERTY(QUrl icon MEMBER icon CONSTANT)
    Q_PROPERTY(bool hero MEMBER heroObj CONSTANT)
    Q_PROPERTY(bool selected MEMBER selectionObj NOTIFY selectionChanged)
public:
    WeaponChooseBtn(const PrefsController::WeaponPrefs &record, MainMenuCtrl *menu);
    Q_INVOKABLE void selectWeapon();
    void select(bool isCurrent);

    const PrefsController::CurrentWeapon weapon;
    const int gameReleaseOrder;
    QString gunName, txtDescription;
    QUrl icon;
    bool heroObj, selectionObj = false;
signals:
    void selectionChanged();

private:
    MainMenuCtrl *MainMenuObj;
};

class PanelWeaponChooser : public QObject {
    Q_OBJECT
    SHOWN(int, currType, currType) // the open kind, -1 while closed
    SHOWN(QString, caption, txtCaption)
    SHOWN(QList<QObject *>, buttons, currBtns)
    SHOWN(bool, isRestricted, txtRestrictionsMessage)
    Q_PROPERTY(bool inCatalogueOrder READ tglChronoOrder WRITE OnChronoOrderToggle NOTIFY changed)
public:
    explicit PanelWeaponChooser(MainMenuCtrl *menu);
    void onStart();
    Q_INVOKABLE void ShowPanel(int type);
    void HidePanel();
    void RedrawPanel();

    static bool tglChronoOrder() { return !PrefsController::sortReleaseOrder; }
    void OnChronoOrderToggle(bool isOn);

    std::vector<WeaponChooseBtn *> btns; // in the catalogue's order
signals:
    void changed();

private:
    MainMenuCtrl *MainMenuObj;
};
