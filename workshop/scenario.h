// Plays what a user might do, line by line: with one or two fingers, at any speed, out of order, with the weapon half
// apart. The fingers stay on the screen, begin with the normal view of a game, and take only visible parts.
#pragma once
#include "hand/walkthrough.h"
#include <optional>

class Magazine;

class Scenario {
public:
    static const char *const Usage; // describes all lines that a scenario can have
    explicit Scenario(Scene &scene);
    QStringList play(QIODevice &file, const QString &name); // returns the failures with their lines
    std::function<void(const QString &line)> afterLine = [](const QString &) {};

private:
    void perform(const QString &line);
    void start(GameModes::GameMode mode);
    void playAll(GameModes::GameMode mode);
    void performWalkLine(const QString &line, Hand &hand, const std::function<void(const WalkThrough::Action &)> &perform);
    void hold(const QString &how); // "PART back"
    void tap(Detail *part);
    void tug(const QString &how); // "PART forward"
    void carry(Detail *part, const QList<QVector3D> &places);
    void carry(const QString &part, const QStringList &to);
    void refill(Magazine *magazine);
    void drag(const QStringList &places);
    void waitUntil(const QString &holds);
    void setManner(const QString &name);
    void set(const QString &what, const QString &number, const Magazine *magazine);
    void expect(const QString &what);
    void expectFailure(const QString &line); // fails if that succeeds
    void show(const QStringList &names, bool isWatched);
    WalkThrough::Action action(const QString &line);
    std::optional<QVector2D> pixel(const QString &place, const Detail *taken, QVector3D spot) const;
    QVector3D spotOf(const Detail *part) const { return m_walk.handlings.value(const_cast<Detail *>(part)).spot; }
    void fail(const QString &why);
    void rejectLine(const QString &why);
    When condition(const QString &text);
    QString value(const QString &name); // "carrier" or "carrier.back"
    void tellChanges();

    Scene &m_scene;
    GameController &m_game;
    WalkThrough m_walk;
    Hand m_hand{m_scene}, m_other{m_scene, 2};
    QString m_file;
    int m_line = 0;
    bool m_hasStarted = false; // a game
    bool m_isUnclear = false; // the line cannot be understood
    QMap<QString, QString> m_watched; // the values to watch, as last reported
};
