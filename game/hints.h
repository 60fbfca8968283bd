// What a lesson shows of a movement: see-through pictures of the parts, which move ahead as in the recorded clip, and the finger that
// moves them.
#pragma once
#include "core/hint.h"
#include "tutorialstep.h"

class GameController;

class Hints {
public:
    using Movement = TutorialStep::Movement;
    void add(const GameController &game, Node *fingertip); // as the scene opens
    void hide();
    void showInPlace(const Mover *part); // where there is no clip yet
    void show(const Movement &movement); // again and again, from where the part that the finger takes now is
    void onFrame();
    QList<const Node *> parts() const { return m_hints.keys(); } // that have hints

private:
    Hint *addHint(Node *of);
    void showWhatMoves();
    bool isShown(const Node *part) const { return m_hints.contains(part) && m_hints[part]->visible; }
    const Node *shownWith(const Node *node) const;
    void moveFinger(float time);
    QVector3D fingerPlace(float time) const;

    // --- in the clip ---
    bool isInClip(const Node *node) const { return m_movement->clip->tracks.contains(node->objectName()); }
    Track trackOf(const Node *node) const { return m_movement->clip->tracks[node->objectName()]; }
    Pose inClip(const Node *node, float time) const { return m_movement->clip->at(node->objectName(), time); }
    float wayInClip(const Mover *part, const Node *on = nullptr) const;
    QVector3D fingerInClip(const Node *touched, float time) const;
    const Detail *drawn() const;
    float beginning() const;
    float arrival() const;

    // --- from the clip to the scene ---
    Pose placeOfClip(const Node *part) const;
    Track wayOfClip(const Hint &hint) const;

    const GameController *m_game = nullptr;
    Hint *m_finger = nullptr;
    QMap<const Node *, Hint *> m_hints; // by what they show
    std::optional<Movement> m_movement; // that is shown, if any
    float m_begin = 0; // s, in the clip: from there on it is shown
    float m_time = 0; // s, in the clip; the hints rest for a while before the movement and after it
};
