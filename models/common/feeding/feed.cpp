#include "feed.h"
#include "looseround.h"
#include "magazine.h"

SCENE_TYPE(Feed)

constexpr float Reach = 0.02f; // units: a round counts as in the chamber or at the port when the bolt stops this near to it

void Feed::onRead()
{
    Fireable::onRead();
    if (!bolt) bolt = carrier;
    if (const auto *own = qobject_cast<Magazine *>(magazine); own && !stack) stack = own->stack;
    if (!stack) return;
    if (!feedWay && isSet(ramp)) feedWay = addWay(isSet(lips) ? lips : stack->localPosition(), ramp);
    if (feedWay && !isSet(feedWay->then)) feedWay->then = face;
    if (!chamberWay) chamberWay = addWay(face, {ejectsAt, face.y(), face.z()});
}

void Feed::setUp()
{
    Fireable::setUp();
    m_round = scene->create<Round>(game->round, this);
    well = {magazine, stack, feedWay};
}

void Feed::begin()
{
    well = {magazine, stack, feedWay};
    unload();
    m_source = stack;
    isBoltBehindRound = false;
    const bool isLoaded = game->isFiring() ? firingLoaded : game->isDetaching() && (startsLoaded || !carrier->isOpenBolt());
    if (isLoaded) toChamber();
}

// --- the moments of the cycle ---

void Feed::putOn(State next, const Way *way)
{
    m_state = next;
    visible = true;
    m_round->setLocalPosition({});
    ownWay = way;
}

void Feed::take(RoundStack *from)
{
    m_source = from;
    m_round->show(from->top()->isFired);
    putOn(Feeding, from == tray ? well.feedWay->next : well.feedWay);
    putOnWay(startFrom(from)->worldPosition());
    setLocalAngles(from == tray ? QVector3D() : lipsAngle);
    m_round->setLocalPosition({0, from->topSide(), 0}); // rounds can come from the left and the right lip in turn
}

void Feed::toChamber()
{
    putOn(Chambered, chamberWay);
    putAt(chamberWay, {});
    if (m_source->hasTop()) m_source->removeOne();
    passRim();
}

void Feed::fire()
{
    m_round->show(true);
    const bool isGasSeenToDrive = game->tempo.slowMotionLevel > 0 && !recoilDriven; // the carrier, once the bullet has left the barrel
    if (isGasSeenToDrive) return bullet->fire(muzzleSpeed, [this] { carrier->onShot(); });
    bullet->fire(muzzleSpeed);
    carrier->onShot();
}

Texts::TextLine Feed::whyNoShot() const
{
    if (m_state != Empty && !isFired()) return Texts::NoText;
    const bool canTakeNext = isLaidIn() || (hasRoundToFeed() && reachesRoundsWhen());
    if (canTakeNext) return carrier->isOpenBolt() ? Texts::NoText : Texts::NotReady;
    if (const auto *own = qobject_cast<const Magazine *>(well.magazine)) return own->howToLoad();
    // such as a tube: from its stack none can be taken now
    const auto isFilled = [this](const RoundStack *each) { return each != well.stack && each->count > 0 && !Detail::looseOwnerOf(each); };
    if (std::ranges::none_of(scene->all<RoundStack>(), isFilled)) return Texts::NothingToFire;
    return game->isAssembled() ? Texts::NotReady : Texts::NotAssembled;
}

void Feed::eject()
{
    game->trace(QString("  %1 thrown out").arg(isFired() ? "case" : "whole round"));
    if (LooseRound *loose = LooseRound::nextOut(*scene, isFired())) {
        loose->comeOut(cases->port, isFired());
        const float force = std::max(1.0f, 0.6f * cases->flyOutForce); // weak, so that it stays on the table: it will be loaded again
        cases->fling(*loose->body(), cases->port, force, 0, isFired() ? 50 : 0);
    } else if (Round *thrown = cases->ejectNext(isFired())) {
        // from where the bolt has brought it: from the middle of the port it would visibly leap in slow motion
        const float behindPort = behindChamber(worldPosition()) - behindChamber(thrown->worldPosition());
        thrown->setWorldPosition(thrown->worldPosition() + backward() * behindPort);
        thrown->body->moveToNode();
    }
    unload();
    audio->play("BulletFlyOutSound");
    m_thrownOutAt = scene->time();
    passRim();
}

void Feed::unload()
{
    m_state = Empty;
    visible = false;
    m_round->show(false); // the next one is whole
}

void Feed::giveBack()
{
    if (m_state == Feeding) unload();
}

// --- between them ---

// It stays just in front of the bolt's face, however steep the way is. On the ramp its nose rises to the bore.
void Feed::rideBeforeBolt()
{
    const Way *intoChamber = well.feedWay->next;
    if (boltAt() <= behindChamber(intoChamber->worldPosition())) ownWay = intoChamber;
    const float from = behindChamber(ownWay->worldPosition()), to = behindChamber(ownWay->end->worldPosition());
    const float gone = std::clamp((from - boltAt()) / (from - to), 0.0f, 1.0f);
    setFraction(gone);
    if (ownWay == intoChamber) levelOut(gone);
    else turnBetween(lipsAngle, rampAngle, gone);
}

// The base swings up behind the nose, along the bolt's face: the round is level before most of it is in.
void Feed::levelOut(float gone)
{
    constexpr float Level = 0.55f; // fraction of the way into the chamber after which the round lies in line with it
    // how far the base is below the bore, from 1 on the ramp to 0: as it shall be, and as its straight way has it
    const float low = std::max(0.0f, 1 - gone / Level), lowOnWay = 1 - gone;
    const QVector3D toRamp = -ownWay->span();
    const QVector3D down = toRamp - backward() * QVector3D::dotProduct(toRamp, backward()); // from the bore to the height of the ramp
    setWorldPosition(worldPosition() + down * (low - lowOnWay));
    turnBetween({}, rampAngle, low);
    m_round->setLocalPosition({0, m_source->topSide() * low, 0});
}

void Feed::rideOnBolt()
{
    const Pose plan = bolt->planToWorld();
    setWorldPosition(plan * face);
    if (!hasBolt() || keepsRoundWhen()) return setWorldRotation(plan.rotation);
    const bool isWithBarrel = boltAt() < -Reach; // by a barrel that comes off at the front
    if (isWithBarrel) return setLocalAngles({});
    putOnWay(worldPosition());
    constexpr float Turns = 0.06f; // the last fraction of its way to the port, on which the ejector turns it
    turnBetween({}, ejectAngle, (fraction() - 1 + Turns) / Turns);
}

void Feed::onMove()
{
    if (m_state == Feeding && behindChamber(worldPosition()) > boltAt()) rideBeforeBolt();
    if (m_state == Chambered) rideOnBolt();
}

bool Feed::isDrawnOut() const
{
    const bool isOpened = Detail::looseOwnerOf(bolt) == carrier || fallsOutWhen(); // the bolt has left the weapon with it
    return !keepsRoundWhen() && (isAt(chamberWay->end) || isOpened);
}

void Feed::onCheckState()
{
    RoundStack *next = isLaidIn() ? tray : well.stack;
    const bool canTakeNext = canTakeFrom(next);
    const bool wasBehindRound = isBoltBehindRound;
    isBoltBehindRound = canTakeNext && isBoltBehind(startFrom(next));
    const bool isPassingRound = canTakeNext && wasBehindRound && !isBoltBehindRound;
    if (m_state == Empty) {
        if (isPassingRound || (risesEarly && isBoltBehindRound)) take(next);
    } else if (m_state == Feeding) {
        if (!canTakeFrom(m_source)) giveBack();
        else if (behindChamber(worldPosition()) < Reach) toChamber();
    } else if (isDrawnOut()) eject();
    if (m_state == Feeding) visible = m_thrownOutAt < scene->time(); // taken just as the last one flew out, it would seem to leap back in
    if (extractor) extractor->turnToward(extractor->homeAngles, 600);
}
