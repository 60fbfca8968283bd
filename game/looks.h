// The one place that decides how each node looks: solid, or glass because of the level that the user has chosen, a condition of the scene,
// the step that comes next, or a part that a finger moves past behind it.
#pragma once
#include "core/game.h"
#include "steps.h"

// A volume on a part: while a finger moves another part through it, the part that it hangs on is glass.
class Passage : public Box {
    Q_OBJECT
    SCENE_NEIGHBOUR(Game *, game)
    SCENE_WHEN(when, true)
    Q_PROPERTY(bool passed READ isPassed)
public:
    bool isPassed() const;
};

// What is glass, and when. A scene writes it inside its controller: `SeeThrough { level: 1; glass: [receiver, cover]; edges: [barrel] }`.
// Where several hold for a node, the last one does.
class SeeThrough : public QObject {
    Q_OBJECT
    SCENE_WHEN(when, true)
    // the user's see-through level from which on this is so: 1 or 2. 0: always, whatever level the user has chosen, and fingers then reach
    // through what is glass
    SCENE_OPTION(int, level, 0)
    SCENE_WITHIN(level, 0, 2)
    SCENE_OPTION(QQmlScriptString, glass, {})
    SCENE_OPTION(QQmlScriptString, edges, {}) // clearer: little more than their edges is seen
};

class Looks {
public:
    void read(const Scene &scene, const QList<const StepTable *> &tables); // the rules, and what they name
    void update(const QList<const StepRow *> &dueSteps);
    bool isReachedThrough(const Node *node) const; // fingers take what lies behind it

    int level = 0; // of see-through, as the user has chosen: 0, 1 or 2
    static constexpr int AllSolid = -1; // for photographs: even where a step shows glass
private:
    struct Row {
        const SeeThrough *rule;
        Node::Transparency as;
        QList<Node *> nodes;
    };
    std::vector<Row> m_rows;
    const Scene *m_scene = nullptr;
    QList<Passage *> m_passages;
    QList<Node *> m_reachedThrough; // fingers now take what lies behind these
    QList<Node *> m_followers; // shapes, and Nodes without an id, that no rule names: they look as what they lie in
};
