#include "chambers.h"
#include "core/game.h"

ChamberRound::ChamberRound(Chambers &chambers, int number) : m_chambers(chambers)
{
    setParent(chambers.scene->root);
    setObjectName(QString("round%1").arg(number));
    chambers.scene->add(this);
    mass = 0.02f;
    handAngles = {};
    m_stage = Off;
    fittedTo = &chambers; // the axes of the Chambers are as in the plan, even while the cylinder is carried
    hangOn(scene->root);
    m_round = scene->create<Round>(chambers.game->round, this);
    length = scene->physics.bodyShape(m_round).size.x();
    m_round->lendTo(this);
    setUp();
    if (chambers.gateAt < 0) return;
    Rod behind; // little of it is seen through an open gate: fingers also take it right behind its base
    behind.from = 0;
    behind.to = 0.1f;
    behind.radius = 0.07f;
    scene->physics.addMesh(this, this, behind.triangles());
}

bool ChamberRound::isLocked() const { return isIn() && !m_chambers.isOpen(chamber); }

const Way *ChamberRound::way() const { return m_chambers.wayOf(chamber); }

void ChamberRound::goInto(int into, const QString &sound)
{
    chamber = into;
    enter(On, sound);
}

void ChamberRound::load(int into, bool fired)
{
    layOnTable(); // out of a finger, or another chamber
    goInto(into);
    putAt(way(), {});
    glidesSince = -1; // placed without a visible movement
    show(fired);
}

void ChamberRound::layOnTable()
{
    fallFrom({tablePose().position, game->rootDetail->worldRotation()}); // parallel to the weapon, even while the barrels hang open
    show(false);
}

void ChamberRound::hide(bool fired)
{
    layOnTable();
    show(fired);
    vanish();
}

void ChamberRound::push(float to)
{
    const float free = isFired() ? 0.81f : 0.86f; // an empty case is shorter; a whole round tips out under its own weight
    if (!isIn() || to <= out()) return;
    putOnWay(to, way());
    if (to > free) leave();
}

void ChamberRound::leave()
{
    const QVector3D outward = way()->span().normalized();
    game->trace(QString("  %1 comes out of chamber %2").arg(isFired() ? "case" : "whole round").arg(chamber));
    enter(Off, "soundBulletOut");
    if (!held) m_body->push(outward * (isFired() ? m_chambers.dropsFired : m_chambers.dropsLive) * game->tempo.ofPhysics);
}

void ChamberRound::onMove()
{
    if (held && isIn()) putOnWay(worldPosition() + finger.drawn, way());
    else if (held) beCarried();
    else if (isIn() && out() < 0.05f) putAt(way(), {});
}

void ChamberRound::onCheckState()
{
    if (isIn() && isAt(way()->end) && finger.drawnAlong(way()) > 0) leave();
    const int below = chamberBelow();
    if (!m_chambers.isFree(below) || finger.drawnAlong(m_chambers.wayOf(below)) >= 0) return; // not pushed in
    goInto(below, "soundBulletIn");
    setLocalAngles({});
    putOnWay(0.99f, way());
}

// A round that is let go over a chamber goes right in.
void ChamberRound::onLetGo()
{
    const int below = chamberBelow();
    if (m_chambers.isFree(below)) goInto(below, "soundBulletIn");
    else if (below != -1 && m_chambers.isOpen(below)) game->tell(Texts::ChamberNotEmpty);
    else if (below != -1 && m_chambers.gateAt >= 0) game->tell(Texts::NoChamberAtGate);
    if (finger.tookLoose && isIn()) putAt(way(), {});
    DetailDetachable::onLetGo();
}

// The chamber over which the round is held, or -1. Of several a free one, then an open one, then the nearest.
int ChamberRound::chamberBelow() const
{
    int found = -1;
    if (isIn() || !held || !game->isFiring()) return found;
    const auto rank = [this](int i) { // the least is the best
        const float away = (m_chambers.mouthOf(i)->worldPosition() - worldPosition()).length();
        return std::tuple(!m_chambers.isFree(i), !m_chambers.isOpen(i), away);
    };
    for (int i = 0; i < m_chambers.count; ++i) {
        const QVector3D bottom = m_chambers.wayOf(i)->worldPosition(), mouth = m_chambers.mouthOf(i)->worldPosition();
        if (!findsSeat(mouth, m_chambers.seatRadius) && !findsSeat(bottom, m_chambers.seatRadius)) continue;
        if (found == -1 || rank(i) < rank(found)) found = i;
    }
    return found;
}
