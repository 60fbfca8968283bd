// Random play: taps and drags with one finger and with two, in every mode. It then checks whether the game can still be won.
#include "commands.h"
#include "copies.h"
#include "engine/shape.h"
#include "models/common/firing/hammer.h"
#include <array>
#include <cmath>
#include <random>

namespace {

constexpr int Most = 25; // greatest number of deeds in a run
constexpr GameModes::GameMode modes[] = {GameModes::detaching,           GameModes::attaching,       GameModes::firing,
                                         GameModes::detaching_attaching, GameModes::tutorial_detach, GameModes::tutorial_attach};

struct Stroke {
    const Detail *part = nullptr; // that it touches; null: it touches a place on the screen
    QVector3D spot; // relative to that part; else in pixels
    QVector2D pace[2]; // movement in pixels a tick, for each of two straight stretches
    int ticks[2] = {0, 0};
};

struct Deed { // what a user does at a time: with one finger or two, or with a button
    enum Kind { Touch, TurnOver, SlowMotion, Glass, Pause } kind = Touch;
    Stroke fingers[2];
    int count = 1, rest = 0; // number of fingers; ticks to wait afterwards
};

struct DeedList {
    int count = 0;
    Deed all[Most];
};

int pick(std::mt19937 &dice, int count) { return int(dice() % unsigned(count)); }

// The finger taps or rests, or it moves along one or two straight stretches.
void chooseWay(Stroke &finger, std::mt19937 &dice)
{
    const int stretches = pick(dice, 7) == 0 ? 0 : 1 + pick(dice, 2);
    if (stretches == 0) finger.ticks[0] = 1 + pick(dice, 40);
    for (int i = 0; i < stretches; ++i) {
        // half of them lead right, up, left or down, as most parts come off, and the others anywhere
        const int turn = pick(dice, pick(dice, 2) ? 4 : 360);
        const bool isInQuarters = turn < 4; // of a circle; larger numbers are degrees
        const float angle = isInQuarters ? float(turn) * float(M_PI) / 2 : qDegreesToRadians(float(turn));
        const float pace = std::array{6, 6, 6, 20, 60}[pick(dice, 5)]; // pixels a tick: mostly with care, sometimes in haste
        const float length = 20 + float(pick(dice, 25) * pick(dice, 25)); // pixels: more often short than long
        finger.pace[i] = QVector2D(std::cos(angle), std::sin(angle)) * pace;
        finger.ticks[i] = std::max(2, int(length / pace));
    }
}

// Chooses deeds, performs them, and describes what each did.
class Monkey {
public:
    explicit Monkey(Scene &scene) : m_scene(scene), m_game(*scene.find<GameController>()) {}

    Deed think(std::mt19937 &dice) const
    {
        static constexpr Deed::Kind others[] = {Deed::TurnOver, Deed::TurnOver, Deed::SlowMotion, Deed::Glass, Deed::Pause};
        Deed deed;
        deed.rest = pick(dice, 20);
        if (pick(dice, 20) == 0) deed.kind = others[pick(dice, 5)];
        if (!m_game.isFiring() && (deed.kind == Deed::SlowMotion || deed.kind == Deed::Glass)) deed.kind = Deed::Touch;
        deed.count = pick(dice, 4) ? 1 : 2;
        for (Stroke &finger : deed.fingers) {
            aim(finger, dice);
            chooseWay(finger, dice);
        }
        return deed;
    }

    QString perform(const Deed &deed)
    {
        const QString told = deed.kind == Deed::Touch ? touch(deed) : press(deed.kind);
        runTicks(m_scene, deed.rest);
        return told;
    }

private:
    // Mostly a part that can be taken, and else any place on the screen.
    void aim(Stroke &finger, std::mt19937 &dice) const
    {
        finger.spot = {float(pick(dice, 1280)), float(pick(dice, 720)), 0};
        for (int tries = 0; tries < 30 && !finger.part && pick(dice, 8); ++tries) {
            const Detail *part = m_game.parts.details[pick(dice, int(m_game.parts.details.size()))];
            if (!part->visible || !part->isTakeableNow) continue;
            QList<Shape *> shapes;
            for (Node *child : part->childNodes())
                if (auto *shape = qobject_cast<Shape *>(child); shape && !shape->triangles().empty()) shapes += shape;
            if (shapes.isEmpty()) continue;
            const auto places = shapes[pick(dice, int(shapes.size()))]->places();
            finger.part = part;
            finger.spot = part->worldPose().inverse() * places[size_t(pick(dice, int(places.size())))];
        }
    }

    QVector2D place(const Stroke &finger) const
    {
        if (!finger.part) return finger.spot.toVector2D();
        return m_scene.camera->toScreen(finger.part->worldPose() * finger.spot).toVector2D();
    }

    // Describes a finger's movement in the weapon's directions, in units: "drag carrier back+up 0.4".
    QString tell(const Stroke &finger, const Detail *held) const
    {
        const QString name = !held ? "the table" : held == m_game.rootDetail ? "the weapon" : held->objectName();
        if (finger.pace[0].isNull())
            return finger.ticks[0] < 10 ? "tap " + name : QString("hold %1 for %2 s").arg(name).arg(float(finger.ticks[0]) * TickTime);
        const auto ground = [this](QVector2D pixel) { return m_game.fingers->placeUnder(pixel); };
        QStringList ways;
        for (int leg = 0; leg < 2 && finger.ticks[leg]; ++leg) {
            const QVector3D seen = ground(finger.pace[leg] * float(finger.ticks[leg])) - ground({0, 0});
            const QVector3D way = m_game.rootDetail->worldRotation().conjugated().rotatedVector(seen), ahead = way.normalized();
            QStringList names;
            if (std::abs(ahead.x()) > 0.38f) names += ahead.x() > 0 ? "back" : "forward";
            if (std::abs(ahead.z()) > 0.38f) names += ahead.z() > 0 ? "up" : "down";
            ways += QString("%1 %2").arg(names.join('+')).arg(double(way.length()), 0, 'f', 2);
        }
        return QString("drag %1 %2%3").arg(name, ways.join(", then "), finger.pace[0].length() > 30 ? ", fast" : "");
    }

    QString press(Deed::Kind button)
    {
        switch (button) {
        case Deed::TurnOver: m_game.turnOver(); return "turn the weapon over";
        case Deed::SlowMotion: m_game.setSlowMotionLevel((m_game.tempo.slowMotionLevel + 1) % 3); return "slow motion";
        case Deed::Glass: m_game.setSeeThroughLevel((m_game.looks.level + 1) % 3); return "see-through";
        default:
            m_game.pause();
            runTicks(m_scene, 2);
            m_game.resume();
            return "pause, and go on";
        }
    }

    QString touch(const Deed &deed)
    {
        QStringList told;
        QVector2D at[2];
        for (int i = 0; i < deed.count; ++i) {
            at[i] = place(deed.fingers[i]);
            told += tell(deed.fingers[i], m_game.fingers->partNear(at[i]).part);
        }
        for (int tick = 0, down = deed.count; down > 0; ++tick) {
            for (int i = 0; i < deed.count; ++i) {
                const Stroke &finger = deed.fingers[i];
                const int left = finger.ticks[0] + finger.ticks[1] - tick;
                if (left > 0) {
                    m_scene.input.touch(i + 1, at[i]);
                    at[i] += finger.pace[tick < finger.ticks[0] ? 0 : 1];
                } else if (left == 0) {
                    m_scene.input.lift(i + 1);
                    --down;
                }
            }
            m_scene.frame();
        }
        return told.join("; with a second finger meanwhile ");
    }

    Scene &m_scene;
    GameController &m_game;
};

struct Told {
    enum End { Hangs, Stuck, Good } end; // it hangs or has crashed unless it tells something else
    DeedList deeds;
    Text<2000> story; // the same in words
    Text<3000> stands; // the state of every part afterwards
    Text<300> why; // it is stuck
};

QString standing(const GameController &game)
{
    QStringList all;
    for (const Detail *part : game.parts.details) {
        if (!part->visible || (!part->comesOff() && part->states().size() < 2)) continue;
        QString told = part->objectName() + " " + part->stateName(part->state());
        if (part->held) told += " (held)";
        else if (!part->isTakeableNow) told += " (locked)";
        if (part->isOff() && (part->worldPosition() - part->tableAt).length() > 0.5f)
            told += QString(" (at %1,%2)").arg(part->worldPosition().x(), 0, 'f', 1).arg(part->worldPosition().z(), 0, 'f', 1);
        all += told;
    }
    return all.join(", ");
}

// Performs the given deeds. Without any, the seed chooses them, and they are stored in `told`.
void playAtRandom(Scene &scene, int seed, const DeedList *given, Told &told)
{
    std::mt19937 dice{unsigned(seed)};
    Monkey monkey(scene);
    const auto &game = *scene.find<GameController>();
    QStringList story;
    for (int i = 0; i < (given ? given->count : Most) && !game.hasEnded(); ++i) {
        told.deeds.all[i] = given ? given->all[i] : monkey.think(dice);
        told.deeds.count = i + 1;
        story += monkey.perform(told.deeds.all[i]);
        game.trace("[" + story.last() + "]");
        told.story = "    " + story.join("\n    ");
    }
}

GameModes::GameMode modeOf(int seed) { return modes[size_t(seed) % std::size(modes)]; }

// Plays at random, and then tries to win.
void run(Scene &scene, const States &usual, int seed, const DeedList *given, Told &told)
{
    auto &game = *scene.find<GameController>();
    const auto mode = modeOf(seed);
    game.startGame(mode);
    runTicks(scene, 30);
    States expected = usual;
    for (const Hammer *hammer : scene.all<Hammer>()) expected[hammer] = hammer->state(); // cocked, it lets the action go in
    WalkThrough walk(scene); // read before the first action: later a magazine may use another seat than its usual one
    playAtRandom(scene, seed, given, told);
    resetView(game);
    runTicks(scene, 50);
    told.stands = standing(game);
    game.trace("now: " + told.stands + "\ncan it still be won?");
    const bool isGood = game.hasEnded() || canStillWin(scene, walk, expected);
    told.why = mode == GameModes::firing ? "it does not fire" : game.progress.row(game.progress.count() - 1).faults();
    told.end = isGood ? Told::Good : Told::Stuck;
}

// All lists that lack so many deeds in a row; for a single one also those that do a deed with one finger instead of two.
std::vector<DeedList> shorter(const DeedList &deeds, int by)
{
    std::vector<DeedList> lists;
    for (int from = 0; from < deeds.count; from += by) {
        DeedList rest;
        for (int i = 0; i < deeds.count; ++i)
            if (i < from || i >= from + by) rest.all[rest.count++] = deeds.all[i];
        lists.push_back(rest);
    }
    for (int i = 0; by == 1 && i < deeds.count; ++i) {
        if (deeds.all[i].count == 1) continue;
        lists.push_back(deeds);
        lists.back().all[i].count = 1;
    }
    return lists;
}

// Removes all deeds that are not needed to reach the same end.
Told shortened(Scene &scene, const States &usual, int seed, Told told)
{
    for (int by = std::max(1, told.deeds.count / 2); by > 0; by = std::min(by, told.deeds.count)) { // so many at once
        const std::vector<DeedList> lists = shorter(told.deeds, by);
        const auto tried =
            tryFromHere<Told>(int(lists.size()), [&](int n, Told &each) { run(scene, usual, seed, &lists[size_t(n)], each); });
        const auto same = std::ranges::find(tried, told.end, &Told::end);
        if (same != tried.end()) told = *same;
        else by /= 2;
    }
    return told;
}

// Plays one run, and prints all that happens.
int watch(Scene &scene, const States &usual, int seed)
{
    auto &game = *scene.find<GameController>();
    const auto listening = QObject::connect(&game, &GameController::trace,
                                            [&](const QString &line) { printf("%7.2f s  %s\n", double(scene.time()), qPrintable(line)); });
    Told told{};
    run(scene, usual, seed, nullptr, told);
    const bool isGood = told.end == Told::Good; // a lesson also ends with a step out of order
    printf("%s\n", qPrintable(isGood ? "it came to its end" : "it cannot be won any more: " + QString(told.why)));
    if (isGood) return 0;
    QObject::disconnect(listening);
    const Told least = shortened(scene, usual, seed, told);
    printf("The fewest actions that lead there:\n%s\nEach part is then: %s\n", least.story.bytes, least.stands.bytes);
    return 1;
}

} // namespace

int playMonkey(Scene &scene, int runs, int from)
{
    if (runs < 1 || from < 0) return refuse("RUNS goes from 1 to a billion, FIRST from 0");
    const States usual = startAndReadStates(scene);
    if (runs == 1) return watch(scene, usual, from);
    const auto all = tryFromHere<Told>(runs, [&](int n, Told &told) { run(scene, usual, from + n, nullptr, told); });
    QMap<QString, QList<int>> kinds; // the runs that end for the same reason
    const auto lost = std::ranges::count_if(all, [](const Told &told) { return told.end != Told::Good; });
    for (int n = 0; n < runs; ++n)
        if (const Told &told = all[size_t(n)]; told.end != Told::Good)
            kinds[told.end == Told::Hangs ? "the program hangs or crashes" : QString(told.why)] += from + n;
    for (const auto &[why, seeds] : kinds.asKeyValueRange())
        printf("%s, run %d%s: cannot be won any more: %s\n", qPrintable(nameOf(modeOf(seeds[0]))), seeds[0],
               seeds.size() > 1 ? qPrintable(QString(" and %1 more").arg(seeds.size() - 1)) : "", qPrintable(why));
    printf("%s: %td of %d games cannot be won\n", qPrintable(scene.name()), lost, runs);
    return lost > 0;
}
