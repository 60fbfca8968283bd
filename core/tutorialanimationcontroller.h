// Shows how the next step is done: its text, and ghosts of the parts that move as a hand once moved them. A step often takes
// several movements: only the one that the teacher chooses is shown.
#pragma once
#include "teacher.h"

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
    void onPhysicsStep() override;
    void onFrame() override;
    void show(GameModes::GameMode mode, int step); // of a tutorial; of other rounds nothing
    QString clipName(GameModes::GameMode mode, int step) const;
    QStringList handledIn(GameModes::GameMode mode, int step) const; // the parts' names
    QStringList leftOf(int step); // what is still to be done in it, in words, also while no tutorial shows it
    QString whatIsNext(int step); // what a lesson would show now, in words
    QString whatFrees(const DetailController *part); // in words: what a lesson would show to whoever takes that off now
    DetailController *takenNext(int step); // by the finger that does so
    QString howToPutOn(const DetailController *part); // in the words of the lesson that does so; none: nothing
    QString howToTakeOff(const DetailController *part);
    QString howToGoOnWith(const DetailController *part); // likewise, what is next to be done with it in this round
    QStringList shown() const; // the parts that the movement shown begins with
    bool moves(DetailController *part) const; // as it is shown now
    bool shows(const DetailController *part) const { return m_movement && m_movement->taken == part; } // in the finger's hand
    bool showsCure() const { return m_played != m_step; } // of what keeps the present step from being done
    bool onlyGoesAlong(const DetailController *part) const; // in the present step, with what the finger takes: a striker in its bolt
    bool needsStill(const DetailController *part) const; // what this step moves later must stay until then
    DetailController *asksFor(QVector3D *at = nullptr) const; // what the ring shows to be taken, and where; none: nothing

private:
    using Movement = Lesson::Movement;
    void showNext();
    void play(const Teacher::Shown &next);
    QString wordsOf(const Teacher::Shown &shown) const;
    Teacher::Shown whatIsLeft(Lesson &lesson); // in that step, as a lesson would show it
    float begunIn(const Lesson &lesson, const Movement &movement) const;
    QString textOf(const Lesson &lesson) const;
    QStringList linesOf(const Lesson &lesson, const Movement &movement) const;
    Lesson &lessonOf(int step);
    QList<Teacher::Shown> allLeft(Lesson &lesson);
    QList<Movement *> leftOf(Lesson &lesson, bool countsPast) const; // or not, what he has gone on from
    void showStretch(float from, float to);
    Pose wayOf(const Hint *hint) const;
    void beginAtParts();
    QVector3D pulledBy() const;
    float risenFor(const DetailController *part, const Movement &movement) const;
    void placeFinger();
    QVector3D reachable(const DetailController *part, QVector3D grip) const;
    Hint *addHint(Node *of, const QString &track);
    void hideAll();
    Hint *m_finger = nullptr;
    QMap<const Node *, Hint *> m_hints;
    Teacher m_teacher;
    Lesson *m_watched = nullptr;           // of the step that comes next, also against the clock
    Lesson *m_step = nullptr;              // it, if a tutorial shows it
    const Lesson *m_played = nullptr;      // of which a movement is shown
    const Movement *m_movement = nullptr;  // what is to be done next: of it, or of what comes before it
    QVector3D m_grip;                      // where the finger shown has its part,
    bool m_wasFlipped = false;             // on that side of the weapon
    float m_begun = 0;                     // s; from where in its clip
    float m_looksAt = 0;                   // s, game time: what is done by then is seen
    GameController *game = nullptr;
};
