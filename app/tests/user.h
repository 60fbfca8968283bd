// The base class of tests that use the program like a user in front of the window: they tap buttons and read texts.
#pragma once
#include "app/screens.h"
#include "catalogue/translation.h"
#include "catalogue/startup.h"
#include "engine/store.h"
#include "services/adverts.h"
#include "shell/openscreen.h"
#include <QGuiApplication>
#include <QQuickItem>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>
#include <gtest/gtest.h>

// Deletes the program's objects before main() returns: after that, Qt's own static objects may be gone already.
struct Closing : testing::Environment {
    void TearDown() override;
};

class User : public ::testing::Test {
    friend struct Closing;
protected:
    static constexpr int Patience = 60000; // ms; long enough for a busy machine: waiting ends as soon as the event comes
    template <class Event> static bool comes(Event event) { return QTest::qWaitFor(event, Patience); }
    static inline std::function<void()> closing;
    static void SetUpTestSuite()
    {
        if (window) return;
        static QTemporaryDir data;
        qputenv("ARMOURER_DATA", data.filePath("results").toUtf8());
        Adverts::folder = data.path(); // with pictures of its own, since drawing the real ones takes minutes
        QImage picture(200, 100, QImage::Format_RGB32);
        picture.fill(Qt::darkGray);
        for (const char *name : {"mosin_icon.png", "mosin.jpg"}) picture.save(data.filePath(name));
        qputenv("ARMOURER_LANGUAGE", "en_GB");
        qputenv("ARMOURER_UTC_OFFSET", "-300");
        static int argc = 1;
        static char name[] = "tests", *argv[] = {name, nullptr};
        static auto *app = new QGuiApplication(argc, argv);
        Startup::run();
        static auto *openScreen = new OpenScreen;
        openScreen->open("MainMenu");
        screens = new Screens;
        window = screens->window();
        closing = [] {
            delete screens;
            delete openScreen;
            delete app;
        };
        testing::AddGlobalTestEnvironment(new Closing);
        ASSERT_TRUE(QTest::qWaitForWindowExposed(window));
        openedOnSettings = find("settings")->property("checked").toBool();
    }

    static QQuickItem *find(const QString &name, QQuickItem *in = window->contentItem())
    {
        if (!in->isVisible()) return nullptr;
        if (in->objectName() == name) return in;
        for (QQuickItem *child : in->childItems())
            if (QQuickItem *found = find(name, child)) return found;
        return nullptr;
    }
    static QQuickItem *wait(const QString &name)
    {
        EXPECT_TRUE(comes([&] { return find(name); })) << qPrintable(name) << " is not to be seen";
        return find(name);
    }
    static QString read(const QString &name)
    {
        const QQuickItem *item = find(name);
        return item ? item->property("text").toString() : QString();
    }
    static void seeNextFrame() // waits for a real frame: on a busy machine, an item that seems to rest may still be about to move
    {
        QSignalSpy moved(window, &QQuickWindow::afterAnimating);
        window->update();
        moved.wait(Patience);
        QTest::qWait(50); // animations go on after the layout is done
    }
    static QPoint middle(const QQuickItem *item) { return item->mapToScene({item->width() / 2, item->height() / 2}).toPoint(); }
    static void tap(const QString &name)
    {
        const QQuickItem *item = wait(name);
        if (!item) return;
        for (QPoint was; was != middle(item); seeNextFrame()) was = middle(item);
        scrollTo(item);
        QTest::mouseClick(window, Qt::LeftButton, {}, middle(item));
    }
    static void turnWheel(const QQuickItem *over, int notches) // positive: away from the user
    {
        const QPoint at = middle(over);
        QWheelEvent wheel(at, window->mapToGlobal(at), {}, {0, 120 * notches}, Qt::NoButton, {}, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(window, &wheel);
    }
    static void scrollTo(const QQuickItem *item)
    {
        const QQuickItem *list = item->parentItem();
        while (list && !list->inherits("QQuickFlickable")) list = list->parentItem();
        for (int i = 0; list && i < 100; ++i) {
            const double place = list->mapFromScene(middle(item)).y();
            if (place > 0 && place < list->height()) return;
            turnWheel(list, place < 0 ? 1 : -1);
            QTest::qWait(20);
        }
    }

    static inline Screens *screens = nullptr;
    static inline QQuickWindow *window = nullptr;
    static inline bool openedOnSettings = false;
};

inline void Closing::TearDown() { User::closing(); }
