// One step of a tutorial: a recorded clip, cut into movements. It knows which movement comes next.
#pragma once
#include "engine/animation.h"
#include "rules.h"

class Lesson {
public:
    struct Movement {
        float from, to; // s, in the clip
        QList<DetailController *> parts; // that move
        DetailController *taken; // the part that the finger takes: one of these, or a catch that frees them
        QVector3D grip; // where it takes that, in the part's coordinates
    };
    AnimationClip clip;
    std::vector<Movement> movements;

    const Movement *next(); // the first movement that is not done, or has come undone; null if there is no clip
    void watch(); // every physics step: notices movements that end where they began, such as a pulled trigger
private:
    Pose placeOf(const DetailController *part) const; // relative to the part that carries it: now,
    Pose placeOf(const DetailController *part, float time) const; // and at that time of the clip
    const DetailController *holderOf(const DetailController *part) const; // that carries it and moves in the clip, too; else null
    bool isDone(size_t movement) const;
    size_t m_next = 0; // the movements before this one are done
    bool m_wasAway = false; // the part of movement m_next has left its place since that is shown
};
