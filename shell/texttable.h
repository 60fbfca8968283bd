// The interface's texts for the screens, by name: Texts.takeApart, Texts["slowMotion"].
#pragma once
#include <QQmlPropertyMap>

class TextTable : public QQmlPropertyMap {
    Q_OBJECT
public:
    explicit TextTable(QObject *parent = nullptr);
    void refresh(); // after another language was chosen
};
