// A step of a tutorial as a hand once did it, movement by movement: the next one is the first that is not done.
#pragma once
#include "engine/animation.h"
#include "rules.h"

class Lesson {
public:
    struct Movement { // of the clip
        float from, to; // s
        QList<DetailController *> parts; // that it begins with
        DetailController *taken; // by the finger: one of them, or what lets them go,
        QVector3D grip;          // there
    };
    AnimationClip clip;
    std::vector<Movement> movements;

    const Movement *next(); // the first that is not done, or has come undone; none: nobody has recorded it yet
    void watch(); // each physics step: what comes back to where it was leaves no trace, as a trigger that was pulled
private:
    Pose placeOf(const DetailController *part) const; // on the axes of what carries it,
    Pose placeOf(const DetailController *part, float time) const; // and there in the clip
    const DetailController *holderOf(const DetailController *part) const;
    bool isDone(size_t movement) const;
    size_t m_next = 0; // those before it were done
    bool m_wasAway = false; // what that one moves, since it is shown
};
