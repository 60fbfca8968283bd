// The window with all screens.
#pragma once
#include <QQmlApplicationEngine>
#include <QQmlPropertyMap>
#include <QQuickWindow>

class Screens {
public:
    Screens(); // create a single one, after the OpenScreen
    QQuickWindow *window() const { return qobject_cast<QQuickWindow *>(m_engine.rootObjects().value(0)); } // null: it has a fault
    void readTexts(); // again after another language was chosen

private:
    QQmlPropertyMap m_texts; // by name: Texts.takeApart, Texts["slowMotion"]
    QQmlApplicationEngine m_engine;
};
