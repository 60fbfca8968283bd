// What the screens show of a round: readings, the pause menu, the end menu with its result. The screens
// bind to these values and call the actions; no picture is drawn here.
#pragma once
#include "engine/sound.h"
#include "gamecontroller.h"

// A value that a screen shows.
#define SHOWN(Type, property, member) \
    Q_PROPERTY(Type property MEMBER member NOTIFY changed) \
public: \
    Type member{};

inline QString plain(float number) { return QString::number(double(number), 'g', 7); }

class GUIController : public Node {
    Q_OBJECT
    Q_PROPERTY(QString textTimer MEMBER textTimer NOTIFY timerChanged)
    SHOWN(bool, inGameTransparentMenu, inGameTransparentMenu) // the readings and buttons of a running round
    SHOWN(bool, inGameBlackMenu, inGameBlackMenu)             // pause and end
    SHOWN(bool, isTimerShown, isTimerShown)
    SHOWN(float, penalty, penalty) // s
    SHOWN(bool, isSecondHalf, isSecondHalf) // taken apart, now together again
    SHOWN(bool, objAssembledIndicator, objAssembledIndicator)
    SHOWN(bool, objDisassembledIndicator, objDisassembledIndicator)
    SHOWN(QString, txtTutorHelp, txtTutorHelp)
    SHOWN(bool, isTutorHelpShown, isTutorHelpShown)
    SHOWN(QString, longestHelp, longestHelp) // of this half's steps: as much room its texts need
    Q_PROPERTY(float headroom READ headroom WRITE setHeadroom) // share of the screen, at its top, that readings and texts cover
    SHOWN(bool, btnTransparent, btnTransparent)
    SHOWN(bool, btnTimeScale, btnTimeScale)
    SHOWN(bool, btnWaterLevel, btnWaterLevel)
    SHOWN(int, imgTransparentLevel, imgTransparentLevel)
    SHOWN(int, imgTimeScaleLevel, imgTimeScaleLevel)
    SHOWN(int, imgWaterLevel, imgWaterLevel)
    // in the menus
    SHOWN(bool, btnResume, btnResume)
    SHOWN(bool, objPause, objPause)
    SHOWN(bool, txtGameOver, txtGameOver)
    SHOWN(bool, txtTutorSuccess, txtTutorSuccess)
    SHOWN(bool, hasLearntBoth, hasLearntBoth) // what follows is a round against the clock
    SHOWN(bool, txtNewRecord, txtNewRecord)
    SHOWN(bool, resultPanel, ResultPanel)
    SHOWN(QString, textTimerBig, textTimerBig)
    SHOWN(QString, textPenaltyBig, textPenaltyBig)
    SHOWN(QString, textResultBig, textResultBig)
    SHOWN(QString, textPointsBig, textPointsBig)
    SHOWN(float, result, result) // s, for a scale beside the numbers
    SHOWN(QString, imgMedal, imgMedal) // gold, silver, bronze, no_medal
    SHOWN(QStringList, txtForTimes, txtForTimes) // of gold, silver, bronze
    SHOWN(QStringList, txtForPts, txtForPts)
    SHOWN(QList<qreal>, forTimes, forTimes)
    // quick settings
    SHOWN(bool, isPenaltyToggleShown, isPenaltyToggleShown)
    SHOWN(bool, grpHandheld, grpHandheld)
    SHOWN(bool, tglPenaltyIsGameOver, tglPenaltyIsGameOver)
    SHOWN(bool, hasTilt, hasTilt) // something measures it
    SHOWN(bool, tglUseAccel, tglUseAccel)
    SHOWN(bool, tglOneFingerCameraMove, tglOneFingerCameraMove)
    SHOWN(bool, tglTwoFingersCameraMove, tglTwoFingersCameraMove)
public:
    void onSceneStart() override;
    void onFrame() override;

    void onStartGame();
    void UpdateTimer(float time);
    void UpdateAssemblyIndicator();
    void ShowInGameMenu();
    void ShowPauseMenu();
    void ShowEndGameMenu();
    void setTutorString(const QString &tutor_str);
    void explain(const QString &why); // for a moment; nothing: no longer
    void showLevels();
    float headroom() const { return m_headroom; }
    void setHeadroom(float share);

    Q_INVOKABLE void actionPause() { game->Pause(); }
    Q_INVOKABLE void actionResume() { game->Resume(); }
    Q_INVOKABLE void actionReplay() { game->Replay(); }
    Q_INVOKABLE void actionGoOn();
    Q_INVOKABLE void actionGoToMainMenu() { game->MainMenu(); }
    Q_INVOKABLE void actionFlip() { game->FlipRootDetail(); }
    Q_INVOKABLE void actionToggleTransparentLevel() { game->ToggleTransparent(); }
    Q_INVOKABLE void actionToggleTimeScaleLevel() { game->ToggleTimeScale(); }
    Q_INVOKABLE void actionToggleWaterLevel() { game->ToggleWaterLevel(); }
    Q_INVOKABLE void actionQuickPrefChange(bool penaltyIsGameOver, bool useAccel, bool oneFinger);
    Q_INVOKABLE void PlayClickSound(bool isActive);

    // A new best time, by the code of its kind: "a", "d" or "da".
    static inline std::function<void(const QString &)> onNewBest = [](const QString &) {};

    QString textTimer;
    GameController *game = nullptr;
signals:
    void changed();
    void timerChanged();

private:
    void showToggles();
    void watchPenalty();
    void showResult();
    AudioSource audioSource;
    float m_headroom = 0.074f;
    float m_readBy = 0; // s, game time: an explanation has been read by then; 0: there is none
};
