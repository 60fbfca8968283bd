// The window with all screens.
#pragma once
#include "shell/texttable.h"
#include <QQmlApplicationEngine>
#include <QQuickWindow>

class Screens {
public:
    Screens(); // create a single one, after the OpenScreen
    QQuickWindow *window() const { return m_window; }

    TextTable texts;

private:
    QQmlApplicationEngine m_engine;
    QQuickWindow *m_window = nullptr;
};
