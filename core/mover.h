// Whatever moves in a weapon and takes part in the passes of a game: the parts that fingers take (Detail), and also what these bring about,
// such as bullets, flashes, and rounds on their way. Here is how it travels and turns.
#pragma once
#include "engine/scene.h"
#include "engine/way.h"
#include "partaudio.h"
#include "when.h"

class Detail;
class Game;

// A field for a sound. Its default is the one of the same name.
#define SOUND_OPTION(name) SCENE_OPTION(QString, name, QStringLiteral(#name))

// The states of a part, from 0 on; Off is -1. Conditions in scenes use these names: `bolt.Closed`.
#define SCENE_STATES(...) \
public: \
    enum State { __VA_ARGS__ }; \
    Q_ENUM(State)

class Mover : public Node {
    Q_OBJECT
    SCENE_OPTION(QVector3D, slidesTo, Unset) // the end of the line on which it slides
    SCENE_OPTION(QVector3D, slidesFrom, Unset) // the start of that line, if not its own position
    SCENE_OPTION(QVector3D, slidesBy, {}) // in place of slidesTo: how far it slides from its position
    SCENE_OPTION(QVector3D, allAngles, Unset) // when they are the same in the weapon, in the hand and on the table
    // from and to, in degrees about y: for levers, triggers, hammers. They turn the shorter way, so the two lie less than 180 apart.
    // Only a Piece, such as a Driven, can turn more than once: [10, 730]
    SCENE_OPTION(QList<qreal>, swings, {})
    SCENE_OPTION(QVector3D, homeAngles, {}) // at home, in degrees: at rest, closed, fallen, in its place
    SCENE_OPTION(QVector3D, endAngles, {}) // at the other end of its turn: pulled, open, cocked
    // a pair of sounds for leaving home and for arriving there ("pin", "screw", "cover" ...), or one for both
    SCENE_OPTION(QString, sounds, {})
public:
    // Called in this order: onRead, setUp and build as the scene opens; resetInPlace, begin and onAllBegun as a game begins; onMove and
    // onCheckState in every update pass. Pieces get no onAllBegun.
    void onRead() override;
    virtual void setUp();
    void build(Detail *weapon, Node *holder); // puts it into its place in the weapon, and gives it its shapes
    // Puts it where it is on the weapon as a game begins, and forgets all that has happened to it. Also called before it is laid on the
    // table; and by build(), since the scene gives its shapes as they lie as a game begins.
    virtual void resetInPlace() {}
    virtual void begin() {} // all are in place: a SlidingPart now goes to the table, when the user puts the weapon together
    virtual void onAllBegun() {} // every part stands where the game begins
    void update() { onMove(), onCheckState(); }

    // --- its state ---
    // What comes off is loose, in its place, or on its way. In its place a bolt also runs.
    bool isOff() const { return stage() < 0; }
    bool isFitted() const { return stage() == 0; }
    bool isBetween() const { return stage() > 0; }
    // What conditions ask for, as a number and as a name. Of most parts it is the stage; a bolt in its place also tells how far it is open.
    virtual int state() const { return stage(); }
    virtual QString stateName(int state) const;
    virtual QMap<QString, StateSet> states() const; // all names that conditions may use; a name can stand for several states
    virtual bool comesOff() const { return false; }
    virtual bool isCaught() const { return false; } // in its place, a sear or catch keeps it from going home

    // A piece is no part of its own: a finger that touches it takes the part to which it belongs. A spring, the rounds in a magazine.
    // It is updated after all parts, and so sees where they have taken it.
    virtual bool belongsToPart() const { return false; }

    Game *game = nullptr;
    const std::unique_ptr<PartAudio> audio = std::make_unique<PartAudio>();

    // --- where it is, and which way it goes: `put...` and `set...` jump there, `...Toward` makes the step of one update pass ---
    const Way *ownWay = nullptr; // on which it slides, unless it comes off
    Pose planToWorld() const { return worldPose() * m_plan; } // where something from the scene's plan is now, if it moves with this one
    // Movements end exactly on the point, so the tolerance is tiny.
    bool isAt(const Node *place) const;
    void putAt(const Node *place, QVector3D angles)
    {
        setWorldPosition(place->worldPosition());
        setLocalAngles(angles);
    }
    QVector3D middle() const; // the centre of the box around the shapes right on it, or else those one level below; in its coordinates
    QVector3D worldMiddle() const { return worldPose() * middle(); } // its origin may lie far from what one sees
    QVector3D farEnd() const { return middle() * 2; } // the end away from its origin, for what turns about that

    // How far something moves in this update pass, at a speed in units, degrees or fractions a second. Slow motion slows it, but not what a
    // hand moves or has just let go: nobody waits a minute for a selector.
    enum Pace { Slowed, Unslowed };
    float inPass(float speed, Pace pace = Slowed) const;

    // --- on a way; default: its own ---
    void putOnWay(QVector3D place, const Way *way = nullptr); // to the nearest point of the way
    void putOnWay(float fraction, const Way *way); // 0 .. 1

    // --- what has a single movement: on its own way, or else from homeAngles to endAngles; 0 .. 1 ---
    float fraction() const; // of a turn below 360 degrees
    void setFraction(float fraction);
    // To the end or back to the start; slow motion doesn't slow it. `speed` is for what slides, in units a second: all turn equally fast.
    void springToward(bool toEnd, float speed);

    // --- between angles ---
    void turnBetween(QVector3D from, QVector3D to, float fraction);
    void turnToward(QVector3D angles, float speed, Pace pace = Slowed); // degrees a second

    static constexpr float turnSpeed = 720; // degrees a second

protected:
    // -1 loose, 0 in its place, or the number of the stretch of its way that it is on
    virtual int stage() const { return 0; }
    virtual void onBuilt() {}
    virtual void onMove() {} // moves it
    virtual void onCheckState() {} // changes its state, if it has arrived somewhere
    virtual void useSounds(const QString &away, const QString &home); // those that `sounds` stands for, in what leaves home with a sound
    Way *addWay(QVector3D from, QVector3D to); // which moves with what carries this one
private:
    void adoptShape(Node *node, const Pose &plan);
    Pose m_plan; // the weapon's plan, relative to this one
};

// Belongs to a part, and comes off with that. The part that names it moves it (as one of its `latches`, or as the `part` of a Sear), or
// it only holds shapes together. A Driven follows other parts.
class Piece : public Mover {
    Q_OBJECT
public:
    bool belongsToPart() const override { return true; }
};
