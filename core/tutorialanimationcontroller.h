// Shows how the next step is done: its text, and ghosts of the parts that move as a hand once moved them. A step often takes
// several movements: only the next is shown, and whatever else keeps the step from being done before it.
#pragma once
#include "catalogue/gamemode.h"
#include "engine/animation.h"
#include "rules.h"

class Hint : public Node { // the view draws it as a ghost of its part
    Q_OBJECT
public:
    Node *of = nullptr;
    Pose from;          // where its part lies as the movement begins
    Pose start;         // the same in the clip
    float farthest = 0; // that it gets from there
};

class TutorialAnimationController : public Animation {
    Q_OBJECT
    SCENE_FIELD(Node*, fingertip) // shows where the finger presses; its hint is a ghost of it
public:
    void onStart();
    void onFrame() override;
    void show(GameModes::GameMode mode, int step); // of a tutorial; of other rounds nothing
    QString clipName(GameModes::GameMode mode, int step) const;
    QStringList handledIn(GameModes::GameMode mode, int step) const; // the parts' names
    QString leftOf(GameModes::GameMode mode, int step); // what is still to be done in it, in words
    QStringList shown() const; // the parts that the movement shown begins with
    bool moves(DetailController *part) const; // as it is shown now
    bool shows(const DetailController *part) const { return m_movement && m_movement->taken == part; } // in the finger's hand
    bool showsCure() const { return m_played != m_step; } // of what keeps the present step from being done
    bool onlyGoesAlong(const DetailController *part) const; // in the present step, with what the finger takes: a striker in its bolt
    bool needsStill(const DetailController *part) const; // what this step moves later must stay until then
    DetailController *asksFor(QVector3D *at = nullptr) const; // what the ring shows to be taken, and where; none: nothing

private:
    struct Movement { // of a step's clip
        float from, to; // s
        QList<DetailController *> parts; // that it begins with
        DetailController *taken; // by the finger: one of them, or what lets them go,
        QVector3D grip;          // there
        float seen = 0;          // s: when the finger came that took them as far; 0: none has
    };
    struct Lesson {
        const StepRule *step;
        bool isDetaching;
        AnimationClip clip;
        std::vector<Movement> movements;
    };
    const std::vector<StepRule> &steps(GameModes::GameMode mode) const;
    Lesson *lesson(GameModes::GameMode mode, int step);
    // On the axes of what carries it, as it is and as the clip has it then.
    static DetailController *holderOf(const DetailController *part, const Lesson &lesson);
    Pose placeOf(const DetailController *part, const Lesson &lesson) const;
    Pose placeOf(const DetailController *part, const Lesson &lesson, float time) const;
    bool isNeedless(const Lesson &lesson, const Movement &movement) const;
    bool bringsBack(const DetailController *part, const Lesson &lesson, const Movement &movement, const Movement &later) const;
    bool isDone(const Lesson &lesson, const Movement &movement) const;
    bool isTurnedFurther(const Lesson &lesson, const Movement &movement, const DetailController *part) const; // than shown, though nobody asks it to stay there
    bool isPast(const Lesson &lesson, const Movement &movement) const;
    DetailController *inTheWayOf(const Movement &movement) const;
    DetailController *keptAwayIn(const Movement &movement) const;
    bool showHowToMove(DetailController *part, bool comesOff = false);
    bool showItsWay(DetailController *part);
    void watch();
    void showNext();
    void play(Lesson &lesson, Movement &movement);
    QString textOf(const Lesson &lesson) const;
    QStringList linesOf(const Lesson &lesson, const Movement &movement) const;
    void showStretch(float from, float to);
    Pose wayOf(const Hint *hint) const;
    void beginAtParts();
    float risenFor(const DetailController *part, const Movement &movement) const;
    void placeFinger();
    QVector3D reachable(const DetailController *part, QVector3D grip) const;
    Hint *addHint(Node *of, const QString &track);
    void hideAll();
    Hint *m_finger = nullptr;
    QMap<const Node *, Hint *> m_hints;
    std::map<QString, Lesson> m_lessons; // by the names of their clips, each read when it is needed
    Lesson m_ownWay;                       // of a part that no clip shows
    Lesson *m_step = nullptr;              // what is to be done
    const Lesson *m_played = nullptr;      // of which a movement is shown
    const Movement *m_movement = nullptr;  // what is to be done next: of it, or of what comes before it
    QVector3D m_grip;                      // where the finger shown has its part,
    bool m_wasFlipped = false;             // on that side of the weapon
    float m_begun = 0;                     // s; from where in its clip
    float m_looksAt = 0;                   // s, game time: what is done by then is seen
    GameController *game = nullptr;
};
