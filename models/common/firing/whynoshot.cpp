#include "core/game.h"
#include "hammer.h"
#include "models/common/feeding/feed.h"
#include "models/common/revolver/chambers.h"

// How far back its carriers and hammers stand, all together. While that changes, a shot may still come, in slow motion late.
static float actionAt(const Scene &scene)
{
    float back = 0;
    for (const auto *carrier : scene.all<Carrier>()) back += carrier->back();
    for (const auto *hammer : scene.all<Hammer>()) back += hammer->back();
    return back;
}

void Trigger::awaitShot(int shotsBefore)
{
    constexpr float Interval = 0.2f; // s
    scene->callLater(this, "whyNoShot", Interval, [this, shotsBefore, wasPulled = m_isPulled, actionBefore = actionAt(*scene)] {
        const bool isLetGoHalfWay = !m_isPulled && !held && !m_isClicked; // who does so wants no shot
        if (game->shots() != shotsBefore || isLetGoHalfWay) return;
        const bool isMoving = std::abs(actionAt(*scene) - actionBefore) > 0.001f; // more than a rounding error
        if (!wasPulled || isMoving) return awaitShot(shotsBefore);
        if (const QString why = whyNone(); !why.isEmpty()) emit game->showsText(why);
    });
}

// What a user draws to make the weapon ready.
static const Detail *drawnPart(const Scene &scene)
{
    if (const auto *carrier = scene.find<Carrier>()) return carrier->handle ? carrier->handle : carrier;
    const auto *hammer = scene.find<Hammer>();
    if (!hammer || hammer->touchable) return hammer;
    if (hammer->raisedBy) return hammer->raisedBy;
    return Detail::ownerOf(scene.find<Chambers>()->hangsOn()); // barrels, which cock it as they open
}

static QString textAbout(const Detail *part, Texts::TextLine line, const QString &model)
{
    return Translation::textAbout(line, Translation::partName(model, part ? part->objectName() : ""));
}

// The parts tell what keeps the weapon from firing. Of several things the user hears of the one to put right first.
QString Trigger::whyNone() const
{
    if (launchesWhen()) return textAbout(this, Texts::NothingToFire, scene->name());
    const Detail *drawn = drawnPart(*scene);
    const bool isApart = Detail::looseOwnerOf(drawn) || std::ranges::any_of(scene->all<Carrier>(), Detail::looseOwnerOf);
    if (isApart) return Translation::text(Texts::NotAssembled); // whatever else is in the way
    QSet<Texts::TextLine> all;
    for (const Detail *part : game->parts.details) all += part->whyNoShot();
    for (const auto line : {Texts::ClipIsIn, Texts::NothingToFire, Texts::TakeMagazineOut, Texts::NoRoundInChambers, Texts::NoBeltInFeed,
                            Texts::MagazineNotHome, Texts::SafetyIsOn, Texts::StandsOpen, Texts::NotAssembled})
        if (all.contains(line)) return textAbout(drawn, line, scene->name());
    if (all.contains(Texts::NotReady)) { // it is to be drawn, if it can be
        if (const auto *carrier = scene->find<Carrier>(); carrier && carrier->isBarred()) return Translation::text(carrier->lockedText);
        const bool isHeldByOthers = drawn && !drawn->isTakeableNow && !game->isAssembled();
        return textAbout(drawn, isHeldByOthers ? Texts::NotAssembled : Texts::NotReady, scene->name());
    }
    if (!blockedWhen() && !disconnectsWhen()) return {}; // else all is ready, but the trigger does not reach its sear
    if (const auto *feed = scene->find<Feed>(); feed && !feed->well.magazine->isFitted()) return Translation::text(Texts::MagazineNotHome);
    return Translation::text(game->isAssembled() ? Texts::SafetyIsOn : Texts::NotAssembled); // a cover can serve as a safety, too
}
