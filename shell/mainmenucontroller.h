// The main menu: the choice of a model, the information about it, and the buttons that start a game.
#pragma once
#include "catalogue/settings.h"
#include "catalogue/translation.h"
#include "engine/sound.h"
#include "services/achievementlist.h"
#include "showcase.h"
#include "browser.h"
#include "linkscontroller.h"
#include "choosercontroller.h"

class MainMenuController : public QObject {
    Q_OBJECT
    COMPUTED(int, tab, Settings::menuTab)
    SHOWN(int, row)
    COMPUTED(QString, modelName, Catalogue::current().title())
    COMPUTED(QString, infoText, Translation::modelDescription(Catalogue::current().name))
    COMPUTED(QVariantList, achievements, listAchievements()) // { text, points, won }
    SHOWN(QString, newAchievement) // the pop-up's text; empty: hidden
    COMPUTED(bool, hasTutorialVideo, Browser::isWebAddress(videoAddress()))
    // the results page
    COMPUTED(QVariantList, runs, listRuns()) // taking apart, putting together, both: { code, time, points, medal, forGold }
    SHOWN(QString, syncStatus)
    COMPUTED(int, overallPoints, Catalogue::earnedPoints() + AchievementList::unlockedPoints())
    COMPUTED(bool, isSignedIn, Settings::isSignedIn)
    COMPUTED(bool, hasLeaderboards, isSignedIn() && Catalogue::current().hasLeaderboards())
    Q_PROPERTY(ChooserController *chooser MEMBER chooser CONSTANT)
    Q_PROPERTY(LinksController *links MEMBER links CONSTANT)
    Q_PROPERTY(Showcase *showcase MEMBER showcase CONSTANT)
public:
    enum Tab { SettingsTab, ResultsTab, DescriptionTab, AchievementsTab, LinksTab };
    enum ButtonRow { FirstRow, TimedRow, LessonRow }; // the row of buttons that is open
    Q_ENUM(ButtonRow)

    MainMenuController();

    Q_INVOKABLE void openTab(int tab);
    Q_INVOKABLE void openChooser(const QString &kind); // "": closes it
    Q_INVOKABLE void chooseModel(const QString &name);
    Q_INVOKABLE void showRow(int row);
    Q_INVOKABLE void click() { m_audio.play("soundClick"); }
    Q_INVOKABLE void changeVolume();

    Q_INVOKABLE void openLeaderboard(const QString &code);
    Q_INVOKABLE void playVideo();
    Q_INVOKABLE void startGame(const QString &mode); // by its name in GameModes

    ChooserController *const chooser = new ChooserController(this);
    LinksController *const links = new LinksController(this);
    Showcase *const showcase = new Showcase(this);
signals:
    void changed();

private:
    void showModel(); // the current one, with all that is told about it
    static QString videoAddress() { return Translation::modelLine(Catalogue::current().name, Translation::VideoAddress); }
    static QVariantList listAchievements();
    static QVariantList listRuns(); // the best with the current model
    void showNews(); // what achievements, adverts and game service report
    AudioSource m_audio;
};
