#include "chambers.h"
#include "core/guicontroller.h"

SCENE_TYPE(Chambers)

// --- a round ---

ChamberRound::ChamberRound(Chambers &chambers, int number) : m_chambers(chambers)
{
    setParent(chambers.scene->root);
    setObjectName(QString("%1%2").arg(chambers.count == 1 ? chambers.objectName() : "round").arg(number));
    chambers.scene->add(this);
    mass = 0.02f;
    fittedTo = &chambers; // the axes of the Chambers are as in the plan, even while the cylinder is carried
    hangOn(scene->root);
    m_round = scene->create<Round>(chambers.game->round, this);
    length = scene->physics.bodyShape(m_round).size.x();
    m_round->lendTo(this);
    if (chambers.gateAt >= 0) { // little of it is seen through an open gate: fingers also take it right behind its base
        const QVector3D back(0.1f, 0, 0);
        Shape::Triangles cross; // found from all sides
        for (const QVector3D to : {QVector3D(0, 0.07f, 0), QVector3D(0, 0, 0.07f)})
            cross.insert(cross.end(), {{-to}, {to}, {to + back}, {-to}, {to + back}, {back - to}});
        scene->physics.addMesh(this, this, cross);
    }
    setUp();
}

bool ChamberRound::isLocked() const { return isIn() && !m_chambers.isOpen(chamber); }

void ChamberRound::show(bool fired)
{
    visible = true;
    isFired = fired;
    m_round->show(fired);
    soundFallDown = fired ? "audioFallDownShell" : "audioFallDownBullet";
}

const Way *ChamberRound::way() const { return m_chambers.wayOf(chamber); }

float ChamberRound::out() const { return shareOn(way()); }

void ChamberRound::goInto(int into, const QString &sound)
{
    chamber = into;
    enter(On, sound);
}

void ChamberRound::load(int into)
{
    dropFinger();
    goInto(into);
    putAt(way(), {});
    glidesSince = -1; // placed without a visible movement
    show(false);
}

void ChamberRound::layOnTable()
{
    dropFinger();
    fallFrom({tablePose().position, game->rootDetail->worldRotation()}); // parallel to the weapon, even while the barrels hang open
    show(false);
}

void ChamberRound::push(float to)
{
    const float free = isFired ? 0.81f : 0.86f; // an empty case is shorter; a whole round tips out under its own weight
    if (!isIn() || to <= out()) return;
    setShareOn(way(), to);
    if (to > free) leave();
}

void ChamberRound::leave()
{
    const QVector3D outward = way()->span().normalized();
    game->trace(QString("  %1 comes out of chamber %2").arg(isFired ? "case" : "whole round").arg(chamber));
    enter(Off, "soundBulletOut");
    if (!held) m_body->push(outward * (isFired ? m_chambers.dropsFired : m_chambers.dropsLive) * game->tempo.ofPhysics);
}

void ChamberRound::flyOff()
{
    const QVector3D outward = m_chambers.wayOf(0)->span().normalized();
    m_body->push(outward * (isFired ? 4 : 2) * game->tempo.ofPhysics); // a whole round is heavier
}

void ChamberRound::onMove()
{
    if (!isIn()) return held ? beCarried(QVector3D()) : void();
    if (held) slideWithFinger(QVector3D(), way());
    else if (out() < 0.05f) putAt(way(), {});
}

void ChamberRound::onCheckState()
{
    if (isIn() && isAtEnd(way()) && drawnAlong(way()) > 0) leave();
    const int below = chamberBelow();
    if (!isFree(below) || drawnAlong(m_chambers.wayOf(below)) >= 0) return;
    goInto(below, "soundBulletIn");
    setLocalAngles({});
    setShareOn(way(), 0.99f);
}

// A round that is let go over a chamber goes right in.
void ChamberRound::onTouchUp()
{
    const int below = chamberBelow();
    if (isFree(below)) goInto(below, "soundBulletIn");
    else if (below != -1 && m_chambers.isOpen(below)) game->gui->tell(Texts::ChamberNotEmpty);
    else if (below != -1 && m_chambers.gateAt >= 0) game->gui->tell(Texts::NoChamberAtGate);
    if (isTakenLoose() && isIn()) putAt(way(), {});
    DetailDetachable::onTouchUp();
}

bool ChamberRound::isFree(int chamber) const { return chamber != -1 && m_chambers.isOpen(chamber) && !m_chambers.roundIn(chamber); }

// The chamber over which the round is held, or -1. Of several a free one, then an open one, then the nearest.
int ChamberRound::chamberBelow() const
{
    int found = -1;
    if (isIn() || !held || !game->isFiring()) return found;
    const auto rank = [this](int i) {
        return std::tuple(!isFree(i), !m_chambers.isOpen(i), (m_chambers.mouthOf(i)->worldPosition() - worldPosition()).length());
    };
    for (int i = 0; i < m_chambers.count; ++i) {
        const QVector3D bottom = m_chambers.wayOf(i)->worldPosition(), mouth = m_chambers.mouthOf(i)->worldPosition();
        if (!findsSeat(mouth, m_chambers.seatRadius) && !findsSeat(bottom, m_chambers.seatRadius)) continue;
        if (found == -1 || rank(i) < rank(found)) found = i;
    }
    return found;
}

// --- all of them ---

void Chambers::setUp()
{
    Fireable::setUp();
    for (int i = 0; i < count; ++i) {
        auto *way = new Way(scene->root); // the Chambers themselves are still to be moved to their place
        way->hangOn(this);
        way->setLocalAngles({}); // parallel to the axis, even if the scene lays the cylinder down at an angle
        way->setLocalPosition(fromAxis(i));
        way->end = new Node(way);
        way->end->hangOn(way);
        way->end->setLocalPosition({travel, 0, 0});
        m_ways.push_back(way);
        if (!bore) continue;
        m_bores.push_back(scene->create<Node>(bore, way));
        m_bores.back()->hangOn(this);
    }
}

QVector3D Chambers::fromAxis(int chamber) const
{
    const float turn = 2 * float(M_PI) * float(chamber) / float(count); // in the order in which they turn to the top, from the left
    return {0, radius * std::sin(turn), radius * std::cos(turn)};
}

// For the first game, when the cylinder is in its place: first those of the chambers, then the spare ones, then those that are carried.
void Chambers::makeRounds()
{
    for (int i = 0; i < count + spares + carried; ++i) {
        m_rounds.push_back(new ChamberRound(*this, i + 1));
        m_rounds.back()->tableAt = sparesAt + sparesStep * float(placeInRow(i));
    }
}

// On the table they lie in a row. It begins with the spare ones; what comes out of the chambers whole lies before them.
int Chambers::placeInRow(int round) const { return round < count && !firingEmpty.contains(round) ? -round - 1 : round % count; }

void Chambers::begin()
{
    if (m_rounds.empty()) makeRounds();
    m_passed = false;
    const bool fires = game->isFiring();
    for (int i = 0; i < int(m_rounds.size()); ++i) {
        ChamberRound *round = m_rounds[size_t(i)];
        const bool isLoaded = i < count && (fires ? !firingEmpty.contains(i) : game->isDetaching() && startsLoaded.contains(i)),
                   isOnTable = fires && i >= count && i < count + spares;
        round->layOnTable();
        if (isLoaded) round->load(i);
        else if (!isOnTable) round->vanish();
        if (fires && i < count && !isLoaded) round->isFired = true; // becomes a whole round later
    }
}

int Chambers::state() const
{
    if (std::ranges::any_of(m_rounds, [](const ChamberRound *round) { return round->isIn() && !round->isFitted(); })) return Moving;
    return std::ranges::any_of(m_rounds, &ChamberRound::isIn) ? Loaded : Empty;
}

ChamberRound *Chambers::roundIn(int chamber) const
{
    const auto found =
        std::ranges::find_if(m_rounds, [chamber](const ChamberRound *round) { return round->isIn() && round->chamber == chamber; });
    return found == m_rounds.end() ? nullptr : *found;
}

QList<ChamberRound *> Chambers::looseRounds() const
{
    QList<ChamberRound *> live;
    for (ChamberRound *round : m_rounds)
        if (!round->isIn() && round->visible && !round->isFired) live += round;
    return live;
}

// --- where they stand ---

float Chambers::angle(int chamber) const
{
    const QVector3D at = game->rootDetail->worldRotation().conjugated().rotatedVector(wayOf(chamber)->worldPosition() - worldPosition());
    return qRadiansToDegrees(std::atan2(-at.y(), at.z()));
}

static float angleBetween(float a, float b) { return std::abs(std::remainder(a - b, 360.0f)); }

bool Chambers::isOpen(int chamber) const
{
    return !coveredBy && passWhen() && (gateAt < 0 || angleBetween(angle(chamber), gateAt) < gateWidth());
}

int Chambers::chamberAt(float degrees, float within) const
{
    int next = 0;
    for (int i = 1; i < count; ++i)
        if (angleBetween(angle(i), degrees) < angleBetween(angle(next), degrees)) next = i;
    return angleBetween(angle(next), degrees) < within ? next : -1;
}

// --- firing, filling and ejecting ---

void Chambers::strike() { fire(chamberAt(barrelAt, count == 1 ? 360 : 0.3f * 360 / float(count)), bullet); }

void Chambers::fire(int chamber, Projectile *bullet)
{
    ChamberRound *round = roundIn(chamber);
    if (!inLineWhen() || !round || !round->isFitted() || round->isFired) return;
    round->show(true);
    shoot(bullet);
}

void Chambers::shoot(Projectile *bullet)
{
    bullet->fire(muzzleSpeed, [this] {
        if (!throwsBack) game->weaponHolder->recoil();
    });
    if (throwsBack) throwsBack->onShot(); // that recoils, too
}

bool Chambers::fill()
{
    if (std::ranges::count_if(m_rounds, &ChamberRound::isLive) == count) return false;
    for (ChamberRound *round : m_rounds)
        if (round->isIn()) round->load(round->chamber);
    for (const bool fired : {false, true})
        for (ChamberRound *round : m_rounds)
            for (int chamber = 0; chamber < count && !round->isIn() && round->isFired == fired; ++chamber)
                if (!roundIn(chamber)) round->load(chamber);
    return true;
}

void Chambers::loadCarried(int chamber, bool fired)
{
    const auto carried = std::ranges::find_if(m_rounds, [](const ChamberRound *round) { return !round->isIn() && !round->visible; });
    if (carried == m_rounds.end() || roundIn(chamber)) return;
    (*carried)->load(chamber);
    (*carried)->show(fired);
}

// Turns cases that lie loose into whole rounds.
void Chambers::renewCases()
{
    auto live = looseRounds().size();
    renewed = false;
    if (std::ranges::count(m_rounds, true, &ChamberRound::isFired) < renewsFrom) return;
    for (ChamberRound *round : m_rounds) {
        if ((live >= count + carried && !renewsAll) || !round->isFired || round->isIn()) continue;
        round->layOnTable();
        ++live;
        renewed = true;
    }
    if (renewed) audio->play("soundRespawn");
}

float Chambers::reached(const Node *tip, int chamber) const
{
    const Way *out = wayOf(chamber);
    return QVector3D::dotProduct(tip->worldPosition() - out->worldPosition(), out->span().normalized()) / travel;
}

// Whether the ejector rod is in line with this chamber. A rod that is not in use rests in the cylinder's axis.
bool Chambers::standsBefore(const Node *tip, int chamber) const
{
    const Way *out = wayOf(chamber);
    return QVector3D::crossProduct(tip->worldPosition() - out->worldPosition(), out->span().normalized()).length() < 0.5f * radius;
}

// Ejector rod and extractor push them out, the breech back in.
void Chambers::pushRounds()
{
    // not from the table
    const auto reaches = [this](const Node *ejector) { return ejector && Detail::areTogether(ejector, this); };
    const float room = breechOpen.isGiven() ? breechOpen.value() / 0.3f : 1; // the breech touches the rounds in the last third of its way
    for (int i = 0; i < count; ++i) {
        ChamberRound *round = roundIn(i);
        if (!round) continue;
        if (reaches(star)) round->push(reached(star, i));
        if (reaches(rod) && isOpen(i) && standsBefore(rod, i)) // into an empty case it goes up to its base
            round->push(reached(rod, i) + (round->isFired ? 0.02f : round->length) / travel);
        if (round->isIn() && round->out() > room) round->setShareOn(wayOf(i), std::max(0.0f, room));
    }
}

void Chambers::onUpdate()
{
    pushRounds();
    for (ChamberRound *round : m_rounds) round->onUpdate();
    if (!std::exchange(m_rodStopped, rodStopsWhen()) && m_rodStopped && game->isFiring()) game->gui->tell(Texts::NoChamberAtGate);
    const bool was = std::exchange(m_passed, renewsWhen.isGiven() ? renewsWhen() : passWhen());
    if (m_passed != was && (m_passed || !renewsWhen.isGiven()) && game->isFiring()) renewCases();
}

void Chambers::onTick()
{
    for (ChamberRound *round : m_rounds) round->isTakeableNow = !round->isLocked();
    for (Node *each : m_bores) each->visible = hangsOn()->shownAs == Solid;
}
