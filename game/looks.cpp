#include "looks.h"
#include "engine/shape.h"

SCENE_TYPE(Passage)
SCENE_TYPE(SeeThrough)

// The part reaches into the box: the point of the box that is nearest to the part's middle lies within the part.
static bool reachesInto(const Box &box, const Detail *part)
{
    const BodyShape &shape = part->scene->physics.bodyShape(part);
    const QVector3D nearest = box.nearest(part->worldPose() * shape.centre);
    const QVector3D away = part->worldPose().inverse() * nearest - shape.centre;
    const QVector3D half = shape.size / 2;
    return std::abs(away.x()) <= half.x() && std::abs(away.y()) <= half.y() && std::abs(away.z()) <= half.z();
}

bool Passage::isPassed() const
{
    // a lever that a finger turns in its place is not carried past anything
    const auto isCarriedPast = [this](const Detail *part) {
        return qobject_cast<const DetailDetachable *>(part) && !hangsOn()->isWithin(part) && reachesInto(*this, part);
    };
    return when() && std::ranges::any_of(game->inHand(), isCarriedPast);
}

// A shape, or a Node without an id, turns to glass with what it lies in.
static bool followsHolder(const Node *node)
{
    if (!node->hangsOn() || node->isAmmunition() || qobject_cast<const Mover *>(node)) return false;
    return node->objectName().isEmpty() || qobject_cast<const Shape *>(node);
}

void Looks::read(const Scene &scene, const QList<const StepTable *> &tables)
{
    m_scene = &scene;
    m_passages = scene.all<Passage>();
    for (const SeeThrough *rule : scene.root->findChildren<SeeThrough *>()) {
        m_rows.push_back({rule, Node::Glass, nodesListed(rule->glass)});
        m_rows.push_back({rule, Node::Edges, nodesListed(rule->edges)});
    }
    QList<Node *> named;
    for (const Row &row : m_rows) named += row.nodes;
    for (const StepTable *table : tables)
        for (const StepRow &row : table->rows) named += row.through;
    for (Node *node : scene.nodes)
        if (followsHolder(node) && !named.contains(node)) m_followers += node;
}

// The cover hides something that this step still has to do. One that already lies on the table hides nothing.
static bool isInTheWay(const Node *cover, const StepRow &row)
{
    return std::ranges::any_of(row.toBeDone(), [cover](const Requirement &each) {
        if (each.isMet()) return false;
        const auto *part = qobject_cast<const DetailDetachable *>(each.part);
        const bool willBeFitted = part && part->isOff();
        return Detail::areTogether(willBeFitted ? part->holder() : each.part, cover);
    });
}

void Looks::update(const QList<const StepRow *> &dueSteps)
{
    for (Node *node : m_scene->nodes) node->shownAs = Node::Solid;
    m_reachedThrough.clear();
    if (level == AllSolid) return;
    for (const Row &row : m_rows) {
        if (row.rule->level > level || !row.rule->when()) continue;
        for (Node *node : row.nodes) node->shownAs = row.as;
        if (row.rule->level == 0) m_reachedThrough += row.nodes;
    }
    for (const StepRow *step : dueSteps)
        for (Node *cover : step->through) {
            if (!isInTheWay(cover, *step)) continue;
            cover->shownAs = Node::Edges;
            m_reachedThrough += cover;
        }
    for (const Passage *passage : std::as_const(m_passages))
        if (passage->isPassed()) passage->hangsOn()->shownAs = std::max(passage->hangsOn()->shownAs, Node::Glass);
    for (Node *node : std::as_const(m_followers)) node->shownAs = std::max(node->shownAs, node->hangsOn()->shownAs);
}

// A part that sits on the glass is not glass itself.
bool Looks::isReachedThrough(const Node *node) const
{
    for (; node; node = node->hangsOn()) {
        if (m_reachedThrough.contains(node)) return true;
        if (qobject_cast<const Mover *>(node)) return false;
    }
    return false;
}
