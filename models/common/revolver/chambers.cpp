/*
 * Tracks which round sits in which chamber, and moves rounds as rods, stars and the breech act on
 * them. A chamber is just a number: it picks a way in m_ways, while the round itself holds the
 * number of its chamber, so roundIn() has to search m_rounds. setUp() makes the rounds, and
 * begin() places them for the kind of game. After that onMove() pushes, updates and renews them,
 * and a shot runs from strike() through fire() to shoot().
 */
#include "chambers.h"
#include "core/game.h"

SCENE_TYPE(Chambers)
SCENE_TYPE(Barrel)

void Chambers::onRead()
{
    Fireable::onRead();
    for (int i = 0; i < count; ++i)
        m_ways.push_back(addWay(localPose() * fromAxis(i), localPose() * (fromAxis(i) + QVector3D(travel, 0, 0))));
}

void Chambers::setUp()
{
    Fireable::setUp();
    const int spares = sparesAt.isNull() ? 0 : count;
    // begin() tells the groups apart by index alone, so this order must stay. With 6 chambers,
    // spares and 6 carried, 0-5 belong to chambers, 6-11 are spares and 12-17 are carried.
    for (int i = 0; i < count + spares + carried; ++i) m_rounds.push_back(new ChamberRound(*this, i + 1));
}

void Chambers::onBuilt()
{
    for (Way *way : m_ways)
        if (bore) m_bores.push_back(scene->create<Node>(bore, way));
}

QVector3D Chambers::fromAxis(int chamber) const
{
    // With 6 chambers, chamber 1 is at 60 degrees: y is 0.87 and z 0.5 of the radius.
    const float turn = 2 * float(M_PI) * float(chamber) / float(count); // in the order in which they turn to the top, from the left
    return {0, radius * std::sin(turn), radius * std::cos(turn)};
}

// On the table they lie in a row: the spare ones at 0, 1 and so on, what comes out of the chambers whole at -1, -2 and so on.
int Chambers::placeInRow(int round) const { return round < count && !firingEmpty.contains(round) ? -round - 1 : round % count; }

void Chambers::begin()
{
    m_couldRenew = false;
    for (int i = 0; i < int(m_rounds.size()); ++i) {
        ChamberRound *round = m_rounds[size_t(i)];
        round->tableAt = sparesAt + sparesStep * float(placeInRow(i));
        const bool isOfChamber = i < count, isCarried = i >= int(m_rounds.size()) - carried;
        const bool startsIn = game->isFiring() ? !firingEmpty.contains(i) : game->isDetaching() && startsLoaded.contains(i);
        if (isOfChamber && startsIn) round->load(i);
        else if (isOfChamber) round->hide(true); // as a case, which comes back as a whole round on the table
        else if (isCarried || !game->isFiring()) round->hide();
        else round->layOnTable();
    }
}

int Chambers::state() const
{
    // One round on its way outweighs all that are in. Fired cases count as Loaded, too.
    if (std::ranges::any_of(m_rounds, &ChamberRound::isBetween)) return Moving;
    return std::ranges::any_of(m_rounds, &ChamberRound::isIn) ? Loaded : Empty;
}

ChamberRound *Chambers::roundIn(int chamber) const
{
    for (ChamberRound *round : m_rounds)
        if (round->isIn() && round->chamber == chamber) return round;
    return nullptr;
}

QList<ChamberRound *> Chambers::looseRounds() const
{
    QList<ChamberRound *> live;
    for (ChamberRound *round : m_rounds)
        if (!round->isIn() && round->visible && !round->isFired()) live += round;
    return live;
}

// --- where they stand ---

float Chambers::angle(int chamber) const
{
    // Undoing the root detail's rotation gives an angle relative to the weapon, however it is
    // held.
    const QVector3D at = game->rootDetail->worldRotation().conjugated().rotatedVector(wayOf(chamber)->worldPosition() - worldPosition());
    return qRadiansToDegrees(std::atan2(-at.y(), at.z()));
}

// The remainder lies within -180 .. 180, so 350 and 10 degrees are 20 apart, not 340.
static float angleBetween(float a, float b) { return std::abs(std::remainder(a - b, 360.0f)); }

bool Chambers::isOpen(int chamber) const
{
    return !coveredWhen() && passWhen() && (gateAt < 0 || angleBetween(angle(chamber), gateAt) < gateWidth());
}

int Chambers::chamberAt(float degrees, float within) const
{
    int next = 0;
    for (int i = 1; i < count; ++i)
        if (angleBetween(angle(i), degrees) < angleBetween(angle(next), degrees)) next = i;
    // The nearest may still be too far off: halfway between two of 6 chambers it is 30 degrees
    // away, but the firing pin accepts less than 18.
    return angleBetween(angle(next), degrees) < within ? next : -1;
}

// --- firing, filling and ejecting ---

void Chambers::strike() { fire(chamberUnderPin(), bullet); }

void Chambers::fire(int chamber, Projectile *bullet)
{
    ChamberRound *round = roundIn(chamber);
    // A case stays in its chamber after the shot, so isFired() keeps it from firing again.
    if (!inLineWhen() || !round || !round->isFitted() || round->isFired()) return;
    round->show(true);
    shoot(bullet);
}

Texts::TextLine Chambers::whyNoShotFrom(int chamber) const
{
    if (std::ranges::none_of(m_rounds, &ChamberRound::isLive)) return Texts::NoRoundInChambers;
    if (!inLineWhen()) return Texts::StandsOpen; // swung out
    const ChamberRound *round = roundIn(chamber);
    if (round && round->isLive()) return Texts::NoText;
    return passWhen() ? Texts::StandsOpen : Texts::NotReady; // the next one may fire
}

void Chambers::shoot(Projectile *bullet)
{
    if (!carrier) return bullet->fire(muzzleSpeed, [this] { game->recoils(); });
    bullet->fire(muzzleSpeed);
    carrier->onShot(); // that recoils, too
}

void Chambers::fill()
{
    // Pairs compare by their first member, so a loose case still comes before a round in another
    // chamber. There are at least as many rounds as chambers, so while one is empty, some round is
    // loose.
    const auto rank = [](const ChamberRound *round) { return std::pair(round->isIn(), round->isFired()); }; // whole loose ones first
    for (int chamber = 0; chamber < count; ++chamber) {
        ChamberRound *there = roundIn(chamber);
        (there ? there : *std::ranges::min_element(m_rounds, {}, rank))->load(chamber);
    }
}

void Chambers::loadCarried(int chamber, bool fired)
{
    // Carried rounds are known by being hidden outside the chambers, not by their index.
    const auto carried = std::ranges::find_if(m_rounds, [](const ChamberRound *round) { return !round->isIn() && !round->visible; });
    if (carried != m_rounds.end() && !roundIn(chamber)) (*carried)->load(chamber, fired);
}

void Chambers::renewCases()
{
    // The old value is swapped out before any return, so that a change is noticed in one pass
    // only.
    const bool could = std::exchange(m_couldRenew, renewsWhen.isGiven() ? renewsWhen() : passWhen());
    const bool isDue = m_couldRenew != could && (m_couldRenew || !renewsWhen.isGiven()); // else also as the chambers close
    if (!isDue || !game->isFiring()) return;
    auto live = looseRounds().size();
    m_renewed = false;
    for (ChamberRound *round : m_rounds) {
        // With 6 chambers, none carried and 4 whole rounds loose, two cases are renewed and the
        // others stay.
        const bool isEnough = live >= count + carried && !renewsAll;
        if (isEnough || !round->isFired() || round->isIn() || round->held) continue;
        round->layOnTable();
        ++live;
        m_renewed = true;
    }
    if (renewed) audio->play("soundRespawn");
}

float Chambers::pushedByStar(const ChamberRound &round) const
{
    if (!star || !Detail::areTogether(star, this)) return 0;
    return (wayOf(round.chamber)->worldPose().inverse() * star->worldPosition()).x() / travel; // the chamber's x axis leads out
}

float Chambers::pushedByRod(const ChamberRound &round) const
{
    if (!rod || !Detail::areTogether(rod, this) || !isOpen(round.chamber)) return 0;
    const QVector3D tip = wayOf(round.chamber)->worldPose().inverse() * rod->worldPosition();
    const bool isInLine = std::hypot(tip.y(), tip.z()) < 0.5f * radius; // when not in use, it rests in the cylinder's axis
    // The rod comes from the front, where x is negative. With length and travel 0.4, a tip at -0.3
    // has pushed a whole round out by 0.25.
    const float pushes = round.isFired() ? 0.02f : round.length; // into an empty case it goes up to its base
    return isInLine ? (tip.x() + pushes) / travel : 0;
}

void Chambers::pushRounds()
{
    // Open by 0.15, the breech leaves room for half the way; from 0.3 on it no longer limits the
    // rounds.
    const float room = breechOpen.isGiven() ? breechOpen.value() / 0.3f : 1; // the breech touches the rounds in the last third of its way
    for (int chamber = 0; chamber < count; ++chamber) {
        ChamberRound *round = roundIn(chamber);
        if (!round) continue;
        round->push(std::max(pushedByStar(*round), pushedByRod(*round)));
        // Asked again, because the push may just have freed the round.
        if (round->isIn() && round->out() > room) round->putOnWay(room, wayOf(chamber));
    }
}

void Chambers::onMove()
{
    // Pushing comes first and renewing last, so that cases freed in this pass already count as
    // outside.
    pushRounds();
    for (ChamberRound *round : m_rounds) round->update();
    const bool wasStopped = std::exchange(m_rodStopped, rodStopsWhen());
    // Told only as the rod stops, not in every pass while it is pressed.
    if (m_rodStopped && !wasStopped && game->isFiring()) game->tell(Texts::NoChamberAtGate);
    renewCases();
}

void Chambers::onTick()
{
    for (ChamberRound *round : m_rounds) round->updateLock();
    for (Node *each : m_bores) each->visible = hangsOn()->shownAs == Solid;
}
