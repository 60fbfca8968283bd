// Recorded movements for the tutorial. Each track shows the movement of the node of the same name.
#pragma once
#include "track.h"
#include <QMap>

struct AnimationClip {
    // a movement of the finger: the part that it takes, and the parts that change their state
    struct Movement {
        struct Change {
            QString part;
            int stateBefore, stateAfter;
        };
        float from, to, letsGo; // s; it lets go before all has come to rest
        QString taken;
        std::vector<Change> changes;
        QMap<QString, int> before; // the states of all parts as it begins; those not listed are in state 0
    };
    float length = 0; // s
    QMap<QString, Track> tracks;
    std::vector<Movement> movements;

    Pose at(const QString &track, float time) const; // the origin if it lacks that track
    void simplify(float distance, float degrees); // drops the keys that interpolation replaces within this tolerance
    static AnimationClip load(const QString &file); // empty when it can't be read; the error is reported
    bool save(const QString &file) const;
};
