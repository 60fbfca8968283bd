// Recorded motions, played one after the other on the nodes that carry the tracks' names.
#pragma once
#include "node.h"
#include <QMap>
#include <vector>

Pose between(const Pose &a, const Pose &b, float share);
float apart(const Pose &a, const Pose &b); // units, or what turns as much at the edge of a hand-sized part

struct AnimationClip {
    struct Key { float time; Pose pose; };
    struct Movement { float from, to; QString taken; QVector3D grip; QStringList parts; }; // what the finger takes, and where; what moves with that
    float length = 0; // s
    QMap<QString, std::vector<Key>> tracks;
    std::vector<Movement> movements;

    Pose at(const QString &track, float time) const;
    void simplify(float distance, float degrees); // drops the keys that straight motion gives anyway
    static AnimationClip load(const QString &file); // empty, and reported, when it cannot be read
    bool save(const QString &file) const;
};

class Animation : public Node {
    Q_OBJECT
public:
    void onFrame() override;
    void Queue(const AnimationClip &clip, float from, float to); // plays this stretch over and over, until stopped, with a rest at either end
    void Stop();
    QString fileOf(const QString &clip) const; // in the clips/ beside the scene
    bool isPlaying() const { return m_clip != nullptr; }
    bool isBeginning() const { return m_time < m_from; }
    bool isOver() const { return m_time > m_to; }
    float time() const; // of the clip, s

    Node *frame = nullptr;         // the node whose axes the clips are recorded on
    QMap<QString, Node *> actors;  // by the names of their tracks

private:
    const AnimationClip *m_clip = nullptr;
    float m_from = 0, m_to = 0, m_time = 0;
};
