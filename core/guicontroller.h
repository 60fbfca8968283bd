// What the screens show of a round: readings, the pause menu, the end menu with its result. The screens
// bind to these values and call the actions; no picture is drawn here.
#pragma once
#include "catalogue/prefscontroller.h"
#include "catalogue/textlines.h"
#include "cameracontroller.h"
#include "gamecontroller.h"

// A value that a screen shows: one that is kept,
#define SHOWN(Type, property, member) \
    Q_PROPERTY(Type property MEMBER member NOTIFY changed) \
public: \
    Type member{};

// or one that follows from the round.
#define SHOWS(Type, name, value) \
    Q_PROPERTY(Type name READ name NOTIFY changed) \
public: \
    Type name() const { return value; }

inline QString plain(float number) { return QString::number(double(number), 'g', 7); }

class GUIController : public Node {
    Q_OBJECT
    Q_PROPERTY(QString textTimer READ textTimer NOTIFY timerChanged)
    SHOWS(bool, inGameTransparentMenu, game->isRunning()) // the readings and buttons of a running round; else the menu of a pause or its end
    SHOWS(bool, isTimerShown, game->isTimed())
    SHOWS(float, penalty, game->penalty) // s
    SHOWS(bool, isSecondHalf, game->gameMode == GameController::detaching_attaching2) // taken apart, now together again
    SHOWS(bool, objAssembledIndicator, game->stripState == GameController::all_attached)
    SHOWS(bool, objDisassembledIndicator, game->stripState == GameController::all_detached)
    SHOWN(QString, txtTutorHelp, txtTutorHelp)
    SHOWS(bool, isTutorHelpShown, !txtTutorHelp.isEmpty())
    SHOWN(QString, longestHelp, longestHelp) // of this half's steps: as much room its texts need
    Q_PROPERTY(float headroom READ headroom WRITE setHeadroom) // share of the screen, at its top, that readings and texts cover
    SHOWS(bool, btnTimeScale, game->gameMode == GameController::firing) // and the one for glass
    SHOWS(bool, btnWaterLevel, btnTimeScale() && game->firesUnderWater)
    SHOWS(int, imgTransparentLevel, game->transparentLevel)
    SHOWS(int, imgTimeScaleLevel, game->timeScaleLevel)
    SHOWS(int, imgWaterLevel, game->waterLevel)
    SHOWN(int, rateOfFire, rateOfFire) // rounds a minute; 0: none has just been fired
    // in the menus
    SHOWS(bool, btnResume, game->gameState == GameController::paused)
    SHOWS(bool, txtGameOver, game->gameState == GameController::game_over)
    SHOWN(QString, txtLeftOut, txtLeftOut) // what should have come in place of the step that lost it
    SHOWS(bool, txtTutorSuccess, game->gameState == GameController::win && game->isTutorial())
    SHOWS(bool, hasLearntBoth, txtTutorSuccess() && game->gameMode == GameController::tutorial_attach) // what follows is a round against the clock
    Q_PROPERTY(QStringList next READ next NOTIFY changed) // what most want to do after this round, by the names of the menu's texts
    SHOWS(bool, resultPanel, game->gameState == GameController::win && !game->isTutorial())
    SHOWN(bool, txtNewRecord, txtNewRecord)
    SHOWS(QString, textTimerBig, inSeconds(game->getRoundTimer()))
    SHOWS(QString, textPenaltyBig, inSeconds(game->penalty))
    SHOWS(QString, textResultBig, inSeconds(result()))
    SHOWS(float, result, game->getRoundTimer() + game->penalty) // s, for a scale beside the numbers
    SHOWN(QString, textPointsBig, textPointsBig)
    SHOWN(QString, imgMedal, imgMedal) // gold, silver, bronze, no_medal
    SHOWN(QVariantList, targets, targets) // of gold, silver, bronze: the time, in s, and what is asked, in words
    SHOWS(bool, isPenaltyToggleShown, !game->isTutorial() && !game->isRunning() && !btnResume())
public:
    void onSceneStart() override { game = scene->find<GameController>(); }
    void onFrame() override;

    void onStartGame();
    void onResume();
    void onPenalty(int step); // that was done too early
    void onTooEarly(const DetailController *part); // moved: it may still be undone
    void onMistake(int step); // which ends the round
    void onWin();
    void showRateOfFire(int rate);
    void setTutorString(const QString &tutor_str);
    QString nameOf(const DetailController *part) const;
    QString thatComesFirst(const DetailController *part, Texts::TextLine heading = Texts::ComesFirst) const;
    QString andTurnOver(const QString &text) const;
    bool goesRound(const DetailController *first); // in a circle, who is told to see to that part once more
    void explain(const QString &why, const DetailController *about = nullptr); // for a moment, or until that part has been seen to; nothing: no longer
    void explainNext(int step, bool isAnswer = true, const QString &heading = {}); // that it comes first, as a lesson would show it now, until that is done; unasked, those words alone
    void explainFiring(); // what is still to be done for the first shot
    bool hasExplainedSince(float time) const { return m_explainedAt >= time; }
    bool asksFor(const DetailController *part) const { return m_about == part && isTutorHelpShown(); }
    float headroom() const { return m_headroom; }
    void setHeadroom(float share);

    Q_INVOKABLE void actionPause() { game->Pause(); }
    Q_INVOKABLE void actionResume() { game->Resume(); }
    Q_INVOKABLE void actionReplay() { game->Replay(); }
    Q_INVOKABLE void actionGoOn(const QString &what); // one of `next`
    Q_INVOKABLE void actionGoToMainMenu() { game->MainMenu(); }
    Q_INVOKABLE void actionFlip() { game->FlipRootDetail(); }
    Q_INVOKABLE void actionToggleTransparentLevel() { game->ToggleTransparent(); }
    Q_INVOKABLE void actionToggleTimeScaleLevel() { game->ToggleTimeScale(); }
    Q_INVOKABLE void actionToggleWaterLevel() { game->ToggleWaterLevel(); }
    Q_INVOKABLE void showBeside(float covered) { game->cameraCtrl->showBeside(covered); } // see CameraController
    Q_INVOKABLE void PlayClickSound(bool isActive) { if (isActive) audioSource.PlayOneShot("click"); }

    // A new best time, by the code of its kind: "a", "d" or "da".
    static inline std::function<void(const QString &)> onNewBest = [](const QString &) {};

    GameController *game = nullptr;
signals:
    void changed();
    void timerChanged();

private:
    const DetailController *tooEarlyFor(int step) const; // what keeps it from counting
    QString inItsPlace(int step, int lines) const; // the words of the step that should have come then
    using Words = std::function<QString()>; // as much of them as still holds
    void show(const Words &words);
    QStringList next() const;
    QString textTimer() const { return plain(game->getRoundTimer()); }
    static QString inSeconds(float time);
    AudioSource audioSource;
    float m_headroom = 0.074f;
    float m_rateSince = 0; // s, game time
    float m_explainedAt = -1; // s, game time
    struct Named {
        const DetailController *part;
        QList<int> phases; // of all parts then
        bool operator==(const Named &) const = default;
    };
    QList<Named> m_named; // as what comes first
    float m_readBy = 0; // s, game time: an explanation has been read by then; 0: there is none
    Words m_words; // which explain,
    const DetailController *m_about = nullptr; // and what they ask to see to
};
