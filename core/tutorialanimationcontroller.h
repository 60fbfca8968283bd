// Shows how the next step is done: its text, and ghosts of the parts that move as a hand once moved them. A step often takes
// several movements: only the first that is not done yet is shown.
#pragma once
#include "catalogue/gamemode.h"
#include "lesson.h"

class Hint : public Node { // the view draws it as a ghost of its part
    Q_OBJECT
public:
    Node *of = nullptr;
};

class TutorialAnimationController : public Animation {
    Q_OBJECT
    SCENE_FIELD(Node*, fingertip) // shows where the finger presses; its hint is a ghost of it
public:
    void onStart();
    void onPhysicsStep() override { if (isPlaying()) m_lesson.watch(); } // a frame may miss a click
    void onFrame() override;
    void setDetachingStepAnimation(int step) { setStepAnimation(GameModes::tutorial_detach, step); }
    void setAttachingStepAnimation(int step) { setStepAnimation(GameModes::tutorial_attach, step); }
    void StopAnimation(); // and hides all hints
    QString clipName(GameModes::GameMode mode, int step) const;
    QStringList handledIn(GameModes::GameMode mode, int step) const; // the parts' names
    QStringList shown() const; // likewise, of the movement shown
    DetailController *asksFor(QVector3D *at = nullptr) const; // what the finger shown takes, and where; none: nothing

private:
    const std::vector<StepRule> &steps(GameModes::GameMode mode) const;
    void setStepAnimation(GameModes::GameMode mode, int step);
    void showNext();
    void place();
    Hint *addHint(Node *of, const QString &track);
    Hint *m_finger = nullptr;
    QMap<const Node *, Hint *> m_hints;
    Lesson m_lesson;
    int m_step = 0; // that is shown
    QStringList m_lines; // of its text
    const Lesson::Movement *m_movement = nullptr; // that is shown,
    bool m_isFlipped = false; // on that side of the weapon
    float m_looksAt = 0;      // s, game time: what is done by then is seen
    GameController *game = nullptr;
};
