// Chooses what a tutorial shows next: the first movement of its step that is not done, or whatever must come before that. What
// only another step shows is looked for there.
#pragma once
#include "catalogue/gamemode.h"
#include "lesson.h"
#include <map>

class Teacher {
public:
    using Movement = Lesson::Movement;
    struct Shown { // a movement of a step; none: nothing
        Lesson *lesson = nullptr;
        Movement *movement = nullptr;
        const DetailController *named = nullptr; // that no step moves, and no text tells of
        explicit operator bool() const { return movement; }
    };
    GameController *game = nullptr;
    const std::vector<StepRule> &steps(GameModes::GameMode mode) const;
    Lesson *lesson(GameModes::GameMode mode, int step);
    Shown next(Lesson &own);
    Shown next(Lesson &own, Movement &wanted); // that, or what must come before it
    Shown roundToDrawOut(const Lesson &own);

private:
    struct Way { bool toHome = false, byFinger = false, off = false; }; // on which a part is to go
    static DetailController *neededBy(const DetailController *part, const Way &way);
    static DetailController *lockOf(const DetailController *part, bool comesOff);

    Shown undoneSince();
    Shown firstNotDone(bool countsPast);
    Shown toComeBefore(const Movement &movement);
    DetailController *shutAgain(const Movement &movement) const;
    DetailController *catchTakenOff(const Movement &movement) const;
    DetailController *inTheWayOf(const Movement &movement) const;
    DetailController *neededIn(const Movement &movement, const DetailController *part) const;
    DetailController *keptAwayIn(const Movement &movement) const;
    bool isOffForGood(const DetailController *part, const Movement &movement) const;
    DetailController *movedFor(const Condition &condition) const;

    Shown howToMove(DetailController *part, bool comesOff = false);
    std::vector<Shown> all();
    Shown ownWay(DetailController *part);
    bool isToGoHome(const DetailController *part) const;
    bool isToComeOff(const DetailController *part) const;

    std::map<QString, Lesson> m_lessons; // by the names of their clips, each read when it is needed
    std::map<const DetailController *, Lesson> m_ownWays;
    Lesson *m_own = nullptr; // the step that is to be done
    Shown m_last;
};
