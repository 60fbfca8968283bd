#include "vainshot.h"
#include "bulletemmiter.h"
#include "comesfirst.h"
#include "core/guicontroller.h"
#include "hammer.h"
#include "holds.h"

// --- while a finger pulls ---

void VainShot::watch()
{
    for (const Trigger *trigger : all<Trigger>(game)) {
        if (m_trigger || !trigger->fires() || !trigger->held || (trigger->handsTo && trigger->handsWhen())) continue;
        m_trigger = trigger;
        m_shotsBefore = game.shots;
        m_ajarBefore = ajar();
        m_wasReady = isAnyReady();
        game.guiCtrl->explain({});
    }
    if (!m_trigger) return;
    constexpr float Patience = 0.6f; // s: who keeps it pulled reads why, too
    const bool wasKept = std::exchange(m_isKept, m_trigger->held && game.scene->time() - m_trigger->takenSince > Patience && (m_trigger->isPushed || m_trigger->blocked()));
    if (m_isKept && !wasKept) lookWhy(*m_trigger, m_shotsBefore, moved());
    const DetailController *grip = m_trigger->handsTo;
    if (grip && grip->handed && grip->phase() == -1) m_trigger = nullptr; // it came off by that
    else if (!m_trigger->held && !(grip && grip->handed)) lookWhy(*std::exchange(m_trigger, nullptr), m_shotsBefore, moved());
}

// Once all has come to rest.
void VainShot::lookWhy(const Trigger &trigger, int shotsBefore, float movedBefore)
{
    constexpr float Looks = 0.15f; // s; in slow motion it all takes longer
    game.scene->callLater(&game, "vain", Looks, [this, &trigger, shotsBefore, movedBefore] {
        if (game.shots != shotsBefore || game.gameMode != GameController::firing || (m_trigger && !m_isKept) || ajar() > m_ajarBefore) return;
        const float now = moved();
        now == movedBefore ? tellWhy(trigger) : lookWhy(trigger, shotsBefore, now);
    });
}

// Parts on their way off: whoever sets one free by the trigger wanted no shot.
qsizetype VainShot::ajar() const
{
    return std::ranges::count_if(game.details, standsAjar);
}

// Anything that changes as hammer and action run.
float VainShot::moved() const
{
    float sum = 0;
    for (const Carrier *carrier : all<Carrier>(game)) sum += carrier->back();
    for (const Hammer *hammer : all<Hammer>(game)) sum += hammer->pushed();
    return sum;
}

// Some triggers cock as they are pulled through, and open bolts are cocked behind their sear.
bool VainShot::isAnyReady() const
{
    return std::ranges::any_of(game.details, [](const DetailController *part) {
        const auto *hammer = qobject_cast<const Hammer *>(part);
        return QStringList{"Cocked", "Back", "UntilLocked", "Disconnected"}.contains(part->phaseName(part->phase())) || (hammer && hammer->doubleAction);
    });
}

// --- why: what is said, in that order ---

// He has loaded the launcher that this trigger can work, too: the lever that turns it over to that.
static const DetailController *turnsToGrenade(const Trigger &trigger)
{
    const auto isLoaded = [](const DetailController *part) { return part->inherits("Grenade") && part->phase() == 0; };
    return std::ranges::any_of(trigger.game->details, isLoaded) ? trigger.fires.atFault(false, nullptr, true) : nullptr;
}

// A belt finds no place without the barrel.
static const DetailController *firstToGoOn(const DetailController *part)
{
    const auto *sliding = qobject_cast<const SlidingPart *>(part);
    const DetailController *before = sliding && part->liesLoose() ? looseIn(sliding->fitsWhen) : nullptr;
    return before ? before : part;
}

// Drawn across its own way, in a weapon that is coming apart: he wants off the group in which it sits, and this holds that.
static const DetailController *holdOfItsGroup(const Trigger &trigger)
{
    constexpr float Clearly = 0.2f; // units
    const auto *group = qobject_cast<const SlidingPart *>(DetailController::drawnWith(trigger.parentNode()));
    const QVector3D way = trigger.fingerIs - trigger.takenAt; // by now he has let go
    const bool isAcross = std::abs(way.z()) > std::max(Clearly, 2 * std::abs(way.x()));
    return isAcross && group && group->comesOff() && group->isHome() ? holdOf(*group) : nullptr;
}

void VainShot::tellWhy(const Trigger &trigger) const
{
    const int why = reason(trigger);
    if (why == Texts::SafetyIsOn) return tellThatSafetyIsOn(game);
    if (why == Texts::CoverIsOpen) return tellUser(game, Texts::CoverIsOpen); // before the belt, which feeds nothing under it
    if (const DetailController *selector = why == Texts::NothingToFire ? turnsToGrenade(trigger) : nullptr) return tellThatComesFirst(selector);
    if (const DetailController *first = whatIsAmiss(why)) {
        const DetailController *hold = first->liesLoose() ? holdOfItsGroup(trigger) : nullptr;
        return hold ? tellThatComesFirst(hold) : tellThatComesFirst(firstToGoOn(first), nullptr, true);
    }
    const bool isFull = std::ranges::any_of(all<BulletEmmiter>(game), &BulletEmmiter::isSupplied);
    const int todo = why == Texts::NothingToFire && isFull ? Texts::WorkAction : why;
    if (todo) return tellUser(game, Texts::TextLine(todo), all<Carrier>(game).value(0)); // he works it as he was told
    tellWhatComesFirst(trigger.blocked() ? trigger.blocked : trigger.disconnected, false); // by a magazine that is out, perhaps
}

// While the other one is loaded.
static bool firesEmptyBarrel(const Trigger &trigger)
{
    return std::ranges::any_of(all<Hammer>(*trigger.game), [&trigger](const Hammer *hammer) {
        return hammer->fires->hinders() == Texts::BarrelIsEmpty && std::ranges::any_of(hammer->findChildren<Sear *>(), [&trigger](const Sear *sear) { return sear->when.names(&trigger); });
    });
}

// 0: something else, as a magazine that must be in; better no word than a wrong one.
int VainShot::reason(const Trigger &trigger) const
{
    if (std::ranges::any_of(game.details, [](const DetailController *part) { return isSafetyOn(part) && !DetailController::looseWith(part); })) return Texts::SafetyIsOn; // not that of a slide which lies there
    if (std::ranges::any_of(all<Carrier>(game), [](const Carrier *carrier) { return !carrier->isIn() && !carrier->liesLoose(); })) return Texts::StandsOpen; // a slide half off its rails
    if (std::ranges::any_of(game.details, [](const DetailController *part) { return part->inherits("Belt") && part->property("uncovered").toBool(); })) return Texts::CoverIsOpen;
    QSet<int> reasons; // 0: one of its barrels is loaded
    for (const Chamber *chamber : all<Chamber>(game)) reasons += chamber->hinders();
    const bool isOpen = reasons.contains(Texts::StandsOpen) || std::ranges::any_of(all<Carrier>(game), &Carrier::standsOpen);
    const bool loadsAsItShuts = isOpen && std::ranges::any_of(all<BulletEmmiter>(game), &BulletEmmiter::canFeed);
    if (reasons.contains(Texts::NothingToFire) && !reasons.contains(0) && !loadsAsItShuts) return Texts::NothingToFire; // a slide that the last round has left open, too
    if (isOpen) return Texts::StandsOpen;
    if (firesEmptyBarrel(trigger)) return Texts::BarrelIsEmpty;
    if (reasons.contains(Texts::WorkAction)) return Texts::WorkAction;
    return m_wasReady || isAnyReady() ? 0 : Texts::NotCocked;
}

// --- the part that is to be seen to ---

// One of that type that is not home: pushed out, or turned.
static const DetailController *setAside(const GameController &game, const char *type, int phase = 1)
{
    const auto part = std::ranges::find_if(game.details, [type, phase](const DetailController *part) { return part->inherits(type) && part->phase() == phase; });
    return part == game.details.end() ? nullptr : *part;
}

// Without its bolt, its carrier or the spring that drives that, no round ever comes into the chamber, nor without a barrel.
// Those may be missing, too; or else the hammer, or the firing pin before it.
static const DetailController *missingPart(const GameController &game)
{
    using Need = DetailController::Need;
    for (const Carrier *carrier : all<Carrier>(game)) {
        if (carrier->liesLoose()) return carrier;
        const DetailController *spring = carrier->sprung.atFault(true); // or what should hold that; a striker may draw an action shut
        if (spring && !qobject_cast<const Hammer *>(spring)) return spring;
        if (const DetailController *barrel = carrier->meetsBarrel.atFault(true)) return barrel; // or its jacket, lock or door
    }
    for (const Chamber *chamber : all<Chamber>(game))
        if (const DetailController *cylinder = DetailController::looseWith(chamber)) return cylinder;
    for (const BulletEmmiter *feed : all<BulletEmmiter>(game)) {
        if (feed->bolt && feed->bolt->liesLoose()) return feed->bolt;
        const DetailController *opened = feed->fallsOut() ? feed->fallsOut.atFault(false, nullptr, true) : feed->takesRounds.atFault(true, nullptr, true);
        const bool isShotEmpty = opened && opened->inherits("BeltEnd") && feed->stack && feed->stack->count < 1; // no end of a belt can be laid in
        const DetailController *belt = DetailController::looseWith(feed->stack);
        if (opened && !isShotEmpty) return belt && belt->inherits("Belt") && !opened->liesLoose() ? belt : opened; // under the open cover, which is then to be shut
    }
    for (const Hammer *hammer : all<Hammer>(game)) {
        if (const DetailController *missing = DetailController::looseWith(hammer)) return missing;
        for (const auto &[condition, wanted] : {Need{hammer->strikes, true}, Need{hammer->linked, true}, Need{hammer->blocked, false}})
            if (const DetailController *pin = looseIn(condition, wanted)) return pin;
        const DetailController *ajar = hammer->strikes.atFault(true, nullptr, true); // a barrel that has only been turned off its lugs
        if (ajar && ajar->comesOff()) return ajar;
        for (const Node *in = hammer->parentNode(); in; in = in->parentNode())
            if (const auto *group = qobject_cast<const SlidingPart *>(in); group && !group->isHome()) return group; // a shot has shaken it out
    }
    return nullptr;
}

// With rounds, but its end is still in its box, or it has slipped out from under an open cover.
static const DetailController *beltBeside(const GameController &game)
{
    const DetailController *end = setAside(game, "BeltEnd");
    if (const auto *belt = end ? end->findChild<const CartridgeStack *>() : nullptr; belt && belt->count > 0) {
        const auto *box = qobject_cast<const SlidingPart *>(DetailController::looseWith(end));
        return !box ? end : box->fitsWhen() ? box : nullptr; // a magazine may be in its place
    }
    for (const BulletEmmiter *feed : all<BulletEmmiter>(game)) {
        if (!feed->stack || feed->stack->count < 1) continue;
        if (const DetailController *belt = DetailController::looseWith(feed->stack); belt && belt->inherits("Belt")) return belt;
    }
    return nullptr;
}

// Where no action does it: the hammer itself, drawn by a thumb, or what draws it, as barrels do that break open.
static const DetailController *whatCocks(const GameController &game)
{
    for (const Hammer *hammer : all<Hammer>(game)) {
        if (hammer->carrier) continue;
        if (game.touchable.contains(hammer)) return hammer;
        if (const DetailController *lever = hammer->lever.atFault(true, nullptr, true)) return lever;
    }
    return nullptr;
}

// In its notch it holds an open bolt, or keeps a closed one from loading.
static const DetailController *handleKept(const GameController &game)
{
    const auto isCaught = [](const DetailController *part) { return part->inherits("CockingHandle") && part->property("caught").toBool(); };
    const DetailController *notch = setAside(game, "HandleNotch");
    const auto handle = std::ranges::find_if(game.details, isCaught);
    return notch || handle == game.details.end() ? notch : *handle;
}

// Without its spring, an action stays wherever a hand leaves it.
static const DetailController *whatShuts(const GameController &game)
{
    for (const Carrier *carrier : all<Carrier>(game)) {
        const DetailController *spring = carrier->isIn() ? looseIn(carrier->sprung) : nullptr;
        if (const DetailController *part = spring ? spring : whatTakesBack(*carrier)) return part;
    }
    return nullptr;
}

// What a hand has left half done comes before what lies on the table, and that before what the next shot needs.
const DetailController *VainShot::whatIsAmiss(int why) const
{
    if (const DetailController *clip = setAside(game, "StripperClip", SlidingPart::Fitted)) return clip; // the bolt waits behind it
    if (why == Texts::WorkAction) return all<Carrier>(game).value(0); // which turns the cylinder on
    const DetailController *notch = handleKept(game);
    if (notch && std::ranges::any_of(all<BulletEmmiter>(game), &BulletEmmiter::canFeed)) return notch;
    if (const DetailController *magazine = why == Texts::NothingToFire ? setAside(game, "Magazine") : nullptr) return magazine; // off its catch it may look fitted
    const DetailController *pin = !why || why == Texts::StandsOpen ? setAside(game, "ReceiverPin") : nullptr; // the receiver may so stand open by a hair
    if (why == Texts::StandsOpen && !pin) return whatShuts(game);
    if (const DetailController *missing = missingPart(game)) return missing;
    if (pin) return pin;
    return why == Texts::NothingToFire ? beltBeside(game) : why == Texts::NotCocked ? whatCocks(game) : why ? nullptr : notch;
}
