#include "movingparts.h"
#include "engine/report.h"
#include "engine/footprint.h"
#include "engine/visiblebounds.h"

void MovingParts::setUp(const Scene &scene)
{
    m_scene = &scene;
    for (Node *node : QList(scene.nodes)) { // as the parts start, they add nodes
        auto *mover = qobject_cast<Mover *>(node);
        if (!mover) continue;
        if (mover->belongsToPart()) m_pieces += mover; // also the rounds in a magazine, from some of which fingers can take one
        else all += mover;
        if (auto *part = qobject_cast<Detail *>(mover); part && !part->belongsToPart()) details += part;
        mover->setUp();
    }
    detachables = scene.all<DetailDetachable>();
}

// Every part takes its place in the assembled weapon. What stands inside another part is built by that one.
void MovingParts::build(RootDetail *weapon, Node *holder)
{
    for (Mover *part : all) {
        if (qobject_cast<Mover *>(part->parent())) continue;
        if (auto *detachable = qobject_cast<DetailDetachable *>(part)) part->build(weapon, detachable->fittedTo);
        else part->build(weapon, part == weapon ? holder : weapon);
    }
    for (Mover *piece : m_pieces)
        if (piece->parent() == m_scene->root) piece->build(weapon, weapon);
        else if (!qobject_cast<Mover *>(piece->parent())) report(piece, "it must stand in its part itself, not in a Node of it");
    for (const Way *way : m_scene->all<Way>())
        if (!way->end) report(way, "it is in no part");
    for (const DetailDetachable *part : std::as_const(detachables))
        if (part->isBeyondTable(part->tablePose() * part->middle())) report(part, "its tableAt lies beyond the table");
}

void MovingParts::begin()
{
    // First all go into the assembled weapon: how a part then lies on the table depends on how that lies in the weapon which carries it.
    for (Mover *mover : all) mover->resetInPlace();
    for (Mover *piece : m_pieces) piece->resetInPlace();
    for (Mover *mover : all) mover->begin();
    for (Mover *piece : m_pieces) { // which follow the parts, and so look again where these are
        piece->resetInPlace();
        piece->begin();
        piece->update();
    }
    for (Mover *mover : all) mover->onAllBegun();
}

void MovingParts::update()
{
    for (Mover *mover : all) mover->update();
    for (Detail *part : details) // a safety on a slide, for example: drawing it draws the slide
        if (part->held && part->handsFingerOn() && !part->handsTo->held) part->handFingerTo(part->handsTo);
    for (Mover *piece : m_pieces) piece->update();
}

// --- on the table ---

// Once all has settled, loose parts go aside if the weapon has been turned over or swung open onto them.
void MovingParts::clearTable(bool isTouched)
{
    constexpr float Settles = 0.5f; // s
    for (DetailDetachable *part : detachables) part->comeBack();
    if (isTouched) m_clearsAt = m_scene->time() + Settles;
    if (m_scene->time() < m_clearsAt) return;
    m_clearsAt = INFINITY;
    const auto isLoose = [](const Node *shape) { return Detail::looseOwnerOf(shape) != nullptr; };
    const auto isOnWeapon = [&](const Node *shape) { return Detail::ownerOf(shape) && !isLoose(shape); };
    const Footprint weapon(*m_scene, isOnWeapon);
    if (!Footprint(*m_scene, isLoose).meets(weapon)) return; // as nearly always: spares the outline of each part
    for (DetailDetachable *part : detachables)
        if (Footprint(*m_scene, shapesOn(part)).meets(weapon)) part->goAside();
}

// A part that a finger carries stays under it.
void MovingParts::turnOver(RootDetail *weapon)
{
    const auto isCarried = [](const DetailDetachable *part) { return part->held && part->isLoose(); };
    for (DetailDetachable *part : detachables)
        if (isCarried(part)) part->hangOn(m_scene->root);
    weapon->turnOver();
    m_clearsAt = m_scene->time();
}
