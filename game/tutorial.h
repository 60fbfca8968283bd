// Shows how the next step is done: its text, and hints that move as in the recorded clip. A step can have several movements: it shows the
// first that is not done. If that was tried in vain, it shows how to bring back a part that is not as it was then in the recording.
#pragma once
#include "catalogue/gamemode.h"
#include "hints.h"
#include "progress.h"

class Tutorial : public Node {
    Q_OBJECT
    Q_MOC_INCLUDE("game/gamecontroller.h")
    SCENE_NEIGHBOUR(GameController *, game)
    SCENE_REQUIRED(Node *, fingertip) // the shape of the hint that shows where the finger presses
public:
    using Movement = TutorialStep::Movement;
    void addHints() { m_hints.add(*game, fingertip); } // as the scene opens
    void showNextStep(); // if the game is a lesson: as it begins, and after each step
    QString clipName(GameModes::GameMode mode, int step) const;
    QString fileOf(const QString &clip) const; // in the folder clips/ beside the scene file
    const Movement *movement() const { return m_movement; } // the one shown, or null
    QList<const Node *> hinted() const { return m_hints.parts(); }
    bool asksToTurnOver() const { return m_asksToTurnOver; }

private:
    void onFrame() override;
    void followUser(); // once all that a finger has moved has come to rest
    void begin(); // a lesson
    void show(const Movement *movement);
    void showWithoutClip(Progress::Shown step);
    const Movement *next();
    const Movement *nextOf(Progress::Shown step) const;
    const Movement *wayBack(const Movement &tried);
    QVector3D placeToTake(const Detail *part) const;
    const Movement *straightBack(Detail *part, int state);
    bool isInVain(const Movement &movement) const { return m_tried.contains({&movement, m_states}) || !movement.taken->isTakeableNow; }

    Hints m_hints;
    std::map<const StepTable *, std::vector<TutorialStep>> m_steps; // of both lessons
    std::map<std::pair<const Mover *, int>, Pose> m_poses; // of each part, in each state in which it was at rest: on what it hangs on
    QList<int> m_states; // of all parts, as they last were at rest
    QSet<std::pair<const Movement *, QList<int>>> m_tried; // movements that were shown as a finger took something, and the states then
    QSet<const Detail *> m_takenTurnedOver; // parts that a finger last took on the weapon's other side
    const Movement *m_movement = nullptr; // the one shown
    std::map<const Detail *, Movement> m_straightBack; // of parts that no lesson moves back
    bool m_isTurnedOver = false; // the text is for a weapon that is turned over
    bool m_asksToTurnOver = false; // before the movement shown
    float m_checksAfter = 0; // s, game time from which on it looks at what is done: after a finger has let go
};
