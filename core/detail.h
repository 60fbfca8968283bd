// Every part that moves: the finger that holds it (detail.cpp), and the ways in which it can travel and turn (detailmovement.cpp).
#pragma once
#include "engine/scene.h"
#include "engine/way.h"
#include "partaudio.h"
#include "when.h"

class GameController;

// A field for a sound. Its default is the one of the same name.
#define SOUND_OPTION(name) SCENE_OPTION(QString, name, QStringLiteral(#name))

// The states of a part, from 0 on; Off is -1. Conditions in scenes use these names: `bolt.Closed`.
#define SCENE_STATES(...) \
public: \
    enum State { __VA_ARGS__ }; \
    Q_ENUM(State)

class Detail : public Node {
    Q_OBJECT
    SCENE_OPTION(QVector3D, slidesTo, Unset) // the end of the line on which the part slides
    SCENE_OPTION(QVector3D, slidesFrom, Unset) // the start of that line, if not the part's own position
    SCENE_OPTION(QVector3D, slidesBy, {}) // in place of slidesTo: how far it slides from its position
    SCENE_OPTION(QVector3D, allAngles, Unset) // when they are the same in the weapon, in the hand and on the table
    SCENE_OPTION(QList<qreal>, swings, {}) // from and to, in degrees about y: for levers, triggers, hammers
    SCENE_OPTION(QString, sounds, {}) // a pair of sounds for off and on ("pin", "screw", "cover" ...), or one sound for both
    SCENE_OPTION(QVector3D, homeAngles, {}) // at home, in degrees: at rest, closed, fallen
    SCENE_OPTION(QVector3D, awayAngles, {}) // at the other end of its turn: pulled, open, cocked
    // the finger's movement that takes the part from one limit to the other, when the part's own movement can't be seen from above
    SCENE_OPTION(QVector3D, fingerWay, {})
    SCENE_VALUE(bool, held, false) // a finger holds it
    SCENE_VALUE(bool, heldThroughOther, false) // that finger was handed over by another part
    // the finger that holds it has moved, so this is no click: `handsWhen: safety.fingerHasMoved`
    SCENE_TELLS(bool, fingerHasMoved, fingerMoved().length() > 0.03f)
    SCENE_WHEN(lockedWhen, false) // no finger can take the part while this holds
    SCENE_OPTION(bool, touchable, true) // false: no finger ever takes it; else isTakeableNow tells whether one can
    SCENE_OPTION(bool, onlyForFiring, false) // fingers can take it only in firing mode
    SCENE_OPTION(Detail *, handsTo, nullptr) // the part that gets the finger instead of this one
    SCENE_WHEN(handsWhen, true) // `handsTo` gets the finger only while this holds
public:
    // Called in this order: onRead, setUp and build as the scene opens; begin and onAllBegun as a game begins; onUpdate in every update
    // pass. Of pieces only those that follow several parts get begin and onUpdate, and none gets onAllBegun.
    void onRead() override;
    virtual void setUp();
    void build(Detail *weapon, Node *holder); // puts it into its place in the weapon, and gives it its shapes
    virtual void begin() { standOnWeapon(); } // what comes off is laid on the table instead, when the user puts the weapon together
    virtual void onAllBegun() {} // every part stands where the game begins
    virtual void onUpdate() { onMove(), onCheckState(); }
    void onTick() override;

    // --- its state ---
    // As a number and as a name. Of what comes off: -1 loose, 0 in its place, 1 and up on its way; a Carrier in its place can also stand
    // open, for which it has states beyond those.
    virtual int state() const { return 0; }
    virtual QString stateName(int state) const;
    virtual QMap<QString, StateSet> states() const; // all names that conditions may use; a name can stand for several states
    virtual bool comesOff() const { return false; }
    virtual bool isFitted() const { return true; } // in its place. There a bolt also runs
    virtual bool isBetween() const { return false; } // on its way off or on
    bool isOff() const { return comesOff() && state() < 0; }
    virtual bool isLeftBehind() const { return false; } // what holds it has moved away without it, as a slide from its barrel

    // --- what belongs together ---
    static const Detail *ownerOf(const Node *node); // the part that this node is or belongs to, or null
    static const Detail *looseOwnerOf(const Node *node); // the loose part that it belongs to, or null when it is on the weapon
    // on the weapon, or on the same loose part
    static bool areTogether(const Node *a, const Node *b) { return looseOwnerOf(a) == looseOwnerOf(b); }
    // A piece is no part of its own: a finger that touches it takes the part to which it belongs. A spring, a flash, the rounds in a
    // magazine. What moves it calls its functions, or it works out in each pass, after all parts, where it is: it then follows several.
    enum Role { Part, MovedPiece, FollowingPiece };
    virtual Role role() const { return Part; }
    bool isPiece() const { return role() != Part; }

    // --- the finger that holds it ---
    // `place`: under the finger, at the height of the weapon's middle; `grabbedAt`: the point of the part that it touches; `by`: see
    // `finger`
    virtual void onTouchDown(QVector3D place, QVector3D grabbedAt, int by);
    virtual void onTaken() {} // a finger has taken the part
    virtual void onTouch(QVector3D place);
    virtual void onTouchUp(); // the finger lets go, or the part has dropped it
    virtual void onClick() {} // the finger let go without having moved
    virtual bool isLocked() const;
    void handFingerTo(Detail *other) { handFingerTo(other, fingerAt); } // a handle to its slide
    void handFingerTo(Detail *other, QVector3D grabbedAt);
    bool handsFingerOn() const { return handsTo && handsWhen(); } // so the finger moves another part
    void dropFinger() // it must take the part again to move that on
    {
        if (held) onTouchUp();
    }
    int finger = 0; // 0 the first, 1 the second
    QVector3D fingerAt; // the place under the finger
    QVector3D fingerFrom; // where the finger has taken the part, or has brought it into its seat
    QVector3D fingerMoved() const; // from there to where it is, on the weapon's axes
    QVector3D grabPoint() const { return worldPose() * m_grab; } // of the part, wherever that is now

    GameController *game = nullptr;
    std::unique_ptr<PartAudio> audio;
    Body *body() const { return m_body.get(); }

    // --- where it is, and which way it goes: `put...` and `set...` jump there, `...Toward` makes the step of one update pass ---
    const Way *ownWay = nullptr; // on which it slides, unless it comes off
    QVector3D laidAt, laidAngles; // on the table, as the scene lays the part out
    virtual std::vector<Pose> ends() const; // the poses at the ends of all its ways, in the world
    Pose fromPlan() const { return worldPose() * m_plan; } // takes a place in the weapon's plan to where it is, if it moves with the part
    // Movements end exactly on the point, so the tolerance is tiny.
    bool isAt(const Node *place) const;
    bool isAtEnd(const Way *way) const { return isAt(way->end); }
    void putAt(const Node *place, QVector3D angles)
    {
        setWorldPosition(place->worldPosition());
        setLocalAngles(angles);
    }
    QVector3D middle() const; // the centre of its shapes, in the part's coordinates
    QVector3D seenAt() const { return worldPose() * middle(); } // that centre in the world: its origin may lie far from what one sees
    QVector3D farEnd() const { return middle() * 2; } // the end away from its origin, for what turns about that

    // How far something moves in this update pass, at a speed in units, degrees or shares a second. Slow motion slows it, but not what a
    // hand moves or has just let go: nobody waits a minute for a selector.
    enum Pace { Slowed, FullSpeed };
    float inPass(float speed, Pace pace = Slowed) const;

    // --- on a way; default: its own ---
    void slideWithFinger(QVector3D angles, const Way *way); // it moves as far as the finger does, and turns to these angles
    void putOnWay(QVector3D place, const Way *way = nullptr); // to the nearest point of the way
    float shareOn(const Way *way) const;
    void setShareOn(const Way *way, float share);
    void slideToward(bool toEnd, float speed); // to the end or back to the start; units a second, as quick as a hand

    // --- parts with a single movement: on their own way, or else from homeAngles to awayAngles; 0 .. 1 ---
    float share() const;
    void setShare(float share);
    // to the end or back to the start, as quick as a hand; speed: units a second, if it slides; all turn equally fast
    void springToward(bool toEnd, float speed)
    {
        ownWay ? slideToward(toEnd, speed) : turnToward(toEnd ? awayAngles : homeAngles, turnSpeed, FullSpeed);
    }
    // it moves toward the table or away from it, where a finger can't be drawn: it goes as long as the finger rests on it
    bool isPushButton() const;

    // --- how far a finger draws it in this pass, also when something stops it ---
    QVector3D drawn; // on the table's axes
    QVector3D drawnOnWeapon() const; // on the weapon's
    QVector3D drawnLocally() const; // on those of what carries it
    float drawnAlong(const Way *way) const; // in units; positive toward the way's end
    float shareDrawn(const Way *way) const { return drawnAlong(way) / way->span().length(); }
    float shareDrawn(QVector3D fingerWay) const; // of this way of a finger, on the weapon's axes
    float shareDrawn() const; // of its single movement, however it goes
    float degreesDrawn() const; // about its origin: for what has no ends, or several

    // --- between angles; axes are 0 x, 1 y, 2 z ---
    void turnBetween(QVector3D from, QVector3D to, float share);
    void turnToward(QVector3D angles, float speed, Pace pace = Slowed); // degrees a second
    void face(QVector3D place, QVector3D upward) { setWorldRotation(QQuaternion::fromDirection(place - worldPosition(), upward)); }

    static constexpr float turnSpeed = 720; // degrees a second

protected:
    // Puts the part where it is on the weapon as a game begins, and forgets the last game. Its scene gives its shapes as they lie then, so
    // it also stands there while build() adopts them. What begins on the table doesn't get this call: it forgets in begin().
    virtual void standOnWeapon() {}
    virtual void onMove() {} // moves the part
    virtual void onCheckState() {} // changes its state, if it has arrived somewhere
    virtual void soundAs(const QString & /*away*/, const QString & /*home*/) {}
    void addSupport(); // on the weapon: loose parts then fall onto it and not through it
    Way *addWay(QVector3D from, QVector3D to); // which moves with what carries the part
    std::unique_ptr<Body> m_body, m_support;
    std::vector<std::unique_ptr<Body>> m_shells; // of the weapon's outer pieces that are Nodes of their own, and can turn to glass
private:
    static QVector3D onAxes(const Node *node, QVector3D v) { return node ? node->worldRotation().conjugated().rotatedVector(v) : v; }
    void adoptShape(Node *node, const Pose &plan);
    Pose m_plan; // the weapon's plan, relative to the part
    QVector3D m_grab; // the grab point, in the part's coordinates
};

// Belongs to another part, and comes off with that. What names it moves it (as `latches`, or as the `part` of a Sear), or it only holds
// shapes together. A Driven follows other parts.
class Piece : public Detail {
    Q_OBJECT
public:
    Role role() const override { return MovedPiece; }
};
