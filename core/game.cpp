#include "game.h"
#include "engine/footprint.h"
#include "engine/report.h"
#include "engine/visiblebounds.h"

SCENE_TYPE(Game)

// --- the scene opens ---

void Game::onRead()
{
    if (!round) round = scene->root->property("round").value<QQmlComponent *>();
}

void Game::onSceneStart()
{
    if (!weaponHolder) weaponHolder = scene->root;
    findParts();
    buildWeapon();
}

void Game::findParts()
{
    for (Mover *mover : scene->all<Mover>()) { // what a part adds in its setUp() is for that part to move
        if (mover->belongsToPart()) m_pieces += mover; // also the rounds in a magazine
        else m_parts.all += mover;
        if (auto *part = qobject_cast<Detail *>(mover); part && !part->belongsToPart()) m_parts.details += part;
        mover->setUp();
    }
    m_parts.detachables = scene->all<DetailDetachable>();
}

// Every part takes its place in the assembled weapon. What stands inside another part is built by that one.
void Game::buildWeapon()
{
    for (Mover *part : parts.all) {
        if (qobject_cast<Mover *>(part->parent())) continue;
        if (const auto *detachable = qobject_cast<DetailDetachable *>(part)) part->build(rootDetail, detachable->fittedTo);
        else part->build(rootDetail, part == rootDetail ? weaponHolder : rootDetail);
    }
    for (Mover *piece : std::as_const(m_pieces))
        if (piece->parent() == scene->root) piece->build(rootDetail, rootDetail);
        else if (!qobject_cast<Mover *>(piece->parent())) report(piece, "it must stand in its part itself, not in a Node of it");
    for (const Way *way : scene->all<Way>())
        if (!way->end) report(way, "it is in no part");
    for (const DetailDetachable *part : parts.detachables)
        if (!part->tableAt.isNull() && part->isBeyondTable(part->tablePose() * part->middle()))
            report(part, "its tableAt lies beyond the table");
}

// --- a game ---

void Game::begin(GameMode mode)
{
    dropFingers(); // that still hold parts as the last game is replayed
    scene->dropCalls(); // of the last game
    m_gameMode = mode;
    m_isSecondHalf = false;
    emit begins();
    // First all go into the assembled weapon: how a part then lies on the table depends on how that lies in the weapon which carries it.
    for (Mover *mover : parts.all) mover->resetInPlace();
    for (Mover *piece : std::as_const(m_pieces)) piece->resetInPlace();
    for (Mover *mover : parts.all) mover->begin();
    for (Mover *piece : std::as_const(m_pieces)) { // which follow the parts, and so look again where these are
        piece->resetInPlace();
        piece->begin();
        piece->update();
    }
    for (Mover *mover : parts.all) mover->onAllBegun();
}

void Game::dropFingers()
{
    for (Detail *part : QList(m_inHand)) part->dropFinger();
}

void Game::onTick()
{
    constexpr float Settles = 0.5f; // s after a finger has moved something
    for (m_pass = 0; m_pass < PassesPerTick; ++m_pass) {
        updateParts();
        onPass();
    }
    m_pass = 0;
    for (DetailDetachable *part : parts.detachables) part->comeBack();
    if (!m_inHand.isEmpty()) clearTableAfter(Settles);
}

void Game::updateParts()
{
    for (Mover *mover : parts.all) mover->update();
    for (Detail *part : parts.details) // a safety on a slide, for example: drawing it draws the slide
        if (part->held && part->handsFingerOn() && !part->handsTo->held) part->handFingerTo(part->handsTo);
    for (Mover *piece : std::as_const(m_pieces)) piece->update();
}

// --- on the table ---

// A part that a finger carries stays under it.
void Game::turnOver()
{
    for (Detail *part : std::as_const(m_inHand))
        if (part->isLoose()) part->hangOn(scene->root);
    rootDetail->turnOver();
    clearTableAfter(0);
}

// Then loose parts go aside if the weapon has been turned over or swung open onto them.
void Game::clearTableAfter(float seconds)
{
    scene->callLater(this, "clearTable", seconds, [this] {
        const auto isLoose = [](const Node *shape) { return Detail::looseOwnerOf(shape) != nullptr; };
        const auto isOnWeapon = [&](const Node *shape) { return Detail::ownerOf(shape) && !isLoose(shape); };
        const Footprint weapon(*scene, isOnWeapon);
        if (!Footprint(*scene, isLoose).meets(weapon)) return; // as nearly always: spares the outline of each part
        for (DetailDetachable *part : parts.detachables)
            if (Footprint(*scene, shapesOn(part)).meets(weapon)) part->goAside();
    });
}
