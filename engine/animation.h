// Recorded movements for the tutorial. Each track moves the node of the same name.
#pragma once
#include "node.h"
#include <QMap>
#include <vector>

struct AnimationClip {
    struct Key {
        float time;
        Pose pose;
    };
    // a movement of the finger: the part that it takes, the point it holds, and the parts that change their state
    struct Movement {
        struct Change {
            QString part;
            int stateBefore, stateAfter;
        };
        float from, to;
        QString taken;
        QVector3D grabPoint;
        std::vector<Change> changes;
    };
    float length = 0; // s
    QMap<QString, std::vector<Key>> tracks;
    std::vector<Movement> movements;

    Pose at(const QString &track, float time) const;
    void simplify(float distance, float degrees); // drops the keys that interpolation replaces within this tolerance
    static AnimationClip load(const QString &file); // empty when it can't be read; the error is reported
    bool save(const QString &file) const;
};

class Animation : public Node {
    Q_OBJECT
public:
    void onFrame() override;
    // plays this part of the clip in a loop until stop(), with a pause before and after it
    void loop(const AnimationClip &clip, float from, float to);
    void stop();
    QString fileOf(const QString &clip) const; // in the folder clips/ beside the scene file
    bool isPlaying() const { return m_clip != nullptr; }
    bool isPastEnd() const { return m_time > m_to; }
    float time() const; // s from the clip's start

    Node *relativeTo = nullptr; // where the clips' poses start
    QMap<QString, Node *> actors; // track name -> node

private:
    const AnimationClip *m_clip = nullptr;
    float m_from = 0, m_to = 0, m_time = 0;
};
