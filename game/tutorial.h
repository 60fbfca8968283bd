// Shows how the next step is done: its text, and hints that move as in the recorded clip. A step can have several movements:
// it shows the first that is not done. After a try in vain it shows how to move what may be in the way.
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
    void addHints() { m_hints.add(*game, fingertip); } // as the scene opens
    void showNextStep(); // if the game is a lesson
    QString clipName(GameModes::GameMode mode, int step) const;
    QString fileOf(const QString &clip) const; // in the folder clips/ beside the scene file
    const TutorialStep::Movement *movement() const { return m_movement; } // the one shown, or null
    QList<const Node *> hinted() const { return m_hints.parts(); }
    bool asksToTurnOver() const { return m_asksToTurnOver; }

private:
    void onFrame() override;
    void followUser(); // once all that a finger has moved has come to rest
    TutorialStep recorded(Progress::Shown step) const;
    void read(Progress::Shown step);
    void noteWhatIsDone(); // by the movement shown, which then is no longer
    void show(const TutorialStep::Movement *movement);
    bool showWhatIsInTheWay();
    void showWayBack(Detail *lever);
    Hints m_hints;
    Progress::Shown m_shown;
    TutorialStep m_step;
    QStringList m_lines; // its text: a line for each movement, or for several
    const TutorialStep::Movement *m_movement = nullptr;
    bool m_isTurnedOver = false; // the text is for a weapon that is turned over
    bool m_asksToTurnOver = false; // before the movement shown
    struct Left {
        int state;
        Pose pose; // on what it hangs on
    };
    QMap<const Mover *, Left> m_left; // how each part was before the first touch, or after the lesson last asked for it
    QSet<const Mover *> m_asked; // what was asked for since all last was at rest
    QSet<Detail *> m_taken; // by a finger in this lesson
    QList<int> m_states; // of all parts, as they last were at rest
    bool m_isTried = false; // a finger has taken the part that is asked for
    bool m_clearsWay = false; // the movement belongs to another step: it moves a part that was in the way
    float m_checksAfter = 0; // s, game time from which on it looks at what is done: after a finger has let go
};
