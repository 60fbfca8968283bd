// Searches for what is pulled at in plain sight, does not move, and does not say why.
#include "bench.h"
#include "copies.h"
#include "core/guicontroller.h"
#include "core/multitouchcontroller.h"
#include "search.h"
#include "solver.h"
#include <QSet>

namespace {

struct Ways { QList<QVector3D> off, others; }; // that the walk-through knows of a part, as it begins to move

// What goes straight toward the eye, as pins do, is pulled up just as well.
QVector3D onTable(QVector3D way) { return way.x() == 0 && way.z() == 0 ? QVector3D(0, 0, 1) : way; }

QMap<DetailController *, Ways> waysOf(const WalkThrough &walk)
{
    QMap<DetailController *, Ways> all;
    const auto add = [](QList<QVector3D> &ways, QVector3D way) {
        if (!ways.contains(onTable(way))) ways += onTable(way);
    };
    for (const auto &[part, handling] : walk.handlings.asKeyValueRange())
        if (!handling.off.empty()) add(part->comesOff() ? all[part].off : all[part].others, handling.off[0].way);
    for (const auto mode : {GameModes::detaching, GameModes::attaching, GameModes::firing})
        for (const Action &action : walk.actions(mode))
            for (const WalkThrough::Pull &pull : action.pulls)
                for (const int there : {1, -1}) add(all[action.part].others, pull.way * there); // and back
    return all;
}

QString told(QVector3D way)
{
    QStringList pieces;
    for (const auto &[name, share] : {std::pair{"back", way.x()}, {"forward", -way.x()}, {"up", way.z()}, {"down", -way.z()}, {"left", way.y()}, {"right", -way.y()}})
        if (share > 0) pieces += share == 1 ? QString(name) : QString("%1*%2").arg(name).arg(share);
    return pieces.join('+');
}

// What stirs, and whether all is back where it was.
class Movement {
public:
    explicit Movement(const GameController &game)
    {
        for (const DetailController *part : game.details) m_before.push_back({part, part->phase(), {part->localPosition(), part->localRotation()}});
    }
    void look() { hasMoved = hasMoved || std::ranges::any_of(m_before, [](const Place &each) { return each.isLeftBy(0.02f, 3); }); }
    bool isOver() const
    {
        return std::ranges::none_of(m_before, [](const Place &each) { return each.part->phase() != each.phase || each.isLeftBy(0.001f, 0.5f); });
    }
    bool hasMoved = false;
private:
    struct Place {
        const DetailController *part;
        int phase;
        Pose pose;
        bool isLeftBy(float units, float degrees) const
        {
            const float turned = std::abs(QQuaternion::dotProduct(part->localRotation(), pose.rotation));
            return (part->localPosition() - pose.position).length() > units || turned < std::cos(degrees / 2 * float(M_PI) / 180);
        }
    };
    std::vector<Place> m_before;
};

// Every pull, and the words that came: who reads them in a row sees where they lead in a circle.
bool tellsAll() { return qEnvironmentVariableIsSet("TELL"); }

// What is wrong with the words on the screen; nothing: they name another part, or say something else.
QString faultOf(const GameController &game, const DetailController *part)
{
    const QString text = game.guiCtrl->txtTutorHelp;
    if (tellsAll()) return "says " + QString(text).replace('\n', " | ");
    const bool namesItself = isNamed(game, part) && std::ranges::count_if(game.details, [&](const DetailController *each) { return isNamed(game, each); }) == 1; // and none of several clips
    return text.isEmpty() ? "no word" : namesItself ? "the word names itself" : QString();
}

// A lever that one of these ways moves, or that says why not, is none that others should.
QString tug(Bench &bench, DetailController *part, const QList<QVector3D> &ways, Movement &movement)
{
    QString fault;
    const DetailController *taken = nullptr;
    bench.hand.onStep = [&] {
        movement.look();
        if (const DetailController *held = bench.game.mtCtrl->grips[0].held) taken = held;
    };
    for (const QVector3D &way : ways) {
        const bool isSeen = bench.hand.tug(part, bench.walk.handlings.value(part).spot, way);
        bench.hand.wait(20);
        fault = isSeen && !movement.hasMoved ? faultOf(bench.game, part) : QString();
        if (fault.isEmpty() && tellsAll()) return !isSeen ? "unseen" : bench.game.guiCtrl->txtTutorHelp.isEmpty() ? "moves" : "moves, " + faultOf(bench.game, part);
        if (fault.isEmpty()) break;
    }
    return fault.isEmpty() || !taken || taken == part ? fault : fault + ", the finger has " + taken->objectName();
}

// Put on as usual, and if that fails laid right on its seat.
QString put(Bench &bench, DetailController *part)
{
    bench.perform({Action::Put, part, {}, 0, {}});
    const Segment *seat = bench.walk.handlings.value(part).seat;
    if (part->liesLoose() && seat && bench.game.guiCtrl->txtTutorHelp.isEmpty() && bench.hand.grab(part, bench.walk.handlings.value(part).spot)) {
        bench.hand.carry(part, seat->last()->worldPosition());
        bench.hand.wait(3);
        bench.hand.lift();
    }
    bench.hand.wait(20);
    return part->liesLoose() ? faultOf(bench.game, part) : QString();
}

QString holdersOf(const DetailController *part)
{
    QString all;
    for (const bool toHome : {false, true})
        for (const auto &[when, wanted] : part->needs(toHome))
            if (const DetailController *first = when.atFault(wanted, part, true)) all += ' ' + first->objectName();
    return all;
}

QString standing(const DetailController *part) { return part->phaseName(part->phase()) + (part->layer == Node::Touchable ? " free" : "") + holdersOf(part); }

// Who takes the weapon apart lays down what has just come off, and reaches into what is drawn as glass.
bool isToGoOn(const DetailController *part) { return !part->game->isDetaching() || (part->shownAs == Node::solidMaterial && !holdersOf(part).isEmpty()); }

// All that is to be seen, and was not tried as it now stands.
void pullAtAll(Bench &bench, const QMap<DetailController *, Ways> &ways, QSet<QString> &tried, const QString &story)
{
    if (bench.game.isOver()) return;
    struct Try { DetailController *part; QList<QVector3D> ways; QString text; };
    QList<Try> tries;
    const auto add = [&](const Try &each) {
        const QString now = each.text + ": " + standing(each.part);
        const bool isKnown = !tellsAll() && std::ranges::any_of(bench.found, [&](const QString &known) { return known.contains(" / " + each.text + ':'); });
        if (!isKnown && !tried.contains(now)) tries += each, tried += now;
    };
    for (const auto &[part, all] : ways.asKeyValueRange()) {
        if (!part->isShown() || !bench.game.touchable.contains(part) || (part->onlyForFiring && bench.game.gameMode != GameModes::firing)) continue;
        if (part->liesLoose() && isToGoOn(part)) add({part, {}, "put " + part->objectName()});
        const auto pull = [&, part = part](const QList<QVector3D> &ways) {
            QStringList texts;
            for (const QVector3D &way : ways) texts += QString("tug %1 %2").arg(part->objectName(), told(way));
            if (!part->liesLoose() && !ways.isEmpty()) add({part, ways, texts.join(" / ")});
        };
        const bool isAtWork = bench.game.gameMode == GameModes::firing && part->phase() > 0; // who fires has opened it, and wants no more
        for (const QVector3D &way : isAtWork ? QList<QVector3D>() : all.off) pull({way});
        if (all.off.isEmpty() && !part->inherits("BoltCatch") && !part->inherits("Hammer")) pull(all.others); // those have done their work
    }
    struct Told { int next; char faults[60000]; };
    for (int from = 0; from < tries.size();) { // in a copy, until something stays changed
        const Told told = tryFromHere<Told>(1, [&](int, Told &told) {
            told.next = from + 1;
            for (bool isSame = true; isSame && told.next <= tries.size(); ++told.next) {
                const auto &[part, ways, text] = tries[told.next - 1];
                Movement movement(bench.game);
                bench.game.guiCtrl->explain({});
                const QString fault = ways.isEmpty() ? put(bench, part) : tug(bench, part, ways, movement);
                if (!fault.isEmpty() && !bench.game.isOver()) qstrncpy(told.faults + strlen(told.faults), qPrintable(QString("%1 / %2: %3\n").arg(story, text, fault)), sizeof told.faults - strlen(told.faults));
                isSame = movement.isOver() && !bench.game.isOver();
            }
            --told.next;
        })[0];
        from = std::max(from + 1, told.next);
        bench.found += QString::fromUtf8(told.faults).split('\n', Qt::SkipEmptyParts);
    }
}

// After each step of that road, and after one thing more that is done too early.
void follow(Bench &bench, GameModes::GameMode mode, const std::vector<Action> &road, const QMap<DetailController *, Ways> &ways)
{
    QSet<QString> tried;
    QString story = mode == GameModes::firing ? "start firing" : mode == GameModes::detaching ? "start detaching" : "start attaching";
    bench.begin(mode);
    for (size_t next = 0; next <= road.size(); ++next) {
        pullAtAll(bench, ways, tried, story);
        bench.tryEach(std::max(0, int(road.size() - next) - 1), [&](int n) {
            const Action &early = road[next + 1 + size_t(n)];
            const qsizetype known = bench.found.size();
            if (early.part && bench.perform(early)) pullAtAll(bench, ways, tried, story + " / " + early.text);
            return bench.found.mid(known);
        });
        if (next == road.size()) break;
        bench.perform(road[next]);
        story += " / " + road[next].text;
    }
}

} // namespace

void lookForSilence(Bench &bench)
{
    const auto ways = waysOf(bench.walk);
    const auto &apart = bench.walk.actions(GameModes::detaching);
    follow(bench, GameModes::detaching, apart, ways);
    follow(bench, GameModes::attaching, bench.walk.actions(GameModes::attaching), ways);
    follow(bench, GameModes::firing, bench.walk.actions(GameModes::firing), ways);
    follow(bench, GameModes::firing, apart, ways);
}
