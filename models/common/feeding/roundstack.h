// The visible rounds of a magazine: one or two columns, straight or bent. The place and angle of each follow from its depth.
#pragma once
#include "round.h"
#include "core/game.h"
#include "engine/outline.h"

class Feed;

// A bent path across the weapon, along which rounds lie. The top round lies at its first point.
class RoundsPath {
public:
    explicit RoundsPath(const QList<qreal> &numbers = {0, 0, 1, 0});
    Pose at(float along) const; // the pose at this distance along the path, relative to its first point; the y axis points along the path
    float length() const { return m_lengths.back(); }
private:
    Outline m_points;
    std::vector<float> m_lengths; // the path's length up to each point
};

// A piece of its magazine, as the spring is. But a TopLoadedStack is a part by itself, because fingers take rounds out of it. Its position
// is that of the top round's base.
class RoundStack : public Detail {
    Q_OBJECT
    Q_MOC_INCLUDE("models/common/feeding/feed.h")
    SCENE_NEIGHBOUR(Feed *, feed) // it can take its rounds from another stack
    SCENE_VALUE(int, count, 0) // with the one that the feed has taken, until that is in the chamber
    SCENE_OPTION(QQmlComponent *, round, nullptr) // default: the Game's round
    SCENE_REQUIRED(int, capacity)
    SCENE_ABOVE_0(capacity)
    SCENE_REQUIRED(float, pitch) // distance from one round to the next, at their bases
    SCENE_OPTION(int, shown, 0) // how many rounds are made, from the top, when the others can't be seen anyway; 0: all
    SCENE_FROM_0(shown)
    SCENE_OPTION(bool, open, false) // the magazine is open below or at its sides, so all rounds are visible once it is taken off
    SCENE_OPTION(float, side, 0) // distance of each column from the middle; 0: a single column
    SCENE_OPTION(float, neck, 0) // where two columns end in one, the top round lies in the middle, and all others so much further down
    SCENE_OPTION(float, bend, 0) // angle between one round and the next, in degrees
    SCENE_OPTION(float, straight, 0) // number of rounds that lie in a straight line above the bend
    SCENE_OPTION(QVector3D, axis, QVector3D(0, 1, 0)) // the axis of the bend; other than y in a pan or a helical magazine
    SCENE_OPTION(QVector3D, about, {}) // the centre of the bend, from where that begins; default: follows from `pitch` and `bend`
    SCENE_OPTION(QVector3D, climb, {}) // additional distance from one round to the next along the bend, for a spiral or a screw
    SCENE_OPTION(Mover *, rotor, nullptr) // the part of the magazine that turns with the rounds
    SCENE_OPTION(QList<qreal>, path, {}) // used instead of `bend`: the path on which the rounds lie: y,z, y,z ...
    SCENE_LINE(path)
    SCENE_OPTION(float, lean, 0) // degrees by which the column leans back while its rounds stay level
    SCENE_OPTION(Mover *, follower, nullptr) // the follower; the scene lays it in the top round's place
    SCENE_OPTION(float, followerHeight, 1) // from the follower's origin down to the top of its spring, in rounds
    SCENE_OPTION(QQmlComponent *, coil, nullptr) // one turn of the follower's spring, around the origin
    SCENE_OPTION(int, coils, 8)
    SCENE_OPTION(float, room, 3) // space for the spring below the last round of a full magazine, in rounds
public:
    RoundStack() { touchable = false; }
    bool belongsToPart() const override { return !touchable; } // so it is updated after its magazine has moved
    QString fault() const override { return qobject_cast<Detail *>(parent()) ? "" : "it stands in no part that holds it"; }
    void setUp() override;
    void resetInPlace() override;
    void onPortrait() override { m_count = capacity; } // icons show a full magazine: smoked plastic lets the rounds be seen
    void onMove() override;

    void reload(int rounds);
    virtual void addOne();
    virtual void removeOne();
    virtual bool hasTop() const { return count > 0; } // a round lies at the lips, where bolt and finger reach it
    Round *top() const { return roundAt(0); } // the next round; it can be a case that the user has loaded
    float topSide() const { return neck > 0 ? 0 : sideOf(count); }
    float sideOf(int rounds) const { return rounds % 2 ? -side : side; } // with an odd count the top round lies on the right

protected:
    bool isTopTaken() const; // by the feed, which shows the top round itself
    bool isUnderBolt() const; // which has moved over the top round
    virtual bool isHidden() const // by the magazine, but for the rounds at the lips
    {
        if (m_isClear || m_magazine->shownAs != Solid) return false;
        const bool isSeenInside = open && !m_magazine->isFitted();
        const bool isSeenThroughRotor = rotor && rotor->shownAs != Solid;
        return !isSeenInside && !isSeenThroughRotor;
    }
    virtual bool isInSight(int above) const { return above < 3; } // a covered round with so many others above it is seen between the lips
    virtual float columnPressed() const { return isUnderBolt() && !isTopTaken(); } // how far the bolt presses the column down, in rounds
    virtual float followerPressed() const { return isUnderBolt(); } // how far it presses an empty magazine's follower down, in rounds
    virtual float turned() const { return m_pressed + float(count - capacity); } // by how many places the rotor has turned
    virtual Pose place(float depth, float side) const; // the pose at this depth below the top, in rounds
    virtual Pose placeOf(int above) const { return place(float(above) + m_pressed, sideOf(count - above)); } // with so many rounds above it
    // with so many rounds above it. Counted from the top of a full magazine, each stays the same as others leave, and so on its side
    Round *roundAt(int above) const { return m_rounds[size_t((capacity - count + above) % int(m_rounds.size()))]; }
    static Pose askew(int number, float play); // how this round lies; with full play, 1, clearly
    static Pose turnedInPlace(const QQuaternion &turned, QVector3D shifted); // about a round's middle, and not about its base
    float m_pressed = 0; // how far the column is pressed down, in rounds
    Detail *m_magazine = nullptr;
    bool m_isClear = false; // the magazine is of smoked plastic
    RoundsPath m_path;
    void put(Node *node, const Pose &pose) const { node->setWorldPose(worldPose() * pose); }

private:
    void layOut();
    void layOutRounds();
    void layOutSpring(float below); // the follower, which lies so deep
    std::vector<Round *> m_rounds; // the top one of a full magazine first
    std::vector<Node *> m_coils;
};
