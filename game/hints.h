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
    void show(const AnimationClip &clip, const Movement &movement); // again and again, from where the part that the finger takes now is
    void followPart(); // while the user's finger moves that: the rest of the movement begins there
    void beginAnew(); // if it begins elsewhere now
    void onFrame();
    QList<const Node *> parts() const { return m_hints.keys(); } // that have hints

private:
    Hint *addHint(Node *of);
    float beginning() const;
    void showAllThatMoves();
    void hideIfSeenWithHolder(const Mover *part);
    void moveHint(Hint &hint) const;
    void movePieces(const Hint &hint) const;
    void moveFinger();
    QVector3D fingerPlace() const;

    // --- the clip: its poses are those on the weapon as that lay when it was recorded ---
    bool isInClip(const Node *part) const { return m_clip->tracks.contains(part->objectName()); }
    Pose inClip(const Node *part, float time) const { return m_clip->at(part->objectName(), time); }
    float distanceInClip(const Mover *part, const Node *on = nullptr) const;
    float timeInClip() const { return std::clamp(m_time, m_begin, m_movement->to); }
    Pose weaponFor(const Node *part) const;
    Pose weaponUnder(const Hint &hint) const;

    bool isShown(const Node *part) const { return m_hints.contains(part) && m_hints[part]->visible; }
    const Node *shownWith(const Node *node) const;

    const GameController *m_game = nullptr;
    Hint *m_finger = nullptr;
    QMap<const Node *, Hint *> m_hints; // by what they show
    const AnimationClip *m_clip = nullptr;
    const Movement *m_movement = nullptr; // that is shown, if any
    float m_begin = 0; // s, in the clip: from there on it is shown
    float m_time = 0; // s, in the clip; the hints rest for a while before the movement and after it
};
