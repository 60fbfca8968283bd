// What the screens show of a game: readings, the pause menu, the end menu with its result. The screens
// bind to these values; nothing is painted here.
#pragma once
#include "catalogue/besttimes.h"
#include "catalogue/translation.h"
#include "gamecontroller.h"
#include "engine/shown.h"
#include "tutorial.h"

class GUIController : public Node {
    Q_OBJECT
    SCENE_NEIGHBOUR(GameController *, game) // whose functions the buttons call
    Q_PROPERTY(float clock READ clock NOTIFY timerChanged) // s
    // the readings and buttons of a running game are shown; if not, the pause or end menu is
    COMPUTED(bool, isRunning, game->isRunning())
    COMPUTED(bool, isTimerShown, game->isTimed())
    COMPUTED(float, penalty, game->penalty()) // s
    COMPUTED(bool, isAssembled, game->isAssembled())
    COMPUTED(bool, isTakenApart, game->isTakenApart())
    SHOWN(QString, text)
    COMPUTED(bool, isTutorial, game->isTutorial())
    COMPUTED(bool, asksToTurnOver, game->isTutorial() && game->tutorial->asksToTurnOver())
    COMPUTED(bool, isFiring, game->isFiring())
    COMPUTED(bool, hasWater, isFiring() && game->firesUnderWater)
    COMPUTED(int, seeThroughLevel, game->looks.level)
    COMPUTED(int, slowMotionLevel, game->tempo.slowMotionLevel)
    COMPUTED(bool, isUnderWater, game->tempo.isUnderWater)
    SHOWN(int, rateOfFire) // rounds a minute; 0 hides it
    // in the menus
    COMPUTED(bool, isPaused, game->gameState() == GameController::paused)
    COMPUTED(bool, isLost, game->gameState() == GameController::lost)
    COMPUTED(bool, hasResult, game->gameState() == GameController::won && game->isTimed())
    SHOWN(bool, isNewRecord)
    COMPUTED(QString, timeText, Translation::seconds(game->timer()))
    COMPUTED(QString, penaltyText, Translation::seconds(game->penalty()))
    COMPUTED(QString, totalText, Translation::seconds(game->total()))
    SHOWN(QString, points)
    SHOWN(QString, medal) // gold, silver, bronze, noMedal
    SHOWN(QStringList, targets) // time and points for gold, silver and bronze, as text
    COMPUTED(bool, isPenaltyToggleShown, game->hasEnded() && !game->isTutorial())
public:
    void onStartGame();
    void showResult(const BestTimes &model, bool isRecord);
    void showTask(const QString &line); // what the lesson asks for
    void showTooEarly(const Mover *part); // a lesson is lost
    void backToTask() { showText(m_task); } // as a finger takes a part

    Q_INVOKABLE void playClick() { m_audio.play("click"); }

signals:
    void changed();
    void timerChanged();

private:
    void onSceneStart() override;
    void showText(const QString &shown);
    void showRateOfFire(int rate);
    void explain(const Detail *part, Texts::TextLine why); // that a user has moved in vain
    QString m_task; // empty, but in a lesson
    float clock() const { return game->timer(); }
    AudioSource m_audio;
};
