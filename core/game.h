// The game as its parts know it: builds the weapon from them, moves them on, tick by tick, and holds what they ask for and tell. They need
// no more, so a few parts can be tried in a bare one. GameController adds the rules.
#pragma once
#include "catalogue/gamemode.h"
#include "catalogue/translation.h"
#include "detaildetachable.h"
#include "detailfixed.h"
#include "tempo.h"

class Game : public Node {
    Q_OBJECT
    SCENE_NEIGHBOUR(RootDetail *, rootDetail)
    SCENE_NEIGHBOUR_IF_ANY(Node *, weaponHolder) // on which that hangs
    SCENE_NEIGHBOUR_IF_ANY(Box *, looseBounds) // the space in which loose parts can be carried
    SCENE_OPTION(QQmlComponent *, round, nullptr) // the weapon's cartridge; default: the scene's
    Q_PROPERTY(bool firing READ isFiring) // for parts that come off only there
    Q_PROPERTY(bool detaching READ isDetaching) // for parts that need not go back then
    Q_PROPERTY(bool inTutorial READ isTutorial)
    SCENE_TELLS(bool, inSlowMotion, tempo.slowMotionLevel > 0) // for what is too quick to be noticed otherwise
public:
    using GameMode = GameModes::GameMode;
    using enum GameModes::GameMode;

    void begin(GameMode mode); // all parts take their places
    Q_INVOKABLE void turnOver(); // the weapon

    // --- what is played ---
    GameMode gameMode() const { return m_gameMode; }
    bool isFiring() const { return m_gameMode == firing; }
    bool isAttaching() const { return m_isSecondHalf || GameModes::putsTogether(m_gameMode); }
    bool isDetaching() const { return !isFiring() && !isAttaching(); }
    bool isTutorial() const { return GameModes::isTutorial(m_gameMode); }
    bool isAssembled() const { return m_isAssembled; } // the weapon, after the last tick

    // --- when: each tick updates every part in several passes, since fast weapons fire between two ticks ---
    static constexpr int PassesPerTick = 2;
    static constexpr float PassTime = TickTime / PassesPerTick; // s
    float time() const { return scene->time() + m_pass * PassTime; } // the game time of this pass, s
    const Tempo &tempo = m_tempo;

    // --- what else is there ---
    struct Parts {
        QList<Mover *> all; // all that moves, except pieces, which belong to these; in the order of the scene, in which they are updated
        QList<Detail *> details; // those of them that fingers can take
        QList<DetailDetachable *> detachables; // all that can lie loose, also the rounds that a part has made
    };
    const Parts &parts = m_parts;
    const QList<Detail *> &inHand() const { return m_inHand; } // what fingers hold
    void dropFingers();
    const Node *ammunition() const { return m_ammunition; } // on the table in firing mode: it fills what is laid on it; or null
    virtual QRectF picture() const { return {}; } // what the first view shows of the table: x to the right, z up
    virtual float headroom() const { return 0; } // fraction of the screen, at its top, where no part is laid

    // --- what has happened since the scene was opened ---
    int shots() const { return m_shots; }
    bool hasJammed() const { return m_hasJammed; } // that earns an achievement

    // --- what parts tell ---
    void addAudio(PartAudio *audio) { m_tempo.sounds.push_back(audio); } // it then sounds as slow motion and water want it
    void addHeld(Detail *part) { m_inHand += part; } // a finger has taken it
    void removeHeld(Detail *part) { m_inHand.removeOne(part); }
    void addAmmunition(const Node *ammunition) { m_ammunition = ammunition; }
    void addShot() { ++m_shots; }
    void addJam() { m_hasJammed = true; }
    void tell(Texts::TextLine line) { emit showsText(Translation::text(line)); }

signals:
    void trace(const QString &line) const; // what happens, for tools and tests
    void begins(); // a game: what lies beside the weapon gets ready, before the parts take their places and ask for it
    void showsText(const QString &text); // to the user, until the next touch
    void movedInVain(const Detail *part, Texts::TextLine why); // by a finger
    void bringsRounds(Detail *to, bool isClick); // a finger, from the ammunition to where it is lifted. A click: it was lifted there
    void recoils(float degrees = 1);
    void firesAt(int rate); // rounds a minute

protected:
    QString fault() const override { return looseBounds ? "" : "it needs a Box in which loose parts can be carried"; }
    void onRead() override;
    void onSceneStart() override;
    void onTick() override;
    virtual void onPass() {} // all parts have moved
    GameMode m_gameMode = firing; // which has no steps to judge, until the first game begins
    bool m_isSecondHalf = false; // of taking apart and together in one run
    bool m_isAssembled = false;
    Tempo m_tempo;
private:
    void findParts();
    void buildWeapon();
    void updateParts();
    void clearTableAfter(float seconds);
    Parts m_parts;
    QList<Detail *> m_inHand;
    const Node *m_ammunition = nullptr;
    int m_shots = 0;
    bool m_hasJammed = false;
    QList<Mover *> m_pieces; // updated after all others
    int m_pass = 0;
};
