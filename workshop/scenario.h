// What a user might do, line by line: with one finger and with two, at any speed, out of order, half apart. It stays on
// the screen, begins with the view that the round gives, and takes only what it sees.
#pragma once
#include "core/when.h"
#include "hand/walkthrough.h"
#include <optional>

class Scenario {
public:
    static const char *const Usage; // all lines that it knows
    explicit Scenario(Scene &scene);
    QStringList play(QIODevice &file, const QString &name); // what fails, and where
    std::function<void(const QString &line)> afterLine = [](const QString &) {};

private:
    void perform(const QString &line);
    void start(GameModes::GameMode mode);
    void work(const QString &line, bool holds = false);
    std::optional<QVector2D> pixel(const QString &place, const DetailController *taken, QVector3D spot) const;
    void drag(const QStringList &places);
    void carry(DetailController *part, const QList<QVector3D> &places);
    void expect(const QString &what);
    void setLevel(int GameController::*level, void (GameController::*next)(), int to);
    void fail(const QString &why);
    When condition(const QString &text);
    QString value(const QString &name) const; // "carrier" or "carrier.back"
    void tellChanges();

    Scene &m_scene;
    GameController &m_game;
    WalkThrough m_walk;
    Hand m_hand{m_scene}, m_other{m_scene, 2};
    QString m_file;
    int m_line = 0;
    QMap<QString, QString> m_watched; // as they were told last
};
