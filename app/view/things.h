// What a scene shows, as things to paint: shapes that always move together are one thing.
#pragma once
#include "engine/scene.h"
#include "motion.h"
#include "picture.h"

class Hint;

class Things {
public:
    void show(const Scene *scene); // or none
    void takeInNew(); // rounds and cases are created during the game
    std::vector<Thing> now() const; // between two ticks
    Motion motion;

private:
    struct Group { // of shapes
        const Node *node = nullptr; // the node that they are drawn on
        QList<Shape *> shapes{};
        std::shared_ptr<const Mesh> mesh{};
    };
    static void group(const Node *node, std::vector<Group> &groups);
    void buildMeshes(std::vector<Group> &groups);
    QMatrix4x4 placeOf(const Group &group) const;
    void addHints(std::vector<Thing> &things) const;

    const Scene *m_scene = nullptr;
    qsizetype m_known = 0; // number of the scene's nodes that were taken in
    std::vector<Group> m_groups;
    std::vector<const Hint *> m_hints;
    QHash<QByteArray, std::weak_ptr<const Mesh>> m_meshes; // also of earlier scenes
};
