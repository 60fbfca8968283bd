// Shows how the next step is done: its text, and hints that move as in the recorded clip. A step can have several movements:
// it shows the first that is not done.
#pragma once
#include "catalogue/gamemode.h"
#include "tutorialstep.h"

class Hint : public Node { // a see-through picture of the node `of`
    Q_OBJECT
public:
    bool shows(const Node *node) const; // what moves along with `of`
    Node *of = nullptr;
    QList<Hint *> pieces; // pictures of what moves within it, such as the links of a toggle
    std::optional<QVector3D> restsAt; // of a part that comes off: a free place on the table
};

class Tutorial : public Node {
    Q_OBJECT
    Q_MOC_INCLUDE("core/gamecontroller.h")
    SCENE_NEIGHBOUR(GameController *, game)
    SCENE_REQUIRED(Node *, fingertip) // the shape of the hint that shows where the finger presses
public:
    void addHints(); // as the scene opens
    void showNextStep(); // if the game is a lesson
    QString clipName(GameModes::GameMode mode, int step) const;
    QString fileOf(const QString &clip) const; // in the folder clips/ beside the scene file
    QStringList shownIn(GameModes::GameMode mode, int step) const; // the parts' names
    QStringList changedParts() const; // the parts that the movement shown changes
    Detail *asksFor() const; // the part that the shown finger takes, or null
    QList<const Node *> hinted() const { return m_hints.keys(); } // the parts that have hints

private:
    void onFrame() override;
    void stopShowing();
    void showNextMovement();
    void showHints();
    void showHint(const Mover *part, std::optional<QVector3D> restsAt = {});
    void moveHints();
    void moveHint(Hint &hint) const;
    void movePieces(const Hint &hint) const;
    void moveFinger();
    QVector3D fingerPlace() const;
    bool isInClip(const Node *part) const { return m_step.clip.tracks.contains(part->objectName()); }
    Pose inClip(const Node *part, float time) const { return m_step.clip.at(part->objectName(), time); } // relative to the weapon
    float clipTime() const { return std::clamp(m_time, m_begin, m_movement->to); }
    float beginOf(const TutorialStep::Movement &movement) const;
    bool goesFar(const Mover &part) const; // in the movement shown
    void hideIfSeenWithHolder(const Mover &part);
    bool isHintShown(const Node *part) const { return m_hints.contains(part) && m_hints[part]->visible; }
    const Node *hintedFrom(const Node *node) const; // the first with a hint that is shown: this one, or what it hangs on
    Pose clipOn(const Detail *loose, const TutorialStep::Movement &movement) const;
    Pose clipOrigin(const Hint &hint) const;
    Hint *addHint(Node *of);
    Hint *m_finger = nullptr;
    QMap<const Node *, Hint *> m_hints; // by what they show
    TutorialStep m_step;
    int m_number = 0; // of the step shown
    QStringList m_lines; // its text: a line for each movement, or for several
    const TutorialStep::Movement *m_movement = nullptr; // the movement shown
    float m_begin = 0; // s, in the clip: from there on it is shown, again and again
    float m_time = 0; // s, in the clip; the hints rest for a while before the movement and after it
    bool m_isTurnedOver = false; // the text is for a weapon that is turned over
    bool m_mustTurnOver = false; // the text asks to turn the weapon over first, and no hint is shown
    float m_checksAfter = 0; // s, game time from which on it looks at what is done: after a finger has let go
};
