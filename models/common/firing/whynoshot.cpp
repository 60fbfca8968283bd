#include "whynoshot.h"
#include "hammer.h"
#include "models/common/feeding/magazine.h"
#include "models/common/revolver/chambers.h"

// Why a pull fires nothing now, as a text for the user, or nothing. In every scene a safety that is on is called Safe.
std::optional<Texts::TextLine> whyNoShot(const GameController &game)
{
    bool isSafe = false, isOpen = false, isOpenBolt = false, isCocked = false, isFallen = false, isEmpty = true, isOutOfRounds = true,
         isMagazineHalfIn = false;
    Texts::TextLine howToLoad = Texts::NothingToFire;
    for (const Mover *part : game.movers) {
        const auto *carrier = qobject_cast<const Carrier *>(part);
        const auto *hammer = qobject_cast<const Hammer *>(part);
        const auto *chambers = qobject_cast<const Chambers *>(part);
        const auto *magazine = qobject_cast<const Magazine *>(part);
        if (magazine && (magazine->isFitted() || !magazine->accessory)) howToLoad = magazine->howToLoad();
        isMagazineHalfIn |= magazine && magazine->isBetween() && magazine->stack->count > 0;
        isSafe |= part->states().value("Safe").accepts(part->state());
        if (carrier && carrier->fires) {
            isOpenBolt = true;
            isCocked |= carrier->caught;
            isFallen |= !carrier->caught;
        } else if (carrier) isOpen |= carrier->state() != Carrier::Closed;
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
    if (isOutOfRounds) return isMagazineHalfIn ? Texts::MagazineNotHome : howToLoad;
    if (isSafe) return Texts::SafetyIsOn;
    if (isOpen) return Texts::StandsOpen;
    if (isFallen && !isCocked) return Texts::NotCocked;
    if (isEmpty && !isOpenBolt) return howToLoad; // an open bolt takes its round along
    return {};
}
