// Shows how the next step is done: its text, and ghosts of the parts that move as a hand once moved them.
#pragma once
#include "detailcontroller.h"
#include "engine/animation.h"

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

protected:
    // The model's knowledge: the first part of its clips' names, and which parts each step handles.
    QString clips;
    std::vector<QList<DetailController *>> detachHints, attachHints;

private:
    void show(const QString &clip, const std::vector<QList<DetailController *>> &hints, int step);
    void SetRendersActivity(bool shown);
    QMap<DetailController *, Hint *> m_hints;
    GameController *game = nullptr;
};
