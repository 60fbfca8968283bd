// What the screens show of a round: readings, the pause menu, the end menu with its result. The screens
// bind to these values and call the actions; no picture is drawn here.
#pragma once
#include "catalogue/prefscontroller.h"
#include "cameracontroller.h"
#include "gamecontroller.h"

// A value that the screens show: a stored one,
#define SHOWN(Type, name) \
    Q_PROPERTY(Type name MEMBER name NOTIFY changed) \
public: \
    Type name{};

// or one that is computed from the round.
#define SHOWS(Type, name, value) \
    Q_PROPERTY(Type name READ name NOTIFY changed) \
public: \
    Type name() const { return value; }

inline QString plain(float number) { return QString::number(double(number), 'g', 7); }

class GUIController : public Node {
    Q_OBJECT
    Q_PROPERTY(QString textTimer READ textTimer NOTIFY timerChanged)
    // the readings and buttons of a running round are shown; if not, the pause or end menu is
    SHOWS(bool, inGameTransparentMenu, game->isRunning())
    SHOWS(bool, isTimerShown, game->isTimed())
    SHOWS(float, penalty, game->penalty) // s
    SHOWS(bool, objAssembledIndicator, game->field_strip_state == GameController::all_attached)
    SHOWS(bool, objDisassembledIndicator, game->field_strip_state == GameController::all_detached)
    SHOWN(QString, txtTutorHelp)
    SHOWS(bool, isTutorHelpShown, game->isTutorial())
    SHOWS(bool, btnTimeScale, game->gameMode == GameController::firing) // and the see-through button
    SHOWS(bool, btnWaterLevel, btnTimeScale() && game->firesUnderWater)
    SHOWS(int, imgTransparentLevel, game->transparentLevel)
    SHOWS(int, imgTimeScaleLevel, game->timeScaleLevel)
    SHOWS(int, imgWaterLevel, game->waterLevel)
    SHOWN(int, rateOfFire) // rounds a minute; 0 hides it
    // in the menus
    SHOWS(bool, btnResume, game->gameState == GameController::paused)
    SHOWS(bool, txtGameOver, game->gameState == GameController::game_over)
    SHOWS(bool, txtTutorSuccess, game->gameState == GameController::win && game->isTutorial())
    SHOWS(bool, resultPanel, game->gameState == GameController::win && !game->isTutorial())
    SHOWN(bool, txtNewRecord)
    SHOWS(QString, textTimerBig, inSeconds(game->getRoundTimer()))
    SHOWS(QString, textPenaltyBig, inSeconds(game->penalty))
    SHOWS(QString, textResultBig, inSeconds(result()))
    SHOWN(QString, textPointsBig)
    SHOWN(QString, imgMedal) // gold, silver, bronze, no_medal
    SHOWN(QStringList, targets) // time and points for gold, silver and bronze, as text
    SHOWS(bool, isPenaltyToggleShown, !game->isTutorial() && !game->isRunning() && !btnResume())
public:
    void onSceneStart() override { game = scene->find<GameController>(); }
    void onFrame() override;

    void onStartGame();
    void onWin();
    void showRateOfFire(int rate);
    void setTutorString(const QString &tutor_str);
    // share of the screen, at its top: two lines of text, or the readings
    float headroom() const { return game->isTutorial() ? 0.12f : 0.074f; }

    Q_INVOKABLE void actionPause() { game->Pause(); }
    Q_INVOKABLE void actionResume() { game->Resume(); }
    Q_INVOKABLE void actionBack(); // the back key: Escape, or a phone's own
    Q_INVOKABLE void actionReplay() { game->Replay(); }
    Q_INVOKABLE void actionGoToMainMenu() { game->MainMenu(); }
    Q_INVOKABLE void actionFlip() { game->FlipRootDetail(); }
    Q_INVOKABLE void actionToggleTransparentLevel() { game->ToggleTransparent(); }
    Q_INVOKABLE void actionToggleTimeScaleLevel() { game->ToggleTimeScale(); }
    Q_INVOKABLE void actionToggleWaterLevel() { game->ToggleWaterLevel(); }
    Q_INVOKABLE void PlayClickSound(bool isActive)
    {
        if (isActive) audioSource.PlayOneShot("click");
    }

    // A new best time, by the code of its kind: "a", "d" or "da".
    static inline std::function<void(const QString &)> onNewBest = [](const QString &) {};

    GameController *game = nullptr;
signals:
    void changed();
    void timerChanged();

private:
    float result() const { return game->getRoundTimer() + game->penalty; } // s
    QString textTimer() const { return plain(game->getRoundTimer()); }
    static QString inSeconds(float time);
    AudioSource audioSource;
    float m_rateSince = 0; // s, game time
};
