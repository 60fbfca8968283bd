// A step of a tutorial as a hand once did it, movement by movement; and which of these are done as the weapon now stands.
#pragma once
#include "engine/animation.h"
#include "rules.h"
#include <span>

bool goesAlong(const DetailController *part, const QList<DetailController *> &parts); // with another of them, perhaps in something that is no part of its own: a striker with the bolt
const Condition *brought(const StepRule &step, const DetailController *part); // what the step brings about there, to last

class Lesson {
public:
    struct Movement { // of the clip
        float from, to; // s
        QList<DetailController *> parts; // that it begins with
        DetailController *taken; // by the finger: one of them, or what lets them go,
        QVector3D grip;          // there
        float seen = 0;          // s: when the finger came that took them as far; 0: none has
    };
    const StepRule *step;
    bool isDetaching;
    AnimationClip clip;
    std::vector<Movement> movements;

    static constexpr float Stirs = 0.025f; // units
    static bool isNear(const Pose &a, const Pose &b) { return apart(a, b) < Stirs; }
    // On the axes of what carries it, as it is and as the clip has it then.
    Pose placeOf(const DetailController *part) const;
    Pose placeOf(const DetailController *part, float time) const;
    const DetailController *holderOf(const DetailController *part) const; // that carries it, if the clip moves that
    const Condition *asked(const DetailController *part) const { return brought(*step, part); }
    bool isAsAsked(const DetailController *part) const { return asked(part) && asked(part)->holds(); }
    bool moves(const DetailController *part) const { return isMovedIn(movements, part); }
    bool leavesNoTrace(const Movement &movement, const DetailController *part) const { return isNear(placeOf(part, movement.from), placeOf(part, movement.to)); } // a trigger, let go

    bool isDone(const Movement &movement) const;
    bool isPast(const Movement &movement) const;
    void watch(); // what a finger does just now
    void forget() { for (Movement &movement : movements) movement.seen = 0; }

    static bool isMovedIn(std::span<const Movement> movements, const DetailController *part);
    std::span<const Movement> after(const Movement &movement) const { return std::span(movements).subspan(size_t(&movement - movements.data()) + 1); }
private:
    bool isDone(const Movement &movement, const DetailController *part) const;
    bool isNeedless(const Movement &movement) const;
    bool isUndoneLater(const Movement &movement, const DetailController *part) const;
    bool isUndoneBy(const Movement &later, const Movement &movement, const DetailController *part) const;
    bool isTurnedFurther(const Movement &movement, const DetailController *part) const;
    bool isOnItsWay(const Movement &movement, const DetailController *part) const;
};
