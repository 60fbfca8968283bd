// How a user works with a model, read from the file beside its scene, which walkthrough.txt explains: the finger movements that take each
// part off and put it back, and their order. It is the model's main test. The tutorial's clips and many pictures are made from it, too.
#pragma once
#include "hand.h"
#include <QMap>

class WalkThrough {
public:
    explicit WalkThrough(Scene &scene); // reads the model's file; reports faults with their line

    struct Pull {
        QVector3D direction;
        int until = 0; // the state that ends it
    };
    struct Handling {
        Detail *part = nullptr;
        QVector3D spot;
        std::vector<Pull> off, on;
        const Way *way = nullptr; // on which it goes back in
        QVector3D seat() const { return way->lastEnd()->worldPosition(); }
    };
    struct Action {
        enum Kind { Take, Put, Move, Draw, Load, Unload, Wait, TurnOver, Expect } kind;
        Detail *part = nullptr; // that the finger takes
        std::vector<Pull> pulls = {};
        int ticks = 0; // for which the finger stays after the pulls, or waits
        int state = 0; // that it expects
        QString text = {}; // the line as written
        Mover *about = nullptr; // what it expects to be in that state; the chambers to load or unload
    };

    const std::vector<Action> &actions(GameModes::GameMode mode) const;
    // Starts a game in this mode and plays it. `before` is called before each action, and can return false to leave that out.
    void play(
        GameModes::GameMode mode, Hand &hand, const std::function<bool(const Action &)> &before = [](const Action &) { return true; });
    void perform(const Action &action, Hand &hand);

    Action readAction(const QString &line, const QString &where); // `where` is the file and line for reports of faults

    QMap<Detail *, Handling> handlings;
    int faults = 0; // in the lines read so far; they have been reported

private:
    void read(const QString &line);
    void read(const QString &what, const QString &how, Action &action); // of its kind
    void readHandling(const QString &line); // above the lists of actions
    std::vector<Pull> pulls(const Detail *part, const QString &text);
    int state(const Mover *part, const QString &name);
    float number(const QString &text, float least = -1000);
    template <class Part = Detail> Part *part(const QString &name);
    QVector3D direction(const QString &text);
    void fault(const QString &what);

    Scene &m_scene;
    GameController &m_game;
    std::map<GameModes::GameMode, std::vector<Action>> m_lists{
        {GameModes::detaching, {}}, {GameModes::attaching, {}}, {GameModes::firing, {}}};
    std::vector<Action> *m_list = nullptr; // to which the next lines belong; null above the lists
    Handling *m_handling = nullptr; // to which they belong there
    QString m_where; // the file and line being read, for reports
};
