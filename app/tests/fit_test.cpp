// Checks every screen in every language and size: no text may be cut off, no button too small for a finger.
// PICTURES=folder saves a picture of each; ONLY=part-of-a-name selects some of them.
#include "catalogue/settings.h"
#include "catalogue/textlines.h"
#include "hand/walkthrough.h"
#include "services/adverts.h"
#include "services/scoresync.h"
#include "shell/mainmenucontroller.h"
#include "user.h"
#include <QDir>
#include <QSignalSpy>

// Names an item in a message. An item without a text property adds an empty string.
static QString words(const QQuickItem *item) { return item->property("text").toString() + item->objectName(); }

// Asks by class name, because these classes are not part of Qt's public C++ interface. Derived
// classes count too.
static bool isButton(const QQuickItem *item)
{
    return item->inherits("QQuickAbstractButton") || item->inherits("QQuickSlider") || item->inherits("QQuickTextField");
}

// `room` is the area that this text must not leave: its button, its panel or the window.
static void check(const QQuickItem *item, QSizeF window, QRectF room, QStringList &faults)
{
    // Leaves out the children as well, since the walk ends here.
    if (!item->isVisible() || item->opacity() == 0) return;
    const auto number = [item](const char *name) { return item->property(name).toDouble(); };
    // 44 pixels, times a scale between 1 and 1.4, less one for rounding. In a window of 1280 x 720
    // the scale is min(0.8 + 0.4, 2) = 1.2, which asks for 51.8 pixels; at 640 x 360 it is 1,
    // which asks for 43.
    const double finger = 44 * qBound(1.0, qMin(0.8 + window.height() / 1800, window.width() / 640), 1.4) - 1;
    const QRectF place = item->mapRectToScene(QRectF(0, 0, item->width(), item->height()));
    if (isButton(item)) {
        // From here down, texts must stay within this button, because the recursion hands this
        // area on.
        room = place;
        if (qMin(place.width(), place.height()) < finger)
            faults += QString("%1: only %2 x %3 for a finger").arg(words(item)).arg(place.width()).arg(place.height());
    }
    if (item->inherits("QQuickText") && !item->property("text").toString().isEmpty()) {
        const bool isWide =
            number("contentWidth") > place.width() + 1 || place.left() < room.left() - 1 || place.right() > room.right() + 1;
        // Top and bottom count only in a low area: in a window 720 high, one of less than 180. In
        // a higher one a text may lie partly outside, as it does in a scrolled list.
        const bool isOver = room.height() < window.height() / 4 &&
                            (place.top() < room.top() - 1 || place.top() + number("contentHeight") > room.bottom() + 1);
        const bool isHigh = isOver || (room.height() < window.height() && place.height() > room.height() + 1) ||
                            number("contentHeight") > 1.4 * place.height() + 1;
        // Truncated is a text that Qt has shortened itself; its measured size may fit all the
        // same.
        if (item->property("truncated").toBool() || isWide || isHigh)
            faults += QString("\"%1\" does not fit").arg(item->property("text").toString());
    }
    for (const QQuickItem *child : item->childItems()) check(child, window, room, faults);
}

class Fit : public User, public ::testing::WithParamInterface<QString> {
protected:
    Fit() { window->setProperty("still", true); }
    // Puts back what the tests change, for those that follow in the same window.
    ~Fit() override
    {
        window->setProperty("still", false);
        speak("en");
        window->resize(1280, 720);
        OpenScreen::instance().open("MainMenu");
    }
    static void speak(const QString &language)
    {
        Translation::choose(language);
        // QML reads its texts from a map that does not follow the choice by itself, so it must be
        // filled again.
        screens->readTexts();
    }
    void look(const QString &screen)
    {
        // Read once for the whole run. Names look like "menu-links-640x360-en", so ONLY can select
        // a screen, a size or a language; when it is empty, every name contains it.
        static const QString only = qEnvironmentVariable("ONLY"), pictures = qEnvironmentVariable("PICTURES");
        const QString name = QString("%1-%2x%3-%4").arg(screen).arg(window->width()).arg(window->height()).arg(GetParam());
        if (!name.contains(only)) return;
        // Listens before the update is asked for, so that the frame cannot be missed.
        QSignalSpy drawn(window, &QQuickWindow::frameSwapped);
        window->update(); // items are laid out again with each frame
        drawn.wait(Patience);
        QStringList faults;
        const auto fits = [&] {
            // Each try starts afresh, so the message below tells only what was still wrong at the
            // last one.
            faults.clear();
            check(window->contentItem(), window->size(), QRectF({}, window->size()), faults);
            return faults.isEmpty();
        };
        (void)QTest::qWaitFor(fits, 5000); // the layout may need several frames
        EXPECT_TRUE(faults.isEmpty()) << qPrintable(name) << ":\n" << qPrintable(faults.join('\n'));
        // mkpath() also succeeds if the folder exists already.
        if (!pictures.isEmpty() && QDir().mkpath(pictures)) window->grabWindow().save(pictures + '/' + name + ".png");
    }
    // Opens another screen first, so that the menu is created again with all its texts.
    MainMenuController *menu()
    {
        OpenScreen::instance().open("Diagram");
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete); // deletes the old menu
        OpenScreen::instance().open("MainMenu");
        // The old menu must be gone by now, or the search could find its controller. Null if no
        // menu was made.
        return window->findChild<MainMenuController *>();
    }
};

TEST_P(Fit, InTheMenu)
{
    speak(GetParam());
    for (const QSize size : {QSize(640, 360), QSize(800, 480), QSize(1024, 768), QSize(1280, 720), QSize(1920, 1080)}) {
        window->resize(size);
        MainMenuController *controller = menu();
        ASSERT_TRUE(controller);
        const char *tabs[] = {"settings", "results", "description", "achievements", "links"};
        for (int tab = 0; tab < 5; ++tab) {
            controller->openTab(tab);
            // The five tabs go with the rows 1, 2, 3, 1, 2, so each row is looked at in every
            // size.
            controller->showRow(tab % 3 + 1);
            look(QString("menu-") + tabs[tab]);
        }
        controller->openChooser("ar");
        look("chooser");
    }
}

// All at once: that costs time, or ends the game.
static void tearApart(GameController &game)
{
    game.resume();
    // Lets 12 frames of 0.937 pass, 11.244 together, before a part is touched.
    for (int i = 0; i < 12; ++i) game.scene->frame(0.937f);
    // Collects the parts first and moves them afterwards, so that no step list is being walked
    // while the states of its parts change. Only parts that have to come off are taken.
    QList<DetailDetachable *> parts;
    for (const StepRow &row : game.detachSteps.rows)
        for (const Requirement &each : row.toBeDone())
            if (auto *part = qobject_cast<DetailDetachable *>(each.part); part && each.allowed == DetailDetachable::Off) parts += part;
    for (DetailDetachable *part : parts) part->enter(DetailDetachable::Off);
    // Lets the game notice the new states before the caller asks how it ended.
    game.scene->frame();
}

TEST_P(Fit, InAGame)
{
    speak(GetParam());
    for (const QSize size : {QSize(640, 360), QSize(640, 1200), QSize(1280, 720)}) {
        window->resize(size);
        for (auto [mode, name] :
             {std::pair(GameModes::detaching, "timed"), {GameModes::firing, "firing"}, {GameModes::tutorial_detach, "tutorial"}}) {
            OpenScreen::instance().open("ak", mode);
            ASSERT_TRUE(wait("pause"));
            find("table")->setProperty("plays", false);
            GameController &game = *OpenScreen::instance().scene()->find<GameController>();
            game.scene->frame();
            if (mode == GameModes::firing) {
                game.firesUnderWater = true; // shows every button that a game can have
                game.setSlowMotionLevel(1);
                game.firesAt(612);
            }
            look(QString("game-") + name);
            // the view counts on about that much
            const auto isLeftFree = [&] { return find("readings")->height() / size.height() < game.headroom() + 0.025f; };
            // Readings 90 pixels high take 0.125 of a window of 720, so the game must keep more
            // than 0.1 of the height free above the model.
            EXPECT_TRUE(QTest::qWaitFor(isLeftFree)) << name << " at " << size.height(); // the view learns its size with its next picture
            game.pause();
            look(QString("pause-") + name);
            // Only the other two modes are played to an end here.
            if (mode == GameModes::firing) continue;
            for (const bool isLost : {false, true}) {
                // Decides how tearing everything apart ends: with it the first penalty loses the
                // game, without it the game is still won.
                Settings::penaltyIsGameOver = isLost;
                Hand hand(*game.scene);
                // The tutorial is won by playing its steps properly. In the other cases the game
                // starts again and is torn apart.
                if (mode == GameModes::tutorial_detach && !isLost) WalkThrough(*game.scene).play(mode, hand);
                else game.replay(), tearApart(game);
                EXPECT_EQ(game.gameState(), isLost ? GameController::lost : GameController::won) << name;
                look((isLost ? "lost-" : "won-") + QString(name));
            }
            // Otherwise the next mode and size would begin with the stricter rule.
            Settings::penaltyIsGameOver = false;
        }
    }
}

TEST_P(Fit, InBetween)
{
    speak(GetParam());
    for (const QSize size : {QSize(640, 360), QSize(800, 480), QSize(1280, 720)}) {
        window->resize(size);
        menu();
        GameService &service = ScoreSync::service;
        // There is no model or screen of this name, so the problem sheet appears.
        OpenScreen::instance().open("Ursulas Gartenlaube");
        look("problem");
        // Takes the message away, so that it does not cover the sheets that follow.
        OpenScreen::instance().setProperty("problem", QString());
        // Sets the properties directly, so the sheets can be seen without signing in or having any
        // results. The long path and the long player name test the width.
        service.setProperty("isSignInAsked", true);
        service.setProperty("problem", Translation::textAbout(Texts::FolderMissing, "/home/ursula/Gemeinsam/Ergebnisse"));
        look("sign-in");
        service.setProperty("isSignInAsked", false);
        service.setProperty("isLeaderboardOpen", true);
        service.setProperty("leaderboard",
                            QVariantList{QVariantMap{{"player", "Ursula von der Gartenlaube"}, {"result", "14.123 s"}, {"isOwn", false}},
                                         QVariantMap{{"player", "Wu"}, {"result", "15.2 s"}, {"isOwn", true}}});
        look("leaderboard");
        service.close();
        Adverts::instance().openBanner();
        look("advert");
        // An empty address takes the advert away before the next size.
        Adverts::instance().setProperty("fullscreen", QUrl());
    }
}

// One run of the tests for each text file, so a new language is checked as soon as its file is
// there. The file name without .txt becomes part of the test's name, where GoogleTest allows only
// letters, digits and underscores.
static QStringList languages() { return QDir(projectFile("resources/i18nStrings")).entryList(QDir::Files).replaceInStrings(".txt", ""); }
INSTANTIATE_TEST_SUITE_P(Everywhere, Fit, ::testing::ValuesIn(languages()), [](const auto &info) { return info.param.toStdString(); });
