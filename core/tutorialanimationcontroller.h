// Shows how the next step is done: its text, and ghosts of the parts that move as a hand once moved them.
#pragma once
#include "catalogue/gamemode.h"
#include "engine/animation.h"
#include "rules.h"

class Hint : public Node { // the view draws it as a ghost of its part
    Q_OBJECT
    Q_PROPERTY(Node *of MEMBER of)
public:
    Node *of = nullptr;
};

class TutorialAnimationController : public Animation {
    Q_OBJECT
public:
    virtual void onStart();
    virtual void setDetachingStepAnimation(int step);
    virtual void setAttachingStepAnimation(int step);
    void StopAnimation();
    QString clipName(GameModes::GameMode mode, int step) const;
    QStringList handledIn(GameModes::GameMode mode, int step) const; // the parts' names

private:
    const std::vector<StepRule> &steps(GameModes::GameMode mode) const;
    void show(GameModes::GameMode mode, int step);
    Hint *addHint(Node *of, const QString &track);
    Node *makeFingertip();
    Hint *m_finger = nullptr;
    void SetRendersActivity(bool shown);
    QMap<Node *, Hint *> m_hints;
    GameController *game = nullptr;
};
