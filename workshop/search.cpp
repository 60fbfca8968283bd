#include "search.h"
#include "bench.h"
#include "catalogue/modelscenes.h"
#include "copies.h"
#include "models/common/feeding/looseround.h"
#include "models/common/feeding/magazine.h"
#include <algorithm>

namespace {

QString atSpeed(int level) { return level ? QString(", slow motion %1").arg(level) : QString(); }

// --- safeties ---

QString safeState(const Detail *part)
{
    if (part->states().contains("Safe") && !qobject_cast<const Carrier *>(part)) return "Safe";
    return part->objectName().contains("safety", Qt::CaseInsensitive) && part->states().contains("On") && !part->comesOff() ? "On" : "";
}

QStringList fireOnSafe(Bench &bench, Detail *lever, bool isPulled, int speed)
{
    const QString safe = safeState(lever), is = lever->objectName() + " on " + safe;
    if (safe == "Safe") bench.turn(lever, "Auto");
    bench.game.setTimeScaleLevel(speed);
    if (isPulled && !bench.holdTrigger()) return {};
    if (!bench.turn(lever, safe)) return {}; // the lever is locked in this state
    const int before = bench.shots();
    if (isPulled) bench.wait(1);
    else bench.pullTrigger();
    const int more = bench.shots() - before;
    const int underWay = isPulled ? 1 : 0; // a shot that may have begun before
    if (more <= underWay || lever->stateName(lever->state()) != safe) return {};
    return {
        QString("%1, it fires%2%3").arg(is, isPulled ? QString(" on, %1 times, while the trigger is held").arg(more) : "", atSpeed(speed))};
}

void lookAtSafeties(Bench &bench)
{
    QList<Detail *> levers;
    for (Detail *part : bench.game.details)
        if (part->visible && !safeState(part).isEmpty()) levers += part;
    bench.load();
    bench.tryEach(int(levers.size()) * 4, [&](int n) { return fireOnSafe(bench, levers[n / 4], n % 2, n / 2 % 2); });
}

// --- a shot, half apart ---

QStringList shootHalfApart(Bench &bench, const QString &after, int speed)
{
    QStringList found;
    QList<Detail *> loose;
    for (Detail *part : bench.game.details)
        if (part->isOff()) loose += part;
    bench.game.setTimeScaleLevel(speed);
    const bool hasFired = bench.pullTrigger() > 0;
    for (Detail *part : loose)
        if (hasFired && part->visible && (qobject_cast<Carrier *>(part) || part->objectName() == "barrel"))
            found += "it fires without " + part->objectName();
    for (Detail *part : bench.game.details) {
        if (!part->isOff() || loose.contains(part) || !bench.walk.handlings.contains(part)) continue;
        if (!bench.perform({Action::Put, part}) || part->isOff()) {
            found += QString("thrown off, %1 cannot be put back at once: %2")
                         .arg(part->objectName(), bench.hand.failures.value(0, "it stays off"));
            continue;
        }
        bench.wait(0.5f);
        if (part->isOff()) found += QString("put back at once, %1 flies off again").arg(part->objectName());
    }
    bench.game.setTimeScaleLevel(0);
    if (!Solver(bench.scene, bench.walk, bench.usual).tryToFire()) found += "it cannot be made to fire again";
    for (QString &each : found) each = QString("a shot after \"%1\"%2: %3").arg(after, atSpeed(speed), each);
    return found;
}

void lookHalfApart(Bench &bench)
{
    bench.load();
    for (const Action &action : bench.walk.actions(GameModes::detaching)) {
        bench.perform(action);
        if (action.kind == Action::Take || action.kind == Action::Move)
            bench.tryEach(3, [&](int speed) { return shootHalfApart(bench, action.text, speed); });
    }
}

// --- accessories ---

// Whether a finger can put the part on or take it off now. Magazines and rounds are left out when loose, because they
// need an open action; another search loads and fires.
bool canMove(const SlidingPart *part)
{
    return part->isShown() &&
           (part->isOff()
                ? part->fitsWhen() && part->freeWhen() && !qobject_cast<const Magazine *>(part) && !qobject_cast<const LooseRound *>(part)
                : !part->isLocked() &&
                      std::ranges::all_of(part->findChildren<Stretch *>(), [](const Stretch *stretch) { return stretch->when(); }));
}

// Puts accessories on and takes them off several times, in both orders and on either side of
// the weapon. Each must move whenever the others allow it.
void lookAtExtras(Bench &bench)
{
    QList<SlidingPart *> extras;
    for (const auto &handling : std::as_const(bench.walk.handlings)) {
        const auto names = [&](const Action &action) { return action.part == handling.part; };
        auto *part = qobject_cast<SlidingPart *>(handling.part);
        if (part && !handling.off.empty() && std::ranges::none_of(bench.walk.actions(GameModes::detaching), names)) extras += part;
    }
    bench.begin();
    bench.tryEach(extras.isEmpty() ? 0 : 4, [&](int n) {
        QStringList found;
        if (n % 2) std::ranges::reverse(extras);
        if (n / 2) bench.game.flipWeapon(), bench.hand.wait(40);
        for (int times = 0; times < 4; ++times)
            for (SlidingPart *part : extras) {
                const bool isOff = part->isOff();
                if (!canMove(part) || bench.hand.spots(part).empty()) continue;
                QString why;
                for (int tries = 0; tries < 3 && part->isOff() == isOff; ++tries) // stocks stop at each notch, so several tries are needed
                    if (!bench.perform({isOff ? Action::Put : Action::Take, part})) why = bench.hand.failures[0];
                if (part->isOff() == isOff)
                    found +=
                        QString("%1 does not go %2%3: %4").arg(part->objectName(), isOff ? "on" : "off", n / 2 ? ", turned over" : "", why);
            }
        found.removeDuplicates();
        return found;
    });
}

// --- to the last round ---

int fireAll(Bench &bench)
{
    const int before = bench.shots();
    const bool isReloaded = std::ranges::any_of(bench.cycle, [](const Action &action) { return action.kind == Action::Take; });
    for (int still = 0; still < 3 && bench.shots() < before + 400;) {
        if (bench.pullTrigger()) continue;
        const int last = bench.shots();
        for (const Action &action : bench.cycle)
            if (!isReloaded) bench.perform(action); // the action must be worked for each round
        bench.wait(0.2f);
        still = bench.shots() == last ? still + 1 : 0;
    }
    return bench.shots() - before;
}

// All rounds must be fired, and the same number at each speed.
void lookAtLastRounds(Bench &bench)
{
    bench.load();
    struct Told {
        int shots, left;
    };
    const auto all = tryFromHere<Told>(2, [&](int speed, Told &told) {
        bench.game.setTimeScaleLevel(speed);
        told.shots = fireAll(bench);
        for (Detail *part : bench.game.details)
            if (const auto *magazine = qobject_cast<Magazine *>(part); magazine && magazine->isFitted())
                told.left += magazine->stack->count;
    });
    if (all[0].shots != all[1].shots) bench.found += QString("it fires %1 rounds, in slow motion %2").arg(all[0].shots).arg(all[1].shots);
    if (all[0].left) bench.found += QString("%1 rounds stay in it").arg(all[0].left);
}

} // namespace

std::vector<Search> allSearches()
{
    std::vector<Search> all{
        {"safeties", "weapons that fire although they are on safe", lookAtSafeties},
        {"halfapart", "parts that a shot throws off a partly dismantled weapon, and that then do not go back on", lookHalfApart},
        {"extras", "accessories that do not go on or come off, on either side of the weapon", lookAtExtras},
        {"rounds", "weapons that do not fire all their rounds, or not as many in slow motion", lookAtLastRounds},
    };
    all.insert(all.end(), lookSearches.begin(), lookSearches.end());
    return all;
}

QStringList searchModel(const Search &search, const QString &model)
{
    const std::unique_ptr<Scene> scene = openModel(model);
    if (!scene) return {"it does not open"};
    Settings::penaltyIsGameOver = false;
    Bench bench(*scene);
    search.look(bench);
    bench.found.removeDuplicates();
    return bench.found;
}
