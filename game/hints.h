// What a lesson shows of a movement: see-through pictures of the parts, which move ahead as in the recorded clip, and the finger that
// moves them.
//
// The clip knows each part's place on the weapon, and so it is laid over the scene where the weapon now lies. But a firing pin may have to
// come out of a bolt that lies on the table, or a hammer go into a slide that stands open: for these, the clip is laid so that its bolt or
// slide is over that one.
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
    void show(AnimationClip clip, Movement movement); // again and again, from where the part that the finger takes now is
    void followPart(); // while the user's finger moves that: the rest of the movement begins there
    void beginAnew(); // if it begins elsewhere now
    void onFrame();
    QList<const Node *> parts() const { return m_hints.keys(); } // that have hints

private:
    Hint *addHint(Node *of);
    float beginning() const;
    float joining() const;
    void showAllThatMoves();
    void hideIfSeenWithHolder(const Mover *part);
    void moveHint(Hint &hint) const;
    void movePieces(const Hint &hint) const;
    void moveFinger();
    QVector3D fingerPlace() const;
    bool laysDown() const; // a part that comes off
    bool isPressedOnly() const;
    QVector3D fingerMissesBy(const Node *part) const;

    // --- the clip ---
    bool isInClip(const Node *part) const { return m_clip.tracks.contains(part->objectName()); }
    Pose inClip(const Node *part, float time) const { return m_clip.at(part->objectName(), time); }
    QVector3D fingerInClip(float time) const { return inClip(m_finger->of, time).position; }
    float distanceInClip(const Mover *part, const Node *on = nullptr) const;
    float timeInClip() const { return std::clamp(m_time, m_begin, m_movement->to); }
    // --- laid over the scene: `clipFor(part) * place` is where that place of the clip then is ---
    Pose clipFor(const Node *part) const;
    Pose clipUnder(const Hint &hint) const { return hint.worldPose() * inClip(hint.of, timeInClip()).inverse(); } // for what goes with it
    Pose inScene(const Node *part, float time) const { return clipFor(part) * inClip(part, time); }

    bool isShown(const Node *part) const { return m_hints.contains(part) && m_hints[part]->visible; }
    const Node *shownWith(const Node *node) const;

    const GameController *m_game = nullptr;
    Hint *m_finger = nullptr;
    QMap<const Node *, Hint *> m_hints; // by what they show
    AnimationClip m_clip;
    std::optional<Movement> m_movement; // that is shown, if any
    float m_begin = 0; // s, in the clip: from there on it is shown
    float m_joins = 0; // s, in the clip: by then a hint that starts elsewhere is on the clip's path
    float m_time = 0; // s, in the clip; the hints rest for a while before the movement and after it
};
