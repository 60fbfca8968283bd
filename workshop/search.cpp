#include "search.h"
#include "bench.h"
#include "catalogue/modelscenes.h"
#include "catalogue/partnames.h"
#include "copies.h"
#include "core/cameracontroller.h"
#include "core/guicontroller.h"
#include "core/tutorialanimationcontroller.h"
#include "engine/drawnbounds.h"
#include "engine/folders.h"
#include "models/common/carrier.h"
#include "models/common/magazine.h"
#include <QFile>
#include <QFileInfo>
#include <QRegularExpression>
#include <QSet>
#include <algorithm>
#include <optional>

namespace {

QString atSpeed(int level) { return level ? QString(", slow motion %1").arg(level) : QString(); }

// --- safeties ---

QString safePhase(const DetailController *part)
{
    if (part->phases().contains("Safe") && !qobject_cast<const Carrier *>(part)) return "Safe";
    return part->objectName().contains("safety", Qt::CaseInsensitive) && part->phases().contains("On") && !part->comesOff() ? "On" : "";
}

QStringList fireOnSafe(Bench &bench, DetailController *lever, bool isPulled, int speed)
{
    const QString safe = safePhase(lever), is = lever->objectName() + " on " + safe;
    if (safe == "Safe") bench.turn(lever, "Auto");
    bench.setSpeed(speed);
    if (isPulled && !bench.holdTrigger()) return {};
    if (!bench.turn(lever, safe)) return {}; // the lever is locked in this state
    const int before = bench.shots();
    if (isPulled) bench.wait(1);
    else bench.pull();
    const int more = bench.shots() - before;
    if (more <= isPulled || lever->phaseName(lever->phase()) != safe) return {}; // one shot may already have been under way
    return {
        QString("%1, it fires%2%3").arg(is, isPulled ? QString(" on, %1 times, while the trigger is held").arg(more) : "", atSpeed(speed))};
}

void lookAtSafeties(Bench &bench)
{
    QList<DetailController *> levers;
    for (DetailController *part : bench.game.details)
        if (part->visible && !safePhase(part).isEmpty()) levers += part;
    bench.load();
    bench.tryEach(int(levers.size()) * 4, [&](int n) { return fireOnSafe(bench, levers[n / 4], n % 2, n / 2 % 2); });
}

// --- catches ---

// The spot on the part that is farthest from the other finger, so that two fingers have
// room; none if the part can be taken only by its catch.
std::optional<QVector3D> farthestSpot(const Bench &bench, DetailController *part)
{
    const Pose fromDrawing = part->worldPose() * part->drawing;
    const auto isCatch = [&](QVector3D spot) {
        const auto hits = bench.scene.physics.hits(bench.scene.camera->rayThrough(fromDrawing * spot), 20, Node::Touchable);
        return hits.empty() || hits[0].collider->owner != part;
    };
    auto seen = bench.hand.spots(part);
    std::erase_if(seen, isCatch);
    if (seen.empty()) return {};
    return *std::ranges::max_element(seen, {}, [&](QVector3D spot) { return (fromDrawing * spot - bench.other.finger()).lengthSquared(); });
}

QStringList takeByCatch(Bench &bench, DetailController *latch, DetailController *part)
{
    if (!bench.other.grab(latch, bench.walk.handlings.value(latch).spot)) return {};
    bench.hand.wait(10);
    const QString with = QString(" with a finger on %1: ").arg(latch->objectName());
    const auto spot = farthestSpot(bench, part);
    if (!spot) return {};
    if (!part->liesLoose() && !bench.perform({Action::Take, part, {}, 0, {}}, &*spot))
        return {part->objectName() + " does not come off" + with + bench.hand.failures[0]};
    bench.other.lift();
    bench.hand.wait(30);
    if (!bench.perform({Action::Put, part, {}, 0, {}}))
        return {part->objectName() + " does not go on again, taken off" + with + bench.hand.failures[0]};
    return {};
}

// One finger rests on the catch of a part while another takes the part off and puts it on again.
void lookAtCatches(Bench &bench)
{
    bench.begin();
    for (const Action &action : bench.walk.actions(GameModes::detaching)) {
        QList<DetailController *> catches;
        for (DetailController *part : bench.game.details)
            if (action.kind == Action::Take && part->handsTo == action.part && part->handsWhen() && !part->isLocked()) catches += part;
        bench.tryEach(int(catches.size()), [&](int n) { return takeByCatch(bench, catches[n], action.part); });
        bench.perform(action);
    }
}

// --- a shot, half apart ---

QStringList shootHalfApart(Bench &bench, const QString &after, int speed)
{
    QStringList found;
    QList<DetailController *> loose;
    for (DetailController *part : bench.game.details)
        if (part->liesLoose()) loose += part;
    bench.setSpeed(speed);
    const bool hasFired = bench.pull() > 0;
    for (DetailController *part : loose)
        if (hasFired && part->visible && (qobject_cast<Carrier *>(part) || part->objectName() == "barrel"))
            found += "it fires without " + part->objectName();
    for (DetailController *part : bench.game.details) {
        if (!part->liesLoose() || loose.contains(part) || !bench.walk.handlings.contains(part)) continue;
        if (!bench.perform({Action::Put, part, {}, 0, {}}) || part->liesLoose()) {
            found += QString("thrown off, %1 cannot be put back at once: %2")
                         .arg(part->objectName(), bench.hand.failures.value(0, "it stays off"));
            continue;
        }
        bench.wait(0.5f);
        if (part->liesLoose()) found += QString("put back at once, %1 flies off again").arg(part->objectName());
    }
    bench.setSpeed(0);
    if (!Solver(bench.scene, bench.walk, bench.usual).fires()) found += "it cannot be made to fire again";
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
           (part->isOff() ? part->fitsWhen() && part->freeWhen() && !part->property("stack").isValid()
                          : !part->isLocked() && std::ranges::all_of(part->findChildren<Stretch *>(),
                                                                     [](const Stretch *stretch) { return stretch->when(); }));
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
        if (n / 2) bench.game.FlipRootDetail(), bench.hand.wait(40);
        for (int pass = 0; pass < 4; ++pass)
            for (SlidingPart *part : extras) {
                const bool isOff = part->isOff();
                if (!canMove(part) || bench.hand.spots(part).empty()) continue;
                QString why;
                for (int tries = 0; tries < 3 && part->isOff() == isOff; ++tries) // stocks stop at each notch, so several tries are needed
                    if (!bench.perform({isOff ? Action::Put : Action::Take, part, {}, 0, {}})) why = bench.hand.failures[0];
                if (part->isOff() == isOff)
                    found +=
                        QString("%1 does not go %2%3: %4").arg(part->objectName(), isOff ? "on" : "off", n / 2 ? ", turned over" : "", why);
            }
        found.removeDuplicates();
        return found;
    });
}

// --- impatience ---

struct Set {
    DetailController *lever;
    const char *notch;
}; // a selector and its notch; null without one

// In slow motion the user can pull the trigger again long before the bolt is home.
QStringList pullTooSoon(Bench &bench, const Carrier &carrier, const Set &selector, float at)
{
    if (selector.lever && !bench.turn(selector.lever, selector.notch)) return {};
    const int before = bench.shots();
    const auto tap = [&bench] {
        for (Action action : bench.shooting) action.number = 0, bench.perform(action);
    };
    bench.setSpeed(2);
    tap();
    constexpr int Most = 1000; // limits the steps, because an open bolt stays on its sear
    float was = 0;
    for (int i = 0; i < Most && (bench.shots() == before || carrier.thrownBack || carrier.back() > at || carrier.back() >= was);
         ++i, bench.hand.wait(1))
        was = carrier.back();
    tap();
    bench.wait(0.3f);
    bench.setSpeed(0);
    if (bench.pull()) return {};
    return {QString("%1pulled again as %2 runs home, the trigger stays dead")
                .arg(selector.lever ? QString("on %1, ").arg(selector.notch) : "", carrier.objectName())};
}

void lookAtImpatience(Bench &bench)
{
    const bool loadsItself = std::ranges::all_of(
        bench.cycle, [&](const Action &action) { return action.kind != Action::Draw || action.part == bench.shooting[0].part; });
    const auto runs = [](const DetailController *part) {
        auto *carrier = qobject_cast<const Carrier *>(part);
        return carrier && carrier->driven();
    };
    const auto carrier = std::ranges::find_if(bench.game.details, runs);
    if (!loadsItself || carrier == bench.game.details.end()) return;
    QList<Set> all;
    for (DetailController *part : bench.game.details)
        for (const char *notch : {"Single", "Auto", "Burst"})
            if (part->phases().contains(notch)) all += {part, notch};
    if (all.isEmpty()) all += {nullptr, ""};
    static constexpr float at[] = {0.75f, 0.5f, 0.3f, 0.15f};
    bench.load();
    bench.tryEach(int(all.size()) * 4,
                  [&](int n) { return pullTooSoon(bench, *qobject_cast<Carrier *>(*carrier), all[n / 4], at[n % 4]); });
}

// --- to the last round ---

int fireAll(Bench &bench)
{
    const int before = bench.shots();
    const bool isReloaded = std::ranges::any_of(bench.cycle, [](const Action &action) { return action.kind == Action::Take; });
    for (int still = 0; still < 3 && bench.shots() < before + 400;) {
        if (bench.pull()) continue;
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
        bench.setSpeed(speed);
        told.shots = fireAll(bench);
        for (DetailController *part : bench.game.details)
            if (const auto *magazine = qobject_cast<Magazine *>(part); magazine && magazine->phase() == 0)
                told.left += magazine->stack->count;
    });
    if (all[0].shots != all[1].shots) bench.found += QString("it fires %1 rounds, in slow motion %2").arg(all[0].shots).arg(all[1].shots);
    if (all[0].left) bench.found += QString("%1 rounds stay in it").arg(all[0].left);
}

// Carries the part straight to the place and lets it go.
void bring(Bench &bench, DetailController *part, QVector3D place)
{
    if (!bench.hand.grab(part, bench.walk.handlings.value(part).spot)) return;
    // Hand::carry ends at each change of phase, so it is repeated
    for (int phase = INT_MIN; part->phase() != phase && part->touchedDown;) phase = part->phase(), bench.hand.carry(part, place);
    bench.hand.failures.clear();
    bench.hand.wait(3);
    bench.hand.lift();
    bench.hand.wait(60);
}

// --- left on the weapon ---

// A part that is drawn off and let go beside its seat must fall onto the table, or be put back where the user finds it.
void lookForHanging(Bench &bench)
{
    constexpr int Ways = 12, Reaches = 3;
    constexpr float Above = 0.1f; // units
    bench.begin();
    bench.game.StartGame(GameModes::detaching);
    bench.hand.wait(30);
    for (const Action &action : bench.walk.actions(GameModes::detaching)) {
        DetailController *part = action.part;
        struct Told {
            float high;
        };
        const auto all = tryFromHere<Told>(
            action.kind == Action::Take ? Ways * Reaches : 0,
            [&](int n, Told &told) {
                const float angle = float(2 * M_PI) * float(n % Ways) / Ways, reach = 0.5f + 0.3f * float(n / Ways);
                bring(bench, part, part->worldPosition() + QVector3D(std::cos(angle), 0, std::sin(angle)) * reach);
                bench.wait(5); // a part that has fallen onto another edge of the weapon is then laid on the table
                if (part->liesLoose()) told.high = drawnBounds(bench.scene, part).low.y() - Scene::TableHeight;
            },
            20);
        for (int n = 0; n < int(all.size()); ++n)
            if (all[size_t(n)].high > Above)
                bench.found += QString("%1 hangs %2 units above the table").arg(part->objectName()).arg(all[size_t(n)].high, 0, 'f', 1);
        bench.perform(action);
    }
}

// --- the tutorial's room ---

// In the tutorial's first view, all moving parts must stay on the screen and below the text.
void lookAtRoom(Bench &bench)
{
    const Scene &scene = bench.scene;
    const QSizeF screen = scene.camera->screen;
    for (const auto &[name, mode] : {std::pair{"apart", GameModes::tutorial_detach}, {"together", GameModes::tutorial_attach}}) {
        bench.game.cameraCtrl->ResetPosition();
        bench.game.StartGame(mode);
        const float strip = 720 * bench.game.guiCtrl->headroom();
        bench.hand.wait(2);
        for (int step = 0; !bench.game.tutor_animation->handledIn(mode, step).isEmpty(); ++step) {
            const AnimationClip clip =
                AnimationClip::load(bench.game.tutor_animation->fileOf(bench.game.tutor_animation->clipName(mode, step)));
            for (const QString &track : clip.tracks.keys()) {
                auto *part = qobject_cast<DetailController *>(scene.find(track));
                float above = 0, outside = 0;
                for (float time = 0; part && time < clip.length; time += 0.1f) {
                    const DrawnBounds all =
                        drawnBounds(scene, part, bench.game.rootDetail->worldPose() * clip.at(track, time) * part->worldPose().inverse());
                    for (const QVector3D &corner : {all.low, all.high}) {
                        const QVector3D at = scene.camera->toScreen(corner);
                        above = std::max(above, at.y() - (1 - strip / 720) * float(screen.height())); // y grows upward
                        outside = std::max({outside, -at.x(), at.x() - float(screen.width()), -at.y()});
                    }
                }
                if (above > 10)
                    bench.found +=
                        QString("%1, step %2: %3 goes %4 pixels under the text").arg(name).arg(step + 1).arg(track).arg(int(above));
                if (outside > 10)
                    bench.found +=
                        QString("%1, step %2: %3 goes %4 pixels off the screen").arg(name).arg(step + 1).arg(track).arg(int(outside));
            }
        }
    }
}

// --- the tutorial's lessons ---

// The path of the tutorial's fingertip on the screen, in pixels, from where it presses.
std::vector<QVector2D> wayShown(Bench &bench)
{
    constexpr int Patience = 500; // steps: 10 s
    const TutorialAnimationController &tutor = *bench.game.tutor_animation;
    const auto found = std::ranges::find_if(bench.scene.nodes, [&](const Node *node) {
        const auto *hint = qobject_cast<const Hint *>(node);
        return hint && hint->of == tutor.fingertip;
    });
    const auto isShown = [&] { return (*found)->visible && !tutor.isOver(); };
    std::vector<QVector2D> way;
    for (int i = 0; i < Patience && !(isShown() && tutor.isBeginning()) && !bench.game.isOver(); ++i) bench.hand.wait(1);
    for (; isShown() && way.size() < Patience; bench.hand.wait(1))
        way.push_back(bench.scene.camera->toScreen((*found)->worldPosition()).toVector2D());
    const auto away = [&](QVector2D at) { return (at - way.front()).length(); };
    const auto farthest = std::ranges::max_element(way, {}, away);
    const DetailController *asked = tutor.asksFor();
    const bool isFitted = asked && !asked->liesLoose();
    // a fitted part that the finger lets go at the far end comes back by itself, so the way back is left out
    if (!way.empty() && isFitted && away(way.back()) < 0.5f * away(*farthest)) way.erase(farthest + 1, way.end());
    return way;
}

// Repeats the path that was shown, a little further with each attempt. If it is very short, the first attempt is a
// click, the next a drag, and the third a long press.
void imitate(Bench &bench, const std::vector<QVector2D> &way, int attempt)
{
    constexpr float Little = 25; // pixels
    constexpr int Tapped = 5, Pressed = 100, Settles = 60; // steps
    const QVector2D all = way.back() - way.front();
    const bool isSmall = all.length() < Little;
    const auto touch = [&](QVector2D at, int steps) {
        for (; steps > 0; --steps) bench.scene.input.touch(1, at), bench.scene.step();
    };
    touch(way.front(), Tapped);
    if (isSmall && attempt == 2) touch(way.front(), Pressed);
    else if (!isSmall || attempt > 0) {
        float farthest = 1;
        for (const QVector2D &at : way) farthest = std::max(farthest, (at - way.front()).length());
        const float further = 1 + Little * float(attempt) / farthest;
        for (const QVector2D &at : way) touch(way.front() + (at - way.front()) * further, 1);
        touch(way.front() + all * further, Tapped);
    }
    bench.scene.input.lift(1);
    bench.hand.wait(Settles);
}

// A user who has never seen the weapon and only repeats what is shown must be able to complete the tutorial.
void lookAtLessons(Bench &bench)
{
    constexpr int Attempts = 4, Most = 150;
    for (const auto &[name, mode] : {std::pair{"apart", GameModes::tutorial_detach}, {"together", GameModes::tutorial_attach}}) {
        bench.game.cameraCtrl->ResetPosition();
        bench.game.StartGame(mode);
        bench.hand.wait(100); // until the view has stopped moving
        const auto asked = [&] {
            return QString("%1, step %2: %3: \"%4\"")
                .arg(name)
                .arg(bench.game.progress_step + 1)
                .arg(bench.game.tutor_animation->shown().join(", "), bench.game.guiCtrl->txtTutorHelp);
        };
        for (int attempt = 0, all = 0; !bench.game.isOver() && attempt < Attempts && all < Most; ++all) {
            const QString before = asked();
            const std::vector<QVector2D> way = wayShown(bench);
            if (before != asked()) continue; // the tutorial has changed to another step or hint
            if (!way.empty()) imitate(bench, way, attempt);
            attempt = before == asked() ? attempt + 1 : 0;
            if (attempt == 2 && before.contains("over")) bench.game.FlipRootDetail();
        }
        if (bench.game.gameState != GameController::win) bench.found += "no further: " + asked();
    }
}

// --- heaps ---

// The name of the loose part to which this piece belongs, or of the outermost part if it is on the weapon.
QString lyingWith(const Node *piece)
{
    QString name;
    for (; piece; piece = piece->parentNode())
        if (auto *part = qobject_cast<const DetailController *>(piece)) {
            name = part->objectName();
            if (part->liesLoose()) break;
        }
    return name;
}

// Finds loose parts that lie off the screen or over each other: users do not look for a part that they can't see.
void lookAtTable(Bench &bench, const QString &when, float much)
{
    constexpr float Step = 0.02f; // units
    for (DetailController *part : bench.game.details) {
        if (!part->liesLoose() || !part->visible) continue;
        const DrawnBounds all = drawnBounds(bench.scene, part);
        const QVector3D from = bench.scene.camera->toScreen(all.low), to = bench.scene.camera->toScreen(all.high);
        if (from.x() < 0 || from.y() < 0 || to.x() > float(bench.scene.camera->screen.width()) ||
            to.y() > float(bench.scene.camera->screen.height()))
            bench.found += when + part->objectName() + " lies partly off the screen";
        int spots = 0;
        QMap<QString, int> shared;
        for (float x = all.low.x(); x <= all.high.x(); x += Step)
            for (float z = all.low.z(); z <= all.high.z(); z += Step) {
                QSet<QString> there;
                for (const RayHit &hit : bench.scene.physics.hits(bench.scene.camera->rayThrough({x, all.low.y(), z}), 20, Node::Touchable))
                    there += lyingWith(hit.collider->owner);
                if (!there.remove(part->objectName())) continue;
                ++spots;
                for (const QString &other : there) ++shared[other];
            }
        for (const auto &[other, count] : shared.asKeyValueRange())
            if (float(count) > much * float(spots))
                bench.found +=
                    when + QString("%1 of %2 lies with %3").arg(QString::number(100 * count / spots) + "%", part->objectName(), other);
    }
}

// Checks the table when putting together begins, and after the weapon has been turned over.
void lookAtHeaps(Bench &bench)
{
    bench.game.StartGame(GameModes::attaching);
    bench.wait(2);
    lookAtTable(bench, {}, 0.15f);
    bench.game.FlipRootDetail();
    bench.wait(100);
    lookAtTable(bench, "turned over, ", 0.45f);
}

// --- small controls ---

constexpr int Grid = 4; // pixels of 720

// The widest square on the screen in which a finger takes the part.
int widestSquare(Bench &bench, const DetailController *part)
{
    QVector2D low(1e9f, 1e9f), high(-1e9f, -1e9f);
    for (const QVector3D &spot : bench.hand.spots(const_cast<DetailController *>(part))) {
        const QVector2D at = bench.scene.camera->toScreen(part->worldPose() * part->drawing * spot).toVector2D();
        low = {std::min(low.x(), at.x()), std::min(low.y(), at.y())}, high = {std::max(high.x(), at.x()), std::max(high.y(), at.y())};
    }
    constexpr float Around = 32, Enough = 48;
    const QVector2D size = high - low;
    if (size.x() < 0) return 0;
    if (std::min(size.x(), size.y()) > 2 * Enough) return int(Enough); // large parts need no closer look
    const int columns = int((size.x() + 2 * Around) / Grid) + 1;
    std::vector<int> above(size_t(columns) + 1); // for each place of the row above: the largest square that ends there
    int widest = 0;
    for (float y = low.y() - Around; y < high.y() + Around; y += Grid)
        for (int column = 0, corner = 0; column < columns; ++column) {
            const bool isTaken = bench.game.mtCtrl->under({low.x() - Around + float(column * Grid), y}).part == part;
            int &here = above[size_t(column) + 1];
            const int square = isTaken ? 1 + std::min({here, above[size_t(column)], corner}) : 0;
            corner = std::exchange(here, square);
            widest = std::max(widest, square);
        }
    return widest * Grid;
}

// Finds long parts that may stand on end on the table. Only the part's own shapes carry it there, not those of pieces
// that move within it: if only a ring of a long rod belongs to the part itself, the rod stands on end.
void lookForSinking(Bench &bench)
{
    bench.game.StartGame(GameModes::attaching);
    bench.hand.wait(2);
    const auto longest = [](QVector3D size) { return size.x() >= std::max(size.y(), size.z()) ? 0 : size.y() >= size.z() ? 1 : 2; }; // axis
    for (DetailController *part : bench.game.details) {
        if (!part->comesOff() || DetailController::looseWith(part) != part) continue;
        const DrawnBounds drawn = drawnBounds(bench.scene, part, part->worldPose().inverse());
        const QVector3D size = drawn.high - drawn.low, bodySize = bench.scene.physics.bodyShape(part).size;
        const int along = longest(size);
        const float whole = size[along], body = bodySize[along];
        if (body < whole / 2 && longest(bodySize) != along)
            bench.found +=
                QString("%1 is %2 units long, and lies on %3 of them").arg(part->objectName()).arg(whole, 0, 'f', 2).arg(body, 0, 'f', 2);
    }
}

// Measures each part when it is first needed, in the normal view of a round.
void lookAtSmall(Bench &bench)
{
    for (const auto &[name, mode] :
         {std::pair{"taking apart", GameModes::detaching}, {"putting together", GameModes::attaching}, {"firing", GameModes::firing}}) {
        QSet<const DetailController *> known;
        Hand hand(bench.scene);
        bench.walk.play(mode, hand, [&](const Action &action) {
            if (!action.part || action.kind == Action::Expect || action.kind == Action::Load || known.contains(action.part)) return true;
            known += action.part;
            if (const int pixels = widestSquare(bench, action.part); pixels < 24)
                bench.found += QString("%1 is %2 pixels wide, %3").arg(action.part->objectName()).arg(pixels).arg(name);
            return true;
        });
    }
}

// Finds parts that are hard to hit when they are needed next, on the weapon or on the table. Without the tutorial,
// users have to find them by themselves.
void lookForHidden(Bench &bench)
{
    constexpr int Grid = 3, Enough = 25; // distance of the tested spots in pixels; number of spots that are enough
    constexpr float Little = 0.2f; // share of the spots where the part would be visible without the others
    const auto &camera = *bench.scene.camera;
    Hand hand(bench.scene);
    const auto look = [&](const Action &action) {
        const bool isOff = action.part && DetailController::looseWith(action.part);
        if (action.kind != (isOff ? Action::Put : Action::Take) || (isOff && !action.part->liesLoose())) return true;
        hand.wait(20); // the parts that cover it turn to glass
        int taken = 0, all = 0; // if `taken` stays 0, another part takes the finger there, and hands it on
        for (int x = 0; x < int(camera.screen.width()); x += Grid)
            for (int y = 0; y < int(camera.screen.height()); y += Grid) {
                const QVector2D spot{float(x), float(y)};
                const bool isThere = std::ranges::any_of(bench.scene.physics.drawn(camera.ray(spot)),
                                                         [&](const RayHit &hit) { return hit.collider->owner->isOn(action.part); });
                all += isThere;
                taken += isThere && bench.game.mtCtrl->under(spot).part == action.part;
            }
        if ((taken > 0 || isOff) && taken < Enough && float(taken) < Little * float(all))
            bench.found += QString("%1 can be taken at %2 of its %3 spots").arg(action.part->objectName()).arg(taken).arg(all);
        return true;
    };
    for (const GameModes::GameMode mode : {GameModes::detaching, GameModes::attaching}) bench.walk.play(mode, hand, look);
}

} // namespace

const std::vector<Search> handlings{
    {"safeties", "what fires on Safe, also when that is set while the trigger is held", lookAtSafeties},
    {"catches", "parts that do not come off while another finger is on their catch", lookAtCatches},
    {"halfapart", "a shot after each step of taking apart: what it throws off is put back at once, at every speed", lookHalfApart},
    {"extras", "what belongs to no step, off and on, on either side", lookAtExtras},
    {"room", "parts that the tutorial leads under its text, or off the screen", lookAtRoom},
    {"hanging", "parts that stay on the weapon, or lean on it, when they are let go beside their seat", lookForHanging},
    {"lessons", "where somebody who does just what a tutorial shows gets no further", lookAtLessons},
    {"heaps", "parts that lie over each other, or off the screen, as putting together begins", lookAtHeaps},
    {"sinking", "parts that may stand on end in the table, as little of them lies on it: an unseen shape of their own mends that",
     lookForSinking},
    {"small", "controls that a finger hardly hits in the view in which they are needed", lookAtSmall},
    {"hidden", "parts that are to come off or go on next, and can hardly be taken where they are", lookForHidden},
    {"impatience", "in slow motion, a trigger that is dead after it was pulled again too soon", lookAtImpatience},
    {"rounds", "fired to the last round, as many at each speed", lookAtLastRounds},
};

const Search *searchCalled(const QString &name)
{
    for (const auto *all : {&handlings, &sights})
        for (const Search &each : *all)
            if (name == each.name) return &each;
    return nullptr;
}

QStringList searchModel(const Search &search, const QString &model)
{
    const std::unique_ptr<Scene> scene = openModel(model);
    if (!scene) return {"it does not open"};
    PrefsController::penaltyIsGameOver = false;
    Bench bench(*scene);
    search.look(bench);
    bench.found.removeDuplicates();
    return bench.found;
}
