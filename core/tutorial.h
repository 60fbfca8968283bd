// Shows how the next step is done: its text, and hints that move as in the recorded clip. A step can have several movements:
// it shows the first that is not done.
#pragma once
#include "catalogue/gamemode.h"
#include "tutorialstep.h"

class Hint : public Node { // a clear picture of the node `of`
    Q_OBJECT
public:
    bool shows(const Node *node) const; // what moves along with `of`
    Node *of = nullptr;
    QList<Hint *> pieces; // pictures of what moves within it, such as the links of a toggle
    std::optional<QVector3D> restsAt; // of a part that comes off: a free place on the table
};

class Tutorial : public Animation {
    Q_OBJECT
    Q_MOC_INCLUDE("core/gamecontroller.h")
    SCENE_NEIGHBOUR(GameController *, game)
    SCENE_REQUIRED(Node *, fingertip) // the shape of the hint that shows where the finger presses
public:
    void addHints(); // as the scene opens
    void onTick() override // not every frame: a click may be shorter
    {
        if (isPlaying()) m_step.watch();
    }
    void onFrame() override;
    void showStep(GameModes::GameMode mode, int step);
    void stopShowing();
    QString clipName(GameModes::GameMode mode, int step) const;
    QStringList shownIn(GameModes::GameMode mode, int step) const; // the parts' names
    QStringList changedParts() const; // the parts that the movement shown changes
    Detail *asksFor() const; // the part that the shown finger takes, or null

private:
    void showNextMovement();
    void moveHints();
    float beginOf(const TutorialStep::Movement &movement) const;
    bool goesFar(const Mover &part) const; // in the movement shown
    void hideIfSeenWithHolder(const Mover &part);
    bool isHinted(const Node *part) const { return m_hints.contains(part) && m_hints[part]->visible; }
    Pose clipOrigin(const Hint &hint) const;
    Hint *addHint(Node *of, const QString &track);
    Hint *m_finger = nullptr;
    QMap<const Node *, Hint *> m_hints;
    TutorialStep m_step;
    int m_number = 0; // of the step shown
    QStringList m_lines; // its text: a line for each movement, or for several
    const TutorialStep::Movement *m_movement = nullptr; // the movement shown
    float m_begin = 0; // s, in the clip: from there on it is shown
    bool m_isFlipped = false; // the text is for a weapon that is turned over
    float m_nextLook = 0; // s, game time at which it looks again at what is done
};
