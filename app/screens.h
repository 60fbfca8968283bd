// The window with all screens.
#pragma once
#include <QQmlApplicationEngine>
#include <QQuickWindow>

class Screens {
public:
    Screens();
    QQuickWindow *window() const { return m_window; }

private:
    QQmlApplicationEngine m_engine;
    QQuickWindow *m_window = nullptr;
};
