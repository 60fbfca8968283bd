// The main menu: the choice of a model, the information about it, and the buttons that start a round.
#pragma once
#include "catalogue/menusession.h"
#include "mainmenuanimations.h"
#include "panellinks.h"
#include "panelprefs.h"
#include "panelresults.h"
#include "panelweaponchooser.h"

class MainMenuCtrl : public QObject, public MenuSession {
    Q_OBJECT
    SHOWN(QString, version)
    SHOWN(int, tab) // PrefsController::CurrentLeftPanelItem
    SHOWN(int, modes)
    SHOWN(QString, modelName)
    SHOWN(QString, infoText)
    SHOWN(QVariantList, achieves) // { text, points, won }, as they are listed
    SHOWN(QString, achievement) // the pop-up's text; empty: hidden
    SHOWN(bool, hasTutorialVideo)
    Q_PROPERTY(PanelWeaponChooser *chooser MEMBER panelWeaponCtrl CONSTANT)
    Q_PROPERTY(PanelPrefs *prefs MEMBER panelPrefsCtrl CONSTANT)
    Q_PROPERTY(PanelResults *results MEMBER panelResultsCtrl CONSTANT)
    Q_PROPERTY(PanelLinks *links MEMBER panelLinksCtrl CONSTANT)
    Q_PROPERTY(MainMenuAnimations *showcase MEMBER animContainer CONSTANT)
public:
    enum Modes { NoMode, ChooseMode, GameMode, TutorMode }; // the row of buttons that is open
    Q_ENUM(Modes)

    MainMenuCtrl();
    void onPhysicsStep();

    void changeCurrentWeapon(PrefsController::CurrentWeapon weapon);
    Q_INVOKABLE void changeLeftPanel(int tab);
    void OnWeaponChooserShow() { showModes(NoMode); }
    Q_INVOKABLE void OnWeaponChooserHide();
    Q_INVOKABLE void showModes(int modes);
    void OnAchievesUpdated();
    // for a switch: turning it on makes a sound, turning it off does not
    Q_INVOKABLE void PlayClickSound(bool isActive)
    {
        if (isActive) play("soundClick");
    }

    Q_INVOKABLE void showLeaderBoards(const QString &resultType);
    Q_INVOKABLE void ShowCurrentTutorial();
    Q_INVOKABLE void startAttaching() { startGame(attaching); }
    Q_INVOKABLE void startDettaching() { startGame(detaching); }
    Q_INVOKABLE void startDetAttaching() { startGame(detaching_attaching); }
    Q_INVOKABLE void startFiring() { startGame(firing); }
    Q_INVOKABLE void startTutorAttaching() { startGame(tutorial_attach); }
    Q_INVOKABLE void startTutorDettaching() { startGame(tutorial_detach); }
    Q_INVOKABLE void startMap();

    PanelWeaponChooser *const panelWeaponCtrl;
    PanelPrefs *const panelPrefsCtrl;
    PanelResults *const panelResultsCtrl;
    PanelLinks *const panelLinksCtrl;
    MainMenuAnimations *const animContainer;
signals:
    void changed();

private:
    void onSceneStart();
    void startGame(GameStartMode mode);
    void play(const char *clip); // silent while the menu is being set up
    QTimer m_step;
    AudioSource m_audio;
    bool isInited = false;
};
