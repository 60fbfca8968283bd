// The window with all screens.
#pragma once
#include <QQmlApplicationEngine>
#include <QQmlPropertyMap>
#include <QQuickWindow>

class Screens {
public:
    Screens(); // create a single one, after the OpenScreen
    QQuickWindow *window() const { return m_window; }
    void readTexts(); // again after another language was chosen

private:
    QQmlPropertyMap m_texts; // by name: Texts.takeApart, Texts["slowMotion"]
    QQmlApplicationEngine m_engine;
    QQuickWindow *m_window = nullptr;
};
