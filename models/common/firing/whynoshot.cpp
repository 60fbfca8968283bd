#include "hammer.h"
#include "catalogue/translation.h"
#include "models/common/feeding/magazine.h"
#include "models/common/revolver/chambers.h"

// What a user draws to make the weapon ready, as the diagram calls it. Hammers that no finger can take are cocked as the barrels open.
static QString drawnPart(const Scene &scene)
{
    const Detail *drawn = scene.find<Hammer>();
    const auto *chambers = scene.find<Chambers>();
    if (drawn && chambers && !drawn->touchable) drawn = Detail::ownerOf(chambers->hangsOn());
    if (const auto *carrier = scene.find<Carrier>()) drawn = carrier->handle ? carrier->handle : carrier;
    if (!drawn) return {};
    const QStringList names = Translation::partNames(scene.name(), drawn->objectName());
    return Translation::current == "ru" ? names.last() : names.first();
}

// Whether this is so of any part of that type.
template <class Part> static bool any(const Scene &scene, bool (*isSo)(const Part &))
{
    return std::ranges::any_of(scene.all<Part>(), [isSo](const Part *part) { return isSo(*part); });
}

static Texts::TextLine howToLoad(const Scene &scene)
{
    if (any<Magazine>(scene, [](const Magazine &each) { return each.isBetween() && each.stack->count > 0; })) return Texts::MagazineNotHome;
    if (any<Chambers>(scene, [](const Chambers &each) { return each.passWhen.isGiven(); })) return Texts::NoRoundInChambers; // by hand
    const auto isBelt = [](const Magazine &each) { return each.inherits("Belt") && (each.isFitted() || !each.accessory); };
    if (any<Magazine>(scene, isBelt)) return Texts::NoBeltInFeed;
    // drawn, the action takes one out of the tube
    const bool holdsRounds = any<RoundStack>(scene, [](const RoundStack &each) { return each.count > 0 && !Detail::looseOwnerOf(&each); });
    return holdsRounds ? Texts::NotReady : Texts::NothingToFire;
}

QString whyNoShot(const Trigger &pulled)
{
    const Scene &scene = *pulled.scene;
    const auto *launcher = qobject_cast<const SlidingPart *>(Detail::ownerOf(pulled.hangsOn()));
    if (launcher && launcher->accessory) return {}; // all that follows is about the weapon itself
    if (!any<Fireable>(scene, [](const Fireable &each) { return !each.isOutOfRounds(); }))
        return Translation::textAbout(howToLoad(scene), drawnPart(scene));
    // in every scene a safety that is on is called Safe
    if (any<Mover>(scene, [](const Mover &each) { return each.states().value("Safe").accepts(each.state()); }))
        return Translation::text(Texts::SafetyIsOn);

    const bool isOpenBolt = any<Carrier>(scene, [](const Carrier &each) { return each.isOpenBolt(); });
    const bool isHeldOpen = any<Carrier>(scene, [](const Carrier &each) { return !each.isOpenBolt() && each.caught; });
    const bool isOpen = any<Carrier>(scene, [](const Carrier &each) { return !each.isOpenBolt() && each.state() != Carrier::Closed; }) ||
                        any<Chambers>(scene, [](const Chambers &each) { return !each.inLineWhen(); }); // swung out
    if (isOpen && !isHeldOpen) return Translation::text(Texts::StandsOpen);

    const auto holdsRound = [](const Fireable &each) {
        const auto *feed = qobject_cast<const Feed *>(&each);
        return each.stateName(each.state()) != "Empty" && !(feed && feed->isFired());
    };
    const bool isLoaded = isOpenBolt || any<Fireable>(scene, holdsRound); // an open bolt takes its round along
    const bool isCocked = any<Carrier>(scene, [](const Carrier &each) { return each.isOpenBolt() && each.caught; }) ||
                          any<Hammer>(scene, [](const Hammer &each) { return each.raisedBy || each.state() == Hammer::Cocked; });
    const bool mustBeCocked = isOpenBolt || scene.find<Hammer>();
    if (isHeldOpen || !isLoaded || (mustBeCocked && !isCocked)) return Translation::textAbout(Texts::NotReady, drawnPart(scene));

    // all else is ready, but the trigger does not reach its sear: without a magazine, or because of a cover that serves as a safety
    if (!any<Trigger>(scene, [](const Trigger &each) { return each.disconnectsWhen(); })) return {};
    const bool isMagazineOff = any<Feed>(scene, [](const Feed &each) { return !each.magazine->isFitted(); });
    return Translation::text(isMagazineOff ? Texts::MagazineNotHome : Texts::SafetyIsOn);
}
