#include "whynoshot.h"
#include "hammer.h"
#include "catalogue/partnames.h"
#include "catalogue/translation.h"
#include "models/common/feeding/magazine.h"
#include "models/common/revolver/chambers.h"

// What a user draws to make the weapon ready, as the diagram calls it.
static QString drawnPart(const GameController &game)
{
    const auto *carrier = game.scene->find<Carrier>();
    const Detail *drawn = !carrier ? game.scene->find<Hammer>() : carrier->handle ? carrier->handle : carrier;
    const QStringList names = partNames(nameOf(game.model), drawn->objectName());
    return Translation::current == "ru" ? names.last() : names.first();
}

// In every scene a safety that is on is called Safe.
QString whyNoShot(const GameController &game)
{
    bool isSafe = false, isOpen = false, isHeldOpen = false, isOpenBolt = false, isCocked = false, isFallen = false, isEmpty = true,
         isOutOfRounds = true, isMagazineHalfIn = false, isMagazineOff = false, isParted = false, holdsRounds = false;
    Texts::TextLine howToLoad = Texts::NothingToFire;
    for (const Mover *part : game.movers) {
        const auto *carrier = qobject_cast<const Carrier *>(part);
        const auto *hammer = qobject_cast<const Hammer *>(part);
        const auto *chambers = qobject_cast<const Chambers *>(part);
        const auto *feed = qobject_cast<const Feed *>(part);
        const auto *trigger = qobject_cast<const Trigger *>(part);
        const auto *magazine = qobject_cast<const Magazine *>(part);
        const auto *stack = magazine ? magazine->stack : qobject_cast<const RoundStack *>(part);
        holdsRounds |= stack && stack->count > 0 && !Detail::looseOwnerOf(stack);
        if (magazine && (magazine->isFitted() || !magazine->accessory)) howToLoad = magazine->howToLoad();
        isMagazineHalfIn |= magazine && magazine->isBetween() && magazine->stack->count > 0;
        isMagazineOff |= feed && !feed->magazine->isFitted();
        isParted |= trigger && trigger->disconnectsWhen();
        isSafe |= part->states().value("Safe").accepts(part->state());
        if (carrier && carrier->fires) {
            isOpenBolt = true;
            isCocked |= carrier->caught;
            isFallen |= !carrier->caught;
        } else if (carrier) {
            isOpen |= carrier->state() != Carrier::Closed;
            isHeldOpen |= carrier->caught;
        }
        const bool canFall = hammer && (hammer->raisedBy || hammer->state() == Hammer::Cocked);
        isCocked |= canFall;
        isFallen |= hammer && !canFall;
        if (chambers && chambers->passWhen.isGiven()) howToLoad = Texts::NoRoundInChambers; // they are loaded by hand
        if (chambers) isOpen |= !chambers->inLineWhen(); // the cylinder or the barrels are swung out
        if (const auto *fireable = qobject_cast<const Fireable *>(part)) {
            isEmpty &= part->stateName(part->state()) == "Empty";
            isOutOfRounds &= fireable->isOutOfRounds();
        }
    }
    const bool isUnloaded = isEmpty && !isOpenBolt; // an open bolt takes its round along
    if (holdsRounds && howToLoad == Texts::NothingToFire) howToLoad = Texts::NotReady; // drawn, the action takes one out of the tube
    if (isOutOfRounds) return Translation::textAbout(isMagazineHalfIn ? Texts::MagazineNotHome : howToLoad, drawnPart(game));
    if (isSafe) return Translation::text(Texts::SafetyIsOn);
    if (isOpen && !isHeldOpen) return Translation::text(Texts::StandsOpen);
    if (isHeldOpen || isUnloaded || (isFallen && !isCocked)) return Translation::textAbout(Texts::NotReady, drawnPart(game));
    // all else is ready, but the trigger does not reach its sear: without a magazine, or because of a cover that serves as a safety
    if (isParted) return Translation::text(isMagazineOff ? Texts::MagazineNotHome : Texts::SafetyIsOn);
    return {};
}
